/*
 * Turns a proof into a completed payment. The road of the order supplies the request, the evidence
 * of success, the result screen and the reports, while useEnding runs them and tells how it ended.
 * The proof screen and the soft token screen share this, differing in isCodePage.
 */
import { amountText } from '#/components/fields/AmountLabel';
import { t } from '#/core/translator';
import { useEnding } from '#/flows/verification/useEnding';
import { maybeAutomatic } from '../../payment/manageAutomatic';
import type { PreparedTransaction } from '../../records';
import { type ProofOrder, roadOf } from './roads';

/** Completes a payment with the customer's proof and leads to its result. */
export function useBillingHook(order: ProofOrder, isCodePage = false) {
  const { complete, busy } = useEnding();
  const { prepared, amount, contractNo, codeName } = order;
  const road = roadOf(order);
  const confirmOtp = ({ tokenTransaction, sessionId }: PreparedTransaction, authStr?: string) =>
    complete(
      {
        authVerificationId: prepared.authVerificationId,
        provesAll: road.provesAll,
        // Token and session come from the challenge, whereas the verification id above comes from
        // the preparation. A missing or empty session is sent as '0'.
        request: (type) => road.complete({ tokenTransaction, sessionId: sessionId || '0', authStr, type }, order),
      },
      {
        proof: road.proof,
        result(answer) {
          // Reported here because the bank's message is at hand.
          road.track?.(order, { how: 'done', said: answer.message, isCodePage });
          road.showResult(answer, order);
        },
        // Leaves out 'done', which result has already reported; otherwise a success would count
        // twice.
        track: (how, failure) => how !== 'done' && road.track?.(order, { how, failure, isCodePage }),
        failed: () => road.failed(isCodePage),
        open: {
          at: 'accounts',
          unknown:
            order.pays === 'bill' && order.isAutoPayment ? maybeAutomatic('product.auto_bill_manager') : undefined,
          facts: [
            { label: t('transfer.amount'), value: amountText(amount) },
            { label: codeName, value: contractNo },
          ],
        },
      },
    );
  return { confirmOtp, busy };
}
