import type { Bank } from './bank';
import { notYours, refuse, type SignedInCall, type Words } from './call';
import { DAY, startOfDay, written } from './clock';
import { type Account, effectOn, shown } from './ledger';
import type { Customer } from './people';
import { dayOfRun, forgetFor } from './schedules';

/** For money that is taken out before its term ends. */
const DEMAND_RATE = 20;

export const monthsAfter = (at: number, months: number) => dayOfRun({ first: startOfDay(at), step: 'M' }, months)!;

type Part = { units: number; since: number };
const termStart = ({ facts, opened }: Account) => Number(facts.since ?? opened);
export const termEnd = (deposit: Account) => monthsAfter(termStart(deposit), Number(deposit.facts.months));

/** What lies on a deposit, and since when in this term. What was taken out came from the newest part. */
function partsOf(deposit: Account): Part[] {
  const parts: Part[] = [];
  for (const booking of deposit.bookings) {
    let units = effectOn(deposit, booking);
    if (units > 0) parts.push({ units, since: Math.max(booking.at, termStart(deposit)) });
    while (units < 0 && parts.length) {
      const last = parts.at(-1)!;
      const taken = Math.min(last.units, -units);
      last.units -= taken;
      units += taken;
      if (!last.units) parts.pop();
    }
  }
  return parts;
}

/** To the nearest dong. A year has 365 days, and only whole nights count. */
export function interestOf(parts: readonly Part[], rate: number, until: number): number {
  const earned = parts.reduce(
    (sum, { units, since }) => sum + BigInt(units) * BigInt(Math.round((startOfDay(until) - startOfDay(since)) / DAY)),
    0n,
  );
  const year = 10_000n * 365n;
  return Number((earned * BigInt(rate) * 2n + year) / (2n * year));
}
const agreedRate = ({ facts }: Account) => Math.round(Number(facts.interestRate) * 10_000);
const paidBefore = ({ facts }: Account) => Number(facts.paid ?? 0);

/** Pays what a deposit has earned by a day, into the account that the customer named or into the deposit itself. */
function payInterest(bank: Bank, deposit: Account, until: number) {
  const units = interestOf(partsOf(deposit), agreedRate(deposit), until) - paidBefore(deposit);
  if (units <= 0) return;
  const chosen = bank.ledger.find(String(deposit.facts.payTo));
  const target = deposit.facts.renew === 'N' || chosen?.status !== 'ACTV' ? deposit : chosen;
  deposit.facts.paid = paidBefore(deposit) + units;
  bank.ledger.book(
    [
      [bank.ledger.own('interest'), -units],
      [target.no, units],
    ],
    { remark: [`Tra lai tien gui ${deposit.no}`, `Interest on savings account ${deposit.no}`] },
  );
}

/** From here on a deposit pays its interest when it is due, and begins a new term when one ends. */
export function keepTerm(bank: Bank, deposit: Account, month = 1) {
  const { category } = deposit.facts;
  const end = termEnd(deposit);
  if (category === 'FSRN' && month === 1) payInterest(bank, deposit, end);
  const next = category === 'FSDK' ? monthsAfter(termStart(deposit), month) : end;
  bank.later(next, () => {
    if (deposit.status === 'CLOS') return;
    payInterest(bank, deposit, next);
    if (next < end) return keepTerm(bank, deposit, month + 1);
    Object.assign(deposit.facts, { since: next, paid: 0 });
    keepTerm(bank, deposit);
  });
}

export const inGroups = (no: string) => no.replace(/(\d{4})(?=\d)/g, '$1-');

/** Its owner has put it under the protection of private banking and has to free it before any money leaves it. */
export const guardedDeposit = ({ facts }: Account) => facts.guarded === true;
export const guarded = () =>
  refuse(
    400,
    [
      'Sổ tiết kiệm này đang được bảo vệ nâng cao. Vui lòng tắt bảo vệ trước khi tất toán.',
      'This savings account is under advanced protection. Please turn off protection before you close it.',
    ],
    'EB-016',
  );

export function record(deposit: Account, now: number) {
  const { category, months, interestRate } = deposit.facts;
  const parts = partsOf(deposit);
  const earned = interestOf(parts, agreedRate(deposit), now);
  const end = termEnd(deposit);
  const amount = (units: number) => shown(units, deposit.currency);
  return {
    category,
    receiptNo: deposit.no,
    receiptNoInString: inGroups(deposit.no),
    acctNo: deposit.no,
    acctType: deposit.kind,
    alias: deposit.alias,
    currencyCode: deposit.currency,
    currentCashValue: amount(deposit.balance),
    originalBalance: amount(deposit.bookings[0] ? effectOn(deposit, deposit.bookings[0]) : 0),
    /** Without what has been paid out of it. */
    interestAmount: amount(Math.max(0, earned - paidBefore(deposit))),
    /** What the customer would lose by taking everything out today. */
    penaltyAmount: amount(Math.max(earned, paidBefore(deposit)) - interestOf(parts, DEMAND_RATE, now)),
    interestRate,
    term: months,
    termCode: 'M',
    openingStringDate: written(termStart(deposit), 'DD/MM/YYYY'),
    settlementStringDate: written(end, 'DD/MM/YYYY'),
    settlementDate: written(end, 'YYYY-MM-DD'),
    haldenStatus: guardedDeposit(deposit) ? 'ACTV' : null,
  };
}

export function dongAccountOf({ bank, customer }: SignedInCall, no: string) {
  const account = bank.payingAccountOf(customer, no);
  if (account.currency !== 'VND')
    throw refuse(400, ['Vui lòng chọn tài khoản VND', 'Please choose a VND account'], 'SV-002');
  return account;
}

export const tooLittle = (least: number): Words => {
  const amount = least.toLocaleString('en-US');
  return [`Số tiền tối thiểu là ${amount} VND`, `The minimum is ${amount} VND`];
};

/** Deposits (group 88) and loans (77) are numbered after the account that they belong to. */
export function newNumber({ ledger }: Bank, from: string, group = 88) {
  for (let count = 1; ; count++) {
    const no = `${from.slice(0, 6)}${group}${String(count).padStart(2, '0')}`;
    if (!ledger.find(no)) return no;
  }
}

export const move = (bank: Bank, { fullName }: Customer, from: Account, to: Account, units: number, remark: Words) =>
  bank.ledger.book(
    [
      [from.no, -units],
      [to.no, units],
    ],
    { remark, service: 'N', from: { no: from.no, name: fullName }, to: { no: to.no, name: fullName } },
  );

export const pledged = () =>
  refuse(
    400,
    [
      'Sổ tiết kiệm này đang bảo đảm cho một khoản thấu chi. Vui lòng đóng thấu chi trước.',
      'This savings account secures an overdraft. Please close the overdraft first.',
    ],
    'SV-010',
  );

/** Takes money out before the term ends: it has earned little, and what was paid on top is taken back. */
export function settle(bank: Bank, customer: Customer, deposit: Account, target: Account, wanted?: number) {
  if (deposit.facts.pledged) throw pledged();
  if (guardedDeposit(deposit)) throw guarded();
  const before = partsOf(deposit);
  const units = wanted ?? deposit.balance;
  if (deposit.status === 'CLOS' || units > deposit.balance) throw notYours();
  const now = bank.clock.now();
  const isAll = units === deposit.balance;
  const staying = isAll ? [] : withoutNewest(before, units);
  const earned = interestOf(before, DEMAND_RATE, now) - interestOf(staying, DEMAND_RATE, now);
  const interest = earned - (isAll ? paidBefore(deposit) : 0);
  const me = customer.fullName;
  bank.ledger.book(
    [
      [deposit.no, -units],
      [bank.ledger.own('interest'), -interest],
      [target.no, units + interest],
    ],
    {
      remark: isAll
        ? [`Tat toan tiet kiem ${deposit.no}`, `Savings account ${deposit.no} closed`]
        : [`Rut mot phan tiet kiem ${deposit.no}`, `Taken out of savings account ${deposit.no}`],
      service: 'N',
      from: { no: deposit.no, name: me },
      to: { no: target.no, name: me },
    },
  );
  if (isAll) {
    deposit.status = 'CLOS';
    forgetFor(bank, customer, deposit.no);
  }
  return { lblAmount: units, lblInterest: interest };
}

function withoutNewest(parts: readonly Part[], units: number): Part[] {
  let left = units;
  return parts
    .toReversed()
    .map((part) => {
      const taken = Math.min(part.units, left);
      left -= taken;
      return { ...part, units: part.units - taken };
    })
    .filter((part) => part.units > 0);
}
