import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { PaymentCodeCard } from '../components/PaymentCodeCard';
import type { PremiumNumbersRoutes } from '../routes';
import { formatSpaceAccNumber } from '../rules';

/** The code that a customer's number is paid for with. */
export default function QuillaPaymentQRResult({ route }: ScreenProps<PremiumNumbersRoutes['QuillaPaymentQRResult']>) {
  const { accInfo, quillaGenerateQRComplete: code, quillaGenerateQRError: error } = route.params;
  return (
    <Page ground title={t('quilla.qrPayment')} disableLeftIcon>
      <PaymentCodeCard
        code={code?.info}
        amount={code?.standardTotalAmount || accInfo.fee.standardTotalAmount}
        expireTime={code?.expireTime ?? error?.expireTime}
        noCode="quilla.qrFail"
        save="quilla.downloadImage"
        notices={[
          t(code?.info ? 'quilla.qrDescription' : 'quilla.opensWhenPaid', {
            number: formatSpaceAccNumber(accInfo.accountNo),
          }),
        ]}
      />
      <ConfirmButton text={t('quilla.manageAccount')} onPress={() => push('QuillaManagementScreen')} />
    </Page>
  );
}
