import type { Bank } from './bank';
import { books, refuse } from './call';
import { DAY, written } from './clock';
import { type Account, effectOn } from './ledger';
import type { Customer } from './people';

/** How many pigs one blow of the hammer reaches. */
const MOST = 6;
/** Everybody begins with what the days before today have brought. */
const BROUGHT = 7;
/** Days from the bank's first one; then what was won is paid out. */
const ENDS = 60;

export const PRIZES = [
  { prizeCode: 'FIRST', dong: 10_000_000, quantity: 1 },
  { prizeCode: 'SECOND', dong: 1_000_000, quantity: 5 },
  { prizeCode: 'THIRD', dong: 100_000, quantity: 50 },
  { prizeCode: 'FOURTH', dong: 20_000, quantity: 1_200 },
];
/** One turn in three wins, so that whoever tries the game sees both ends. These are what a customer wins in turn. */
const EVERY = 3;
const WINS = [20_000, 100_000, 20_000, 20_000, 1_000_000, 20_000];

export const asPrize = (dong: number) => ({ name: dong.toLocaleString('en-US') });

/** Payments that bring a turn each, by the bank's account that they go to. */
const PAYMENTS = /^GL-(suppliers|merchants|shops|partners)-/;

type Player = { days: Set<string>; played: number[]; given: number };

class PigGame {
  private readonly players = new Map<string, Player>();

  constructor(private readonly bank: Bank) {}

  private get ends() {
    return this.bank.began + ENDS * DAY;
  }
  private get isOver() {
    return this.bank.clock.now() >= this.ends;
  }

  private player({ cif }: Customer): Player {
    const known = this.players.get(cif);
    if (known) return known;
    const player: Player = { days: new Set(), played: [], given: 0 };
    this.players.set(cif, player);
    this.bank.later(this.ends, () => this.payOut(cif, player));
    return player;
  }

  /** Turns that transactions have brought: each payment one, transfers and savings one a day. */
  private earned({ cif }: Customer) {
    const own = this.bank.ledger.ownedBy(cif);
    const firsts = new Set<string>();
    let payments = 0;
    for (const account of own) {
      for (const booking of account.bookings) {
        const dong = -effectOn(account, booking);
        if (booking.at < this.bank.began || account.currency !== 'VND' || dong < 50_000) continue;
        const day = written(booking.at, 'YYYY-MM-DD');
        const goesTo = booking.legs.filter(([no, units]) => no !== account.no && units > 0).map(([no]) => no);
        const into = goesTo.map((no) => this.bank.ledger.find(no)).find((one) => one);
        if (goesTo.some((no) => PAYMENTS.test(no))) payments += 1;
        else if (into?.kind === 'FD' && dong >= 1_000_000) firsts.add(`savings ${day}`);
        else if (/[NY]/.test(booking.service ?? '') && into?.owner !== cif && dong >= 100_000)
          firsts.add(`transfer ${day}`);
      }
    }
    return firsts.size + payments + Math.floor(payments / 5);
  }

  /** For what leaves no payment in the ledger. */
  giveTurn(customer: Customer) {
    this.player(customer).given += 1;
  }

  turnsLeft(customer: Customer) {
    if (this.isOver) return 0;
    const player = this.player(customer);
    player.days.add(written(this.bank.clock.now(), 'YYYY-MM-DD'));
    return BROUGHT + player.days.size + player.given + this.earned(customer) - player.played.length;
  }

  /** Every turn that a customer has, played or not. */
  turnsOf(customer: Customer) {
    const left = this.turnsLeft(customer);
    const played = this.player(customer).played.map((dong) => ({ status: 'DONE', prize: dong ? asPrize(dong) : null }));
    return [...played, ...Array.from({ length: left }, () => ({ status: 'WAIT' }))];
  }

  /** Plays so many turns; yields what they have won. */
  smash(customer: Customer, count: number) {
    if (this.isOver) throw refuse(400, ['Chương trình đã kết thúc', 'The game is over'], 'GM-002');
    if (!Number.isInteger(count) || count < 1 || count > MOST || count > this.turnsLeft(customer))
      throw refuse(400, ['Quý khách không đủ lượt chơi', 'You do not have so many turns'], 'GM-001');
    const { played } = this.player(customer);
    const results = Array.from({ length: count }, (_, at) => {
      const number = played.length + at + 1;
      return number % EVERY ? 0 : WINS[(number / EVERY - 1) % WINS.length]!;
    });
    played.push(...results);
    return results.filter((dong) => dong);
  }

  remaining() {
    if (this.isOver) return 0;
    const won = [...this.players.values()].flatMap(({ played }) => played.filter((dong) => dong)).length;
    return PRIZES.reduce((sum, { quantity }) => sum + quantity, 0) - won;
  }

  private payOut(cif: string, { played }: Player) {
    const sum = played.reduce((all, dong) => all + dong, 0);
    const account = this.bank.ledger
      .ownedBy(cif)
      .find(({ kind, currency }: Account) => kind === 'CA' && currency === 'VND');
    if (!sum || !account) return;
    this.bank.ledger.book(
      [
        [this.bank.ledger.own('rewards'), -sum],
        [account.no, sum],
      ],
      { remark: ['Tra thuong chuong trinh Vellagro', 'Prize of the Vellagro game'] },
    );
  }
}

export const pigGame = books((bank) => new PigGame(bank));
