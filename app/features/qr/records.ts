import type { CardItem } from '#/features/accounts/state/records';

/** What the bank reads in a scanned text. */
export type ParsedQrCode = {
  /** "NAPAS" a code that all banks share, "TRANSFER" one of this bank, anything else a merchant's or a document. */
  service?: string;
  /** "QRCASH" an ATM's code, "BATCH" a list of transfers. */
  type?: string;
  acctNo?: string;
  /** The receiving bank's number between banks. */
  bankId?: string;
  remark?: string;
  amount?: string | number;
  batchno?: string;
  /** "QRSANPHAM" a product, several of which can be paid together; "QRDIEMBAN" a point of sale. */
  qrType?: string;
  payType?: string;
  merchantName?: string;
  merchantId?: string;
  /** The standard that the code keeps. */
  qrIndentify?: string;
  /** The till. */
  terminalId?: string;
  serviceCode?: string;
  /** Number of the product, or of the bill that a till has written. */
  billOrProductId?: string;
  productName?: string;
  /** In dong. */
  price?: number | string;
  /** What is paid for, in words. */
  purpose?: string;
  tag62?: string;
  addinfo?: string;
};
type Known = string | number | null;
type Holder = { fullName?: string; ownCode?: string };
/** A paper about bonds, as the bank reads it out of its code; one record for each kind of business. */
export type BondDocument = {
  docInfo?: { docName?: string };
  bondInfo?: { symbol?: string };
  customerInfo?: Holder;
  refcustomerInfo?: Holder;
  ghsp?: Partial<Record<'qtty' | 'ngayMua' | 'giaTriDauTu' | 'kyHanSpMoi' | 'lSuatMoi', Known>>;
  blsp?: Partial<
    Record<
      | 'qtty'
      | 'ngayChuyenNhuong'
      | 'gtcnTruocThue'
      | 'gtcnSauThue'
      | 'gtcnSauthue'
      | 'tongMenhGia'
      | 'lSuat'
      | 'kyHanSp',
      Known
    >
  >;
  csp?: Partial<Record<'qtty' | 'giaTriDauTu' | 'ngayMua' | 'kyHanSp' | 'lSuat', Known>>;
  cnsh?: Partial<Record<'tongMenhGia' | 'qtty' | 'lSuat', Known>>;
  iod?: Partial<Record<'matchQtty' | 'matchval' | 'kyHan' | 'loaiKyHan' | 'txDate' | 'lSuat', Known>>;
};

/** A credit limit that was agreed on outside the app. */
export type LoanOffer = {
  id?: string | number;
  amount?: number;
  currency?: string;
  content?: string;
  productName?: string;
  productType?: string;
  titleContent?: string;
  titleAmount?: string;
};

export type BasketItem = {
  infoView: ParsedQrCode;
  /** The scanned text. */
  qrInfor: string;
  /** Nothing while the customer has emptied its field. */
  quantity?: number;
  note: string;
};

/** What is collected by scanning and paid together. */
export type PaymentBasket = {
  type?: string;
  payType?: string;
  items: BasketItem[];
  /** What the customer had chosen and typed for it before they went to scan more. */
  entered?: { account?: string; remark: string; code: string };
};

export type Challenge = { tokenTransaction?: string; sessionId?: string; securityType?: string; qrString?: string };
export type PreparedBasket = Challenge & {
  traceId?: string;
  authVerificationId?: string;
  isTrust?: boolean;
  isFaceNotRegistered?: boolean;
  invalidAuthMethod?: boolean;
  /** What is left to pay after a promotion, as the bank has worked it out. */
  previewData?: { discountedAmt?: number };
};
export type PreparedCash = Challenge & { id?: string };

/** What is left of the limits for cash by QR, in dong. */
export type CashLimits = { currentDate?: string; isEkyc?: boolean; amountForDay?: number; amountForMonth?: number };
export type CardLimit = { usageCode: string; currentStatus?: string; limMaxAmount?: number; currentAmount?: number };
export type CashVoucher = {
  code: string;
  name: string;
  title?: string;
  /** Milliseconds. */
  expiredDate: number | string;
  /** In dong. */
  discountValue?: number;
};
export type VoucherList = { data?: { content?: CashVoucher[] } };

/** What an account's code is made of. */
export type AccountQr = {
  rolloutAccountNo?: string;
  accountName?: string;
  /** Kind of the virtual account; none for an account's own number. */
  vaType?: string;
  /** Digits. */
  amount?: string;
  content?: string;
  title?: string;
};

export type { CardItem };
