import { type Reader, refuse, type Words, wordsFor } from './call';

/** Digits after the point. The ledger counts in the smallest unit only, always in whole numbers. */
const DECIMALS = { VND: 0, KERNO: 0, JPY: 0, USD: 2, EUR: 2, GBP: 2, AUD: 2, CAD: 2, SGD: 2 } as const;
export type Currency = keyof typeof DECIMALS;

/** An amount as people write it. */
export const shown = (units: number, currency: Currency) => units / 10 ** DECIMALS[currency];
/** The units of a written amount; refuses what is no amount above zero. */
export function unitsOf(written: string, currency: Currency = 'VND'): number {
  const [, whole, fraction = ''] = /^(\d{1,13})(?:\.(\d{1,2}))?$/.exec(written) ?? [];
  const units = whole === undefined ? 0 : Number(whole + fraction.padEnd(DECIMALS[currency], '0'));
  if (!units || fraction.length > DECIMALS[currency])
    throw refuse(400, ['Số tiền không hợp lệ', 'The amount is not valid'], 'LG-001');
  return units;
}

/** "CA" current, "SA" savings, "LN" loan, "FD" deposit, "CC" credit card; "GL" is the bank's own. */
export type AccountKind = 'CA' | 'SA' | 'LN' | 'FD' | 'CC' | 'GL';

export const NO_MONEY: Words = ['Số dư khả dụng không đủ', 'The available balance is not enough'];

export type Account = {
  no: string;
  kind: AccountKind;
  currency: Currency;
  /** Customer number of the owner; the bank's own accounts have none. */
  owner?: string;
  alias: string;
  status: 'ACTV' | 'DORM' | 'MATU' | 'CLOS';
  balance: number;
  /** The balance never goes below it: 0, or minus the agreed credit. The bank's own accounts have none. */
  floor?: number;
  opened: number;
  /** What else the product is: rates, terms, dates. Travels with the account's record. */
  facts: Record<string, string | number | boolean>;
  bookings: Booking[];
};

export type Party = { no: string; name: string; bank?: string };

export type About = {
  /** What people typed, or the bank's own words. */
  remark: string | Words;
  /** Kind of service: "N" within the bank, "Y" to or from another bank, "S" anything else. */
  service?: 'N' | 'Y' | 'S';
  channel?: string;
  from?: Party;
  to?: Party;
  /** The account that bears the bank's fee, where it is not the one that pays. */
  feeFrom?: string;
  at?: number;
};

export type Booking = About & { sn: string; at: number; legs: readonly Leg[] };
export type Leg = readonly [accountNo: string, units: number];

export class Ledger {
  private readonly accounts = new Map<string, Account>();
  private readonly listeners: ((booking: Booking) => void)[] = [];
  private serial = 100_000_000;

  constructor(private readonly now: () => number) {}

  open(account: Pick<Account, 'no' | 'kind' | 'currency'> & Partial<Omit<Account, 'balance' | 'bookings'>>): Account {
    if (this.accounts.has(account.no)) throw new Error(`Account ${account.no} exists`);
    const opened: Account = {
      alias: '',
      status: 'ACTV',
      opened: this.now(),
      facts: {},
      floor: account.kind === 'GL' ? undefined : 0,
      ...account,
      balance: 0,
      bookings: [],
    };
    this.accounts.set(opened.no, opened);
    return opened;
  }

  find = (no: string) => this.accounts.get(no);
  all = () => [...this.accounts.values()];
  /** The customer's default account comes first. */
  ownedBy = (cif: string) =>
    this.all()
      .filter(({ owner, status }) => owner === cif && status !== 'CLOS')
      .sort((one, other) => Number(other.facts.isMaster === 'Y') - Number(one.facts.isMaster === 'Y'));

  /** The bank's own account for a purpose: what it receives there, it owes to nobody yet. */
  own(purpose: string, currency: Currency = 'VND'): string {
    const no = `GL-${purpose}-${currency}`;
    if (!this.accounts.has(no)) this.open({ no, kind: 'GL', currency });
    return no;
  }

  /** Books all legs or none. What leaves one account arrives in another, in each currency. */
  book(legs: readonly Leg[], about: About): Booking {
    const sums = new Map<Currency, number>();
    const after = new Map<Account, number>();
    for (const [no, units] of legs) {
      const account = this.accounts.get(no);
      if (!account || account.status === 'CLOS')
        throw refuse(
          400,
          ['Tài khoản không tồn tại hoặc đã đóng', 'The account does not exist or is closed'],
          'LG-002',
        );
      if (!Number.isSafeInteger(units)) throw new Error(`Not a whole number of units: ${units}`);
      const balance = (after.get(account) ?? account.balance) + units;
      after.set(account, balance);
      sums.set(account.currency, (sums.get(account.currency) ?? 0) + units);
    }
    for (const [currency, sum] of sums) if (sum) throw new Error(`${currency} does not balance: ${sum}`);
    for (const [{ floor, balance }, next] of after)
      if (floor !== undefined && next < floor && next < balance) throw refuse(400, NO_MONEY, 'LG-003');

    const booking: Booking = {
      channel: 'MBA',
      service: 'S',
      ...about,
      at: about.at ?? this.now(),
      sn: String(++this.serial),
      legs,
    };
    for (const [account, next] of after) {
      account.balance = next;
      account.bookings.push(booking);
    }
    for (const told of this.listeners) told(booking);
    return booking;
  }

  /** Has somebody told of every booking from now on. */
  listen = (told: (booking: Booking) => void) => void this.listeners.push(told);

  /** Always 0. */
  total(currency: Currency): number {
    return this.all().reduce((sum, account) => (account.currency === currency ? sum + account.balance : sum), 0);
  }
}

/** What people typed stays as it is; the bank's own words come in the reader's language. */
export const remarkFor = (reader: Reader, { remark }: Pick<About, 'remark'>) =>
  typeof remark === 'string' ? remark : wordsFor(reader, remark);

export const available = ({ balance, floor = 0 }: Account) => balance - floor;
/** What the bank has earned by a booking, with the tax on that, as far as this account bears it. */
export function feeOf({ no }: Account, { legs, feeFrom = legs[0]?.[0] }: Booking) {
  const fees = legs.filter(([to]) => /^GL-(fees|tax)-/.test(to)).reduce((sum, [, units]) => sum + units, 0);
  return feeFrom === no ? Math.max(0, fees) : 0;
}
/** What a booking did to an account. */
export const effectOn = ({ no }: Account, { legs }: Booking) =>
  legs.reduce((sum, [account, units]) => (account === no ? sum + units : sum), 0);
