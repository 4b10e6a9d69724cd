import type { Bank } from './bank';
import { books } from './call';
import { DAY, written } from './clock';
import { interestOf, monthsAfter } from './deposits';
import type { Customer } from './people';

export type Issue = {
  symbol: string;
  /** Of one bond, in dong. */
  par: number;
  /** Coupon in hundredths of a percent a year. */
  rate: number;
  issued: string;
  expires: string;
};

export const ISSUES: readonly Issue[] = [
  { symbol: 'QZB12601', par: 100_000, rate: 720, issued: '15/01/2026', expires: '15/01/2031' },
  { symbol: 'QZB12502', par: 100_000, rate: 680, issued: '10/06/2025', expires: '10/06/2032' },
  { symbol: 'SLG12503', par: 1_000_000, rate: 810, issued: '02/10/2025', expires: '02/10/2028' },
];
export const issueOf = (symbol: string) => ISSUES.find((issue) => issue.symbol === symbol)!;

/** Of what a bond pays, in hundredths of a percent. */
const INTEREST_TAX = 500;
/** Interest is paid out after so many months, and at the end. */
const EVERY = 3;

export type Holding = {
  cif: string;
  /** Names the contract for the customer, and the account that the bonds lie on. */
  ownCode: string;
  accountId: string;
  symbol: string;
  count: number;
  bought: number;
  months: number;
  /** Traded between customers, or sold by the bank itself. Each kind has a list of its own. */
  kind: 'traded' | 'sold';
  /** The purchase waits for the issuer's word: nothing is owed yet. */
  isWaiting?: boolean;
};

export const costOf = ({ symbol, count }: Holding) => issueOf(symbol).par * count;
export const endOf = ({ bought, months }: Holding) => monthsAfter(bought, months);

/** A part of an amount in hundredths of a percent, to the nearest dong. */
export const share = (units: number, hundredths: number) => Math.round((units * hundredths) / 10_000);

export type CashFlow = {
  type: 'INTEREST' | 'PRINCIPAL';
  from: number;
  to: number;
  days: number;
  before: number;
  after: number;
};

/** All that a holding pays from its first day to its last: interest, and at the end the money that was put in. */
export function cashFlowOf(holding: Holding): CashFlow[] {
  const { symbol, bought, months } = holding;
  const { rate } = issueOf(symbol);
  const units = costOf(holding);
  const flows: CashFlow[] = [];
  for (let month = 0; month < months; month += EVERY) {
    const from = monthsAfter(bought, month);
    const to = monthsAfter(bought, Math.min(month + EVERY, months));
    const before = interestOf([{ units, since: from }], rate, to);
    const after = before - share(before, INTEREST_TAX);
    flows.push({ type: 'INTEREST', from, to, days: Math.round((to - from) / DAY), before, after });
  }
  const last = flows.at(-1)!;
  return [...flows, { ...last, type: 'PRINCIPAL', before: units, after: units }];
}

export const TAX_RATE = INTEREST_TAX / 100;

export function totalsOf(holding: Holding) {
  const flows = cashFlowOf(holding);
  const sum = (wanted: readonly CashFlow[]) => wanted.reduce((all, { after }) => all + after, 0);
  const total = sum(flows);
  const end = endOf(holding);
  return {
    totalInterest: total - costOf(holding),
    totalAmount: total,
    realProAmount: sum(flows.filter(({ to }) => to === end)),
  };
}

/** Who holds what. */
export const holdings = books((bank) => {
  const held: Holding[] = [];
  const today = bank.clock.now();
  const give = (userName: string, kind: Holding['kind'], bonds: [symbol: string, count: number, months: number][]) => {
    const { cif } = bank.customerNamed(userName)!;
    bonds.forEach(([symbol, count, months], index) => {
      held.push({ ...numbered(held, cif), symbol, count, months, kind, bought: today - (60 + index) * DAY });
    });
  };
  give('thuha', 'traded', [
    ['QZB12601', 1_000, 12],
    ['QZB12502', 250, 24],
    ['SLG12503', 60, 6],
  ]);
  give('minhquan', 'traded', [
    ['QZB12601', 1_000, 12],
    ['QZB12502', 800, 24],
  ]);
  give('thuha', 'sold', [
    ['SLG12503', 50, 12],
    ['QZB12601', 200, 6],
  ]);
  held.at(-1)!.isWaiting = true;
  give(
    'duclong',
    'sold',
    Array.from({ length: 45 }, (_, index) => [ISSUES[index % 2]!.symbol, 100 + 10 * index, 12]),
  );
  return held;
});

const numbered = (held: readonly Holding[], cif: string) => {
  const serial = String(held.length + 1).padStart(4, '0');
  return { cif, ownCode: `TP${cif}${serial}`, accountId: `SE${serial}` };
};

export const heldBy = (bank: Bank, { cif }: Customer, kind: Holding['kind']) =>
  holdings(bank).filter((holding) => holding.cif === cif && holding.kind === kind);

/** Hands bonds over from one customer to another, who holds them from today on. */
export function handOver(bank: Bank, symbol: string, count: number, months: number, from: string, to: string) {
  const held = holdings(bank);
  const given = held.find(
    (one) => one.cif === from && one.kind === 'traded' && one.symbol === symbol && one.count >= count,
  );
  if (!given) return false;
  held.push({ ...numbered(held, to), symbol, count, months, kind: 'traded', bought: bank.clock.now() });
  given.count -= count;
  if (!given.count) held.splice(held.indexOf(given), 1);
  return true;
}

export const shownDay = (at: number) => written(at, 'DD/MM/YYYY');
