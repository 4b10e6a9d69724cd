import { Config } from '#/core/config';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { AuthType } from '#/flows/verification/codes';
import { ProofPage } from '#/flows/verification/ProofPage';
import { useBatchEnding } from '../ending/useBatchEnding';
import type { InterbankRoutes } from '../interbankRoutes';
import type { Challenge } from '../records';
import { transferOperations } from '../state/transfer';

const proofOf = ({ tokenTransaction, sessionId }: Challenge) => ({ tokenTransaction, sessionId: sessionId || '0' });

/** Where the customer proves the transfers of a list. */
export default function BatchTransferVerify({ route }: ScreenProps<InterbankRoutes['BatchTransferVerify']>) {
  const { batch, prepared, challenge } = route.params;
  const { complete, busy } = useBatchEnding(batch);
  const pay = (asked: Challenge, code?: string) =>
    complete({
      authVerificationId: prepared.authVerificationId,
      request: (type) => {
        const authStr = type === AuthType.COMPLETE ? Config.verifiedBatchCode : code;
        return transferOperations.batchVeirfyToken({ ...proofOf(asked), type, authStr });
      },
    });
  return (
    <ProofPage<Challenge>
      prepared={prepared}
      challenge={challenge}
      challengeOf={() => transferOperations.challengeOf(prepared)}
      busy={busy}
      onProof={pay}
      onCode={(asked) =>
        push('BatchTransferVerifySoftOtp', {
          batch,
          prepared,
          dataTransfer: proofOf(asked),
          qrString: asked.qrString,
        })
      }
    />
  );
}
