import type { FeeType } from '../codes';
import type { FeeAndRate, PayingAccount, Quote } from '../records';

const DONG = 'VND';

/** What leaves the paying account for an amount abroad, in that account's currency. */
export function converted(amount: number | string, { exchangeRate = 0 }: FeeAndRate, { currencyCode }: PayingAccount) {
  if (currencyCode !== DONG) return Number(Number(amount).toFixed(2));
  // Half a dong counts as a whole one, also where the product of two decimals falls a hair short of it.
  return Math.round(Number((Number(amount) * exchangeRate).toPrecision(15)));
}

type Question = { from?: PayingAccount; feeType?: FeeType };

/**
 * What a customer can agree to; nothing while the bank does not state a fee or a rate. Only dong are paid at a rate, and
 * charges that the beneficiary pays have no fee here.
 */
export function quoteOf(answer: FeeAndRate | null | undefined, { from, feeType }: Question): Quote | undefined {
  const sumDisplay = answer?.fee?.sumDisplay ?? (feeType === 'BEN' ? 0 : undefined);
  const lacksRate = from?.currencyCode === DONG && !answer?.exchangeRate;
  return sumDisplay === undefined || lacksRate ? undefined : { ...answer, fee: { ...answer?.fee, sumDisplay } };
}

/** Dong have no decimals. */
export const feeShown = (fee?: number, currency?: string) => (fee && currency === DONG ? Math.round(fee) : fee);

/** What the account has to hold: the amount and the whole fee. */
export const toCover = (amount: number, { fee }: Quote) => amount + Math.round(fee.sumDisplay);

/** Whether an account holds too little. Of a balance that it has not stated only the bank can say. */
export const isShort = (sum: number, from?: PayingAccount) =>
  from?.availableBalance !== undefined && from.availableBalance < sum;
