import type { Body } from '#/core/api/types';
import type { PaymentAccount } from '#/features/accounts/state/records';

/** What starts the customer's verification of one transaction. */
export type VerifyChallenge = {
  securityType?: string;
  tokenTransaction?: string;
  qrString?: string;
  sessionId?: string;
};

export type OverdraftPurpose = { code: string; desc: string };

export type OverdraftCompleteBody = {
  tokenTransaction?: string;
  sessionId: string;
  otpInput?: string;
  saleCode: string;
};

export type OverdraftRegisterResult = {
  message?: string;
  data?: { overDrafAccount?: string; odLimitAmount?: number; expireDate?: string };
};

/** A deposit that can secure an overdraft, and how much of one. Amounts are in dong. */
export type ODCollateralDeposit = {
  receiptNo: string;
  receiptNoInString: string;
  alias: string;
  settlementDate: string;
  principal: number;
  category?: string;
  odLimitReq: number;
};

export type ODCreationInfo = {
  FDList?: ODCollateralDeposit[];
  /** Percent a year. */
  laiSuatTC?: number | string;
  tyLeDamBao?: number;
  tyLeDamBaoFSRN?: number;
};

/** One account, already with an overdraft whose last day holds for the next one too, or those to choose from. */
export type ODPaymentAccountInfo =
  | { isExistOD: true; expiredDate?: string; accounts?: PaymentAccount }
  | { isExistOD?: false; expiredDate?: string; accounts?: PaymentAccount[] };

export type ODRegisterBody = {
  fdList: string;
  rolloutAcctNo: string;
  effectiveDate: string;
  expireDate: string;
  purpose: string;
  /** The code comes only once the customer has agreed to the conditions. */
  notSendOTP: true;
  odLimitReq: number;
};

/** What the bank has registered and the customer has yet to prove. It goes back as it came. */
export type ODRegistered = Body;

export type ODOpenInfo = { odLimit: number; expireDate: Date; rate?: string };

export type ODAccountSummary = { acctNo: string; overdraftLimit: number; currencyCode: string };
export type ODListResult = { odAccount?: ODAccountSummary[] };

export type ODCollateralEntry = {
  receiptNo: string;
  receiptInfo: Pick<ODCollateralDeposit, 'alias' | 'settlementDate' | 'receiptNoInString' | 'principal'>;
};

export type ODTier = {
  seqNo: number | string;
  /** Percent a year. */
  odInterest: number | string;
  drawLimit: number;
  listCollat?: ODCollateralEntry[];
};

export type ODRegisteredInfo = {
  odAccount: {
    accountInString: string;
    overdraftLimit: number;
    accruedInterestOverdraf: number;
    /** Below zero by what is in use. */
    ledgerBalance: number;
  };
  odTier?: ODTier[];
};

export type ODCompleteCloseBody = Omit<OverdraftCompleteBody, 'saleCode'> & { accountNumber: string };
export type ODCloseResult = { message?: string };

/** What the bank is ready to grant without security. Amounts in whole dong, as numbers or digits. */
export type OverdraftOfferInit = {
  accounts?: PaymentAccount[];
  odLimitAmountMax?: number | string;
  /** Already granted. */
  odLimitAmountOnline?: number | string;
  effectiveDate?: string;
  expiredDate?: string;
  /** A fraction a year. */
  interestRate?: number;
  purposeList?: OverdraftPurpose[];
  /** Of the customer's employer. */
  company?: string;
  /** "1": account and automatic debit stay as they were chosen before. */
  flagOdLmAmountOnline?: string;
  /** "1": the conditions are those of a credit contract. */
  flagAfc?: string;
  terms?: string;
};

export type OverdraftRegisterBody = {
  odLimitAmount: string;
  rolloutAcctNo: string;
  effectiveDate: string;
  expireDate: string;
  purpose?: string;
  isAutoDept: boolean;
  flagAfc?: string;
  saleCode: string;
};
