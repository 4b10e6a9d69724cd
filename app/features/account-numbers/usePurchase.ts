import { navigate, push } from '#/core/navigation';
import { useEnding } from '#/features/auth/verification/useEnding';
import type { Completion } from '#/features/auth/verification/usePayment';
import type { NumberOrder } from './routes';
import { fengshuiOperations, type NumberProof } from './state/fengshui';

/** Completes the payment for a number of the customer's own and leads to its result. */
export function usePurchase() {
  const { complete, busy } = useEnding();
  const buy = <Answer>(payment: Completion<Answer>, showResult: () => void) =>
    complete(payment, {
      result: showResult,
      left: () => navigate('HomeScreen'),
    });
  return { buy, busy };
}

/** Completes an order with what answers the bank's challenge: a code or a signature. */
export function useNumberOrder(order: NumberOrder) {
  const { buy, busy } = usePurchase();
  const { authVerificationId, tranSn } = order.proof;
  const confirmOtp = ({ tokenTransaction, sessionId }: NumberProof, authStr?: string) => {
    const proof = { tokenTransaction, sessionId: sessionId || '0', authStr };
    return buy(
      {
        authVerificationId,
        request: (type) =>
          order.isFengshui
            ? fengshuiOperations.pay({ ...proof, type })
            : fengshuiOperations.completeTVesk({ ...proof, type, tranSn }),
      },
      () => (order.isFengshui ? push('FengShuiSuccess', order) : push('TVeskSuccess', order)),
    );
  };
  return { confirmOtp, busy };
}
