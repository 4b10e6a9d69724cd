/*
 * Counts the points of credit cards, pays them out as cashback and keeps the chosen spending
 * category. The balance is not stored: it is worked out on each call from the bookings of the
 * account and the exchanges made so far. To redeem, the app reads the balance with its request
 * key, agrees to the terms, and sends the key back with the number of points. The records belong
 * to the credit account, so cards on one account share them.
 */
import { answers, books, notYours, refuse, type SignedInCall, type Words } from '../call';
import { nextStatement } from '../cardLife';
import { DAY, dayOf, written } from '../clock';
import { type Account, type Booking, effectOn, remarkFor } from '../ledger';
import { cardOf, creditAccountOf } from './cards';

/** Points and dong are worth the same; a purchase earns one in a hundred. */
const EARNED = 100;
/**
 * Every account starts with these points, before any purchase is counted.
 */
const WELCOME = 1_250_000;
/**
 * The only numbers of points that can be redeemed, in rising order; the first is also reported as
 * the minimum.
 */
const SUMS = [100_000, 200_000, 500_000, 1_000_000];

const CATEGORIES: readonly { id: string; name: Words; counts: readonly Words[] }[] = [
  {
    id: 'ecom',
    name: ['Mua sắm trực tuyến', 'Online shopping'],
    counts: [['Sàn thương mại điện tử', 'Online market places']],
  },
  { id: 'education', name: ['Giáo dục', 'Education'], counts: [['Học phí, sách', 'School fees, books']] },
  { id: 'shopping', name: ['Siêu thị', 'Groceries'], counts: [['Siêu thị, cửa hàng tiện lợi', 'Shops for every day']] },
];

type Exchange = { key: string; point: number; at: number };
/**
 * agreed covers one exchange only, and next holds a chosen category until the coming statement.
 */
type Record = { exchanges: Exchange[]; agreed: boolean; group: string; next?: string };
const records = books(() => new Map<string, Record>());

/**
 * Adds up the welcome points and what each booking earned, then takes off the exchanges. A single
 * purchase of 250,050 and one exchange of 500,000 leave 1,250,000 + 2,500 - 500,000 = 752,500.
 */
export function loyaltyOf(call: SignedInCall, name: string) {
  const account = creditAccountOf(call, name);
  const kept = records(call.bank);
  if (!kept.has(account.no)) kept.set(account.no, { exchanges: [], agreed: false, group: 'ecom' });
  const record = kept.get(account.no)!;
  const collected = account.bookings.reduce((sum, booking) => sum + earned(account, booking), WELCOME);
  const spent = record.exchanges.reduce((sum, { point }) => sum + point, 0);
  // The key carries the number of exchanges made, so it changes after each one and an old key no
  // longer opens a new exchange.
  const key = `${account.no}-${record.exchanges.length}`;
  return { account, record, balance: collected - spent, key, termMappingId: `card-${account.no}` };
}
/**
 * Spending has a negative effect, so the sign is turned; money coming in, cashback included, earns
 * 0. Rounding down happens for each booking: two purchases of 150 earn 1 point each, not 3
 * together.
 */
const earned = (account: Account, booking: Booking) => Math.max(0, Math.floor(-effectOn(account, booking) / EARNED));

/** Only the customer's own lock leaves the points free. */
export function checkRedeemable(call: SignedInCall, name: string) {
  if (!['ACTIVE', 'LOCKED'].includes(cardOf(call, name).status))
    throw refuse(400, ['Thẻ này hiện chưa thể đổi điểm', 'The points of this card cannot be redeemed'], 'CL-004');
}

function exchange(call: SignedInCall) {
  const { bank, text } = call;
  // Cuts off a prefix of digits, one character and dashes: 20-R-555 becomes 555. A name without it
  // stays as it is.
  const card = text('issuingContract').replace(/^\d+-\w-/, '');
  const { account, record, balance, key, termMappingId } = loyaltyOf(call, card);
  // What was exchanged under this key is not exchanged again: its answer was lost.
  const made = record.exchanges.find((one) => one.key === text('requestKey'));
  // Must come before the other checks. After a successful exchange the key has moved on and the
  // agreement is gone, so a repeated request would otherwise be refused.
  if (made) return {};
  checkRedeemable(call, card);
  const point = Number(text('point'));
  if (text('requestKey') !== key || text('termMappingId') !== termMappingId || !record.agreed)
    throw refuse(400, ['Điều khoản chưa được đồng ý', 'The terms have not been agreed to'], 'CL-001');
  // Text that is no number becomes NaN, which is not among the sums and is refused too.
  if (!SUMS.includes(point) || point > balance)
    throw refuse(400, ['Số điểm đổi không hợp lệ', 'This number of points cannot be redeemed'], 'CL-002');
  // The two legs cancel out, with one point booked as one dong from the bank's own rewards account
  // to the card's account.
  bank.ledger.book(
    [
      [bank.ledger.own('rewards'), -point],
      [account.no, point],
    ],
    { remark: ['Hoan tien doi diem the', 'Cashback for card points'] },
  );
  // Recorded after the booking, so a booking that throws costs no points. This entry lowers the
  // balance and also changes the next key.
  record.exchanges.push({ key, point, at: bank.clock.now() });
  // The customer has to agree again before the next exchange.
  record.agreed = false;
  return {};
}

const ABOUT: readonly { title: Words; lines: readonly Words[] }[] = [
  {
    title: ['Tích điểm', 'Earn points'],
    lines: [
      [`Mỗi ${EARNED} VND chi tiêu bằng thẻ được 1 điểm.`, `Every ${EARNED} VND spent with the card earn 1 point.`],
    ],
  },
  {
    title: ['Đổi điểm', 'Redeem points'],
    lines: [['1 điểm đổi được 1 VND, hoàn ngay vào thẻ.', '1 point gives 1 VND back on the card at once.']],
  },
];
/** The cards for well-off customers have theirs in sections, all others as one text. */
function description(language: 0 | 1, product: string) {
  const sections = ABOUT.map(({ title, lines }) => ({
    title: title[language],
    des: lines.map((line) => line[language]),
  }));
  // Other cards get the lines alone, joined by spaces and without titles; the sectioned form is
  // sent as JSON text.
  if (!/AFFLUENT/i.test(product)) return sections.flatMap(({ des }) => des).join(' ');
  return JSON.stringify(sections.map(({ title, des }) => ({ title: `<b>${title}</b>`, des })));
}

/**
 * Serves three routes, and the type in the request picks the shape of the answer: category
 * periods, cashback, or points earned if it is neither of these.
 */
function history(call: SignedInCall) {
  const { text, say, bank } = call;
  const { account, record } = loyaltyOf(call, text('cardId'));
  if (text('type') === 'CARD_GROUP') {
    const entry = (id: string, status: number, day: number) => ({
      status,
      groupName: say(CATEGORIES.find((one) => one.id === id)!.name),
      dateTo: written(day, 'DD/MM/YYYY'),
    });
    // The present category runs until the day before the next statement, and a waiting one is
    // listed with the date of that statement.
    const change = nextStatement(bank.clock.now());
    return [entry(record.group, 1, change - DAY), ...(record.next ? [entry(record.next, 3, change)] : [])];
  }
  const from = text('fromDate') ? dayOf(text('fromDate')) : 0;
  // One day is added because the upper bound is exclusive, so the whole of the last day counts.
  // Without dates nothing is cut off.
  const to = text('toDate') ? dayOf(text('toDate')) + DAY : Number.POSITIVE_INFINITY;
  // Entries are kept oldest first; toReversed gives the newest first in a copy and leaves the
  // stored order alone.
  const within = <Entry extends { at: number }>(entries: readonly Entry[]) =>
    entries.filter(({ at }) => at >= from && at < to).toReversed();
  const day = (at: number) => written(at, 'YYYY-MM-DD');
  if (text('type') === 'CASHBACK')
    return {
      loyalties: within(record.exchanges).map(({ at, point }) => ({
        transType: '36877',
        transDate: day(at),
        postDate: day(at),
        localAmount: point,
      })),
    };
  const purchases = within(account.bookings).map((booking) => ({
    transDetail: remarkFor(call, booking),
    transDate: day(booking.at),
    pointAdd: earned(account, booking),
  }));
  // Drops bookings that earned nothing, such as repayments or purchases under 100 dong.
  return { loyalties: purchases.filter(({ pointAdd }) => pointAdd) };
}

export const cardLoyaltyAnswers = answers({
  getConfig: ({ say, text }) => ({
    minOption: SUMS[0],
    descriptionVi: description(0, text('cardContractId')),
    descriptionEn: description(1, text('cardContractId')),
    detailUrl: say(['https://www.bank.example/diem-the', 'https://www.bank.example/en/card-points']),
    startDate: '2024-10-01',
  }),
  getPointLoyalty: (call) => {
    const { balance, key, termMappingId } = loyaltyOf(call, call.text('cardId'));
    // With a balance of 752,500 the options are 100,000, 200,000 and 500,000.
    const options = SUMS.filter((sum) => sum <= balance);
    return { point: balance, options: JSON.stringify(options), termMappingId, requestKey: key };
  },
  getTermAndConditionLoyalty: ({ address }) => ({ content: `${address}/ZIVAVODiraza/static/v2/card-rewards.pdf` }),
  tncConfirmForLoyalty: (call) => {
    // Finds the card through the account number inside the term id, looking only among the
    // customer's own cards.
    const card = call.customer.cards.find(({ creditAccount }) => `card-${creditAccount}` === call.rest[0]);
    if (!card) throw notYours();
    // Any status other than AGREED takes an earlier agreement back.
    loyaltyOf(call, card.cardId).record.agreed = call.text('status') === 'AGREED';
    return {};
  },
  requestLoyalty: exchange,
  cardGroupHistoryLoyalty: history,
  pointHistory: history,
  cashbackHistory: history,
  loyaltyCard: (call) => {
    const { record } = loyaltyOf(call, call.text('cardId'));
    return {
      msgData: CATEGORIES.map(({ id, name, counts }) => ({
        id,
        description: call.say(name),
        text: JSON.stringify({ group: counts.map((label) => ({ label: call.say(label) })) }),
        selected: id === record.group,
      })),
    };
  },
  setCardGroupLoyalty: (call) => {
    const group = CATEGORIES.find(({ id }) => id === call.text('cardGroup'));
    if (!group) throw refuse(400, ['Danh mục không hợp lệ', 'There is no such category'], 'CL-003');
    const { record } = loyaltyOf(call, call.text('cardId'));
    // A later choice before the statement replaces this one.
    record.next = group.id;
    call.bank.later(nextStatement(call.bank.clock.now()), () => {
      // Two choices in one period leave two of these waiting. The first to run takes over the
      // latest choice and clears it; the second finds none and keeps the category.
      record.group = record.next ?? record.group;
      record.next = undefined;
    });
    return {};
  },
});
