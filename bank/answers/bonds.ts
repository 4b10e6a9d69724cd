import type { Bank } from '../bank';
import { type BondOrder, bondOrders, costsOf } from '../bondOrders';
import {
  type CashFlow,
  cashFlowOf,
  costOf,
  endOf,
  handOver,
  heldBy,
  issueOf,
  parcelOf,
  shownDay,
  TAX_RATE,
  totalsOf,
} from '../bonds';
import { answers, notYours, Reply, refuse, type SignedInCall, type Words } from '../call';

import { stopSuspected } from '../fraudList';
import { available, NO_MONEY } from '../ledger';
import type { Customer } from '../people';
import { stepsFor } from '../verification';

const NAMES: Record<CashFlow['type'], Words> = {
  INTEREST: ['Trả lãi coupon', 'Coupon'],
  PRINCIPAL: ['Trả gốc trái phiếu', 'Repayment'],
};
const percent = (rate: number) => rate / 100;

const flowRecord = ({ type, from, to, days, before, after }: CashFlow, rate: number) => ({
  issueDate: shownDay(from),
  realSettleDate: shownDay(to),
  realRate: type === 'INTEREST' ? percent(rate) : 0,
  dayOfPrid: days,
  taxRate: type === 'INTEREST' ? TAX_RATE : 0,
  amountValue1Bond: before,
  amountValue1BondAfterTax: after,
});

function inqCashFollow({ bank, customer, text, say }: SignedInCall) {
  const holding = heldBy(bank, customer, 'traded').find(({ ownCode }) => ownCode === text('ownCode'));
  if (!holding) throw notYours();
  const { rate } = issueOf(holding.symbol);
  return {
    data: { ...totalsOf(holding), ccy: 'VND' },
    cashfollow: cashFlowOf(holding).map((flow) => ({ flowType: say(NAMES[flow.type]), ...flowRecord(flow, rate) })),
  };
}

/** The other party's number is nobody's business to the last digit. */
const masked = (no: string) => `${no.slice(0, 3)}${'*'.repeat(Math.max(no.length - 6, 0))}${no.slice(-3)}`;
const inGroups = (no: string) => no.replace(/(\d{4})(?=\d)/g, '$1-');

const UNCHECKED: Words = [
  'Tài khoản của bên chuyển nhượng chưa được xác minh. Vui lòng quay lại sau.',
  'The account of the transferor has not been checked yet. Please come back later.',
];
const IN_PROCESS: Words = [
  'Lệnh đang được hạch toán. Vui lòng quay lại sau.',
  'This order is being booked. Please come back later.',
];

const partyOf = ({ fullName, certCode, mobile, address }: Customer, account: string, isSelf: boolean) => ({
  accountInString: inGroups(account),
  bankAccount: account,
  fullName,
  idCardNo: isSelf ? certCode : masked(certCode),
  phone: isSelf ? mobile : masked(mobile),
  address,
  passVerifyAccountInfo: true,
  messagePassVerifyAccountInfo: '',
});

function orderRecord({ bank, say }: SignedInCall, order: BondOrder) {
  const { id, symbol, count, price, months, state } = order;
  const { par, issued, expires } = issueOf(symbol);
  const { value, buyFee, sellFee, tax, forBuyer } = costsOf(order);
  const fee = (isPaid: boolean, { fee, vat }: { fee: number; vat: number }) =>
    isPaid ? { soTien: String(fee), vat: String(vat) } : { soTien: '', vat: '' };
  const { bankAccount: _, ...seller } = partyOf(bank.customers.get(order.seller)!, order.to, false);
  const isUnchecked = state === 'unchecked';
  return {
    exorderId: id,
    symbol,
    matchVal: value,
    txDate: shownDay(bank.clock.now()),
    isAccountingIsAProcess: state === 'inProcess',
    messageAccountingIsAProcess: state === 'inProcess' ? say(IN_PROCESS) : '',
    customerInfo: partyOf(bank.customers.get(order.buyer)!, order.from, true),
    refcustomerInfo: isUnchecked
      ? { ...seller, passVerifyAccountInfo: false, messagePassVerifyAccountInfo: say(UNCHECKED) }
      : seller,
    bondInfo: { symbol, parValue: par, issueDate: issued, expireDate: expires },
    orderInfo: {
      maSp: `PRO${months}M`,
      matchPrice: price,
      matchQTTY: count,
      matchVal: value,
      kyHanSp: months,
      pType: 'M',
    },
    buyFee: fee(order.feeFrom === 'buyer', buyFee),
    sellFee: fee(order.feeFrom === 'seller', sellFee),
    // What the seller bears is not among the buyer's costs.
    sellTaxOTC: { soTien: forBuyer.tax ? String(tax) : '' },
    PaymentInfo: {
      soTien: value,
      totalFeeAndVatOfBuyer: forBuyer.fee,
      totalSellTaxOTCOfBuyer: forBuyer.tax,
      totalAmountofBuyer: forBuyer.total,
      noiDung: `Thanh toan chuyen nhuong trai phieu ${symbol}, lenh ${id}`,
      desc: `TT TP ${symbol} ${id}`,
      ccy: 'VND',
    },
  };
}

const waiting = (bank: Bank, { cif }: Customer) =>
  bondOrders(bank).filter(({ buyer, isPaid }) => buyer === cif && !isPaid);

const parcelIn = (bank: Bank, { seller, symbol, count }: BondOrder) => parcelOf(bank, seller, symbol, count);

/** Since the order was made the seller may have got on the fraud list, or the bonds may have been repaid. */
function parcelFor(bank: Bank, order: BondOrder) {
  stopSuspected(bank.customers.get(order.seller)?.reported);
  const parcel = parcelIn(bank, order);
  if (parcel) return parcel;
  throw refuse(
    400,
    ['Bên chuyển nhượng không còn đủ trái phiếu', 'The transferor no longer has these bonds'],
    'BD-002',
  );
}

function holdOrder({ bank, customer, text }: SignedInCall) {
  const order = waiting(bank, customer).find(({ id }) => id === text('exorderId'));
  if (order?.state !== 'ready') throw notYours();
  parcelFor(bank, order);
  const { total } = costsOf(order).forBuyer;
  if (available(bank.payingAccountOf(customer, order.from)) < total) throw refuse(400, NO_MONEY, 'LG-003');
  // Whoever left the code screen may hold the order again; only one of the proofs can pay it.
  const proof = bank.verifications.prepare(customer, purposeOf(order.id), stepsFor(customer), () =>
    pay(bank, customer, order),
  );
  return { data: bank.verifications.challenge(proof), message: '' };
}
const purposeOf = (id: string) => `bond order ${id}`;

/** Who pays, from where and how much stands in the order: the phone's word counts for nothing. */
function pay(bank: Bank, customer: Customer, order: BondOrder) {
  const { id, symbol, count, months, seller, buyer, from, to } = order;
  if (order.isPaid) throw refuse(400, ['Lệnh này đã được thanh toán', 'This order has been paid'], 'BD-001');
  const { forBuyer, forSeller, fees, tax } = costsOf(order);
  if (available(bank.payingAccountOf(customer, from)) < forBuyer.total) throw refuse(400, NO_MONEY, 'LG-003');
  const parcel = parcelFor(bank, order);
  bank.ledger.book(
    [
      [from, -forBuyer.total],
      [to, forSeller],
      [bank.ledger.own('fees'), fees],
      [bank.ledger.own('taxes'), tax],
    ],
    {
      remark: `TT TP ${symbol} ${id}`,
      service: 'N',
      from: { no: from, name: customer.fullName },
      to: { no: to, name: bank.customers.get(seller)!.fullName },
      feeFrom: order.feeFrom === 'buyer' ? from : to,
    },
  );
  handOver(bank, parcel, count, months, buyer);
  order.isPaid = true;
  return { status: 200, message: 'SUCCESS' };
}

const heldBond = ({ bank, customer, text }: SignedInCall) => {
  const holding = heldBy(bank, customer, 'sold').find(
    ({ accountId, symbol }) => accountId === text('seAcctId') && symbol === text('symbol'),
  );
  if (!holding) throw notYours();
  return holding;
};

function pageOf<Row>({ text }: SignedInCall, rows: readonly Row[], more = {}) {
  const size = Math.min(Number(text('pageSize')) || 20, 100);
  const start = ((Number(text('page')) || 1) - 1) * size;
  return new Reply({ data: rows.slice(start, start + size), totalElement: rows.length, ...more });
}

const statusOf = (isWaiting?: boolean) => (isWaiting ? '02' : '01');

const NOTES: Words = [
  `<h3>Lưu ý dành cho nhà đầu tư trái phiếu</h3>
<p>1. Trái phiếu không phải là tiền gửi và không được bảo hiểm tiền gửi. Nghĩa vụ trả gốc và lãi thuộc về tổ chức phát hành.</p>
<p>2. Lợi nhuận dự kiến được tính theo lãi suất coupon hiện tại. Lãi suất của các kỳ sau có thể thay đổi.</p>
<p>3. Lãi trái phiếu chịu thuế thu nhập cá nhân 5%, được khấu trừ trước khi trả.</p>
<p>4. Quý khách nên đọc bản công bố thông tin của tổ chức phát hành trước khi đầu tư.</p>`,
  `<h3>Notes for bond investors</h3>
<p>1. A bond is no deposit and no deposit insurance covers it. Its issuer owes the money and the interest.</p>
<p>2. The expected profit is worked out at today's coupon rate. Later periods may have another rate.</p>
<p>3. Interest on bonds is taxed at 5%, which is taken off before it is paid.</p>
<p>4. Please read what the issuer has published before you invest.</p>`,
];

export const bondsAnswers = answers({
  getBondBalance: ({ bank, customer, text, say }) => {
    const asked = text('cifNo');
    if (asked && asked !== customer.cif)
      throw refuse(403, ['Không có quyền truy cập', 'You may not see this'], 'CM-403');
    return {
      dataObject: heldBy(bank, customer, 'traded').map((holding) => ({
        OWNCODE: holding.ownCode,
        CODEOWN: holding.accountId,
        SUM_VALUES: String(costOf(holding)),
        TOTALQTTY: holding.count,
        PRODUCT_CODE: say([`${holding.months} tháng`, `${holding.months} months`]),
        BUYDATE: shownDay(holding.bought),
        PRO_EXPIRE_DATE: shownDay(endOf(holding)),
        PRO_RATE: `${percent(issueOf(holding.symbol).rate)}%`,
      })),
    };
  },
  inqCashFollow,
  getListBondPayment: (call) => ({
    data: waiting(call.bank, call.customer)
      .filter((order) => parcelIn(call.bank, order))
      .map((order) => orderRecord(call, order)),
  }),
  holdOrder,
  confirmBondPayment: ({ bank, customer, text }) =>
    bank.verifications.settle(
      purposeOf(text('exorderId')),
      bank.verifications.find(text('tokenTransaction'), customer),
      text('otpInput'),
    ),

  getBondAsset: (call) => {
    const held = heldBy(call.bank, call.customer, 'sold');
    const rows = held.map((holding) => ({
      ownCode: holding.ownCode,
      costValue: costOf(holding),
      status: statusOf(holding.isWaiting),
      symbol: holding.symbol,
      tsSeAcctId: holding.accountId,
    }));
    return pageOf(call, rows, { sumValues: held.reduce((sum, holding) => sum + costOf(holding), 0) });
  },
  getBondDetail: (call) => {
    const holding = heldBond(call);
    return [
      {
        costValue: costOf(holding),
        status: statusOf(holding.isWaiting),
        totalQTTY: holding.count,
        totalMonth: holding.months,
        ptype: 'M',
        buyDate: shownDay(holding.bought),
        proExpDate: shownDay(endOf(holding)),
        interestRate: percent(issueOf(holding.symbol).rate),
        ...totalsOf(holding),
      },
    ];
  },
  getCashHistory: (call) => {
    const holding = heldBond(call);
    const flows = holding.isWaiting ? [] : cashFlowOf(holding);
    return pageOf(
      call,
      flows.map(({ type, from, to, before }) => ({
        flowType: type,
        amountValue1Bond: before,
        realSettleDate: shownDay(to),
        issueDate: shownDay(from),
      })),
    );
  },
  getCashHistoryDetail: (call) => {
    const { text } = call;
    const holding = heldBond(call);
    const flow = cashFlowOf(holding).find(
      ({ type, from, to }) =>
        type === text('flowtype') && shownDay(from) === text('issueDate') && shownDay(to) === text('realSettleDate'),
    );
    if (!flow) throw notYours();
    const { realSettleDate: expireDate, ...record } = flowRecord(flow, issueOf(holding.symbol).rate);
    return [{ ...record, expireDate }];
  },
  getCategoryTnc: ({ rest }) => ({ termCodes: rest[0] === 'BONDS' ? ['BONDS_DOD'] : [] }),
  getTncInvestment: ({ body, say }) => ({
    termContents: [body.termCodes].flat().includes('BONDS_DOD')
      ? [{ code: 'BONDS_DOD', type: 'HTML', content: say(NOTES) }]
      : [],
  }),
});
