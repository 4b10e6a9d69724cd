import { useEffect, useState } from 'react';
import { SelectAccountNew } from '#/components/accounts/SelectAccountNew';
import { amountText } from '#/components/fields/AmountLabel';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { InformationRow } from '#/components/lists/InformationRow';
import { FormPage } from '#/components/pages/FormPage';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { PhoneNumberRow } from '../components/PhoneNumberRow';
import type { AccountNumbersRoutes } from '../routes';
import { virtualAccountOperations } from '../state/virtualAccount';
import { useNeededAccounts } from '../useOfferedAccounts';
import { usePhoneNumber } from '../usePhoneNumber';

const SHORTEST = 4;

/** Makes the customer's phone number the number of an account. */
export default function RegisterNewVirtualAccountScreen({
  route,
}: ScreenProps<AccountNumbersRoutes['RegisterNewVirtualAccountScreen']>) {
  const { accounts, load } = useNeededAccounts();
  const [picked, setPicked] = useState(route.params?.defaultAccount);
  const account = accounts.find(({ acctNo }) => acctNo === picked?.acctNo) ?? picked ?? accounts[0];
  const [agreed, setAgreed] = useState(false);
  const number = usePhoneNumber();
  useEffect(() => () => void dispatch(virtualAccountOperations.reset()), []);

  const goOn = () => {
    if (!agreed) return Utils.toast(t('virtual_account.error_term'));
    if ((number.offer?.phone ?? '').length < SHORTEST) return Utils.toast(t('virtual_account.warning_account_num'));
    if (account) return number.check(account);
  };
  return (
    <FormPage
      title={t('virtual_account.title')}
      subTitle={t('virtual_account.title_information')}
      busy={number.busy}
      loads={[load]}
      onContinue={goOn}
      terms={
        <TermsConditionRow
          isMoveScreen
          isUnderLineText
          text={`${t('virtual_account.confirm_term_1')}<b>${t('virtual_account.confirm_term_2')}</b>${t('virtual_account.confirm_term_3')}`}
          onTermPress={number.openTerms}
          onChecked={setAgreed}
        />
      }
    >
      <SelectAccountNew data={accounts} account={account} onSelectAccount={setPicked} />
      <PhoneNumberRow number={number} />
      {!!account?.alias && <InformationRow title={t('virtual_account.name_virtual_account')} content={account.alias} />}
      {number.offer && (
        <InformationRow title={t('virtual_account.fee_virtual_account')} content={amountText(number.offer.fee)} />
      )}
    </FormPage>
  );
}
