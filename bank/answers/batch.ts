import type { Bank } from '../bank';
import { answers, books, notYours, refuse, type SignedInCall, type Words } from '../call';
import { written } from '../clock';
import { type Booking, shown } from '../ledger';
import { bankAt, bankNameFor, holderAt } from '../otherBanks';
import type { Customer } from '../people';
import { keepSchedule, plannedFor, readSchedule, type Schedule } from '../schedules';
import { checkDeal, FAST_MOST } from './limits';
import {
  carryOut,
  checkOrders,
  checkReceivers,
  checkSum,
  FEES,
  isWorkingTime,
  type Order,
  prepareTransfer,
  readOrder,
  receiverAt,
  warningAbout,
} from './transfers';

const PAID: Words = ['Giao dịch thành công', 'Your transfer was successful'];
const PLANNED: Words = ['Đặt lịch chuyển tiền thành công', 'Your transfer is scheduled'];

/** Several transfers from one account under one proof: all of them leave, or none does. */
function prepareTogether(
  call: SignedInCall,
  purpose: string,
  orders: Order[],
  within: (pay: () => Booking[]) => unknown,
  schedule?: Schedule,
) {
  const { bank, customer } = call;
  const units = orders.reduce((sum, order) => sum + order.units, 0);
  const pay = () => {
    checkOrders(bank, customer, orders[0]!.from, orders);
    return orders.map((order) => carryOut(bank, customer, order));
  };
  const perform = () => {
    checkReceivers(bank, orders);
    return within(pay);
  };
  return prepareTransfer(call, purpose, { units, isOwn: false }, perform, schedule);
}

function completeTogether({ bank, customer, text, say }: SignedInCall, purpose: string) {
  const verification = bank.verifications.find(text('tokenTransaction'), customer);
  const code = text('authStr') || text('otpInput');
  const { result, ...state } = bank.verifications.complete<Booking[] | object>(
    purpose,
    verification,
    code,
    text('type') || undefined,
  );
  if (!result) return state;
  const last = Array.isArray(result) ? result.at(-1) : undefined;
  const transferTime = written(last?.at ?? bank.clock.now(), 'HH:mm DD-MM-YYYY');
  return { ...state, message: say(last ? PAID : PLANNED), coreSn: last?.sn, transferTime };
}

/** As few parts as fast transfers allow. */
const partsOf = (units: number) =>
  Array.from({ length: Math.ceil(units / FAST_MOST) }, (_, part) => Math.min(FAST_MOST, units - part * FAST_MOST));

type Receiver = { bankNo?: string; branch?: string; no: string; units: number; remark: string };
type Batch = { owner: string; from: string; receivers: Receiver[]; paid?: boolean };

/** Every customer finds two lists that the bank keeps for them; the second one has to wait for working hours. */
const batches = books((bank) => {
  const kept = new Map<string, Batch>();
  const customers = [...bank.customers.values()];
  customers.forEach(({ cif }, index) => {
    const [main] = bank.ledger.ownedBy(cif);
    const [other] = bank.ledger.ownedBy(customers[(index + 1) % customers.length]!.cif);
    if (!main || !other) return;
    const near: Receiver = { no: other.no, units: 1_500_000, remark: 'Luong thang 12' };
    const far: Receiver = { bankNo: '203', no: '190310027', units: 2_250_000, remark: 'Luong thang 12' };
    const slow: Receiver = { bankNo: '310', branch: 'CN Da Nang', no: '4402118836', units: 900_000, remark: '' };
    const rent: Receiver = { bankNo: '201', no: '0451000238', units: 850_000, remark: '' };
    kept.set(`${cif}01`, { owner: cif, from: main.no, receivers: [near, far, rent] });
    kept.set(`${cif}02`, { owner: cif, from: main.no, receivers: [near, slow] });
  });
  return kept;
});

function batchOf(bank: Bank, { cif }: Customer, batchNo: string): Batch {
  const batch = batches(bank).get(batchNo);
  if (batch?.owner !== cif) throw notYours();
  if (batch.paid)
    throw refuse(400, ['Danh sách này đã được chuyển tiền', 'The transfers of this list have been made'], 'TR-020');
  return batch;
}

const kindOf = ({ bankNo, branch }: Receiver) => (branch ? 'Y' : bankNo ? 'A' : 'N');

function orderOf(bank: Bank, customer: Customer, { from }: Batch, receiver: Receiver): Order {
  const { bankNo, no, units, remark } = receiver;
  const to = bankNo
    ? { no, name: holderAt(bankNo, no), bank: bankAt(bankNo).bankName }
    : { no, name: receiverAt(bank, no).holder.fullName };
  return { kind: kindOf(receiver), from: bank.payingAccountOf(customer, from), to, units, remark, isOwn: false };
}

const itemOf = (call: SignedInCall, batchNo: string, receiver: Receiver) => {
  const { bankNo, branch, no, units, remark } = receiver;
  return {
    batchNo,
    beneficiaryName: bankNo ? holderAt(bankNo, no) : receiverAt(call.bank, no).holder.fullName,
    beneficiaryAccountNo: no,
    beneficiaryBankId: bankNo ?? '',
    beneficiaryBankName: bankNo ? bankNameFor(call, bankAt(bankNo).bankName) : 'QZB',
    beneficiaryBranchName: branch ?? '',
    isInterBank: bankNo ? 'Y' : 'N',
    amount: shown(units, 'VND'),
    fee: FEES[kindOf(receiver)],
    remark,
  };
};

const recordOf = (call: SignedInCall, batchNo: string, { from, receivers }: Batch) => {
  const items = receivers.map((receiver) => itemOf(call, batchNo, receiver));
  const sum = (field: 'amount' | 'fee') => items.reduce((all, item) => all + item[field], 0);
  return {
    rolloutAccountNo: from,
    totalAmount: sum('amount'),
    totalFee: sum('fee'),
    totalRecord: items.length,
    items,
  };
};

/** However the phone writes numbers. */
const inTexts = (items: unknown) =>
  JSON.stringify(items, (_, value) => (typeof value === 'number' ? String(value) : value));

function prepareBatch(call: SignedInCall) {
  const { bank, customer, body, text } = call;
  const sent = Array.isArray(body.items) ? (body.items as { batchNo?: string }[]) : [];
  const batchNo = String(sent[0]?.batchNo);
  const batch = batchOf(bank, customer, batchNo);
  const { items, rolloutAccountNo } = recordOf(call, batchNo, batch);
  // The phone only repeats what it was told: whoever changed a receiver or an amount on the way gets nothing.
  if (inTexts(sent) !== inTexts(items) || text('rolloutAccountNo') !== rolloutAccountNo) throw notYours();

  const orders = batch.receivers.map((receiver) => orderOf(bank, customer, batch, receiver));
  checkOrders(bank, customer, orders[0]!.from, orders);
  const isOpen = () => isWorkingTime(bank.clock.now()) || orders.every(({ kind }) => kind !== 'Y');
  const prepared = prepareTogether(call, 'batch', orders, (pay) => {
    batchOf(bank, customer, batchNo);
    if (!isOpen())
      throw refuse(
        400,
        ['Đã hết giờ giao dịch liên ngân hàng hôm nay', 'It is too late for interbank transfers today'],
        'TR-021',
      );
    const bookings = pay();
    batch.paid = true;
    return bookings;
  });
  return { ...prepared, ...warningAbout(call, orders), isWorkingTime: isOpen() };
}

export const batchAnswers = answers({
  getListBatch: (call) => {
    const batchNo = call.text('batchNo');
    return recordOf(call, batchNo, batchOf(call.bank, call.customer, batchNo));
  },
  batchTransferPrepare: prepareBatch,
  batchVerify: (call) => completeTogether(call, 'batch'),

  prepareBatchSML: (call) => {
    const { bank, customer } = call;
    const order = readOrder(call);
    if (order.kind !== 'A')
      throw refuse(
        400,
        ['Chỉ chia nhỏ được giao dịch chuyển nhanh 24/7', 'Only fast transfers can be split'],
        'TR-022',
      );
    checkDeal(bank, customer, order);
    const orders = partsOf(order.units).map((units) => ({ ...order, units }));
    const { from, to, units, remark } = order;
    const schedule = readSchedule(call);
    if (!schedule) checkOrders(bank, customer, from, orders);
    return {
      ...prepareTogether(
        call,
        'split',
        orders,
        (pay) =>
          schedule ? keepSchedule(bank, customer, { hisType: 'H', from: from.no, to, units, ...schedule }, pay) : pay(),
        schedule,
      ),
      lblAmount: shown(units, 'VND'),
      lblAmountBatch: shown(units, 'VND'),
      lblSumFee: orders.length * FEES.A,
      splitTransactions: orders.map((part) => ({ lblAmount: shown(part.units, 'VND'), fee: FEES.A })),
      lblFromAcc: from.no,
      lblBenefitAcc: to.no,
      lblBenefitName: to.name,
      lblBenefitBankName: bankNameFor(call, to.bank),
      lblRemark: remark,
      lblScheduleFromTime: call.say(plannedFor(bank.clock.now(), schedule)),
      ...warningAbout(call, [order]),
    };
  },
  sendOTPBatch: ({ bank, customer, text }) =>
    bank.verifications.challenge(bank.verifications.find(text('tokenTransaction'), customer)),
  completeBatchSML: (call) => {
    checkSum(call.body);
    return completeTogether(call, 'split');
  },
});
