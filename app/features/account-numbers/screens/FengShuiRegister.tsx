/*
 * Takes the birth details and the account for a feng-shui number and opens the commentary. The
 * details leave by two ways: the time of birth, the kind and a date go into the store, while sex,
 * date, kind and account travel in the route.
 */
import { useState } from 'react';
import { SelectAccountNew } from '#/components/accounts/SelectAccountNew';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { FormPage } from '#/components/pages/FormPage';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { bankNow } from '#/core/utils/bankNow';
import { useEntered } from '#/flows/keptForms';
import { dataTime } from '../birth';
import { type Birth, BirthDataInput } from '../components/BirthDataInput';
import { ReadingKind } from '../components/ReadingKind';
import type { AccountNumbersRoutes } from '../routes';
import { fengshuiSelectors } from '../rules';
import { fengshuiOperations } from '../state/fengshui';
import { useOfferedAccounts } from '../useOfferedAccounts';
import { useOffer } from '../usePhoneNumber';

/** Whose birth the number is found from, and which account it is for. */
export default function FengShuiRegister({ route }: ScreenProps<AccountNumbersRoutes['FengShuiRegister']>) {
  const { offered, account, pick, load } = useOfferedAccounts(route.params.selectedAcc);
  const [isHoros, setIsHoros] = useEntered('kind', route.params.isHoros);
  // Begins with the bank's current date, male, and the first entry of dataTime, so the form has a
  // full set of values before anything is touched.
  const [birth, setBirth] = useEntered<Birth>('birth', { isMale: true, date: bankNow(), period: dataTime[0] });
  const [agreed, setAgreed] = useState(false);
  const { openTerms } = useOffer();
  const goOn = () => {
    if (!account) return;
    // The period is split off because it goes to the store alone; born keeps isMale and date for
    // the route.
    const { period, ...born } = birth;
    // The three dispatches come before the push, so the store is already filled when the next
    // screen is built.
    dispatch(fengshuiOperations.congiap(period));
    dispatch(fengshuiOperations.selectType(isHoros ? 1 : 2));
    // With isHoros the store receives the converted lunar date. The route below still carries the
    // date as entered, so the two may differ.
    dispatch(fengshuiOperations.selectDoB(isHoros ? fengshuiSelectors.date2Lunar(born.date) : born.date));
    // The whole account record is passed under the name acctNo, and the later screens rely on that
    // shape.
    push('FengShuiCommentary', { ...born, isHoros, acctNo: account });
  };
  return (
    <FormPage
      title={t('fengshui.register_fengshui_number')}
      subTitle=""
      topbar={{ homeAlert: true, homeAlerMess: t('fengshui.action_home') }}
      busy={false}
      loads={[load]}
      disabled={!agreed || !account}
      onContinue={goOn}
      terms={
        <TermsConditionRow
          isMoveScreen
          text={t('fengshui.term_condition')}
          onTermPress={openTerms}
          onChecked={setAgreed}
        />
      }
    >
      <SelectAccountNew
        isDropdown
        title={t('fengshui.choose_link_account')}
        data={offered}
        account={account}
        onSelectAccount={pick}
      />
      <ReadingKind isHoros={isHoros} onChange={setIsHoros} />
      <BirthDataInput isHoros={isHoros} birth={birth} onChange={setBirth} />
    </FormPage>
  );
}
