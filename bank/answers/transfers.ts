/*
 * Takes transfers from the request to the receipt and keeps the receivers that customers save.
 * `prepare` reads the request into an `Order`, checks it and registers a closure; `complete` hands
 * in the proof, and the closure then either moves the money through `carryOut` or stores a
 * schedule. Time passes between the two, so `carryOut` repeats the checks on receivers, balance
 * and limits. Prepared transfers are kept by token, and the receipt, the list of recent receivers
 * and the saving of a receiver all draw on them. `prepareProved` and `prepareTransfer` put the
 * same proof step around other payments.
 */
import { createHash, randomUUID } from 'node:crypto';
import { plainText } from '../../app/core/utils/plainText';
import type { Bank } from '../bank';
import {
  answers,
  type Body,
  books,
  notYours,
  type Reader,
  Reply,
  refuse,
  type SignedInCall,
  type Words,
} from '../call';
import { DAY, written } from '../clock';
import { REPORTED, type Report, reportElsewhere, stopSuspected } from '../fraudList';
import { type Account, available, type Booking, NO_MONEY, type Party, shown, unitsOf } from '../ledger';
import {
  BANKS,
  bankAt,
  bankNameFor,
  bankOfCard,
  branchesOf,
  branchNamed,
  holderAt,
  type OtherBank,
} from '../otherBanks';
import { payableAt } from '../payableNumbers';
import type { Customer } from '../people';
import { keepSchedule, plannedFor, readSchedule, type Schedule } from '../schedules';
import { securitiesAccountAt } from '../securitiesCompanies';
import { settings } from '../settings';
import { type StepType, stepsFor } from '../verification';
import { benefitOf } from '../vouchers';
import { checkLimits, checkSingle, countSpending, stepsForTransfer } from './limits';
import { accountBehind } from './virtualAccounts';

/** "N" within the bank, "A" fast by account, "C" fast by card, "Y" normal with bank and branch. */
type Kind = 'N' | 'A' | 'C' | 'Y';
/** Which vouchers are good for it. */
const VOUCHERS_OF: Partial<Record<Kind, string>> = { N: 'IMT', A: 'CK247' };
/**
 * In dong, and paid on top of the amount: 1,000,000 sent by card takes 1,003,300 from the account.
 * `readOrder` looks the kind up in these keys, so a new kind needs an entry here.
 */
export const FEES: Record<Kind, number> = { N: 0, A: 0, C: 3_300, Y: 5_500 };

/** Codes by SMS cover no more than this, in dong. */
const SMS_COVERS = 50_000_000;

const TOO_MUCH_FOR_SMS: Words = [
  'Số tiền này cần được xác thực bằng Soft Token hoặc sinh trắc học',
  'This amount has to be confirmed with Soft Token or biometrics',
];

/**
 * Prepares what moves money: with the proofs that the amount wants. The phone tells whoever cannot give them what is
 * missing; a completion without them is refused whatever the phone says.
 */
export function prepareProved(
  { bank, customer }: SignedInCall,
  purpose: string,
  units: number,
  perform: () => unknown,
  steps: StepType[] = stepsFor(customer, units),
) {
  // The limit itself is still covered: 50,000,000 passes with SMS, 50,000,001 does not.
  const invalidAuthMethod = steps.includes('SMS') && units > SMS_COVERS;
  // The refusal sits inside the closure, so preparing still succeeds and the phone receives the
  // flag that explains what is missing.
  const verification = bank.verifications.prepare(customer, purpose, steps, () => {
    if (invalidAuthMethod) throw refuse(400, TOO_MUCH_FOR_SMS, 'TR-013');
    return perform();
  });
  // Without any steps, as for a transfer to an own account, `authType` is "B" too.
  return {
    ...bank.verifications.prepared(verification),
    isFaceNotRegistered: steps.includes('FACE_AUTHEN') && !customer.faceRegistered,
    invalidAuthMethod,
    // One proof moves the money ("B"), or only the last of several does ("D").
    authType: steps.length > 1 ? 'D' : 'B',
  };
}

const MORE_SENT: Words = [
  'Quý khách đã chuyển thêm tiền trong ngày, nên giao dịch này cần được xác thực khuôn mặt. Vui lòng thực hiện lại.',
  'You have sent more money since you began, so this transfer needs a face check. Please make it again.',
];

/** Transfers that were prepared side by side are no way around the face either: the last one has to be made anew. */
export function prepareTransfer(
  call: SignedInCall,
  purpose: string,
  { units, isOwn }: Pick<Order, 'units' | 'isOwn'>,
  perform: () => unknown,
  schedule?: Schedule,
) {
  // A function because it is asked twice: now, and again just before the money moves. Transfers
  // between own accounts need no steps.
  const wanted = () => (isOwn ? [] : stepsForTransfer(call, units, schedule));
  const steps = wanted();
  const move = () => {
    // Compares the number of steps. If one was enough at first and two are wanted now, the
    // transfer is refused before `perform` runs and nothing has moved.
    if (wanted().length > steps.length) throw refuse(400, MORE_SENT, 'TR-023');
    return perform();
  };
  // The steps are passed on explicitly; otherwise `prepareProved` would work them out from the
  // amount alone.
  return prepareProved(call, purpose, units, move, steps);
}

/**
 * Missing values count as empty text rather than as "undefined" or "null", while 0 and false keep
 * their text.
 */
const asText = (value: unknown) => (value === undefined || value === null ? '' : String(value));

/** The checksum over everything the app sent, except what travels with every request. */
export function checkSum({ cs, ...body }: Body) {
  // The values are joined in the order of their sorted keys, without separators: { b: 2, a: 'x' }
  // gives "x2". `cs` is taken out before, as it cannot cover itself.
  const joined = Object.keys(body)
    .sort()
    .map((key) => asText(body[key]))
    .join('');
  const expected = createHash('sha256')
    .update(joined + settings.checksumSalt)
    .digest('hex');
  // The expected value is lower-case hex and compared exactly. A request without `cs` fails here
  // as well.
  if (cs !== expected) throw refuse(400, ['Yêu cầu không hợp lệ', 'The request is not valid'], 'TR-001');
}

/** The payment account of this bank that a number names, and whose it is. */
export function receiverAt(bank: Bank, no: string): { account: Account; holder: Customer } {
  // Real account numbers come first; only a number the ledger does not know is tried as a virtual
  // one.
  const account = bank.ledger.find(no) ?? accountBehind(bank, no);
  // An account without an owner has no holder and is refused below as if it did not exist.
  const holder = account?.owner && bank.customers.get(account.owner);
  const isOpen = account && account.status !== 'CLOS' && /CA|SA/.test(account.kind);
  // A number that is unknown, closed or of another kind of account gets the same answer.
  if (!account || !holder || !isOpen)
    throw refuse(400, ['Tài khoản thụ hưởng không tồn tại', 'There is no account with this number'], 'TR-002');
  if (account.currency !== 'VND')
    throw refuse(400, ['Tài khoản này không nhận tiền VND', 'This account does not take VND'], 'TR-002');
  return { account, holder };
}

/**
 * Only what the callers use, so that a payable without a full customer record fits as well.
 */
type Payee = { account: Account; holder: Pick<Customer, 'fullName' | 'reported'> };
/** Who gets the money for a number: a customer, or the bank for something that waits to be paid. */
const payeeAt = (bank: Bank, no: string): Payee => payableAt(bank, no) ?? receiverAt(bank, no);

/**
 * Securities accounts are tried first, as in `readOrder`, so the name shown belongs to the
 * receiver who would be paid.
 */
const holderHere = (bank: Bank, no: string) => securitiesAccountAt(no)?.name ?? payeeAt(bank, no).holder.fullName;

/**
 * Monday to Friday, from 08:00 up to but not including 16:30, in a zone seven hours ahead of UTC.
 */
export const isWorkingTime = (at: number) => {
  // Shifts the time by seven hours and then reads it with the UTC getters, so the server's own
  // time zone has no influence. 01:00 UTC on a Monday becomes 08:00 and counts as working time.
  const there = new Date(at + 7 * 3_600_000);
  const minutes = there.getUTCHours() * 60 + there.getUTCMinutes();
  // Sunday is 0 and Saturday is 6, so the remainder by 6 is zero on exactly these two days.
  return there.getUTCDay() % 6 !== 0 && minutes >= 8 * 60 && minutes < 16 * 60 + 30;
};
/**
 * Starts from tomorrow even if today is still a working day. From a Friday it steps over Saturday
 * and Sunday and gives Monday.
 */
const nextWorkingDay = (at: number) => {
  let day = at + DAY;
  while (new Date(day + 7 * 3_600_000).getUTCDay() % 6 === 0) day += DAY;
  return written(day, 'DD/MM/YYYY');
};

/**
 * `units` leaves out the fee, which follows from `kind`. A `to.bank` sends the money to the bank's
 * account for other banks; without it `to.no` is looked up here. `isOwn` frees the order from
 * limits, spending counts and proof steps.
 */
export type Order = { kind: Kind; from: Account; to: Party; units: number; remark: string; isOwn: boolean };

/** Where the money goes in our own books; refuses a receiver whose account cannot take it any more. */
const targetOf = (bank: Bank, { to }: Order) => (to.bank ? bank.ledger.own('banks') : payeeAt(bank, to.no).account.no);

/**
 * For another bank the report hangs on the number, here on the holder.
 */
const reportOn = (bank: Bank, { to }: Order) =>
  to.bank ? reportElsewhere(to.no) : payeeAt(bank, to.no).holder.reported;

/** What an order's prepare answer says of receivers whom others have reported. In a list they are named. */
export function warningAbout({ bank, say }: SignedInCall, orders: Order[]) {
  const named = (code: Report) => orders.filter((order) => reportOn(bank, order) === code).map(({ to }) => to.name);
  // BLOCK is looked for first and wins. If a list holds one receiver of each sort, only the
  // blocked one is named.
  const warningCode = (['BLOCK', 'WARNING'] as const).find((code) => named(code).length);
  // An empty object, so that callers can spread the result without a check.
  if (!warningCode) return {};
  const warning = say(REPORTED[warningCode]);
  return {
    warningCode,
    warningMessage: orders.length > 1 ? `${named(warningCode).join(', ')}: ${warning}` : warning,
  };
}

/**
 * Meant for the moment of confirming, when an order is carried out or scheduled. While preparing,
 * `warningAbout` only tells the customer.
 */
export function checkReceivers(bank: Bank, orders: Order[]) {
  for (const order of orders) stopSuspected(reportOn(bank, order));
}

/**
 * The amount gets commas in both languages: 3300 reads "3,300 VND".
 */
const noMoneyFor = (fees: number): Words => {
  const fee = `${fees.toLocaleString('en-US')} VND`;
  return [
    `Số dư khả dụng không đủ cho số tiền chuyển và phí ${fee}`,
    `The available balance does not cover the amount and the fee of ${fee}`,
  ];
};

const total = (orders: Order[]) => orders.reduce((sum, { units }) => sum + units, 0);

/** All receivers have to be there, and together the orders fit into the account and the customer's limits. */
export function checkOrders(bank: Bank, customer: Customer, from: Account, orders: Order[]) {
  // Called for its refusals alone: a receiver who cannot be paid throws here, before balance and
  // limits are looked at.
  for (const order of orders) targetOf(bank, order);
  const fees = orders.reduce((sum, { kind }) => sum + FEES[kind], 0);
  // Amounts and fees of all orders count together: two card transfers of 1,000,000 need 2,006,600.
  // A balance of exactly that sum is enough. The message mentions a fee only if there is one.
  if (available(from) < total(orders) + fees) throw refuse(400, fees ? noMoneyFor(fees) : NO_MONEY, 'LG-003');
  // Transfers between the customer's own accounts do not count towards the limits.
  checkLimits(
    bank,
    customer,
    orders.filter(({ isOwn }) => !isOwn),
  );
}

/** Whoever writes nothing still finds the transfer in the history. */
const unsaid = ({ fullName }: Customer): Words => {
  const name = plainText.clean_vietnamese(fullName);
  return [`${name} chuyen tien`, `${name} transfers money`];
};

/** Moves the money. Everything is checked again: the customer may have spent it since. */
export function carryOut(bank: Bank, customer: Customer, order: Order): Booking {
  checkReceivers(bank, [order]);
  checkOrders(bank, customer, order.from, [order]);
  const { from, to, units, kind, remark, isOwn } = order;
  const fee = FEES[kind];
  // The legs add up to zero. For 1,000,000 by card they are -1,003,300, 1,000,000 and 3,300; for a
  // free kind the last one is 0.
  const booking = bank.ledger.book(
    [
      [from.no, -units - fee],
      [targetOf(bank, order), units],
      [bank.ledger.own('fees'), fee],
    ],
    {
      remark: remark || unsaid(customer),
      service: to.bank ? 'Y' : 'N',
      from: { no: from.no, name: customer.fullName },
      to,
    },
  );
  // Counted after the booking, so a transfer that was refused uses up none of the limits.
  if (!isOwn) countSpending(bank, customer, order);
  return booking;
}

/**
 * Turns the text fields of a request into an `Order`, or throws. It moves and stores nothing, so
 * it can run before any other check.
 */
export function readOrder(call: SignedInCall): Order {
  const { bank, customer, text } = call;
  const kind = text('type') as Kind;
  if (!(kind in FEES))
    throw refuse(400, ['Loại giao dịch không hợp lệ', 'This kind of transfer is not valid'], 'TR-007');
  const from = bank.payingAccountOf(customer, text('fromAcc'));
  if (from.currency !== 'VND')
    throw refuse(400, ['Vui lòng chọn tài khoản VND', 'Please choose a VND account'], 'TR-008');
  const units = unitsOf(text('amount'));
  // Cut to 150 characters. An empty remark stays empty here; `carryOut` fills in a sentence when
  // it books.
  const remark = text('purpose').slice(0, 150);
  const no = text('toBenefitAcc');
  // Only a transfer within the bank can name a securities account; for the other kinds this is
  // false.
  const securities = kind === 'N' && securitiesAccountAt(no);
  if (securities) return { kind, from, to: securities, units, remark, isOwn: false };
  if (kind === 'N') {
    const { account, holder } = payeeAt(bank, no);
    // Compares the account objects, not the number that was typed. This relies on the ledger
    // handing out the same object each time.
    if (account === from)
      throw refuse(
        400,
        ['Tài khoản nhận phải khác tài khoản chuyển', 'Please choose another account to receive'],
        'TR-003',
      );
    // Keeps the number as it was typed; `targetOf` finds the account behind it again when the
    // money moves.
    return { kind, from, to: { no, name: holder.fullName }, units, remark, isOwn: holder === customer };
  }
  const other = bankAt(text('toBenefitBankId'));
  const { bankNo, bankName } = other;
  // The two fast kinds need a bank that takes them now. A normal transfer goes on without this.
  if (kind !== 'Y') checkFast(call, other);
  // A normal transfer needs a number, a name that is not just spaces, and a branch known for this
  // bank.
  if (kind === 'Y' && !(no && text('toBenefitName').trim() && branchNamed(bankNo, text('toBenefitBranchId'))))
    throw unnamed();
  // For a normal transfer the customer names the receiver; the other bank compares.
  const name = kind === 'Y' ? text('toBenefitName') : holderAt(bankNo, no);
  return { kind, from, to: { no, name, bank: bankName }, units, remark, isOwn: false };
}

/**
 * Returns the error instead of throwing it, so callers write `throw unnamed()`. That way the
 * compiler knows that the code after it is not reached.
 */
const unnamed = () =>
  refuse(
    400,
    [
      'Vui lòng nhập số tài khoản, tên và chi nhánh của người thụ hưởng',
      "Please give the beneficiary's account, name and branch",
    ],
    'TR-012',
  );

const receivingBank = (reader: Reader, { bankNo, bankName }: OtherBank) => ({
  beneficiaryBankId: bankNo,
  beneficiaryBankName: bankNameFor(reader, bankName),
});

/**
 * Passes silently when the bank takes fast transfers. Otherwise the error carries the bank and the
 * working times, so the phone can offer a normal transfer instead.
 */
function checkFast(call: SignedInCall, other: OtherBank) {
  if (other.fast) return;
  const now = call.bank.clock.now();
  throw refuse(
    400,
    [
      'Ngân hàng thụ hưởng tạm ngừng nhận chuyển nhanh 24/7. Quý khách có thể chuyển thường.',
      'This bank does not take fast transfers at the moment. You can make a standard transfer.',
    ],
    'TR-009',
    {
      bankInactive: true,
      isWorkingTime: isWorkingTime(now),
      nextWorkingDay: nextWorkingDay(now),
      // A payment code gives its own number for the bank: from that the phone cannot tell which one it is.
      ...receivingBank(call, other),
    },
  );
}

/**
 * Filled in over time: `place` once the transfer is prepared, `isPaid` and `userVoucher` only
 * after the money has moved.
 */
type Known = { cif: string; order: Order; place: Place; isPaid?: boolean; userVoucher?: boolean };

/** Transfers by their token: what the receipt and "save beneficiary" refer to. */
const prepared = books(() => new Map<string, Known>());

/** Lets the customer save the receiver of a transfer that has a form of its own. */
export const rememberReceiver = (bank: Bank, token: string, { cif }: Customer, order: Order) =>
  prepared(bank).set(token, { cif, order, place: {} });

function prepare(call: SignedInCall) {
  const { bank, customer, text, body, say } = call;
  // Comes before any field is read, so a request whose checksum does not fit gets no further
  // answer.
  checkSum(body);
  const order = readOrder(call);
  const { kind, from, to, units, remark, isOwn } = order;
  const now = bank.clock.now();
  const schedule = readSchedule(call);
  // A scheduled transfer is not measured against today's balance, as the money leaves later. Only
  // the check on the single transfer applies, and not between own accounts.
  if (!schedule) checkOrders(bank, customer, from, [order]);
  else if (!isOwn) checkSingle(bank, customer, order);

  // Created before the closures because `pay` sets its flags on this very object, the one that is
  // stored under the token further down.
  const known: Known = { cif: customer.cif, order, place: {} };
  // Vouchers are for payment codes that are paid at once.
  const code = schedule ? '' : text('voucherCode');
  // Called once now, where the result is dropped and only a refusal counts, and again in `pay`,
  // where `spend` is used.
  const benefit = () => benefitOf(bank, customer, code, VOUCHERS_OF[kind] ?? '', units);
  benefit();
  const pay = () => {
    // Worked out again: the voucher may have been used in the meantime.
    const { spend } = benefit();
    // The voucher is spent after the transfer, so a refusal in `carryOut` leaves it unused.
    const booking = carryOut(bank, customer, order);
    spend(from);
    known.isPaid = true;
    known.userVoucher = Boolean(code);
    return booking;
  };
  // Runs when the proof is complete. The receiver is checked here for scheduled transfers too,
  // since `carryOut` would do so only on the day itself.
  const perform = () => {
    checkReceivers(bank, [order]);
    return schedule
      ? keepSchedule(bank, customer, { hisType: 'H', from: from.no, to, units, isOwn, ...schedule }, pay)
      : pay();
  };
  const proved = prepareTransfer(call, 'transfer', order, perform, schedule);
  const branch = kind === 'Y' ? branchNamed(text('toBenefitBankId'), text('toBenefitBranchId')) : undefined;
  known.place = {
    beneficiaryBankId: to.bank && text('toBenefitBankId'),
    beneficiaryBranchNo: branch?.bankOrgNo,
    beneficiaryBranchName: branch?.bankOrgName,
  };
  // Has to wait for `prepareTransfer`, which supplies the token.
  prepared(bank).set(proved.tokenTransaction, known);
  // The balance shown is the one before the transfer; neither amount nor fee has been taken off.
  return {
    ...proved,
    fee: FEES[kind],
    availableBalance: shown(available(from), from.currency),
    lblAmount: shown(units, from.currency),
    lblFromAcc: from.no,
    lblBenefitAcc: to.no,
    lblBenefitName: to.name,
    lblBenefitBankName: bankNameFor(call, to.bank),
    lblBenefitBranchName: text('toBenefitBranchName') || undefined,
    lblRemark: remark,
    lblScheduleFromTime: say(plannedFor(now, schedule)),
    ...warningAbout(call, [order]),
    ...(kind === 'Y' && !schedule ? { isWorkingTime: isWorkingTime(now), nextWorkingDay: nextWorkingDay(now) } : {}),
  };
}

type Scheduled = ReturnType<typeof keepSchedule>;
/**
 * Tells the two outcomes apart by `sn`, so what `keepSchedule` returns must not have a field of
 * that name.
 */
const isBooking = (result: Booking | Scheduled): result is Booking => 'sn' in result;

function complete({ bank, customer, text, say, body }: SignedInCall) {
  const token = text('tokenTransaction');
  const verification = bank.verifications.find(token, customer);
  // May be undefined, hence the optional access further down.
  const known = prepared(bank).get(token);
  const order = known?.order;
  // A fast transfer by account sends a checksum again with its completion; the other kinds send
  // none that is checked.
  if (order?.kind === 'A') checkSum(body);
  const outcome = bank.verifications.complete<Booking | Scheduled>(
    'transfer',
    verification,
    text('authStr'),
    text('type'),
  );
  // Of several proofs one is still to come. The state goes back to the phone and no money has
  // moved.
  if (!outcome.completed) return new Reply({ status: 202, data: outcome });
  const { result, ...state } = outcome;
  // The schedule is stored but nothing is booked, so there is no `coreSn` to return.
  if (!isBooking(result))
    return new Reply({
      status: 202,
      message: say(['Đặt lịch chuyển tiền thành công', 'Your transfer was scheduled successfully']),
      data: { ...state, transferTime: written(bank.clock.now(), 'HH:mm DD-MM-YYYY') },
    });
  // Judged by the time of the booking. A normal transfer made on a Saturday is already booked, yet
  // the customer reads that it is being processed.
  const waits = order?.kind === 'Y' && !isWorkingTime(result.at);
  return new Reply({
    status: 202,
    message: say(
      waits
        ? ['Giao dịch đang được xử lý', 'Your transfer is being processed']
        : ['Giao dịch thành công', 'Your transfer was successful'],
    ),
    data: {
      ...state,
      coreSn: result.sn,
      transferTime: written(result.at, 'HH:mm DD-MM-YYYY'),
      userVoucher: known?.userVoucher,
    },
  });
}

/**
 * "S" covers both fast kinds; a card is then marked by "cardType" in the address field. In `type`,
 * "O" is an own account, "N" a saved receiver and "H" one from a recent transfer.
 */
type Beneficiary = {
  benefId: string;
  transType: 'N' | 'S' | 'Y';
  beneficiaryAccountNo: string;
  beneficiaryName: string;
  beneficiaryAlias: string;
  beneficiaryBankId?: string;
  beneficiaryBankName?: string;
  beneficiaryBranchNo?: string;
  beneficiaryBranchName?: string;
  beneficiaryBankAddress?: string;
  isInterBank: 'Y' | 'N';
  type: 'O' | 'T' | 'N' | 'H';
};
type Place = Pick<Beneficiary, 'beneficiaryBankId' | 'beneficiaryBranchNo' | 'beneficiaryBranchName'>;
const saved = books(() => new Map<string, Beneficiary[]>());
/**
 * Receivers that were validated but not saved yet, by token. The `cif` keeps them tied to the
 * customer who asked.
 */
const checked = books(() => new Map<string, Beneficiary & { cif: string }>());

/**
 * Replaces instead of adding twice: an entry with the same id goes, and so does one with the same
 * kind and number. The new one moves to the end of the list.
 */
const save = (bank: Bank, { cif }: Customer, one: Beneficiary) => {
  const others = (saved(bank).get(cif) ?? []).filter(
    (old) =>
      old.benefId !== one.benefId &&
      !(old.transType === one.transType && old.beneficiaryAccountNo === one.beneficiaryAccountNo),
  );
  saved(bank).set(cif, [...others, one]);
};

const beneficiaryOf = (
  { kind, to }: Order,
  place: Place,
): Omit<Beneficiary, 'type' | 'benefId' | 'beneficiaryAlias'> => ({
  transType: kind === 'N' || kind === 'Y' ? kind : 'S',
  beneficiaryAccountNo: to.no,
  beneficiaryName: to.name,
  ...place,
  beneficiaryBankName: to.bank,
  beneficiaryBankAddress: kind === 'C' ? 'cardType' : undefined,
  isInterBank: kind === 'N' ? 'N' : 'Y',
});

function beneficiaries(call: SignedInCall) {
  const { bank, customer, text } = call;
  const transType = text('transType');
  const named = <One extends { beneficiaryBankName?: string }>(one: One) => ({
    ...one,
    beneficiaryBankName: bankNameFor(call, one.beneficiaryBankName),
  });
  const mine = (saved(bank).get(customer.cif) ?? []).filter((one) => one.transType === transType).map(named);
  // With type "Y" only the saved receivers are wanted, without own accounts and recent transfers.
  if (text('type') === 'Y') return mine;
  const own = bank.ledger
    .ownedBy(customer.cif)
    .filter(({ kind, currency }) => transType === 'N' && (kind === 'CA' || kind === 'SA') && currency === 'VND')
    .map(({ no, alias }) => ({
      beneficiaryAccountNo: no,
      beneficiaryName: customer.fullName,
      beneficiaryAlias: alias,
      type: 'O',
    }));
  // Numbers already in the list. Recent receivers are added to it as they are taken, so each
  // number appears once among them.
  const known = new Set([...own, ...mine].map((one) => one.beneficiaryAccountNo));
  // Only transfers that were paid count. `known.add` returns the set, which is truthy, so one
  // condition both keeps the entry and notes its number. Of several transfers to a number the
  // earliest prepared one is kept.
  const recent = [...prepared(bank).values()]
    .filter(({ cif, isPaid }) => cif === customer.cif && isPaid)
    .map(({ order, place }) => beneficiaryOf(order, place))
    .filter(
      (one) =>
        one.transType === transType && !known.has(one.beneficiaryAccountNo) && known.add(one.beneficiaryAccountNo),
    )
    .map((one) => ({ ...named(one), beneficiaryAlias: one.beneficiaryName, type: 'H' }));
  return [...own, ...mine, ...recent];
}

const listOfBanks = (call: SignedInCall) =>
  BANKS.map(({ bankNo, bankName }) => ({ bankNo, bankName: bankNameFor(call, bankName) }));

export const transfersAnswers = answers({
  accountGetBenefitName: ({ bank, text }) => ({ name: holderHere(bank, text('toBenefitAcc')) }),
  accountGetBenefitSML: (call) => {
    const { text } = call;
    const isCard = text('type') === 'cardType';
    // A card number leads to its bank by itself; an account number needs the bank's code beside
    // it.
    const other = isCard ? bankOfCard(text('beneficiaryAccount')) : bankAt(text('bankCode'));
    checkFast(call, other);
    return {
      beneficiaryName: holderAt(other.bankNo, text('beneficiaryAccount')),
      ...receivingBank(call, other),
    };
  },
  bankGetListBank: listOfBanks,
  bankGetListBankSML: listOfBanks,
  bankGetListBankBranch: ({ text }) => branchesOf(text('bankNo')),
  // Adds the first branch in the list. Without branches nothing is spread and only the bank is
  // returned.
  bankGetDefaultBankBranch: ({ text, english }) => {
    const { bankNo, bankName } = bankAt(text('bankNo'));
    return { bankNo, bankName: bankNameFor({ english }, bankName), ...branchesOf(bankNo)?.[0] };
  },

  transferPrepare: prepare,
  sendOTPOnly: ({ bank, customer, text }) =>
    bank.verifications.challenge(bank.verifications.find(text('tokenTransaction'), customer)),
  transferVerify: complete,
  transferVerifySML: complete,
  transferSendMail: ({ text }) => {
    if (/^\S+@\S+\.\S+$/.test(text('email'))) return {};
    throw refuse(400, ['Địa chỉ email không hợp lệ', 'The email address is not valid'], 'TR-011');
  },

  getBeneficiary: beneficiaries,
  transferAddAlias: ({ bank, customer, text }) => {
    const done = prepared(bank).get(text('tokenTransaction'));
    // An unknown token gives undefined here and is refused like the token of another customer, so
    // `done` exists from here on.
    if (done?.cif !== customer.cif) throw notYours();
    const benefId = randomUUID();
    save(bank, customer, {
      ...beneficiaryOf(done.order, done.place),
      benefId,
      beneficiaryAlias: text('alias'),
      type: 'N',
    });
    return { benefId };
  },
  // First of two steps: checks the receiver, finds the name and stores the result under a token.
  // Nothing is saved until `beneficiaryInsertUpdateBeneficiary` sends that token.
  beneficiaryValidateBeneficiary: ({ bank, customer, text }) => {
    const transType = text('transType');
    const no = text('accNo');
    if (!no)
      throw refuse(400, ['Vui lòng nhập số của người thụ hưởng', "Please enter the beneficiary's number"], 'TR-012');
    // Within the bank there is no other bank; a card number names its own; everything else needs
    // `bankNo`.
    const other = transType === 'N' ? undefined : transType === 'C' ? bankOfCard(no) : bankAt(text('bankNo'));
    const branch = transType === 'Y' ? branchNamed(text('bankNo'), text('branchName')) : undefined;
    // Only for a normal transfer does the customer name the receiver.
    const typed = text('accName').trim();
    if (transType === 'Y' && !(no && typed && branch)) throw unnamed();
    // A branch exists only for a normal transfer, and there the typed name stands. Otherwise the
    // name comes from the other bank or from our own books.
    const accName = branch ? typed : other ? holderAt(other.bankNo, no) : holderHere(bank, no);
    const token = randomUUID();
    // A `benefId` sent along is kept, so `save` replaces that entry; without one a new id is
    // drawn.
    checked(bank).set(token, {
      cif: customer.cif,
      benefId: text('benefId') || randomUUID(),
      transType: transType === 'N' || transType === 'Y' ? transType : 'S',
      beneficiaryAccountNo: no,
      beneficiaryName: accName,
      beneficiaryAlias: text('accAlias'),
      beneficiaryBankId: other?.bankNo,
      beneficiaryBankName: other?.bankName,
      beneficiaryBranchNo: branch?.bankOrgNo,
      beneficiaryBranchName: branch?.bankOrgName,
      beneficiaryBankAddress: transType === 'C' ? 'cardType' : undefined,
      isInterBank: other ? 'Y' : 'N',
      type: 'N',
    });
    return { tokenTransaction: token, accName };
  },
  beneficiaryInsertUpdateBeneficiary: ({ bank, customer, text }) => {
    // An unknown token yields an empty object, whose missing `cif` is refused on the next line.
    // Taking `cif` out also keeps it from the saved entry.
    const { cif, ...one } = checked(bank).get(text('tokenTransaction')) ?? {};
    if (cif !== customer.cif) throw notYours();
    // The token works once; a second try is refused.
    checked(bank).delete(text('tokenTransaction'));
    save(bank, customer, one as Beneficiary);
    return {};
  },
  beneficiaryDeleteBeneficiary: ({ bank, customer, text }) => {
    const mine = saved(bank).get(customer.cif) ?? [];
    // An id that is not in the customer's own list is refused rather than ignored.
    if (!mine.some(({ benefId }) => benefId === text('benefId'))) throw notYours();
    saved(bank).set(
      customer.cif,
      mine.filter(({ benefId }) => benefId !== text('benefId')),
    );
    return {};
  },
});
