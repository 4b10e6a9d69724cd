/*
 * Lets the owner of an account share its balance changes, and on request its history, with other
 * customers. Shares are kept in one book for a bank and move between statuses by the ACTIONS
 * table; a new one is PENDING until its receiver accepts. Creating and changing shares both need a
 * proof, and the rules are checked before the proof is settled. Other code asks sharingOf what a
 * customer may see of an account.
 */
import type { Bank } from '../bank';
import { answers, books, notYours, refuse, type SignedInCall, type Words } from '../call';
import { DAY, dayOf } from '../clock';
import { type Account, type Booking, effectOn, shown } from '../ledger';
import type { Customer } from '../people';
import { stepsFor } from '../verification';
import { historyRow } from './accounts';
import { writeTo } from './notices';
import { receiverAt } from './transfers';

/** Which amounts are passed on; without bounds all are. */
type Range = { min?: number; max?: number };
/**
 * A missing range means that this direction is not shared, whereas an empty one shares it without
 * limits; the two must not be mixed up.
 */
type Content = { credit?: Range; debit?: Range; history: boolean };
type Status = 'ACTIVE' | 'INACTIVE' | 'PENDING' | 'REJECTED';

/** A customer lets somebody else see what moves on an account. */
type Share = Content & {
  id: string;
  account: string;
  /** Customer number of the receiver, and the account that they were found by. */
  with: string;
  subAcctNo: string;
  status: Status;
  createdTime: number;
  /** Accepted then: nothing before is told. */
  since: number;
};

/**
 * Shares of every status count towards this, so a stopped or rejected one takes a place until it
 * is deleted.
 */
const MOST = 5;
const HISTORY_DAYS = 90;
const PAGE = 20;

/**
 * The book starts with two active shares. The serial holds the last number given out, so the next
 * share gets 700003.
 */
const shares = books((bank) => {
  const share = (id: number, account: string, userName: string, subAcctNo: string): Share => ({
    id: String(id),
    account,
    with: bank.customerNamed(userName)!.cif,
    subAcctNo,
    credit: {},
    debit: {},
    history: true,
    status: 'ACTIVE',
    createdTime: bank.clock.now() - HISTORY_DAYS * DAY,
    since: 0,
  });
  return {
    serial: 700_002,
    all: [share(700_001, '1001886602', 'minhquan', '1002886601'), share(700_002, '1002886602', 'thuha', '1001886601')],
  };
});

/** What an account is to a customer: their own, shared by them, shared with them, or none of their business. */
export function sharingOf(bank: Bank, { cif }: Customer, account: Account) {
  // Pending, stopped and rejected shares are left out here, so they neither mark the owner's
  // account as shared nor open it to the receiver.
  const active = shares(bank).all.filter((one) => one.account === account.no && one.status === 'ACTIVE');
  if (account.owner === cif) return { type: active.length ? 'SHARING' : 'NORMAL', sees: () => true };
  const share = active.find((one) => one.with === cif);
  return share && { type: 'SHARED', sees: (booking: Booking) => passes(share, effectOn(account, booking), booking) };
}

/**
 * The sign picks the range and the absolute value is compared, both bounds included. With debit {
 * min: 100000 }, a booking of -50000 is held back and one of -100000 passes. A booking from before
 * the acceptance fails on since, whatever its amount.
 */
function passes({ credit, debit, since }: Share, units: number, { at }: Booking) {
  const range = units < 0 ? debit : credit;
  const amount = Math.abs(units);
  return !!range && at >= since && amount >= (range.min ?? 0) && amount <= (range.max ?? Number.POSITIVE_INFINITY);
}

/**
 * An empty range counts as yes and gives 1; only a missing one gives 0.
 */
const digit = (yes: unknown) => (yes ? 1 : 0);

function entry({ bank }: SignedInCall, share: Share) {
  const { id, account, subAcctNo, credit, debit, history, status, createdTime } = share;
  // A missing account or owner ends in an undefined name, so one bad share does not break the
  // whole list.
  const nameOf = (cif = '') => bank.customers.get(cif)?.fullName;
  return {
    id,
    accountNo: account,
    accountName: nameOf(bank.ledger.find(account)?.owner),
    accountType: 'NORMAL',
    subAcctNo,
    subAcctName: nameOf(share.with),
    creditShare: digit(credit),
    debitShare: digit(debit),
    tranHistoryShare: digit(history),
    minCreditAmount: credit?.min,
    maxCreditAmount: credit?.max,
    minDebitAmount: debit?.min,
    maxDebitAmount: debit?.max,
    status,
    createdTime,
  };
}

const WRONG_RANGE: Words = ['Khoảng số tiền không hợp lệ', 'These amounts are not valid'];

function rangeOf({ text }: SignedInCall, kind: 'Credit' | 'Debit'): Range | undefined {
  if (text(kind === 'Credit' ? 'creditShare' : 'debitShare') !== 'Y') return undefined;
  const [min, max] = [`min${kind}Amount`, `max${kind}Amount`].map((field) => {
    // An empty field passes and leaves that side open, while a typed 0 stays a bound of 0.
    // Thirteen digits at most keep the number exact.
    if (!/^\d{0,13}$/.test(text(field))) throw refuse(400, WRONG_RANGE, 'SH-001');
    return text(field) ? Number(text(field)) : undefined;
  });
  // Equal bounds are allowed and share that one amount.
  if (min !== undefined && max !== undefined && min > max) throw refuse(400, WRONG_RANGE, 'SH-001');
  return { min, max };
}

function contentOf(call: SignedInCall): Content {
  const content = { credit: rangeOf(call, 'Credit'), debit: rangeOf(call, 'Debit') };
  if (!content.credit && !content.debit)
    throw refuse(400, ['Vui lòng chọn thông báo để chia sẻ', 'Please choose what to share'], 'SH-002');
  return { ...content, history: call.text('tranHistoryShare') === 'Y' };
}

function invite(bank: Bank, { with: cif, account }: Share) {
  const { fullName = '' } = bank.customers.get(bank.ledger.find(account)?.owner ?? '') ?? {};
  writeTo(bank, cif, {
    kind: 'news',
    typeCode: 'NEWS',
    dataJson: JSON.stringify({ screenCode: 'MBA_SHARENOTI_MANAGEMENT', typeCode: 'SHARE_NOTI_INIT' }),
    title: ['Lời mời nhận thông báo biến động số dư', 'An invitation to see balance changes'],
    content: [
      `${fullName} muốn chia sẻ biến động số dư của tài khoản ${account} với Quý khách.`,
      `${fullName} would like to share the balance changes of account ${account} with you.`,
    ],
  });
}

/** New shares of one account; each begins once its receiver has accepted it. */
function newShares(call: SignedInCall): Share[] {
  const { bank, customer, text } = call;
  const { no, kind, currency } = bank.payingAccountOf(customer, text('accountNo'));
  if (kind !== 'CA' || currency !== 'VND') throw notYours();
  const content = contentOf(call);
  const given = shares(bank).all.filter(({ account }) => account === no);
  const made = text('subAcctNo')
    .split(',')
    .map((subAcctNo): Share => {
      const { cif } = receiverAt(bank, subAcctNo).holder;
      // The number is used up even when the result is only a check. Starting from 700002, an
      // invitation to one person takes 700003 while checking and 700004 when it is stored, so gaps
      // are normal but no number returns.
      const id = String(++shares(bank).serial);
      return { ...content, id, account: no, with: cif, subAcctNo, status: 'PENDING', createdTime: 0, since: 0 };
    });
  const all = [...given, ...made];
  if (all.length > MOST)
    throw refuse(
      400,
      [`Mỗi tài khoản có tối đa ${MOST} người nhận`, `An account has up to ${MOST} receivers`],
      'SH-003',
    );
  // Receivers are compared by customer, not by account number: two accounts of one person make two
  // shares but one entry in the set, and are refused. Since old shares are included, somebody
  // whose share was stopped is brought back with reactive or deleted first.
  if (made.some((one) => one.with === customer.cif) || new Set(all.map((one) => one.with)).size < all.length)
    throw refuse(400, ['Người nhận không hợp lệ hoặc đã có', 'This receiver is there already or not valid'], 'SH-004');
  return made;
}

/**
 * An action without a next status removes the share altogether.
 */
type Action = { by: 'giver' | 'receiver'; from: Status[]; to?: Status };
/** Who may do what with a share, and what becomes of it. */
const ACTIONS: Record<string, Action | undefined> = {
  update: { by: 'giver', from: ['ACTIVE'], to: 'ACTIVE' },
  stop: { by: 'giver', from: ['ACTIVE', 'PENDING'], to: 'INACTIVE' },
  reactive: { by: 'giver', from: ['INACTIVE', 'REJECTED'], to: 'PENDING' },
  delete: { by: 'giver', from: ['INACTIVE', 'REJECTED'] },
  accept: { by: 'receiver', from: ['PENDING'], to: 'ACTIVE' },
  reject: { by: 'receiver', from: ['PENDING'], to: 'REJECTED' },
  cancel: { by: 'receiver', from: ['ACTIVE'], to: 'INACTIVE' },
};

const WITHDRAWN: Words = ['Lời mời đã được thu hồi', 'This invitation was withdrawn'];
const CHANGED: Words = ['Chia sẻ này đã thay đổi, vui lòng xem lại', 'This share has changed, please look again'];

/**
 * Checks everything first and returns the change as a function, so that the caller can settle the
 * proof in between and nothing is altered if that fails.
 */
function changeOf(call: SignedInCall): () => void {
  const { bank, customer, text } = call;
  const book = shares(bank);
  const action = ACTIONS[text('action')];
  const share = book.all.find(({ id }) => id === text('shareId'));
  const giver = share && bank.ledger.find(share.account)?.owner;
  // The giver is whoever owns the account now, as the share itself does not store one. An unknown
  // share, an unknown action and the wrong party all get the same refusal.
  const doer = action?.by === 'giver' ? giver : share?.with;
  if (!share || !action || doer !== customer.cif) throw notYours();
  if (!action.from.includes(share.status)) {
    const isInvitation = /^(accept|reject)$/.test(text('action'));
    throw refuse(400, isInvitation ? WITHDRAWN : CHANGED, 'SH-005');
  }
  const { to: status } = action;
  // The new ranges are read now, not inside the returned function, so wrong amounts are refused
  // before the code is settled. The other actions leave the content as it is.
  const content = text('action') === 'update' ? contentOf(call) : {};
  return () => {
    // Deleting puts a new list into the book; the rest changes the share in place.
    if (!status) book.all = book.all.filter((one) => one !== share);
    else Object.assign(share, content, { status });
    // Each acceptance moves the start forward, so what happened while a share was stopped stays
    // untold after it is taken up again.
    if (text('action') === 'accept') share.since = bank.clock.now();
    // Among the actions only reactive leads here, and its receiver has to accept anew.
    if (status === 'PENDING') invite(bank, share);
  };
}

/**
 * Without perform the verification proves the customer and changes nothing by itself;
 * updateNotificationSharing then makes the change after settling.
 */
function challenge({ bank, customer }: SignedInCall, purpose: string, perform?: () => unknown) {
  const verification = bank.verifications.prepare(customer, purpose, stepsFor(customer), perform);
  return { ...bank.verifications.challenge(verification), tranSn: String(verification.tranId) };
}
const settle = ({ bank, customer, text }: SignedInCall, purpose: string) =>
  bank.verifications.settle(purpose, bank.verifications.find(text('tokenTransaction'), customer), text('otpInput'));

export const sharingAnswers = answers({
  notificationSharing: (call) => {
    const { bank, customer } = call;
    const { all } = shares(bank);
    // What has ended or was never wanted is no longer the receiver's matter.
    const received = all.filter(({ with: cif, status }) => cif === customer.cif && /^(ACTIVE|PENDING)$/.test(status));
    return {
      sharingList: all
        .filter(({ account }) => bank.ledger.find(account)?.owner === customer.cif)
        .map((share) => entry(call, share)),
      sharedList: received.map((share) => entry(call, share)),
      maxSharePerAccount: MOST,
    };
  },
  notificationUserInformation: ({ bank, customer, text }) => {
    const account = bank.ledger.find(text('subAcctNo'));
    const isReceiver = account?.owner && account.owner !== customer.cif && /CA|SA/.test(account.kind);
    // An unknown account, the caller's own, one without an owner, of another kind or not active
    // all give null, with no hint which it was.
    if (!isReceiver || account.status !== 'ACTV') return null;
    return { subAcctNo: account.no, subAcctName: bank.customers.get(account.owner!)?.fullName };
  },
  initNotificationSharing: (call) => {
    // The shares made here are dropped; the call only refuses a bad request before a code is sent.
    // The closure builds them again, because the limit or the receivers may have changed by the
    // time the code arrives.
    newShares(call);
    return challenge(call, 'share', () => {
      const { bank } = call;
      for (const share of newShares(call)) {
        share.createdTime = bank.clock.now();
        shares(bank).all.push(share);
        invite(bank, share);
      }
      return {};
    });
  },
  completeNotificationSharing: (call) => settle(call, 'share'),
  makeAuthTransaction: (call) => challenge(call, 'share change'),
  updateNotificationSharing: (call) => {
    // The order matters: changeOf refuses what is not allowed, settle checks the code, and only
    // then is the share touched.
    const change = changeOf(call);
    settle(call, 'share change');
    change();
    return {};
  },
  getSharedTransferHistory: (call) => {
    const { bank, customer, text } = call;
    const share = shares(bank).all.find(({ id }) => id === text('shareId'));
    // A share that does not exist has no receiver and so fails the first comparison, in the same
    // way as one meant for somebody else.
    if (share?.with !== customer.cif || share.status !== 'ACTIVE' || !share.history) throw notYours();
    const account = bank.ledger.find(share.account)!;
    // A missing or unreadable date counts as 0, and the limit of 91 days back then decides; an
    // earlier date asked for is cut to the same limit.
    const first = Math.max(dayOf(text('fromDate')) || 0, bank.clock.now() - (HISTORY_DAYS + 1) * DAY);
    // One day is added because the comparison below excludes its end, so bookings on the last day
    // itself are still found. Without a date there is no end.
    const last = (dayOf(text('toDate')) || Number.POSITIVE_INFINITY) + DAY;
    // An empty lower amount becomes 0; an empty or zero upper one means no limit.
    const [least, most] = [Number(text('fromAmount')), Number(text('toAmount')) || Number.POSITIVE_INFINITY];
    // filter makes a new list, so reversing it leaves the account's own bookings in their order.
    const found = account.bookings
      .filter(({ at }) => at >= first && at < last)
      .filter((booking) => {
        // Amounts are compared without their sign and as they are displayed, so one range finds
        // money coming in and going out.
        const amount = shown(Math.abs(effectOn(account, booking)), account.currency);
        return amount >= least && amount <= most;
      })
      .reverse();
    // Page 2 starts at 20 and takes the rows 20 to 39. Nothing, zero, a negative number or plain
    // text gives the first page, and a page past the end is empty while totalRecord still counts
    // all matches.
    const page = (Math.max(1, Number(text('page')) || 1) - 1) * PAGE;
    return {
      history: found.slice(page, page + PAGE).map((one) => ({ ...historyRow(call, account, one), tranTime: one.at })),
      totalRecord: found.length,
    };
  },
});
