import type { Bank } from './bank';
import { books } from './call';
import { type Booking, effectOn } from './ledger';

/** What anybody can pay for: a number of its own takes one transfer of exactly this amount. */
export type Payable = {
  no: string;
  /** Whom the payer reads as the receiver. */
  name: string;
  units: number;
  until: number;
  /** Takes the money off the account that it has arrived on. */
  paid: (account: string) => void;
};

const register = books((bank) => {
  const open = new Map<string, Payable>();
  const account = bank.ledger.find(bank.ledger.own('collected'))!;

  const arrived = (booking: Booking, { no, units, paid }: Payable) => {
    const received = effectOn(account, booking);
    if (received === units && open.delete(no)) return paid(account.no);
    const from = booking.from && bank.ledger.find(booking.from.no);
    bank.ledger.book(
      [
        [account.no, -received],
        [from?.no ?? bank.ledger.own('banks'), received],
      ],
      { remark: [`Hoan tien ${booking.sn}`, `Refund of ${booking.sn}`], to: booking.from },
    );
  };
  bank.ledger.listen((booking) => {
    const payable = booking.to && open.get(booking.to.no);
    // The payer's own transfer is over first, whatever comes of it here.
    if (payable) bank.later(bank.clock.now(), () => arrived(booking, payable));
  });
  return { open, account, serial: 990_000_000_000 };
});

export function collect(bank: Bank, payable: Omit<Payable, 'no'>): Payable {
  const kept = register(bank);
  const made = { ...payable, no: String(++kept.serial) };
  kept.open.set(made.no, made);
  return made;
}

export const stopCollecting = (bank: Bank, no: string) => register(bank).open.delete(no);

/** Where money for such a number goes, as long as it is wanted. */
export function payableAt(bank: Bank, no: string) {
  const { open, account } = register(bank);
  const payable = open.get(no);
  return payable && payable.until > bank.clock.now() ? { account, holder: { fullName: payable.name } } : undefined;
}
