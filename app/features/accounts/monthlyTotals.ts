import { Utils } from '#/core/utils';
import type { HistoryTransaction } from './state/records';

export type MonthTotals = { month: number; debit: number; credit: number };

const SHOWN = 3;
const cents = (amount: number) => Math.round(amount * 100) / 100;

/** What left and what reached an account in the last months in which it moved, oldest first. */
export function monthlyTotals(history: readonly HistoryTransaction[]): MonthTotals[] {
  const months = new Map<number, MonthTotals>();
  /** Many rows share a day, and reading a date is the dear part. */
  const monthOfDay = new Map<string, number>();
  for (const { postTime, transferDate, dcSign, amount } of history) {
    const day = (postTime || transferDate)?.slice(0, 10);
    if (!day) continue;
    const month = monthOfDay.get(day) ?? Utils.stringToDate(day).getMonth() + 1;
    monthOfDay.set(day, month);
    if (!months.has(month) && months.size < SHOWN) months.set(month, { month, debit: 0, credit: 0 });
    const totals = months.get(month);
    if (totals) totals[dcSign === 'D' ? 'debit' : 'credit'] += Number(amount) || 0;
  }
  return [...months.values()]
    .map(({ month, debit, credit }) => ({ month, debit: cents(debit), credit: cents(credit) }))
    .reverse();
}
