import type { ApiAction } from '#/core/api/types';
import { confirmOperation } from '#/features/auth/verification/confirmOperation';
import { type PaymentEnd, usePayment } from '#/features/auth/verification/usePayment';
import type { Outcome } from './routes';
import { refreshRewards } from './state';

/** The bank waits for a partner; the Kerno may be gone already. */
const WAITING = ['LR-058', 'LR-068'];

export function outcomeOf<Answer>(ended: PaymentEnd<Answer>): Outcome<Answer> | undefined {
  switch (ended.end) {
    case 'done':
      return { end: 'success', answer: ended.answer };
    case 'accepted':
    case 'unknown':
      return { end: 'pending' };
    case 'refused':
    case 'refusedCode': {
      const { code = '', message } = ended.failure ?? {};
      return { end: WAITING.includes(code) ? 'pending' : 'failed', message };
    }
    default:
      return undefined;
  }
}

/** Has the customer prove an order that is paid in Kerno, and carries it out. */
export function useSpending() {
  const { pay, busy } = usePayment();

  /** Nothing comes of it when the customer leaves the proof, or fails it and has read why. */
  async function spend<Answer extends { transactionAmount?: number }>(
    authVerificationId: string,
    request: () => ApiAction<Answer>,
  ) {
    if ((await confirmOperation(authVerificationId)) !== 'done') return;
    // What costs nothing is paid for with none.
    const proof = ({ transactionAmount }: Answer) => transactionAmount != null;
    const ended = await pay<Answer>({ verified: true, tellsRefusal: true, request, proof });
    const outcome = ended && outcomeOf(ended);
    if (outcome) refreshRewards();
    return outcome;
  }
  return { spend, busy };
}
