import type { Outcome } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import type { BillPaymentPrepareRequest, BillPaymentPrepareResult } from '../records';
import { productOperations } from '../state/product';

/** Has the bank prepare a payment. A registration for automatic payment is bound to terms, which are accepted with it. */
export function usePrepare() {
  const [ask, preparing] = useAsk();
  const prepare = async (
    request: BillPaymentPrepareRequest,
    isAutoBilling = false,
  ): Promise<Outcome<BillPaymentPrepareResult>> => {
    const { autoBillPaymentPrepare, billPaymentPrepare, tncConfirm } = productOperations;
    const answer = await ask((isAutoBilling ? autoBillPaymentPrepare : billPaymentPrepare)(request), {
      repeatable: true,
    });
    if (!answer.ok || !isAutoBilling) return answer;
    const { isFaceNotRegistered, invalidAuthMethod, previewData } = answer.data;
    if (isFaceNotRegistered || invalidAuthMethod) return answer;
    const accepted = await ask(tncConfirm(previewData.termMappingId), { repeatable: true });
    return accepted.ok ? answer : accepted;
  };
  return { prepare, preparing, ask };
}
