import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SelectAccountUpdateSms } from '#/components/accounts/SelectAccountSms';
import { Switch } from '#/components/fields/Switch';
import { InfoRows } from '#/components/lists/InfoRows';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import { systemAlert } from '#/platform/systemAlert';
import { PhoneFields } from '../components/PhoneFields';
import { fromAmount, kindText } from '../facts';
import { phonesFault } from '../phones';
import type { SmsRoutes } from '../routes';
import { smsOperations } from '../state';
import { expiry, stillOffered, updateOf } from '../update';

/** Phone numbers, accounts and renewal can change; the package itself stays. */
export default function UpdateSmsPackage({ route }: ScreenProps<SmsRoutes['UpdateSmsPackage']>) {
  const { account, inforSmsComplete: info } = route.params;
  const { data } = info;
  const [phones, setPhones] = useState(() => [0, 1, 2].map((index) => info.phones?.[index] ?? ''));
  const [accounts, setAccounts] = useState(() => stillOffered(info.accountNumbers ?? [], account));
  const [autoRenew, setAutoRenew] = useState(Number(data?.autoRenew) === 1);

  const goOn = () => {
    const dataBody = updateOf(info, { phones, accounts, autoRenew });
    // Nobody agrees to a price that is not known.
    if (Number.isNaN(dataBody.feeInfo.totalFee)) return Utils.toast(t('sms_service.load_failed'));
    dispatch(smsOperations.resetSmsRegister());
    push('ConfirmUpdatingSmsService', { dataBody });
  };
  const save = () => {
    const fault = phonesFault(phones);
    if (fault) return Utils.alert('', t(fault));
    systemAlert(t('sms_service.sms_title_confirm'), '', [
      { text: t('action.action_back') },
      { text: t('sms_service.sms_action_save'), onPress: goOn },
    ]);
  };
  return (
    <Page
      title={t('sms_service.sms_edit_info')}
      fromFlow="sms"
      rightIcon={null}
      rightText={t('sms_service.sms_action_save')}
      onRightPress={save}
    >
      <ScrollView keyboardShouldPersistTaps="handled">
        <SelectAccountUpdateSms
          data={account}
          listFilterSelect1={accounts}
          title={t('sms_service.acct_registration')}
          onSelectRolloutAccountNo={setAccounts}
        />
        <PhoneFields registered phones={phones} onChange={setPhones} rule={t('sms_service.sms_max_phone_bs')} />
        <InfoRows
          infos={[
            { label: t('sms_service.account_pay_fee'), content: accountText(data?.feeAccount) },
            { label: t('sms_service.sms_transType'), content: kindText(data?.transType) },
            { label: t('sms_service.sms_min_amount_receive'), content: fromAmount(data?.minAmount) },
            { label: t('sms_service.sms_expired_confirm'), content: expiry(info) },
            {
              label: t('sms_service.auto_reviewal'),
              content: (
                <Switch isOn={autoRenew} onToggle={setAutoRenew} accessibilityLabel={t('sms_service.auto_reviewal')} />
              ),
            },
          ]}
        />
      </ScrollView>
    </Page>
  );
}
