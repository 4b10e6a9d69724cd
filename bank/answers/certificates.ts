/*
 * Answers the app's requests to buy, extend, resell and list certificates of deposit, and serves
 * their contracts as PDF. Each preview checks the request, works out the figures and hands a step
 * to order; nothing is booked at that point. makeTrans finds that order again, asks for the agreed
 * terms and wraps the step in a verification, which complete then settles. The steps repeat their
 * checks, because time passes between preview and confirmation. What the partner answers, and the
 * payout of a resale, follow later through bank.later.
 */
import { hasAgreed } from '../agreements';
import { answers, books, Content, openServices, refuse, type SignedInCall, type Words } from '../call';
import {
  date,
  type Holding,
  held,
  holdingOf,
  interest,
  keepTerm,
  mayBeResold,
  mayGoOn,
  newHolding,
  nextSerial,
  nextTerm,
  OFFERS,
  offerOf,
  order,
  orderOf,
  orders,
  PAR,
  PARTNERS_ANSWER,
  paper,
  pay,
  percent,
  productOf,
  record,
  resaleToday,
  valueAtEnd,
} from '../certificates';
import { written } from '../clock';
import { dongAccountOf, monthsAfter, tooLittle } from '../deposits';
import { type Account, available, NO_MONEY, unitsOf } from '../ledger';
import { pdfOf } from '../pdf';
import type { Customer } from '../people';
import { stepsFor } from '../verification';
import { accountRecord } from './accounts';
import { waitingDeals } from './certificateDeals';
import { NO_SOFT_TOKEN } from './softToken';
import { virtualFacts } from './virtualAccounts';

/**
 * Compared with the amount as typed, before it is rounded down to a multiple of PAR.
 */
const LEAST = 11_000_000;

const TERMS: Words = [
  `<h3>Điều khoản mua bán chứng chỉ tiền gửi</h3>
  <p>1. Quý khách mua, nắm giữ và bán lại chứng chỉ tiền gửi theo giá, lãi suất và ngày thanh toán được xác nhận trong từng lệnh.</p>
  <p>2. Lệnh có hiệu lực khi bên đối ứng xác nhận. Nếu không được xác nhận, số tiền đã trích được hoàn lại đầy đủ.</p>
  <p>3. Chỉ chứng chỉ có quyền bán lại trước hạn mới được bán trước ngày đến hạn, theo lãi suất tại thời điểm bán.</p>
  <p>4. Thuế và phí, nếu có, được khấu trừ theo quy định của pháp luật.</p>`,
  `<h3>Terms for certificates of deposit</h3>
  <p>1. You buy, hold and sell certificates at the price, rate and payment date confirmed in each order.</p>
  <p>2. An order takes effect once the other party has confirmed it. Otherwise the money that was taken is returned in full.</p>
  <p>3. Only certificates with the right to early resale can be sold before their due date, at the rate of that day.</p>
  <p>4. Taxes and fees, if any, are deducted as the law provides.</p>`,
];

/**
 * Ten minutes in milliseconds, added to the bank's clock when a link is handed out.
 */
const LINK_LIVES = 10 * 60_000;
/**
 * One map for each bank, from the random name in the link to what the PDF needs. An entry past its
 * until stays here and is turned away when it is read.
 */
const contracts = books(() => new Map<string, { holding: Holding; owner: Customer; isSale: boolean; until: number }>());

/**
 * Only the exact value BLOCK counts against a customer; a missing or different report passes.
 */
const isKnownGood = ({ reported }: Customer) => reported !== 'BLOCK';

/** What the phone asks before the form opens holds for the order as well. */
function checkBuyer(customer: Customer, from: Account) {
  // These are the conditions that checkAML and checkCollectedSTH report to the phone, so a change
  // here must still agree with both.
  if (!isKnownGood(customer) || !customer.faceRegistered)
    throw refuse(
      400,
      [
        'Quý khách vui lòng đến chi nhánh gần nhất để mua chứng chỉ tiền gửi',
        'Please visit a branch to buy a certificate of deposit',
      ],
      'CD-008',
    );
  // A floor of zero, or none at all, passes; any other value is refused.
  if (from.floor)
    throw refuse(
      400,
      [
        'Không thể mua chứng chỉ tiền gửi từ tài khoản có thấu chi',
        'Certificates cannot be bought from an account with an overdraft',
      ],
      'CD-009',
    );
}

/**
 * Works out the figures on a throwaway holding with serial 0 that never enters the bank's list.
 * The real one is made in the step below, from the same units, offer and account.
 */
function previewPurchase(call: SignedInCall) {
  const { bank, customer, text } = call;
  const offer = offerOf(text('productId'));
  const from = dongAccountOf(call, text('bankAccount'));
  checkBuyer(customer, from);
  const wanted = unitsOf(text('amount'));
  if (wanted < LEAST) throw refuse(400, tooLittle(LEAST), 'CD-003');
  // Rounds down to whole certificates. If PAR were 100,000, a wish for 11,250,000 would become
  // 11,200,000, and only that sum is checked against the balance, booked and shown as payVal.
  const units = wanted - (wanted % PAR);
  if (units > available(from)) throw refuse(400, NO_MONEY, 'LG-003');
  const now = bank.clock.now();
  const preview = newHolding(0, customer.cif, units, offer, from.no, now, {});
  // The outer function is the one that receives the chosen deals and has no use for them here; the
  // inner one does the work once the customer is verified.
  const placed = order(call, () => () => {
    // The customer's report, face registration or overdraft may have changed since the preview.
    checkBuyer(customer, from);
    const all = held(bank);
    // Serial and clock are read now, so the term runs from the moment the order is carried out and
    // not from the preview.
    const holding = newHolding(nextSerial(bank), customer.cif, units, offer, from.no, bank.clock.now(), {});
    // The two legs cancel out: what leaves the customer's account arrives in the bank's own
    // certificates account.
    bank.ledger.book(
      [
        [from.no, -units],
        [bank.ledger.own('certificates'), units],
      ],
      {
        remark: [`Mua chung chi tien gui ${holding.code}`, `Certificate of deposit ${holding.code}`],
        from: { no: from.no, name: customer.fullName },
        to: { no: '', name: holding.seller },
      },
    );
    // Follows the booking, so that a booking that throws leaves no certificate behind.
    all.push(holding);
    keepTerm(bank, all, holding);
    // Until the partner's answer is due, the holding keeps the status that newHolding gave it.
    bank.later(bank.clock.now() + PARTNERS_ANSWER, () => {
      holding.status = 'D';
    });
  });
  // Later entries win: a field of paper replaces one of the same name in placed, and the fields
  // written out below replace both.
  return {
    ...placed,
    ...paper(preview),
    dsbOrderId: placed.orderId,
    payVal: units,
    expectedProfit: interest(preview),
    realValue: valueAtEnd(preview),
    payDate: date(preview.until),
    productTerms: offer.months,
    productTermsType: 'M',
    fullNameSell: preview.seller,
    fullNameBuy: preview.buyer,
  };
}

/** A certificate goes on for another term once the buyer has agreed. */
function prepareExtension(call: SignedInCall) {
  const { bank, rest, text } = call;
  const holding = holdingOf(call, rest[0] ?? '');
  const offer = offerOf(text('productId'));
  // Used for the preview and again when the order is carried out, since the holding may have
  // changed in between.
  const check = () => {
    if (!mayGoOn(bank, holding))
      throw refuse(400, ['Chứng chỉ này chưa gia hạn được', 'This certificate cannot be extended now'], 'CD-006');
  };
  check();
  // Serves the figures in the reply only; the holding itself stays as it is until the step runs.
  const next = nextTerm(holding, offer);
  const placed = order(call, () => () => {
    check();
    // A copy, because agreed is switched on later in this very object. The holding refers to the
    // same object and so sees the change, while the offer stays untouched.
    const extension = { ...offer, agreed: false };
    holding.extension = extension;
    bank.later(bank.clock.now() + PARTNERS_ANSWER, () => {
      extension.agreed = true;
    });
  });
  // For 100,000,000 of units and 3,000,000 of interest in the next term, realValueEx is
  // 103,000,000.
  return {
    ...record(bank, holding),
    ...placed,
    val: holding.units,
    expectedProfit: interest(next),
    realValueEx: holding.units + interest(next),
  };
}

/** A certificate is sold back before its term ends, for what the bank offers today. */
function prepareResale(call: SignedInCall) {
  const { bank, text } = call;
  const holding = holdingOf(call, text('seAcctId'));
  const account = dongAccountOf(call, text('bankAccount')).no;
  const check = () => {
    if (!mayBeResold(bank, holding))
      throw refuse(400, ['Chứng chỉ này chưa bán lại được', 'This certificate cannot be sold back now'], 'CD-007');
  };
  check();
  // The quote is taken once. The step pays this amount on this payday, even if the customer
  // confirms somewhat later.
  const today = resaleToday(bank, holding);
  const placed = order(call, () => () => {
    check();
    const resale = { ...today, status: 'PT' as const, asked: bank.clock.now(), account };
    holding.resale = resale;
    bank.later(bank.clock.now() + PARTNERS_ANSWER, () => {
      // Puts a fresh object in place of the first one, with the quote, time and account carried
      // over.
      holding.resale = { ...resale, status: 'DT' };
    });
    bank.later(today.payday, () => {
      const all = held(bank);
      // The certificate may have left the list before payday. Without this test it would be paid
      // out again, and indexOf would give -1, which makes splice remove the last certificate
      // instead.
      if (!all.includes(holding)) return;
      // Principal and gain are passed separately: with 100,000,000 of units and a quote of
      // 101,500,000, the gain is 1,500,000.
      pay(bank, holding, account, holding.units, today.units - holding.units);
      all.splice(all.indexOf(holding), 1);
    });
  });
  return {
    ...placed,
    prepaymentDSBRes: {
      preLSuat: percent(today.rate),
      prePayAmount: today.units,
      preNgayTT: date(today.payday),
      refName: holding.buyer,
      payId: placed.orderId,
      symbol: holding.symbol,
    },
  };
}

const offers = () =>
  OFFERS.map((offer) => ({
    productId: productOf(offer),
    terms: offer.months,
    termsType: 'M',
    flexStatus: offer.flex,
    interestRate: percent(offer.rate),
    interestRateAvg: percent(offer.rate),
  }));

export const certificatesAnswers = answers({
  getListCD: ({ bank, customer }) => {
    const own = held(bank).filter(({ owner }) => owner === customer.cif);
    return {
      currentCDList: own.map((holding) => record(bank, holding)),
      certDepositPending: waitingDeals(bank, customer),
    };
  },
  getListCDById: (call) => record(call.bank, holdingOf(call, call.rest[0] ?? '')),
  termExtensionContract: ({ rest: [contract = ''], ...call }) => {
    // Cuts off the last hyphen and the word after it, so AB12-sell becomes AB12. An id without a
    // hyphen stays whole.
    const holding = holdingOf({ ...call, rest: [] }, contract.replace(/-\w+$/, ''));
    const name = crypto.randomUUID();
    const until = call.bank.clock.now() + LINK_LIVES;
    // Only the ending -sell makes a sale contract; every other ending gives the purchase contract.
    contracts(call.bank).set(name, { holding, owner: call.customer, isSale: contract.endsWith('-sell'), until });
    return { presignedUrl: `${call.address}/edge/contracts/${name}.pdf` };
  },
  checkAML: ({ customer }) => ({ isPass: isKnownGood(customer) ? 1 : 0 }),
  checkCollectedSTH: ({ customer }) => ({ collected: customer.faceRegistered ? 1 : 0 }),
  availableTerms: (call) => {
    const [kind, id = ''] = call.rest;
    // A certificate that goes on does so from its own due date.
    const now = kind === 'GIAHAN' ? holdingOf(call, id).until : call.bank.clock.now();
    return offers().map((offer) => ({ ...offer, dueDate: date(monthsAfter(now, offer.terms)) }));
  },
  certificateAccountList: ({ bank, customer, body }) => {
    // Without a list of kinds from the phone, only CA accounts are offered. With excludeOd set,
    // accounts that have a floor drop out too, the ones checkBuyer would refuse.
    const kinds = Array.isArray(body.acctTypes) ? body.acctTypes : ['CA'];
    return bank.ledger
      .ownedBy(customer.cif)
      .filter(({ kind, currency, status }) => kinds.includes(kind) && currency === 'VND' && status === 'ACTV')
      .filter(({ floor }) => !(body.excludeOd && floor))
      .map((account) => ({ ...accountRecord(account, customer), ...virtualFacts(bank, account) }));
  },
  getStaffInfo: ({ bank, rest: [code] }) => {
    // The first test matters when no code was sent: otherwise undefined would equal the missing
    // staffCode of an ordinary customer.
    const staff = [...bank.customers.values()].find(({ staffCode }) => staffCode && staffCode === code);
    if (!staff) throw refuse(400, ['Không tìm thấy nhân viên', 'There is no such employee'], 'CD-004');
    return { staffCode: code, staffName: staff.fullName, branchName: 'Chi nhánh Hà Nội' };
  },
  previewMatch: previewPurchase,
  getTncByTermMappingId: ({ say }) => ({ content: say(TERMS) }),
  prePayment: prepareResale,
  termExtension: prepareExtension,
  makeTrans: (call) => {
    const { bank, customer, text, body } = call;
    const found = orderOf(call);
    if (!hasAgreed(bank, found.terms))
      throw refuse(400, ['Vui lòng đồng ý với điều khoản', 'Please accept the terms first'], 'CD-005');
    // Stops a customer of type SO who has no soft token before a verification is begun.
    if (customer.securityTypeMB === 'SO' && !customer.softToken) throw refuse(400, NO_SOFT_TOKEN, 'AT-100');
    const deals = Array.isArray(body.dsbOrderIds) ? body.dsbOrderIds : [];
    // Runs before the verification is prepared, so a refusal of the chosen deals reaches the
    // customer at once. An entry without an id is passed on as the text "undefined".
    const carryOut = found.ready(deals.map((deal) => String((deal as { id?: unknown } | null)?.id)));
    const { id } = bank.verifications.prepare(customer, `certificates ${text('orderId')}`, stepsFor(customer), () => {
      // Looks the order up again at confirmation. It is given an until of 0 only after carryOut
      // has succeeded, so a step that throws leaves the stored order as it was.
      orderOf(call);
      carryOut();
      orders(bank).set(text('orderId'), { ...found, until: 0 });
    });
    return { authVerificationId: id };
  },
  orderComplete: complete,
  trans3PComplete: complete,
});

function complete({ bank, customer, text }: SignedInCall) {
  const verification = bank.verifications.find(text('authVerificationId'), customer);
  // The purpose must be spelled exactly as in makeTrans, order id included. If settle throws, no
  // confirmTime is sent.
  bank.verifications.settle(`certificates ${text('orderId')}`, verification, '', 'COMPLETE');
  return { confirmTime: written(bank.clock.now(), 'YYYY-MM-DD HH:mm:ss') };
}

export const certificatesOpenServices = openServices({
  // Nobody can guess the name, and it was given to the owner alone.
  'GET contracts/{name}.pdf': ({ bank, path }) => {
    const contract = contracts(bank).get(path.name ?? '');
    // The link still works in the very millisecond of until and fails after it. An unknown name
    // gets the same reply as an expired one.
    if (!contract || contract.until < bank.clock.now())
      throw refuse(404, ['Không tìm thấy hợp đồng', 'There is no such contract']);
    const { holding, owner, isSale } = contract;
    // The customer stands on the seller's side in a sale and on the buyer's side otherwise; the
    // other name comes from the holding.
    const [seller, buyer] = isSale ? [owner.fullName, holding.buyer] : [holding.seller, owner.fullName];
    const dong = (units: number) => `${units.toLocaleString('en-US')} VND`;
    return new Content(
      'application/pdf',
      pdfOf(
        `Hợp đồng ${isSale ? 'bán' : 'mua'} chứng chỉ tiền gửi / ${isSale ? 'Sale' : 'Purchase'} contract for certificates of deposit`,
        [
          `Số / No.: ${holding.code}`,
          `Bên bán / Seller: ${seller}`,
          `Bên mua / Buyer: ${buyer}`,
          `Mã chứng chỉ / Certificate: ${holding.symbol}`,
          `Số lượng / Quantity: ${holding.units / PAR}`,
          `Giá trị / Value: ${dong(holding.units)}`,
          `Ngày mua / Bought on: ${written(holding.bought, 'DD/MM/YYYY')}`,
          `Ngày đến hạn / Due date: ${written(holding.until, 'DD/MM/YYYY')}`,
          `Lãi suất năm / Yearly rate: ${percent(holding.rate)}%`,
        ],
      ),
    );
  },
});
