import type { ScreenProps } from '#/core/routes';
import { SoftOtpPage } from '#/flows/verification/SoftOtp';
import { useRechargeVerify } from '../order/useRechargeVerify';
import type { TopupRoutes } from '../routes';

/** The soft token's code for one top-up, which the customer looks at and confirms. */
export default function VerifyRechargeSoftOTP({ route }: ScreenProps<TopupRoutes['VerifyRechargeSoftOTP']>) {
  const { challenge, ...order } = route.params;
  const { confirmOtp, busy } = useRechargeVerify();
  return (
    <SoftOtpPage
      qrString={challenge.qrString}
      loading={busy}
      onConfirm={(code) => confirmOtp(order, challenge, code)}
    />
  );
}
