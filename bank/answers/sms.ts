/*
 * Sells messages about balance changes by the month, and sends them. A change is asked for with
 * initiateSms, which checks it and prepares a verification, and is made once completeSms settles
 * that. Registrations are held by customer number, and three parties work on that one map: the
 * services, the ledger listener that sends the messages, and the timer that renews or ends each
 * registration.
 */
import { PRODUCTS } from '../../app/core/products';
import type { Bank } from '../bank';
import { answers, books, notYours, openServices, refuse, type SignedInCall, type Words } from '../call';
import { endOfDay } from '../clock';
import { monthsAfter } from '../deposits';
import { type Booking, effectOn } from '../ledger';
import type { Customer } from '../people';
import { stepsFor } from '../verification';
import { document } from './core';
import { changeLine } from './notices';

type TransType = 'A' | 'C' | 'D';
/** What a customer is told of, and what it costs a month and phone number. */
type Package = { pkgName: string; transType: TransType; minAmount: number; fee: number };

const KINDS: Record<TransType, Words> = {
  A: ['Tiền vào và tiền ra', 'Money in and out'],
  C: ['Tiền vào', 'Money in'],
  D: ['Tiền ra', 'Money out'],
};
const MONTHLY_FEES: Record<TransType, number[]> = {
  A: [20_000, 10_000, 5_000],
  C: [12_000, 6_000, 3_000],
  D: [12_000, 6_000, 3_000],
};
const LEAST_AMOUNTS = [10_000, 100_000, 500_000];
/**
 * The place in the fee list gives both the number in the name and the least amount: the second fee
 * of C makes SMS-C2, for 6,000 a month and changes from 100,000. The two lists must therefore stay
 * equally long and in the same order.
 */
const PACKAGES = Object.entries(MONTHLY_FEES).flatMap(([type, fees]) =>
  fees.map((fee, index): Package => {
    const transType = type as TransType;
    return { pkgName: `SMS-${type}${index + 1}`, transType, minAmount: LEAST_AMOUNTS[index]!, fee };
  }),
);
const taxOn = ({ fee }: Package) => fee / 10;
/**
 * The price of one phone for one month, tax included: 5,000 becomes 5,500.
 */
const feeOf = (pack: Package) => pack.fee + taxOn(pack);
const MOST_PHONES = 3;

type Registration = {
  customer: Customer;
  pack: Package;
  phones: string[];
  accounts: string[];
  feeAccount: string;
  autoRenew: boolean;
  /** When it began, and how many months of it are paid. */
  since: number;
  /**
   * Grows by one with each renewal, while since stays as it is.
   */
  months: number;
  /**
   * Messages since the last payment, counted once for each phone; a renewal sets it back to zero.
   */
  sent: number;
};

/** Who is told of balance changes by SMS, by customer number. */
const registrations = books((bank) => {
  const held = new Map<string, Registration>();
  // The listener reads the map afresh at each booking, so a registration gets messages as soon as
  // it is set and none once it is deleted.
  bank.ledger.listen((booking) => {
    for (const registration of held.values()) tell(bank, registration, booking);
  });
  return held;
});

function tell(bank: Bank, registration: Registration, booking: Booking) {
  const { customer, pack, phones, accounts } = registration;
  for (const no of accounts) {
    const account = bank.ledger.find(no)!;
    const units = effectOn(account, booking);
    // A change of -150,000 is wanted by types A and D. An effect of zero counts as money in, but
    // the least amount of 10,000 or more then drops it.
    const isWanted = pack.transType === 'A' || pack.transType === (units < 0 ? 'D' : 'C');
    if (!isWanted || Math.abs(units) < pack.minAmount) continue;
    const line = changeLine(customer, account, booking);
    for (const mobile of phones) bank.sendSms({ mobile, english: customer.english }, [line, line]);
    registration.sent += phones.length;
  }
}

/**
 * Counted from the first day and not from the last end, so that a start on the 31st returns to the
 * 31st after a shorter month. The whole last day is paid for.
 */
const paidUntil = ({ since, months }: Pick<Registration, 'since' | 'months'>) => endOfDay(monthsAfter(since, months));

const charge = ({ ledger }: Bank, { pack, feeAccount }: Registration, phones: number) => {
  const sum = feeOf(pack) * phones;
  // An update that adds no phone costs nothing and makes no booking.
  if (!sum) return;
  const legs = [[feeAccount, -sum] as const, [ledger.own('fees'), sum] as const];
  ledger.book(legs, { remark: ['Phi dich vu SMS bien dong so du', 'Fee for balance changes by SMS'] });
};

const ENDED: Words = [
  'Dich vu SMS bien dong so du da ket thuc. Quy khach co the dang ky lai tren ung dung.',
  'Your balance messages by SMS have ended. You can register again in the app.',
];
const NOT_PAID: Words = [
  'Dich vu SMS bien dong so du da dung vi khong thu duoc phi. Quy khach co the dang ky lai tren ung dung.',
  'Your balance messages by SMS have ended: the fee could not be paid. You can register again in the app.',
];

/** At the end of a paid month the next one is paid, or the messages end with one that says so. */
function renewLater(bank: Bank, registration: Registration) {
  const { customer } = registration;
  // There is one timer for a registration at a time, as the next is set only after a renewal.
  bank.later(paidUntil(registration), () => {
    const held = registrations(bank);
    // Compares the object and not just the customer: after a cancellation and a new registration,
    // the old timer must not charge or end the new one.
    if (held.get(customer.cif) !== registration) return;
    try {
      // Thrown only to reach the catch below, where a registration that does not renew ends in the
      // same way as one that could not be paid.
      if (!registration.autoRenew) throw registration;
      // The charge comes before the month is added, so a failed booking leaves the term as it was.
      charge(bank, registration, registration.phones.length);
      registration.months += 1;
      registration.sent = 0;
      renewLater(bank, registration);
    } catch {
      held.delete(customer.cif);
      bank.sendSms(customer, registration.autoRenew ? NOT_PAID : ENDED);
    }
  });
}

/**
 * Anything but a list gives an empty one, and a row without the field gives an empty text, which
 * the checks on phones then refuse.
 */
const listOf = (value: unknown, field: string) =>
  (Array.isArray(value) ? value : []).map((row) => String((row as Record<string, unknown> | null)?.[field] ?? ''));

/** Phone numbers and accounts as the customer wishes them; refused where the bank cannot serve them. */
function wished({ bank, customer, body, text }: SignedInCall) {
  const phones = listOf(body.phones, 'phoneNo');
  // A number is good with a 0 and nine more digits, and if it stands in the list for the first
  // time; a repeated one would be paid for twice.
  const isGood = phones.every((phone, index) => /^0\d{9}$/.test(phone) && phones.indexOf(phone) === index);
  if (!phones.length || phones.length > MOST_PHONES || !isGood)
    throw refuse(
      400,
      ['Quý khách vui lòng đăng ký từ 1 đến 3 số điện thoại hợp lệ', 'Please register 1 to 3 valid phone numbers'],
      'SM-001',
    );
  const accounts = listOf(body.accountNumberInfos, 'accountNumber');
  for (const no of accounts) {
    // Messages are offered for accounts of kind CA in VND whose product type is not excluded; one
    // unfit account refuses the whole wish.
    const { kind, currency, facts } = bank.payingAccountOf(customer, no);
    const isExcluded = (PRODUCTS.smsExcludedProductTypes as readonly string[]).includes(String(facts.productType));
    if (kind !== 'CA' || currency !== 'VND' || isExcluded) throw notYours();
  }
  if (!accounts.length) throw notYours();
  return { phones, accounts, autoRenew: ['1', 'true'].includes(text('autoRenew')) };
}

/** What comes true once the customer has proved who they are. */
function changeOf(call: SignedInCall): () => void {
  const { bank, customer, text, body } = call;
  const held = registrations(bank);
  const now = held.get(customer.cif);
  const action = text('action');
  if (action === 'INSERT') {
    const { serviceCode } = (body.feeInfo ?? {}) as { serviceCode?: string };
    const pack = PACKAGES.find(({ pkgName }) => pkgName === serviceCode);
    if (now || !pack) throw notYours();
    const feeAccount = bank.payingAccountOf(customer, text('feeAccount')).no;
    const registration = { ...wished(call), customer, pack, feeAccount, since: bank.clock.now(), months: 1, sent: 0 };
    return () => {
      // Charged first: if the booking fails, nothing is registered and no timer is set.
      charge(bank, registration, registration.phones.length);
      held.set(customer.cif, registration);
      renewLater(bank, registration);
    };
  }
  if (!now) throw notYours();
  if (action === 'UPDATE') {
    const next = wished(call);
    // Only phones beyond the present number are paid for now. Going from one to three on SMS-A1
    // costs 2 × 22,000 = 44,000; swapping one number for another costs nothing.
    const added = Math.max(0, next.phones.length - now.phones.length);
    const { totalFee } = (body.feeInfo ?? {}) as { totalFee?: unknown };
    const known = Array.isArray(body.oldPhones) ? body.oldPhones.join() : '';
    // Another phone has changed it since: nothing of that is undone, and no fee comes that was not shown.
    if (known !== now.phones.join() || Number(totalFee) !== feeOf(now.pack) * added)
      throw refuse(
        400,
        ['Đăng ký đã thay đổi, vui lòng xem lại', 'Your registration has changed, please look again'],
        'SM-002',
      );
    return () => {
      charge(bank, now, added);
      // The object is changed and not replaced, since the timer knows the registration by
      // identity. Package, fee account and start stay as they are.
      Object.assign(now, next);
    };
  }
  // The timer is left to run and finds nothing to renew. No fee is paid back.
  if (action === 'CANCEL') return () => void held.delete(customer.cif);
  throw notYours();
}

export const smsAnswers = answers({
  getFees: ({ say }) => ({
    fees: PACKAGES.map((pack) => ({
      ...pack,
      transTypeName: say(KINDS[pack.transType]),
      tax: taxOn(pack),
      totalFee: feeOf(pack),
    })),
  }),
  getInfoSms: ({ bank, customer }) => {
    const registration = registrations(bank).get(customer.cif);
    if (!registration) return { phones: [], accountNumbers: [] };
    const { pack, phones, accounts, feeAccount, autoRenew, sent } = registration;
    return {
      phones,
      accountNumbers: accounts,
      data: {
        feeAccount,
        minAmount: pack.minAmount,
        transType: pack.transType,
        autoRenew: autoRenew ? 1 : 0,
        smsRemain: sent,
        expireTime: paidUntil(registration),
      },
      feeInfo: { serviceCode: pack.pkgName, fee: pack.fee, vat: taxOn(pack) },
    };
  },
  initiateSms: (call) => {
    const { bank, customer } = call;
    // The result is dropped on purpose: this call only refuses a bad change before the customer is
    // asked for proof.
    changeOf(call);
    const perform = () => {
      // Judged anew: another change may have been made since this one was prepared.
      changeOf(call)();
      return { action: call.text('action') };
    };
    return bank.verifications.challenge(bank.verifications.prepare(customer, 'sms', stepsFor(customer), perform));
  },
  completeSms: ({ bank, customer, text }) =>
    bank.verifications.settle('sms', bank.verifications.find(text('tokenTransaction'), customer), text('otpInput')),
});

export const smsOpenServices = openServices({
  'GET notification/e/public/sms/v1/terms': () => document('sms-banking'),
});
