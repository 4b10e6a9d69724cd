import dayjs from 'dayjs';
import { group } from '#/core/utils/amounts';
import { bankNow } from '#/core/utils/bankNow';

/** Points that can be turned into money at a time. */
export const LEAST = 3_000_000;
const MOST = 9_000_000;
const STEP = 1_000_000;
const MONTHS = 22;

/** Points are no money, and are not written like it. */
export const counted = (points = 0) => (group(points) || '0').replaceAll(',', '.');

export const capOf = (balance: number) => Math.min(balance, MOST);

/** Where a slider comes to rest: whole steps from the least on, and the cap, which need not be one. */
export function restingAt(position: number, cap: number): number {
  if (position >= cap) return cap;
  return Math.min(cap, LEAST + Math.round((Math.max(position, LEAST) - LEAST) / STEP) * STEP);
}

const DAY = 'YYYY-MM-DD';

/** The statement months before this one, newest first. */
export const statementMonths = (today = dayjs(bankNow())) =>
  Array.from({ length: MONTHS }, (_, index) => {
    const month = today.startOf('month').subtract(index + 1, 'month');
    return { name: month.format('MM/YYYY'), fromDate: month.format(DAY), toDate: month.endOf('month').format(DAY) };
  });

export const exchangePeriod = (today = dayjs(bankNow())) => ({
  toDate: today.format(DAY),
  fromDate: today.subtract(MONTHS, 'month').format(DAY),
});
