import type { DateValue } from '#/core/utils/dates';

export const VOUCHER_STATUS = { NOT_USE: 'NOT_USE', USED: 'USED', ALL: 'ALL' } as const;
/** Transfers that vouchers are good for: fast ones to other banks, and those within the bank. */
export const SERVICE = { CK247: 'CK247', INTERNAL: 'IMT' } as const;
export const VOUCHER_TYPE = { PERCENTAGE: 'PERCENTAGE', FIXED: 'FIXED' } as const;
/** Cash back leaves the price as it is: the money comes after the payment. */
export const DISCOUNT_METHOD = { CASH_BACK: 'CASH_BACK', DISCOUNT: 'DISCOUNT' } as const;

type Member<Table> = Table[keyof Table];

type Dated = {
  status: string;
  /** For the customer, as DD/MM/YYYY. */
  expiredDateDisplay: string;
  applyFromDateDisplay: string;
  isUsed: boolean;
};

export type SentCashback = {
  status: string;
  amount: number;
  /** The programme that granted it. */
  eventName: string;
  voucherName: string;
  /** The bank's account that pays for it. */
  fromGl: string;
  createdTime: DateValue;
  expireTime: DateValue;
};

export type SentVoucher = {
  status: string;
  id: string | number;
  code: string;
  name: string;
  content: string;
  /** Names the payments that it is good for. */
  serviceUseKey?: string;
  discountMethod: Member<typeof DISCOUNT_METHOD>;
  discountType: Member<typeof VOUCHER_TYPE>;
  discountValue: number;
  /** Without it a share of the payment has no limit. */
  discountMaxAmount?: number | null;
  paymentMinAmount: number;
  effectiveDate: DateValue;
  expiredDate: DateValue;
};

/** Money that was given to the customer, who moves it into an account. */
export type CashbackVoucher = SentCashback & Dated & { isQrVoucher: false };

/** Makes a payment cheaper. The form that it was chosen for knows what it gives there. */
export type PaymentVoucher = SentVoucher &
  Dated & { isQrVoucher: true; discountAmount?: number; discountTitle?: string };

export type EvoucherRecord = CashbackVoucher | PaymentVoucher;

const USABLE = ['ACTV', 'ACTIVE', 'NOT_ACTIVE'];
export const isUsable = ({ status }: EvoucherRecord) => USABLE.includes(status);
