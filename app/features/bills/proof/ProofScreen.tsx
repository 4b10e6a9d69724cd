import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { ProofPage } from '#/features/auth/verification/ProofPage';
import { type ChallengedOrder, roadOf } from './roads';
import { useCodeFor } from './useCodeFor';
import { challengeOf, useProof } from './useProof';

/** Where the customer proves a bill or a premium. */
export default function ProofScreen({ route }: ScreenProps<ChallengedOrder>) {
  const { challenge, ...order } = route.params;
  const { confirm, busy } = useProof(order);
  const desOtp = useCodeFor(order.amount, order.pays === 'bill' ? order.titleServices : t('insurence.payment'));
  return (
    <ProofPage
      prepared={order.prepared}
      challenge={challenge}
      challengeOf={challengeOf}
      busy={busy}
      desOtp={desOtp}
      onProof={confirm}
      onCode={(asked) => replace(roadOf(order).codeScreen, { ...order, challenge: asked })}
    />
  );
}
