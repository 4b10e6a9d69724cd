/*
 * Opens tracing requests about orders that were sent, hands them in for a fee where one is due,
 * and lets the customer answer or close them. A request is first opened unsent; sendTracing then
 * books the fee, marks it as sent and hands it in, and changeTracing takes the same path with new
 * words. Once the bank has asked back, feedback returns the request to work and close ends it.
 * Repeated calls are expected, so sending, answering and closing each recognise what was already
 * done.
 */
import { BUSINESS, CHECKING_CODE, TTR_CHECKING_STATUS } from '../../app/features/remittance/codes';
import { notYours, refuse, type SignedInCall, services } from '../call';
import { written } from '../clock';
import { papersFor } from '../remittancePapers';
import {
  applicationOf,
  applicationsOf,
  forSenders,
  handIn,
  isAtWork,
  isOrder,
  isTracing,
  open,
  recordIn,
  type Tracing,
  tracingFee,
} from '../remittances';
import { attached, declined } from './remittanceFiles';
import { orderRow } from './remittanceOrders';

/**
 * The order's row comes first, so the request's own code and status replace or join the order's
 * fields. What stays from the order is transactionStatus, and refRequestCode, which still names
 * the file.
 */
export const tracingRow = ({ order, code, at, status, feeStatus }: Tracing) => ({
  ...orderRow(order),
  requestCode: code,
  createdAt: written(at, 'YYYYMMDDTHHmmss'),
  status,
  transactionFeeStatus: feeStatus,
});

/**
 * Here refRequestCode is the code of the traced order, unlike in tracingRow, where it is the
 * file's.
 */
export const tracingDetail = ({ say }: SignedInCall, one: Tracing) => ({
  requestCode: one.code,
  refRequestCode: one.order.code,
  purposeCode: one.purposeCode,
  remark: one.remark,
  fee: one.fee,
  feeAccNo: one.feeAccNo,
  checklist: papersFor(CHECKING_CODE.CHECKING_STATUS, say).map((item) => ({
    ...item,
    attachments: attached(one.papers, item.code),
  })),
  conversion: one.conversion,
});

/** What the customer asks, with the fee that the bank takes for changing an order and for nothing else. */
function asked({ bank, customer, body }: SignedInCall) {
  const data = recordIn(body);
  const purposeCode = String(data.purposeCode ?? '');
  const remark = String(data.remark ?? '').slice(0, 500);
  // The fee keys are set to undefined and not left out, because sendTracing copies this object
  // over the request: a request changed from a paid purpose to a free one loses its old fee that
  // way.
  if (purposeCode !== CHECKING_CODE.CHANGE_ORDER_INFO)
    return { purposeCode, remark, fee: undefined, feeAccNo: undefined };
  const account = bank.payingAccountOf(customer, String(data.feeAccNo ?? ''));
  return { purposeCode, remark, feeAccNo: account.no, fee: tracingFee(bank, account).fee };
}

export function createTracing(call: SignedInCall) {
  const { bank, customer, body } = call;
  const remitNo = recordIn(body).refRemitNo;
  const order = applicationsOf(bank, customer)
    .filter(isOrder)
    .find((one) => one.remitNo === remitNo);
  // The optional chain lets one check refuse both an unknown number and an order that has not
  // succeeded.
  if (order?.status !== 'SUCCESS')
    return declined(call, ['Chỉ tra soát được lệnh đã chuyển thành công', 'Only orders that were sent can be traced']);
  // Nothing is charged yet: with sent set to false the request waits for sendTracing.
  const { code } = open<Tracing>(bank, {
    type: BUSINESS.CHECKING_TYPE,
    cif: customer.cif,
    at: bank.clock.now(),
    papers: [],
    order,
    sent: false,
    status: TTR_CHECKING_STATUS.PROCESSING1,
    feeStatus: 'SUCCESS',
    conversion: [],
    ...asked(call),
  });
  return { requestCode: code };
}

/**
 * The fee is not named here because sendTracing works it out afresh when it books. At run time the
 * object from asked still carries its fee, which is copied along.
 */
type Question = Pick<Tracing, 'purposeCode' | 'remark' | 'feeAccNo'>;

/** A phone that has not heard of its request may write the same once more. */
const sameAtWork = ({ bank, customer }: SignedInCall, { order }: Tracing, { purposeCode, remark }: Question) =>
  applicationsOf(bank, customer)
    .filter(isTracing)
    .find(
      (one) =>
        one.order === order &&
        isAtWork(one) &&
        one.feeStatus !== 'ERROR' &&
        one.purposeCode === purposeCode &&
        one.remark === remark,
    );

/** Sends a tracing request and takes its fee. Sent again it is the same request. */
export function sendTracing(call: SignedInCall, one: Tracing, next: Question = one) {
  const { bank, customer } = call;
  // A request that was already sent answers for itself, so changing it now has no effect.
  // Otherwise another request with the same order, purpose and remark that is still at work stands
  // in for this one, and no second fee is taken.
  const known = one.sent ? one : sameAtWork(call, one, next);
  if (known) return { requestCode: known.code, isProcessing: true };
  if (!next.remark.trim()) return declined(call, ['Vui lòng nhập nội dung tra soát', 'Please say what to look into']);
  // The asked function gives a fee account only for CHANGE_ORDER_INFO, so its presence decides
  // whether a fee is booked.
  if (next.feeAccNo) {
    const account = bank.payingAccountOf(customer, next.feeAccNo);
    const { feeUnits } = tracingFee(bank, account);
    // The two legs add up to zero: what leaves the customer's account arrives in the bank's fee
    // account of the same currency. Booking comes before the request is marked as sent, so a
    // booking that throws leaves it unsent and free to be tried again.
    bank.ledger.book(
      [
        [account.no, -feeUnits],
        [bank.ledger.own('fees', account.currency), feeUnits],
      ],
      { remark: [`Phi tra soat ${one.code}`, `Fee for tracing request ${one.code}`] },
    );
  }
  // When next is the request itself, as by default, the copy changes nothing but the sent mark.
  Object.assign(one, next, { sent: true });
  handIn(bank, one);
  return { requestCode: one.code, isProcessing: false };
}

export const changeTracing = (call: SignedInCall, one: Tracing) => sendTracing(call, one, asked(call));

/** Only what the bank has asked back about can be answered or closed; the same once more changes nothing. */
function answerTo(
  { bank, customer, path }: SignedInCall,
  isDone: (one: Tracing) => boolean,
  act: (one: Tracing) => void,
) {
  const one = applicationOf(bank, customer, path.code ?? '');
  if (!isTracing(one)) throw notYours();
  // The act runs in this one status and moves the request out of it, so a repeated call lands in
  // the isDone check and quietly gets the same empty answer.
  if (one.status === TTR_CHECKING_STATUS.NEED_RESPONSE) act(one);
  else if (!isDone(one))
    throw refuse(400, ['Yêu cầu này không chờ phản hồi', 'This request is not waiting for you'], 'CT-018');
  return {};
}

export const remittanceTracingServices = forSenders(
  services({
    'POST cross-exchange/v1/application/{code}/close': (call) =>
      answerTo(
        call,
        ({ status }) => status === TTR_CHECKING_STATUS.CLOSED,
        (one) => {
          one.status = TTR_CHECKING_STATUS.CLOSED;
        },
      ),
    'PUT cross-exchange/v1/application/{code}/feedback': (call) => {
      // Trimmed and cut to 500 characters before it is compared, so that a repeated long answer
      // equals the stored one.
      const comment = call.text('feedback').trim().slice(0, 500);
      if (!comment) throw refuse(400, ['Vui lòng nhập phản hồi', 'Please write your answer'], 'CT-019');
      return answerTo(
        call,
        ({ conversion }) => conversion.at(-1)?.comment === comment,
        (one) => {
          // The comment is stored before the status changes, and the last entry is what a repeated
          // call is recognised by.
          one.conversion.push({ radEvoderod: false, comment });
          one.status = TTR_CHECKING_STATUS.PROCESSING2;
          handIn(call.bank, one);
        },
      );
    },
  }),
);
