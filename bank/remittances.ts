/*
 * Keeps what customers apply for when they send money abroad: files of papers, orders under a
 * file, and tracings of an order. `open` puts each into a map kept per bank; `handIn` stamps it
 * and plans a look an hour later, which goes through `judge` to the settle function of its kind.
 * Money moves through `move`: `send` books a stored quote forwards, and `settleOrder` books it
 * back on failure. A quote from `quoteFor` must therefore exist first. Applications are changed in
 * place, so the objects in the map are the shared state.
 */
import {
  BUSINESS,
  CHECKING_CODE,
  type ErrorCode,
  type FeeType,
  type TRANSFER_STATUS,
  TTR_CHECKING_STATUS,
  TTR_NOTIFICATION,
} from '../app/features/remittance/codes';
import { writeTo } from './answers/notices';
import type { Bank } from './bank';
import { type Body, books, notYours, type Reader, refuse, type SignedInCall, type Words, wordsFor } from './call';
import { DAY, endOfDay, written } from './clock';
import { exchanged, type Foreign, foreign, inDong, rates } from './exchange';
import { type Account, type Currency, type Leg, shown, unitsOf } from './ledger';
import { pdfOf } from './pdf';
import type { Customer } from './people';
import { papersFor } from './remittancePapers';

const FROM_AFAR: Words = [
  'Tài khoản mở trực tuyến chưa dùng được dịch vụ chuyển tiền quốc tế. Quý khách vui lòng đến chi nhánh.',
  'Accounts opened online cannot send money abroad yet. Please visit a branch.',
];

/** Whoever may not send money abroad is answered nothing about it: links and notices lead past the menu that asks. */
export const forSenders = <Table extends object>(table: Table) =>
  Object.fromEntries(
    Object.entries(table).map(([name, answer]) => [
      name,
      (call: SignedInCall) => {
        // The flag is read at each call, not when the table is built, so a change to the customer
        // counts from the next call on. The refusal comes before `answer` runs, when nothing has
        // been changed yet.
        if (call.customer.isEkyc) throw refuse(400, FROM_AFAR, 'CT-014');
        return answer(call);
      },
    ]),
  ) as Table;

/** So long a clerk takes over whatever customers send. */
export const REVIEW = 3_600_000;
/**
 * These three terms count from a file's `answered`. The notice for a returned file has "30 days"
 * written into its text, so this number and that text have to change together.
 */
const TO_SUPPLEMENT = 30 * DAY;
const APPROVAL_HOLDS = 60 * DAY;
const PAPERS_HOLD = 180 * DAY;

/**
 * `checklist` holds the code of the paper that this one was handed in as. `without` compares it
 * with the wanted codes to decide what is dropped.
 */
export type Paper = { uuid: string; fileName: string; extension: 'jpg' | 'pdf'; content: Buffer; checklist?: string };

type Application = {
  code: string;
  cif: string;
  at: number;
  papers: Paper[];
  /** When it came onto a clerk's desk last. */
  handedIn?: number;
};

/** What a customer states about a transfer abroad before the bank has agreed to it. */
export type Stated = {
  currency: string;
  purposeCode: string;
  /**
   * In whole units of the currency, unlike `Quote.units`: 2_500 here is 250_000 there for a
   * currency with cents. Living costs leave it out, and `leftIn` then takes a fixed allowance.
   */
  amount?: number;
  presenterIdentity?: string;
  presenterType?: number;
  beneficiaryAccountNumber: string;
  beneficiaryBankCode: string;
  beneficiaryName: string;
  beneficiaryAddress: string;
  intermediaryBankCode?: string;
  paymentAccNo: string;
  transitCode?: string;
  remark: string;
  customerName: string;
  customerAddress: string;
  customerEmail?: string;
};

/** A file: draft until it is sent, then with the bank, which approves it or gives it back; what is not supplemented in time ends. */
export type RemittanceFile = Application & {
  type: typeof BUSINESS.CREATE_DOC;
  state: 'draft' | 'process' | 'update' | 'approve' | 'expire';
  data: Stated;
  /**
   * The terms of a file count from this moment. It also serves `settleFile` as a stamp that tells
   * one answer from a later one.
   */
  answered: number;
  /** What has to be corrected, and which papers are missing. */
  wrong: ErrorCode[];
  wanted: string[];
};

export type Fee = {
  feeType: FeeType;
  currencyDisplay: Currency;
  sumDisplay: number;
  transactionFeeDisplay: number;
  qzbFeeDisplay: number;
  extBankFeeDisplay: number;
  vatDisplay: number;
  discount: number;
  voucherCode: string;
};

/** What an order costs, as the bank has told the customer; it holds for a while. */
export type Quote = {
  /**
   * In the smallest unit of `currency`, so 500_00 stands for 500 dollars.
   */
  units: number;
  currency: Foreign;
  from: Account;
  feeFrom: Account;
  /**
   * Set only when the paying account is in dong. `move` and `send` take its absence to mean that
   * nothing is exchanged and that `debit` is not in dong.
   */
  rate?: number;
  fee: Fee;
  /** What leaves the paying account, in its own units. */
  debit: number;
  /**
   * In the smallest unit of the fee account's currency, which may differ from that of `debit`.
   */
  feeUnits: number;
  until: number;
};

export type RemittanceOrder = Application & {
  type: typeof BUSINESS.TRANSFER_TYPE;
  /**
   * The very object that lies in the map, not a copy: `leftIn` finds the orders of a file by
   * identity.
   */
  file: RemittanceFile;
  quote: Quote;
  remitNo: string;
  status: keyof typeof TRANSFER_STATUS;
  remark: string;
};

export type Tracing = Application & {
  type: typeof BUSINESS.CHECKING_TYPE;
  order: RemittanceOrder;
  sent: boolean;
  purposeCode: string;
  remark: string;
  status: (typeof TTR_CHECKING_STATUS)[keyof typeof TTR_CHECKING_STATUS];
  feeStatus: keyof typeof TRANSFER_STATUS;
  feeAccNo?: string;
  fee?: Fee;
  conversion: { radEvoderod: boolean; comment: string }[];
};

export type AnyApplication = RemittanceFile | RemittanceOrder | Tracing;

const PREFIX = { [BUSINESS.CREATE_DOC]: 'HS', [BUSINESS.TRANSFER_TYPE]: 'LC', [BUSINESS.CHECKING_TYPE]: 'TS' };

/**
 * One serial serves all three kinds of application, and removing one does not give its number
 * back, so a code is not handed out twice.
 */
type Desk = { applications: Map<string, AnyApplication>; serial: number };
const desks = books((): Desk => ({ applications: new Map(), serial: 0 }));

/** Files a new application under a code of its own. */
export function open<Kind extends AnyApplication>(bank: Bank, application: Omit<Kind, 'code'>): Kind {
  const desk = desks(bank);
  // Dropping the century leaves six digits. The seventh application on a desk, if it is an order,
  // gets "LC", those six digits and "0007". The serial does not start anew each day, and past 9999
  // the code simply grows longer.
  const day = written(application.at, 'YYYYMMDD').slice(2);
  const code = `${PREFIX[application.type]}${day}${String(++desk.serial).padStart(4, '0')}`;
  const opened = { ...application, code } as Kind;
  // The map holds this new object, not the argument, so callers have to go on with what is
  // returned. The order of insertion matters too, as `applicationsOf` reverses it to get the
  // newest first.
  desk.applications.set(code, opened);
  return opened;
}

/** A customer's own, the newest first. */
export const applicationsOf = (bank: Bank, { cif }: Customer) =>
  [...desks(bank).applications.values()].filter((one) => one.cif === cif).reverse();

/** Somebody else's is as good as unknown. */
export function applicationOf(bank: Bank, customer: Customer, code: string): AnyApplication {
  const found = desks(bank).applications.get(code);
  // An unknown code and somebody else's code end in the same refusal, so the answer does not
  // reveal which codes exist.
  if (!found || found.cif !== customer.cif) throw notYours();
  return found;
}

export const remove = (bank: Bank, { code }: AnyApplication) => desks(bank).applications.delete(code);

export const isFile = (one: AnyApplication): one is RemittanceFile => one.type === BUSINESS.CREATE_DOC;
export const isOrder = (one: AnyApplication): one is RemittanceOrder => one.type === BUSINESS.TRANSFER_TYPE;
export const isTracing = (one: AnyApplication): one is Tracing => one.type === BUSINESS.CHECKING_TYPE;

/**
 * Counted to the end of the day, so the customer has the whole of the last day, whatever the hour
 * of the answer.
 */
export const approvalEnds = ({ answered }: RemittanceFile) => endOfDay(answered + APPROVAL_HOLDS);
export const papersEnd = ({ answered }: RemittanceFile) => endOfDay(answered + PAPERS_HOLD);
export const supplementEnds = ({ answered }: RemittanceFile) => endOfDay(answered + TO_SUPPLEMENT);

/** Living costs are agreed to without an amount: so much may leave for them. */
const LIVING: Record<Foreign, number> = {
  USD: 5_000_00,
  EUR: 5_000_00,
  GBP: 4_000_00,
  JPY: 700_000,
  AUD: 7_000_00,
  CAD: 7_000_00,
  SGD: 6_500_00,
};

/** How much may still leave under a file, in the smallest unit of its currency. */
export function leftIn(bank: Bank, file: RemittanceFile): number {
  const currency = file.data.currency as Foreign;
  // A missing amount, or one of zero, leads to the allowance for the currency.
  const agreed = file.data.amount ? unitsOf(String(file.data.amount), currency) : LIVING[currency];
  // Orders still in process count as spent, failed ones do not. A dollar file without an amount
  // starts at 500_000 cents; orders of 50_000 and 20_000 leave 430_000, and a failed one of 30_000
  // changes nothing.
  return [...desks(bank).applications.values()]
    .filter((one) => isOrder(one) && one.file === file && one.status !== 'ERROR')
    .reduce((left, one) => left - (one as RemittanceOrder).quote.units, agreed);
}

/**
 * Keyed by the file state or order status that `tell` is given, plus "reply" for tracings. A key
 * that is absent here, such as ERROR, sends no notice.
 */
const notices: Record<string, readonly [screenCode: string, title: Words, content: Words]> = {
  process: [
    TTR_NOTIFICATION.CTQT_MBA_APPLICATION_CREATED,
    ['Ngân hàng đã nhận hồ sơ chuyển tiền', 'We have received your remittance application'],
    ['Hồ sơ {code} đang được xem xét.', 'Application {code} is being reviewed.'],
  ],
  approve: [
    TTR_NOTIFICATION.CTQT_MBA_APPLICATION_APPROVED,
    ['Hồ sơ chuyển tiền đã được duyệt', 'Your remittance application is approved'],
    ['Quý khách có thể tạo lệnh chuyển tiền theo hồ sơ {code}.', 'You can now send money under application {code}.'],
  ],
  update: [
    TTR_NOTIFICATION.CTQT_MBA_APPLICATION_RETURN,
    ['Hồ sơ chuyển tiền cần bổ sung', 'Your remittance application needs a correction'],
    ['Vui lòng bổ sung hồ sơ {code} trong 30 ngày.', 'Please complete application {code} within 30 days.'],
  ],
  SUCCESS: [
    TTR_NOTIFICATION.CTQT_MBA_REMITTANCE_SUCCESS,
    ['Tiền đã được chuyển ra nước ngoài', 'Your money has been sent abroad'],
    ['Lệnh {code} đã được thực hiện.', 'Order {code} has been carried out.'],
  ],
  reply: [
    TTR_NOTIFICATION.CTQT_MBA_REPLY_INVEST,
    ['Ngân hàng đã trả lời yêu cầu tra soát', 'We have answered your tracing request'],
    ['Vui lòng xem câu trả lời cho yêu cầu {code}.', 'Please read our answer to request {code}.'],
  ],
};

/** Tells the customer, with a link to where the news can be seen. */
function tell(bank: Bank, { cif, code }: Application, what: string) {
  const [screenCode, title, text] = notices[what] ?? [];
  if (!screenCode || !title || !text) return;
  // `replace` with a string fills in the first {code} only, so a text can name the code once.
  const content = text.map((words) => words.replace('{code}', code)) as unknown as Words;
  const link = (words: string) => `<a href="${TTR_NOTIFICATION.msgCode}|${code}">${words}</a>`;
  const htmlContent: Words = [
    `<p>${content[0]}</p><p>${link('Xem ngay')}</p>`,
    `<p>${content[1]}</p><p>${link('Open')}</p>`,
  ];
  const dataJson = JSON.stringify({ msgCode: TTR_NOTIFICATION.msgCode, screenCode, requestCode: code });
  writeTo(bank, cif, { kind: 'transfer', typeCode: 'CTQT', title, content, htmlContent, dataJson });
}

/** What a clerk says to an application. Without a word against it a file is approved and an order goes out. */
export type Verdict = {
  wrong?: ErrorCode[];
  papers?: string[];
  fails?: boolean;
  comment?: string;
  asks?: boolean;
};

/** What the bank wants anew is not there any more. */
const without = (papers: Paper[], wanted: string[] = []) =>
  papers.filter(({ checklist = '' }) => !wanted.includes(checklist));

const settleFile = (bank: Bank, file: RemittanceFile, { wrong = [], papers = [] }: Verdict) => {
  // Either a wrong field or a missing paper is enough to give the file back. An empty verdict
  // approves it.
  const isReturned = wrong.length + papers.length > 0;
  const answered = bank.clock.now();
  // `answered` has to be set before the terms below are worked out, since `supplementEnds` and
  // `papersEnd` read it from the file.
  Object.assign(file, { state: isReturned ? 'update' : 'approve', answered, wrong, wanted: papers });
  // Papers asked for anew are dropped at once, so the file holds only what the bank has accepted
  // so far.
  file.papers = without(file.papers, papers);
  tell(bank, file, file.state);
  // A timer is not called off when the file moves on, so it checks on waking whether its own
  // answer still stands. Comparing the state alone would not do: a file returned, sent in and
  // returned again would be ended by the first term.
  const still = (state: RemittanceFile['state']) => file.state === state && file.answered === answered;
  if (isReturned)
    bank.later(supplementEnds(file), () => {
      if (still('update')) file.state = 'expire';
    });
  else
    bank.later(papersEnd(file), () => {
      // Whoever wants the file approved once more hands in new ones.
      if (still('approve')) file.papers = [];
    });
};

const settleOrder = (bank: Bank, order: RemittanceOrder, { fails }: Verdict) => {
  order.status = fails ? 'ERROR' : 'SUCCESS';
  // Success books nothing, because `send` took the money when the order was made. Failure books
  // the same quote the other way round, fee included.
  if (fails) move(bank, order, -1);
  tell(bank, order, order.status);
};

/** What the bank says to a customer, in the language that they read at the time. */
const saidTo = (customer: Reader, ...words: Words) => ({
  radEvoderod: true,
  // A getter, so the language is chosen whenever the comment is read and older answers follow a
  // customer who switches. Spreading the object into another would fix the words in the language
  // of that moment.
  get comment() {
    return wordsFor(customer, words);
  },
});

const MORE: Words = ['Vui lòng bổ sung thông tin.', 'Please give us more information.'];
const ARRIVED: Words = [
  'Ngân hàng thụ hưởng xác nhận đã ghi có vào tài khoản người thụ hưởng.',
  "The beneficiary's bank confirms that the money is in the beneficiary's account.",
];

const settleTracing = (bank: Bank, tracing: Tracing, { comment, asks }: Verdict) => {
  // A clerk's own comment is used for both languages as it stands. Without one, `asks` decides
  // between the request for more and the news of arrival.
  const words: Words = comment === undefined ? (asks ? MORE : ARRIVED) : [comment, comment];
  tracing.conversion.push(saidTo(bank.customers.get(tracing.cif)!, ...words));
  tracing.feeStatus = 'SUCCESS';
  tracing.status = asks ? TTR_CHECKING_STATUS.NEED_RESPONSE : TTR_CHECKING_STATUS.COMPLETE;
  tell(bank, tracing, 'reply');
};

/**
 * The one test for "a clerk has to act". `judge` refuses whatever fails it, so an application that
 * has been settled cannot be settled again, and an order cannot be refunded twice this way.
 */
const waits = (one: AnyApplication) =>
  isFile(one) ? one.state === 'process' : isOrder(one) ? one.status === 'PROCESSING' : isAtWork(one);
export const isAtWork = ({ sent, status }: Tracing) => sent && ['TTHS001', 'TTHS004', 'TTHS005'].includes(status);

/** Everything that lies on a clerk's desk. */
export const onDesk = (bank: Bank) => [...desks(bank).applications.values()].filter(waits);

/** A clerk's answer to what waits for one. */
export function judge(bank: Bank, code: string, verdict: Verdict = {}) {
  const one = desks(bank).applications.get(code);
  // An unknown code and one that has been dealt with get the same answer.
  if (!one || !waits(one)) throw refuse(400, ['Không có gì để xử lý', 'Nothing waits under this code'], 'CT-404');
  if (isFile(one)) settleFile(bank, one, verdict);
  else if (isOrder(one)) settleOrder(bank, one, verdict);
  else settleTracing(bank, one, verdict);
}

/** Puts an application on a clerk's desk, who has looked at it an hour later. */
export function handIn(bank: Bank, one: AnyApplication) {
  const at = bank.clock.now();
  // The stamp ties the timer below to this handing in. If the application comes in again within
  // the hour, the stamp differs and the earlier timer does nothing, so the hour starts afresh.
  one.handedIn = at;
  if (isFile(one)) {
    // Only files are put into their waiting state here. Orders and tracings must already be in
    // one, or the timer finds nothing to judge.
    Object.assign(one, { state: 'process', wrong: [], wanted: [] });
    tell(bank, one, 'process');
  }
  bank.later(at + REVIEW, () => {
    // `waits` covers the case that a clerk has answered before the hour is over. The call passes
    // no verdict, so the outcome is the good one: approved, sent or answered.
    if (one.handedIn === at && waits(one)) judge(bank, one.code);
  });
}

/** The money and the fee of an order leave their accounts, or come back when it failed. */
function move(bank: Bank, order: RemittanceOrder, way: 1 | -1, at = bank.clock.now()) {
  // All sums come from the stored quote, so a refund gives back what was charged even if rates
  // have moved since.
  const { quote, remark, remitNo, file } = order;
  const { ledger } = bank;
  const { from, feeFrom, currency, units, debit, feeUnits, rate } = quote;
  const abroad = ledger.own('abroad', currency);
  // With a rate the paying account is in dong and `exchanged` supplies the legs between the two
  // currencies. Without one, both accounts share a currency and `debit` simply changes sides.
  const paid: Leg[] = rate
    ? exchanged(bank, from, debit, units, currency, abroad)
    : [
        [from.no, -debit],
        [abroad, debit],
      ];
  const fee: Leg[] = [
    [feeFrom.no, -feeUnits],
    [ledger.own('fees', feeFrom.currency), feeUnits],
  ];
  // Fee legs are left out when there is no fee, as with BEN. Multiplying by `way` turns every leg
  // round for a refund, so both directions share one set of legs.
  const legs = [...paid, ...(feeUnits ? fee : [])].map(([no, sum]): Leg => [no, sum * way]);
  const { beneficiaryAccountNumber: no, beneficiaryName: name, beneficiaryBankCode, customerName } = file.data;
  ledger.book(legs, {
    remark:
      way > 0
        ? [`Chuyen tien quoc te ${remitNo} ${remark}`, `Transfer abroad ${remitNo} ${remark}`]
        : [`Hoan tien lenh ${remitNo}`, `Refund of order ${remitNo}`],
    from: { no: from.no, name: customerName },
    to: { no, name, bank: beneficiaryBankCode },
    feeFrom: feeFrom.no,
    at,
  });
}

/** In dong; orders above it go out once a clerk has seen them. */
const SEEN_BY_CLERK = 100_000_000;

/** Takes the money and sends it abroad. */
export function send(bank: Bank, file: RemittanceFile, quote: Quote, remark: string, at = bank.clock.now()) {
  const order = open<RemittanceOrder>(bank, {
    type: BUSINESS.TRANSFER_TYPE,
    cif: file.cif,
    at,
    papers: [],
    file,
    quote,
    remark,
    remitNo: '',
    status: 'PROCESSING',
  });
  // The number comes from the code, which exists only once the order is filed; `move` then writes
  // it into the remark. Hence the order: file, number, book.
  order.remitNo = order.code.replace(/^LC/, 'RM');
  try {
    move(bank, order, 1, at);
  } catch (error) {
    // An order whose booking failed must not stay filed, or `leftIn` would count it against the
    // file. The caller still gets the error.
    remove(bank, order);
    throw error;
  }
  // The rate is tested first because `debit` is in dong only when there is one; orders from
  // foreign currency accounts go out at once, whatever their size. Exactly 100,000,000 dong goes
  // out at once as well. Orders that skip the clerk get no notice.
  if (quote.rate && quote.debit > SEEN_BY_CLERK) handIn(bank, order);
  else order.status = 'SUCCESS';
  return order;
}

const TRACING_FEE = 220_000;

/** In dong: telex, the bank's own fee, that of the banks abroad, and the tax on our part. */
function feeIn(dong: number, feeType: FeeType) {
  if (feeType === 'BEN') return { telex: 0, own: 0, abroad: 0, tax: 0 };
  const telex = 110_000;
  // A fifth of a percent between a floor and a ceiling: 10,000,000 dong would give 20,000 and is
  // raised to 50,000; 100,000,000 gives 200,000; from 1,000,000,000 on it stays at 2,000,000.
  const own = Math.min(Math.max(Math.round(dong * 0.002), 50_000), 2_000_000);
  // The tax leaves out the part of the banks abroad. For 100,000,000 dong with OUR: 110,000 +
  // 200,000 + 650,000 + 31,000 tax = 991,000.
  return { telex, own, abroad: feeType === 'OUR' ? 650_000 : 0, tax: Math.round((telex + own) / 10) };
}

function feeFrom(bank: Bank, parts: ReturnType<typeof feeIn>, { currency }: Account, feeType: FeeType) {
  const rate = currency === 'VND' ? 1 : rates(bank)[foreign(currency)].sell;
  const units = (dong: number) => (currency === 'VND' ? dong : Math.round((dong / rate) * 100));
  // The names below are matched by position, so the parts must be listed as telex, own, abroad,
  // tax wherever they are built.
  const sums = Object.values(parts).map(units);
  const [transactionFeeDisplay, qzbFeeDisplay, extBankFeeDisplay, vatDisplay] = sums.map((sum) =>
    shown(sum, currency),
  ) as [number, number, number, number];
  // Each part is rounded before adding, so the total charged is exactly the sum of the parts
  // shown.
  const feeUnits = sums.reduce((sum, part) => sum + part, 0);
  const fee: Fee = {
    feeType,
    currencyDisplay: currency,
    sumDisplay: shown(feeUnits, currency),
    transactionFeeDisplay,
    qzbFeeDisplay,
    extBankFeeDisplay,
    vatDisplay,
    discount: 0,
    voucherCode: '',
  };
  return { fee, feeUnits };
}

/**
 * A flat fee that bypasses `feeIn`, so neither its floor nor its tax applies.
 */
export const tracingFee = (bank: Bank, account: Account) =>
  feeFrom(bank, { telex: TRACING_FEE, own: 0, abroad: 0, tax: 0 }, account, 'OUR');

/** What an order would cost now. An account in another currency than dong sends its own currency only. */
export function quoteFor(
  bank: Bank,
  {
    units,
    currency,
    from,
    feeAccount,
    feeType,
  }: { units: number; currency: Foreign; from: Account; feeAccount: Account; feeType: FeeType },
): Quote {
  if (from.currency !== 'VND' && from.currency !== currency)
    throw refuse(
      400,
      [
        'Tài khoản ngoại tệ chỉ chuyển được đúng loại tiền của tài khoản',
        'This account can only send its own currency',
      ],
      'CT-010',
    );
  const { sell } = rates(bank)[currency];
  // Worked out even when the account pays in its own currency, because the fee is reckoned from
  // the value in dong.
  const dong = inDong(units, currency, sell);
  // `rate` and `debit` hang on the same condition and have to stay in step, since `move` reads one
  // to interpret the other.
  return {
    units,
    currency,
    from,
    feeFrom: feeAccount,
    rate: from.currency === 'VND' ? sell : undefined,
    debit: from.currency === 'VND' ? dong : units,
    ...feeFrom(bank, feeIn(dong, feeType), feeAccount, feeType),
    until: bank.clock.now() + 15 * 60_000,
  };
}

let papers = 0;
/**
 * The counter keeps papers made within the same millisecond apart. The time is the machine's, not
 * that of the bank's clock. `checklist` is left for the caller to add.
 */
export const newPaper = (fileName: string, extension: Paper['extension'], content: Buffer): Paper => ({
  uuid: `${Date.now().toString(36)}${(++papers).toString(36)}${crypto.randomUUID().slice(0, 8)}`,
  fileName,
  extension,
  content,
});

/** A customer who has sent money abroad for long: a file in every state, orders and questions about them. */
export function rememberRemittances(bank: Bank, customer: Customer, from: Account) {
  const now = bank.clock.now();
  const school: Stated = {
    currency: 'AUD',
    purposeCode: 'CTO1.02',
    amount: 2_500,
    presenterIdentity: '',
    presenterType: 1,
    beneficiaryAccountNumber: '062000112233',
    beneficiaryBankCode: 'KOALAU2S',
    beneficiaryName: 'HARBOUR COLLEGE',
    beneficiaryAddress: '12 WATTLE STREET SYDNEY NSW 2000',
    paymentAccNo: from.no,
    transitCode: '062000',
    remark: 'TUITION FEE SEMESTER 1 NGUYEN GIA BAO ID 20268811',
    customerName: 'HOANG THANH MAI',
    customerAddress: '84 LY THUONG KIET HOAN KIEM HA NOI',
    customerEmail: customer.email,
  };
  const living: Stated = {
    ...school,
    purposeCode: 'CTO2.01',
    amount: undefined,
    currency: 'USD',
    beneficiaryAccountNumber: '4401882067',
    beneficiaryBankCode: 'LBTYUS33',
    beneficiaryName: 'NGUYEN GIA BAO',
    beneficiaryAddress: '240 MAPLE AVENUE NEW YORK NY 10016',
    transitCode: '',
    remark: 'LIVING COSTS NGUYEN GIA BAO',
  };
  // Files are put straight into their state without `settleFile`, so no notices go out for the
  // past. `more` is spread last and overrides the defaults, and papers named in its `wanted` are
  // left out of the scans.
  const file = (days: number, state: RemittanceFile['state'], data: Stated, more: Partial<RemittanceFile> = {}) => {
    const at = now - days * DAY;
    const scan = papersFor(data.purposeCode, ([vietnamese]) => vietnamese)
      .filter(({ required }) => required)
      .map(({ code }) => ({ ...newPaper(`${code.toLowerCase()}.pdf`, 'pdf', SCAN), checklist: code }));
    const answered = at + DAY / 2;
    return open<RemittanceFile>(bank, {
      type: BUSINESS.CREATE_DOC,
      cif: customer.cif,
      at,
      papers: without(scan, more.wanted),
      state,
      data,
      answered,
      wrong: [],
      wanted: [],
      ...more,
    });
  };
  // The ages fit the terms: at 200 days the papers are gone (180), at 70 the approval has run out
  // (60) but the papers are kept, and at 50 the time for a correction is over (30).
  file(200, 'approve', { ...school, amount: 1_950, remark: 'TUITION FEE PREPARATORY YEAR' }, { papers: [] });
  file(70, 'approve', { ...living, remark: 'LIVING COSTS PREPARATORY YEAR' });
  file(50, 'expire', { ...school, amount: 900, remark: 'STUDENT INSURANCE' });
  const livingCosts = file(30, 'approve', living);
  const tuition = file(12, 'approve', { ...school, amount: 1_800, remark: 'STUDENT HOSTEL DEPOSIT' });
  file(6, 'approve', school);
  const returned = file(
    4,
    'update',
    { ...school, amount: 3_200, beneficiaryName: 'HARBOR COLEGE' },
    {
      wrong: ['NLOL05', 'NLOL04'],
      wanted: ['INVOICE'],
    },
  );
  // This file did not pass through `settleFile`, so its term is set here.
  bank.later(supplementEnds(returned), () => {
    if (returned.state === 'update') returned.state = 'expire';
  });
  handIn(bank, file(0.05, 'draft', { ...living, purposeCode: 'CTO2.02', remark: 'LIVING COSTS SUMMER TERM' }));

  // Bookings carry the past day, but the quote uses the rates of now. Orders are in both USD and
  // AUD, so `from` has to be a dong account, or `quoteFor` would refuse one of them.
  const order = (days: number, under: RemittanceFile, units: number) => {
    const currency = under.data.currency as Foreign;
    const quote = quoteFor(bank, { units, currency, from, feeAccount: from, feeType: 'OUR' });
    return send(bank, under, quote, under.data.remark, now - days * DAY);
  };
  const traced = order(16, livingCosts, 500_00);
  order(10, tuition, 1_800_00);
  const failed = order(5, livingCosts, 300_00);
  failed.status = 'ERROR';
  // Does by hand what `settleOrder` does on failure, so that the refund can be dated a day after
  // the order.
  move(bank, failed, -1, now - 4 * DAY);
  const latest = order(0.1, livingCosts, 200_00);
  // `send` may have marked it as done already; it has to be in process again, or the clerk's timer
  // would pass it by.
  latest.status = 'PROCESSING';
  handIn(bank, latest);

  // The empty `conversion` is made anew at each call. `settleTracing` pushes into it, so a shared
  // array would show one tracing's answers in the others.
  const tracing = (days: number, status: Tracing['status'], more: Partial<Tracing> = {}) =>
    open<Tracing>(bank, {
      type: BUSINESS.CHECKING_TYPE,
      cif: customer.cif,
      at: now - days * DAY,
      papers: [],
      order: traced,
      sent: true,
      purposeCode: CHECKING_CODE.CHECKING_STATUS,
      remark: 'NGUOI NHAN CHUA NHAN DUOC TIEN',
      status,
      feeStatus: 'SUCCESS',
      conversion: [],
      ...more,
    });
  tracing(14, TTR_CHECKING_STATUS.COMPLETE, {
    conversion: [saidTo(customer, 'Người thụ hưởng đã nhận được tiền.', 'The beneficiary has received the money.')],
  });
  tracing(11, TTR_CHECKING_STATUS.CLOSED);
  tracing(3, TTR_CHECKING_STATUS.NEED_RESPONSE, {
    conversion: [
      saidTo(
        customer,
        'Vui lòng cho biết số điện thoại của người thụ hưởng để ngân hàng nước ngoài liên hệ.',
        "Please tell us the beneficiary's phone number, so that the bank abroad can reach them.",
      ),
    ],
  });
  handIn(bank, tracing(1, TTR_CHECKING_STATUS.PROCESSING3));
  const change = {
    purposeCode: CHECKING_CODE.CHANGE_ORDER_INFO,
    remark: 'DOI TEN NGUOI HUONG THANH NGUYEN GIA BAO',
    feeAccNo: from.no,
    fee: tracingFee(bank, from).fee,
  };
  tracing(8, TTR_CHECKING_STATUS.PROCESSING1, { ...change, feeStatus: 'ERROR' });
  handIn(bank, tracing(0.1, TTR_CHECKING_STATUS.PROCESSING1, { ...change, feeStatus: 'PROCESSING' }));
}

/**
 * One buffer serves all the remembered papers, so changing its bytes would change each of them.
 */
const SCAN = pdfOf('SCANNED PAPER', ['Harbour College, Sydney', 'Student: Nguyen Gia Bao', 'ID: 20268811']);

/** The fields of a request's record, whatever the phone has put there. */
export const recordIn = (body: Body): Body =>
  typeof body.data === 'object' && body.data !== null ? (body.data as Body) : {};
