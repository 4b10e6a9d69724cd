import type { ErrorCode, FeeType } from './codes';

/** A bank of the SWIFT directory. */
export type SwiftBank = {
  bicCode: string;
  name?: string;
  countryCode?: string;
  countryName?: string;
  transitCode?: string;
};

/** A file as the document service has stored it. */
export type UploadRecord = { uuid: string; fileName: string; fileId?: string; fileExtension?: string };
export type UploadedFile = { type: 'image' | 'pdf'; file: UploadRecord };

/** One kind of paper that a file needs. */
export type ChecklistItem = {
  code: string;
  name: string;
  title?: string;
  required?: boolean;
  props?: { required?: { value?: boolean } };
  parent?: { name?: string };
  /** Who has recommended the service, when the bank knows it: "0" of the staff, "1" a customer. */
  presenterIdentity?: string;
  presenterType?: string | number;
  images?: UploadedFile[];
  attachments?: { fileUuid: string; fileExtension?: string }[];
};
export type Checklist = { code: string; data: ChecklistItem[] | null };

export type Page<Item> = { items?: Item[] | null; totalRows?: number };
/** An answer without a list is an empty one; without an answer there is none. */
export const itemsOf = <Item>(page: Page<Item> | [] | null | undefined) =>
  page && ('items' in page ? (page.items ?? []) : []);

/** A file as lists show it. */
export type FileRow = {
  requestCode: string;
  refRequestCode?: string | null;
  type?: string;
  subType?: string;
  purposeCode: string;
  status?: number;
  amount?: number | null;
  currency: string;
  beneficiaryName?: string;
  beneficiaryFullName?: string;
  beneficiaryAccountNumber?: string;
  createdAt?: string;
  approvedTime?: string;
  limitEndDate?: string;
  expiredDocument?: boolean;
  expiredApprove?: boolean;
  submitedAt?: string;
  deadlineForSubmission?: string;
};

export type Customer = { name?: string; address?: string; emails?: string[] };

export type FileDetail = {
  requestCode?: string;
  purposeCode: string;
  amount?: number | null;
  currency: string;
  remark?: string;
  customer?: Customer;
  paymentAccNo?: string;
  intermediaryBankCode?: string;
  beneficiaryBankCode?: string;
  beneficiaryBankCountryCode?: string;
  beneficiaryBankCountryName?: string;
  transitCode?: string;
  beneficiaryAccountNumber?: string;
  beneficiaryName?: string;
  beneficiaryAddress?: string;
  presenterIdentity?: string;
  presenterType?: number;
  /** Orders are taken today. */
  workingDay?: boolean;
  /** How much may still be sent under the file. */
  remainingAmount?: number;
  checklist?: ChecklistItem[];
  /** Parts to correct, separated by commas. */
  inputErrorCode?: string | null;
};

/** A file that is being made. A refused one has no code of its own but `code` -1 and the reason. */
export type Filed = {
  requestCode?: string;
  code?: number;
  message?: string;
  inputErrorCode?: ErrorCode;
  isProcessing?: boolean;
  transactionRemitNo?: string;
};

export type Fee = {
  feeType?: FeeType;
  currencyDisplay?: string;
  sumDisplay?: number;
  transactionFeeDisplay?: number;
  qzbFeeDisplay?: number;
  extBankFeeDisplay?: number;
  vatDisplay?: number;
  discount?: number;
  voucherCode?: string;
};
export type FeeAndRate = { exchangeRate?: number; fee?: Fee };
/** What a customer can agree to. */
export type Quote = FeeAndRate & { fee: Fee & { sumDisplay: number } };

export type PayingAccount = {
  acctNo: string;
  acctType?: string;
  acctName?: string;
  accountInString?: string;
  indentifyNumber?: string | null;
  alias?: string;
  currencyCode?: string;
  availableBalance?: number;
};

export type TokenAnswer = {
  tokenTransaction?: string;
  securityType?: string;
  isFaceNotRegistered?: boolean;
  invalidAuthMethod?: boolean;
};

export type Beneficiary = {
  accountNumber: string;
  name?: string;
  address?: string;
  account?: { number?: string };
};

/** An order as lists show it. */
export type TransferOrderSummary = {
  requestCode: string;
  refRequestCode?: string;
  transactionDate?: string;
  transactionRemitNo?: string;
  transactionStatus?: string;
  purposeCode?: string;
  beneficiaryFullName?: string;
  beneficiaryName?: string;
  beneficiaryAccountNumber?: string;
  amount?: number;
  currency?: string;
};

/** A question about an order, as lists show it. */
export type TracingRequestItem = TransferOrderSummary & {
  createdAt?: string;
  status?: string;
  transactionFeeStatus?: string;
};

/** One message between the bank and the customer; the bank's own say so. */
export type TracingResponseEntry = { radEvoderod?: boolean; comment: string };

export type TracingRequestDetail = {
  requestCode: string;
  refRequestCode?: string;
  purposeCode?: string;
  remark?: string;
  fee?: Fee;
  feeAccNo?: string;
  checklist?: ChecklistItem[];
  conversion?: TracingResponseEntry[];
};

export type TransferOrderRecord = FileDetail & {
  transactionRemitNo?: string;
  paymentAccCurrency?: string;
  exchangeRate?: number;
  feeAccNo?: string;
  feeAccCurrency?: string;
  fee?: Fee;
  voucherCode?: string;
  branchCode?: string;
};
