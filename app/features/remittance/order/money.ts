import type { FeeAndRate, PayingAccount } from '../records';

const DONG = 'VND';

/** What leaves the paying account for an amount abroad, in that account's currency. */
export function converted(amount: number | string, { exchangeRate = 0 }: FeeAndRate, { currencyCode }: PayingAccount) {
  if (currencyCode !== DONG) return Number(Number(amount).toFixed(2));
  // Half a dong counts as a whole one, also where the product of two decimals falls a hair short of it.
  return Math.round(Number((Number(amount) * exchangeRate).toPrecision(15)));
}

/** Dong have no decimals. */
export const feeShown = (fee = 0, currency?: string) => (currency === DONG ? Math.round(fee) : fee);

/** What the account has to hold: the amount and the whole fee. */
export const toCover = (amount: number, { fee }: FeeAndRate) => amount + Math.round(fee?.sumDisplay ?? 0);
