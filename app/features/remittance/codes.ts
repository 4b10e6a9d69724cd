/** What the app and the bank's service for transfers abroad call things. All of it travels as it is written here. */

/** Why money goes abroad. A purpose code adds ".01" or ".02", and ".001" or ".002" where its papers differ. */
export const TTR_CATEGORY_CODE = { TUITION: 'CTO1', SUBSISTENCE: 'CTO2', ALLOWANCE: 'CTO3' } as const;

/** The kinds of application: an order, a file with its papers, a request to trace an order. */
export const BUSINESS = {
  TRANSFER_TYPE: 'CT_TD_RB_OL',
  CREATE_DOC: 'CT_TD_RB_OL_HMHS',
  CHECKING_TYPE: 'CT_TS_RB_OL',
  BUSINESS_TYPE: 'INT_PAY_CL',
  REQUEST_CODE: 'INT_PAY_CL_0000',
} as const;

/** Who receives the living costs. */
export const SUBSISTENCE = { IS_STUDENT: 1, IS_SPONSOR: 2 } as const;
/** How long the relative stays abroad, and for a long stay who receives the allowance. */
export const ALLOWANCE = { BELOW_12: 1, ABOVE_12_VN: 2, ABOVE_12_OTHER: 3 } as const;

/** The tabs of the list of files. */
export const STATUS_MANAGE = { APPROVED: 2, NEED_SUPPLEMENT: 3, PROCESSING: 4, EXPIRED: 5 } as const;
export type FileTab = (typeof STATUS_MANAGE)[keyof typeof STATUS_MANAGE];

export const STATUS_DOC = { VALIDATE: 1, INVALIDATE: 2, NEED_SUPPLEMENT: 3, PROCESSING: 4, EXPIRED: 5 } as const;

/** Who pays the charges: the remitter, both, the beneficiary. */
export const EXCHANGED_FEE = { OUR: 'OUR', SHA: 'SHA', BEN: 'BEN' } as const;
export type FeeType = keyof typeof EXCHANGED_FEE;

export const REASON_ORDER = { CHECK_ORDER: 1, CHANGE_INFO: 2, OTHER: 3 } as const;
export const CHECKING_CODE = { CHANGE_ORDER_INFO: 'TS001', CHECKING_STATUS: 'TS002', OTHER: 'TS003' } as const;

export const TTR_CHECKING_STATUS = {
  PROCESSING1: 'TTHS001',
  CLOSED: 'TTHS002',
  NEED_RESPONSE: 'TTHS003',
  PROCESSING2: 'TTHS004',
  PROCESSING3: 'TTHS005',
  COMPLETE: 'TTHS007',
} as const;

/** What the desks of the back office call a file's state. */
export const STATUS_DOC_MAPPING = {
  NEWT1: 'NEWT1',
  NEWT2: 'NEWT2',
  NEWT3: 'NEWT3',
  PEND11: 'TTHS004',
  PEND12: 'TTHS004',
  PEND21: 'TTHS005',
  PEND22: 'TTHS005',
  PEND31: 'TTHS009',
  PEND32: 'TTHS009',
  REJC: 'TTHS003',
  EXPR: 'TTHS010',
  ACEP: 'TTHS007',
  AMEND: 'TTHS003',
  AML: 'AML',
} as const;

/** What a search of applications is for. */
export const STATUS_APPLICATION_MAPPING = {
  APPLICATION_APPROVE: 'APPLICATION_APPROVE',
  APPLICATION_UPDATE: 'APPLICATION_UPDATE',
  APPLICATION_PROCESS: 'APPLICATION_PROCESS',
  APPLICATION_EXPIRE: 'APPLICATION_EXPIRE',
  APPLICATION_ACTIVE: 'APPLICATION_ACTIVE',
  APPLICATION_REMITTANCE: 'APPLICATION_REMITTANCE',
  APPLICATION_INVEST: 'APPLICATION_INVEST',
} as const;
export type ApplicationSearch = keyof typeof STATUS_APPLICATION_MAPPING;

export const TRANSFER_STATUS = { SUCCESS: 'SUCCESS', ERROR: 'ERROR', PROCESSING: 'PROCESSING' } as const;

export const TTR_NOTIFICATION = {
  msgCode: 'BPM_CTQT_RB',
  CTQT_MBA_APPLICATION_CREATED: 'CTQT_MBA_LIMIT_APPLICATION_CREATED',
  CTQT_MBA_APPLICATION_APPROVED: 'CTQT_MBA_LIMIT_APPLICATION_APPROVED',
  CTQT_MBA_APPLICATION_RETURN: 'CTQT_MBA_LIMIT_APPLICATION_RETURNED',
  CTQT_MBA_REPLY_INVEST: 'CTQT_MBA_INVEST_APPLICATION_RETURNED',
  CTQT_MBA_REMITTANCE_SUCCESS: 'CTQT_MBA_REMITTANCE_SENT',
} as const;

/** Parts of a file that the bank wants corrected. */
export const ERROR_CODE = {
  REMITTERS: 'NLOL01',
  INTERMEDIARY_BANK: 'NLOL02',
  BENEFITS_BANK: 'NLOL03',
  BENEFITS_ACCOUNT: 'NLOL04',
  MONEY_AMOUNT: 'NLOL05',
  TRANSFER_CONTENT: 'NLOL06',
} as const;
export type ErrorCode = (typeof ERROR_CODE)[keyof typeof ERROR_CODE];

/** Keys in the phone's storage. */
export const INTRODUCE = { TTR_INTRODUCE: 'TTR_INTRODUCE', SHOW_NEW: 'SHOW_NEW' } as const;

/** Banks of these countries are reached by a BSB or transit code too, in their own currency. */
const CODED: Partial<Record<string, string>> = { AUD: 'AU', CAD: 'CA' };

/** Whether an account there can only be found with a BSB or transit code. */
export const wantsTransitCode = (
  currency?: string | null,
  bank?: { bicCode?: string; countryCode?: string } | null,
) => {
  const country = CODED[currency ?? ''];
  return !!country && !!bank && (bank.countryCode === country || bank.bicCode?.slice(4, 6) === country);
};
