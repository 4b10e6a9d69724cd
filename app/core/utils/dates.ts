import dayjs, { type Dayjs } from 'dayjs';

export type DateValue = Date | string | number | null | undefined;

/** Day first, as the bank writes dates; a time may stand before or behind it. */
const BANK_DATE =
  /^(?:(\d{1,2}:\d{2}(?::\d{2})?)\s+)?(\d{1,2})[/-](\d{1,2})[/-](\d{4})(?:[\sT]+(\d{1,2}:\d{2}(?::\d{2})?))?$/;

/** How the rewards programme writes a moment. */
const COMPACT_DATE = /^(\d{4})(\d{2})(\d{2})(\d{2})(\d{2})(\d{2})$/;

/** Reads every form in which the bank's services write a date, also the milliseconds as text. */
function read(value: DateValue): Dayjs {
  if (typeof value !== 'string') return dayjs(value ?? null);
  const text = value.trim().replace(COMPACT_DATE, '$1-$2-$3T$4:$5:$6');
  if (/^\d{9,}$/.test(text)) return dayjs(Number(text));
  const [match, before, day, month, year, after] = BANK_DATE.exec(text) ?? [];
  if (!match) return dayjs(text.replace(/([+-]\d{2})(\d{2})$/, '$1:$2'));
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

/** The bank handles foreign transfers on working days from 8:00 to 16:30, Vietnam's time, wherever the customer is. */
function ttrWorkingDay(): boolean {
  const there = new Date(Date.now() + 7 * 3_600_000);
  const minutes = there.getUTCHours() * 60 + there.getUTCMinutes();
  return there.getUTCDay() % 6 !== 0 && minutes >= 8 * 60 && minutes < 16 * 60 + 30;
}

export const dates = {
  toStringDate: as('YYYY-MM-DD'),
  toStringServerDate,
  toStringServerTime: as('DD/MM/YYYY HH:mm:ss'),
  toStringServerDateWithTime: as(TIME_AND_DATE),
  currentDateToStringServerDate: () => toStringServerDate(new Date()),
  toStringDateTime: as(TIME_AND_DATE),
  toStringDateTomorowServer: (value: DateValue) => toStringServerDate(read(value).add(1, 'day').toDate()),
  getTomorrow: () => dayjs().add(1, 'day').toDate(),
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
