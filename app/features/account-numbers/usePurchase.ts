import { navigate, push } from '#/core/navigation';
import { t } from '#/core/translator';
import { useEnding } from '#/flows/verification/useEnding';
import type { Completion } from '#/flows/verification/usePayment';
import type { NumberOrder } from './routes';
import { type Completed, fengshuiOperations, type VaVerificationData } from './state/fengshui';

type Fact = { label: string; value: string };

/** Completes the payment for a number of the customer's own and leads to its result. */
export function usePurchase() {
  const { complete, busy } = useEnding();
  const buy = <Answer>(payment: Completion<Answer>, number: Fact, showResult: () => void) =>
    complete(payment, {
      result: showResult,
      open: { facts: [number] },
      left: () => navigate('HomeScreen'),
    });
  return { buy, busy };
}

/** Completes an order with what answers the bank's challenge: a code or a signature. */
export function useNumberOrder(order: NumberOrder) {
  const { buy, busy } = usePurchase();
  const { authVerificationId, tranSn } = order.proof;
  const number = order.isFengshui
    ? { label: t('fengshui.fengshui_number'), value: order.selectedAcc.accountNumber }
    : { label: t('fengshui.tvesk_account'), value: order.tVeskValue };
  const confirmOtp = ({ tokenTransaction, sessionId }: VaVerificationData, authStr?: string) => {
    const proof = { tokenTransaction, sessionId: sessionId || '0', authStr };
    return buy<Completed>(
      {
        authVerificationId,
        // Such an order may be answered as one that was taken on, and be done all the same.
        provesAll: true,
        proof: ({ data }) => data && data.completed !== false,
        request: (type) =>
          order.isFengshui
            ? fengshuiOperations.pay({ ...proof, type })
            : fengshuiOperations.completeTVesk({ ...proof, type, tranSn }),
      },
      number,
      () => (order.isFengshui ? push('FengShuiSuccess', order) : push('TVeskSuccess', order)),
    );
  };
  return { confirmOtp, busy };
}
