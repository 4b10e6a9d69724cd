import type { ApiAction } from '#/core/api/types';
import { t } from '#/core/translator';
import { confirmOperation } from '#/features/auth/verification/confirmOperation';
import { type PaymentEnd, usePayment } from '#/features/auth/verification/usePayment';
import type { Outcome } from './routes';
import { refreshRewards } from './state';

/** The bank waits for a partner; the Kerno may be gone already. */
const WAITING = ['LR-058', 'LR-068'];

type Spent = { transactionId?: string; transactionAmount?: number };

/** Only a clear refusal is one, and only an answer that names the exchange proves it. */
export function outcomeOf<Answer extends Spent>(ended: PaymentEnd<Answer>): Outcome<Answer> | undefined {
  switch (ended.end) {
    case 'done':
      return ended.answer?.transactionAmount ? { end: 'success', answer: ended.answer } : { end: 'pending' };
    case 'accepted':
    case 'unknown':
      return { end: 'pending' };
    case 'refused':
    case 'refusedCode': {
      const { code = '', message, status } = ended.failure ?? {};
      if (WAITING.includes(code)) return { end: 'pending', message };
      return Number(status) >= 500
        ? { end: 'pending' }
        : { end: 'failed', message: message || t('loyalty_v2.error_message') };
    }
    default:
      return undefined;
  }
}

/** Has the customer prove an order that is paid in Kerno, and carries it out. */
export function useSpending() {
  const { pay, busy } = usePayment();

  /** Nothing comes of it when the customer leaves the proof, or fails it and has read why. */
  async function spend<Answer extends Spent>(authVerificationId: string, request: () => ApiAction<Answer>) {
    if ((await confirmOperation(authVerificationId)) !== 'done') return;
    const ended = await pay<Answer>({ verified: true, request });
    const outcome = ended && outcomeOf(ended);
    if (outcome) refreshRewards();
    return outcome;
  }
  return { spend, busy };
}
