import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { operators } from '#/core/utils/operators';
import { balanceFor } from '#/flows/balance';
import { useProofPrompts } from '#/flows/verification/useProofPrompts';
import type { BillItem, BillPaymentPrepareRequest } from '../records';
import { billTracking } from './tracking';
import type { BillForm } from './useBillForm';
import { usePrepare } from './usePrepare';

type Payment = {
  /** The bills that are paid, and what they come to. */
  selected: readonly BillItem[];
  amount: number;
  /** A registration for automatic payment adds to the request. */
  automatic?: Partial<BillPaymentPrepareRequest>;
};

/** Leads from a filled-in bill form to its confirmation. */
export function useBillPayment(
  screen: 'BillPaymentInfoScreen' | 'MobilePaymentInfoScreen',
  title: string,
  category: string,
) {
  const { prepare, preparing, ask } = usePrepare();
  const { canConfirm, prompts } = useProofPrompts();

  const goOn = async (form: BillForm, { selected, amount, automatic }: Payment) => {
    const { account, card, source, service } = form;
    if (!source) return Utils.toast(t('product.service_list.error_account'));
    const request = { ...form.requestFor(amount), ...automatic };
    // Whoever registers for the bills to come can do so with an account below zero too.
    const toPay = automatic ? -Infinity : (request.paymentAmount ?? amount);
    const availableBalance = await balanceFor(toPay, source, ask, form.listAgain());
    if (toPay > availableBalance) return Utils.toast(t('transfer.exceed_available_balance'));
    const isAutoBilling = Boolean(automatic);
    const answer = await prepare(request, isAutoBilling);
    const customerCode = answer.ok ? answer.data.previewData.customerCode : form.contractNo;
    billTracking.prepared(
      screen,
      {
        title,
        amount,
        customerCode,
        accountNo: account?.acctNo,
        provider:
          (screen === 'MobilePaymentInfoScreen'
            ? operators.phoneFormatNetwork(form.contractNo)
            : service?.subGroupName) ?? '',
      },
      answer.ok ? undefined : answer.failure,
    );
    if (!answer.ok || !canConfirm(answer.data)) return;
    push('BillPaymentConfirmScreen', {
      request,
      prepared: answer.data,
      isAutoBilling,
      card,
      fromAcc: card?.content ?? account?.accountInString ?? '',
      fromAccName: account?.alias,
      availableBalance,
      titleServices: title,
      eVoucher: form.voucherFor(amount).voucher,
      billList: [...selected],
      categoryCode: category,
    });
  };
  return { goOn, preparing, prompts };
}
