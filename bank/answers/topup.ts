/*
 * Sells phone top-ups, phone cards, loads of prepaid cards and toll top-ups, paid from the
 * customer's account. A prepare handler checks the request and registers a closure; a challenge
 * belongs to the same token; `complete` hands in the proof and passes on what the closure
 * returned. Nothing is booked while preparing, so the closure carries account, number and amount
 * over from the first request. Prepare and complete have to name the same purpose, 'topup' or
 * 'toll'. Toll numbers also need a lookup first: `vetcCheckbill` fills the map that `prepareToll`
 * reads.
 */
import { randomInt } from 'node:crypto';
import { autoPaymentOf, autoPaymentsOf, payEachMonth, runsOf, stopAutoPayment } from '../autopay';
import { answers, books, notYours, refuse, type SignedInCall, type Words } from '../call';
import { DAY, dayOf, written } from '../clock';
import { reportElsewhere, stopSuspected } from '../fraudList';
import { type Account, available, type Booking, NO_MONEY, unitsOf } from '../ledger';
import { bankOfCard, holderAt, personAt } from '../otherBanks';
import { billsAt, mixed, SUPPLIERS, type Supplier, supplierAt, TOP_UPS } from '../suppliers';
import { accountRecord } from './accounts';
import { remember, sourceOf } from './bills';
import { billGroups, proofIn, receipts } from './billsCatalogue';
import { checkDelivery, prepareBasket } from './qr';
import { prepareProved } from './transfers';

/**
 * The category that splits the catalogue in two: `queryServiceList` leaves it out and
 * `queryServiceListTC` lists nothing else. In `prepare` it decides whether the customer has to
 * name a number at all.
 */
const CARDS = 'RB_MBC';
/** Group of the prepaid cards. */
const PREPAID = '6';

/** Services by the groups that the phone looks for: phone cards in a catalogue of their own, everything else together. */
function groupsOf(wanted: (supplier: Supplier) => boolean) {
  // A supplier without a group type is not listed here. The Set keeps first appearances, so the
  // groups come in the order of SUPPLIERS.
  const listed = SUPPLIERS.filter((supplier) => supplier.groupType && wanted(supplier));
  return [...new Set(listed.map(({ groupType }) => groupType))].map((groupType) => ({
    groupType,
    serviceList: listed
      .filter((supplier) => supplier.groupType === groupType)
      .map(({ serviceCode, serviceId, title }) => ({
        serviceId,
        serviceName: title,
        category: groupType === PREPAID ? 'CA' : `${title}|${serviceCode}`,
      })),
  }));
}

/**
 * What the closures return. Both fields are optional: a load planned for a later day has no
 * booking yet, and only a phone card has a `card`, written as "code,serial".
 */
type Sold = { booking?: Booking; card?: string };

/**
 * The result stays text, so leading zeros survive and the length is exactly `count`.
 */
const digits = (count: number) => Array.from({ length: count }, () => randomInt(10)).join('');

/**
 * Prepares a phone top-up or the purchase of a phone card. The two share the checks and the
 * payment, and part ways by `isCard`.
 */
function prepare(call: SignedInCall) {
  const { bank, customer, text } = call;
  const supplier = supplierAt(text('serviceId'));
  const amount = Number(text('amount'));
  // The amount has to equal one of the fixed steps, so there is no range to check and nothing to
  // round.
  if (!supplier.groupType || !TOP_UPS.includes(amount)) throw notYours();
  const isCard = supplier.categoryCode === CARDS;
  // A phone card is not bought for a number. The supplier's title takes its place in the remark
  // and as the receiver of the booking.
  const contractNo = isCard ? supplier.title : text('contractNo').trim();
  if (!isCard) billsAt(supplier, contractNo, bank.clock.now());

  // Both fields may stay empty and are checked only when filled in. A phone number is a 0 with
  // nine or ten more digits: 0 and 912345678 pass, a number written with +84 does not.
  const [email, mobile] = [text('rechargeCardEmail'), text('rechargeCardSms')];
  if ((email && !/^\S+@\S+\.\S+$/.test(email)) || (mobile && !/^0\d{9,10}$/.test(mobile)))
    throw refuse(
      400,
      ['Email hoặc số điện thoại nhận mã thẻ không đúng', 'Please check the email address and the phone number'],
      'TU-001',
    );
  const from = sourceOf(call);
  if (available(from) < amount) throw refuse(400, NO_MONEY, 'LG-003');

  const perform = (): Sold => {
    // The card may have been locked since.
    sourceOf(call);
    // Left undefined for a top-up, so that the default remark of `pay` applies.
    const remark: Words | undefined = isCard ? [`Mua the ${contractNo}`, `${contractNo} card`] : undefined;
    const booking = pay(call, from, supplier.title, contractNo, amount, remark);
    // Only a top-up has a number worth keeping for the next time.
    if (!isCard) {
      remember(bank, customer, { supplier, contractNo, amount });
      return { booking };
    }
    // Drawn after the booking: if `pay` throws, no code is made or sent.
    const [code, serial] = [digits(13), digits(11)];
    // The spread replaces the customer's own mobile number with the one given for this card.
    if (mobile)
      bank.sendSms({ ...customer, mobile }, [
        `The ${supplier.title}: ma ${code}, seri ${serial}`,
        `${supplier.title} card: code ${code}, serial ${serial}`,
      ]);
    return { booking, card: `${code},${serial}` };
  };
  return {
    ...prepareProved(call, 'topup', amount, perform),
    previewData: {
      provider: supplier.title,
      customerCode: contractNo,
      amount,
      tranTime: written(bank.clock.now(), 'DD/MM/YYYY'),
    },
  };
}

/**
 * Books two legs that cancel out: 100,000 leaves the paying account as -100,000 and reaches the
 * bank's suppliers account as 100,000. The number and name under `to` only describe the receiver.
 */
const pay = (
  { bank, customer }: SignedInCall,
  from: Account,
  seller: string,
  contractNo: string,
  amount: number,
  remark: Words = [`Nap tien ${contractNo}`, `Top-up ${contractNo}`],
) =>
  bank.ledger.book(
    [
      [from.no, -amount],
      [bank.ledger.own('suppliers'), amount],
    ],
    {
      remark,
      from: { no: from.no, name: customer.fullName },
      to: { no: contractNo, name: seller },
    },
  );

/**
 * The token is looked up together with the customer. Phone and toll top-ups share this handler.
 */
const challenge = ({ bank, customer, text }: SignedInCall) =>
  bank.verifications.challenge(bank.verifications.find(text('tokenTransaction'), customer));

/**
 * Takes the purpose first and returns the handler, so each route is tied to its own kind of sale.
 */
const complete =
  (purpose: 'topup' | 'toll') =>
  ({ bank, customer, text }: SignedInCall) => {
    const verification = bank.verifications.find(text('tokenTransaction'), customer);
    // `result` is taken out of the state, so the booking does not travel to the phone; of the sale
    // only the card text does.
    const { result, ...state } = bank.verifications.complete<Sold>(purpose, verification, ...proofIn(text));
    // The receipt is noted under the token once the closure has returned something. The empty
    // object of a load planned for later is truthy and counts too.
    if (result) receipts(bank).set(state.tokenTransaction, customer.cif);
    return { tokenTransaction: state.tokenTransaction, data: { ...state, data: result?.card } };
  };

/** Loads a prepaid card now, or in the morning of a later day. */
function prepareCard(call: SignedInCall) {
  const { bank, customer, text } = call;
  const supplier = supplierAt(text('serviceId'));
  // Card numbers are often typed in groups: "1234 5678" becomes "12345678" before the bank is
  // looked up.
  const contractNo = text('toCard').replace(/\s/g, '');
  if (supplier.groupType !== PREPAID) throw notYours();
  holderAt(bankOfCard(contractNo).bankNo, contractNo);
  stopSuspected(reportElsewhere(contractNo));
  const from = bank.payingAccountOf(customer, text('from'));
  const amount = unitsOf(text('amount'));
  // Both days go through `dayOf`, so they can be compared directly. The check below is negated on
  // purpose: a day that came out as NaN fails the comparison and is refused.
  const [day, today] = [text('tranDate'), written(bank.clock.now(), 'YYYY-MM-DD')].map(dayOf) as [number, number];
  // Abroad it may still be yesterday.
  if (from.currency !== 'VND' || !(day >= today - DAY)) throw notYours();
  if (available(from) < amount) throw refuse(400, NO_MONEY, 'LG-003');

  // Shared by the load at once and the one on a later day, so both book and remember alike.
  const load = () => {
    const booking = pay(call, from, supplier.title, contractNo, amount);
    remember(bank, customer, { supplier, contractNo, amount });
    return { booking };
  };
  const perform = (): Sold => {
    if (day <= today) return load();
    // Runs eight hours (28,800,000 ms) after the moment `dayOf` gives for the chosen day.
    bank.later(day + 8 * 3_600_000, () => {
      // By then there is no request left to answer, so a failure is told by SMS.
      try {
        load();
      } catch {
        bank.sendSms(customer, [
          `Chua nap duoc tien vao the ${contractNo}. Tai khoan khong bi tru tien. Quy khach vui long kiem tra so du va nap lai.`,
          `The card ${contractNo} was not loaded. No money has left your account. Please check your balance and try again.`,
        ]);
      }
    });
    return {};
  };
  // The challenge is added to the prepare answer itself, where the other top-ups have a separate
  // call for it. Its fields win over those of the same name.
  const proved = prepareProved(call, 'topup', amount, perform);
  return { ...proved, ...bank.verifications.challenge(bank.verifications.find(proved.tokenTransaction, customer)) };
}

const OPERATOR = 'VETC';
const FIND_BY = [
  ['1', ['Biển số và loại biển', 'Licence plate and plate type']],
  ['2', ['Biển số xe', 'Licence plate']],
  ['3', ['Số tài khoản thu phí', 'Toll account number']],
] as const;
const PLATES = [
  ['1', ['Biển trắng', 'White']],
  ['4', ['Biển trắng, ký hiệu T', 'White with a T']],
  ['5', ['Biển xanh', 'Blue']],
  ['6', ['Biển vàng', 'Yellow']],
] as const;
const TOLL_TERMS = [
  '<p>Ngân hàng chuyển tiền từ tài khoản của Quý khách vào tài khoản thu phí ngay sau khi Quý khách xác nhận. Giao dịch đã xác nhận không huỷ được.</p><p>Khi Quý khách đăng ký nạp tiền tự động, ngân hàng nạp cùng số tiền vào ngày đã chọn hàng tháng, nếu tài khoản đủ số dư. Quý khách có thể huỷ đăng ký bất cứ lúc nào.</p>',
  '<p>We pay from your account into the toll account as soon as you have confirmed. What was confirmed cannot be called off.</p><p>With an automatic top-up we pay the same amount on the day of the month that you choose, if your balance allows it. You can end it at any time.</p>',
] as const;

/** Toll accounts by their number, as far as somebody has asked for them. */
const tolls = books(() => new Map<string, string>());

/**
 * Prepares a toll top-up, with a monthly order on request. The number must have been found by
 * `vetcCheckbill` before.
 */
function prepareToll(call: SignedInCall) {
  const { bank, customer, text, flag } = call;
  const no = text('accountNo');
  if (!tolls(bank).has(no)) throw notYours();
  const from = bank.payingAccountOf(customer, text('paymentAccount'));
  const amount = unitsOf(text('amount'));
  if (from.currency !== 'VND') throw notYours();
  if (available(from) < amount) throw refuse(400, NO_MONEY, 'LG-003');

  // Only the date part counts: "2030-01-15T00:00" is read as "2030-01-15". The value matters only
  // when `isScheduled` is set.
  const first = dayOf(text('scheduledDate').slice(0, 10));
  // The first day lies after the present moment and less than 62 days ahead. The negated form
  // refuses NaN as well.
  if (flag('isScheduled') && !(first > bank.clock.now() && first < bank.clock.now() + 62 * DAY))
    throw refuse(400, ['Ngày nạp tiền không hợp lệ', 'The day of the top-up is not valid'], 'TU-002');
  return prepareProved(call, 'toll', amount, (): Sold => {
    const topUp = () => pay(call, from, OPERATOR, no, amount);
    // Paid before the monthly order is set up: if this throws, no order is left behind.
    const booking = topUp();
    const order = { family: 'TOLL', service: [OPERATOR, OPERATOR], provider: OPERATOR } as const;
    if (flag('isScheduled'))
      payEachMonth(bank, customer, { ...order, customerCode: no, amount }, first, () => {
        // Each monthly run books the same amount again and reports it to `payEachMonth`.
        topUp();
        return amount;
      });
    return { booking };
  });
}

export const topupAnswers = answers({
  queryServiceList: ({ text }) =>
    text('moduleType') === 'RG' ? groupsOf(({ categoryCode }) => categoryCode !== CARDS) : billGroups(),
  queryServiceListTC: () => groupsOf(({ categoryCode }) => categoryCode === CARDS),
  // A request with `jsonQr` is a basket and is prepared elsewhere; anything else is a single
  // top-up or card.
  sendOTPRecharge: (call) => (call.text('jsonQr') ? prepareBasket(call) : prepare(call)),
  sendOTPOnlyRecharge: challenge,
  // The delivery is checked first, so that a refusal there comes before the proof is handed in.
  completeRecharge: (call) => {
    checkDelivery(call);
    return complete('topup')(call);
  },
  sendOTPPrepaidCard: prepareCard,
  completePrepaidCardAPI: complete('topup'),

  vetcInit: ({ bank, customer, say }) => ({
    accounts: bank.ledger
      .ownedBy(customer.cif)
      .filter(({ kind, currency, status }) => kind === 'CA' && currency === 'VND' && status === 'ACTV')
      .map((account) => accountRecord(account, customer)),
    parameter: {
      TOPUP_INFO: FIND_BY.map(([description, words]) => ({ description, value: say(words) })),
      PLATE_NUMBER_TYPE: PLATES.map(([description, words]) => ({ description, value: say(words) })),
      TERMS: [{ description: say(TOLL_TERMS), value: '' }],
    },
  }),
  /** Every plate has an account but those that end in 0000. */
  vetcCheckbill: ({ bank, text }) => {
    // Spaces, dots and hyphens go and letters become capitals: "51f-123.45" is compared as
    // "51F12345".
    const plate = text('plateNumber')
      .toUpperCase()
      .replace(/[\s.-]/g, '');
    const isPlate = /^\d{2}[A-Z]{1,2}\d{4,5}[TXV]?$/.test(plate) && !/0000[TXV]?$/.test(plate);
    // A valid plate yields "V" and its mixed number, padded to ten digits: 12345 becomes
    // V0000012345. Otherwise the account number that was typed is used.
    const accountNo = isPlate ? `V${String(mixed(plate)).padStart(10, '0')}` : text('accountNo').toUpperCase();
    if (!isPlate && !/^V\d{10}$/.test(accountNo)) return { status: '0' };
    // A number seen before keeps its name. For a new one the name follows from the digits after
    // the V.
    const accountName = tolls(bank).get(accountNo) ?? personAt(Number(accountNo.slice(1)));
    // This entry is what lets `prepareToll` accept the number.
    tolls(bank).set(accountNo, accountName);
    return { status: '1', accountName, accountNo, accountType: 'P', statusAutoDebitAccount: '0' };
  },
  vetcPrepare: prepareToll,
  vetcSendOTPOnly: challenge,
  vetcComplete: complete('toll'),
  vetcQuery: ({ bank, customer }) =>
    autoPaymentsOf(bank, customer)
      .filter(({ family }) => family === 'TOLL')
      .map(({ id, customerCode, amount, created }) => ({
        id,
        customerCode,
        amount,
        createDate: written(created, 'DD/MM/YYYY'),
        createTime: written(created, 'HH:mm'),
      })),
  vetcHistory: ({ bank, customer, text }) => runsOf(autoPaymentOf(bank, customer, text('scheduleId'))),
  vetcDelete: ({ bank, customer, text }) => {
    // The family is checked before anything stops, so a monthly order of another kind cannot be
    // ended from here.
    const { id, family } = autoPaymentOf(bank, customer, text('scheduleId'));
    if (family !== 'TOLL') throw notYours();
    stopAutoPayment(bank, customer, id);
    return {};
  },
});
