/*
 * Gives a customer their first payment account in VND and remembers its number by cif. The app
 * asks validateOpenAccount whether it may, then openAccount, which checks the same conditions
 * again unless a number is already remembered. openFirstAccount writes both the ledger and that
 * memory, also when the opening by pictures calls it with a chosen number.
 */
import type { Bank } from '../bank';
import { answers, books, refuse, type SignedInCall, wordsFor } from '../call';
import { written } from '../clock';
import type { Customer } from '../people';

/** The free account that each newcomer has been given, by customer. */
const given = books(() => new Map<string, string>());

/**
 * Starts at the number of customers and counts up past taken numbers: with 12 customers it tries
 * 1012886601, then 1013886601.
 */
function nextNumber({ customers, ledger }: Bank) {
  let n = customers.size;
  while (ledger.find(`10${String(n).padStart(2, '0')}886601`)) n += 1;
  return `10${String(n).padStart(2, '0')}886601`;
}

/**
 * The default is worked out only when no number is passed, so a chosen number is used as it is.
 */
export function openFirstAccount(bank: Bank, customer: Customer, no = nextNumber(bank)) {
  const { cif } = customer;
  const alias = wordsFor(customer, ['Tài khoản thanh toán', 'Payment account']);
  bank.ledger.open({ no, kind: 'CA', currency: 'VND', owner: cif, alias, facts: { isMaster: 'Y' } });
  given(bank).set(cif, no);
  return no;
}

/** A first account is for those who have none. */
function mayOpen({ bank, customer, session, text }: SignedInCall) {
  // The device must be the one that the session belongs to.
  if (text('deviceId') !== session.phone)
    throw refuse(
      400,
      ['Vui lòng mở tài khoản trên điện thoại đã đăng ký', 'Please open the account on the phone that you registered'],
      'AC-016',
    );
  // Only accounts of kind CA count; other kinds do not stand in the way.
  if (bank.ledger.ownedBy(customer.cif).some(({ kind }) => kind === 'CA'))
    throw refuse(
      400,
      [
        'Quý khách đã có tài khoản thanh toán. Vui lòng đăng nhập để sử dụng.',
        'You have a payment account already. Please sign in to use it.',
      ],
      'AC-017',
    );
}

export const openingAccountAnswers = answers({
  validateOpenAccount: (call) => {
    mayOpen(call);
    return { isAllowed: true };
  },
  /** Asked for again because the first answer was lost, it is the same account. */
  openAccount: (call) => {
    const { bank, customer } = call;
    const { cif, fullName, userName } = customer;
    // Looked up before mayOpen, which would otherwise refuse a repeat because the account now
    // exists.
    if (!given(bank).has(cif)) mayOpen(call);
    const no = given(bank).get(cif) ?? openFirstAccount(bank, customer);
    const openedDate = written(bank.clock.now(), 'DD/MM/YYYY HH:mm:ss');
    return { acctNumber: no, fullName: fullName.toUpperCase(), userName, openedDate };
  },
});
