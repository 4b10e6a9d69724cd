import type { RequestId } from '../app/core/house';
import { Bank, type Sms } from './bank';
import type { Body } from './call';
import { type Foreign, rates } from './exchange';
import { available, shown } from './ledger';
import { mannersOf } from './manners';
import { PEOPLE } from './people';
import { judge, onDesk } from './remittances';
import { settings } from './settings';
import { softTokenCode } from './verification';
import type { Received } from './wire';

/** What happens to the next request of an id in place of, or before, its answer. */
export type Order = {
  id: RequestId | string;
  /** Milliseconds to wait first. */
  late?: number;
  /** No answer at all. */
  never?: boolean;
  /** The bank does its work all the same: only its own answer is lost. */
  after?: boolean;
  /** HTTP status, for example 401. */
  http?: number;
  /** The envelope to answer with: `status`, `message`, `data`, `code` ... */
  answer?: Body;
  /** How often it holds; once unless told otherwise. */
  times?: number;
};

/** The running bank and what tests do to it. */
export class Steering {
  bank: Bank;
  orders: Order[] = [];
  received: Omit<Received, 'token'>[] = [];
  manners = mannersOf();

  constructor(
    private readonly isTest: boolean,
    private readonly onSms: (sms: Sms) => void,
  ) {
    this.bank = new Bank(onSms);
  }

  /** Remembers a request for tests to read, and says what was ordered for it. */
  note({ token: _, ...received }: Received): Order | undefined {
    if (!this.isTest) return undefined;
    this.received = [...this.received.slice(-999), received];
    const { id, path } = received;
    const order = this.orders.find((one) => one.id === id || one.id === path);
    if (!order) return undefined;
    order.times = (order.times ?? 1) - 1;
    if (order.times <= 0) this.orders.splice(this.orders.indexOf(order), 1);
    return order;
  }

  /** Answers under /test/<what>. */
  readonly answers: Record<string, (body: Body, query: URLSearchParams) => unknown> = {
    reset: ({ manners }) => {
      this.manners = mannersOf(manners as string[]);
      this.bank = new Bank(this.onSms);
      this.orders = [];
      this.received = [];
    },
    next: (body) => void this.orders.push(body as unknown as Order),
    requests: (_, query) =>
      this.received.filter(({ id, path }) => [id, path, undefined].includes(query.get('id') ?? undefined)),
    sms: () => this.bank.sms,
    people: () =>
      PEOPLE.map(({ userName, about }) => {
        const { fullName, mobile, cif, securityTypeMB } = this.bank.customerNamed(userName)!;
        return {
          userName,
          password: settings.password,
          pin: settings.pin,
          fullName,
          mobile,
          cif,
          securityTypeMB,
          about,
        };
      }),
    balances: (_, query) =>
      this.bank.ledger.ownedBy(this.bank.customerNamed(query.get('userName') ?? '')?.cif ?? '').map((account) => ({
        acctNo: account.no,
        kind: account.kind,
        currency: account.currency,
        balance: shown(account.balance, account.currency),
        available: shown(available(account), account.currency),
      })),
    customer: ({ userName, ...fields }) => {
      Object.assign(this.bank.customerNamed(String(userName)) ?? {}, fields);
    },
    /** What lies on a clerk's desk; with a code, the clerk's answer to it. */
    clerk: ({ code, ...verdict }) => {
      if (code) judge(this.bank, String(code), verdict);
      return onDesk(this.bank).map(({ code, type, cif }) => ({ code, type, cif }));
    },
    /** Moves the bank's rates of a currency. */
    rates: ({ currency, ...moved }) => void Object.assign(rates(this.bank)[currency as Foreign], moved),
    clock: ({ forward }) => this.bank.clock.forward(Number(forward)),
    face: ({ matches }) => {
      this.bank.verifications.faceMatches = matches !== false;
    },
    softToken: (_, query) => {
      const { softToken } = this.bank.customerNamed(query.get('userName') ?? '') ?? {};
      return softToken && softTokenCode(softToken.secret, query.get('tranId') ?? '0');
    },
  };
}
