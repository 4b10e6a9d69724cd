import { answers, books, notYours, refuse, type SignedInCall } from '../call';
import { written } from '../clock';
import { available, NO_MONEY, unitsOf } from '../ledger';
import { type Bill, SUPPLIERS, type Supplier, WITHOUT_BILLS } from '../suppliers';
import { forget, openBills, pay, payFuture, recentOf, sourceOf, titleFor, total } from './bills';
import { prepareProved } from './transfers';

/** Groups of the older catalogue in their order, and the kinds of services in them. */
const GROUPS: readonly (readonly [groupType: string, kinds: Record<string, string>])[] = [
  ['1', { BP_PPM: 'MB' }],
  ['2', { BP_HMP: 'HP' }],
  ['4', { BP_ITN: 'IN' }],
  ['3', { BP_TLV: 'TV', BP_WAT: 'WC', BP_ELE: 'EL' }],
  ['6', { BP_TIK: 'OX' }],
  ['5', { BP_INF: 'BH', BP_TUT: 'OH' }],
];

export const billGroups = () =>
  GROUPS.map(([groupType, kinds]) => ({
    groupType,
    serviceList: SUPPLIERS.filter(({ categoryCode }) => categoryCode in kinds).map(
      ({ serviceId, title, categoryCode }) => ({
        serviceId,
        serviceName: title,
        serviceType: kinds[categoryCode],
      }),
    ),
  }));

/** Their customers say themselves how much they pay. */
const takesAnyAmount = ({ serviceId, categoryCode }: Supplier) =>
  serviceId === WITHOUT_BILLS || ['BP_PPM', 'BP_HMP', 'BP_TIK'].includes(categoryCode);

function supplierWith(serviceId: string): Supplier {
  const supplier = SUPPLIERS.find((one) => one.family === 'BP' && String(one.serviceId) === serviceId);
  if (!supplier) throw notYours();
  return supplier;
}

/** Oldest first, as they have to be paid. */
const listed = ({ bank }: SignedInCall, supplier: Supplier, contractNo: string) => {
  const { holder, open } = openBills(bank, supplier, contractNo);
  return { holder, bills: open.toReversed() };
};

/** By their places: "0,1", or "number:amount:place" for each. */
const chosenOf = (paidBillCode: string, bills: Bill[]) =>
  paidBillCode
    .split(',')
    .filter(Boolean)
    .map((part) => bills[Number(part.split(':').at(-1))]);

function billsOf(call: SignedInCall, supplier: Supplier, contractNo: string, amount: number) {
  if (supplier.serviceId === WITHOUT_BILLS) return { holder: undefined, bills: [] };
  const { holder, bills } = listed(call, supplier, contractNo);
  if (takesAnyAmount(supplier)) return { holder, bills };
  const chosen = chosenOf(call.text('paidBillCode'), bills).filter((bill) => bill !== undefined);
  if (new Set(chosen).size === chosen.length && total(chosen) === amount) return { holder, bills: chosen };
  throw refuse(
    400,
    ['Số tiền hoá đơn đã thay đổi, vui lòng tra cứu lại', 'The bill has changed, please look it up again'],
    'BP-004',
  );
}

function prepare(call: SignedInCall, paymentMethod: 'ACCT' | 'CREDIT') {
  const { bank, customer, text, flag } = call;
  const supplier = supplierWith(text('serviceId'));
  const contractNo = text('contractNo').trim();
  const amount = unitsOf(text('amount'));
  const { holder, bills } = billsOf(call, supplier, contractNo, amount);
  const source = () => sourceOf({ ...call, text: (name) => (name === 'paymentMethod' ? paymentMethod : text(name)) });
  const from = source();
  if (available(from) < amount) throw refuse(400, NO_MONEY, 'LG-003');

  // The bank's own order is newest first.
  const order = { from, supplier, contractNo, bills: bills.toReversed(), amount, discount: 0 };
  const proved = prepareProved(call, 'catalogueBill', amount, () => {
    // The card may have been locked since.
    source();
    const booking = pay(bank, customer, order);
    if (flag('isSchedule')) payFuture(bank, customer, order, source);
    return booking;
  });
  const open = bank.verifications.find(proved.tokenTransaction, customer);
  return {
    ...proved,
    ...(!flag('notSendOTP') && bank.verifications.challenge(open)),
    previewData: {
      provider: supplier.title,
      customerCode: contractNo,
      customerName: holder,
      amount,
      tranTime: written(bank.clock.now(), 'DD/MM/YYYY'),
    },
  };
}

const lastPaid = ({ bank, customer }: SignedInCall, family = 'BP') =>
  recentOf(bank, customer).filter(({ supplier }) => supplier.family === family);

/** The code, and what kind of completion it belongs to: the oldest forms know of no kinds and name the code otherwise. */
export const proofIn = (text: SignedInCall['text']): [code: string, type?: string] =>
  text('type') ? [text('authStr'), text('type')] : [text('otpInput')];

/** Whose each finished payment is. */
export const receipts = books(() => new Map<string, string>());

function complete({ bank, customer, text }: SignedInCall) {
  const verification = bank.verifications.find(text('tokenTransaction'), customer);
  const { result, ...state } = bank.verifications.complete('catalogueBill', verification, ...proofIn(text));
  if (result) receipts(bank).set(state.tokenTransaction, customer.cif);
  return state;
}

/** Bills as the older catalogue serves them. */
export const billsCatalogueAnswers = answers({
  checkBill: (call) => {
    const supplier = supplierWith(call.text('serviceId'));
    const { holder, bills } = listed(call, supplier, call.text('contactNo').trim());
    return bills.map(({ billId, amount }) => ({
      bill_no: billId,
      amount,
      customerName: holder,
      description: holder,
      paymentType: supplier.serviceCode === '160018' ? 'ONE' : 'MANY',
    }));
  },
  getTodayBill: (call) =>
    lastPaid(call, call.text('moduleType')).map(({ supplier, contractNo, amount }) => ({
      serviceId: supplier.serviceId,
      serviceName: titleFor(call, supplier),
      groupType: supplier.groupType ?? GROUPS.find(([, kinds]) => supplier.categoryCode in kinds)?.[0],
      contractNo,
      amount,
    })),
  ignoreBill: ({ bank, customer, text }) => {
    forget(
      bank,
      customer,
      ({ supplier, contractNo }) =>
        String(supplier.serviceId) === text('serviceId') && contractNo === text('customerCode'),
    );
    return {};
  },
  getBillAlias: (call) =>
    lastPaid(call).map(({ supplier, contractNo, receiverName }) => ({
      serviceId: supplier.serviceId,
      contractNo,
      alias: receiverName,
    })),
  payBill: (call) => prepare(call, 'ACCT'),
  payBillCard: (call) => prepare(call, 'CREDIT'),
  completePayBill: complete,
  completePayBillCard: complete,
  shareEmailPayment: ({ bank, customer, text }) => {
    if (receipts(bank).get(text('tokenTransaction')) !== customer.cif) throw notYours();
    if (/^\S+@\S+\.\S+$/.test(text('email'))) return {};
    throw refuse(400, ['Địa chỉ email không hợp lệ', 'The email address is not valid'], 'TR-011');
  },
});
