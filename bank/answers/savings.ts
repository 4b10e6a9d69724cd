import type { Bank } from '../bank';
import { answers, books, notYours, refuse, type SignedInCall, type Words } from '../call';
import { DAY, dayOf, written } from '../clock';
import { type Account, available, effectOn, shown, unitsOf } from '../ledger';
import type { Customer } from '../people';
import { stepsFor } from '../verification';
import { dayOfRun, keepSchedule } from './schedules';

type Product = {
  name: Words;
  /** Beside the ordinary rate, in hundredths of a percent. */
  margin: number;
  months: readonly number[];
  least?: number;
};

const PRODUCTS: Record<string, Product> = {
  FS: {
    name: ['Tiền gửi lãi suất cao nhất trực tuyến', 'Highest-rate online deposit'],
    margin: 0,
    months: [1, 3, 6, 9, 12, 24],
  },
  FSRN: {
    name: ['Tiền gửi trả lãi ngay trực tuyến', 'Online deposit with interest in advance'],
    margin: -30,
    months: [3, 6, 12],
  },
  FSDB: {
    name: ['Tiền gửi lãi suất đặc biệt trực tuyến', 'Special-rate online deposit'],
    margin: 100,
    months: [6],
  },
  FSPW: {
    name: ['Tiền gửi rút gốc từng phần trực tuyến', 'Online deposit with partial withdrawal'],
    margin: -40,
    months: [6, 12, 24],
    least: 20_000_000,
  },
  FSOV: {
    name: ['Tiết kiệm gửi góp - tramelo trực tuyến', 'Online instalment saving'],
    margin: -20,
    months: [6, 12, 24],
  },
  FSDK: {
    name: ['Tiền gửi định kỳ sinh lời trực tuyến', 'Online deposit with monthly interest'],
    margin: -10,
    months: [6, 12, 24],
  },
};
/** Hundredths of a percent a year, by months. */
const RATES: Record<number, number> = { 1: 380, 3: 420, 6: 520, 9: 530, 12: 580, 24: 600 };
/** For money that is taken out before its term ends. */
const DEMAND_RATE = 20;
const LEAST = { saving: 1_000_000, instalment: 50_000 };
const LARGE = { units: 500_000_000, bonus: 10 };
/** The last instalment comes so many days before the term ends. */
const LAST_INSTALMENT = 30;

type Terms = { category: string; code: string; months: number; product: Product };
const TERMS: Terms[] = Object.entries(PRODUCTS).flatMap(([category, product]) =>
  product.months.map((months) => {
    const code = `FSRM${String(months).padStart(3, '0')}${category.slice(2)}`;
    return { category, code, months, product };
  }),
);
const termsOf = (code: string) => {
  const terms = TERMS.find((one) => one.code === code);
  if (!terms) throw refuse(400, ['Vui lòng chọn kỳ hạn gửi', 'Please choose a term'], 'SV-001');
  return terms;
};
const rateOf = ({ months, product }: Terms, units = 0) =>
  RATES[months]! + product.margin + (units >= LARGE.units ? LARGE.bonus : 0);
const percent = (rate: number) => rate / 100;
const termName = (months: number): Words => [`${months} tháng`, months === 1 ? '1 month' : `${months} months`];

const midnight = (at: number) => dayOf(written(at, 'YYYY-MM-DD'));
export const monthsAfter = (at: number, months: number) => dayOfRun({ first: midnight(at), step: 'M' }, months)!;

type Part = { units: number; since: number };
const termStart = ({ facts, opened }: Account) => Number(facts.since ?? opened);
const termEnd = (deposit: Account) => monthsAfter(termStart(deposit), Number(deposit.facts.months));

/** What lies on a deposit, and since when in this term. What was taken out came from the newest part. */
function partsOf(deposit: Account): Part[] {
  const parts: Part[] = [];
  for (const booking of deposit.bookings) {
    let units = effectOn(deposit, booking);
    if (units > 0) parts.push({ units, since: Math.max(booking.at, termStart(deposit)) });
    while (units < 0 && parts.length) {
      const last = parts.at(-1)!;
      const taken = Math.min(last.units, -units);
      last.units -= taken;
      units += taken;
      if (!last.units) parts.pop();
    }
  }
  return parts;
}

/** To the nearest dong. A year has 365 days, and only whole nights count. */
export function interestOf(parts: readonly Part[], rate: number, until: number): number {
  const earned = parts.reduce(
    (sum, { units, since }) => sum + BigInt(units) * BigInt(Math.round((midnight(until) - midnight(since)) / DAY)),
    0n,
  );
  const year = 10_000n * 365n;
  return Number((earned * BigInt(rate) * 2n + year) / (2n * year));
}
const agreedRate = ({ facts }: Account) => Math.round(Number(facts.interestRate) * 10_000);
const paidBefore = ({ facts }: Account) => Number(facts.paid ?? 0);

/** Pays what a deposit has earned by a day, into the account that the customer named or into the deposit itself. */
function payInterest(bank: Bank, deposit: Account, until: number) {
  const units = interestOf(partsOf(deposit), agreedRate(deposit), until) - paidBefore(deposit);
  if (units <= 0) return;
  const chosen = bank.ledger.find(String(deposit.facts.payTo));
  const target = deposit.facts.renew === 'N' || chosen?.status !== 'ACTV' ? deposit : chosen;
  deposit.facts.paid = paidBefore(deposit) + units;
  bank.ledger.book(
    [
      [bank.ledger.own('interest'), -units],
      [target.no, units],
    ],
    { remark: `Tra lai tien gui ${deposit.no}` },
  );
}

/** From here on a deposit pays its interest when it is due, and begins a new term when one ends. */
export function keepTerm(bank: Bank, deposit: Account, month = 1) {
  const { category } = deposit.facts;
  const end = termEnd(deposit);
  if (category === 'FSRN' && month === 1) payInterest(bank, deposit, end);
  const next = category === 'FSDK' ? monthsAfter(termStart(deposit), month) : end;
  bank.later(next, () => {
    if (deposit.status === 'CLOS') return;
    payInterest(bank, deposit, next);
    if (next < end) return keepTerm(bank, deposit, month + 1);
    Object.assign(deposit.facts, { since: next, paid: 0 });
    keepTerm(bank, deposit);
  });
}

const inGroups = (no: string) => no.replace(/(\d{4})(?=\d)/g, '$1-');

/** Its owner has put it under the protection of private banking and has to free it before any money leaves it. */
export const guardedDeposit = ({ facts }: Account) => facts.guarded === true;
const guarded = () =>
  refuse(
    400,
    [
      'Sổ tiết kiệm này đang được bảo vệ nâng cao. Vui lòng tắt bảo vệ trước khi tất toán',
      'This saving is under advanced protection. Please take it out before you settle it',
    ],
    'EB-016',
  );

export function record(deposit: Account, now: number) {
  const { category, months, interestRate } = deposit.facts;
  const parts = partsOf(deposit);
  const earned = interestOf(parts, agreedRate(deposit), now);
  const end = termEnd(deposit);
  const amount = (units: number) => shown(units, deposit.currency);
  return {
    category,
    receiptNo: deposit.no,
    receiptNoInString: inGroups(deposit.no),
    acctNo: deposit.no,
    acctType: deposit.kind,
    alias: deposit.alias,
    currencyCode: deposit.currency,
    currentCashValue: amount(deposit.balance),
    originalBalance: amount(deposit.bookings[0] ? effectOn(deposit, deposit.bookings[0]) : 0),
    interestAmount: amount(earned),
    /** What the customer would lose by taking everything out today. */
    penaltyAmount: amount(Math.max(earned, paidBefore(deposit)) - interestOf(parts, DEMAND_RATE, now)),
    interestRate,
    term: months,
    termCode: 'M',
    openingStringDate: written(deposit.opened, 'DD/MM/YYYY'),
    settlementStringDate: written(end, 'DD/MM/YYYY'),
    settlementDate: written(end, 'YYYY-MM-DD'),
    haldenStatus: guardedDeposit(deposit) ? 'ACTV' : null,
  };
}

function depositOf({ bank, customer }: SignedInCall, no: string) {
  const deposit = bank.accountOf(customer, no.replace(/\D/g, ''));
  if (deposit.kind !== 'FD') throw notYours();
  return deposit;
}

export function dongAccountOf({ bank, customer }: SignedInCall, no: string) {
  const account = bank.payingAccountOf(customer, no);
  if (account.currency !== 'VND')
    throw refuse(400, ['Vui lòng chọn tài khoản VND', 'Please choose an account in dong'], 'SV-002');
  return account;
}

export const tooLittle = (least: number): Words => {
  const amount = least.toLocaleString('en-US');
  return [`Số tiền tối thiểu là ${amount} VND`, `The least amount is ${amount} VND`];
};
export const NOT_ENOUGH: Words = [
  'Số dư khả dụng không đủ để thực hiện giao dịch',
  'The available balance is not enough',
];

/** Whose receipt a finished order has. */
const receipts = books(() => new Map<string, string>());

function sendReceipt({ bank, customer, text }: SignedInCall) {
  if (receipts(bank).get(text('tokenTransaction')) !== customer.cif) throw notYours();
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text('email')))
    throw refuse(400, ['Địa chỉ email không hợp lệ', 'This e-mail address is not valid'], 'SV-003');
  return {};
}

function create(call: SignedInCall) {
  const { bank, customer, text, say } = call;
  const terms = termsOf(text('productType'));
  const { category, months, product } = terms;
  if (category !== text('category'))
    throw refuse(400, ['Kỳ hạn không thuộc sản phẩm này', 'This product has no such term'], 'SV-004');
  const from = dongAccountOf(call, text('fromAcc'));
  const payTo = dongAccountOf(call, text('ddAccount') || from.no).no;
  const units = unitsOf(text('amount'));
  const least = product.least ?? LEAST.saving;
  if (units < least) throw refuse(400, tooLittle(least), 'SV-005');
  if (units > available(from)) throw refuse(400, NOT_ENOUGH, 'LG-003');
  const rate = rateOf(terms, units);
  const renew = text('renewMatter') === 'N' ? 'N' : 'Y';

  const { token } = bank.verifications.prepare(customer, 'open saving', [], () => {
    const no = newNumber(bank, from.no);
    const facts = { category, months, interestRate: rate / 10_000, online: true, payTo, renew };
    const alias = product.name[0];
    const deposit = bank.ledger.open({ no, kind: 'FD', currency: 'VND', owner: customer.cif, alias, facts });
    try {
      move(bank, customer, from, deposit, units, 'Mo tai khoan tiet kiem');
    } catch (refused) {
      deposit.status = 'CLOS';
      throw refused;
    }
    keepTerm(bank, deposit);
    receipts(bank).set(token, customer.cif);
    return { lblReceiptNo: inGroups(no), email: customer.email, tokenTransaction: token };
  });
  const now = bank.clock.now();
  return {
    tokenTransaction: token,
    lblAmount: units,
    lblProductName: `${say(termName(months))}-${percent(rate)}%/${say(['năm', 'year'])}`,
    lblInterest: interestOf([{ units, since: now }], rate, monthsAfter(now, months)),
    lblSysOnline: true,
    lblSysOnlineMsg: '',
  };
}

/** Deposits are numbered after the account that first paid for them. */
/** Beside the account that it belongs to; deposits are the group 88, loans 77. */
export function newNumber({ ledger }: Bank, from: string, group = 88) {
  for (let count = 1; ; count++) {
    const no = `${from.slice(0, 6)}${group}${String(count).padStart(2, '0')}`;
    if (!ledger.find(no)) return no;
  }
}

const move = (bank: Bank, { fullName }: Customer, from: Account, to: Account, units: number, remark: string) =>
  bank.ledger.book(
    [
      [from.no, -units],
      [to.no, units],
    ],
    { remark, service: 'N', from: { no: from.no, name: fullName }, to: { no: to.no, name: fullName } },
  );

const pledged = () =>
  refuse(
    400,
    [
      'Sổ tiết kiệm này đang bảo đảm cho một khoản thấu chi. Vui lòng đóng thấu chi trước',
      'This saving secures an overdraft. Please close the overdraft first',
    ],
    'SV-010',
  );

/** Takes money out before the term ends: it has earned little, and what was paid on top is taken back. */
export function settle(bank: Bank, customer: Customer, deposit: Account, target: Account, wanted?: number) {
  if (deposit.facts.pledged) throw pledged();
  if (guardedDeposit(deposit)) throw guarded();
  const before = partsOf(deposit);
  const units = wanted ?? deposit.balance;
  if (deposit.status === 'CLOS' || units > deposit.balance) throw notYours();
  const now = bank.clock.now();
  const isAll = units === deposit.balance;
  const staying = isAll ? [] : withoutNewest(before, units);
  const earned = interestOf(before, DEMAND_RATE, now) - interestOf(staying, DEMAND_RATE, now);
  const interest = earned - (isAll ? paidBefore(deposit) : 0);
  const me = customer.fullName;
  bank.ledger.book(
    [
      [deposit.no, -units],
      [bank.ledger.own('interest'), -interest],
      [target.no, units + interest],
    ],
    {
      remark: `Tat toan tiet kiem ${deposit.no}`,
      service: 'N',
      from: { no: deposit.no, name: me },
      to: { no: target.no, name: me },
    },
  );
  if (isAll) deposit.status = 'CLOS';
  return { lblAmount: units, lblInterest: interest };
}

function withoutNewest(parts: readonly Part[], units: number): Part[] {
  let left = units;
  return parts
    .toReversed()
    .map((part) => {
      const taken = Math.min(part.units, left);
      left -= taken;
      return { ...part, units: part.units - taken };
    })
    .filter((part) => part.units > 0);
}

function prepareSettlement(call: SignedInCall) {
  const { bank, customer, text, flag } = call;
  const deposit = depositOf(call, text('fdAcc'));
  if (deposit.facts.pledged) throw pledged();
  if (guardedDeposit(deposit)) throw guarded();
  const target = dongAccountOf(call, text('bnfAcc'));
  // Only this product is taken out bit by bit; of any other everything is paid out, whatever the phone says.
  const isPart = deposit.facts.category === 'FSPW' && !flag('isFullSettle');
  const units = isPart ? unitsOf(text('beneficiaryAmount')) : undefined;
  if (units !== undefined && units > deposit.balance)
    throw refuse(400, ['Số tiền rút lớn hơn số dư tiết kiệm', 'This is more than the saving holds'], 'SV-006');
  const settlement = bank.verifications.prepare(customer, 'settlement', stepsFor(customer), () =>
    settle(bank, customer, deposit, target, units),
  );
  return bank.verifications.challenge(settlement);
}

const TOO_LATE: Words = [
  `Lần gửi góp cuối cùng phải trước ngày đến hạn ít nhất ${LAST_INSTALMENT} ngày`,
  `The last payment has to come ${LAST_INSTALMENT} days before the term ends`,
];

function prepareInstalment(call: SignedInCall) {
  const { bank, customer, text, flag } = call;
  const deposit = depositOf(call, text('toAcc'));
  if (deposit.facts.category !== 'FSOV')
    throw refuse(400, ['Sản phẩm này không gửi góp được', 'This saving takes no further payments'], 'SV-007');
  const from = dongAccountOf(call, text('fromAcc'));
  const units = unitsOf(text('amount'));
  if (units < LEAST.instalment) throw refuse(400, tooLittle(LEAST.instalment), 'SV-005');
  const now = bank.clock.now();
  const isNow = flag('isNow');
  const pay = () => {
    if (deposit.status === 'CLOS') throw notYours();
    if (bank.clock.now() > termEnd(deposit) - LAST_INSTALMENT * DAY) throw refuse(400, TOO_LATE, 'SV-008');
    return move(bank, customer, from, deposit, units, 'Gui gop tiet kiem');
  };

  const first = isNow ? now : dayOf(text('startedTime'));
  const last = dayOf(text('expiredTime'));
  const every = Number(text('freq') || 1);
  if (!isNow && !(first > now && last >= first && Number.isInteger(every) && every > 0))
    throw refuse(400, ['Lịch gửi góp không hợp lệ', 'These dates are not valid'], 'SV-009');
  if (first > termEnd(deposit) - LAST_INSTALMENT * DAY) throw refuse(400, TOO_LATE, 'SV-008');
  if (isNow && units > available(from)) throw refuse(400, NOT_ENOUGH, 'LG-003');

  const step = text('freqCode') === 'M' ? 'M' : 'D';
  const to = { no: deposit.no, name: deposit.alias };
  const order = { hisType: 'OV', from: from.no, to, units, first, last, step, every } as const;
  const { token } = bank.verifications.prepare(customer, isNow ? 'instalment' : 'instalments', [], () => {
    if (isNow) pay();
    else keepSchedule(bank, customer, order, pay);
    receipts(bank).set(token, customer.cif);
    return {};
  });
  return {
    tokenTransaction: token,
    lblFromAcc: inGroups(from.no),
    lblAmount: units,
    lblCatName: call.say(PRODUCTS.FSOV!.name),
    lblBenefitAcc: inGroups(deposit.no),
    lblTransDate: written(first, 'DD/MM/YYYY'),
  };
}

const complete =
  (purpose: string) =>
  ({ bank, customer, text }: SignedInCall) =>
    bank.verifications.settle(purpose, bank.verifications.find(text('tokenTransaction'), customer), text('otpInput'));

export const savingsAnswers = answers({
  fdAccountList: ({ bank, customer }) =>
    bank.ledger
      .ownedBy(customer.cif)
      .filter(({ kind }) => kind === 'FD')
      .map((deposit) => record(deposit, bank.clock.now())),
  savingGetListCategory: ({ say }) =>
    Object.entries(PRODUCTS).map(([catCode, { name }]) => ({ catCode, catName: say(name) })),
  savingLoadProductType: ({ bank, say }) => ({
    data: TERMS.map((terms) => ({
      category: terms.category,
      productCode: terms.code,
      termName: say(termName(terms.months)),
      pRate: percent(rateOf(terms)),
      settlementDate: written(monthsAfter(bank.clock.now(), terms.months), 'YYYY-MM-DD'),
    })),
  }),
  loadProductRate: ({ text, say }) => {
    const units = unitsOf(text('amount'));
    const isLarge = units >= LARGE.units;
    return {
      rate: percent(rateOf(termsOf(text('productType')), units)),
      spread: isLarge ? percent(LARGE.bonus) : 0,
      spreadDefinition: isLarge ? say(['tiền gửi lớn được cộng', 'large deposits earn an extra']) : '',
    };
  },
  savingCreateSavingOnline: create,
  savingCompleteSavingOnline: complete('open saving'),
  createSettlementOnline: prepareSettlement,
  completeSettlementOnline: complete('settlement'),
  savingCreateCAtoFD: prepareInstalment,
  savingCompleteCAtoFD: complete('instalment'),
  savingCompleteCAtoFDSchedule: complete('instalments'),
  sendEmailSavingOnline: sendReceipt,
  transferSendMailSavingMB: sendReceipt,
});
