/*
 * Quotes, confirms and sends remittance orders, and turns stored orders into the rows and details
 * that the phone shows. An order goes through calls in a fixed turn: a quote is remembered for the
 * customer, prepare finds that quote again by its total and sets up the verification, and create
 * needs the proof that the verification leaves behind. Quotes and proofs live in books kept per
 * bank, quotes by customer and proofs by customer, phone and transaction. The file, the amount
 * left under it and the quote's end are checked in prepare and once more in create, because time
 * passes between the two.
 */
import { EXCHANGED_FEE, type FeeType } from '../../app/features/remittance/codes';
import type { Session } from '../bank';
import { answers, books, notYours, refuse, type SignedInCall, services, type Words } from '../call';
import { written } from '../clock';
import { foreign, inDong, rates } from '../exchange';
import { available, NO_MONEY, shown, unitsOf } from '../ledger';
import {
  applicationOf,
  applicationsOf,
  approvalEnds,
  forSenders,
  isFile,
  isOrder,
  leftIn,
  type Quote,
  quoteFor,
  type RemittanceFile,
  type RemittanceOrder,
  recordIn,
  remove,
  send,
  tracingFee,
} from '../remittances';
import { swiftBankAt } from '../swiftBanks';
import type { StepType } from '../verification';
import { FACE_CHECK_ABOVE, usedProof } from '../verification';
import { declined } from './remittanceFiles';
import { isWorkingTime, prepareProved } from './transfers';

const PURPOSE = 'remittance';
const compact = (at: number) => written(at, 'YYYYMMDDTHHmmss');

/**
 * An order has a code of its own, while refRequestCode names the file that it stands under. The
 * amount comes from the quote, turned from ledger units into the figure that people read.
 */
export const orderRow = ({ code, at, remitNo, status, file, quote }: RemittanceOrder) => ({
  requestCode: code,
  refRequestCode: file.code,
  transactionDate: compact(at),
  transactionRemitNo: remitNo,
  transactionStatus: status,
  purposeCode: file.data.purposeCode,
  beneficiaryName: file.data.beneficiaryName,
  beneficiaryAccountNumber: file.data.beneficiaryAccountNumber,
  amount: shown(quote.units, quote.currency),
  currency: quote.currency,
});

export function orderDetail({ bank, customer }: SignedInCall, order: RemittanceOrder) {
  const { file, quote, remark } = order;
  // The name and email are taken out of the file's data, so that they go out only inside the
  // customer object and not among the flat fields.
  const { customerName: name, customerEmail, ...data } = file.data;
  // A bank code that is not in the list leaves both country fields undefined instead of failing
  // the whole answer.
  const { countryCode, countryName } = swiftBankAt(data.beneficiaryBankCode) ?? {};
  // The order's row is spread after the file's data, so where both have a key, as with currency,
  // the order's value wins. The workingDay field speaks of the moment of asking, not of the moment
  // the order was made.
  return {
    ...data,
    ...orderRow(order),
    remark,
    paymentAccNo: quote.from.no,
    paymentAccCurrency: quote.from.currency,
    exchangeRate: quote.rate,
    feeAccNo: quote.feeFrom.no,
    feeAccCurrency: quote.feeFrom.currency,
    fee: quote.fee,
    beneficiaryBankCountryCode: countryCode,
    beneficiaryBankCountryName: countryName,
    workingDay: isWorkingTime(bank.clock.now()),
    branchCode: '',
    customer: { name, emails: [customerEmail || customer.email] },
  };
}

/** What each customer was told that orders cost. */
const quotes = books(() => new Map<string, Quote[]>());

/**
 * Prices a transfer and remembers the result, because prepare and create take the rate and fee
 * from these remembered quotes and not from the phone. Without a fee account of its own, the fee
 * falls on the paying account.
 */
function quote({ bank, customer, text }: SignedInCall) {
  const currency = foreign(text('currency'));
  const from = bank.payingAccountOf(customer, text('paymentAccNo'));
  const feeAccount = bank.payingAccountOf(customer, text('feeAccNo') || from.no);
  const feeType = text('feeType') as FeeType;
  if (!(feeType in EXCHANGED_FEE))
    throw refuse(400, ['Vui lòng chọn người trả phí', 'Please choose who pays the charges'], 'CT-011');
  // An empty, zero or unreadable amount counts as 0 units, so the rate can be asked for before an
  // amount is typed.
  const units = Number(text('amount')) ? unitsOf(text('amount'), currency) : 0;
  const told = quoteFor(bank, { units, currency, from, feeAccount, feeType });
  const known = quotes(bank).get(customer.cif) ?? [];
  // Newest first and at most 20 for each customer: with 20 known, the new one goes in front and
  // the oldest drops out. The later searches take the first match, which is therefore the latest
  // quote.
  quotes(bank).set(customer.cif, [told, ...known.slice(0, 19)]);
  return { exchangeRate: told.rate, fee: told.fee };
}

/** What the customer agrees to: the amount in the account's own currency and the fee, as the phone adds them up. */
const totalOf = ({ debit, from, fee }: Quote) => shown(debit, from.currency) + Math.round(fee.sumDisplay);
/**
 * Totals are fractions held in floating point, where 0.1 + 0.2 is not exactly 0.3, so less than
 * half a hundredth of difference counts as equal.
 */
const isSame = (one: number, other: number) => Math.abs(one - other) < 0.005;

const RATE_MOVED: Words = [
  'Tỷ giá hoặc phí đã thay đổi. Quý khách vui lòng quay lại và kiểm tra số tiền.',
  'The rate or the fee has changed. Please go back and check the amount.',
];

/** The file that an order stands under; a failed order stands under the one that it failed under. */
const fileBehind = (call: SignedInCall, code: string): RemittanceFile => {
  const one = applicationOf(call.bank, call.customer, code);
  const file = isFile(one) ? one : isOrder(one) && one.status === 'ERROR' ? one.file : undefined;
  // Approval has to end strictly later than now; at the very moment of its end the file is already
  // refused.
  if (file?.state === 'approve' && approvalEnds(file) > call.bank.clock.now()) return file;
  throw refuse(
    400,
    ['Hồ sơ này chưa được duyệt hoặc đã hết hạn', 'This application is not approved or has expired'],
    'CT-012',
  );
};

function checkLeft({ bank }: SignedInCall, file: RemittanceFile, { units, currency }: Quote) {
  // What is left may have dropped below zero, which the message shows as 0.
  const left = leftIn(bank, file);
  if (currency === file.data.currency && units <= left) return;
  const rest = `${shown(Math.max(left, 0), currency).toLocaleString('en-US')} ${currency}`;
  throw refuse(
    400,
    [`Hồ sơ này chỉ còn chuyển được ${rest}`, `Only ${rest} can still be sent under this application`],
    'CT-013',
  );
}

/** A passed verification: for one order, in the session that gave it. */
type Proof = { session: Session; total: number; until: number; isUsed?: true };
/**
 * A later proof under the same name replaces the earlier one.
 */
const proofs = books(() => new Map<string, Proof>());
/**
 * The phone is part of the name, so two phones of one customer keep separate proofs for the same
 * transaction. The session is compared separately in create, since a new session on the same phone
 * would give the same name.
 */
const nameOf = ({ customer, session }: SignedInCall, tranSn: string) => [customer.cif, session.phone, tranSn].join();

function prepare(call: SignedInCall) {
  const { bank, customer, session, text } = call;
  const tranSn = text('tranSn');
  const file = fileBehind(call, tranSn);
  const now = bank.clock.now();
  // This amount is the whole total in the paying account's currency, fee included, unlike the
  // foreign amount that quote and create read.
  const total = Number(text('amount'));
  const told = quotes(bank)
    .get(customer.cif)
    ?.find((one) => isSame(totalOf(one), total) && one.until > now);
  if (!told) throw refuse(400, RATE_MOVED, 'CT-015');
  checkLeft(call, file, told);
  if (available(told.from) < told.debit) throw refuse(400, NO_MONEY, 'LG-003');
  // With a rate, the debit is taken as the sum in dong. Without one, the foreign units are
  // converted at the bank's selling rate, so that the limit below compares dong in both cases.
  const dong = told.rate ? told.debit : inDong(told.units, told.currency, rates(bank)[told.currency].sell);
  // Only the soft token binds its code to the order; whoever has none sets it up first.
  const steps: StepType[] = dong > FACE_CHECK_ABOVE ? ['SOFT_TOKEN', 'FACE_AUTHEN'] : ['SOFT_TOKEN'];
  // Handed on to prepareProved and not run here. The clock is read inside, so the 15 minutes count
  // from the moment the proof is written, not from prepare.
  const perform = () => {
    proofs(bank).set(nameOf(call, tranSn), { session, total, until: bank.clock.now() + 15 * 60_000 });
  };
  const prepared = prepareProved(call, PURPOSE, dong, perform, steps);
  const invalidAuthMethod = customer.securityTypeMB === 'SM' || !customer.softToken;
  return { ...prepared, invalidAuthMethod };
}

function create(call: SignedInCall) {
  const { bank, customer, session, body } = call;
  const data = recordIn(body);
  const field = (name: string) => String(data[name] ?? '');
  // Has to give the same tranSn that prepare was called with, or the proof is not found. When a
  // failed order is sent again, that is the failed order's code and not the file's.
  const tranSn = field('requestCodeError') || field('refRequestCode');
  const name = nameOf(call, tranSn);
  const proof = proofs(bank).get(name);
  if (proof?.isUsed) throw usedProof();
  // The proof is taken away before the remaining checks, so an attempt that fails further down
  // uses it up and the customer has to confirm again.
  proofs(bank).delete(name);
  const isProved = proof?.session === session && proof.until > bank.clock.now();
  if (!isProved) throw refuse(400, ['Lệnh chưa được xác thực', 'This order was not confirmed'], 'CT-016');
  const file = fileBehind(call, tranSn);
  if (field('refRequestCode') !== file.code) throw notYours();
  // The proof holds only the total, so amount, currency, accounts and fee type are compared here
  // too. Two quotes can share a total and still differ in one of these.
  const told = quotes(bank)
    .get(customer.cif)
    ?.find(
      (one) =>
        one.until > bank.clock.now() &&
        isSame(totalOf(one), proof.total) &&
        isSame(shown(one.units, one.currency), Number(data.amount)) &&
        one.currency === data.currency &&
        one.from.no === data.paymentAccNo &&
        one.feeFrom.no === data.feeAccNo &&
        one.fee.feeType === data.feeType,
    );
  if (!told) return declined(call, RATE_MOVED);
  checkLeft(call, file, told);
  // Looked up before sending and removed only afterwards: if send throws, the failed order is
  // still there to be tried again. For a first attempt this is the file itself, which isOrder
  // keeps from being removed.
  const failed = applicationOf(bank, customer, tranSn);
  const order = send(bank, file, told, field('remark').slice(0, 140));
  if (isOrder(failed)) remove(bank, failed);
  // Put back as used, so that the same request sent twice is told so and does not make a second
  // order.
  proofs(bank).set(name, { ...proof, isUsed: true });
  return { requestCode: order.code, transactionRemitNo: order.remitNo, isProcessing: order.status === 'PROCESSING' };
}

export const remittanceOrdersAnswers = forSenders(
  answers({
    ttrExchangeRate: (call) => {
      // One call serves two screens: this type asks for the fee of a tracing request, and other
      // types get a full quote, which is remembered.
      if (call.text('type') !== 'CT_TS_RB_OL') return quote(call);
      return { fee: tracingFee(call.bank, call.bank.payingAccountOf(call.customer, call.text('feeAccNo'))).fee };
    },
    ttrPrepare: prepare,
    ttrVerify: ({ bank, customer, text }) => {
      const verification = bank.verifications.find(text('tokenTransaction'), customer);
      // The result of what was performed is dropped and only the state of the verification goes
      // back to the phone.
      const { result: _, ...state } = bank.verifications.complete(PURPOSE, verification, text('authStr'), text('type'));
      return state;
    },
    ttrApplicationCreateV2: create,
    // The receipt goes to the address that the bank knows, whatever the phone says.
    ttrSendEmailTransaction: ({ bank, customer, text }) => {
      const sent = applicationsOf(bank, customer).some(
        (one) => isOrder(one) && one.remitNo === text('transactionRemitNo') && one.status === 'SUCCESS',
      );
      if (!sent) throw notYours();
      return {};
    },
  }),
);

export const remittanceOrderServices = forSenders(
  services({
    'DELETE cross-exchange/v1/application/{code}': ({ bank, customer, path }) => {
      // Files and orders share one set of codes, so the kind is checked before the status; a
      // file's code ends in the same refusal as an order that did not fail.
      const order = applicationOf(bank, customer, path.code ?? '');
      if (!isOrder(order) || order.status !== 'ERROR')
        throw refuse(400, ['Chỉ xoá được lệnh không thành công', 'Only failed orders can be removed'], 'CT-017');
      remove(bank, order);
      return {};
    },
  }),
);
