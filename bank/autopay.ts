import { randomUUID } from 'node:crypto';
import type { Bank } from './bank';
import { books, notYours, type Words } from './call';
import { dayOf, written } from './clock';
import type { Customer } from './people';
import { dayOfRun } from './schedules';

type Order = {
  /** "BP" a bill, "RG" a top-up, "TOLL" a toll account. */
  family: 'BP' | 'RG' | 'TOLL';
  service: Words;
  provider: string;
  customerCode: string;
  amount: number;
};
type AutoPayment = Order & { id: string; created: number; runs: { at: number; amount: number }[]; stop: () => void };

const kept = books(() => new Map<string, AutoPayment[]>());

export const autoPaymentsOf = (bank: Bank, { cif }: Customer) => kept(bank).get(cif) ?? [];

export function autoPaymentOf(bank: Bank, customer: Customer, id: string): AutoPayment {
  const found = autoPaymentsOf(bank, customer).find((one) => one.id === id);
  if (!found) throw notYours();
  return found;
}

export const runsOf = ({ runs }: AutoPayment) =>
  runs.map(({ at, amount }) => ({ tranTime: written(at, 'HH:mm DD/MM/YYYY'), amount }));

export function stopAutoPayment(bank: Bank, customer: Customer, id: string) {
  const gone = autoPaymentOf(bank, customer, id);
  gone.stop();
  kept(bank).set(
    customer.cif,
    autoPaymentsOf(bank, customer).filter((one) => one !== gone),
  );
}

/** A day of the month that comes after a moment. */
export function dayOfNextMonth(at: number, day: number) {
  const [year = 0, month = 0] = written(at, 'YYYY-MM').split('-').map(Number);
  return dayOf(new Date(Date.UTC(year, month, day)).toISOString());
}

/**
 * Pays every month from the first day on, at eight, as long as the customer has the money. `pay` says how much it was:
 * nothing, and nobody is told, when nothing was owed. A newer order for the same thing takes the place of the older one.
 */
export function payEachMonth(bank: Bank, customer: Customer, order: Order, first: number, pay: () => number) {
  const one: AutoPayment = { ...order, id: randomUUID(), created: bank.clock.now(), runs: [], stop: () => {} };
  const wait = (run: number) => {
    const at = dayOfRun({ first, step: 'M' }, run)! + 8 * 3_600_000;
    one.stop = bank.later(at, () => {
      try {
        const amount = pay();
        if (amount) one.runs.unshift({ at, amount });
      } catch {
        bank.sendSms(customer, [
          `Chua thanh toan tu dong duoc cho ${order.customerCode}. Tai khoan khong bi tru tien. Quy khach vui long kiem tra tai khoan hoac the va thanh toan lai.`,
          `The automatic payment for ${order.customerCode} was not made. No money has left your account. Please check your account or card and pay again.`,
        ]);
      }
      wait(run + 1);
    });
  };
  const same = autoPaymentsOf(bank, customer).find(
    ({ family, provider, customerCode }) =>
      family === order.family && provider === order.provider && customerCode === order.customerCode,
  );
  if (same) stopAutoPayment(bank, customer, same.id);
  kept(bank).set(customer.cif, [...autoPaymentsOf(bank, customer), one]);
  wait(0);
}
