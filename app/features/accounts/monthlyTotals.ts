import dayjs from 'dayjs';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import type { HistoryTransaction } from './state/records';

export type MonthTotals = { month: number; debit: number; credit: number };

const SHOWN = 3;
const monthOf = (date: Date, first: Date) => (date < first ? 0 : date.getMonth() + 1);
const cents = (amount: number) => Math.round(amount * 100) / 100;

/** The first day of an account's latest history. */
export const historyBegins = () => dayjs(bankNow()).subtract(90, 'day').toDate();

/**
 * What left and what reached an account in the last months in which it moved, oldest first. A month that the history has
 * only a part of would name too little.
 */
export function monthlyTotals(history: readonly HistoryTransaction[], begins: Date): MonthTotals[] {
  const firstWhole = dayjs(begins).subtract(1, 'day').add(1, 'month').startOf('month').toDate();
  const months = new Map<number, MonthTotals>();
  /** Many rows share a day, and reading a date is the dear part. */
  const monthOfDay = new Map<string, number>();
  for (const { postTime, transferDate, dcSign, amount } of history) {
    const time = String(postTime || transferDate || '');
    if (!time) continue;
    // Milliseconds, and a moment that names its zone, tell their day only as a whole.
    const day = /^\d+$|T.*(Z|[+-]\d\d:?\d\d)$/.test(time) ? time : time.slice(0, 10);
    const month = monthOfDay.get(day) ?? monthOf(Utils.stringToDate(day), firstWhole);
    monthOfDay.set(day, month);
    if (!month) continue;
    if (!months.has(month) && months.size < SHOWN) months.set(month, { month, debit: 0, credit: 0 });
    const totals = months.get(month);
    if (totals) totals[dcSign === 'D' ? 'debit' : 'credit'] += Number(amount) || 0;
  }
  return [...months.values()]
    .map(({ month, debit, credit }) => ({ month, debit: cents(debit), credit: cents(credit) }))
    .reverse();
}
