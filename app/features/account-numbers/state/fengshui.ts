import { answer, listOf, slice, unanswered } from '#/core/slice';
import type { PaymentAccount } from '#/features/accounts/state/records';

/** Another number under which a payment account can be paid. */
export type VirtualAccountRecord = {
  /** "P" a feng-shui number, "N" a nickname, "M" a phone number. */
  vaType: string;
  vaNumber: string;
  /** "ACTIVE", or "INACTIVE" while it belongs to no account. */
  status: string;
  /** "Y" for the one that is shown in place of the account's own number. */
  isMaster: string;
};

/** What the bank has prepared, and how the customer is to confirm it. */
export type VaVerificationData = {
  securityType?: string;
  tokenTransaction?: string;
  sessionId?: string;
  qrString?: string;
  authVerificationId?: string;
  tranSn?: string;
  isFaceNotRegistered?: boolean;
  invalidAuthMethod?: boolean;
};

export type Completed = { data?: { completed?: boolean; verifies?: { type: string; status: string }[] } };

/** What is read in the stars for a feng-shui number: "1" by the lunar calendar, "2" by the sign of the zodiac. */
export type FengShuiVaInfo = {
  type: string;
  tongQuan?: string;
  soDep?: string;
  dacDiemTinhCach?: string;
  soMayMan?: string;
  dateOfBirth?: string;
  [more: string]: unknown;
};

/** What the bank reads out of a date of birth; the first four and the overview go by the lunar year. */
export type FengShuiSuggestionRecord = {
  namAmLich?: string;
  cungMenh?: string;
  nguHanh?: string;
  tongQuan?: string;
  daySoDepGoiY?: string;
  dacDiemTinhCach?: string;
  daySoGoiY?: string;
  soDep?: string;
  soMayMan?: string;
};

/** A free number; its price has the tax in it. */
export type FengShuiNumberRecord = {
  accountNumber: string;
  price: number;
  originalPrice?: number;
  taxAmount: number;
  feeCode?: string;
};

export type BirthPeriod = { display?: string; value?: string };

const initial = {
  listAcct: [] as PaymentAccount[],
  /** How many virtual accounts one payment account may have. */
  maxVALinkComplete: null as { maxAccountNumberLinked?: number } | null,
  /** 1 by the lunar calendar, 2 by the sign of the zodiac. */
  type: 1 as 1 | 2,
  dob: new Date(),
  congiap: {} as BirthPeriod,
  ...unanswered('maxVALinkError', 'getVAByAcctNoComplete', 'getVAByAcctNoError'),
  ...unanswered('accGetVAByAcctNoComplete', 'accGetVAByAcctNoError', 'updateNumberVAComplete', 'updateNumberVAError'),
  ...unanswered('completeUpdateNumberComplete', 'completeUpdateNumberError'),
  ...unanswered('completeCancelNumberComplete', 'completeCancelNumberError'),
  ...unanswered('prePayCompleted', 'prePayError', 'sendOTPOnlyCompleted', 'sendOTPOnlyError'),
  ...unanswered('payCompleted', 'payError', 'verifyTVeskComplete', 'verifyTVeskError'),
  ...unanswered('initializeTVeskComplete', 'initializeTVeskError', 'completeTVeskSuccess', 'completeTVeskError'),
  ...unanswered('validateTVeskAccountComplete', 'validateTVeskAccountError'),
};

const flags = { usingEdge: true, isParams: true } as const;

export const fengshui = slice('fengshui', initial, {
  getAccounts: {
    type: 'GET_ACCOUNT_LIST',
    request: 'accountList',
    keeps: (_, action) => ({ listAcct: listOf<PaymentAccount>(action) }),
  },

  getVAByAcctNo: {
    type: 'GET_VA_BY_ACCTNO',
    request: 'getVAByAcctNo',
    flags,
    keeps: 'getVAByAcctNoComplete',
    fails: 'getVAByAcctNoError',
    gives: answer<VirtualAccountRecord[]>(),
  },
  accountScreenGetVAByAcctNo: {
    type: 'ACC_GET_VA_BY_ACCTNO',
    request: 'getVAByAcctNo',
    flags,
    keeps: 'accGetVAByAcctNoComplete',
    fails: 'accGetVAByAcctNoError',
    gives: answer<VirtualAccountRecord[]>(),
  },
  getFengshuiInfoByVA: { type: 'GET_FENGSHUI_INFO', request: 'getFengshuiInfoByVA', flags },
  setDefaultVA: { type: 'SET_DEFAULT_VA', request: 'setDefaultVA', flags },
  getMaxVALink: {
    type: 't-vesk/GET_MAX_VA_LINK',
    request: 'getMaxVALink',
    flags,
    keeps: 'maxVALinkComplete',
    fails: 'maxVALinkError',
  },

  // A number that was taken off its account can be put on one again.
  updateNumberIdentify: {
    type: 'UPDATE_NUMBER_VA',
    request: 'updateNumberIdentify',
    flags,
    needs: 'tokenTransaction',
    keeps: 'updateNumberVAComplete',
    fails: 'updateNumberVAError',
    gives: answer<VaVerificationData>(),
  },
  resetUpdateNumberVA: { type: 'UPDATE_NUMBER_VA_RESET', clears: ['updateNumberVAComplete', 'updateNumberVAError'] },
  completeUpdateNumberIdentify: {
    type: 'COMPLETE_UPDATE_NUMBER',
    request: 'completeUpdateNumberIdentify',
    flags,
    keeps: 'completeUpdateNumberComplete',
    fails: 'completeUpdateNumberError',
    gives: answer<object>(),
  },
  completeCancelNumberIdentify: {
    type: 'COMPLETE_CANCEL_NUMBER',
    request: 'completeUnLinkNumberIdentify',
    flags,
    keeps: 'completeCancelNumberComplete',
    fails: 'completeCancelNumberError',
    gives: answer<object>(),
  },

  // A number that means something to the customer.
  suggestion: { type: 'SUGGESTION', request: 'fengshuiSuggestion', flags },
  findByKeyComment: { type: 'FIND_BY_KEY', request: 'fengshuiFindByKeyComment', flags },
  findByKey: { type: 'FIND_BY_KEY', request: 'fengshuiFindByKey', flags },
  validateVA: { type: 'VALIDATE_VA', request: 'fengshuiValidateVA', flags },
  prePay: {
    type: 'PRE_PAY',
    request: 'fengshuiPrePay',
    flags,
    needs: 'tokenTransaction',
    keeps: 'prePayCompleted',
    fails: 'prePayError',
    gives: answer<VaVerificationData>(),
  },
  sendOTP: {
    type: 'SEND_OTP',
    request: 'fengshuiSendOTP',
    flags,
    keeps: 'sendOTPOnlyCompleted',
    fails: 'sendOTPOnlyError',
    gives: answer<{ data?: VaVerificationData }>(),
  },
  pay: {
    type: 'PAY',
    request: 'fengshuiPay',
    flags,
    keeps: 'payCompleted',
    fails: 'payError',
    gives: answer<Completed>(),
  },
  congiap: { type: 'SELECT_CONGIAP', takes: 'congiap' },
  selectType: { type: 'SELECT_TYPE', takes: 'type' },
  selectDoB: { type: 'SELECT_DATE', takes: 'dob' },

  // A nickname in a number's place.
  validateTVesk: {
    type: 't-vesk/VALIDATE_TVESK',
    request: 'validateVaTVesk',
    flags,
    needs: 'accountNumber',
    keeps: 'verifyTVeskComplete',
    fails: 'verifyTVeskError',
    gives: answer<{ accountNumber?: string; price?: number }>(),
  },
  initializeTVesk: {
    type: 't-vesk/INITIALIZE_TVESK',
    request: 'initializeTVesk',
    flags,
    needs: 'tokenTransaction',
    keeps: 'initializeTVeskComplete',
    fails: 'initializeTVeskError',
    gives: answer<VaVerificationData>(),
  },
  completeTVesk: {
    type: 't-vesk/COMPLETE_TVESK',
    request: 'completeTVesk',
    flags,
    keeps: 'completeTVeskSuccess',
    fails: 'completeTVeskError',
    gives: answer<Completed>(),
  },

  resetGetVA: {
    type: 'reset/GETVA',
    clears: [
      ...([
        'getVAByAcctNoComplete',
        'getVAByAcctNoError',
        'accGetVAByAcctNoComplete',
        'accGetVAByAcctNoError',
      ] as const),
      ...(['maxVALinkComplete', 'prePayCompleted', 'prePayError', 'sendOTPOnlyCompleted', 'sendOTPOnlyError'] as const),
      ...(['payCompleted', 'payError'] as const),
    ],
  },
  reset: { type: 'reset/FENGSHUI', takes: () => initial },
});

export const fengshuiOperations = {
  ...fengshui.operations,
  /** The accounts that can have a virtual one: active, current, in dong. */
  getAcountList: () => fengshui.operations.getAccounts({ acctType: "'CA'", status: "'ACTV'", currencyCode: 'VND' }),
};
