import { createHmac, randomBytes } from 'node:crypto';
import { notYours, refuse, signedOut, type Words, wordsFor } from './call';
import { Clock } from './clock';
import { type Account, Ledger } from './ledger';
import { type Customer, moveIn } from './people';
import { type KeyPair, newKeyPair } from './settings';
import { Verifications } from './verification';

export type Session = {
  cif: string;
  phone: string;
  until: number;
};
export type Sms = { to: string; text: string; at: number };

const SESSION_LIFE = 15 * 60_000;
let keys: KeyPair | undefined;

/** Everything that the bank knows. A new one is a new day: nobody is signed in and all balances are as at the start. */
export class Bank {
  readonly clock = new Clock();
  /** Its first moment. */
  readonly began = this.clock.now();
  readonly ledger = new Ledger(this.clock.now);
  readonly customers = new Map<string, Customer>();
  readonly sms: Sms[] = [];
  readonly verifications = new Verifications({
    now: this.clock.now,
    sendSms: (customer, words) => this.sendSms(customer, words),
  });
  private readonly sessions = new Map<string, Session>();
  private readonly pepper = randomBytes(32);

  constructor(private readonly phoneNetwork: (sms: Sms) => void = () => {}) {
    moveIn(this);
  }

  /** The bank's own key pair: customers' phones encrypt with the public half. */
  static get keys(): KeyPair {
    keys ??= newKeyPair();
    return keys;
  }

  /** The form in which passwords and PINs are kept. */
  seal = (secret: string) => createHmac('sha256', this.pepper).update(secret).digest('hex');

  sendSms(reader: Pick<Customer, 'mobile' | 'english'>, words: Words) {
    const sms = { to: reader.mobile, text: wordsFor(reader, words), at: this.clock.now() };
    this.sms.push(sms);
    this.phoneNetwork(sms);
  }

  /** By user name or mobile number. */
  customerNamed = (name: string) =>
    [...this.customers.values()].find(
      ({ userName, mobile }) => name && (userName === name.toLowerCase() || mobile === name),
    );

  signIn({ cif }: Customer, phone: string): string {
    const token = randomBytes(24).toString('hex');
    this.sessions.set(token, { cif, phone, until: this.clock.now() + SESSION_LIFE });
    return token;
  }

  /** Whose session a token opens; every use prolongs it. */
  sessionOf(token: string): { session: Session; customer: Customer } {
    const session = this.sessions.get(token);
    const customer = session && this.customers.get(session.cif);
    if (!session || !customer || session.until < this.clock.now()) throw signedOut();
    session.until = this.clock.now() + SESSION_LIFE;
    return { session, customer };
  }

  signOut(cif: string) {
    for (const [token, session] of this.sessions) if (session.cif === cif) this.sessions.delete(token);
  }

  private due: { at: number; run: () => void }[] = [];

  /** Has something done when its time comes, now if that has passed; the returned function calls it off. */
  later(at: number, run: () => void): () => void {
    const entry = { at: Math.max(at, this.clock.now()), run };
    this.due.push(entry);
    return () => {
      this.due = this.due.filter((one) => one !== entry);
    };
  }

  /**
   * Does what has come due, oldest first and each at its own moment: after a quiet month the books look as if somebody
   * had been here every day. Asked for before every answer, so that nobody sees a stale book.
   */
  catchUp() {
    for (;;) {
      const next = this.due.filter(({ at }) => at <= this.clock.now()).sort((a, b) => a.at - b.at)[0];
      if (!next) return;
      this.due = this.due.filter((one) => one !== next);
      this.clock.standAt(next.at, next.run);
    }
  }

  /** An account of this customer; somebody else's is as good as unknown. */
  accountOf({ cif }: Customer, no: string): Account {
    const account = this.ledger.find(no);
    if (!account || account.owner !== cif || account.status === 'CLOS') throw notYours();
    return account;
  }

  /** One that money may be paid from. */
  payingAccountOf(customer: Customer, no: string): Account {
    const account = this.accountOf(customer, no);
    if (account.status === 'ACTV' && (account.kind === 'CA' || account.kind === 'SA')) return account;
    throw refuse(400, ['Tài khoản này không dùng để thanh toán được', 'This account cannot be used to pay'], 'LG-004');
  }
}
