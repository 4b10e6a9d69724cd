import { useEffect, useRef, useState } from 'react';
import { useAsk } from '#/core/ask';
import { getState } from '#/core/store';
import { BUSINESS, type FeeType } from '../codes';
import type { FeeAndRate, PayingAccount } from '../records';
import { ttrOperations } from '../state';

export type Order = {
  amount: string;
  currency: string;
  from?: PayingAccount;
  feeFrom?: PayingAccount;
  feeType?: FeeType;
  voucherCode?: string;
};

/** How the bank is asked what an order would cost. */
export const feeQuery = ({ amount, currency, from, feeFrom, feeType, voucherCode = '' }: Order) => ({
  cifNum: getState().user.cif,
  amount: Number(amount) || 0,
  currency,
  paymentAccNo: from?.acctNo,
  paymentAccCurrency: from?.currencyCode,
  feeAccNo: feeFrom?.acctNo,
  feeAccCurrency: feeFrom?.currencyCode,
  feeType,
  feeCurrency: feeFrom?.currencyCode,
  voucherCode,
  type: BUSINESS.TRANSFER_TYPE,
});

type Quoted = { quote?: FeeAndRate /** The rate before a change that the customer has accepted. */; before: number };

/** Fee and rate of an order. What the customer sees is what the next answer is compared with. */
export function useQuote(order: Order) {
  const [ask, asking] = useAsk();
  const [quoted, setQuoted] = useState<Quoted>({ before: 0 });
  const [failed, setFailed] = useState(false);
  const turn = useRef(0);

  /** The last question's answer; an earlier one that comes late is none. */
  async function current() {
    const mine = ++turn.current;
    const answer = await ask(ttrOperations.getFeeAndExchangeRate(feeQuery(order)), { repeatable: true });
    if (mine !== turn.current) return undefined;
    const quote = answer.ok && answer.data ? answer.data : undefined;
    setFailed(!quote);
    return quote;
  }
  const show = (quote: FeeAndRate) =>
    setQuoted((now) => ({ quote, before: quote.exchangeRate === now.quote?.exchangeRate ? now.before : 0 }));
  const refresh = async () => {
    if (!order.from || !order.feeType) return;
    const quote = await current();
    if (quote) show(quote);
  };
  useEffect(() => void refresh(), [order.from?.acctNo, order.feeFrom?.acctNo, order.feeType]);

  return {
    ...quoted,
    asking,
    failed,
    refresh,
    current,
    show,
    /** The customer goes on with another rate than the one shown. */
    accept: (quote: FeeAndRate) => setQuoted((now) => ({ quote, before: now.quote?.exchangeRate ?? 0 })),
  };
}
