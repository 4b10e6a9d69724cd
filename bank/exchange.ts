import type { Bank } from './bank';
import { books, refuse } from './call';
import { type Account, type Currency, type Leg, shown } from './ledger';

export type Foreign = Exclude<Currency, 'VND' | 'KERNO'>;

/** Dong for one unit: what the bank pays, and what it asks. */
const TODAY: Record<Foreign, { buy: number; sell: number }> = {
  USD: { buy: 24_650, sell: 25_000 },
  EUR: { buy: 26_480, sell: 27_350 },
  GBP: { buy: 31_220, sell: 32_310 },
  JPY: { buy: 158.4, sell: 163.52 },
  AUD: { buy: 16_020, sell: 16_540 },
  CAD: { buy: 17_710, sell: 18_260 },
  SGD: { buy: 18_540, sell: 19_130 },
};

/** The day's rates; they can be moved while a customer fills in a form. */
export const rates = books(() => structuredClone(TODAY));

export function foreign(currency: string): Foreign {
  if (currency in TODAY) return currency as Foreign;
  throw refuse(400, ['Loại tiền không được hỗ trợ', 'This currency is not available'], 'FX-001');
}

/** Half a dong counts as a whole one, also where the product of two decimals falls a hair short of it. */
export const inDong = (units: number, currency: Foreign, rate: number) =>
  Math.round(Number((shown(units, currency) * rate).toPrecision(15)));

/** Dong from or to a customer's account against foreign money, each side balanced in its own currency. */
export const exchanged = (
  { ledger }: Bank,
  { no }: Account,
  dong: number,
  units: number,
  currency: Foreign,
  to: string,
): Leg[] => [
  [no, -dong],
  [ledger.own('exchange'), dong],
  [ledger.own('exchange', currency), -units],
  [to, units],
];
