import { popN } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { SoftOtpPage } from '#/flows/verification/SoftOtp';
import type { CodeOrder } from './roads';
import { useBillingHook } from './useBillingHook';

/** The soft token's code for one payment, which the customer looks at and confirms. */
export default function SoftCodeScreen({ route }: ScreenProps<CodeOrder>) {
  const { challenge, ...order } = route.params;
  const { confirmOtp, busy } = useBillingHook(order, true);
  return (
    <SoftOtpPage
      qrString={challenge.qrString}
      loading={busy}
      onConfirm={(code) => confirmOtp(challenge, code)}
      // The form has led here by screens that are gone.
      onBack={() => popN(3)}
    />
  );
}
