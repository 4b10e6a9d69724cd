import type { Body } from '#/core/api/types';
import type { VirtualAccountRecord } from '#/features/account-numbers/state/fengshui';

/** An account that money is paid from and into. */
export type PaymentAccount = {
  acctNo: string;
  /** "CA" current account, "SA" savings account. */
  acctType: string;
  /** "ACTV" active, "DORM" dormant, "MATU" matured. */
  status: string;
  acctName: string;
  alias?: string;
  accountInString: string;
  availableBalance: number;
  ledgerBalance: number;
  accuredInterest: number;
  overdraftLimit: number;
  currencyCode: string;
  /** The virtual account that is attached to it, and its kind. */
  indentifyNumber?: string | null;
  vaType?: string | null;
  isMaster?: string;
  productType?: string;
  virtualAccounts?: VirtualAccountRecord[] | null;
  [more: string]: unknown;
};

export type LoanAccount = {
  acctNo: string;
  acctType: string;
  alias?: string;
  accountInString: string;
  osPrincipal: number;
  originalBalance: number;
  issuedDate?: string;
  fullReleaseDate?: string;
  maturityDate?: string;
  /** A fraction a year. */
  interestRate: number;
  currencyCode: string;
  [more: string]: unknown;
};

/** A savings deposit. */
export type SavingAccount = {
  /** "TQ" was opened at a counter; every other one online. */
  category: string;
  alias?: string;
  receiptNoInString: string;
  currentCashValue: number;
  currencyCode: string;
  acctType: string;
  /** State in private banking. */
  haldenStatus?: string | null;
  [more: string]: unknown;
};

export type CardItem = {
  cardId: string;
  /** As it may be shown, with its middle hidden. */
  cardNo: string;
  cardName: string;
  /** "C" credit, "D" debit. */
  cardType: string;
  cardCode: string;
  contractNumber: string;
  contractName: string;
  issContract: string;
  availableBalance: number;
  creditLimit?: number;
  currencyCode: string;
  status: string;
  statusCode: string;
  productionStatus?: string;
  isActive: boolean;
  fi?: string;
  bonusPoint?: number;
  isVisaDining?: boolean;
  toTime?: string;
  creditProductCode?: string | null;
  /** The payment account that is linked to it. */
  rbsNumber?: string | null;
  accountName?: string;
  payment?: string;
  checkAvailable?: string;
  /** Year and month: "2912" is December 2029. */
  cardExpiredDate?: string;
  cardDateOpen?: string;
  /** "virtual" or physical. */
  type?: string;
  productType?: string;
  image?: string | null;
  [more: string]: unknown;
};

/** One row of an account's history. */
export type HistoryTransaction = {
  /** The transaction's number at the bank. */
  coreSn: string;
  /** "DD/MM/YYYY". */
  transferDate: string;
  transferTime?: string;
  postTime?: string | number;
  remark: string;
  /** "C" credit, "D" debit. */
  dcSign: string;
  amount: number;
  currencyCode: string;
  channel?: string;
  channelName?: string;
  tranType?: string;
  tranServiceCode?: string;
  rolloutAcctNo?: string;
  rolloutAcctName?: string;
  beneficiaryAcctNo?: string;
  beneficiaryAcctName?: string;
  beneficiaryAcctBank?: string;
  /** The virtual account that was involved. */
  indentifyNumber?: string;
  requestSource?: string;
  /** Whose transaction it is, when somebody shares it with the customer. */
  accountNo?: string;
  accountName?: string;
  [more: string]: unknown;
};

/** One row of a card's history. */
export type CardHistoryTransaction = {
  transferDate: string;
  transferTime?: string;
  transDate?: string;
  transDetails: string;
  /** "+" credit, "-" debit. */
  transType: string;
  transAmount: number;
  currencyCode: string;
  typeCard?: string;
  typeTransaction?: string;
  rbsNumber?: string;
  authCode?: string;
  rrn?: string;
  targetNumber?: string;
  [more: string]: unknown;
};

/** What an overdrawn account owes. */
export type AccountDebts = {
  accNo?: string;
  laiThauChi?: number;
  duNoGoc?: number;
  laiPhatThauChi?: number;
  tongTienThanhToan?: number;
};

/** `inquiry`: the customer may look but not act. `ekyc`: the account was opened online. */
export type AccountPackage = { inquiry?: boolean; ekyc?: boolean; [more: string]: unknown };

/** What the verification input needs to know of a prepared operation. */
export type Prepared = {
  securityType?: string;
  tokenTransaction?: string;
  sessionId?: string;
  qrString?: string;
  /** Nothing more has to be proved. */
  isTrust?: boolean;
  [more: string]: unknown;
};

/** Cards that can go into a phone's wallet, and how far the customer is with them. */
export type WalletCards = { data?: Body[]; processingStage?: string };

/** What a credit card owes, and until when. */
export type CardDebt = { minPayment?: number; fullPayment?: number; nextBillingDate?: string };

export type CardLimitStatus = {
  classifier?: string;
  isTransactionCompleted?: boolean;
  eventCard?: unknown;
  atm?: unknown;
  pos?: unknown;
  contactLess?: unknown;
  ecom?: unknown;
  atmLimits?: unknown;
  posLimits?: unknown;
  contactLessLimits?: unknown;
  ecomLimits?: unknown;
  [more: string]: unknown;
};

/** Why a transaction may be questioned. */
export type InvestigationReason = {
  text: string;
  value: string;
  requireDescription?: boolean;
  [more: string]: unknown;
};

export type Loyalties = { loyalties?: Body[]; [more: string]: unknown };
