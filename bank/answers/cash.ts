/*
 * Lets a customer draw cash at an ATM without a card, by a one-time code that holds the money
 * meanwhile. Making a code moves the amount from the account to a holding account of the bank; an
 * ATM, the customer or the clock then ends the code and moves the money on. Codes for a phone
 * number need a proof first, asked for and confirmed in two calls and spent by a third, while
 * codes for an ATM's QR code run through one prepared verification. Both kinds share one list per
 * bank, from which limits, records and ATM answers are worked out.
 */
import { createHash, randomInt, randomUUID } from 'node:crypto';
import type { Bank } from '../bank';
import { answers, books, notYours, openServices, refuse, type SignedInCall, type Words } from '../call';
import { DAY, dayOf, startOfDay, written } from '../clock';
import { stopSuspected } from '../fraudList';
import { available, NO_MONEY, shown, unitsOf } from '../ledger';
import type { Customer } from '../people';
import { stepsFor, usedProof } from '../verification';
import { benefitOf, vouchersFor } from '../vouchers';
import { notInUse } from './bills';
import { cardRecords } from './cards';
import { atmCode } from './qr';

/** In dong. */
const LIMITS = { least: 50_000, most: 5_000_000, day: 20_000_000, month: 100_000_000 };
/**
 * Amounts must be a multiple of this: 150,000 passes, 120,000 leaves a remainder of 20,000 and is
 * refused.
 */
const STEP = 50_000;
const MAX_TRIES = 3;

type CashCode = {
  /**
   * The serial number of the booking that set the money aside. A proof for showing the code again
   * is tied to it.
   */
  rrn: string;
  cif: string;
  /** What the phone gets in the code's place until it has earned the code. */
  seal: string;
  code: string;
  account: string;
  units: number;
  /** What the ATM asks for beside the code: a phone number, or the QR code that it has shown. */
  phone: string;
  byQr?: true;
  /**
   * '0' waits, '1' was paid out, '2' was refunded. A code leaves '0' through `end` and does not
   * come back.
   */
  status: '0' | '1' | '2';
  from: number;
  to: number;
  ended?: number;
  failures: number;
};
/**
 * Ended codes stay in the list: paid ones still count against the limits, and customers see them
 * among their records.
 */
const codes = books(() => [] as CashCode[]);
const codesOf = (bank: Bank, { cif }: Customer) => codes(bank).filter((one) => one.cif === cif);

/** What was proved on each phone, and whether that has been honoured, which happens once. */
const proofs = books(() => new Map<string, 'fresh' | 'used'>());
const PURPOSE = 'cash-code';
/**
 * From a verification's token to the `tranSn` that the phone named with it, kept until the proof
 * arrives and needs its subject.
 */
const asked = books(() => new Map<string, string>());
/**
 * The phone is part of the name, so a proof given on one phone does not serve an order from
 * another.
 */
const proofOf = ({ customer, session }: SignedInCall, about: string) => [customer.cif, session.phone, about].join();

function spendProof(call: SignedInCall, about: string) {
  const name = proofOf(call, about);
  const proof = proofs(call.bank).get(name);
  if (!proof)
    throw refuse(400, ['Vui lòng xác thực giao dịch trước', 'Please confirm this transaction first'], 'CC-001');
  if (proof === 'used') throw usedProof();
  proofs(call.bank).set(name, 'used');
}

/**
 * For a new code the parts are account, amount and phone number. The phone sends the same hash as
 * `tranSn` beforehand, so an order with another amount or taker has another name and finds no
 * proof.
 */
const nameOf = (...parts: (string | number)[]) => createHash('sha256').update(parts.join('/')).digest('hex');

const HELD = 'cash-codes';

/** The money that a code holds goes to the customer's hand or back to the account, and the code is dead. */
function end(bank: Bank, one: CashCode, status: '1' | '2') {
  // The holding account gives up exactly what `hold` put there, whichever way the code ends, so
  // the two bookings cancel out on it.
  const { account, units } = one;
  const target = status === '1' ? bank.ledger.own('atm-cash') : account;
  const remark: Words =
    status === '1'
      ? ['Rut tien bang ma tai ATM', 'Cash by code at an ATM']
      : ['Hoan tien ma rut tien', 'Cash code refunded'];
  bank.ledger.book(
    [
      [bank.ledger.own(HELD), -units],
      [target, units],
    ],
    { remark, channel: 'ATM' },
  );
  // Changes the object that the list and the timer in `hold` share. That timer looks at the
  // status, so a code that is marked here is not refunded a second time.
  Object.assign(one, { status, ended: bank.clock.now() });
}

/**
 * Waiting and paid codes count by the time they were made; refunded ones free their amount again.
 * With 3,000,000 waiting and 2,000,000 refunded today, 17,000,000 of the day's 20,000,000 is left.
 */
const left = (bank: Bank, customer: Customer, limit: number, since: number) =>
  codesOf(bank, customer)
    .filter(({ status, from }) => status !== '2' && from >= since)
    .reduce((rest, { units }) => rest - units, limit);

function limitsOf({ bank, customer }: SignedInCall) {
  // The month starts from the same text: '2026-03-17' is cut to '2026-03-' and gets '01'.
  const today = written(bank.clock.now(), 'YYYY-MM-DD');
  return {
    minAmountPerTrans: LIMITS.least,
    maxAmountPerTrans: LIMITS.most,
    amountForDay: left(bank, customer, LIMITS.day, dayOf(today)),
    amountForMonth: left(bank, customer, LIMITS.month, dayOf(`${today.slice(0, 8)}01`)),
    isEkyc: Boolean(customer.isEkyc),
  };
}

/** What is left to withdraw; by the month only for customers whom the bank has not seen. */
function leftToWithdraw(call: SignedInCall) {
  if (call.customer.looksOnly)
    throw refuse(400, ['Tài khoản đăng nhập này chỉ có quyền xem thông tin', 'Your access is view-only'], 'CC-005');
  const { amountForDay, amountForMonth, isEkyc } = limitsOf(call);
  return isEkyc ? Math.min(amountForDay, amountForMonth) : amountForDay;
}

const NOT_POSSIBLE: Words = ['Số tiền không hợp lệ', 'This amount cannot be withdrawn by code'];

function create(call: SignedInCall) {
  const { bank, customer, text } = call;
  const account = bank.payingAccountOf(customer, text('account'));
  const units = unitsOf(text('amount'));
  const phone = text('phone');
  // Worked out before the proof is spent, so view-only access is turned away with its proof
  // untouched.
  const most = Math.min(LIMITS.most, leftToWithdraw(call));
  spendProof(call, nameOf(account.no, units, phone));
  const fits = units >= LIMITS.least && units <= most && units % STEP === 0;
  if (!fits || account.currency !== 'VND' || !/^0\d{9,10}$/.test(phone)) throw refuse(400, NOT_POSSIBLE, 'CC-002');
  // The code is for whoever has that phone.
  const taker = [...bank.customers.values()].find(({ mobile }) => mobile === phone);
  // The customer's own number skips this check. A number that belongs to no customer is passed on
  // as undefined.
  if (taker !== customer) stopSuspected(taker?.reported);
  // Cash is not paid out of agreed credit.
  if (account.balance < units) throw refuse(400, NO_MONEY, 'LG-003');
  const one = hold(call, { account: account.no, units, phone }, DAY);
  // The record shows the seal while the code waits, so the code itself goes out separately in
  // `msgData`.
  return { ...recordOf(one), phone, msgData: { cashCode: one.code } };
}

/** Sets the money aside until an ATM pays it out; what nobody has fetched in time goes back. */
function hold(
  { bank, customer }: SignedInCall,
  order: Pick<CashCode, 'account' | 'units' | 'phone' | 'byQr'>,
  life: number,
) {
  const now = bank.clock.now();
  // Booked before the code exists: if the ledger throws, no code is left behind without money
  // under it.
  const booking = bank.ledger.book(
    [
      [order.account, -order.units],
      [bank.ledger.own(HELD), order.units],
    ],
    {
      remark: order.byQr
        ? ['Rut tien bang ma QR', 'Cash by QR code']
        : ['Tao ma rut tien khong can the', 'Cash code created'],
    },
  );
  // The upper bound of `randomInt` is exclusive, so eight digits are enough; 4711 becomes
  // '00004711'.
  const one: CashCode = {
    ...order,
    rrn: booking.sn,
    cif: customer.cif,
    seal: randomUUID(),
    code: String(randomInt(0, 100_000_000)).padStart(8, '0'),
    status: '0',
    from: now,
    to: now + life,
    failures: 0,
  };
  codes(bank).push(one);
  // The status is read when the timer fires, not when it is set, so a code that was paid out or
  // cancelled by then is left alone.
  bank.later(one.to, () => one.status === '0' && end(bank, one, '2'));
  return one;
}

const QR = { fee: 3_300, most: 2_000_000, night: 5_000_000, card: 10_000_000, life: 15 * 60_000 };
const BY_QR = 'cash-qr';
/** The line of cards that ATMs pay out from without the card itself. */
const CASH_CARD = 'CARD_DUVA_VCCS';

/** What one of the customer's cards without plastic may still pay out, by the card system's own names. */
function usagesOf({ bank, customer }: SignedInCall) {
  const now = bank.clock.now();
  const today = startOfDay(now);
  // One sum serves all three usages: the amounts of the customer's QR codes made since midnight,
  // without the refunded ones.
  const used = codesOf(bank, customer)
    .filter(({ byQr, status, from }) => byQr && status !== '2' && from >= today)
    .reduce((sum, { units }) => sum + units, 0);
  const usage = (usageCode: string, limMaxAmount: number) => ({
    usageCode,
    currentStatus: 'Active',
    limMaxAmount,
    currentAmount: used,
  });
  // `orderByQr` takes these apart by position, so their order must stay: night, newcomer,
  // everybody.
  return [
    usage('USG_DUVA_ATM_BY_HOUR_00_04', QR.night),
    usage('USG_LOCAL_NON_KYC_VIRTUAL', QR.night),
    usage('USG_LOCAL_VIRTUAL', QR.card),
  ];
}

const cashCardOf = (call: SignedInCall, name: string) => {
  const card = call.customer.cards.find(({ cardId, contractNumber }) => [cardId, contractNumber].includes(name));
  // A name that matches no card fails here too, as undefined is not the product code. Unknown,
  // plastic and other cards get the same answer.
  if (card?.productCode !== CASH_CARD || card.type !== 'virtual') throw notYours();
  if (card.status !== 'ACTIVE') throw notInUse();
  return card;
};

/** What an order needs is looked at when it is prepared and again when it is carried out: much may happen in between. */
function orderByQr(call: SignedInCall) {
  const { bank, customer, text } = call;
  const card = cashCardOf(call, text('cardNumber'));
  const account = bank.payingAccountOf(customer, text('acctNo'));
  const units = unitsOf(text('amount'));
  if (account.no !== card.rbsNumber || !atmCode(text('qrCode'))) throw notYours();
  // Compares two-digit text: '03' is night, '04' no longer is.
  const isNight = written(bank.clock.now(), 'HH') < '04';
  const [night, newcomer, everybody] = usagesOf(call).map((one) => one.limMaxAmount - one.currentAmount);
  // With 4,000,000 drawn by 02:00 the night limit leaves 1,000,000. After 04:00 a customer with
  // `isEkyc` still has 1,000,000 of 5,000,000, while others have 6,000,000 and are held to
  // 2,000,000 per order.
  const ofCard = Math.min((customer.isEkyc ? newcomer : everybody)!, isNight ? night! : QR.most);
  if (units < LIMITS.least || units % STEP || units > Math.min(QR.most, ofCard, leftToWithdraw(call)))
    throw refuse(400, NOT_POSSIBLE, 'CC-002');
  if (Number(text('feeAmount')) !== QR.fee)
    throw refuse(
      400,
      ['Phí đã thay đổi. Vui lòng thực hiện lại.', 'The fee has changed. Please start again.'],
      'CC-004',
    );
  // The fee comes on top: 500,000 in cash needs 503,300.
  if (available(account) < units + QR.fee) throw refuse(400, NO_MONEY, 'LG-003');
  const { spend } = benefitOf(bank, customer, text('voucherCode'), 'CASH_BY_QR', units);
  // Nothing has moved up to here. The caller decides whether the checked order is carried out or
  // dropped.
  return () => {
    // The QR text takes the place of the phone number, so the ATM finds this code by sending the
    // same text as `phone`.
    const { code } = hold(call, { account: account.no, units, phone: text('qrCode'), byQr: true }, QR.life);
    // The fee does not pass through the holding account, so a code that runs out returns the
    // amount without it.
    bank.ledger.book(
      [
        [account.no, -QR.fee],
        [bank.ledger.own('fees'), QR.fee],
      ],
      { remark: ['Phi rut tien bang ma QR', 'Fee for cash by QR code'] },
    );
    spend(account);
    return { pin: code };
  };
}

function prepareByQr(call: SignedInCall) {
  const { bank, customer, text } = call;
  // Run for its refusals alone; the function it returns is dropped.
  orderByQr(call);
  const steps = stepsFor(customer, unitsOf(text('amount')));
  // Works on the call that prepared the order, so completing it takes just the token and the
  // `otpInput`, and cannot alter amount or account.
  const verification = bank.verifications.prepare(customer, BY_QR, steps, () => orderByQr(call)());
  return { id: verification.id, ...bank.verifications.challenge(verification) };
}

const moment = (at?: number) => at && written(at, 'YYYY-MM-DD HH:mm:ss');

/**
 * The real code appears once the code has ended and no longer pays out. Until then `ngay` is
 * undefined.
 */
const recordOf = ({ rrn, units, status, seal, code, from, to, ended, phone, account }: CashCode) => ({
  rrn,
  amount: shown(units, 'VND'),
  cashCode: status === '0' ? seal : code,
  status,
  dateFrom: moment(from),
  dateTo: moment(to),
  ngay: moment(ended),
  target: phone,
  account,
});

function waitingCode({ bank, customer, text }: SignedInCall): CashCode {
  const one = codesOf(bank, customer).find(({ seal, status }) => seal === text('cashCode') && status === '0');
  if (!one) throw notYours();
  return one;
}

export const cashAnswers = answers({
  getAmountLimit: limitsOf,
  cbcGenerateToken: ({ bank, customer, text }) => {
    const verification = bank.verifications.prepare(customer, PURPOSE, stepsFor(customer));
    asked(bank).set(verification.token, text('tranSn'));
    return bank.verifications.challenge(verification);
  },
  cbcVerifyToken: (call) => {
    const { bank, customer, text } = call;
    const token = text('tokenTransaction');
    bank.verifications.settle(PURPOSE, bank.verifications.find(token, customer), text('otpInput'));
    // Confirming the same subject again turns 'used' back into 'fresh', which allows one more use.
    proofs(bank).set(proofOf(call, asked(bank).get(token) ?? ''), 'fresh');
    return {};
  },
  createCashByCode: create,
  getListCashByCode: ({ bank, customer }) =>
    codesOf(bank, customer)
      .filter(({ byQr }) => !byQr)
      .map(recordOf),
  decryptCode: (call) => {
    const { rrn, code } = waitingCode(call);
    // Spent after the code is found, so a wrong seal costs no proof. Showing the code again takes
    // a new one.
    spendProof(call, rrn);
    return code;
  },
  deleteCashCode: (call) => {
    end(call.bank, waitingCode(call), '2');
    return {};
  },

  getListCardByCif: cardRecords,
  getLimitAmount: (call) => ({
    ...limitsOf(call),
    currentDate: written(call.bank.clock.now(), 'DD/MM/YYYY HH:mm:ss.SSS'),
    isEkyc: Boolean(call.customer.isEkyc),
  }),
  getLimitCard: (call) => (cashCardOf(call, call.text('cardNumber')) ? usagesOf(call) : []),
  getListVoucher: (call) => {
    const content = vouchersFor(call, call.customer, 'CASH_BY_QR', false).map((voucher) => {
      const worth = voucher.discountValue.toLocaleString('en-US');
      return { ...voucher, title: call.say([`Hoàn ${worth} VND`, `${worth} VND back`]) };
    });
    return { data: { content } };
  },
  getFeeCashByQR: (call) => (cashCardOf(call, call.text('cardId')) ? { fee: QR.fee } : {}),
  prepareTransaction: prepareByQr,
  completeTransaction: ({ bank, customer, text }) =>
    bank.verifications.settle(BY_QR, bank.verifications.find(text('tokenTransaction'), customer), text('otpInput')),
});

const NO_CASH: Words = ['Mã rút tiền hoặc số điện thoại không đúng', 'The code or the phone number is incorrect'];

export const cashOpenServices = openServices({
  /** What the bank's ATMs ask before they pay out. Wrong codes use up those that wait for this phone. */
  'POST atm/cash-code': ({ bank, text }) => {
    // A fresh array, so codes can be ended while it is walked through.
    const waiting = codes(bank).filter(({ phone, status }) => phone === text('phone') && status === '0');
    const found = waiting.find(({ code, units }) => code === text('code') && units === unitsOf(text('amount')));
    if (found) {
      end(bank, found, '1');
      return { amount: shown(found.units, 'VND') };
    }
    // A wrong amount counts like a wrong code. With two codes waiting for one phone, three misses
    // end and refund both.
    for (const one of waiting) if (++one.failures >= MAX_TRIES) end(bank, one, '2');
    throw refuse(400, NO_CASH, 'CC-003');
  },
});
