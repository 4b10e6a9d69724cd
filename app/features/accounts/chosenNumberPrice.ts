import type { PerfectNumberOffer } from './state/accountBT';

/** What the number costs after its discount, in whole dong; nothing while it has no price. */
export const feeOf = ({ amount, rate }: PerfectNumberOffer) =>
  amount === undefined || amount === null ? undefined : Math.round(((100 - (rate ?? 0)) / 100) * amount);

/** "10%", "10" and 10 are one rate. */
export const vatText = (vat: string | number) => `${String(vat).replace('%', '').trim()}%`;

export function totalOf(offer: PerfectNumberOffer, vat: string | number) {
  const fee = feeOf(offer);
  return fee === undefined ? undefined : fee + Math.round((fee * (Number.parseFloat(String(vat)) || 0)) / 100);
}
