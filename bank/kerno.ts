import type { Bank } from './bank';
import { books, refuse, type Words } from './call';
import { DAY, endOfDay } from './clock';
import { monthsAfter } from './deposits';
import { type Booking, effectOn, Ledger } from './ledger';
import type { Customer } from './people';

/** What Kerno came from or went to. */
type Reason = {
  name: Words;
  /** By which rule they were earned: a card's own, or one of those for everybody. */
  rule?: string;
  /** When what is left of them runs out. */
  until?: number;
  /** The payment that earned them, and its dong. */
  payment?: Booking;
  paid?: number;
};
export type Movement = Reason & { sn: string; at: number; points: number };

/** Whoever pays one of these earns a Kerno for every thousand dong. */
const EARNING: Record<string, { rules: readonly string[]; name: Words }> = {
  shops: { rules: ['R11', 'RB1', 'R12'], name: ['Mua sắm bằng thẻ QZB', 'Shopping with your QZB card'] },
  suppliers: { rules: ['RB2'], name: ['Thanh toán hoá đơn, nạp tiền trên ứng dụng', 'Bills and top-ups in the app'] },
  merchants: { rules: ['RB3'], name: ['Thanh toán bằng mã QR', 'Payments by QR code'] },
};
const DONG_A_KERNO = 1_000;
const MONTHS = 12;

/** Given to whoever was a customer when the programme began: Kerno, days ago, days left. */
const GIFTS: readonly [points: number, ago: number, left: number, name: Words][] = [
  [1_500, 88, 21, ['Quà mừng sinh nhật', 'A gift for your birthday']],
  [20_000, 87, 278, ['Quà chào mừng thành viên QZB Rewards', 'Welcome to QZB Rewards']],
];

const EXPIRED: Words = ['Kerno hết hạn sử dụng', 'Expired Kerno'];

/** Customers' Kerno, in books of their own: what a customer gets or spends, the programme gives or takes back. */
const programme = books((bank) => {
  const ledger = new Ledger(bank.clock.now);
  const reasons = new Map<string, Reason>();
  const start = bank.clock.now();

  const accountOf = (cif: string) => {
    const held = ledger.find(cif);
    if (held) return held;
    const account = ledger.open({ no: cif, kind: 'CA', currency: 'KERNO', owner: cif });
    for (const [points, ago, left, name] of bank.customers.get(cif)?.isNew ? [] : GIFTS)
      move(cif, points, { name, rule: 'RB4', until: endOfDay(start + left * DAY) }, start - ago * DAY);
    return account;
  };
  const move = (cif: string, points: number, reason: Reason, at = bank.clock.now()) => {
    const { no } = accountOf(cif);
    const { sn } = ledger.book(
      [
        [no, points],
        [ledger.own('programme', 'KERNO'), -points],
      ],
      { remark: reason.name, at },
    );
    reasons.set(sn, reason);
    return sn;
  };

  const purposes = Object.entries(EARNING).map(([purpose, how]) => [bank.ledger.own(purpose), how] as const);
  const reward = (payment: Booking) => {
    const [, how] = purposes.find(([own]) => payment.legs.some(([no, units]) => no === own && units > 0)) ?? [];
    for (const [no, units] of how ? payment.legs : []) {
      const { owner } = bank.ledger.find(no)!;
      const points = Math.floor(-units / DONG_A_KERNO);
      if (!owner || points <= 0) continue;
      const rule = how!.rules[Number(payment.sn) % how!.rules.length];
      move(
        owner,
        points,
        { name: how!.name, rule, until: endOfDay(monthsAfter(payment.at, MONTHS)), payment, paid: -units },
        payment.at,
      );
    }
  };
  const earlier = purposes.flatMap(([own]) => bank.ledger.find(own)!.bookings);
  for (const payment of new Set(earlier.sort((a, b) => a.at - b.at))) reward(payment);
  bank.ledger.listen(reward);

  const movementsOf = (cif: string): Movement[] => {
    const account = accountOf(cif);
    return account.bookings
      .map((booking) => ({
        ...reasons.get(booking.sn)!,
        sn: booking.sn,
        at: booking.at,
        points: effectOn(account, booking),
      }))
      .sort((a, b) => b.at - a.at || Number(b.sn) - Number(a.sn));
  };
  /** What is left of all that was earned, first to run out first: that is also how it is spent. */
  const leftOf = (cif: string) => {
    const movements = movementsOf(cif);
    let spent = movements.reduce((sum, { points }) => sum - Math.min(points, 0), 0);
    return movements
      .filter(({ points }) => points > 0)
      .sort((a, b) => a.until! - b.until!)
      .map(({ points, until }) => {
        const taken = Math.min(points, spent);
        spent -= taken;
        return { until: until!, points: points - taken };
      })
      .filter(({ points }) => points > 0);
  };
  /** Books away what has run out, on the day when it did; asked for before every look into the books. */
  const upToDate = (cif: string) => {
    const over = leftOf(cif).filter(({ until }) => until < bank.clock.now());
    for (const day of new Set(over.map(({ until }) => until))) {
      const points = over.reduce((sum, lot) => (lot.until === day ? sum + lot.points : sum), 0);
      move(cif, -points, { name: EXPIRED }, day);
    }
  };
  return { accountOf, move, movementsOf, leftOf, upToDate };
});

const upToDate = (bank: Bank, { cif }: Customer) => {
  const book = programme(bank);
  book.upToDate(cif);
  return book;
};

export const balanceOf = (bank: Bank, customer: Customer) => upToDate(bank, customer).accountOf(customer.cif).balance;

/** Newest first. */
export const movementsOf = (bank: Bank, customer: Customer) => upToDate(bank, customer).movementsOf(customer.cif);

const SOON = 60 * DAY;

/** What runs out next, when that is soon. */
export function expiringOf(bank: Bank, customer: Customer) {
  const left = upToDate(bank, customer).leftOf(customer.cif);
  const next = left[0]?.until ?? Number.POSITIVE_INFINITY;
  if (next > bank.clock.now() + SOON) return undefined;
  const points = left.filter(({ until }) => until === next).reduce((sum, lot) => sum + lot.points, 0);
  return { points, until: next };
}

export function checkBalance(bank: Bank, customer: Customer, points: number) {
  if (balanceOf(bank, customer) < points)
    throw refuse(400, ['Quý khách không đủ Kerno để đổi', 'You do not have enough Kerno'], 'LR-204');
}

/** Takes Kerno for what the customer gets, and yields the movement's number. */
export function spend(bank: Bank, customer: Customer, points: number, name: Words): string {
  checkBalance(bank, customer, points);
  return programme(bank).move(customer.cif, -points, { name });
}
