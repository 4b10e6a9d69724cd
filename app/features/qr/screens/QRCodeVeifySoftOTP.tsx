import { popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { SoftOtpPage } from '#/flows/verification/SoftOtp';
import { useQrEnding } from '../payment/useQrOrder';
import type { QrRoutes } from '../routes';

/** The soft token's code for one payment by code, which the customer looks at and confirms. */
export default function QRCodeVeifySoftOTP({ route }: ScreenProps<QrRoutes['QRCodeVeifySoftOTP']>) {
  const { challenge, ...order } = route.params;
  const { pay, busy } = useQrEnding();
  return (
    <SoftOtpPage
      qrString={challenge.qrString}
      loading={busy}
      onBack={popToPop}
      onConfirm={(code) => pay(order, challenge, code)}
    />
  );
}
