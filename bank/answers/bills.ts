import { randomUUID } from 'node:crypto';
import { hasAgreed, offerTerms } from '../agreements';
import { autoPaymentOf, autoPaymentsOf, dayOfNextMonth, payEachMonth, runsOf, stopAutoPayment } from '../autopay';
import type { Bank } from '../bank';
import { answers, books, notYours, type Reader, refuse, type SignedInCall } from '../call';
import { written } from '../clock';
import { type Account, available, type Booking, NO_MONEY } from '../ledger';
import { bankOfCard, holderAt } from '../otherBanks';
import type { Customer } from '../people';
import { type Bill, billsAt, categoriesOf, SUPPLIERS, type Supplier, sellsOne, supplierAt } from '../suppliers';
import { stepsFor } from '../verification';
import { benefitOf } from '../vouchers';
import { accountRecord } from './accounts';
import { prove } from './settings';

type Recent = { id: string; supplier: Supplier; contractNo: string; receiverName?: string; amount: number };

/** What was paid of each bill, and what each customer paid last. */
const paid = books(() => new Map<string, number>());
const recent = books(() => new Map<string, Recent[]>());

/** What customers had paid before they came to the app. */
const EARLIER = [
  ['BP_ELE', 'PE01000123456'],
  ['BP_WAT', 'HT20881'],
  ['BP_PPM', '0912345699'],
  ['RG_MOB', '0987654321'],
  ['RG_MOB', '0912345601'],
  ['RG_PPC', '9704368123456789'],
] as const;

export function recentOf(bank: Bank, { cif, isNew }: Customer): Recent[] {
  const known = recent(bank).get(cif);
  if (known) return known;
  const earlier = (isNew ? [] : EARLIER).map(([category, contractNo], place) => {
    const suppliers = SUPPLIERS.filter(({ categoryCode }) => categoryCode === category);
    const supplier =
      suppliers.find(({ title }) => /^09[01]/.test(contractNo) && title === 'Vinaphone') ?? suppliers[0]!;
    const { holder, bills } = billsAt(supplier, contractNo, bank.clock.now());
    return {
      id: `${cif}${place}`,
      supplier,
      contractNo,
      receiverName: holder,
      amount: bills[2 % bills.length]!.amount,
    };
  });
  recent(bank).set(cif, earlier);
  return earlier;
}

export function remember(bank: Bank, customer: Customer, entry: Omit<Recent, 'id'>) {
  const others = recentOf(bank, customer).filter(
    ({ supplier, contractNo }) => supplier !== entry.supplier || contractNo !== entry.contractNo,
  );
  recent(bank).set(customer.cif, [{ ...entry, id: randomUUID() }, ...others]);
}

/** Takes a payment off the list of the last ones. */
export function forget(bank: Bank, customer: Customer, isMeant: (entry: Recent) => boolean) {
  const mine = recentOf(bank, customer);
  if (!mine.some(isMeant)) throw notYours();
  recent(bank).set(
    customer.cif,
    mine.filter((entry) => !isMeant(entry)),
  );
}

const serviceUseKey = ({ family }: Supplier) => (family === 'RG' ? 'TOPUP' : 'BILL');
export const total = (bills: readonly Bill[]) => bills.reduce((sum, { amount }) => sum + amount, 0);

/** Whom a code names, and the bills that are still open, if any. */
function billsLeft(bank: Bank, supplier: Supplier, contractNo: string) {
  const { holder, bills } = billsAt(supplier, contractNo, bank.clock.now());
  const open = bills
    .map((bill) => ({ ...bill, amount: bill.amount - (paid(bank).get(bill.billId) ?? 0) }))
    .filter(({ amount }) => amount > 0);
  return { holder, open };
}

export function openBills(bank: Bank, supplier: Supplier, contractNo: string) {
  const { holder, open } = billsLeft(bank, supplier, contractNo);
  if (!open.length)
    throw refuse(400, ['Quý khách không còn hoá đơn cần thanh toán', 'There is no bill left to pay'], 'BP-002');
  return { holder, open };
}

/** Of some suppliers the customer pays one bill of this amount, of the others all that are open. */
const wanted = (supplier: Supplier, open: Bill[], amount: number) =>
  sellsOne(supplier) ? open.filter((bill) => bill.amount === amount).slice(0, 1) : open;

export const notInUse = () =>
  refuse(400, ['Thẻ này đang khoá hoặc chưa kích hoạt', 'This card is locked or not active yet'], 'CD-016');

/** The account that pays: one of the customer's own, or that of a credit card. */
export function sourceOf({ bank, customer, text }: SignedInCall): Account {
  if (text('paymentMethod') !== 'CREDIT') {
    const account = bank.payingAccountOf(customer, text('rolloutAccountNo'));
    if (account.currency === 'VND') return account;
    throw refuse(400, ['Vui lòng chọn tài khoản VND', 'Please choose a VND account'], 'TR-008');
  }
  const card = customer.cards.find(({ contractNumber }) => contractNumber === text('cardNumber'));
  if (!card?.creditAccount) throw notYours();
  if (card.status !== 'ACTIVE') throw notInUse();
  return bank.accountOf(customer, card.creditAccount);
}

/** Without bills it is a payment on account: not every supplier says what is owed. */
type Order = {
  from: Account;
  supplier: Supplier;
  contractNo: string;
  bills: Bill[];
  amount: number;
  discount: number;
};

/** The oldest bill is settled first; what is left over stays with the supplier. */
function settle(bank: Bank, bills: readonly Bill[], amount: number) {
  let left = amount;
  for (const { billId, amount: due } of bills.toReversed()) {
    const part = Math.min(due, left);
    paid(bank).set(billId, (paid(bank).get(billId) ?? 0) + part);
    left -= part;
  }
}

/** Pays what was confirmed, unless it has been paid or the money has been spent since. */
export function pay(bank: Bank, customer: Customer, { from, supplier, contractNo, bills, amount, discount }: Order) {
  const { holder, open } = bills.length ? openBills(bank, supplier, contractNo) : { holder: undefined, open: [] };
  if (bills.some(({ billId, amount }) => !open.some((bill) => bill.billId === billId && bill.amount === amount)))
    throw refuse(400, ['Hoá đơn đã được thanh toán', 'This bill has been paid'], 'BP-003');
  const { title, family } = supplier;
  const booking = bank.ledger.book(
    [
      [from.no, discount - amount],
      [bank.ledger.own('suppliers'), amount],
      [bank.ledger.own('vouchers'), -discount],
    ],
    {
      remark:
        family === 'RG'
          ? [`Nap tien ${contractNo}`, `Top-up ${contractNo}`]
          : [`Thanh toan hoa don ${contractNo}`, `Bill ${contractNo}`],
      from: { no: from.no, name: customer.fullName },
      to: { no: contractNo, name: title },
    },
  );
  if (family === 'BP') settle(bank, bills, amount);
  remember(bank, customer, { supplier, contractNo, receiverName: holder, amount });
  return booking;
}

/** Pays each month's bill on the fifth, from what `source` says then: a card may have been lost or have run out since. */
export function payFuture(bank: Bank, customer: Customer, order: Omit<Order, 'from'>, source: () => Account) {
  const { supplier, contractNo, amount } = order;
  payEachMonth(
    bank,
    customer,
    {
      family: supplier.family,
      service: supplier.name,
      provider: supplier.title,
      customerCode: contractNo,
      amount,
    },
    dayOfNextMonth(bank.clock.now(), 5),
    () => {
      const bills = wanted(supplier, billsLeft(bank, supplier, contractNo).open, amount);
      if (bills.length) pay(bank, customer, { ...order, from: source(), bills, amount: total(bills), discount: 0 });
      return total(bills);
    },
  );
}

type Paid = Order & { booking: Booking };

function prepare(call: SignedInCall, isAutomatic = false) {
  const { bank, customer, text } = call;
  const supplier = supplierAt(text('serviceCode'));
  if (supplier.family !== text('transType')) throw notYours();
  const contractNo = text('contractNo').trim();
  const { holder, open } = openBills(bank, supplier, contractNo);
  const amount = Number(text('amount'));
  const bills = wanted(supplier, open, amount);
  if (!bills.length || total(bills) !== amount)
    throw refuse(
      400,
      ['Số tiền hoá đơn đã thay đổi, vui lòng tra cứu lại', 'The bill has changed, please look it up again'],
      'BP-004',
    );

  const from = sourceOf(call);
  const benefit = () => benefitOf(bank, customer, text('promotionCode'), serviceUseKey(supplier), amount);
  const { off: discount } = benefit();
  const toPay = amount - discount;
  if (available(from) < toPay) throw refuse(400, NO_MONEY, 'LG-003');

  const order = { from, supplier, contractNo, bills, amount, discount };
  const termMappingId = isAutomatic ? offerTerms(bank, customer) : undefined;
  const steps = stepsFor(customer, toPay);
  const verification = bank.verifications.prepare(customer, 'bill', steps, (): Paid => {
    if (termMappingId && !hasAgreed(bank, termMappingId)) throw notYours();
    // The card may have been locked since.
    sourceOf(call);
    // Worked out again: the voucher may have been used in the meantime.
    const { spend } = benefit();
    const booking = pay(bank, customer, order);
    spend(from);
    if (isAutomatic) payFuture(bank, customer, order, () => sourceOf(call));
    return { ...order, booking };
  });
  return {
    ...bank.verifications.prepared(verification),
    isFaceNotRegistered: steps.includes('FACE_AUTHEN') && !customer.faceRegistered,
    previewData: {
      provider: supplier.title,
      customerCode: contractNo,
      customerName: holder,
      amount,
      paymentAmount: toPay,
      tranTime: written(bank.clock.now(), 'DD/MM/YYYY'),
      termMappingId,
    },
  };
}

function complete({ bank, customer, text, say }: SignedInCall) {
  const verification = bank.verifications.find(text('tokenTransaction'), customer);
  const { booking, supplier, contractNo, bills, discount } = bank.verifications.settle<Paid>(
    'bill',
    verification,
    '',
    'COMPLETE',
  );
  return {
    amount: total(bills) - discount,
    customerCode: contractNo,
    customerName: billsAt(supplier, contractNo, booking.at).holder,
    subGroupName: supplier.title,
    transDate: written(booking.at, 'HH:mm DD/MM/YYYY'),
    traceCode: booking.sn,
    message: say(['Giao dịch thành công', 'Your payment was successful']),
  };
}

/** Few of them have a name that says what they sell. */
const TITLES: Record<string, string> = { 'Thẻ trả trước': 'Prepaid card' };
export const titleFor = ({ english }: Reader, { title }: Supplier) => (english && TITLES[title]) || title;
const serviceRecord = (reader: Reader, supplier: Supplier) => ({
  serviceCode: supplier.serviceCode,
  serviceId: supplier.serviceId,
  serviceName: titleFor(reader, supplier),
  subGroupName: titleFor(reader, supplier),
  subGroupCode: supplier.subGroupCode,
  eVoucherCode: serviceUseKey(supplier),
  voucherSupport: '1',
});

export const billsAnswers = answers({
  // A payment account that may be overdrawn is still one: its changes are told like all others.
  accountListSms: ({ bank, customer }) =>
    bank.ledger
      .ownedBy(customer.cif)
      .filter(({ kind, currency, status }) => kind === 'CA' && currency === 'VND' && status === 'ACTV')
      .map((account) => accountRecord(account, customer)),
  getBenefitNameApiCard: ({ text }) => {
    const no = text('toCardNumber');
    return { name: holderAt(bankOfCard(no).bankNo, no) };
  },
  getBillPaymentCategories: ({ text, say }) =>
    categoriesOf(text('transType')).map(([categoryCode, { name }]) => ({
      categoryCode,
      categoryName: say(name),
      oldService: !!SUPPLIERS.find((supplier) => supplier.categoryCode === categoryCode)?.isOld,
    })),
  getBillPaymentServices: ({ text, english }) =>
    SUPPLIERS.filter(({ categoryCode }) => categoryCode === text('categoryCode')).map((one) =>
      serviceRecord({ english }, one),
    ),
  billPaymentCheckBill: ({ bank, text }) => {
    const supplier = supplierAt(text('serviceCode'));
    const contractNo = text('contractNo').trim();
    const { holder, open } = openBills(bank, supplier, contractNo);
    return { serviceCode: supplier.serviceCode, contractNo, customerName: holder, billList: open };
  },
  billPaymentPrepare: (call) => prepare(call),
  billPaymentComplete: complete,
  autoBillPaymentPrepare: (call) => prepare(call, true),
  autoBillPaymentComplete: complete,

  billingHistory: ({ bank, customer, text, say, english }) =>
    recentOf(bank, customer)
      .filter(({ supplier }) => supplier.family === text('transType'))
      .map(({ id, supplier, contractNo, receiverName, amount }) => ({
        ...serviceRecord({ english }, supplier),
        id,
        contractNo,
        receiverName,
        amount,
        voucherCode: serviceUseKey(supplier),
        categoryCode: supplier.categoryCode,
        categoryName: say(supplier.name),
      })),
  deleteRecentHistory: ({ bank, customer, rest }) => {
    const [historyId = ''] = rest;
    forget(bank, customer, ({ id }) => id === historyId);
    return { historyId };
  },

  queryScheduleBill: ({ bank, customer, say }) =>
    autoPaymentsOf(bank, customer)
      .filter(({ family }) => family !== 'TOLL')
      .map(({ id, family, service, provider, customerCode, amount, created }) => ({
        id,
        tranSn: id,
        isBP: family === 'BP',
        serviceType: say(service),
        serviceName: provider,
        customerCode,
        amount,
        createDate: written(created, 'DD/MM/YYYY'),
        createTime: written(created, 'HH:mm'),
      })),
  queryScheduleHistory: ({ bank, customer, text }) => runsOf(autoPaymentOf(bank, customer, text('scheduleId'))),
  deleteScheduleBill: (call) => {
    const { bank, customer, text } = call;
    autoPaymentOf(bank, customer, text('tranSn'));
    prove(call, text('otpInput'));
    stopAutoPayment(bank, customer, text('tranSn'));
    return {};
  },
});
