import dayjs, { type Dayjs } from 'dayjs';
import { atBank, bankNow } from './bankNow';

export type DateValue = Date | string | number | null | undefined;

/** Day first, as the bank writes dates; a time may stand before or behind it. */
const BANK_DATE =
  /^(?:(\d{1,2}:\d{2}(?::\d{2})?)\s+)?(\d{1,2})[/-](\d{1,2})[/-](\d{4})(?:[\sT]+(\d{1,2}:\d{2}(?::\d{2})?))?$/;

/** How the rewards programme writes a moment. */
const COMPACT_DATE = /^(\d{4})(\d{2})(\d{2})(\d{2})(\d{2})(\d{2})$/;

/** A moment names its zone; what names none is the bank's own time already. */
const WITH_ZONE = /T.*(?:Z|[+-]\d{2}:?\d{2})$/;

/**
 * Reads every form in which the bank's services write a date, also the milliseconds as text. A `Date` is a day and time
 * of the bank's, as pickers and `bankNow` give it.
 */
function read(value: DateValue): Dayjs {
  if (typeof value === 'number') return dayjs(atBank(value));
  if (typeof value !== 'string') return dayjs(value ?? null);
  const text = value.trim().replace(COMPACT_DATE, '$1-$2-$3T$4:$5:$6');
  if (/^\d{9,}$/.test(text)) return dayjs(atBank(Number(text)));
  if (WITH_ZONE.test(text)) return dayjs(atBank(Date.parse(text.replace(/([+-]\d{2})(\d{2})$/, '$1:$2'))));
  const [match, before, day, month, year, after] = BANK_DATE.exec(text) ?? [];
  if (!match) return dayjs(text);
  const [hour = 0, minute = 0, second = 0] = (before ?? after ?? '').split(':').map(Number);
  return dayjs(new Date(Number(year), Number(month) - 1, Number(day), hour, minute, second));
}

/** An absent or unreadable date is shown as nothing. */
const as = (form: string) => (value: DateValue) => {
  const date = read(value);
  return date.isValid() ? date.format(form) : '';
};

const DATE = 'DD/MM/YYYY';
const TIME_AND_DATE = 'HH:mm DD/MM/YYYY';
/** Texts in this form sort by time, which the vouchers' dates rely on. */
const SORTABLE = 'YYYY-MM-DDTHH:mm:ss';

const toStringServerDate = as(DATE);
const toDate = (value: DateValue) => read(value).toDate();

/** The bank handles foreign transfers on working days from 8:00 to 16:30, wherever the customer is. */
function ttrWorkingDay(): boolean {
  const now = bankNow();
  const minutes = now.getHours() * 60 + now.getMinutes();
  return now.getDay() % 6 !== 0 && minutes >= 8 * 60 && minutes < 16 * 60 + 30;
}

export const dates = {
  toStringDate: as('YYYY-MM-DD'),
  toStringServerDate,
  toStringServerTime: as('DD/MM/YYYY HH:mm:ss'),
  toStringServerDateWithTime: as(TIME_AND_DATE),
  currentDateToStringServerDate: () => toStringServerDate(bankNow()),
  toStringDateTime: as(TIME_AND_DATE),
  toStringDateTomorowServer: (value: DateValue) => toStringServerDate(read(value).add(1, 'day').toDate()),
  getTomorrow: () => dayjs(bankNow()).add(1, 'day').toDate(),
  formatDateToCustomString: as(SORTABLE),
  toDateLoyalty: as(DATE),
  toTimeLoyalty: as('HH:mm'),
  toDateLoyaltyForCheck: as(SORTABLE),
  toHHmmDDMMYYYY: as(TIME_AND_DATE),
  toDayAndTime: as('DD/MM HH:mm'),
  dateToString: as(DATE),
  getDateFromStamp: as(DATE),
  getTimeFromStamp: as('HH:mm\nDD/MM/YYYY'),
  getTimeFromStampNoBreakline: as(TIME_AND_DATE),
  toDisplayStringDateWithTime: as(TIME_AND_DATE),
  getDayDiff: (first: DateValue, second: DateValue) =>
    read(second).startOf('day').diff(read(first).startOf('day'), 'day'),
  stringToDate: toDate,
  toDateObject: toDate,
  ttrWorkingDay,
};
