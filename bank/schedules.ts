import { randomUUID } from 'node:crypto';
import type { Bank } from './bank';
import { books, refuse, type SignedInCall, type Words } from './call';
import { DAY, dayOf, startOfDay, written } from './clock';
import { isSuspicion } from './fraudList';
import type { Party } from './ledger';
import type { Customer } from './people';

/** How often an order is carried out. */
const STEPS: Record<string, Words> = {
  D: ['Hàng ngày', 'Every day'],
  W: ['Hàng tuần', 'Every week'],
  M: ['Hàng tháng', 'Every month'],
};

/** The days on which an order is carried out. */
export type Schedule = { first: number; step: string; every?: number; last?: number; times?: number };

const UNITS: Record<string, Words> = { D: ['ngày', 'day'], W: ['tuần', 'week'], M: ['tháng', 'month'] };

export function often({ step, every = 1 }: Pick<Schedule, 'step' | 'every'>): Words {
  const [unit, unitInEnglish] = UNITS[step]!;
  return every > 1 ? [`${every} ${unit} một lần`, `Every ${every} ${unitInEnglish}s`] : STEPS[step]!;
}

type Order = {
  /** "H" a transfer, "OV" a payment into savings. */
  hisType: 'H' | 'OV';
  from: string;
  to: Party;
  units: number;
  /** It stays with the customer. */
  isOwn?: boolean;
};
type Kept = Order & Schedule & { tranSn: string; created: number; done: number; stop: () => void };

const schedules = books(() => new Map<string, Kept[]>());
export const ofCustomer = (bank: Bank, { cif }: Customer) => schedules(bank).get(cif) ?? [];

/** The schedule that a customer asks for; none for a transfer at once. One that could never be kept is refused. */
export function readSchedule({ bank, text, flag }: SignedInCall): Schedule | undefined {
  if (flag('isNow') || !text('isNow')) return undefined;
  const first = dayOf(text('validatedDate') || text('transDate'));
  const last = text('endType') === 'E' ? dayOf(text('expiredDate')) : undefined;
  const times = text('endType') === 'C' ? Number(text('frqLimit')) : undefined;
  const today = startOfDay(bank.clock.now());
  if (!(first >= today) || (last !== undefined && !(last >= first)))
    throw refuse(400, ['Ngày chuyển tiền không hợp lệ', 'The date of the transfer is not valid'], 'TR-010');
  if (times !== undefined && !(Number.isInteger(times) && times > 0))
    throw refuse(400, ['Vui lòng nhập số lần chuyển tiền', 'Please enter how many transfers you want'], 'TR-013');
  return { first, last, times, step: text('frqType') in STEPS ? text('frqType') : 'D' };
}

/** The same day of a later month, or its last one. */
function addMonths(first: number, months: number) {
  const [year = 0, month = 0, day = 0] = written(first, 'YYYY-MM-DD').split('-').map(Number);
  const lastDay = new Date(Date.UTC(year, month + months, 0)).getUTCDate();
  return dayOf(new Date(Date.UTC(year, month - 1 + months, Math.min(day, lastDay))).toISOString());
}

/** The day of each run, until there is none left. */
export function dayOfRun({ first, last, times, step, every = 1 }: Schedule, run: number) {
  const steps = run * every;
  const day = step === 'M' ? addMonths(first, steps) : first + steps * DAY * (step === 'W' ? 7 : 1);
  return (last !== undefined && day > last) || (times !== undefined && run >= times) ? undefined : day;
}

/** What is going to leave for others on a day. */
export const plannedOn = (bank: Bank, customer: Customer, day: number) =>
  ofCustomer(bank, customer)
    .filter((one) => one.hisType === 'H' && !one.isOwn && dayOfRun(one, one.done) === day)
    .reduce((sum, { units }) => sum + units, 0);

export function forget(bank: Bank, customer: Customer, gone: Kept) {
  gone.stop();
  schedules(bank).set(
    customer.cif,
    ofCustomer(bank, customer).filter((one) => one !== gone),
  );
}

/** A receiver that is gone gets nothing more, and nobody is told of it every month. */
export function forgetFor(bank: Bank, customer: Customer, no: string) {
  for (const one of ofCustomer(bank, customer)) if (one.to.no === no) forget(bank, customer, one);
}

const AGAIN: Words = [
  'Quy khach vui long kiem tra so du va han muc, sau do chuyen lai.',
  'Please check your balance and your limits, then make the transfer again.',
];
const SUSPECTED: Words = [
  'Nguoi thu huong nam trong danh sach nghi ngo gian lan. Quy khach vui long xem lai lich chuyen tien.',
  'The beneficiary is suspected of fraud. Please look at your scheduled transfers again.',
];

/** Carries an order out on its days, at eight in the morning, until the last one or until the customer calls it off. */
export function keepSchedule(bank: Bank, customer: Customer, order: Order & Schedule, pay: () => unknown) {
  const kept: Kept = { ...order, tranSn: randomUUID(), created: bank.clock.now(), done: 0, stop: () => {} };
  const wait = () => {
    const day = dayOfRun(kept, kept.done);
    if (day === undefined) return forget(bank, customer, kept);
    kept.stop = bank.later(day + 8 * 3_600_000, () => {
      kept.done += 1;
      try {
        pay();
      } catch (failure) {
        const [why, whyInEnglish] = isSuspicion(failure) ? SUSPECTED : AGAIN;
        bank.sendSms(customer, [
          `Chua chuyen duoc tien dat lich den ${order.to.no}. Tai khoan khong bi tru tien. ${why}`,
          `Your scheduled transfer to ${order.to.no} was not made. No money has left your account. ${whyInEnglish}`,
        ]);
      }
      wait();
    });
  };
  schedules(bank).set(customer.cif, [...ofCustomer(bank, customer), kept]);
  wait();
  return { tranSn: kept.tranSn };
}

export const day = (at: number) => written(at, 'DD/MM/YYYY');

export const endOf = ({ last, times }: Schedule): Words => {
  if (last !== undefined) return [day(last), day(last)];
  return times ? [`Sau ${times} lần`, `After ${times} transfers`] : ['Không kết thúc', 'Never'];
};

export const isOnce = ({ first, last }: Schedule) => first === last;

/** When a prepared transfer is carried out, as the customer confirms it. */
export function plannedFor(now: number, schedule?: Schedule): Words {
  const from = day(schedule?.first ?? now);
  if (!schedule || isOnce(schedule)) return [from, from];
  const [step, stepInEnglish] = often(schedule);
  const { last, times } = schedule;
  const [end, endInEnglish] =
    last !== undefined
      ? [`, đến ngày ${day(last)}`, `, until ${day(last)}`]
      : times
        ? [`, ${times} lần`, `, number of transfers: ${times}`]
        : ['', ''];
  return [`${step}, từ ngày ${from}${end}`, `${stepInEnglish}, from ${from}${endInEnglish}`];
}
