import dayjs from 'dayjs';
import type { Body } from '#/core/api/types';
import { type TextKey, t } from '#/core/translator';

type Choice<Value> = { value: Value; label: TextKey; short?: string };

export const KINDS = [
  { value: -1, label: 'transfer.all' },
  { value: 0, label: 'loyalty_v2.earnPoint' },
  { value: 1, label: 'loyalty_v2.burnPoint' },
] as const satisfies Choice<number>[];
export const SOURCES = [
  { value: 'all', label: 'transfer.all' },
  { value: 'lumo_dax', label: 'loyalty_v2.lumo_dax', short: 'QZB Mastercard Lumo Dax' },
  { value: 'pexaro', label: 'loyalty_v2.pexaro', short: 'QZB Mastercard Pexaro' },
  { value: 'other', label: 'loyalty_v2.other_card' },
] as const satisfies Choice<string>[];

export type HistoryFilter = {
  transType: (typeof KINDS)[number]['value'];
  sourcePoint: (typeof SOURCES)[number]['value'];
  /** As YYYY-MM; without it the last 90 days. */
  transTime?: string;
};
export const EVERYTHING: HistoryFilter = { transType: -1, sourcePoint: 'all' };
export const EARNED = 0;
export const SPENT = 1;

/** The rules by which a card earns Kerno. */
const RULES = {
  lumo_dax: ['R11'],
  pexaro: ['R12'],
  other: ['RB1', 'RB2', 'RB3', 'RB4', 'RB5', 'RB6'],
};
const rulesOf = ({ transType, sourcePoint }: HistoryFilter) => {
  if (sourcePoint !== 'all') return RULES[sourcePoint];
  return transType === EARNED ? Object.values(RULES).flat() : null;
};

const MOMENT = 'YYYYMMDDHHmmss';
const MONTH = 'YYYY-MM';

/** What the bank is asked for. All pages of one list are asked for with the `now` of its first. */
export function historyQuestion(filter: HistoryFilter, now: Date): Body {
  const today = dayjs(now);
  const month = filter.transTime ? dayjs(`${filter.transTime}-01`) : undefined;
  const isOver = month?.isBefore(today, 'month');
  return {
    size: 10,
    sort: 'orderDate,desc',
    searchType: filter.transType,
    typeCode: rulesOf(filter),
    startDate: (month ?? today.subtract(90, 'day').startOf('day')).format(MOMENT),
    endDate: (isOver ? month!.endOf('month') : today).format(MOMENT),
  };
}

/** The current month and the eleven before it. */
export const lastMonths = (now: Date) =>
  Array.from({ length: 12 }, (_, back) => dayjs(now).startOf('month').subtract(back, 'month').format(MONTH));

export function monthText(month: string, key: 'loyalty_v2.month_name' | 'loyalty_v2.month_of_year') {
  const day = dayjs(`${month}-01`);
  return t(key, { number: day.format('MM'), year: day.year(), name: day.format('MMMM'), short: day.format('MMM') });
}

/** How many choices narrow the history. */
export const choicesIn = ({ transType, sourcePoint, transTime }: HistoryFilter) =>
  [transType !== EVERYTHING.transType, sourcePoint !== EVERYTHING.sourcePoint, Boolean(transTime)].filter(Boolean)
    .length;
