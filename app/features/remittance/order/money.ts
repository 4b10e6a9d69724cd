import type { FeeAndRate, PayingAccount } from '../records';

const DONG = 'VND';

/** What leaves the paying account for an amount abroad, in that account's currency. */
export function converted(amount: number | string, { exchangeRate = 0 }: FeeAndRate, { currencyCode }: PayingAccount) {
  return currencyCode === DONG ? Math.round(Number(amount) * exchangeRate) : Number(Number(amount).toFixed(2));
}

/** Dong have no decimals. */
export const feeShown = (fee = 0, currency?: string) => (currency === DONG ? Math.round(fee) : fee);

/** What the account has to hold: the amount and the whole fee. */
export const toCover = (amount: number, { fee }: FeeAndRate) => amount + Math.round(fee?.sumDisplay ?? 0);
