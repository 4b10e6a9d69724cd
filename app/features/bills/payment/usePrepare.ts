import { lackOf } from '#/core/api/outcomes';
import type { Outcome } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import type { BillPaymentPrepareRequest, BillPaymentPrepareResult, BillPreviewData } from '../records';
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
    const told: Partial<BillPreviewData> = answer.data.previewData ?? {};
    const previewData = {
      ...told,
      // What the bank does not repeat is as it was sent.
      amount: told.amount ?? request.amount,
      customerCode: told.customerCode ?? request.contractNo,
      // Nothing but a voucher brings a bill down to 0: elsewhere that is how the bank says "no other amount".
      paymentAmount: Number(told.paymentAmount) || request.paymentAmount,
    };
    const prepared = { ...answer, data: { ...answer.data, previewData } };
    if (!isAutoBilling || lackOf(answer.data)) return prepared;
    const accepted = await ask(tncConfirm(previewData.termMappingId), { repeatable: true });
    return accepted.ok ? prepared : accepted;
  };
  return { prepare, preparing, ask };
}
