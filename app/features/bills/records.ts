import type { creditItem } from '#/features/accounts/holdings';

export type BillPaymentCategory = {
  categoryCode: string;
  categoryName: string;
  /** Served by the older catalogue and its requests alone. */
  oldService?: boolean;
  eVoucherCode?: string;
};

/** Whom the money goes to. */
export type BillPaymentService = {
  serviceCode: string;
  serviceName?: string;
  subGroupName?: string;
  subGroupCode?: number;
  /** In the older catalogue. */
  serviceId?: string | number;
  serviceType?: string;
  /** Which e-vouchers are good for it; "0" in `voucherSupport` says none. */
  eVoucherCode?: string;
  voucherSupport?: string;
};

export type BillItem = { billId: string; paymentPeriod?: string; amount: number };

export type CheckBillResult = {
  serviceCode: string;
  contractNo: string;
  customerName?: string;
  billList: BillItem[];
};

export type BillPaymentPrepareRequest = {
  serviceCode: string;
  /** Customer code or phone number. */
  contractNo: string;
  amount: number;
  paymentMethod: 'ACCT' | 'CREDIT';
  cardNumber: string | null;
  tranDate: string;
  rolloutAccountNo?: string;
  promotionCode?: string;
  eVoucherCode?: string;
  paymentAmount?: number;
  transType: 'BP' | 'RG';
  channel: 'MB';
  subGroupCode?: number;
  /** With a registration for automatic payment: the places of all bills in the list. */
  paidBillCode?: string;
  isSchedule?: 'Y';
};

/** The payment as the bank understood it. */
export type BillPreviewData = {
  provider?: string;
  customerCode?: string;
  customerName?: string;
  amount: number;
  /** After the discount. */
  paymentAmount?: number;
  tranTime?: string;
  /** Terms that a registration for automatic payment is bound to. */
  termMappingId?: string;
};

export type BillPaymentPrepareResult = {
  isFaceNotRegistered?: boolean;
  invalidAuthMethod?: boolean;
  previewData: BillPreviewData;
  authVerificationId?: string;
  securityType?: string;
  traceId?: string;
  tokenTransaction: string;
};

export type BillPaymentCompleteRequest = Pick<BillPaymentPrepareRequest, 'transType' | 'paymentMethod'> & {
  tokenTransaction: string;
  /** Of the credit card that pays, with the day on which it was opened as DDMMYY. */
  cardHolderName: string | null;
  cardDateOpen: string | null;
  cardExpiredDate: string | null;
};

/** What the bank says of a payment that it has made. */
export type BillPaymentCompleteResult = {
  amount?: number;
  customerCode?: string;
  customerName?: string;
  subGroupName?: string;
  transDate?: string;
  traceCode?: string;
  message?: string;
  /** Some services wrap all this once more. */
  data?: Omit<BillPaymentCompleteResult, 'data'> | null;
};

/** Something that the customer has paid before and may want to pay again. */
export type RecentBillEntry = {
  id: string;
  categoryCode: string;
  categoryName?: string;
  serviceCode: string | number;
  /** In the older catalogue. */
  serviceId?: string | number;
  serviceName?: string;
  subGroupCode?: number;
  contractNo?: string;
  receiverName?: string;
  amount?: number;
  voucherCode?: string;
  voucherSupport?: string;
};

export type Removal = { historyId: string };

export type TermsText = { data?: { termContents?: { content?: string }[] } };

/** A credit card that can pay a bill. */
export type BillingCardOption = ReturnType<typeof creditItem>;

export type PaymentOrder = {
  /** As it was sent; sent again when the customer's proof has failed for good. */
  request: BillPaymentPrepareRequest;
  prepared: BillPaymentPrepareResult;
  /** Also pays the bills to come. */
  isAutoBilling?: boolean;
  card?: BillingCardOption;
};

/** What the bank pays every month without being asked again. */
export type AutoBillSchedule = {
  id: string;
  tranSn?: string;
  /** True for bills, false for top-ups. */
  isBP?: boolean;
  serviceType: string;
  serviceName: string;
  customerCode: string;
  amount?: number;
  createDate?: string;
  createTime?: string;
};
export type AutoBillHistoryEntry = { tranTime: string; amount?: number };

/** Whom a top-up is bought from. */
export type ServiceItem = {
  serviceId: string | number;
  serviceName: string;
  /** Parts joined by "|"; the first is the code or name that the top-up is booked under. */
  category?: string;
  /** What kind of bill it sends. */
  serviceType?: string;
};
export type ServiceGroup = { groupType: string; serviceList: ServiceItem[] };

/** What the bank says of a payment that waits for the customer's proof. */
export type PreparedTransaction = {
  tokenTransaction?: string;
  traceId?: string;
  sessionId?: string;
  securityType?: string;
  authVerificationId?: string;
  isFaceNotRegistered?: boolean;
  invalidAuthMethod?: boolean;
  /** No further proof is wanted. */
  isTrust?: boolean;
  /** What the soft token's code is computed from. */
  qrString?: string;
  previewData?: Partial<BillPreviewData>;
};

type Rewarded = { messReward?: string | { wordMessage?: string } };
export type TopUpResult = Rewarded & {
  /** Only of what was taken on and is not finished. */
  status?: number | string;
  message?: string;
  tokenTransaction?: string;
  /** A card that was bought: its code and its serial number, joined by a comma. */
  data?: string | (Rewarded & { data?: string });
};
