import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { ConfirmSms } from '../components/ConfirmSms';
import { aMonth, fromAmount, kindText, yesOrNo } from '../facts';
import type { SmsRoutes } from '../routes';
import { accountRecords, phoneRecords } from '../update';
import { useSmsChange } from '../useSmsChange';

export default function ConfirmUpdatingSmsService({ route }: ScreenProps<SmsRoutes['ConfirmUpdatingSmsService']>) {
  const { quantitySmsRemain, expireTime, phones, accountNumberInfos, ...change } = route.params.dataBody;
  const [start, busy] = useSmsChange();
  const update = () =>
    start({
      flowSms: 'update',
      textBtn: t('sms_service.sms_title_managerment_register'),
      msg: t('sms_service.sms_edit_success'),
      dataSms: { ...change, phones: phoneRecords(phones), accountNumberInfos: accountRecords(accountNumberInfos) },
    });
  return (
    <ConfirmSms
      accounts={accountNumberInfos}
      phones={phones}
      facts={[
        { label: t('sms_service.sms_fee_vat_bs'), content: aMonth(change.feeInfo.totalFee) },
        { label: t('sms_service.account_pay_fee'), content: accountText(change.feeAccount) },
        { label: t('sms_service.sms_transType'), content: kindText(change.transType) },
        { label: t('sms_service.sms_min_amount_receive'), content: fromAmount(change.minAmount) },
        { label: t('sms_service.sms_number_month'), content: String(quantitySmsRemain ?? '') },
        { label: t('sms_service.expired_date'), content: expireTime },
        { label: t('sms_service.auto_renewal'), content: yesOrNo(change.autoRenew) },
      ]}
      busy={busy}
      onConfirm={update}
    />
  );
}
