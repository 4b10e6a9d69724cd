/*
 * Fits the shared proof page to a payment by code: it supplies the prepared order, the challenge
 * and the text with the amount, and sends the finished proof to pay. The customer may also go on
 * to the soft OTP screen with the same order.
 */
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import { transferOperations } from '#/features/transfers/state/transfer';
import { ProofPage } from '#/flows/verification/ProofPage';
import { paidFor } from '../payment/order';
import { useQrEnding } from '../payment/useQrOrder';
import type { Challenge } from '../records';
import type { QrRoutes } from '../routes';

/** Where the customer proves a payment by code. */
export default function QrcodeVerify({ route }: ScreenProps<QrRoutes['QrcodeVerify']>) {
  // The challenge is split from the order because ProofPage hands back the one in force as asked;
  // that one is paid with or passed on.
  const { challenge, ...order } = route.params;
  const { pay, busy } = useQrEnding();
  return (
    <ProofPage<Challenge>
      prepared={order.prepared}
      challenge={challenge}
      desOtp={t('qrcode.code_for_payment', { amount: group(paidFor(order)) })}
      challengeOf={() => transferOperations.challengeOf(order.prepared)}
      busy={busy}
      onProof={(asked, proof) => pay(order, asked, proof)}
      onCode={(asked) => replace('QRCodeVeifySoftOTP', { ...order, challenge: asked })}
    />
  );
}
