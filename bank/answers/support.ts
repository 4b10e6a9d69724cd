/*
 * Runs the support desk: customers dispute payments or send messages, follow their state and read
 * the answers. Both kinds become a Request through takeOn, which puts it at the head of the
 * customer's list and has it answered a day later. Disputes first find their payment with
 * paymentOf, which also decides which reasons are offered. The lists live in desks, one for each
 * customer, and the services for reading pick and reshape entries from them.
 */
import type { Bank } from '../bank';
import { answers, books, notYours, refuse, type SignedInCall, type Words } from '../call';
import { DAY, dayOf, written } from '../clock';
import { type Account, type Booking, effectOn, remarkFor, shown } from '../ledger';
import type { Customer } from '../people';

const PAGE = 20;
/** So often may one transaction be questioned online. */
const MOST_REQUESTS = 3;
const LONGEST = 500;

/** The app knows these by their Vietnamese texts, in both languages. */
const OPEN = 'Mở';
const AT_WORK = 'Đang xử lý';
const DONE = 'Hoàn thành';
/**
 * What the app may filter by. Requests here become AT_WORK or DONE at most; the last three are
 * offered but not set by this desk.
 */
const STATES = [AT_WORK, DONE, 'Đóng tại đơn vị tiếp nhận', 'Hủy tại đơn vị tiếp nhận', 'Đóng tại đơn vị xử lý'];
const DISPUTE = 'Tra soát giao dịch';
const SUPPORT = 'Yêu cầu hỗ trợ';
/**
 * The same text twice, so that say gives the Vietnamese one in either language.
 */
const CREDIT_CARD: Words = ['Thẻ tín dụng', 'Thẻ tín dụng'];

/** Where a questioned transaction comes from: a payment account, a credit card, a debit card. */
type Source = 'TKTT' | 'TTD' | 'TGN';

type Reason = { value: string; text: Words; requireDescription: boolean };

/**
 * transInvestInfo takes the fourth of these by its position, so a new reason must not come before
 * it.
 */
const TRANSFER_REASONS: Reason[] = [
  {
    value: 'NOT_RECEIVED',
    text: ['Người nhận chưa nhận được tiền', 'The money has not arrived'],
    requireDescription: false,
  },
  {
    value: 'WRONG_RECEIVER',
    text: ['Chuyển nhầm người nhận', 'I sent it to the wrong person'],
    requireDescription: true,
  },
  { value: 'WRONG_CONTENT', text: ['Sai nội dung chuyển tiền', 'The message is wrong'], requireDescription: true },
  { value: 'NOT_MINE', text: ['Tôi không thực hiện giao dịch này', 'I did not do this'], requireDescription: false },
];
/**
 * The request that customers start with uses the second of these by its position.
 */
const CARD_REASONS: Reason[] = [
  { value: 'NOT_MINE', text: ['Tôi không thực hiện giao dịch này', 'I did not do this'], requireDescription: false },
  { value: 'TWICE', text: ['Bị trừ tiền hai lần', 'I was charged twice'], requireDescription: false },
  {
    value: 'NOT_REFUNDED',
    text: ['Đã huỷ nhưng chưa được hoàn tiền', 'Cancelled but not refunded'],
    requireDescription: true,
  },
];

const SERVICES: [value: string, name: Words][] = [
  ['CH', [DISPUTE, 'Dispute a transaction']],
  ['TH', ['Dịch vụ thẻ', 'Cards']],
  ['TK', ['Tài khoản và tiết kiệm', 'Accounts and savings']],
  ['UD', ['Ứng dụng ngân hàng', 'The banking app']],
];

type Request = {
  code: string;
  at: number;
  status: string;
  type: string;
  category: Words;
  subcategory?: Words;
  item?: Words;
  /** What the customer wrote. */
  words: string;
  /**
   * Account and booking are kept themselves, not copied figures; amounts and remarks are worked
   * out from them when a request is shown.
   */
  payment?: { coreSn: string; account: Account; booking: Booking; cardNumber?: string };
  /** Sent as a message and not from a transaction. */
  isMessage?: boolean;
  /**
   * Empty until the desk has answered.
   */
  replies: { at: number; title: Words }[];
};

const LOOKED_AT: Words = [
  'Ngân hàng đã kiểm tra và xử lý yêu cầu của Quý khách. Cảm ơn Quý khách đã thông báo.',
  'We have looked into your request and resolved it. Thank you for telling us.',
];

/**
 * The serial is raised before use, so the first new code is YC240801. The codes that customers
 * start with lie below that and cannot clash.
 */
type Desk = { requests: Map<string, Request[]>; serial: number };

const desks = books((bank): Desk => {
  const now = bank.clock.now();
  // New customers start with an empty list. Others get an answered message and, if their second
  // card has a credit account with a booking, an open dispute about it as well. The newer one
  // stands first, as everywhere in these lists.
  const first = ({ cif, cards, isNew }: Customer): Request[] => {
    if (isNew) return [];
    const account = bank.ledger.find(cards[1]?.creditAccount ?? '');
    const booking = account?.bookings[0];
    const card: Request | undefined = account &&
      booking && {
        code: 'YC240702',
        at: now - 2 * DAY,
        status: AT_WORK,
        type: DISPUTE,
        category: CREDIT_CARD,
        subcategory: ['Giao dịch thẻ', 'Card payment'],
        item: CARD_REASONS[1]!.text,
        words: 'Tôi chỉ thanh toán một lần nhưng bị trừ tiền hai lần.',
        payment: { coreSn: `card-${cif}`, account, booking, cardNumber: masked(cards[1]!.cardNo) },
        replies: [],
      };
    const answered: Request = {
      code: 'YC240615',
      at: now - 10 * DAY,
      status: DONE,
      type: SUPPORT,
      category: SERVICES[1]![1],
      words: 'Tôi muốn đổi địa chỉ nhận thẻ.',
      isMessage: true,
      replies: [
        {
          at: now - 9 * DAY,
          title: [
            'Địa chỉ nhận thẻ của Quý khách đã được cập nhật. Thẻ sẽ đến trong 5 ngày làm việc.',
            'The address for your card has been changed. It will arrive within 5 working days.',
          ],
        },
      ],
    };
    return card ? [card, answered] : [answered];
  };
  return { requests: new Map([...bank.customers.values()].map((one) => [one.cif, first(one)])), serial: 240_800 };
});

/**
 * The first six and last four characters stay, with six stars between them whatever the length:
 * 1234567890123456 becomes 123456******3456.
 */
const masked = (no: string) => `${no.slice(0, 6)}******${no.slice(-4)}`;

/**
 * A customer without an entry is treated as one without requests; takeOn makes the entry when it
 * is needed.
 */
const requestsOf = ({ bank, customer }: { bank: Bank; customer: Customer }) =>
  desks(bank).requests.get(customer.cif) ?? [];

/** A payment out of the customer's own accounts or cards; card payments are named by their day and amount. */
function paymentOf({ bank, customer, text }: SignedInCall) {
  const coreSn = text('coreSn');
  for (const account of bank.ledger.ownedBy(customer.cif)) {
    // Only bookings that took money from the account count. Two card payments of the same day and
    // amount share one name, and the first one found stands for both.
    const booking = account.bookings.find((one) => {
      const units = effectOn(account, one);
      const day = written(one.at, 'YYYY-MM-DD');
      return units < 0 && [one.sn, `${day}-${shown(-units, account.currency)}`].includes(coreSn);
    });
    if (!booking) continue;
    // An account that belongs to a credit card settles the matter. Otherwise a match by serial
    // number means a payment from the account, and a match by day and amount means the debit card,
    // if the customer has one.
    const card = customer.cards.find(({ creditAccount }) => creditAccount === account.no);
    const paidByCard =
      card ?? (booking.sn === coreSn ? undefined : customer.cards.find(({ cardType }) => cardType === 'D'));
    const source: Source = card ? 'TTD' : paidByCard ? 'TGN' : 'TKTT';
    return { coreSn, account, booking, source, cardNumber: paidByCard && masked(paidByCard.cardNo) };
  }
  // Reached when no own account has such a payment, so payments of others cannot be questioned.
  throw notYours();
}

const made = (call: SignedInCall) =>
  requestsOf(call).filter(({ payment }) => payment?.coreSn === paymentOf(call).coreSn);

const count = (call: SignedInCall) => {
  const earlier = made(call);
  // The list runs from newest to oldest, so the first entry is the latest; without one latestTime
  // stays undefined.
  return { count: earlier.length, latestTime: earlier[0] && written(earlier[0].at, 'DD/MM/YYYY') };
};

/** Takes a request on; the desk answers it within a day. */
function takeOn({ bank, customer }: SignedInCall, about: Omit<Request, 'code' | 'at' | 'status' | 'replies'>): Request {
  const desk = desks(bank);
  const at = bank.clock.now();
  const request: Request = { ...about, code: `YC${++desk.serial}`, at, status: OPEN, replies: [] };
  // Put in front, because count and the pages of getMessage rely on the newest coming first.
  desk.requests.set(customer.cif, [request, ...requestsOf({ bank, customer })]);
  // The callback changes the very object that stands in the list, so the answer shows up without a
  // search. Messages and disputes are answered alike.
  bank.later(at + DAY, () => {
    request.status = DONE;
    request.replies.push({ at: at + DAY, title: LOOKED_AT });
  });
  return request;
}

/** What the customer wrote stands before the mark; what follows is the phone's own account of the payment. */
const wordsOf = (description: string) => (description.split('###')[0] ?? '').trim();

function question(call: SignedInCall, words: string, reason?: Words) {
  // The source only serves to choose the wording below and is not stored with the payment.
  const { source, ...payment } = paymentOf(call);
  if (words.length > LONGEST) throw refuse(400, ['Nội dung quá dài', 'This text is too long'], 'SP-002');
  // Three earlier requests refuse the fourth. They are counted by coreSn, whatever their state, so
  // an answered one still counts.
  if (made(call).length >= MOST_REQUESTS)
    throw refuse(
      400,
      ['Giao dịch này đã hết số lần được phép tra soát', 'This transaction cannot be disputed again'],
      'SP-003',
    );
  return takeOn(call, {
    type: DISPUTE,
    category: source === 'TTD' ? CREDIT_CARD : ['Tài khoản thanh toán', 'Payment account'],
    subcategory: source === 'TKTT' ? ['Giao dịch tài khoản', 'Account payment'] : ['Giao dịch thẻ', 'Card payment'],
    item: reason,
    words,
    payment,
  });
}

/**
 * Credit and debit cards share one list; only payments straight from an account get the reasons
 * for transfers.
 */
const reasonsFor = (call: SignedInCall) => (paymentOf(call).source === 'TKTT' ? TRANSFER_REASONS : CARD_REASONS);

function createRequest(call: SignedInCall) {
  // Sought only among the reasons that fit this payment, so NOT_RECEIVED is refused for a card
  // payment.
  const reason = reasonsFor(call).find(({ value }) => value === call.text('item'));
  const words = wordsOf(call.text('description'));
  // Judged after the phone's part is cut off: a description that begins with the mark counts as
  // empty, which WRONG_CONTENT refuses and TWICE accepts.
  if (!reason || (reason.requireDescription && !words))
    throw refuse(400, ['Vui lòng chọn lý do và nhập chi tiết', 'Please choose a reason and add details'], 'SP-001');
  const { code, at, status, subcategory, item, payment } = question(call, words, reason.text);
  return {
    workOrderCode: code,
    status,
    receptionDate: written(at, 'YYYY-MM-DDTHH:mm:ss'),
    subcategory: subcategory && call.say(subcategory),
    item: item && call.say(item),
    ...amountOf(payment),
  };
}

/**
 * Without a payment this is undefined, and spreading it into an answer adds no fields. The effect
 * is negative for money out, so its sign is dropped.
 */
const amountOf = (payment: Request['payment']) =>
  payment && {
    transactionAmount: shown(Math.abs(effectOn(payment.account, payment.booking)), payment.account.currency),
    currencyCode: payment.account.currency,
  };

/**
 * All signs are replaced in one pass, so the & of a fresh code is not escaped again: a<b becomes
 * a&#60;b.
 */
const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
/**
 * Escaping is done line by line before the tags are added, so only these tags remain markup.
 */
const paragraphs = (text: string) =>
  text
    .split('\n')
    .map((line) => `<p>${escaped(line)}</p>`)
    .join('');

function details(call: SignedInCall) {
  // Searched only in the customer's own list; a code from someone else's is refused like an
  // unknown one.
  const request = requestsOf(call).find(({ code }) => code === call.text('workOrderCode'));
  if (!request) throw notYours();
  const { code, at, status, type, category, subcategory, item, words, payment, replies } = request;
  return {
    requestDetail: {
      workOrderCode: code,
      status,
      receptionDate: written(at, 'YYYY-MM-DDTHH:mm:ss'),
      requestType: type,
      category: call.say(category),
      subcategory: subcategory && call.say(subcategory),
      item: item && call.say(item),
      description: paragraphs(
        [
          words,
          payment && `${call.say(['Nội dung giao dịch', 'Payment details'])}: ${remarkFor(call, payment.booking)}`,
        ]
          .filter(Boolean)
          .join('\n'),
      ),
      debitAccount: payment?.account.no,
      cardNumber: payment?.cardNumber,
      creditAccount: payment?.booking.to?.no,
      transactionDate: payment && written(payment.booking.at, 'YYYY-MM-DD'),
      ...amountOf(payment),
    },
    feedbackHistoryDtoList: {
      feedbackHistoryDtoList: replies.map((reply) => ({
        createTime: written(reply.at, 'YYYY-MM-DD HH:mm:ss'),
        title: call.say(reply.title),
      })),
    },
  };
}

export const supportAnswers = answers({
  checkRequest: count,
  checkInvest: count,
  // The text of each reason is taken out and put back in the customer's language, while value and
  // requireDescription pass unchanged. createRequest expects that value back as item.
  getListTrasacType: (call) => ({
    list: reasonsFor(call).map(({ text, ...reason }) => ({ ...reason, text: call.say(text) })),
    requestSource: paymentOf(call).source,
  }),
  createRequest,

  getCategory: () => ({ data: { status: STATES.map((text) => ({ text })) } }),
  queryRequest: (call) => {
    const { body, text, say } = call;
    // Without a list of states the set is empty and no request matches.
    const wanted = new Set(Array.isArray(body.status) ? body.status : []);
    // A start that gives no usable day becomes 0, which lets in everything from the beginning.
    const first = dayOf(text('createTimeFrom')) || 0;
    // The last day counts in full: with an end of 3 March, requests pass until 4 March begins.
    // Without a usable end the limit is infinite, and adding a day leaves it so.
    const last = (dayOf(text('createTimeTo')) || Number.POSITIVE_INFINITY) + DAY;
    const content = requestsOf(call)
      .filter(({ status, at }) => wanted.has(status) && at >= first && at < last)
      .map(({ code, at, status, type, category, subcategory, item, payment }) => ({
        workOrderCode: code,
        status,
        createTime: written(at, 'DD/MM/YYYY HH:mm:ss'),
        requestType: type,
        category: say(category),
        subCategory: subcategory && say(subcategory),
        item: item && say(item),
        ...amountOf(payment),
      }));
    return { data: { content: { content } } };
  },
  viewRequest: (call) => ({ data: details(call) }),

  getServiceSupport: ({ say }) => SERVICES.map(([value, name]) => ({ value, discription: say(name) })),
  sendMessage: (call) => {
    const { text } = call;
    const service = SERVICES.find(([value]) => value === text('serviceType'));
    // Title and content become two lines of one text. Either may be blank, but not both.
    const words = [text('title').trim(), text('content').trim()].filter(Boolean).join('\n');
    // The limit is 1,000 characters for both together, twice that of a dispute, with the line
    // break counted in.
    if (!service || !words || words.length > 2 * LONGEST)
      throw refuse(400, ['Vui lòng nhập đầy đủ thông tin', 'Please fill in everything'], 'SP-004');
    // The mark isMessage is what brings the request into getMessage; queryRequest lists it with or
    // without.
    return { messageId: takeOn(call, { type: SUPPORT, category: service[1], words, isMessage: true }).code };
  },
  getMessage: (call) => {
    const { text, say } = call;
    // Page 1 starts at entry 0 and page 2 at entry 20. A missing, zero or negative number gives
    // page 1.
    const first = (Math.max(1, Number(text('pageNo')) || 1) - 1) * PAGE;
    const listMessage = requestsOf(call)
      .filter(({ isMessage }) => isMessage)
      .slice(first, first + PAGE)
      .map(({ code, at, status, words, replies }) => ({
        messageId: code,
        workOrderCode: code,
        codeStatus: status === OPEN ? 'NEWR' : 'DONE',
        status: say(status === OPEN ? ['Chưa xử lý', 'New'] : ['Đã xử lý', 'Resolved']),
        strDate: written(at, 'DD/MM/YYYY'),
        strTime: written(at, 'HH:mm'),
        content: words.replaceAll('\n', ' · '),
        acceptContent: replies[0] && say(replies[0].title),
      }));
    return { listMessage };
  },
  deleteMessage: (call) => {
    const message = requestsOf(call).find(({ code, isMessage }) => isMessage && code === call.text('messageId'));
    if (!message) throw notYours();
    // Only hides it from the messages: the request stays in the list, is still answered and can
    // still be found by queryRequest. A second deletion is refused, as the mark is gone.
    message.isMessage = false;
    return {};
  },
  // Accounts of other kinds than CA and SA are left out, and cards appear in masked form only.
  getAccNo: ({ bank, customer }) => ({
    data: [
      ...bank.ledger.ownedBy(customer.cif).flatMap(({ kind, no }) => (kind === 'CA' || kind === 'SA' ? [no] : [])),
      ...customer.cards.map(({ cardNo }) => masked(cardNo)),
    ],
  }),

  // Reasons go out as plain texts without a value, so addInvest gets back a text and not a code.
  transInvestInfo: ({ say }) => [
    {
      id: '1',
      nameType: say(['Chuyển tiền', 'Transfer']),
      listBkReason: TRANSFER_REASONS.map(({ text }) => ({
        reason: say(text),
        listBkInvestRequirement: [
          { requirementName: say(['Kiểm tra giao dịch', 'Look into the payment']) },
          { requirementName: say(['Hoàn trả tiền', 'Return the money']) },
        ],
      })),
    },
    {
      id: '2',
      nameType: say(['Giao dịch khác', 'Another payment']),
      listBkReason: [
        {
          reason: say(TRANSFER_REASONS[3]!.text),
          listBkInvestRequirement: [{ requirementName: say(['Kiểm tra giao dịch', 'Look into the payment']) }],
        },
      ],
    },
  ],
  addInvest: (call) => {
    // No metaContent counts as an empty object, which leaves the words empty. They are not
    // required here, unlike for some reasons in createRequest.
    const { contentInvest = '' }: { contentInvest?: string } = JSON.parse(call.text('metaContent') || '{}');
    const reason = call.text('investReason');
    // The text comes in the language the customer saw, so it stands for both. The limits on length
    // and number of requests are those of question.
    question(call, contentInvest, reason ? [reason, reason] : undefined);
    return {};
  },
});
