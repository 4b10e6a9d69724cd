import { popN } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { SoftOtpPage } from '#/features/auth/verification/SoftOtp';
import type { CodeOrder } from './roads';
import { useProof } from './useProof';

/** The soft token's code for one payment, which the customer looks at and confirms. */
export default function SoftCodeScreen({ route }: ScreenProps<CodeOrder>) {
  const { challenge, ...order } = route.params;
  const { confirm, busy } = useProof(order);
  return (
    <SoftOtpPage
      qrString={challenge.qrString}
      loading={busy}
      onConfirm={(code) => confirm(challenge, code)}
      // The form has led here by screens that are gone.
      onBack={() => popN(3)}
    />
  );
}
