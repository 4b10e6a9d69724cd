import type { Bank } from './bank';
import { books } from './call';
import { DAY } from './clock';
import { interestOf, monthsAfter } from './deposits';
import { type Account, available, effectOn } from './ledger';
import type { Customer } from './people';

/** So much credit, and the deposit that secures it. */
type Tier = { seqNo: number; limit: number; deposit?: string };

/** What the credit is granted on: a saving, an income that the bank knows, or employment at the bank. */
export type Kind = 'savings' | 'online' | 'staff';

/** The credit that an account has; its ledger lets the account go below zero as far as the tiers reach. */
export type Line = {
  kind: Kind;
  no: string;
  cif: string;
  /** At the end the bank may take what is owed from the customer's other accounts. */
  debits: boolean;
  tiers: Tier[];
  /** The last day. */
  until: number;
  /** Interest that is earned and not yet paid, and the moment up to which it has been counted. */
  owed: number;
  since: number;
};
export const lines = books((bank) => {
  const held = new Map<string, Line>();
  // After the last day nothing that is paid back waits for the end of a month.
  bank.ledger.listen(({ legs, at }) => {
    for (const [no, units] of legs) {
      const line = held.get(no);
      if (line && units > 0 && hasEnded(line, at)) bank.later(bank.clock.now(), () => finish(bank, line));
    }
  });
  return held;
});

/** Hundredths of a percent a year. */
export const RATES: Record<Kind, number> = { savings: 750, online: 1_200, staff: 900 };

export const limitOf = ({ tiers }: Line) => tiers.reduce((sum, { limit }) => sum + limit, 0);
export const hasEnded = ({ until }: Line, at: number) => at >= until + DAY;

/** What an account owes, as parts that came and went: one that was paid back counts against the interest from then on. */
function debtOf(account: Account, since: number) {
  let balance = 0;
  let debt = 0;
  return account.bookings.flatMap((booking) => {
    balance += effectOn(account, booking);
    const units = Math.max(0, -balance) - debt;
    debt += units;
    return units ? [{ units, since: Math.max(booking.at, since) }] : [];
  });
}

export const interestDue = (line: Line, account: Account, until: number) =>
  line.owed +
  interestOf(
    debtOf(account, line.since).filter(({ since }) => since < until),
    RATES[line.kind],
    until,
  );

/** Takes the interest out of what the account still has; the rest stays owed. */
export function collect(bank: Bank, line: Line) {
  const at = bank.clock.now();
  const account = bank.ledger.find(line.no)!;
  const due = interestDue(line, account, at);
  const units = Math.min(due, Math.max(0, available(account)));
  if (units)
    bank.ledger.book(
      [
        [account.no, -units],
        [bank.ledger.own('interest'), units],
      ],
      { remark: ['Thu lai thau chi', 'Overdraft interest'] },
    );
  Object.assign(line, { owed: due - units, since: at });
}

export function end(bank: Bank, line: Line, tiers = line.tiers) {
  for (const { deposit } of tiers) if (deposit) delete bank.ledger.find(deposit)!.facts.pledged;
  line.tiers = line.tiers.filter((tier) => !tiers.includes(tier));
  bank.ledger.find(line.no)!.floor = 0 - limitOf(line);
  if (!line.tiers.length) lines(bank).delete(line.no);
}

export const dongAccounts = (bank: Bank, cif: string) =>
  bank.ledger
    .ownedBy(cif)
    .filter(({ kind, currency, status }) => /CA|SA/.test(kind) && currency === 'VND' && status === 'ACTV');

function payBack(bank: Bank, line: Line) {
  const account = bank.ledger.find(line.no)!;
  for (const other of dongAccounts(bank, line.cif)) {
    // Only money that is there, never another credit.
    const units = Math.min(interestDue(line, account, bank.clock.now()) - account.balance, other.balance);
    if (other === account || units <= 0) continue;
    bank.ledger.book(
      [
        [other.no, -units],
        [account.no, units],
      ],
      { remark: ['Thu no thau chi', 'Overdraft repaid'] },
    );
  }
}

/** Takes what is still owed after the last day; once that is nothing, the overdraft is over. */
function finish(bank: Bank, line: Line) {
  if (!line.tiers.length) return;
  collect(bank, line);
  if (bank.ledger.find(line.no)!.balance >= 0 && !line.owed) end(bank, line);
}

/** Without credit the account stands below zero, and only its holder can change that. */
function remind(bank: Bank, line: Line) {
  const due = owedOn(bank, bank.ledger.find(line.no)!).total.toLocaleString('en-US');
  bank.sendSms(bank.customers.get(line.cif)!, [
    `Thau chi cua tai khoan ${line.no} da het han. Quy khach vui long nop ${due} VND vao tai khoan trong hom nay de tra no.`,
    `The overdraft on account ${line.no} has ended. Please pay ${due} VND into the account today to repay it.`,
  ]);
}

/** Interest is paid every month. After the last day there is no more credit, and what is owed keeps the deposits. */
function keep(bank: Bank, line: Line, from: number) {
  const month = monthsAfter(from, 1);
  const next = hasEnded(line, from) ? month : Math.min(month, line.until + DAY);
  bank.later(next, () => {
    if (!line.tiers.length) return;
    if (hasEnded(line, next)) {
      bank.ledger.find(line.no)!.floor = 0;
      if (line.debits) payBack(bank, line);
      finish(bank, line);
      if (line.tiers.length) remind(bank, line);
    } else collect(bank, line);
    keep(bank, line, next);
  });
}

export type Grant = Omit<Tier, 'seqNo'> & Pick<Line, 'kind' | 'until'> & { account: Account; debits?: boolean };

export function grant(bank: Bank, { cif }: Customer, { kind, account, until, debits = false, ...tier }: Grant) {
  const now = bank.clock.now();
  const known = lines(bank).get(account.no);
  const line = known ?? { kind, no: account.no, cif, debits, tiers: [], until, owed: 0, since: now };
  line.tiers.push({ ...tier, seqNo: (line.tiers.at(-1)?.seqNo ?? 0) + 1 });
  Object.assign(line, { until, debits });
  account.floor = 0 - limitOf(line);
  if (known) return;
  lines(bank).set(account.no, line);
  keep(bank, line, now);
}

/** The credit that somebody uses, its interest so far, and what they have to pay in today to owe nothing. */
export function owedOn(bank: Bank, account: Account) {
  const line = lines(bank).get(account.no);
  const interest = line ? interestDue(line, account, bank.clock.now()) : 0;
  return { used: Math.max(0, -account.balance), interest, total: Math.max(0, interest - account.balance) };
}
