import type { ScreenProps } from '#/core/routes';
import { SoftOtpPage } from '#/flows/verification/SoftOtp';
import type { NumberOrder } from '../routes';
import { useNumberOrder } from '../usePurchase';

/** The soft token's code for a number's payment, which the customer looks at and confirms. */
export default function VerifyVASoftOTP({ route: { params: order } }: ScreenProps<NumberOrder>) {
  const { confirm, busy } = useNumberOrder(order);
  const { proof } = order;
  return <SoftOtpPage qrString={proof.qrString} loading={busy} onConfirm={(code) => confirm(proof, code)} />;
}
