import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { transferOperations } from '#/features/transfers/state/transfer';
import { ProofPage } from '#/flows/verification/ProofPage';
import { useQrEnding } from '../payment/useQrOrder';
import type { Challenge } from '../records';
import type { QrRoutes } from '../routes';

/** Where the customer proves a payment by code. */
export default function QrcodeVerify({ route }: ScreenProps<QrRoutes['QrcodeVerify']>) {
  const { challenge, ...order } = route.params;
  const { pay, busy } = useQrEnding();
  return (
    <ProofPage<Challenge>
      prepared={order.prepared}
      challenge={challenge}
      challengeOf={() => transferOperations.challengeOf(order.prepared)}
      busy={busy}
      onProof={(asked, proof) => pay(order, asked, proof)}
      onCode={(asked) => replace('QRCodeVeifySoftOTP', { ...order, challenge: asked })}
    />
  );
}
