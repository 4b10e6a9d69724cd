import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { ConfirmSms } from '../components/ConfirmSms';
import { aMonth, fromAmount, kindText, yesOrNo } from '../facts';
import type { SmsRoutes } from '../routes';
import { useSmsChange } from '../useSmsChange';

export default function ConfirmSmsPackage({ route }: ScreenProps<SmsRoutes['ConfirmSmsPackage']>) {
  const { bodyRequest } = route.params;
  const [start, busy] = useSmsChange();
  const register = () =>
    start({
      flowSms: 'register',
      textBtn: t('sms_service.sms_title_managerment_register'),
      msg: t('sms_service.sms_register_successfully'),
      dataSms: bodyRequest,
    });
  return (
    <ConfirmSms
      accounts={bodyRequest.accountNumberInfos.map(({ accountNumber }) => accountNumber)}
      phones={bodyRequest.phones.map(({ phoneNo }) => phoneNo)}
      facts={[
        { label: t('sms_service.fee_service'), content: aMonth(bodyRequest.feeInfo.totalFee) },
        { label: t('sms_service.acc_fee_payment'), content: accountText(bodyRequest.feeAccount) },
        { label: t('sms_service.sms_transType'), content: kindText(bodyRequest.transType) },
        { label: t('sms_service.sms_min_amount_receive'), content: fromAmount(bodyRequest.minAmount) },
        { label: t('sms_service.auto_reviewal'), content: yesOrNo(bodyRequest.autoRenew === 1) },
      ]}
      busy={busy}
      onConfirm={register}
    />
  );
}
