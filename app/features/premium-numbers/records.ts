import type { ProductType } from './codes';

/** In whole dong; the total has the tax in it. */
export type QuillaFee = {
  standardAmount: number;
  standardTotalAmount: number;
  standardVAT?: number;
  feeCode?: string;
};

/** One number, and what it costs. */
export type PremiumNumberRecord = {
  accountNo: string;
  type?: string;
  fee: QuillaFee;
  /** Before a discount. */
  feeOriginal?: QuillaFee;
  /** Of a number that waits for its payment: how it was last to be paid, and who had advised it. */
  paymentType?: string | null;
  officerId?: string;
  /** The picture that goes with an opened number. */
  imageUrl?: string;
};

/** One of the customer's numbers, paid or not. */
export type QuillaManagementItem = QuillaFee & {
  accountNo: string;
  productType: ProductType;
  accountType?: string;
  /** "1": paid, but the account could not be opened yet. */
  paymentStatus?: string;
  paymentType?: string | null;
  officerId?: string;
  createTime: string;
  expireTime: string;
  isFlexi?: boolean;
  imageUrl?: string;
};

/** One product of the catalogue; those of a group share a card. */
export type QuillaProductConfigItem = {
  groupType: ProductType;
  groupName: string;
  image?: string;
  productName?: string;
  description?: string;
  productType?: string;
};

export type Profile = { name?: string; dob?: string; gender?: string };

/** Whose birthday is read, and how it was typed. */
export type BirthData = { name: string; nickName: string; solarDate: string; lunarDate: string; gender: string };

export type InterpretationRecord = {
  banner?: string;
  interpretationImage?: string;
  /** Each record has one entry: the digits to search for, and what they are called. */
  suggestPattern?: readonly Record<string, string>[];

  soMayManTuVi?: readonly (string | number)[];
  amLich?: string;
  nguHanh?: string;
  menh?: string;
  giaiNghiaMenh?: string;

  soMayManHoangDao?: readonly (string | number)[];
  cungHoangDao?: string;
  dacDiemTinhCach?: string;

  soChuDao?: string | number;
  soThieu?: readonly (string | number)[];
  giaiNghiaSoChuDao?: string;
};
export type SuggestedPattern = { key: string; title: string };

/** Who at the bank had advised the customer. */
export type Officer = { officerId: string; fullName?: string; departmentsName?: string };

export type PreparedPayment = {
  authVerificationId?: string;
  tokenTransaction?: string;
  isFaceNotRegistered?: boolean;
  invalidAuthMethod?: boolean;
  /** The officer stands in the preparation and cannot be changed any more. */
  isNewPrepare?: boolean;
};

/** A code to pay with in the app of any bank. */
export type PaymentCode = { info?: string; standardTotalAmount?: number; amount?: number; expireTime?: string };

/** A number that a newcomer has chosen before and not paid yet. */
export type HeldNumber = {
  isHold?: 'Y' | 'N';
  accountNo?: string;
  type?: string;
  productType?: ProductType;
  standardAmount?: number;
  standardVATAmount?: number;
  standardTotalAmount?: number;
  feeCode?: string;
  officerId?: string;
  hubName?: string;
};

export type TermsDocumentRecord = { code?: string; title?: string; type?: string; content?: string };
