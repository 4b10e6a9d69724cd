import { monthlyTotals } from './monthlyTotals';
import type { HistoryTransaction } from './state/records';

const row = (postTime: string | number, dcSign: string, amount: number) =>
  ({ postTime, dcSign, amount }) as HistoryTransaction;

test('the three latest months add up to their rows, oldest first', () => {
  const history = [
    row('2026-02-03T10:00:00', 'D', 0.1),
    // At home it is February already.
    row('2026-01-31T17:00:00Z', 'D', 0.2),
    row(Date.parse('2026-01-31T23:59:00+07:00'), 'C', 500),
    row('2026-01-02T09:00:00', 'D', 40),
    row('2025-12-31T23:59:59', 'C', 7),
    row('2025-11-30T09:00:00', 'D', 1_000),
  ];
  const latest = [
    { month: 1, debit: 40, credit: 500 },
    { month: 2, debit: 0.3, credit: 0 },
  ];
  for (const begins of [new Date(2025, 9, 31), new Date(2025, 11, 1, 10)])
    expect(monthlyTotals(history, begins)).toEqual([{ month: 12, debit: 0, credit: 7 }, ...latest]);
  // Of this December the history lacks the first day.
  expect(monthlyTotals(history, new Date(2025, 11, 2))).toEqual(latest);
  expect(monthlyTotals([], new Date())).toEqual([]);
});
