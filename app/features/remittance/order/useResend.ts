/*
 * Prepares a failed order to be sent again. `resend` checks the hours, rebuilds the order from its
 * record, asks for the current fee and rate, and opens the confirmation page if the rate is the
 * one the customer knows. Otherwise it shows `prompt`, which the page has to render for the
 * question to appear.
 */
import { useState } from 'react';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import type { TransferOrderRecord } from '../records';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';
import { areOrdersTaken } from './hours';
import { quoteOf } from './money';
import { useMovedRate } from './TTRRateBox';
import { feeQuery } from './useQuote';

/** Of an order only the number and currency of its accounts are known. */
export const accountAt = (acctNo = '', currencyCode = 'VND') => ({
  acctNo,
  accountInString: accountText(acctNo),
  currencyCode,
});

/** A failed order goes out again under the same file, at today's rate. */
export function useResend({ data }: RemittanceRoutes['OrderTransferDetailScreen'], record?: TransferOrderRecord) {
  const [ask, busy] = useAsk();
  // The changed rate that the customer has agreed to; 0 until then, which makes the comparison
  // fall back on the rate of the record.
  const [accepted, setAccepted] = useState(0);
  const { askAbout, prompt } = useMovedRate();
  const resend = async () => {
    if (!record || !areOrdersTaken(record)) return;
    const { amount, currency } = record;
    // A record without a fee still gives a complete question: the option becomes OUR and the fee
    // account's currency VND.
    const fee = record.fee ?? {};
    const from = accountAt(record.paymentAccNo, record.paymentAccCurrency);
    const feeFrom = accountAt(record.feeAccNo, fee.currencyDisplay);
    const feeType = fee.feeType ?? 'OUR';
    const order = { amount: String(amount ?? 0), currency, from, feeFrom, feeType, voucherCode: fee.voucherCode };
    const answer = await ask(ttrOperations.getFeeAndExchangeRate(feeQuery(order)), { repeatable: true });
    if (!answer.ok) return;
    const quote = quoteOf(answer.data, order);
    if (!quote) return Utils.toast(t('ttr.fee_not_loaded'));
    const { exchangeRate = 0 } = quote;
    // Accepting only stores the rate; the customer has to press again. With 17,000 on record and
    // 17,100 from the bank the question appears; once accepted, the next press compares with
    // 17,100 and goes on, or asks again if the rate has moved to 17,200.
    const known = accepted || record.exchangeRate;
    if (from.currencyCode === 'VND' && exchangeRate !== known)
      return askAbout(known, exchangeRate, () => setAccepted(exchangeRate));
    push('TTRConfirmTransferScreen', {
      transferAcc: from,
      selectedAcc: from,
      selectedAccPayFee: feeFrom,
      feeAndExchangeRate: quote,
      amount: amount ?? 0,
      documentDetail: record,
      summary: { ...data, requestCode: data.requestCode ?? '' },
      transferContent: record.remark ?? '',
      feeType,
      discountCode: fee.voucherCode ?? '',
      branchCode: record.branchCode ?? '',
    });
  };
  return { resend, busy, accepted, prompt };
}
