import dayjs from 'dayjs';
import type { TextKey } from '#/core/translator';
import { bankNow } from '#/core/utils/bankNow';

/** What is looked for in a shared history. */
export type HistoryQuestion = {
  /** Position among the ranges. */
  range: number;
  from: Date;
  to: Date;
  /** Digits. */
  fromAmount: string;
  toAmount: string;
};

/** As far back as a shared history goes. */
export const LONGEST = 90;
export const daysAgo = (days: number) => dayjs(bankNow()).subtract(days, 'day').startOf('second').toDate();

export const RANGES = [
  { name: 'share_noti.one_week_ago', days: 7 },
  { name: 'share_noti.two_week_ago', days: 14 },
  { name: 'share_noti.one_month_ago', days: 30 },
  { name: 'share_noti.two_month_ago', days: 60 },
  { name: 'share_noti.three_month_ago', days: LONGEST },
  { name: 'share_noti.custom', days: LONGEST },
] as const satisfies { name: TextKey; days: number }[];
export const CUSTOM = RANGES.length - 1;
export const LARGEST = '10000000000';

export const questionOf = (range: number): HistoryQuestion => ({
  range,
  from: daysAgo(RANGES[range]!.days),
  to: bankNow(),
  fromAmount: '0',
  toAmount: LARGEST,
});
