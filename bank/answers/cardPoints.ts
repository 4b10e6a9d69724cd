/*
 * Counts the points of premium credit cards, turns them into cashback and answers questions about
 * card privileges. Points are not stored: they are worked out anew from the account's bookings
 * plus a welcome gift, and only the exchanges are kept, per bank and account. The balance is what
 * was collected this calendar year less what was exchanged this year, so it runs out at New Year
 * without anything being deleted. An exchange books the money first and is then put at the head of
 * the list, where the next request looks for a repetition.
 */
import { answers, books, notYours, refuse, type SignedInCall } from '../call';
import { DAY, dayOf, written } from '../clock';
import { type Account, type Booking, effectOn, remarkFor } from '../ledger';
import type { Card } from '../people';
import { checkRedeemable, loyaltyOf } from './cardLoyalty';
import { cardOf, creditAccountOf, inPeriod } from './cards';

type Exchange = { transDate: string; localAmount: number; at: number };
/**
 * Kept by account number, newest first; exchangePoints relies on that order to find the latest
 * one.
 */
const exchanged = books(() => new Map<string, Exchange[]>());
const WELCOME_POINTS = 5_000_000;
const POINTS_A_DONG = 10;
/** Phones and networks may send a request twice by themselves, and this one names no order. No customer is as fast. */
const SENT_TWICE = 10_000;

/**
 * One point for each full 1,000 taken from the account, rounded down per booking: 5,000,000 spent
 * gives 5,000 points, 1,999 gives one. Money coming in, such as a repayment or cashback, would
 * count negative and is held at 0.
 */
const earned = (account: Account, booking: Booking) => Math.max(0, Math.floor(-effectOn(account, booking) / 1_000));

/** This line collects points of its own kind. */
const isPremium = ({ productCode }: Card) => productCode.includes('WELITE');

const yearOf = (at: number) => written(at, 'YYYY');

/** What a card has collected so far, oldest first: its holder's welcome and what purchases have earned. */
function collected({ bank, say, english }: SignedInCall, account: Account) {
  const purchases = account.bookings.map((booking) => ({
    at: booking.at,
    transDetail: remarkFor({ english }, booking),
    localAmount: earned(account, booking),
  }));
  // The welcome is dated 30 days before the first booking, but neither before the account was
  // opened nor before the year in which the bank began. With a first booking on 5 January, 6
  // December is moved up to 1 January; otherwise the gift would fall into the old year and be
  // missing from the balance.
  const before = (purchases[0]?.at ?? bank.began) - 30 * DAY;
  const welcome = {
    at: Math.max(before, account.opened, dayOf(`${yearOf(bank.began)}-01-01`)),
    transDetail: say(['Điểm chào mừng chủ thẻ', 'Welcome points']),
    localAmount: WELCOME_POINTS,
  };
  // Bookings that earned nothing are dropped here, so repayments do not show up in the history.
  return [...purchases, welcome].filter(({ localAmount }) => localAmount > 0).sort((a, b) => a.at - b.at);
}

/** Points last to the end of the year in which they were collected. */
function pointsOf(call: SignedInCall, name: string) {
  const account = creditAccountOf(call, name);
  const year = yearOf(call.bank.clock.now());
  const exchanges = exchanged(call.bank).get(account.no) ?? [];
  // Used for both collected and exchanged points, so that an exchange of last year does not eat
  // into this year's points.
  const ofThisYear = (entries: readonly { at: number; localAmount: number }[]) =>
    entries.reduce((sum, { at, localAmount }) => (yearOf(at) === year ? sum + localAmount : sum), 0);
  return { account, exchanges, balance: ofThisYear(collected(call, account)) - ofThisYear(exchanges) };
}

function exchangePoints(call: SignedInCall) {
  const { bank, text } = call;
  checkRedeemable(call, text('contractNumber'));
  const { account, exchanges, balance } = pointsOf(call, text('contractNumber'));
  const wished = Number(text('point'));
  const [last] = exchanges;
  // This has to come before the range check. After 3,000,000 of 5,000,000 points are gone, the
  // repeated request would exceed the remaining 2,000,000 and be refused; instead it gets the
  // balance, which already has the first exchange taken off.
  if (last?.localAmount === wished && bank.clock.now() - last.at < SENT_TWICE) return { point: balance };
  if (!Number.isInteger(wished) || wished < 3_000_000 || wished > Math.min(balance, 9_000_000))
    throw refuse(400, ['Số điểm đổi không hợp lệ', 'This number of points cannot be redeemed'], 'CD-004');
  // Ten points make one dong, so 3,000,000 points bring 300,000. A remainder below ten is spent
  // without bringing anything.
  const units = Math.floor(wished / POINTS_A_DONG);
  bank.ledger.book(
    [
      [bank.ledger.own('rewards'), -units],
      [account.no, units],
    ],
    { remark: ['Hoan tien doi diem the', 'Cashback for card points'] },
  );
  const at = bank.clock.now();
  const made = { transDate: written(at, 'DD/MM/YYYY'), localAmount: wished, at };
  // Recorded only after the booking has gone through, so a booking that throws costs no points.
  exchanged(bank).set(account.no, [made, ...exchanges]);
  return { point: balance - wished };
}

const PRIVILEGES = [
  {
    code: 'LOUNGE_MC_CT',
    name: { vi: 'Phòng chờ sân bay', en: 'Airport lounge' },
    description: {
      vi: 'Miễn phí phòng chờ tại các sân bay trong nước và quốc tế',
      en: 'Free use of lounges at home and abroad',
    },
    totalOwnerHave: { vi: 'Không giới hạn', en: 'Unlimited' },
    totalOwnerUse: 0,
    totalRelativeUse: 0,
    totalRelativeLeft: 4,
  },
  {
    code: 'TRAVEL_INSURANCE',
    name: { vi: 'Bảo hiểm du lịch', en: 'Travel insurance' },
    description: { vi: 'Bảo hiểm cho chủ thẻ và gia đình', en: 'Insurance for the cardholder and the family' },
  },
];

function privileges(call: SignedInCall) {
  const { bank, text } = call;
  creditAccountOf(call, text('contractIdentifier'));
  const year = written(bank.clock.now(), 'YYYY');
  // This type is answered with a single object, the others with a list.
  if (text('privilegeType') === 'FEE_FOREIGN') {
    const description = { vi: 'Miễn phí giao dịch ngoại tệ', en: 'No fee for payments in foreign currency' };
    return { data: { description, statementPeriod: year, totalAmount: 0, totalAmountFee: 0 } };
  }
  const period = { toDate: `31/12/${year}`, expFromDate: `01/01/${year}`, expToDate: `31/12/${year}` };
  return { data: PRIVILEGES.map((entry) => ({ ...entry, ...period, instruction: '' })) };
}

export const cardPointsAnswers = answers({
  getPointCard: (call) => {
    const { balance } = pointsOf(call, call.text('cardId'));
    const expirationDate = `31/12/${written(call.bank.clock.now(), 'YYYY')}`;
    const issuingContract = cardOf(call, call.text('cardId')).contractNumber;
    // The whole balance expires on one day, because points of earlier years no longer count in it.
    return { resPointNumWay4: { point: balance, expirationPoint: balance, expirationDate, issuingContract } };
  },
  refundPointCard: exchangePoints,
  historyPointCard: (call) => {
    const account = creditAccountOf(call, call.text('cardNumber'));
    const loyalties = inPeriod(call, collected(call, account)).map(({ at, ...entry }) => ({
      ...entry,
      transDate: written(at, 'DD/MM/YYYY'),
    }));
    return { loyalties };
  },
  historyCashback: (call) => {
    const from = dayOf(call.text('fromDate'));
    const { exchanges } = pointsOf(call, call.text('cardNumber'));
    // Exchanges of earlier years are listed too, as only the balance is limited to the current
    // one.
    return { loyalties: exchanges.filter(({ at }) => at >= from).map(({ at: _, ...shownExchange }) => shownExchange) };
  },
  getPrivilegeCard: privileges,
  // Both counters take the same arguments and return a balance, so the card's product code alone
  // decides which is asked.
  amountStatus: (call) => ({
    clientId: call.customer.cif,
    availablePoint: (isPremium(cardOf(call, call.text('cardNumber'))) ? pointsOf : loyaltyOf)(
      call,
      call.text('cardNumber'),
    ).balance,
    contractName: call.customer.fullName,
  }),
  redeemGetUrl: ({ customer, text, address }) => {
    if (text('customerId') !== customer.cif) throw notYours();
    return { url: `${address}/ZIVAVODiraza/vi/ca-nhan/doi-diem` };
  },
});
