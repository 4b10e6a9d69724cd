import type { Bank } from '../bank';
import { answers, notYours, Reply, refuse, type SignedInCall, type Words } from '../call';
import { DAY, dayOf, written } from '../clock';
import { monthsAfter, record, settle, tooLittle } from '../deposits';
import { unitsOf } from '../ledger';
import {
  collect,
  dongAccounts,
  end,
  type Grant,
  grant,
  hasEnded,
  interestDue,
  type Kind,
  limitOf,
  lines,
  RATES,
} from '../overdrafts';
import type { Customer } from '../people';
import { pigGame } from '../pigGame';
import { stepsFor } from '../verification';
import { accountRecord } from './accounts';

const MONTHS = 12;
/** Percent of a deposit's value; less where its interest has been paid out in advance. */
const COVER = { ordinary: 80, inAdvance: 70 };
const MOST = 1_000_000_000;

const PURPOSES: Record<string, Words> = {
  '46': ['Tiêu dùng cá nhân', 'Personal spending'],
  '47': ['Bổ sung vốn kinh doanh hộ gia đình', 'Household business'],
  '48': ['Sửa chữa nhà ở', 'Home repairs'],
};

const lineOf = ({ bank, customer }: SignedInCall, wanted: Kind) =>
  [...lines(bank).values()].find(({ cif, kind }) => cif === customer.cif && kind === wanted);

/** Where an overdraft can be opened: on the account that has one of its kind, or on any that has none. */
const accountsFor = (call: SignedInCall, kind: Kind) => {
  const { bank, customer } = call;
  const line = lineOf(call, kind);
  return dongAccounts(bank, customer.cif).filter(({ no }) => (line ? no === line.no : !lines(bank).has(no)));
};

/** What is still owed has to be paid back before there is new credit. */
function usableLine(call: SignedInCall, kind: Kind) {
  const line = lineOf(call, kind);
  if (!line || !hasEnded(line, call.bank.clock.now())) return line;
  throw refuse(
    400,
    [
      'Khoản thấu chi hiện tại đã hết hạn. Vui lòng trả hết dư nợ trước khi mở khoản mới.',
      'Your present overdraft has ended. Please pay back what is owed before you open a new one.',
    ],
    'OD-001',
  );
}

/** What the customer's deposits can secure. All of the customer's overdrafts share one account and one last day. */
function offer(call: SignedInCall) {
  const { bank, customer } = call;
  const line = usableLine(call, 'savings');
  const left = MOST - (line ? limitOf(line) : 0);
  // The app has words of its own for this one and knows it by this key.
  const exceeded = 'message.overdraft.limit.exceeded';
  if (left <= 0) throw refuse(400, [exceeded, exceeded], 'OD-002');
  return bank.ledger
    .ownedBy(customer.cif)
    .filter(
      ({ kind, currency, facts }) =>
        kind === 'FD' && currency === 'VND' && facts.online && !facts.pledged && !facts.guarded,
    )
    .map((deposit) => {
      const cover = deposit.facts.category === 'FSRN' ? COVER.inAdvance : COVER.ordinary;
      return { deposit, limit: Math.min(left, Math.floor((deposit.balance * cover) / 100)) };
    });
}

/** Checked when the overdraft is asked for, and once more when it is opened: much can happen between the two. */
function order(call: SignedInCall) {
  const { bank, text } = call;
  const chosen = offer(call).find(({ deposit }) => deposit.no === text('fdList'));
  if (!chosen) throw notYours();
  if (Number(text('odLimitReq')) !== chosen.limit)
    throw refuse(
      400,
      [
        'Hạn mức đã thay đổi. Vui lòng chọn lại sổ tiết kiệm.',
        'The limit has changed. Please choose the savings account again.',
      ],
      'OD-003',
    );
  const line = lineOf(call, 'savings');
  const account = accountsFor(call, 'savings').find(({ no }) => no === text('rolloutAcctNo'));
  if (!account || !PURPOSES[text('purpose')]) throw notYours();
  const until = dayOf(text('expireDate'));
  const now = bank.clock.now();
  // The phone's own day may be a day off.
  const fits = line
    ? until === line.until
    : until >= monthsAfter(now, 1) - DAY && until <= monthsAfter(now, MONTHS) + DAY;
  if (!fits) throw refuse(400, ['Ngày hết hạn không hợp lệ', 'This end date is not valid'], 'OD-004');
  return { ...chosen, account, until };
}

/** Credit is taken on, and its account named, in one answer. */
const opened = (
  { customer, say }: SignedInCall,
  words: Words,
  { account, limit, until }: Pick<Grant, 'account' | 'limit' | 'until'>,
) =>
  new Reply({
    status: 202,
    message: say(words),
    data: {
      overDrafAccount: accountRecord(account, customer).accountInString,
      odLimitAmount: limit,
      expireDate: written(until, 'YYYY-MM-DD'),
    },
  });

function register(call: SignedInCall) {
  const { bank, customer } = call;
  order(call);
  const verification = bank.verifications.prepare(customer, 'open overdraft', stepsFor(customer), () => {
    const { deposit, limit, account, until } = order(call);
    grant(bank, customer, { kind: 'savings', account, until, limit, deposit: deposit.no });
    deposit.facts.pledged = true;
    pigGame(bank).giveTurn(customer);
    return opened(call, ['Mở thấu chi thành công', 'Your overdraft is open'], { account, limit, until });
  });
  return bank.verifications.prepared(verification);
}

function heldLine(call: SignedInCall) {
  const line = lines(call.bank).get(call.text('accountNumber'));
  if (line?.cif !== call.customer.cif || line.kind !== 'savings') throw notYours();
  return { line, account: call.bank.accountOf(call.customer, line.no) };
}

/** Which tier is to be closed, and whether its deposit is paid out with it. */
function closing(call: SignedInCall) {
  const { line, account } = heldLine(call);
  let wish: [string, unknown] | undefined;
  try {
    wish = Object.entries(JSON.parse(call.text('data')) as object)[0];
  } catch {}
  const [seqNo, receipts] = wish ?? [];
  const tier = line.tiers.find((one) => String(one.seqNo) === seqNo);
  if (!tier || !Array.isArray(receipts) || receipts.some((no) => no !== tier.deposit)) throw notYours();
  const missing = interestDue(line, account, call.bank.clock.now()) - account.balance - (limitOf(line) - tier.limit);
  if (!receipts.length && missing > 0) {
    const amount = missing.toLocaleString('en-US');
    throw refuse(
      400,
      [
        `Vui lòng nộp thêm ${amount} VND vào tài khoản để trả dư nợ thấu chi, hoặc chọn tất toán sổ tiết kiệm`,
        `Please pay ${amount} VND into the account to cover the overdraft, or choose to close the savings account`,
      ],
      'OD-005',
    );
  }
  return { line, account, tier, settles: receipts.length > 0 };
}

function prepareClosing(call: SignedInCall) {
  const { bank, customer, say } = call;
  closing(call);
  const verification = bank.verifications.prepare(customer, 'close overdraft', stepsFor(customer), () => {
    const { line, account, tier, settles } = closing(call);
    const deposit = bank.ledger.find(tier.deposit ?? '');
    if (settles && deposit) {
      delete deposit.facts.pledged;
      settle(bank, customer, deposit, account);
    }
    collect(bank, line);
    end(bank, line, [tier]);
    return { message: say(['Đóng thấu chi thành công', 'Your overdraft is closed']) };
  });
  return bank.verifications.challenge(verification);
}

/** A deposit as the customer knows it. */
function collateral(bank: Bank, no: string) {
  const { alias, receiptNoInString, settlementStringDate, currentCashValue } = record(
    bank.ledger.find(no)!,
    bank.clock.now(),
  );
  return { alias, receiptNoInString, settlementDate: settlementStringDate, principal: currentCashValue };
}

const complete =
  (purpose: string) =>
  ({ bank, customer, text }: SignedInCall) =>
    bank.verifications.settle(purpose, bank.verifications.find(text('tokenTransaction'), customer), text('otpInput'));

const CONDITIONS: Words = [
  `<p>1. Ngân hàng cấp hạn mức thấu chi trên tài khoản thanh toán của Quý khách, bảo đảm bằng sổ tiết kiệm trực tuyến đã chọn. Hạn mức có hiệu lực đến hết ngày hết hạn.</p>
  <p>2. Lãi chỉ tính trên số tiền thấu chi thực tế, theo số ngày sử dụng, và được thu hàng tháng từ chính tài khoản này.</p>
  <p>3. Tiền vào tài khoản được dùng để trả dư nợ trước. Quý khách có thể trả bất cứ lúc nào, không mất phí.</p>
  <p>4. Sổ tiết kiệm bảo đảm vẫn hưởng lãi như đã thoả thuận nhưng không được rút hoặc tất toán khi khoản thấu chi chưa đóng.</p>
  <p>5. Sau ngày hết hạn, Quý khách cần trả hết dư nợ và lãi để giải toả sổ tiết kiệm.</p>`,
  `<p>1. We grant you an overdraft on your payment account, secured by the online savings account that you have chosen. You can use it up to and including its last day.</p>
  <p>2. You pay interest only on the money that you use, for the days on which you use it. It is taken from the same account every month.</p>
  <p>3. Money that comes into the account first pays back what you owe. You can pay back at any time, free of charge.</p>
  <p>4. The savings account goes on earning the agreed interest, but nothing can be taken out and it cannot be closed while the overdraft is open.</p>
  <p>5. After the last day, all that is owed has to be paid back before the savings account is free again.</p>`,
];

/** Overdrafts that nothing secures. Amounts in dong. */
const UNSECURED = {
  online: { most: 50_000_000, least: 10_000_000 },
  staff: { most: 200_000_000, least: 1_000_000 },
};
type Unsecured = keyof typeof UNSECURED;
const EMPLOYER = 'QZB';
const leastOf = (kind: Unsecured, { staffCode }: Customer) => UNSECURED[staffCode ? 'staff' : kind].least;

const unsecuredConditions = (kind: Unsecured): Words => {
  const rate = RATES[kind] / 100;
  return [
    `<p>1. Ngân hàng cấp hạn mức thấu chi không cần tài sản bảo đảm trên tài khoản đã chọn, trong ${MONTHS} tháng.</p>
    <p>2. Lãi suất ${rate}%/năm, chỉ tính trên số tiền thấu chi thực tế, theo số ngày sử dụng, và được thu hàng tháng từ chính tài khoản này.</p>
    <p>3. Tiền vào tài khoản được dùng để trả dư nợ trước. Quý khách có thể trả bất cứ lúc nào, không mất phí.</p>
    <p>4. Nếu đăng ký trích nợ tự động, vào ngày hết hạn ngân hàng trích số tiền còn nợ từ các tài khoản thanh toán VND khác của Quý khách.</p>`,
    `<p>1. We grant you an unsecured overdraft on the account that you have chosen, for ${MONTHS} months.</p>
    <p>2. The interest rate is ${rate}% a year. You pay it only on the money that you use, for the days on which you use it. It is taken from the same account every month.</p>
    <p>3. Money that comes into the account first pays back what you owe. You can pay back at any time, free of charge.</p>
    <p>4. If you have registered automatic debit, we take what is still owed at the end from your other VND accounts.</p>`,
  ];
};

function unsecuredOffer(call: SignedInCall, kind: Unsecured) {
  const { bank, customer } = call;
  if (kind === 'staff' && !customer.staffCode)
    throw refuse(
      403,
      ['Sản phẩm này chỉ dành cho nhân viên ngân hàng', 'This product is for our staff only'],
      'OD-006',
    );
  const line = usableLine(call, kind);
  const granted = line ? limitOf(line) : 0;
  const left = UNSECURED[kind].most - granted;
  if (left < leastOf(kind, customer))
    throw refuse(
      400,
      ['Quý khách đã sử dụng hết hạn mức thấu chi được duyệt', 'You already have all the overdraft that was approved'],
      'OD-007',
    );
  const accounts = accountsFor(call, kind);
  if (!accounts.length)
    throw refuse(
      400,
      ['Quý khách chưa có tài khoản VND nào để mở thấu chi', 'You have no VND account for an overdraft yet'],
      'OD-010',
    );
  return { line, granted, left, accounts, until: monthsAfter(bank.clock.now(), MONTHS) };
}

const init = (kind: Unsecured) => (call: SignedInCall) => {
  const { customer, bank, say } = call;
  const { line, granted, accounts, until } = unsecuredOffer(call, kind);
  return {
    accounts: accounts.map((account) => accountRecord(account, customer)),
    odLimitAmountMax: UNSECURED[kind].most,
    odLimitAmountOnline: granted,
    effectiveDate: written(bank.clock.now(), 'YYYY-MM-DD'),
    expiredDate: written(until, 'YYYY-MM-DD'),
    interestRate: RATES[kind] / 10_000,
    purposeList: [{ code: '46', desc: say(PURPOSES['46']!) }],
    company: customer.staffCode ? EMPLOYER : '',
    flagOdLmAmountOnline: line ? '1' : '0',
    flagAfc: '0',
    terms: say(unsecuredConditions(kind)),
  };
};

const prepareUnsecured = (kind: Unsecured) => (call: SignedInCall) => {
  const { bank, customer, text, flag } = call;
  const order = () => {
    const { left, accounts, until, line } = unsecuredOffer(call, kind);
    const limit = unitsOf(text('odLimitAmount'));
    const least = leastOf(kind, customer);
    if (limit < least) throw refuse(400, tooLittle(least), 'OD-008');
    if (limit > left)
      throw refuse(400, ['Số tiền vượt quá hạn mức còn lại', 'This is more than what is left of your limit'], 'OD-009');
    const account = accounts.find(({ no }) => no === text('rolloutAcctNo'));
    if (!account) throw notYours();
    // Staff choose it with their first request only.
    const debits = kind === 'staff' && line ? line.debits : flag('isAutoDept');
    return { kind, account, until, limit, debits };
  };
  order();
  const verification = bank.verifications.prepare(customer, `${kind} overdraft`, stepsFor(customer), () => {
    const granted = order();
    grant(bank, customer, granted);
    return opened(call, ['Đăng ký thấu chi thành công', 'Your overdraft is open'], {
      ...granted,
      limit: -granted.account.floor!,
    });
  });
  return bank.verifications.challenge(verification);
};

export const overdraftsAnswers = answers({
  overdraftInitNN: init('online'),
  overdraftPrepareRegisterNN: prepareUnsecured('online'),
  overdraftCompleteRegisterNN: complete('online overdraft'),
  overdraftInit: init('staff'),
  overdraftPrepareRegister: prepareUnsecured('staff'),
  overdraftStaffComplete: complete('staff overdraft'),
  creationInfo: (call) => ({
    FDList: offer(call).map(({ deposit: { no, facts }, limit }) => ({
      ...collateral(call.bank, no),
      receiptNo: no,
      category: facts.category,
      odLimitReq: limit,
    })),
    laiSuatTC: RATES.savings / 100,
    tyLeDamBao: COVER.ordinary,
    tyLeDamBaoFSRN: COVER.inAdvance,
  }),
  listTCType: ({ say }) => ({ content: say(CONDITIONS) }),
  getPaymentAccount: (call) => {
    const line = lineOf(call, 'savings');
    const accounts = accountsFor(call, 'savings').map((account) => accountRecord(account, call.customer));
    return {
      isExistOD: Boolean(line),
      expiredDate: line && written(line.until, 'YYYY-MM-DD'),
      accounts: line ? accounts[0] : accounts,
    };
  },
  purposeList: ({ say }) => Object.entries(PURPOSES).map(([code, words]) => ({ code, desc: say(words) })),
  overdraftSendOTPRegister: register,
  overdraftCompleteRegister: complete('open overdraft'),
  getOverdraftList: (call) => ({
    odAccount: [lineOf(call, 'savings') ?? []]
      .flat()
      .map((line) => ({ acctNo: line.no, overdraftLimit: limitOf(line), currencyCode: 'VND' })),
  }),
  getRegistedOverDraffInfo: (call) => {
    const { line, account } = heldLine(call);
    return {
      odAccount: {
        ...accountRecord(account, call.customer),
        overdraftLimit: limitOf(line),
        accruedInterestOverdraf: interestDue(line, account, call.bank.clock.now()),
      },
      odTier: line.tiers.map(({ seqNo, limit, deposit = '' }) => ({
        seqNo,
        odInterest: RATES.savings / 100,
        drawLimit: limit,
        listCollat: [{ receiptNo: deposit, receiptInfo: collateral(call.bank, deposit) }],
      })),
    };
  },
  overdraftPrepareClose: prepareClosing,
  overdraftCompleteClose: complete('close overdraft'),
});
