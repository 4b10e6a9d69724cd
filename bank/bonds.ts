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

const ISSUES: readonly Issue[] = [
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
  /** Payments that were made, as they were. What is sold later changes nothing about them. */
  paid: CashFlow[];
  /** Interest is owed from here on. */
  paidUntil: number;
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

function interest(symbol: string, units: number, from: number, to: number): CashFlow {
  const before = interestOf([{ units, since: from }], issueOf(symbol).rate, to);
  const after = before - share(before, INTEREST_TAX);
  return { type: 'INTEREST', from, to, days: Math.round((to - from) / DAY), before, after };
}

/** What is still to be paid: interest, and at the end the money that was put in. */
function comingOf(holding: Holding): CashFlow[] {
  const { symbol, bought, months, paidUntil } = holding;
  const units = costOf(holding);
  const flows: CashFlow[] = [];
  for (let month = 0; month < months; month += EVERY) {
    const [from, to] = [month, Math.min(month + EVERY, months)].map((one) => monthsAfter(bought, one)) as [
      number,
      number,
    ];
    flows.push(interest(symbol, units, from, to));
  }
  flows.push({ ...flows.at(-1)!, type: 'PRINCIPAL', before: units, after: units });
  return flows.filter(({ to }) => to > paidUntil);
}

/** All that a holding pays from its first day to its last. */
export const cashFlowOf = (holding: Holding) => [...holding.paid, ...comingOf(holding)];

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

const REMARKS = {
  INTEREST: ['Tra lai trai phieu', 'Bond interest'],
  PRINCIPAL: ['Tra goc trai phieu', 'Bond repaid'],
} as const;

/** Pays into the holder's own account, less the tax, which the bank hands on. */
function payOut({ ledger }: Bank, { cif, ownCode, symbol, paid }: Holding, flow: CashFlow) {
  const { type, before, after } = flow;
  if (!before) return;
  const account = ledger.ownedBy(cif).find(({ kind, currency }) => kind === 'CA' && currency === 'VND');
  ledger.book(
    [
      [ledger.own('bonds'), -before],
      [account?.no ?? ledger.own('unclaimed'), after],
      [ledger.own('taxes'), before - after],
    ],
    { remark: [`${REMARKS[type][0]} ${symbol} ${ownCode}`, `${REMARKS[type][1]} ${symbol} ${ownCode}`] },
  );
  paid.push(flow);
}

/** From here on a holding pays what it owes when it is due, until it has ended. */
function keepPaying(bank: Bank, holding: Holding) {
  const { to } = comingOf(holding)[0]!;
  bank.later(to, () => {
    if (!holding.count) return;
    for (const flow of comingOf(holding)) if (flow.to === to) payOut(bank, holding, flow);
    holding.paidUntil = to;
    if (to < endOf(holding)) keepPaying(bank, holding);
    else holding.count = 0;
  });
}

/** The issuer's word on a purchase comes within days. */
const ACCEPTED_AFTER = 2 * DAY;

type Bonds = Pick<Holding, 'cif' | 'kind' | 'symbol' | 'count' | 'months' | 'bought' | 'isWaiting'>;

function take(bank: Bank, held: Holding[], bonds: Bonds) {
  const serial = String(held.length + 1).padStart(4, '0');
  const named = { ownCode: `TP${bonds.cif}${serial}`, accountId: `SE${serial}` };
  const holding = { ...bonds, ...named, paid: [], paidUntil: bonds.bought };
  held.push(holding);
  if (!bonds.isWaiting) return keepPaying(bank, holding);
  bank.later(bank.clock.now() + ACCEPTED_AFTER, () => {
    holding.isWaiting = false;
    keepPaying(bank, holding);
  });
}

/** Who holds what, and who has held it: what has ended or was sold has no bonds any more. */
const holdings = books((bank) => {
  const held: Holding[] = [];
  const today = bank.clock.now();
  const give = (userName: string, kind: Holding['kind'], bonds: [symbol: string, count: number, months: number][]) => {
    const { cif } = bank.customerNamed(userName)!;
    // None has paid anything yet: the first interest comes after three months.
    for (const [index, [symbol, count, months]] of bonds.entries())
      take(bank, held, { cif, kind, symbol, count, months, bought: today - (60 + (index % 25)) * DAY });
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
  give('thuha', 'sold', [['SLG12503', 50, 12]]);
  const { cif } = bank.customerNamed('thuha')!;
  take(bank, held, {
    cif,
    kind: 'sold',
    symbol: 'QZB12601',
    count: 200,
    months: 6,
    bought: today - DAY,
    isWaiting: true,
  });
  give(
    'duclong',
    'sold',
    Array.from({ length: 45 }, (_, index) => [ISSUES[index % 2]!.symbol, 100 + 10 * index, 12]),
  );
  return held;
});

export const heldBy = (bank: Bank, { cif }: Pick<Customer, 'cif'>, kind: Holding['kind']) =>
  holdings(bank).filter((holding) => holding.cif === cif && holding.kind === kind && holding.count > 0);

/** Bonds of one contract that a customer could hand over. */
export const parcelOf = (bank: Bank, cif: string, symbol: string, count: number) =>
  heldBy(bank, { cif }, 'traded').find((one) => one.symbol === symbol && one.count >= count);

/** The buyer holds them from today on; until today they have earned for the seller, who is paid that at once. */
export function handOver(bank: Bank, given: Holding, count: number, months: number, buyer: string) {
  const { kind, symbol, paidUntil } = given;
  const now = bank.clock.now();
  payOut(bank, given, interest(symbol, issueOf(symbol).par * count, paidUntil, now));
  given.count -= count;
  take(bank, holdings(bank), { cif: buyer, kind, symbol, count, months, bought: now });
}

export const shownDay = (at: number) => written(at, 'DD/MM/YYYY');
