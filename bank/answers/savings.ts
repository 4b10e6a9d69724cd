/*
 * Offers savings products, and opens, feeds and settles deposits. Each of these takes two
 * requests: the first checks the order and registers a callback with the bank's verifications, the
 * second hands in the token and lets the callback move the money. Time can pass between the two,
 * so callbacks check again that an existing deposit is still open. Deposits live in the ledger;
 * what is kept here is the price list and a note of whose token was completed.
 */
import { answers, books, notYours, refuse, type SignedInCall, type Words } from '../call';
import { DAY, dayOf, endOfDay, written } from '../clock';
import {
  dongAccountOf,
  guarded,
  guardedDeposit,
  inGroups,
  interestOf,
  keepTerm,
  monthsAfter,
  move,
  newNumber,
  pledged,
  record,
  settle,
  termEnd,
  tooLittle,
} from '../deposits';
import { available, NO_MONEY, unitsOf } from '../ledger';
import { keepSchedule, often } from '../schedules';
import { stepsFor } from '../verification';

type Product = {
  name: Words;
  /** Beside the ordinary rate, in hundredths of a percent. */
  margin: number;
  /**
   * Each of these must have an entry in RATES, because rateOf reads it without a check.
   */
  months: readonly number[];
  /**
   * Replaces the general minimum of LEAST.saving for this product.
   */
  least?: number;
};

/**
 * The keys are more than labels: their letters after FS become part of the product codes, and FSPW
 * and FSOV are tested by name where money is taken out or added.
 */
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
    margin: 0,
    months: [6],
  },
  FSPW: {
    name: ['Tiền gửi rút gốc từng phần trực tuyến', 'Online deposit with partial withdrawal'],
    margin: -40,
    months: [6, 12, 24],
    least: 20_000_000,
  },
  FSOV: {
    name: ['Tiết kiệm gửi góp - tramelo trực tuyến', 'Online instalment deposit'],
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
const LEAST = { saving: 1_000_000, instalment: 50_000 };
/**
 * The bonus is in hundredths of a percent, so 10 adds 0.1%. It applies from exactly 500,000,000.
 */
const LARGE = { units: 500_000_000, bonus: 10 };
/** The last instalment comes so many days before the term ends. */
const LAST_INSTALMENT = 30;

type Terms = { category: string; code: string; months: number; product: Product };
const TERMS: Terms[] = Object.entries(PRODUCTS).flatMap(([category, product]) =>
  product.months.map((months) => {
    // FSRN for 6 months gives FSRM006RN; plain FS has nothing left after its first two letters and
    // gives FSRM006.
    const code = `FSRM${String(months).padStart(3, '0')}${category.slice(2)}`;
    return { category, code, months, product };
  }),
);
const termsOf = (code: string) => {
  const terms = TERMS.find((one) => one.code === code);
  if (!terms) throw refuse(400, ['Vui lòng chọn kỳ hạn gửi', 'Please choose a term'], 'SV-001');
  return terms;
};
/**
 * 500,000,000 in FSPW for 12 months earn 580 - 40 + 10 = 550, or 5.5% a year. Without an amount
 * the result is the rate before any bonus.
 */
const rateOf = ({ months, product }: Terms, units = 0) =>
  RATES[months]! + product.margin + (units >= LARGE.units ? LARGE.bonus : 0);
const percent = (rate: number) => rate / 100;
const termName = (months: number): Words => [`${months} tháng`, months === 1 ? '1 month' : `${months} months`];

/**
 * Removing everything but digits accepts a number as it is displayed, in groups. A missing deposit
 * and somebody else's are refused alike; only the owner learns that one has been closed.
 */
function depositOf({ bank, customer }: SignedInCall, no: string) {
  const deposit = bank.ledger.find(no.replace(/\D/g, ''));
  if (deposit?.owner !== customer.cif || deposit.kind !== 'FD') throw notYours();
  if (deposit.status !== 'CLOS') return deposit;
  throw refuse(400, ['Sổ tiết kiệm này đã được tất toán', 'This savings account has already been closed'], 'SV-011');
}

/** Whose receipt a finished order has. */
const receipts = books(() => new Map<string, string>());

/**
 * The receipt exists only once the order's callback has run, so a token that is merely prepared is
 * refused too.
 */
function sendReceipt({ bank, customer, text }: SignedInCall) {
  if (receipts(bank).get(text('tokenTransaction')) !== customer.cif) throw notYours();
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text('email')))
    throw refuse(400, ['Địa chỉ email không hợp lệ', 'This email address is not valid'], 'SV-003');
  return {};
}

function create(call: SignedInCall) {
  const { bank, customer, text, say } = call;
  const terms = termsOf(text('productType'));
  const { category, months, product } = terms;
  // The phone sends the product and the term separately; the code alone would decide, so a pair
  // that disagrees is refused.
  if (category !== text('category'))
    throw refuse(400, ['Kỳ hạn không thuộc sản phẩm này', 'This product has no such term'], 'SV-004');
  const from = dongAccountOf(call, text('fromAcc'));
  // Without an account for the payouts, the one that funds the saving is used.
  const payTo = dongAccountOf(call, text('ddAccount') || from.no).no;
  const units = unitsOf(text('amount'));
  const least = product.least ?? LEAST.saving;
  if (units < least) throw refuse(400, tooLittle(least), 'SV-005');
  if (units > available(from)) throw refuse(400, NO_MONEY, 'LG-003');
  // Fixed now and captured by the callback, so the customer gets the rate that was shown, whenever
  // the order is completed.
  const rate = rateOf(terms, units);
  const renew = text('renewMatter') === 'N' ? 'N' : 'Y';

  const { token } = bank.verifications.prepare(customer, 'open saving', [], () => {
    // The number is drawn in the callback, so an order that is never completed leaves no account
    // behind.
    const no = newNumber(bank, from.no);
    // Here the rate becomes a plain fraction: 580 is stored as 0.058.
    const facts = { category, months, interestRate: rate / 10_000, online: true, payTo, renew };
    const alias = say(product.name);
    const deposit = bank.ledger.open({ no, kind: 'FD', currency: 'VND', owner: customer.cif, alias, facts });
    // The account has to exist before money can be moved into it. If the move is refused, the
    // empty account is marked closed, so that it cannot be used as a saving, and the refusal goes
    // on to the customer.
    try {
      move(bank, customer, from, deposit, units, [`Mo tai khoan tiet kiem ${no}`, `Savings account ${no} opened`]);
    } catch (refused) {
      deposit.status = 'CLOS';
      throw refused;
    }
    // Comes after the move, so a deposit that was never paid for is not given a term.
    keepTerm(bank, deposit);
    // The callback uses the token that prepare returns, so it must not run before prepare has
    // finished.
    receipts(bank).set(token, customer.cif);
    return { lblReceiptNo: inGroups(no), email: customer.email, tokenTransaction: token };
  });
  // A preview with the same amount and rate that the callback uses, counted from now. For FS over
  // 12 months the label reads, in English, 12 months-5.8%/year.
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

function prepareSettlement(call: SignedInCall) {
  const { bank, customer, text, flag } = call;
  const deposit = depositOf(call, text('fdAcc'));
  if (deposit.facts.pledged) throw pledged();
  if (guardedDeposit(deposit)) throw guarded();
  const target = dongAccountOf(call, text('bnfAcc'));
  // Only this product is taken out bit by bit; of any other everything is paid out, whatever the phone says.
  const isPart = deposit.facts.category === 'FSPW' && !flag('isFullSettle');
  // No amount means that everything is paid out; the limit below matters only for a part.
  const units = isPart ? unitsOf(text('beneficiaryAmount')) : undefined;
  if (units !== undefined && units > deposit.balance)
    throw refuse(400, ['Số tiền rút lớn hơn số dư tiết kiệm', 'This is more than the savings account holds'], 'SV-006');
  const settlement = bank.verifications.prepare(customer, 'settlement', stepsFor(customer), () =>
    // It may have been closed on another phone since.
    settle(bank, customer, depositOf(call, deposit.no), target, units),
  );
  return bank.verifications.challenge(settlement);
}

const TOO_LATE: Words = [
  `Lần gửi góp cuối cùng phải trước ngày đến hạn ít nhất ${LAST_INSTALMENT} ngày`,
  `The last payment has to come ${LAST_INSTALMENT} days before the term ends`,
];

/**
 * The wording from often is put in lower case, because it follows a date and a comma within the
 * sentence.
 */
const repeated = (first: string, last: string, schedule: Parameters<typeof often>[0]): Words => {
  const [vietnamese, english] = often(schedule);
  return [`${first}, ${vietnamese.toLowerCase()} đến ${last}`, `${first}, ${english.toLowerCase()} until ${last}`];
};

function prepareInstalment(call: SignedInCall) {
  const { bank, customer, text, flag } = call;
  const deposit = depositOf(call, text('toAcc'));
  if (deposit.facts.category !== 'FSOV')
    throw refuse(400, ['Sản phẩm này không gửi góp được', 'This savings account takes no further payments'], 'SV-007');
  const from = dongAccountOf(call, text('fromAcc'));
  const units = unitsOf(text('amount'));
  if (units < LEAST.instalment) throw refuse(400, tooLittle(LEAST.instalment), 'SV-005');
  const now = bank.clock.now();
  const isNow = flag('isNow');
  // The limit is the end of a day, so the last permitted day counts in full: with a term ending on
  // 5 July, a payment on 5 June still passes.
  const inTime = (at: number) => {
    if (at > endOfDay(termEnd(deposit) - LAST_INSTALMENT * DAY)) throw refuse(400, TOO_LATE, 'SV-008');
  };
  // Serves both an immediate payment and each one on a schedule, possibly months later. It
  // therefore looks the deposit up again, which throws once it is closed, and tests the time
  // against the day of the payment.
  const pay = () => {
    depositOf(call, deposit.no);
    inTime(bank.clock.now());
    return move(bank, customer, from, deposit, units, ['Gui gop tiet kiem', 'Added to savings account']);
  };

  const first = isNow ? now : dayOf(text('startedTime'));
  const last = dayOf(text('expiredTime'));
  const every = Number(text('freq') || 1);
  // The start has to lie in the future, so today's date is refused. Negating the whole condition
  // also refuses values that are not numbers, since comparisons with NaN are false. Without a
  // freq, every is 1.
  if (!isNow && !(first > now && last >= first && Number.isInteger(every) && every > 0))
    throw refuse(400, ['Lịch gửi góp không hợp lệ', 'These dates are not valid'], 'SV-009');
  // For a schedule the last date is tested, so that every payment before it is in time as well.
  inTime(isNow ? now : last);
  // Only an immediate payment needs the money now; scheduled ones depend on the balance of their
  // own day.
  if (isNow && units > available(from)) throw refuse(400, NO_MONEY, 'LG-003');

  const day = (at: number) => written(at, 'DD/MM/YYYY');
  const step = text('freqCode') === 'M' ? 'M' : 'D';
  const to = { no: deposit.no, name: deposit.alias };
  const order = { hisType: 'OV', from: from.no, to, units, first, last, step, every } as const;
  // The two purposes must stay the same as those given to complete in the table of answers, where
  // each has its own request.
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
    lblTransDate: isNow || first === last ? day(first) : call.say(repeated(day(first), day(last), { step, every })),
  };
}

/**
 * Builds the second request for one purpose. The token is looked up together with the customer, so
 * it serves only the person who prepared the order.
 */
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
  // The rates are listed without an amount and so leave out the bonus for large deposits;
  // loadProductRate adds it once the amount is known.
  savingLoadProductType: ({ bank, say }) => ({
    data: TERMS.map((terms) => ({
      category: terms.category,
      productCode: terms.code,
      termName: say(termName(terms.months)),
      pRate: percent(rateOf(terms)),
      settlementDate: written(monthsAfter(bank.clock.now(), terms.months), 'YYYY-MM-DD'),
    })),
  }),
  // The spread is already part of the rate and is named only to explain it: FS for 12 months with
  // 500,000,000 gives a rate of 5.9 and a spread of 0.1.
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
