import { amountText } from '#/components/fields/AmountLabel';
import { navigate, push } from '#/core/navigation';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { useEnding } from '#/flows/verification/useEnding';
import type { Completion } from '#/flows/verification/usePayment';
import { purchaseOf } from './order';
import type { NumberOrder } from './routes';
import { type Completed, fengshuiOperations, type VaVerificationData } from './state/fengshui';

type Purchase = { label: string; number: string; price: number | string; payer: string };

/** Completes the payment for a number of the customer's own and leads to its result. */
export function usePurchase() {
  const { complete, busy } = useEnding();
  const buy = <Answer>(payment: Completion<Answer>, bought: Purchase, showResult: () => void) =>
    complete(payment, {
      result: showResult,
      open: {
        at: 'accounts',
        facts: [
          { label: bought.label, value: bought.number },
          { label: t('fengshui.total_fee'), value: amountText(bought.price) },
          { label: t('fengshui.acc_fee'), value: accountText(bought.payer) },
        ],
      },
      left: () => navigate('HomeScreen'),
    });
  return { buy, busy };
}

/** Completes an order with what answers the bank's challenge: a code or a signature. */
export function useNumberOrder(order: NumberOrder) {
  const { buy, busy } = usePurchase();
  const confirm = ({ authVerificationId, tranSn, ...challenge }: VaVerificationData, authStr?: string) => {
    const { tokenTransaction, sessionId } = challenge;
    const proof = { tokenTransaction, sessionId: sessionId || '0', authStr };
    return buy<Completed>(
      {
        authVerificationId,
        // Such an order may be answered as one that was taken on, and be done all the same.
        provesAll: true,
        proof: ({ data }) => data && String(data.completed) !== 'false',
        request: (type) =>
          order.isFengshui
            ? fengshuiOperations.pay({ ...proof, type })
            : fengshuiOperations.completeTVesk({ ...proof, type, tranSn }),
      },
      purchaseOf(order),
      () => (order.isFengshui ? push('FengShuiSuccess', order) : push('TVeskSuccess', order)),
    );
  };
  return { confirm, busy };
}
