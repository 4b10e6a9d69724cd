/*
 * Keeps each customer's inbox of letters and answers the phone's questions about letters and
 * balance changes. Letters are stored per bank, while balance changes are worked out from the
 * ledger's bookings at each request, with only the ids of the deleted ones remembered. The open
 * answers find the customer by the phone's active code, the others get the signed-in customer, and
 * both work on the same inbox. A customer needs an inbox before anything here reads it: it is made
 * with the bank's first set, or by openInbox for who comes later.
 */
import type { Bank } from '../bank';
import { answers, books, type Call, notYours, openAnswers, type Reader, signedOut, type Words } from '../call';
import { DAY, dayOf, written } from '../clock';
import { type Account, type Booking, effectOn, feeOf, remarkFor, shown } from '../ledger';
import { type Customer, isSettled } from '../people';
import { sharingOf } from './sharing';

/**
 * Both the letters and the balance changes are handed out in pages of this size.
 */
const PAGE = 20;

/**
 * The texts stay in both languages here; an answer picks one with say only when it is sent, so the
 * same letter can be read in either.
 */
type Notice = {
  messageId: string;
  at: number;
  title: Words;
  content: Words;
  type: Words;
  typeCode: string;
  notifyType?: 'A';
  htmlContent?: Words;
  dataJson?: string;
  description?: string;
  voucherCode?: string;
  linkDetail?: string;
  notiType?: string;
  unread: boolean;
};

/**
 * The satisfies clause checks each pair but keeps the exact keys, so a letter of a kind that is
 * not listed here does not compile.
 */
const KINDS = {
  news: ['Tin tức', 'News'],
  offer: ['Ưu đãi', 'Offers'],
  bill: ['Thanh toán hoá đơn', 'Bills'],
  transfer: ['Chuyển tiền', 'Transfers'],
  support: ['Hỗ trợ', 'Support'],
  game: ['Trò chơi', 'Games'],
  loan: ['Khoản vay', 'Loans'],
  gift: ['Lì xì', 'Lucky money'],
} as const satisfies Record<string, Words>;

/**
 * Encoding is needed twice over: a bare # would start a fragment of the address, and a bare double
 * quote would end the src attribute that page puts this into.
 */
const PICTURE = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 140"><rect width="360" height="140" rx="12" fill="#FFE3D1"/><circle cx="290" cy="60" r="70" fill="#FFC9A8"/><rect x="40" y="40" width="120" height="76" rx="10" fill="#FB6719"/><rect x="40" y="58" width="120" height="14" fill="#C94A0B"/></svg>',
)}`;

const page = (vietnamese: string, english: string): Words => [
  `<img src="${PICTURE}"><p>${vietnamese}</p>`,
  `<img src="${PICTURE}"><p>${english}</p>`,
];

/**
 * What has to be given to write a letter. The kind is not stored: it is exchanged for the pair of
 * words in KINDS when the notice is made.
 */
type Written = Pick<Notice, 'title' | 'content' | 'typeCode'> & Partial<Notice> & { kind: keyof typeof KINDS };

/** What the bank has written to everybody, the newest first. */
const LETTERS: Written[] = [
  {
    kind: 'offer',
    typeCode: 'NEWS',
    notifyType: 'A',
    notiType: 'PC',
    title: ['Hoàn tiền 10% khi thanh toán bằng mã QR', '10% back when you pay by QR code'],
    content: ['Áp dụng đến hết tháng này', 'Until the end of this month'],
    htmlContent: page(
      'Quét mã QR tại các cửa hàng có biểu tượng của ngân hàng để được <b>hoàn 10%</b>, tối đa 50,000 VND mỗi ngày.',
      'Scan the QR code in shops that show our sign and get <b>10% back</b>, up to 50,000 VND a day.',
    ),
  },
  {
    kind: 'bill',
    typeCode: 'BP',
    title: ['Hoá đơn tiền điện sắp đến hạn', 'Your electricity bill is due soon'],
    content: [
      'Quý khách có hoá đơn tiền điện đến hạn trong 3 ngày tới. Thanh toán ngay trên ứng dụng để không bị gián đoạn.',
      'Your electricity bill is due within 3 days. Pay it in the app so that nothing is interrupted.',
    ],
  },
  {
    kind: 'game',
    typeCode: 'PS',
    title: ['Đập heo Vellagro', 'Vellagro piggy banks'],
    content: [
      '<p>Đập heo Vellagro để nhận quà mỗi ngày. <a href="https://www.bank.example/game">Chơi ngay</a></p>',
      '<p>Smash a Vellagro piggy bank and win every day. <a href="https://www.bank.example/game">Play now</a></p>',
    ],
  },
  {
    kind: 'transfer',
    typeCode: 'TR',
    title: ['Chuyển tiền nhanh không mất phí', 'Fast transfers free of charge'],
    content: [
      'Từ hôm nay, mọi giao dịch chuyển tiền nhanh 24/7 của Quý khách được miễn phí.',
      'From today all your fast transfers are free of charge, day and night.',
    ],
  },
  {
    kind: 'offer',
    typeCode: 'NEWS',
    voucherCode: 'CAPHE50',
    title: ['Quà tặng cà phê cuối tuần', 'A coffee for the weekend'],
    content: [
      'Đưa mã này cho nhân viên khi thanh toán để được giảm 50%.',
      'Show this code when you pay and get half off your coffee.',
    ],
  },
  {
    kind: 'support',
    typeCode: 'CSD',
    dataJson: JSON.stringify({ deepLink: 'app://CSDRequestDetail?workOrderCode=YC240615' }),
    title: ['Yêu cầu hỗ trợ của Quý khách đã được xử lý', 'Your support request has been answered'],
    content: [
      'Ngân hàng đã phản hồi yêu cầu YC240615. Quý khách có thể xem kết quả trong ứng dụng.',
      'We have answered request YC240615. You can read the answer in the app.',
    ],
  },
  {
    kind: 'news',
    typeCode: 'NEWS',
    notifyType: 'A',
    linkDetail: 'www.bank.example/an-toan',
    title: ['Cảnh báo lừa đảo: không cung cấp mã xác thực cho bất kỳ ai', 'Beware of fraud: never share your codes'],
    content: ['Ngân hàng không bao giờ hỏi mật khẩu hay mã xác thực.', 'We never ask for your password or your codes.'],
    htmlContent: [
      '<p>Ngân hàng <b>không bao giờ</b> gọi điện hoặc nhắn tin để hỏi mật khẩu, mã PIN hay mã xác thực.</p><ul><li>Không bấm vào liên kết lạ.</li><li>Không cài ứng dụng ngoài cửa hàng chính thức.</li></ul>',
      '<p>We <b>never</b> call or write to ask for your password, PIN or codes.</p><ul><li>Do not follow unknown links.</li><li>Install apps from the official stores only.</li></ul>',
    ],
  },
];

const STAFF_LOAN: Written = {
  kind: 'loan',
  typeCode: 'NEWS',
  description: 'ACF0682',
  title: ['Thông báo Hạn mức đã được phê duyệt', 'Thông báo Hạn mức đã được phê duyệt'],
  content: [
    'Hạn mức vay dành cho cán bộ nhân viên của Quý khách đã được phê duyệt.',
    'Your staff loan limit has been approved.',
  ],
};

/** A customer's notices, and which balance changes they have deleted. */
type Inbox = { notices: Notice[]; deleted: Set<string> };

const inboxes = books((bank) => {
  // Runs on across all customers of the bank, so no two of these letters share an id. The first
  // one gets 500001.
  let serial = 500_000;
  // The index sets age and state: letter 0 is 0.1 × 1.7 = 0.17 days old, letter 1 is 1.1 × 1.7 =
  // 1.87 days old, and the first four are unread. Staff get their loan letter at index 0, which
  // moves every other letter one place down.
  const letter = ({ kind, ...text }: Written, index: number): Notice => ({
    ...text,
    messageId: String(++serial),
    type: KINDS[kind],
    at: bank.clock.now() - (index + 0.1) * 1.7 * DAY,
    unread: index < 4,
  });
  return new Map(
    [...bank.customers.values()].map(({ cif, staffCode }): [string, Inbox] => [
      cif,
      { notices: (staffCode ? [STAFF_LOAN, ...LETTERS] : LETTERS).map(letter), deleted: new Set() },
    ]),
  );
});

/** Who is new here has missed all letters so far. */
export const openInbox = (bank: Bank, cif: string) => inboxes(bank).set(cif, { notices: [], deleted: new Set() });

/**
 * Shared by all banks. The L in front of the number keeps these ids apart from the purely numeric
 * ones of the first letters.
 */
let letters = 0;
/** A letter to one customer. */
export function writeTo(bank: Bank, cif: string, { kind, ...text }: Written) {
  // The text is spread first, so the id, time and unread mark set here win over any that it brings
  // along.
  const notice = { ...text, messageId: `L${++letters}`, type: KINDS[kind], at: bank.clock.now(), unread: true };
  // Put in front, because the inbox is kept newest first and is paged without sorting. A customer
  // without an inbox makes this throw.
  inboxes(bank).get(cif)!.notices.unshift(notice);
}

/**
 * Whose phone asks. Notices can be read without a session: the code that only this phone was given opens them, and
 * nothing else.
 */
function readerOf({ bank, text }: Call): Customer | undefined {
  // Without a code there is nothing to search, so a phone whose own code is empty can never match.
  // A matching phone must also pass isSettled.
  const code = text('activeCode');
  for (const customer of code ? bank.customers.values() : [])
    for (const phone of customer.phones.values()) if (phone.activeCode === code && isSettled(phone)) return customer;
}
function reader(call: Call) {
  // For answers that make no sense without a customer. The count of unread notices calls readerOf
  // itself, since it answers 0 instead of failing.
  const customer = readerOf(call);
  if (!customer) throw signedOut();
  return { customer, inbox: inboxes(call.bank).get(customer.cif)! };
}

const pageOf = <Item>(items: Item[], number: string) => {
  // Pages count from 1: page 3 starts at (3 - 1) × 20 = 40 and ends before 60. A missing number,
  // 0, a negative one or plain text all lead to page 1, and a page past the end is empty.
  const first = (Math.max(1, Number(number) || 1) - 1) * PAGE;
  return items.slice(first, first + PAGE);
};

const within = ({ text }: Call) => {
  // A missing or unreadable date leaves its side open: the start becomes 0 and the end infinity.
  // One day is added to the end, which is itself excluded, so that what happened during the last
  // day still counts.
  const first = dayOf(text('fromDate')) || 0;
  const last = (dayOf(text('toDate')) || Number.POSITIVE_INFINITY) + DAY;
  return ({ at }: { at: number }) => at >= first && at < last;
};

/**
 * One booking as seen from one account, with that account's balance right after it. The id joins
 * both numbers because a transfer between two accounts of one customer is a single booking but two
 * movements.
 */
type Movement = { id: string; at: number; account: Account; booking: Booking; balance: number; type: string };

/** Every movement on the accounts that a customer may see, the newest first. */
function movements(bank: Bank, customer: Customer): Movement[] {
  // The final sort puts later moments first and, within one moment, the higher serial number. Two
  // movements of one booking compare as equal and keep the order of their accounts, as the sort is
  // stable.
  return bank.ledger
    .all()
    .flatMap((account) => {
      // Accounts of other kinds, and those that sharingOf gives this customer no view of,
      // contribute nothing.
      const sharing = /CA|SA/.test(account.kind) ? sharingOf(bank, customer, account) : undefined;
      if (!sharing) return [];
      let balance = 0;
      // The balance is summed from zero over every booking in stored order, before any are hidden.
      // Filtering first would leave hidden amounts out of the later balances. Bookings of +1,000
      // and +2,000 get 1,000 and 3,000, and are then turned round to read 3,000 and 1,000.
      const all = account.bookings.map((booking) => {
        balance += effectOn(account, booking);
        return { id: `${booking.sn}-${account.no}`, at: booking.at, account, booking, balance, type: sharing.type };
      });
      // Two of the same moment stay in their order: each balance follows from the one below it.
      return all.filter(({ booking }) => sharing.sees(booking)).toReversed();
    })
    .sort((a, b) => b.at - a.at || Number(b.booking.sn) - Number(a.booking.sn));
}

/**
 * Amounts are kept in units, so they pass through shown for the account's currency before the
 * thousands are grouped with commas, as in 103,300.
 */
const money = (units: number, { currency }: Account) => shown(units, currency).toLocaleString('en-US');
/** Before that day notices were one plain text. */
const PLAIN_BEFORE = 60 * DAY;

const factsOf = (reader: Reader, account: Account, booking: Booking, balance: number) => {
  // The sign is written separately and the amount formatted without it: -103,300 dong becomes
  // -103,300 and 100,000 becomes +100,000. A change of zero gets a plus.
  const units = effectOn(account, booking);
  return {
    tranferTime: written(booking.at, 'DD/MM/YYYY HH:mm'),
    acctNo: account.no,
    balanceTran: `${units < 0 ? '-' : '+'}${money(Math.abs(units), account)}`,
    vat: money(feeOf(account, booking), account),
    overBalance: money(balance, account),
    currency: account.currency,
    remark: remarkFor(reader, booking),
  };
};

/** A balance change in one line, as it also travels by SMS. */
export function changeLine(reader: Reader, account: Account, booking: Booking, balance = account.balance) {
  // The balance falls back to the account's present one, which fits only the newest booking. For
  // an older one the caller has to pass the balance of that time, as balanceRecord does.
  const facts = factsOf(reader, account, booking, balance);
  const { acctNo, balanceTran, currency, tranferTime, overBalance, remark } = facts;
  return reader.english
    ? `Account ${acctNo} ${balanceTran} ${currency} on ${tranferTime}. Balance ${overBalance} ${currency}. Message: ${remark}`
    : `TK ${acctNo} ${balanceTran} ${currency} luc ${tranferTime}. So du ${overBalance} ${currency}. ND: ${remark}`;
}

function balanceRecord(call: Call, { id, at, account, booking, balance, type }: Movement) {
  const content = changeLine(call, account, booking, balance);
  const record = { id, createTime: written(at, 'YYYY-MM-DDTHH:mm:ss'), type, content };
  // Older movements carry only the finished line; newer ones carry the same line and also its
  // parts as separate fields. One that is exactly 60 days old still counts as new.
  return at < call.bank.clock.now() - PLAIN_BEFORE
    ? record
    : { ...record, ...factsOf(call, account, booking, balance) };
}

/**
 * These work without a session, so each of them finds its customer through the active code first.
 */
export const noticesOpenAnswers = openAnswers({
  countNotification: (call) => {
    const customer = readerOf(call);
    // Only letters are counted, as balance changes have no unread mark. An unknown phone gets 0
    // rather than an error.
    const notices = customer ? inboxes(call.bank).get(customer.cif)!.notices : [];
    return { count: notices.filter(({ unread }) => unread).length };
  },
  getNotification: (call) => {
    const { inbox } = reader(call);
    const { text, say } = call;
    // The link and notiType are taken out of the list on purpose of shape: only
    // getNotificationDetail returns them. The underscored names exist just to keep them out of the
    // rest.
    const records = inbox.notices
      .filter(within(call))
      .map(({ at, title, content, type, htmlContent, unread, linkDetail: _, notiType: __, ...rest }) => ({
        ...rest,
        title: say(title),
        content: say(content),
        type: say(type),
        htmlContent: htmlContent && say(htmlContent),
        status: unread ? 'NEWR' : 'READ',
        date: written(at, 'DD/MM/YYYY'),
        time: written(at, 'HH:mm'),
      }));
    return { notifications: pageOf(records, text('pageNo')) };
  },
  getNotificationDetail: (call) => {
    // The search stays within the asking customer's inbox, so the id of somebody else's letter is
    // answered like one that does not exist.
    const notice = reader(call).inbox.notices.find(({ messageId }) => messageId === call.text('messageId'));
    if (!notice) throw notYours();
    const { linkDetail, notiType, dataJson, htmlContent, unread } = notice;
    const html = htmlContent && call.say(htmlContent);
    return { linkDetail, notiType, dataJson, htmlContent: html, status: unread ? 'NEWR' : 'READ' };
  },
  readNotification: (call) => {
    const notice = reader(call).inbox.notices.find(({ messageId }) => messageId === call.text('messageId'));
    // An unknown id is passed over silently here, whereas the detail answer refuses it.
    if (notice) notice.unread = false;
    return {};
  },
  notifyFireBaseByCondition: (call) => {
    const { customer, inbox } = reader(call);
    const { bank, text } = call;
    // Deleted and unwanted movements are dropped before the page is cut, so each page but the last
    // is full. Without a type, movements of every type stay.
    const wanted = movements(bank, customer)
      .filter(within(call))
      .filter(({ id, type }) => !inbox.deleted.has(id) && (!text('type') || type === text('type')));
    return pageOf(wanted, text('page')).map((movement) => balanceRecord(call, movement));
  },
});

const DELETE_LISTED = '1';
/**
 * The ids have to be separated by a comma and a space: "500001, 500003" gives two ids, while the
 * same text without the space would be taken as one.
 */
const listed = ({ text }: Call) => new Set(text('listMessageId').split(', '));

export const noticesAnswers = answers({
  messageMarkAsRead: ({ bank, customer }) => {
    for (const notice of inboxes(bank).get(customer.cif)!.notices) notice.unread = false;
    return {};
  },
  messageDeleteByCondition: (call) => {
    const inbox = inboxes(call.bank).get(call.customer.cif)!;
    const gone = listed(call);
    // Only the value 1 spares the letters that are not listed; with any other the whole inbox is
    // emptied.
    inbox.notices =
      call.text('deleteType') === DELETE_LISTED ? inbox.notices.filter(({ messageId }) => !gone.has(messageId)) : [];
    return {};
  },
  notificationDeleteByCondition: (call) => {
    const { deleted } = inboxes(call.bank).get(call.customer.cif)!;
    // A booking cannot leave the ledger, so deleting means remembering its movement's id. Without
    // a list this covers the movements that exist now, on all accounts the customer sees; later
    // ones have new ids and still appear.
    const gone =
      call.text('deleteType') === DELETE_LISTED
        ? listed(call)
        : movements(call.bank, call.customer).map(({ id }) => id);
    for (const id of gone) deleted.add(id);
    return {};
  },
});
