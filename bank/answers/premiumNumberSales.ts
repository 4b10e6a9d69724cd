/*
 * Sells premium account numbers: puts one aside for a customer, collects its fee and opens the
 * account. Everything turns on a `Sale` in the bank's list, which is changed in place and which
 * the prepared payments hold on to. Payment from an account runs through `prepare`, `settle` and
 * `buy`; payment by code runs through `codeFor`, whose callback acts when the money comes in.
 * Newcomers prove themselves with a token in place of a verification. All of these ways end in
 * `open`, apart from a number paid by code when there is no room for another account.
 */
import { randomUUID } from 'node:crypto';
import type { Bank } from '../bank';
import { answers, type Body, notYours, Refusal, refuse, type SignedInCall, wordsFor } from '../call';
import { dayOf, endOfDay, written } from '../clock';
import { available, NO_MONEY } from '../ledger';
import { transferCode } from '../merchants';
import { collect, stopCollecting } from '../payableNumbers';
import type { Customer } from '../people';
import { FREE, isFree, isKept, notFree, offerOf, type Product, type Sale, sales } from '../premiumNumbers';
import { hasRoom, needsRoom } from './chosenNumbers';
import { OFFICES } from './openingTerms';
import { keepsakeOf } from './premiumNumbers';
import { prepareProved } from './transfers';

/**
 * Four hours in milliseconds. The terms that customers agree to name the same four hours, so the
 * two have to change together.
 */
const HOLD = 4 * 3_600_000;
/** So many numbers one customer can have put aside. */
const MOST_HELD = 3;

/**
 * Two purposes, so that a proof given for one way of paying cannot be settled as the other.
 */
const ACCOUNT = 'premium number';
const BY_CODE = 'premium number by code';

/** With its zone: phones count the time that is left. */
const at = (time: number) => `${written(time, 'YYYY-MM-DDTHH:mm:ss')}+07:00`;

function mayJoin(call: SignedInCall) {
  const { bank, customer } = call;
  // The card counts until the end of its last day, so one that expires today still passes.
  if (endOfDay(dayOf(customer.certExpires)) < bank.clock.now())
    throw refuse(
      400,
      [
        'Giấy tờ tuỳ thân của Quý khách đã hết hạn. Vui lòng <b>cập nhật trực tuyến</b> để mở tài khoản.',
        'Your identity card has expired. Please <b>update it online</b> to open this account.',
      ],
      'AC-023',
    );
  needsRoom(call);
}

/**
 * Officers are found among the customers, by their staff code. An empty code finds nobody.
 */
const officerNamed = (bank: Bank, code: string) =>
  code ? [...bank.customers.values()].find(({ staffCode }) => staffCode === code) : undefined;

/**
 * Holds sales in every state, including opened and overdue ones, so callers have to narrow it
 * down.
 */
const mine = ({ bank, customer }: SignedInCall) => sales(bank).filter(({ cif }) => cif === customer.cif);
/**
 * A number paid by code but not opened yet also waits. Callers that must not touch a paid one
 * check `isPaid` themselves.
 */
const waits = (bank: Bank, sale: Sale) => !sale.isOpen && isKept(bank, sale);

/** Puts a number aside for the customer, at the price in the bank's own list and whatever else the phone says. */
function hold(call: SignedInCall, product: string, paymentType: Sale['paymentType']): Sale {
  const { bank, customer, body, text } = call;
  // The phone sends the chosen number under either of two names. If both are missing, the number
  // is an empty text.
  const wished = (body.bAccountInfo ?? body.accountInfo ?? {}) as Body;
  const no = String(wished.accountNo ?? '');
  const offer = offerOf(customer, no, product);
  const held = mine(call).filter((sale) => waits(bank, sale));
  const before = held.find(({ accountNo }) => accountNo === no);
  const hasNoPrice = paymentType === 'QR' && product === FREE;
  // One refusal for several cases: the bank does not offer this number, a free one was to be paid
  // by code, the customer has paid for it already, or somebody else has it.
  if (!offer || hasNoPrice || before?.isPaid || !isFree(bank, no, customer)) throw notFree(no);
  // The phone's price is compared but never used. A missing one becomes NaN, which equals nothing,
  // and so is refused as well.
  if (Number(wished.standardTotalAmount) !== offer.fee.standardTotalAmount)
    throw refuse(
      400,
      [
        `Phí của số <b>${no}</b> đã thay đổi. Quý khách vui lòng chọn lại.`,
        `The fee of <b>${no}</b> has changed. Please choose again.`,
      ],
      'AC-045',
    );
  // Only an opened birthday account counts here; one that is merely put aside does not.
  if (product === FREE && mine(call).some((sale) => sale.product === FREE && sale.isOpen))
    throw refuse(
      400,
      ['Quý khách đã nhận tài khoản ngày sinh miễn phí', 'You have your free birthday number already'],
      'AC-017',
    );
  // A number that is already held may be prepared again even at the limit: with three held, any of
  // the three passes and a fourth is refused.
  if (!before && held.length >= MOST_HELD)
    throw refuse(
      400,
      [
        `Quý khách đang giữ <b>${held.length}</b> số chưa thanh toán. Vui lòng thanh toán hoặc huỷ bớt một số.`,
        `You are holding <b>${held.length}</b> unpaid numbers. Please pay for one or release it.`,
      ],
      'AC-047',
    );
  const officerId = text('saleNumber');
  if (officerId && !officerNamed(bank, officerId)) throw notYours();

  const wish = { ...offer, product: product as Product, paymentType, officerId };
  // Changes the existing sale and leaves `since` and `until` alone, so preparing again does not
  // lengthen the hold. Proofs and codes that refer to this sale stay valid because it remains the
  // same object.
  if (before) return Object.assign(before, wish);
  // Clears away the customer's own overdue sale of this number, which would otherwise stand in the
  // list twice.
  drop(bank, customer, no);
  const now = bank.clock.now();
  const sale: Sale = { ...wish, cif: customer.cif, since: now, until: now + HOLD };
  // Put in front, so that the customer's lists begin with the newest.
  sales(bank).unshift(sale);
  return sale;
}

function drop(bank: Bank, { cif }: Customer, no: string) {
  const kept = sales(bank);
  const place = kept.findIndex((sale) => sale.accountNo === no && sale.cif === cif);
  // The check is needed: with -1, `splice` would remove the last sale in the list, whoever owns
  // it.
  if (place >= 0) kept.splice(place, 1);
}

/** Opens the account once its fee has been taken from `payer`, all or nothing. */
function open(bank: Bank, customer: Customer, sale: Sale, payer?: string) {
  const { accountNo: no, fee } = sale;
  // Looked at again, because time has passed since the number was put aside.
  if (!isFree(bank, no, customer)) throw notFree(no);
  // Without a payer or a fee nothing is booked, which is how birthday numbers are opened.
  // Otherwise the fee and its tax have to make up the total, for example 1,000,000 and 100,000 for
  // 1,100,000.
  if (payer && fee.standardTotalAmount)
    bank.ledger.book(
      [
        [payer, -fee.standardTotalAmount],
        [bank.ledger.own('fees'), fee.standardAmount],
        [bank.ledger.own('tax'), fee.standardVAT],
      ],
      {
        remark: [`Phi mo tai khoan so dep ${no}`, `Fee for lucky number ${no}`],
        from: { no: payer, name: customer.fullName },
      },
    );
  // Comes after the booking, so a fee that cannot be taken leaves no account behind.
  bank.ledger.open({
    no,
    kind: 'CA',
    currency: 'VND',
    owner: customer.cif,
    alias: wordsFor(customer, ['Tài khoản số đẹp', 'Lucky-number account']),
  });
  sale.isOpen = true;
  // The code must not take money for a number that is already open, for instance when a code was
  // made first and the customer then paid from an account.
  if (sale.payAt) stopCollecting(bank, sale.payAt);
}

/** What was not bought stays put aside, and the customer learns until when. */
function buy(call: SignedInCall, sale: Sale, payer?: string) {
  const { bank, customer } = call;
  if (sale.isOpen || sale.isPaid)
    throw refuse(400, ['Số này đã được thanh toán', 'This number has been paid for already'], 'AC-048');
  // Compares the object itself. A proof made before the number was released still holds the old
  // sale, which is no longer in the list even if the same number was put aside again.
  if (!sales(bank).includes(sale)) throw notFree(sale.accountNo);
  try {
    needsRoom(call);
    open(bank, customer, sale, payer);
  } catch (error) {
    // Only a refusal that leaves the number available to this customer gets the time until which
    // it is kept. Other errors go on unchanged.
    if (!(error instanceof Refusal) || !isFree(bank, sale.accountNo, customer)) throw error;
    throw refuse(error.status, error.words, error.code, [{ expireTime: at(sale.until) }]);
  }
  return sale;
}

/** The code that anybody can pay for the number with. It stays the same as long as the number is kept. */
function codeFor(call: SignedInCall, sale: Sale) {
  const { bank, customer } = call;
  const { accountNo: no, fee, until } = sale;
  if (!isKept(bank, sale)) throw notFree(no);
  const units = fee.standardTotalAmount;
  // Runs when the right amount has arrived, with the account it arrived on, which then serves as
  // the payer.
  const paid = (account: string) => {
    // Set before the room is checked, so the sale counts as paid whether the account opens now or
    // later. In the second case `isOpen` stays unset, and the customer sees a pending number with
    // payment status 1.
    sale.isPaid = true;
    if (hasRoom(call)) return open(bank, customer, sale, account);
    // The number stays theirs, and a branch opens it.
    bank.ledger.book(
      [
        [account, -units],
        [bank.ledger.own('numbers-to-open'), units],
      ],
      { remark: [`Phi so dep ${no} cho mo tai quay`, `Fee for lucky number ${no}, opened at a branch`] },
    );
  };
  // The collecting number is made once and reused. It ends together with the hold, and since
  // `hold` never moves `until` on an existing sale, the two stay in step.
  sale.payAt ??= collect(bank, { name: 'QZB PHI TAI KHOAN SO DEP', units, until, paid }).no;
  return { info: transferCode(sale.payAt, units, `So dep ${no}`), expireTime: at(until), amount: units };
}

function prepare(call: SignedInCall) {
  const { bank, customer, text } = call;
  mayJoin(call);
  const product = text('productType');
  if (text('paymentType') === 'QR') {
    const sale = hold(call, product, 'QR');
    return prepareProved(call, BY_CODE, sale.fee.standardTotalAmount, () => codeFor(call, sale));
  }
  // Held before the money is checked, so a customer who is refused with AC-039 keeps the number
  // and can pay later.
  const sale = hold(call, product, 'ACCT');
  const { standardTotalAmount: units } = sale.fee;
  // A number without a fee needs no paying account. Then the check of the balance is skipped, and
  // `buy` opens the account without a booking.
  const payer = units ? bank.payingAccountOf(customer, text('rolloutAccountNo')) : undefined;
  if (payer && (payer.currency !== 'VND' || available(payer) < units)) throw refuse(400, NO_MONEY, 'AC-039');
  return prepareProved(call, ACCOUNT, units, () => buy(call, sale, payer?.no));
}

/** Only what was proved for this very transaction is carried out. */
function settle<Result>({ bank, customer, text }: SignedInCall, purpose: string): Result {
  const verification = bank.verifications.find(text('tokenTransaction'), customer);
  // The token alone is not enough: the id must belong to the same verification.
  if (verification.id !== text('verificationId')) throw notYours();
  return bank.verifications.settle<Result>(purpose, verification, '', 'COMPLETE');
}

/**
 * The lists a phone can ask for by name. A name that is not here gives an empty list.
 */
const LISTS: Record<string, (bank: Bank, sale: Sale) => unknown> = {
  PENDING: waits,
  SUCCESS: (_, { isOpen }) => isOpen,
  OVERDUE: (bank, sale) => !isKept(bank, sale),
};

/**
 * The fee's fields are laid flat into the record, and `sale` is what remains. The times carry
 * their zone, and the picture is there only once the account is open.
 */
const record = (call: SignedInCall, { accountNo, product, type, fee, ...sale }: Sale) => ({
  accountNo,
  productType: product,
  accountType: type,
  ...fee,
  paymentStatus: sale.isPaid ? '1' : '0',
  paymentType: sale.paymentType,
  officerId: sale.officerId || undefined,
  createTime: at(sale.since),
  expireTime: at(sale.until),
  isFlexi: false,
  imageUrl: sale.isOpen ? keepsakeOf(call, product) : undefined,
});

const newcomersSale = (call: SignedInCall) => {
  const { bank, text } = call;
  // The bill number is the account number itself, as `quillaNtbRegister` hands it out.
  const sale = mine(call).find(({ accountNo }) => accountNo === text('billNumber'));
  // A sale that did not come from a newcomer's registration has no token. Testing for that first
  // keeps a missing token from matching a missing text.
  if (!sale?.token || sale.token !== text('tokenTransaction') || sale.isPaid || !waits(bank, sale)) throw notYours();
  return sale;
};

export const premiumNumberSalesAnswers = answers({
  quillaValidate: (call) => {
    mayJoin(call);
    return { isAllowed: true };
  },
  verifyOfficerId: ({ bank, text }) => {
    const officer = officerNamed(bank, text('officerId'));
    return officer && { officerId: officer.staffCode, fullName: officer.fullName, departmentsName: OFFICES[0].hubName };
  },
  quillaPrepair: prepare,
  quillaComplete: (call) => {
    // The result is the sale that `buy` returned when the payment was carried out.
    const { product } = settle<Sale>(call, ACCOUNT);
    return { imageUrl: keepsakeOf(call, product) };
  },
  quillaGenerateQR: (call) => {
    // Only the name changes: the amount of the code goes out as `standardTotalAmount`.
    const { amount, ...code } = settle<ReturnType<typeof codeFor>>(call, BY_CODE);
    return { ...code, standardTotalAmount: amount };
  },

  getListManagementAccount: (call) => {
    const belongs = LISTS[call.text('type')];
    return belongs
      ? mine(call)
          .filter((sale) => belongs(call.bank, sale))
          .map((sale) => record(call, sale))
      : [];
  },
  unHoldAccount: (call) => {
    const { bank, customer, text } = call;
    const sale = mine(call).find(({ accountNo }) => accountNo === text('accountNumber'));
    if (!sale || !waits(bank, sale) || sale.isPaid) throw notYours();
    // Collecting stops before the sale is dropped, so that nobody can pay for a number that has
    // been given up.
    if (sale.payAt) stopCollecting(bank, sale.payAt);
    drop(bank, customer, sale.accountNo);
  },

  quillaCheckHoldBeautyAccount: (call) => {
    const sale = mine(call).find((one) => waits(call.bank, one) && !one.isPaid);
    if (!sale) return { isHold: 'N' };
    // Taken out of the fee to go out under another name, `standardVATAmount`.
    const { standardVAT, ...fee } = sale.fee;
    return {
      isHold: 'Y',
      accountNo: sale.accountNo,
      productType: sale.product,
      ...fee,
      standardVATAmount: standardVAT,
      officerId: sale.officerId || undefined,
      hubName: sale.officerId ? OFFICES[0].hubName : undefined,
    };
  },
  quillaNtbRegister: (call) => {
    mayJoin(call);
    const sale = hold(call, call.text('productType'), 'QR');
    // Each registration replaces the token, so one handed out earlier no longer fits.
    sale.token = randomUUID();
    return { tokenTransaction: sale.token, billNumber: sale.accountNo };
  },
  quillaNtbGenerateQr: (call) => codeFor(call, newcomersSale(call)),

  /** Asked for again because the first answer was lost, it is the same account. */
  openBirthdayAccount: (call) => {
    const { bank, customer, body } = call;
    const wished = (body.accountInfo as Body | undefined)?.accountNo;
    // Only the same number is answered again. A different one goes through `hold`, which refuses a
    // second birthday account.
    let sale = mine(call).find(({ product, isOpen, accountNo }) => product === FREE && isOpen && accountNo === wished);
    if (!sale) {
      mayJoin(call);
      sale = hold(call, FREE, 'ACCT');
      // Called without a payer, so nothing is booked.
      open(bank, customer, sale);
    }
    return {
      acctNumber: sale.accountNo,
      fullName: customer.fullName,
      userName: customer.userName,
      openedDate: written(bank.clock.now(), 'DD/MM/YYYY HH:mm:ss'),
    };
  },
});
