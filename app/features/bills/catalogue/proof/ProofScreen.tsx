/*
 * Takes the customer's proof for a bill or a premium and completes the payment with it. The
 * order's pays field selects the road, and with it the soft token screen to which the order may
 * move on.
 */
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { transferOperations } from '#/features/transfers/state/transfer';
import { ProofPage } from '#/flows/verification/ProofPage';
import { useCodeFor } from '#/flows/verification/useCodeFor';
import { type ChallengedOrder, roadOf } from './roads';
import { useBillingHook } from './useBillingHook';

/** Where the customer proves a bill or a premium. */
export default function ProofScreen({ route }: ScreenProps<ChallengedOrder>) {
  // Split off so that a fresh challenge can replace the old one while the order stays the same.
  const { challenge, ...order } = route.params;
  const { confirmOtp, busy } = useBillingHook(order);
  const desOtp = useCodeFor(order.amount, order.pays === 'bill' ? order.titleServices : t('insurence.payment'));
  return (
    <ProofPage
      prepared={order.prepared}
      challenge={challenge}
      challengeOf={transferOperations.challengeOf}
      busy={busy}
      desOtp={desOtp}
      onProof={confirmOtp}
      onCode={(asked) => replace(roadOf(order).codeScreen, { ...order, challenge: asked })}
    />
  );
}
