import { lackOf } from '#/core/api/outcomes';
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
    if (!answer.ok) return answer;
    const { previewData } = answer.data;
    // Nothing but a voucher brings a bill down to 0: elsewhere that is how the bank says "no other amount".
    const paymentAmount = Number(previewData?.paymentAmount) || request.paymentAmount;
    const prepared = { ...answer, data: { ...answer.data, previewData: { ...previewData, paymentAmount } } };
    if (!isAutoBilling || lackOf(answer.data)) return prepared;
    const accepted = await ask(tncConfirm(previewData.termMappingId), { repeatable: true });
    return accepted.ok ? prepared : accepted;
  };
  return { prepare, preparing, ask };
}
