import dayjs, { type Dayjs } from 'dayjs';
import { Translator, t } from '#/core/translator';
import { bankNow } from '#/core/utils/bankNow';
import { periodDay } from './codes';

export type StatementMonth = { month: number; year: number };
export type MonthOption = { value: string; label: string; fromDate: string; toDate: string };
export type Period = { fromDate: string; toDate: string };

const DAY = 'YYYY-MM-DD';
/** Its points were first counted from this month on. */
const FIRST: StatementMonth = { month: 10, year: 2024 };
const MOST = 12;

const monthOf = (day: Dayjs): StatementMonth => ({ month: day.month() + 1, year: day.year() });
const indexOf = ({ month, year }: StatementMonth) => year * 12 + month - 1;

/** A statement month is complete on the 21st of the month that it is named after. */
export const getReportMonth = (today = dayjs(bankNow())) =>
  monthOf(today.date() < periodDay ? today.subtract(1, 'month') : today);

/** The last twelve complete months, none before the programme began; oldest first. */
export function generateMonthYearArray(newest: StatementMonth, first = FIRST): StatementMonth[] {
  const count = Math.min(MOST, Math.max(0, indexOf(newest) - indexOf(first) + 1));
  return Array.from({ length: count }, (_, place) => {
    const index = indexOf(newest) - count + 1 + place;
    return { month: (index % 12) + 1, year: Math.floor(index / 12) };
  });
}

export function convertMonthsToText(months: readonly StatementMonth[]): MonthOption[] {
  return months.map(({ month, year }) => {
    const end = dayjs(new Date(year, month - 1, periodDay - 1));
    return {
      value: String(month),
      label: Translator.locale === 'en' ? `${month}/${year}` : `${t('loyalty.month')} ${month}/${year}`,
      fromDate: end.subtract(1, 'month').add(1, 'day').format(DAY),
      toDate: end.format(DAY),
    };
  });
}

export const getDateForExchangePointType = (today = dayjs(bankNow())): Period => ({
  fromDate: today.subtract(1, 'year').format(DAY),
  toDate: today.format(DAY),
});

/** 2025-03-05 -> 05/03/2025, whatever time stands behind the day. */
export const formatDateToMMDDYY = (day = '') => day.slice(0, 10).split('-').reverse().join('/');
