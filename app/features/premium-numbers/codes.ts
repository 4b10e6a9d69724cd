/** What kind of number it is. */
export const ACCOUNT_TYPE = {
  /** Holds digits of the customer's choice. */
  TK_TU_CHON: 'TK_TU_CHON',
  /** Suits the lunar year of birth. */
  TK_TU_VI: 'TK_TU_VI',
  TK_THAN_SO_HOC: 'TK_THAN_SO_HOC',
  TK_CUNG_HOANG_DAO: 'TK_CUNG_HOANG_DAO',
  /** The customer's birthday, free of charge. */
  TK_MIEN_PHI: 'TK_MIEN_PHI',
} as const;
export type ProductType = keyof typeof ACCOUNT_TYPE;

/** How a birthday is read. */
export const THAN_SO_HOC = 1;
export const TU_VI = 2;
export const CUNG_HOANG_DAO = 3;

const TAB_OF: Partial<Record<string, number>> = { [TU_VI]: 0, [CUNG_HOANG_DAO]: 1, [THAN_SO_HOC]: 2 };
export const activeTabWithInterpretationType = (type?: number | string) => TAB_OF[String(type)] ?? 0;

export const MANAGEMENT_ACCOUNT_STATUS = { PENDING: 'PENDING', SUCCESS: 'SUCCESS', OVERDUE: 'OVERDUE' } as const;
export type ManagementStatus = keyof typeof MANAGEMENT_ACCOUNT_STATUS;

/** How a number is paid for. */
export const AccountSelectState = { NONE: 'NONE', QZB_ACCOUNT: 'QZB_ACCOUNT', QR_PAYMENT: 'QR_PAYMENT' } as const;
export type PayBy = keyof typeof AccountSelectState;

export const RESULT_TYPE = { Failure: 'Failure', Processing: 'Processing' } as const;

/** Refusals after which the customer only reads why. */
export const PAYMENT_ERROR_CODES: readonly string[] = ['AC-015', 'AC-016', 'AC-017', 'AC-018', 'AC-046', 'AC-047'];
/** Refusals of the customer and not of the number. */
export const CONDITION_ERROR_CODES: readonly string[] = [
  'AC-023',
  'AC-024',
  'AC-030',
  'AC-026',
  'AC-041',
  'AC-027',
  'AC-028',
  'AC-029',
];

/** Numbers always paid for from an account. */
export const FLEXI = 'FLEXI';
