import type { FeeAndRate, PayingAccount, Quote } from '../records';

const DONG = 'VND';

/** What leaves the paying account for an amount abroad, in that account's currency. */
export function converted(amount: number | string, { exchangeRate = 0 }: FeeAndRate, { currencyCode }: PayingAccount) {
  if (currencyCode !== DONG) return Number(Number(amount).toFixed(2));
  // Half a dong counts as a whole one, also where the product of two decimals falls a hair short of it.
  return Math.round(Number((Number(amount) * exchangeRate).toPrecision(15)));
}

/** Nobody agrees to a fee or a rate that the bank does not state; only dong are paid at a rate. */
export const isQuote = (answer: FeeAndRate | null | undefined, from?: PayingAccount): answer is Quote =>
  answer?.fee?.sumDisplay !== undefined && (!!answer.exchangeRate || from?.currencyCode !== DONG);

/** Dong have no decimals. */
export const feeShown = (fee?: number, currency?: string) => (fee && currency === DONG ? Math.round(fee) : fee);

/** What the account has to hold: the amount and the whole fee. */
export const toCover = (amount: number, { fee }: Quote) => amount + Math.round(fee.sumDisplay);

/** Whether an account holds too little. Of a balance that it has not stated only the bank can say. */
export const isShort = (sum: number, from?: PayingAccount) =>
  from?.availableBalance !== undefined && from.availableBalance < sum;
