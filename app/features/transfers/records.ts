import type { PaymentAccount } from '#/features/accounts/state/records';
import type { AuthVerifyStep } from '#/flows/verification/client';

/**
 * "N" within the bank, "A" fast by account number, "C" fast by card number, "Y" normal by bank and branch. The bank keeps
 * the saved beneficiaries of both fast kinds under "S".
 */
export type TransferType = 'N' | 'A' | 'C' | 'Y';
export type BeneficiaryKind = 'N' | 'S' | 'Y';

export type { PaymentAccount };

export type Beneficiary = {
  benefId?: string;
  beneficiaryAccountNo?: string;
  beneficiaryName?: string;
  /** The customer's own label. */
  beneficiaryAlias?: string;
  beneficiaryBankId?: string;
  beneficiaryBankName?: string;
  beneficiaryBranchNo?: string;
  beneficiaryBranchName?: string;
  /** "cardType" marks a fast beneficiary by card number. */
  beneficiaryBankAddress?: string;
  isInterBank?: string;
  /** "O" the customer's own account, "T" trusted, "N" not trusted, "H" from the history. */
  type?: string;
  warningCode?: string;
  warningMessage?: string;
};

export type Section = { category: string; data: Beneficiary[] };

export type BankListEntry = { bankNo: string; bankName: string };
export type BankBranchEntry = { bankOrgNo: string; bankOrgName: string };

export type DateLike = Date | string | number | null;

/** "D" daily, "W" weekly, "M" monthly. */
export type Repetition = 'D' | 'W' | 'M';
/** "E" at a date, "C" after a count, "L" never. */
export type EndType = 'E' | 'C' | 'L';

export type ScheduleDraft = {
  validatedDate: DateLike;
  expiredDate: DateLike;
  frqType: Repetition;
  endType: EndType;
  frqLimit: number | string;
  /** Day of the month, or weekday with 0 for Sunday. */
  debitDate: number | string;
};

export type TransferSchedule = ScheduleDraft & {
  isNow: boolean;
  /** One future date, not a repeating schedule. */
  isScheduleDate: boolean;
  transDate: DateLike;
  debitDateName: string;
  /** Entered for now, carried out on the next working day. */
  isAutoSchedule: boolean;
  editSchedule: ScheduleDraft;
};

/** What a prepare answer says about the proofs that this transaction wants. */
export type Prepared = {
  tokenTransaction?: string;
  traceId?: string;
  securityType?: string;
  authVerificationId?: string;
  isTrust?: boolean;
  isFaceNotRegistered?: boolean;
  invalidAuthMethod?: boolean;
};

export type TransferConfirm = Prepared & {
  type?: TransferType | '';
  /** Entered for now, carried out on the next working day. */
  isAutoSchedule?: boolean;
  fee?: number | string;
  availableBalance?: number | string;
  lblAmount?: string;
  lblFromAcc?: string;
  lblBenefitAcc?: string;
  lblBenefitName?: string;
  lblBenefitBankName?: string;
  lblBenefitBranchName?: string;
  lblRemark?: string;
  lblScheduleFromTime?: string;
  warningCode?: string;
  warningMessage?: string;
  isWorkingTime?: boolean;
  nextWorkingDay?: string;
};

/** The answer to the request for a one-time code. */
export type Challenge = {
  tokenTransaction?: string;
  sessionId?: string;
  securityType?: string;
  qrString?: string;
  isTrust?: boolean;
};

export type Completed = {
  completed?: boolean;
  verifies?: AuthVerifyStep[];
  authVerificationId?: string;
  tokenTransaction?: string;
  transferTime?: string;
  coreSn?: string;
  /** The chosen e-voucher was applied. */
  userVoucher?: unknown;
};

export type TransferResult = {
  /** 202: accepted, carried out later. */
  status?: number;
  message?: string;
  data?: Completed;
  messReward?: string | { wordMessage?: string };
};

/** Limits of fast transfers to other banks, in dong. */
export type LeftLimitInfo = {
  leftLimitAmount?: number;
  leftMaxLimitAmount?: number;
  isAllowUpgradeLimit?: boolean;
  maxLimit247?: number;
  perTimeMaxLimitAmount?: number;
  perTimeMaxAmount?: number;
  splitAmount?: number;
};

export type SplitPart = { lblAmount: number | string; fee?: number | string };

export type SplitPrepareResult = TransferConfirm & {
  lblAmountBatch?: number | string;
  lblSumFee?: number | string;
  splitTransactions?: SplitPart[];
};
export type SplitOtpResult = Challenge;
export type SplitCompleteResult = TransferResult & Completed;

export type BatchItem = {
  beneficiaryName?: string;
  beneficiaryAccountNo?: string;
  beneficiaryBankId?: string;
  beneficiaryBankName?: string;
  beneficiaryBranchName?: string;
  isInterBank?: string;
  amount?: number | string;
  fee?: number | string;
  remark?: string;
};
export type BatchRecord = {
  rolloutAccountNo?: string;
  totalAmount?: number | string;
  totalFee?: number | string;
  totalRecord?: number | string;
  items?: BatchItem[];
};
export type BatchPrepareResult = Prepared & { isWorkingTime?: boolean; authType?: string };
export type BatchVerifyResult = Completed & Pick<TransferResult, 'status' | 'message'>;

/** What the forms put in front of the bank before a transfer is confirmed. */
export type TransferPrepareRequest = {
  type: TransferType;
  fromAcc: string;
  /** Whole dong, digits only. */
  amount: string;
  purpose: string;
  toBenefitAcc?: string;
  toBenefitName?: string;
  toBenefitBankId?: string;
  toBenefitBankName?: string;
  toBenefitBranchId?: string;
  toBenefitBranchName?: string;
  isNow: boolean;
  transDate: string;
  validatedDate: string;
  expiredDate: string;
  frqType: string;
  endType: string;
  frqLimit: number | string;
  debitDate: number | string;
  isQRTransfer?: boolean;
  voucherCode?: string;
  discountAmount?: number | string;
  service?: 'IMT' | 'CK247';
};
