import { useEffect, useRef, useState } from 'react';
import { useSettled } from '#/components/hooks/useSettled';
import type { Failure } from '#/core/api/types';
import { type AskOptions, useAsk } from '#/core/ask';
import { getState } from '#/core/store';
import { BUSINESS, type FeeType } from '../codes';
import type { PayingAccount, Quote } from '../records';
import { ttrOperations } from '../state';
import { quoteOf } from './money';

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

type Quoted = {
  /** The question that it answers. */
  about: string;
  quote: Quote;
  /** The rate before a change that the customer has accepted. */
  before: number;
};

/**
 * Fee and rate of an order. A fee belongs to the accounts, the amount and the option that it was asked for: once one of
 * them changes there is none until the bank has answered anew.
 */
export function useQuote(order: Order) {
  const [ask, asking] = useAsk();
  const [quoted, setQuoted] = useState<Quoted>();
  const [failed, setFailed] = useState<{ about: string; failure?: Failure }>();
  const turn = useRef(0);
  const about = JSON.stringify(feeQuery(order));
  const settled = useSettled(about);

  /** The last question's answer; an earlier one that comes late is none. */
  async function current(options?: AskOptions) {
    const mine = ++turn.current;
    setFailed(undefined);
    const answer = await ask(ttrOperations.getFeeAndExchangeRate(feeQuery(order)), { repeatable: true, ...options });
    if (mine !== turn.current) return undefined;
    const quote = answer.ok && quoteOf(answer.data, order);
    if (quote) return quote;
    // What the bank no longer states does not hold any more.
    if (answer.ok) setQuoted(undefined);
    setFailed({ about, failure: answer.ok ? undefined : answer.failure });
    return undefined;
  }
  const show = (quote: Quote) =>
    setQuoted((now) => ({
      about,
      quote,
      before: now && quote.exchangeRate === now.quote.exchangeRate ? now.before : 0,
    }));
  const refresh = async () => {
    if (!order.from || !order.feeType) return;
    const quote = await current({ tellsRefusal: true });
    if (quote) show(quote);
  };
  useEffect(() => void refresh(), [settled]);

  const quote = quoted?.about === about ? quoted.quote : undefined;
  const isFailed = !quote && failed?.about === about;
  return {
    quote,
    /** It is the same for every amount and option, so the last one that was heard stands. */
    rate: isFailed ? undefined : quoted?.quote.exchangeRate,
    before: quoted?.before ?? 0,
    waiting: asking || about !== settled,
    failed: isFailed && failed,
    refresh,
    current,
    show,
    /** The customer goes on with another rate than the one shown. */
    accept: (quote: Quote) => setQuoted((now) => ({ about, quote, before: now?.quote.exchangeRate ?? 0 })),
  };
}
