/*
 * Keeps the bond part of the store and defines the requests that fill it. Each entry of the slice
 * names its request, the fields it empties and what an answer or a failure writes. Screens go
 * through bondOperations, which turns plain codes and orders into request bodies. A payment takes
 * two steps in a fixed order: holdOrder gives the sessionId and tokenTransaction that
 * confirmBondPayment has to send back.
 */
import { answer, slice, withoutProofs } from '#/core/slice';

/** A bond that the customer holds. */
export type BondBalanceItem = {
  /**
   * Identifies the bond: the detail page finds it by this code and asks for its cash flow with it.
   */
  OWNCODE: string;
  CODEOWN?: string;
  SUM_VALUES: string;
  TOTALQTTY?: number | string;
  PRODUCT_CODE?: string;
  BUYDATE?: string;
  PRO_EXPIRE_DATE?: string;
  PRO_RATE?: string | number;
};

/**
 * One payment of a bond. The history shows amountValue1BondAfterTax with realSettleDate and passes
 * the whole row on when it is pressed.
 */
export type BondCashFollowItem = {
  flowType?: string;
  issueDate?: string;
  realSettleDate?: string;
  realRate?: number | string;
  dayOfPrid?: number | string;
  taxRate?: number | string;
  amountValue1Bond?: number;
  amountValue1BondAfterTax?: number;
};
export type BondCashFollowSummary = {
  totalInterest?: number;
  totalAmount?: number;
  realProAmount?: number;
  ccy?: string;
};
/**
 * Either half can be null or absent without the other, so check each before use.
 */
export type BondCashFollow = { data?: BondCashFollowSummary | null; cashfollow?: BondCashFollowItem[] | null };

/**
 * One shape for both sides of an order, the buyer and the seller.
 */
export type BondOrderParty = {
  accountInString?: string;
  bankAccount?: string;
  fullName?: string;
  idCardNo?: string;
  phone?: string;
  address?: string;
  passVerifyAccountInfo?: boolean;
  messagePassVerifyAccountInfo?: string;
};
/**
 * These amounts are strings while those in PaymentInfo are numbers, so convert before adding one
 * to the other: '5' + 5 is '55'.
 */
type Charge = { soTien?: string; vat?: string };

/** Bonds that somebody hands over to the customer once they are paid for. */
export type BondPaymentOrder = {
  /**
   * The only required field of an order. It is the key of the list and names the order both in the
   * hold and in the payment.
   */
  exorderId: string;
  symbol?: string;
  matchVal?: number;
  txDate?: string;
  isAccountingIsAProcess?: boolean;
  messageAccountingIsAProcess?: string;
  customerInfo?: BondOrderParty;
  refcustomerInfo?: BondOrderParty;
  bondInfo?: { symbol?: string; parValue?: number; issueDate?: string; expireDate?: string };
  /**
   * kyHanSp and pType belong together: the first is a count, the second says whether it counts
   * days ('D') or, on the detail page, months.
   */
  orderInfo?: {
    maSp?: string;
    matchPrice?: number;
    matchQTTY?: number;
    matchVal?: number;
    kyHanSp?: number;
    pType?: string;
  };
  buyFee?: Charge;
  sellFee?: Charge;
  sellTaxOTC?: Charge;
  /**
   * desc is sent back with the payment, and ccy is the currency of the amounts on the receipt.
   */
  PaymentInfo?: {
    soTien?: number;
    totalFeeAndVatOfBuyer?: number;
    totalSellTaxOTCOfBuyer?: number;
    totalAmountofBuyer?: number;
    noiDung?: string;
    desc?: string;
    ccy?: string;
  };
};

/** What the code for one held order is made of. */
export type HeldOrder = { securityType?: string; sessionId?: string; tokenTransaction?: string; qrString?: string };

export type BondBalanceState = {
  dataObject: BondBalanceItem[] | null;
  /** No answer about the customer's bonds has come yet. */
  loading: boolean;
  listBondPayment: BondPaymentOrder[] | null;
  prepareData: { data?: HeldOrder | null; message?: string } | null;
  /**
   * Set when a hold fails and emptied by the next hold that succeeds. Starting a new hold empties
   * prepareData only.
   */
  errorData: unknown;
  /**
   * Takes the answer of a payment and its failure alike, so a value here doesn't by itself mean
   * that the payment went through.
   */
  verifyData: { status?: number | string; message?: string } | null;
  dataCashFollow: BondCashFollow | null;
  dataCashFollowError: unknown;
};

/**
 * The reset takes its list of fields from these keys, so a field added here is reset as well.
 */
const initial: BondBalanceState = {
  dataObject: null,
  loading: true,
  listBondPayment: null,
  prepareData: null,
  errorData: null,
  verifyData: null,
  dataCashFollow: null,
  dataCashFollowError: null,
};

/**
 * The lists arrive under different names: held bonds under dataObject, orders to pay under data.
 */
type Rows<Row> = { dataObject?: Row[] | null; data?: Row[] | null } | null | undefined;

export const bondBalance = slice('bond', initial, {
  getBondBalance: {
    type: 'GET_BOND_BALANCE',
    request: 'getBondBalance',
    // An answer without a list is kept as [], so an empty array means that the customer holds
    // none.
    keeps: (_, { payload }) => ({ dataObject: (payload as Rows<BondBalanceItem>)?.dataObject ?? [], loading: false }),
    // Null with loading false is a failure; null with loading true means that no answer has come.
    fails: () => ({ dataObject: null, loading: false }),
    gives: answer<Rows<BondBalanceItem>>(),
  },
  getBondCashFollow: {
    type: 'GET_BOND_CASH_FOLLOW',
    request: 'inqCashFollow',
    clears: ['dataCashFollow', 'dataCashFollowError'],
    keeps: 'dataCashFollow',
    fails: 'dataCashFollowError',
  },
  getListBondPayment: {
    type: 'GET_LIST_BOND_PAYMENT',
    request: 'getListBondPayment',
    keeps: (_, { payload }) => ({ listBondPayment: (payload as Rows<BondPaymentOrder>)?.data ?? [] }),
    // A failure leaves the same empty list as an answer without orders. Code that must tell them
    // apart has to look at the request's own result.
    fails: () => ({ listBondPayment: [] }),
    gives: answer<Rows<BondPaymentOrder>>(),
  },
  holdOrder: {
    type: 'HOLD_ORDER',
    request: 'holdOrder',
    clears: ['prepareData'],
    // What is kept has gone through withoutProofs first, so don't count on prepareData for the
    // full hold; the payment gets its hold as an argument. A missing answer is kept as null.
    keeps: (_, { payload }) => ({
      prepareData: withoutProofs(payload ?? null) as BondBalanceState['prepareData'],
      errorData: null,
    }),
    fails: (_, { payload }) => ({ prepareData: null, errorData: payload }),
    gives: answer<BondBalanceState['prepareData'] | undefined>(),
  },
  confirmBondPayment: {
    type: 'CONFIRM_BOND_PAYMENT',
    request: 'confirmBondPayment',
    clears: ['verifyData'],
    keeps: 'verifyData',
    fails: 'verifyData',
  },
  resetDataBondWhenCompleted: { type: 'reset', clears: Object.keys(initial) as (keyof BondBalanceState)[] },
});

const { operations } = bondBalance;

/**
 * The spread stands first so that the wrappers below replace the raw operations of the same name.
 * getListBondPayment and the reset pass through unchanged.
 */
export const bondOperations = {
  ...operations,
  /** The bank knows whose bonds are asked for. */
  getBondBalance: () => operations.getBondBalance({ cifNo: '' }),
  getBondCashFollow: (ownCode: string) => operations.getBondCashFollow({ ownCode }),
  holdOrder: (exorderId: string) => operations.holdOrder({ exorderId }),
  /** Everything of one order and its own hold. */
  confirmBondPayment: (
    { exorderId, PaymentInfo }: BondPaymentOrder,
    { sessionId, tokenTransaction }: HeldOrder,
    otpInput?: string,
  ) =>
    operations.confirmBondPayment({
      desc: PaymentInfo?.desc,
      exorderId,
      otpInput,
      paymentStatus: '1',
      sessionId,
      tokenTransaction,
    }),
};
