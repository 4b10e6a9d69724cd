import type { ScreenProps } from '#/core/routes';
import { SoftOtpPage } from '#/flows/verification/SoftOtp';
import type { AccountNumbersRoutes } from '../routes';
import { useNumberOrder } from '../usePurchase';

/** The soft token's code for a number's payment, which the customer looks at and confirms. */
export default function VerifyVASoftOTP({ route }: ScreenProps<AccountNumbersRoutes['VerifyVASoftOTP']>) {
  const { order, challenge } = route.params;
  const { confirmOtp, busy } = useNumberOrder(order);
  return <SoftOtpPage qrString={challenge.qrString} loading={busy} onConfirm={(code) => confirmOtp(challenge, code)} />;
}
