/*
 * Answers the app's calls about money gifts, and about pictures laid over ordinary transfers. A
 * gift takes two calls: the first checks the order and stores the work to be done behind a proof,
 * the second settles that proof, and only then does money move. Pictures go another way: they are
 * attached afterwards to a booking that is already in the ledger, and kept in a list for each
 * bank. The lists of gifts read the shared gift book and narrow it to the signed-in customer.
 */
import { existsSync, readFileSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import type { Bank } from '../bank';
import { answers, books, Content, notYours, openServices, refuse, type SignedInCall } from '../call';
import { type Booking, effectOn, remarkFor } from '../ledger';
import { giftRecord, luckyMoney, offersCard } from '../luckyMoney';
import type { Customer } from '../people';
import { FACE_CHECK_ABOVE } from '../verification';
import { stepsForTransfer } from './limits';
import { writeTo } from './notices';
import {
  carryOut,
  checkOrders,
  checkSum,
  prepareTransfer,
  readOrder,
  receiverAt,
  rememberReceiver,
  warningAbout,
} from './transfers';
import { accountBehind } from './virtualAccounts';

const LEAST = 10_000;
/**
 * Names the kind of proof. Preparing and settling must use the same value, so that a token for
 * another purpose does not complete a gift.
 */
const PURPOSE = 'luckyMoney';

/**
 * Puts commas between thousands in both languages: 10000 becomes 10,000.
 */
const grouped = (dong: number) => dong.toLocaleString('en-US');

/**
 * Checks everything that can refuse the gift, then leaves the booking to a closure. What the
 * customer confirms later is therefore the order, greeting and card read here; the second call
 * sends none of them again.
 */
function prepareGift(call: SignedInCall) {
  const { bank, customer, text, body, say } = call;
  checkSum(body);
  const order = readOrder(call);
  const { from, to, units, remark } = order;
  const card = text('idCard');
  // It stands in quotation marks wherever the receiver reads it, and ends none.
  const greeting = text('greeting').trim().slice(0, 150).replace(/["“”]/g, "'");
  if (order.kind !== 'N' || text('isNow') !== 'true' || !offersCard(card))
    throw refuse(400, ['Yêu cầu lì xì không hợp lệ', 'This gift cannot be sent'], 'LX-001');
  // A gift has no step in which a face could be shown.
  if (units < LEAST || units > FACE_CHECK_ABOVE)
    throw refuse(
      400,
      [
        `Mỗi lần lì xì từ ${grouped(LEAST)} đến ${grouped(FACE_CHECK_ABOVE)} VND`,
        `A gift can be ${grouped(LEAST)} to ${grouped(FACE_CHECK_ABOVE)} VND`,
      ],
      'LX-002',
    );
  // The day's earlier transfers can call for a face check even when this amount alone is within
  // the bounds. Transfers between own accounts skip this test.
  if (!order.isOwn && stepsForTransfer(call, units).includes('FACE_AUTHEN'))
    throw refuse(
      400,
      [
        'Hôm nay Quý khách đã chuyển nhiều. Từ số tiền này, ngân hàng cần xác thực khuôn mặt: vui lòng dùng Chuyển tiền.',
        'You have sent a lot today. From here on we check your face: please make a transfer instead.',
      ],
      'LX-003',
    );
  const { holder } = receiverAt(bank, to.no);
  checkOrders(bank, customer, from, [order]);

  const perform = () => {
    // The money goes first: if this throws, neither a gift nor a notice comes into being. The
    // notice in turn needs the id of the gift for its link.
    const { sn } = carryOut(bank, customer, order);
    const gift = luckyMoney(bank).add({ from: customer, to: holder, fromAcc: from.no, dong: units, greeting, card });
    writeTo(bank, holder.cif, {
      kind: 'gift',
      typeCode: 'NEWS',
      dataJson: JSON.stringify({ deepLink: `app://lixi_tet?etId=${gift.id}` }),
      title: [`${customer.fullName} vừa lì xì cho Quý khách`, `Lucky money from ${customer.fullName}`],
      content: [
        `${grouped(units)} VND kèm lời chúc: “${greeting}”. Mở thiệp để xem.`,
        `${grouped(units)} VND with the wish: “${greeting}”. Open the card to see it.`,
      ],
    });
    return { coreSn: sn, egcCode: gift.code };
  };
  const proved = prepareTransfer(call, PURPOSE, order, perform);
  // The receiver is remembered under the token, so this has to follow the preparation.
  rememberReceiver(bank, proved.tokenTransaction, customer, order);
  // The balance shown is the one before the gift, less the floor of the account: 1,000,000 with a
  // floor of 50,000 gives 950,000. An account without a floor counts as 0.
  return {
    tokenTransaction: proved.tokenTransaction,
    fee: 0,
    availableBalance: from.balance - (from.floor ?? 0),
    lblFromAcc: from.no,
    lblBenefitAcc: to.no,
    lblBenefitName: to.name,
    lblAmount: String(units),
    lblRemark: remark,
    lblScheduleFromTime: say(['Chuyển ngay', 'Now']),
    invalidAuthMethod: proved.invalidAuthMethod,
    ...warningAbout(call, [order]),
  };
}

/** Pages are counted from 0; a page that is not there is empty. */
function pageOf<Item>(items: readonly Item[], { text }: SignedInCall) {
  // An empty, zero or unreadable size becomes 10, and others are held between 1 and 50: -5 gives 1
  // and 500 gives 50.
  const size = Math.min(50, Math.max(1, Number(text('size')) || 10));
  // Page 2 of size 10 starts at item 20; a negative or unreadable page counts as page 0.
  const first = Math.max(0, Math.trunc(Number(text('page')) || 0)) * size;
  return {
    content: items.slice(first, first + size),
    totalElements: items.length,
    totalPages: Math.ceil(items.length / size),
  };
}

/**
 * Compares customers as objects, so the gift must hold the same customer object as the call.
 * Narrowing comes before paging, or a page would be cut from other people's gifts too.
 */
const giftsOf = (call: SignedInCall, side: 'from' | 'to') => {
  const { bank, customer, address } = call;
  const mine = luckyMoney(bank).gifts.filter((gift) => gift[side] === customer);
  return pageOf(mine, call).content.map((gift) => giftRecord(gift, address));
};

/** The cards of the older kind of gift, by the number that travels with a transfer. */
const CARDS: Record<string, string> = { 1: 'fortune', 2: 'blossom', 3: 'lantern', 4: 'children' };
/**
 * The path is the one that the open service at the end answers: card 2 gives lixi/blossom.webp.
 */
const pictureOf = (cardId: string) => `lixi/${CARDS[cardId]}.webp`;

type Dressed = { cardId: string; booking: Booking; sender: Customer };
/**
 * One list for each bank, newest first, because new entries are put at the front.
 */
const dressed = books((): Dressed[] => []);

/** An own account, by its number or by one that stands for it. */
function ownAccount({ bank, customer }: SignedInCall, no: string) {
  const account = bank.ledger.find(no) ?? accountBehind(bank, no);
  // An unknown number and an account of somebody else get the same refusal, so the answer does not
  // tell which it was.
  if (!account || account.owner !== customer.cif) throw notYours();
  return account;
}

/** The newest transfer that is just so and has no card yet. */
function transferOf(bank: Bank, { cif }: Customer, from: string, to: string, dong: number) {
  const account = bank.ledger.find(from);
  if (account?.owner !== cif) return undefined;
  // Holds the booking objects themselves, so two transfers alike in every detail stay distinct.
  // The newest gets the first card, and a second claim finds the earlier one.
  const taken = new Set(dressed(bank).map(({ booking }) => booking));
  return account.bookings.findLast(
    (booking) =>
      booking.service === 'N' && booking.to?.no === to && effectOn(account, booking) === -dong && !taken.has(booking),
  );
}

export const campaignsAnswers = answers({
  transferSendOTPLuckyMoney: prepareGift,
  transferCompleteLuckyMoney: ({ bank, customer, text }) => {
    const verification = bank.verifications.find(text('tokenTransaction'), customer);
    // Settling runs the closure stored with the proof; its result brings the serial number of the
    // booking and the code of the gift.
    const done = bank.verifications.settle<object>(PURPOSE, verification, text('otpInput'));
    return { completed: true, ...done };
  },
  listCodeLuckyMoney: (call) => {
    const { gifts } = luckyMoney(call.bank);
    // Gifts without a code are left out before paging, so the totals count codes and not gifts.
    const codes = gifts
      .filter(({ from, code }) => from === call.customer && code)
      .map(({ code, at }) => ({ egcCode: code, createdAt: new Date(at).toISOString() }));
    return { data: pageOf(codes, call) };
  },
  listWinnerLuckyMoney: ({ bank, say }) => luckyMoney(bank).board(say),
  luckyMoneyHistoryReceived: (call) => giftsOf(call, 'to'),
  luckyMoneyHistorySent: (call) => giftsOf(call, 'from'),
  luckyMoneyNotifyDetail: ({ bank, customer, text, address }) =>
    giftRecord(luckyMoney(bank).giftFor(text('tranId'), customer), address),

  getListImgLuckyMoney: () => ({
    listImgLucky: Object.keys(CARDS).map((cardId) => ({ cardId, cardImageUrl: pictureOf(cardId) })),
  }),
  updateLuckyMoney: ({ bank, customer, text }) => {
    const booking = transferOf(bank, customer, text('fromAccountNo'), text('toBenefitAccount'), Number(text('amount')));
    const cardId = text('idImg');
    if (!booking || !CARDS[cardId]) throw notYours();
    dressed(bank).unshift({ cardId, booking, sender: customer });
    return {};
  },
  getListLuckyMoney: (call) => {
    // Takes the digits out of a quoted, comma-separated list. With no digits the match is null,
    // which becomes an empty list and so an empty answer.
    const numbers = call.text('listAccountNo').match(/\d+/g) ?? [];
    // Uses the number of the account found, not the one sent, since the legs below are compared
    // with real account numbers.
    const accounts = new Set(numbers.map((no) => ownAccount(call, no).no));
    // A booking counts when any of its legs touches a chosen account, so the receiver sees the
    // picture as well as the sender. The amount is the largest leg: -70,000 and 70,000 give
    // 70,000.
    const luckyMoneyHistory = dressed(call.bank)
      .filter(({ booking }) => booking.legs.some(([no]) => accounts.has(no)))
      .map(({ cardId, booking, sender }) => ({
        urlImg: pictureOf(cardId),
        toBenefitAccount: booking.to?.no,
        customerName: sender.fullName,
        amount: Math.max(...booking.legs.map(([, units]) => units)),
        createTime: booking.at,
        remark: remarkFor(call, booking),
      }));
    return { luckyMoneyHistory };
  },
});

export const campaignsOpenServices = openServices({
  'GET lixi/{name}.webp': ({ path }) => {
    const file = resolve(__dirname, '../pictures', `${basename(path.name ?? '')}@2x.webp`);
    if (!existsSync(file)) throw refuse(404, ['Không tìm thấy hình', 'There is no such picture']);
    return new Content('image/webp', readFileSync(file));
  },
});
