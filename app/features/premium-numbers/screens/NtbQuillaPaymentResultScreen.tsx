import { EventTracker } from '#/analytics/EventTracker';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useVisit } from '#/components/hooks/useVisit';
import { Page } from '#/components/pages/Page';
import { resetTo } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { PaymentCodeCard } from '../components/PaymentCodeCard';
import { programmeOf } from '../programme';
import type { PremiumNumbersRoutes } from '../routes';
import { formatSpaceAccNumber } from '../rules';
import { useOpeningTime } from '../useOpeningTime';

/** The code that a newcomer's number is paid for with. */
export default function NtbQuillaPaymentResultScreen({
  route,
}: ScreenProps<PremiumNumbersRoutes['NtbQuillaPaymentResultScreen']>) {
  const { accInfo, quillaGenQrCompleted: code, quillaGenQrError: error } = route.params;
  const time = useOpeningTime();
  useVisit(route.key, () => {
    const data = { screen_id: `id_${route.name}`, screen_name: route.name };
    EventTracker.log('quilla_payment_success_apprb_screenview', { data });
    EventTracker.log('quilla_payment_success_apprb_custom', {
      data,
      dataCustom: { quilla_account: accInfo.accountNo, account_type: t('quilla.quillaAccount'), open_date: time },
    });
  });
  return (
    <Page ground title={t('quilla.qrPayment')} disableLeftIcon {...programmeOf(route.name).bar}>
      <PaymentCodeCard
        code={code?.info}
        amount={code?.amount || accInfo.fee.standardTotalAmount}
        expireTime={code?.expireTime ?? error?.expireTime}
        noCode="quilla_ntb.qrFail"
        save="quilla_ntb.saveQrImage"
        notices={[
          t(code?.info ? 'quilla_ntb.qrDescription' : 'quilla.opensWhenPaid', {
            number: formatSpaceAccNumber(accInfo.accountNo),
          }),
          t('quilla_ntb.alert_send_mail_open_acct'),
        ]}
      />
      <ConfirmButton
        text={t(code?.info ? 'quilla.complete' : 'quilla_ntb.select_another_account')}
        onPress={() => resetTo('MainScreen')}
      />
    </Page>
  );
}
