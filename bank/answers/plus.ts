/*
 * Answers a handful of small requests: a loan link, event codes, the friends who joined on an
 * invitation, and the wish to be called about a credit card. Only the last one stores something,
 * in a list kept per bank.
 */
import { answers, books, refuse } from '../call';
import { DAY, dayOf, written } from '../clock';

/** Who opened an account on an invitation, and how many days before the bank's first day. */
const FRIENDS = [
  ['Bùi Hải Yến', '0903411278', 4],
  ['Hoàng Minh Đức', '0987600112', 4],
  ['Mai Phương Thảo', '0932555046', 31],
  ['Đỗ Quốc Bảo', '0918273645', 140],
] as const;

type Wish = { cif: string; fromTime: number; toTime: number; address: string; income: number };
/** Customers who want to be called about a credit card. */
const wishes = books((): Wish[] => []);

export const plusAnswers = answers({
  getDravoAppLink: ({ address }) => ({ appURL: `${address}/edge/vi/ca-nhan/vay-nhanh` }),
  getEventCode: () => ['BANMOI2026', 'HEVUI', 'SINHVIEN'].map((eventCode) => ({ eventCode })),
  listReferralEkyc: ({ bank, text }) => {
    // One day is added because the end is exclusive below. With the same date in both fields the
    // range is one day long, not empty.
    const [from, to] = [dayOf(text('fromDate')), dayOf(text('toDate')) + DAY];
    // The friends are listed from the newest to the oldest, so the reversal at the end puts the
    // oldest first.
    const content = FRIENDS.map(([customerAccountName, phoneNumber, days]) => ({
      customerAccountName,
      phoneNumber,
      at: bank.began - days * DAY,
    }))
      .filter(({ at }) => at >= from && at < to)
      .map(({ at, ...friend }) => ({ ...friend, creationDate: written(at, 'DD/MM/YYYY HH:mm') }))
      .reverse();
    return { content };
  },
  applyCard: ({ bank, customer: { cif }, text }) => {
    const [fromTime, toTime, income] = ['fromTime', 'toTime', 'income'].map((field) => Number(text(field)));
    // Whole hours from 0 to 23. Text that is no number turns into NaN and fails here; equal hours
    // pass.
    const isHour = (hour?: number) => Number.isInteger(hour) && hour! >= 0 && hour! < 24;
    if (!isHour(fromTime) || !isHour(toTime) || fromTime! > toTime!)
      throw refuse(400, ['Thời gian nhận cuộc gọi không hợp lệ', 'The hours are not valid'], 'CO-001');
    // An income that cannot be read as a number is stored as 0 and does not stop the request.
    wishes(bank).push({ cif, fromTime: fromTime!, toTime: toTime!, income: income || 0, address: text('address') });
    return {};
  },
});
