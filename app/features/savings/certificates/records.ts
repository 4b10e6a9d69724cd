import type { PaymentAccount } from '../state/records';

/** The certificate itself, whoever holds it. */
export type Paper = {
  symbol?: string;
  parValue?: number;
  vol?: number;
  totalPrice?: number;
  issuanceDate?: string;
  maturityDate?: string;
  /** Percent a year. */
  coupon?: number;
};

export type Holding = {
  seacctId: string;
  /** The number that the customer knows it by. */
  ownCode: string;
  investmentValue?: number;
  /** "D" is the customer's; "P" is not yet. */
  status?: string;
  payDate?: string;
  /** Set while a change waits for the customer's word. */
  orderId?: string;
  tranType?: string;
};
export type Certificates = { currentCDList?: Holding[] | null; certDepositPending?: number };

type Change = { statusTran?: string; dueDate?: string };

export type CDDealDetail = Paper &
  Holding & {
    productCode?: string;
    productId?: string;
    caSymbol?: string;
    /** Where it is paid out. */
    bankAccount?: string;
    purchaseDate?: string;
    terms?: number;
    termsType?: string;
    interestRate?: number;
    expectedProfit?: number;
    /** What it is worth at the end. */
    realValue?: number;
    buyContract?: string | null;
    sellContract?: string | null;
    enablePrepay?: string;
    enablePrepayFdate?: string;
    enablePrepayTdate?: string;
    timeServer?: string;
    butiOnNextEnd?: number;
    /** What goes on when it is extended, and what that becomes. */
    val?: number;
    realValueEx?: number;
    prePayTemp?: { expectedNetAmountReceived?: number; expectedInterestRate?: number; issueDate?: string }[] | null;
    bondReason?: string;
    /** What a tradable one has paid last. */
    cashFollow?: { realSettleDate?: string; amountValue1BondAfterTax?: number } | null;
    fullNameBuy?: string;
    payment?: { statusTran?: string; payDate?: string; valueTT?: number } | null;
    prePayDetail?: {
      status?: string;
      requestDate?: string;
      preInterestRate?: number;
      prePayAmount?: number;
      val?: number;
      preExpectDate?: string;
    } | null;
    changeProdDetail?: {
      status?: string;
      maturityDateGH?: string;
      interestRateGH?: number;
      realValueGH?: number;
      val?: number;
    } | null;
    changePayDate?: (Change & { newPayDate?: string; newPaymentValue?: number }) | null;
    change3P?: (Change & { newFullNameBuy?: string }) | null;
  };

export type TermOffer = {
  productId: string;
  terms: number;
  /** Months ("M"), days ("D") or weeks. */
  termsType: string;
  dueDate?: string;
  /** Percent a year: for a purchase, and when a certificate goes on. */
  interestRate?: number;
  interestRateAvg?: number;
  /** "Y" may be sold before it is due. */
  flexStatus?: string;
};

export type CertificateAccount = PaymentAccount;
export type Staff = { staffCode?: string; staffName?: string; branchName?: string };

/** An order that waits for its terms and the customer's proof. */
export type Prepared = { orderId?: string; tncTermMappingId?: string };

export type PurchasePreview = Prepared &
  Paper & {
    dsbOrderId?: string;
    payVal?: number;
    expectedProfit?: number;
    realValue?: number;
    payDate?: string;
    productTerms?: number;
    productTermsType?: string;
    fullNameSell?: string;
    fullNameBuy?: string;
  };

/** What the bank would pay for a certificate before its term ends. */
export type CDPrepaymentResult = Prepared & {
  prepaymentDSBRes?: {
    preLSuat?: number;
    prePayAmount?: number;
    preNgayTT?: string;
    refName?: string;
    payId?: string;
    symbol?: string;
  };
};

/** A deal that waits for the customer's word. */
export type Deal = Paper & {
  id: string;
  /** "KH" is about a certificate of the customer's own. */
  customerType?: string;
  idType?: string;
  ownCode?: string;
  bankAccount?: string;
  investmentValue?: number;
  realValue?: number;
  realValueEx?: number;
  realValueTT?: number;
  dueDate?: string;
  createdDate?: string;
  purchaseDate?: string;
  payDate?: string;
  newPayDate?: string;
  interestRate?: number;
  totalInterestRate?: number;
  refFullName?: string;
};
export type Deals = { content?: Deal[] | null; totalElements?: number };
