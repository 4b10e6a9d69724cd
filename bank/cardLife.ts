import type { Bank } from './bank';
import { DAY, dayOf, written } from './clock';
import { monthsAfter } from './deposits';
import { type Account, effectOn, shown } from './ledger';
import type { Card, Customer } from './people';

/** Days of every month: the last one for repayments, and the first one of a statement. */
const DUE_DAY = 15;
const STATEMENT_DAY = 21;

/** The next time that it is this day of a month, today included. */
function nextDay(at: number, wanted: number) {
  const [year = 0, month = 0, day = 0] = written(at, 'YYYY-MM-DD').split('-').map(Number);
  return dayOf(new Date(Date.UTC(year, day > wanted ? month : month - 1, wanted)).toISOString());
}
export const nextStatement = (at: number) => nextDay(at + DAY, STATEMENT_DAY);
export const lastStatement = (at: number) => monthsAfter(nextStatement(at), -1);
/** The last day for what the newest statement asks for. It stands until there is another statement. */
export const dueDay = (at: number) => nextDay(lastStatement(at), DUE_DAY);

/** What a credit card owes, and the least that has still to be paid of its last statement. */
export function owed(account: Account, at: number) {
  const since = account.bookings
    .filter((booking) => booking.at >= lastStatement(at))
    .map((booking) => effectOn(account, booking));
  const billed = since.reduce((debt, units) => debt + units, -account.balance);
  const repaid = since.reduce((sum, units) => sum + Math.max(0, units), 0);
  const full = Math.max(0, -account.balance);
  const least = Math.min(billed, Math.max(Math.ceil(billed * 0.05), 100_000)) - repaid;
  const [fullPayment, minPayment] = [full, Math.min(full, Math.max(0, least))].map((units) =>
    shown(units, account.currency),
  ) as [number, number];
  return { fullPayment, minPayment };
}

/** Takes what the holder has chosen to repay; of an account that holds less, all that is there. */
function repay(bank: Bank, holder: Customer, { cardNo, payment, rbsNumber, creditAccount = '' }: Card) {
  const [payer, debt] = [bank.ledger.find(rbsNumber), bank.ledger.find(creditAccount)];
  if (!payment || !payer || !debt) return;
  const { fullPayment, minPayment } = owed(debt, bank.clock.now());
  const due = payment === 'FULLPAYMENT' ? fullPayment : minPayment;
  // Only money that is there, never another credit.
  const units = payer.status === 'ACTV' ? Math.min(due, Math.max(0, payer.balance)) : 0;
  const name = cardNo.slice(-4);
  if (units)
    bank.ledger.book(
      [
        [payer.no, -units],
        [debt.no, units],
      ],
      {
        remark: [`Trich no tu dong the tin dung ${name}`, `Automatic repayment of credit card ${name}`],
        from: { no: payer.no, name: holder.fullName },
        to: { no: debt.no, name: holder.fullName },
      },
    );
  if (units === due) return;
  const missing = (due - units).toLocaleString('en-US');
  bank.sendSms(holder, [
    `Tai khoan trich no the tin dung ${name} khong du tien. Quy khach vui long tra them ${missing} VND trong hom nay.`,
    `Your account did not hold enough to repay credit card ${name}. Please pay another ${missing} VND today.`,
  ]);
}

/** Repays all credit cards whose holders want that, in the morning of each day on which it is due. */
export function repayCards(bank: Bank, from = bank.clock.now()) {
  const due = nextDay(from, DUE_DAY);
  bank.later(due + 8 * 3_600_000, () => {
    for (const holder of bank.customers.values()) for (const card of holder.cards) repay(bank, holder, card);
    repayCards(bank, due + DAY);
  });
}

/** The month that is printed on a card which is good for so many years. */
export const endsAfter = (years: number, at: number) =>
  written(monthsAfter(at, 12 * years), 'MM/YYYY').replace('/20', '/');

/** A card works to the end of the month that is printed on it. */
export function closeLater(bank: Bank, card: Card) {
  const [month = 0, year = 0] = card.cardExpiredDate.split('/').map(Number);
  bank.later(dayOf(new Date(Date.UTC(2000 + year, month, 1)).toISOString()), () => {
    card.status = 'CLOSED';
  });
}
