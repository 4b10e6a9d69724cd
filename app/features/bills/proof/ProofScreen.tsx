import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { ProofPage } from '#/features/auth/verification/ProofPage';
import { type ChallengedOrder, roadOf } from './roads';
import { challengeOf, useProof } from './useProof';

/** Where the customer proves a bill or a premium. */
export default function ProofScreen({ route }: ScreenProps<ChallengedOrder>) {
  const { challenge, ...order } = route.params;
  const { confirm, busy } = useProof(order);
  return (
    <ProofPage
      prepared={order.prepared}
      challenge={challenge}
      challengeOf={challengeOf}
      busy={busy}
      onProof={confirm}
      onCode={(asked) => replace(roadOf(order).codeScreen, { ...order, challenge: asked })}
    />
  );
}
