import type { AnyAction, Body, Failure } from '#/core/api/types';
import { aesDecrypt, aesEncrypt, md5 } from '#/core/crypto';
import { answer, slice } from '#/core/slice';

/** What the bank asks for before a settings change: the way to prove it and what the proof is for. */
export type SettingProof = {
  sessionId?: string;
  securityType?: string;
  tokenTransaction?: string;
  qrString?: string;
};

/** A screen watches for a change, so every success is a record of its own. */
const done =
  <Field extends string>(field: Field) =>
  () =>
    ({ [field]: {} }) as { [Name in Field]: object };
const without = (payload: unknown) => payload === undefined || payload === null;
const answered = ({ payload }: AnyAction) => (payload ?? {}) as Body;

export type LimitRow = { displayName: string; limitDay: number; limitDealMax: number; [more: string]: unknown };
export type LimitModule = { displayName: string; limitDaySys: number; limitDealMaxSys: number };
/** A set of limits that the bank offers as one. */
export type LimitPackage = { name: string; groupLimitId?: number | string; limitModules?: LimitModule[] };
export type SettingAccount = {
  acctNo: string;
  alias?: string;
  accountInString?: string;
  acctName?: string;
  availableBalance?: number;
  currencyCode?: string;
  isMaster?: string;
};
/** A notice that the bank wants the customer to see on the home. */
export type HomeNotice = {
  title?: string;
  content?: string;
  shortContent?: string;
  htmlContent?: string;
  imageUrl?: string;
  notiType?: string;
  voucherCode?: string;
  createTime?: string | number;
  dataJson?: string;
  [more: string]: unknown;
};
export type HomeConfiguration = { homeItems?: readonly object[] | null; [more: string]: unknown };

export type SettingState = {
  securityList: unknown[];
  otpVerifyComplete: { tranId?: string } | null;
  otpVerifyError: Failure | null;
  activeVerifyComplete: object | null;
  activeVerifyError: Failure | null;
  limitDataComplete: LimitRow[];
  limitDataError: Failure | null;
  accountComplete: SettingAccount[];
  accountError: Failure | null;
  validLimitComplete: object | null;
  validLimitError: Failure | null;
  setLimitComplete: object | null;
  setLimitError: Failure | null;
  makeTransactionComplete: { message?: string } | null;
  makeTransactionError: Failure | null;
  sendOtpComplete: SettingProof | null;
  sendOtpError: Failure | null;
  changePassComplete: boolean | null;
  changePassError: Failure | null;
  setupPinComplete: boolean | null;
  setupPinError: Failure | null;
  loading: boolean;
  changeSecurity: boolean | null;
  changeSecurityError: Failure | null;
  /** A change of the SMS notices is under way. */
  loadingOffSms: boolean;
  isOpenSMS?: 'Y' | 'N';
  listUpgradeLimitTransaction: LimitPackage[] | null;
  currentLimitTransaction: LimitPackage | null;
  upgradeLimitTransactionError: boolean;
  validateTotalAmount: boolean;
  isEkyc?: boolean | null;
  linkVideoCall: string;
  linkVideoCallEror: unknown;
  overTime?: boolean;
  limitTransactionUpgraded: LimitPackage | null;
  showWarning: boolean | null;
  dataAdvance: HomeNotice | null;
  dataPopupT24: HomeNotice | null;
  dataPopupT24Error: Failure | null;
  dataDetail: Body | null;
  dataBanner: { bannerList?: object[] } | null;
  dataBannerError: Failure | null;
  dataConfig: HomeConfiguration | null;
  dataConfigError: Failure | null;
};

const initial: SettingState = {
  securityList: [],
  otpVerifyComplete: null,
  otpVerifyError: null,
  activeVerifyComplete: null,
  activeVerifyError: null,
  limitDataComplete: [],
  limitDataError: null,
  accountComplete: [],
  accountError: null,
  validLimitComplete: null,
  validLimitError: null,
  setLimitComplete: null,
  setLimitError: null,
  makeTransactionComplete: null,
  makeTransactionError: null,
  sendOtpComplete: null,
  sendOtpError: null,
  changePassComplete: null,
  changePassError: null,
  setupPinComplete: null,
  setupPinError: null,
  loading: false,
  changeSecurity: null,
  changeSecurityError: null,
  loadingOffSms: false,
  listUpgradeLimitTransaction: [],
  currentLimitTransaction: null,
  upgradeLimitTransactionError: false,
  validateTotalAmount: true,
  isEkyc: true,
  linkVideoCall: '',
  linkVideoCallEror: '',
  overTime: false,
  limitTransactionUpgraded: null,
  showWarning: null,
  dataAdvance: null,
  dataPopupT24: null,
  dataPopupT24Error: null,
  dataDetail: null,
  dataBanner: null,
  dataBannerError: null,
  dataConfig: null,
  dataConfigError: null,
};

const smsChange = (loadingOffSms: boolean) => () => ({ loadingOffSms });
const query = { method: 'GET', isParams: true } as const;
export const CHANNEL = { channelCode: 'MB' };
/** Which of the customer's accounts can stand for the others, or be shared. */
export const CURRENT_ACCOUNTS = { acctType: "'CA'", status: "'ACTV'", currencyCode: 'VND' };
const ofChannel = { usingEdge: true, body: CHANNEL } as const;

const settings = slice(
  'setting',
  initial,
  {
    querySecurityList: { type: 'GET_SEC_LIST', request: 'querySecurityList', keeps: 'securityList' },
    sendOtpVerify: {
      type: 'SEND_OTP_VERIFY',
      request: 'requestFingerTransaction',
      needs: 'tranId',
      clears: ['otpVerifyComplete'],
      keeps: 'otpVerifyComplete',
      fails: 'otpVerifyError',
    },
    activeFPVerify: {
      type: 'ACTIVE_FP_VERIFY',
      request: 'registerFingerTransaction',
      gives: answer<{ privateKey?: string }>(),
      // The answer is a key, which lies in the secure store alone.
      keeps: () => ({
        activeVerifyComplete: {},
        otpVerifyComplete: null,
        otpVerifyError: null,
      }),
      fails: (_, { payload }) => ({ activeVerifyError: payload as Failure, otpVerifyError: null }),
    },
    getLimitTransaction: {
      type: 'GET_LIMIT_TRANSACTION',
      request: 'getLimitTransaction',
      needs: '[]',
      flags: { body: CHANNEL },
      keeps: 'limitDataComplete',
      fails: 'limitDataError',
    },
    getAccounts: {
      type: 'GET_ACCOUNT',
      request: 'accountList',
      flags: { body: CURRENT_ACCOUNTS },
      keeps: 'accountComplete',
      fails: 'accountError',
    },
    setDefaultAccount: { type: 'SET_DEFAULT_ACCOUNT', request: 'setMasterAccount' },
    validLimitTransaction: {
      type: 'VALID_LIMIT_TRANSACTION',
      request: 'validateLimitTransaction',
      keeps: done('validLimitComplete'),
      fails: 'validLimitError',
    },
    setLimitTransaction: {
      type: 'SET_LIMIT_TRANSACTION',
      request: 'setLimitTransaction',
      keeps: done('setLimitComplete'),
      fails: 'setLimitError',
    },
    makeTransaction: {
      type: 'MAKE_TRANSACTION',
      request: 'makerTransaction',
      needs: 'message',
      keeps: 'makeTransactionComplete',
      fails: 'makeTransactionError',
    },
    sendOtpChangePass: {
      type: 'SEND_OTP',
      request: 'sendOTP',
      needs: 'securityType',
      keeps: 'sendOtpComplete',
      fails: 'sendOtpError',
    },
    changePass: {
      type: 'CHANGE_PASS',
      request: 'changePassword',
      clears: ['changePassComplete', 'changePassError'],
      keeps: () => ({ changePassComplete: true }),
      fails: 'changePassError',
    },
    getPrivateKeyFP: { type: 'ACTIVE_FP_LOGIN', request: 'getPrivateKeyFingerprint' },
    updatePrivateKeyFP: { type: 'UPDATE_FP_LOGIN', request: 'getPrivateKeyFingerprint' },
    setupPinCode: {
      type: 'SETUP_PIN',
      request: 'setPinCode',
      clears: ['setupPinComplete'],
      keeps: () => ({ setupPinComplete: true }),
      fails: 'setupPinError',
    },
    setupPinCodeForCard: {
      type: 'SETUP_PIN_CARD',
      request: 'setupPinCard',
      flags: { usingEdge: true },
      busy: 'loading',
      clears: ['setupPinComplete'],
      keeps: () => ({ setupPinComplete: true }),
      fails: 'setupPinError',
    },
    turnOnLoginFP: { type: 'TURN_ON_LOGIN_FP' },
    turnOffLoginFP: { type: 'TURN_OFF_LOGIN_FP' },
    turnOnLoginPin: { type: 'TURN_ON_LOGIN_PIN' },
    turnOffLoginPin: { type: 'TURN_OFF_LOGIN_PIN' },
    changeSecurityType: {
      type: 'CHANGE_SECURITY_TYPE',
      request: 'completeSecurityType',
      clears: [
        'changeSecurity',
        'changeSecurityError',
        'makeTransactionComplete',
        'makeTransactionError',
        'sendOtpComplete',
        'sendOtpError',
      ],
      keeps: () => ({ changeSecurity: true }),
      fails: 'changeSecurityError',
    },
    reset: { type: 'RESET' },
    getHighLimitTransaction: {
      type: 'GET_HIGH_LIMIT_TRANSACTION',
      request: 'getHighLimitTransaction',
      flags: ofChannel,
      clears: ['overTime'],
      busy: 'loading',
      // Whatever the answer names wins, an explicit nothing too.
      keeps: (_, action) => ({
        upgradeLimitTransactionError: false,
        validateTotalAmount: true,
        isEkyc: true,
        ...answered(action),
      }),
      fails: () => ({ upgradeLimitTransactionError: true }),
    },
    checkEkycVideoCall: {
      type: 'CHECK_EKYC_VIDEO_CALL',
      request: 'checkEkycVideoCall',
      flags: ofChannel,
      busy: 'loading',
      keeps: (_, action) => {
        const { isEkyc, currentLimitTransaction } = answered(action);
        return {
          isEkyc: isEkyc as boolean | undefined,
          limitTransactionUpgraded: (currentLimitTransaction ?? null) as LimitPackage | null,
        };
      },
    },
    getLinkVideoCall: {
      type: 'GET_LINK_VIDEO_CALL',
      request: 'getLinkVideoCall',
      flags: ofChannel,
      clears: ['linkVideoCall', 'linkVideoCallEror'],
      keeps: (_, action) => {
        const { link, overTime, isEkyc } = answered(action) as { link: string; overTime?: boolean; isEkyc?: boolean };
        return { linkVideoCall: link, overTime, linkVideoCallEror: isEkyc === false ? true : '' };
      },
      fails: (_, { payload }) => ({ linkVideoCall: '', linkVideoCallEror: payload, overTime: false }),
    },
    /** Forgets the video call's address. */
    getLinkVideoCallFail: { type: 'GET_LINK_VIDEO_CALL_FAILED' },
    getBanner: {
      type: 'GET_BANNER',
      request: 'getBannerHome',
      flags: query,
      clears: ['dataBanner', 'dataBannerError'],
      keeps: 'dataBanner',
      fails: 'dataBannerError',
    },
    getConfigHome: {
      type: 'GET_CONFIG_HOME',
      request: 'getConfigHome',
      flags: query,
      clears: ['dataConfig', 'dataConfigError'],
      keeps: 'dataConfig',
      fails: 'dataConfigError',
    },
  },
  {
    'user/CHANGE_NOTIFY_STATUS': smsChange(true),
    'user/CHANGE_NOTIFY_STATUS_CARD': smsChange(true),
    'user/CHANGE_NOTIFY_STATUS_COMPLETED': (_, { meta }) => ({
      isOpenSMS: (meta?.body as Body | undefined)?.isOn === true ? ('Y' as const) : ('N' as const),
      loadingOffSms: false,
    }),
    'user/CHANGE_NOTIFY_STATUS_FAILED': smsChange(false),
    'user/CHANGE_NOTIFY_STATUS_CARD_COMPLETED': smsChange(false),
    'user/CHANGE_NOTIFY_STATUS_CARD_FAILED': smsChange(false),
  },
);

/** The home's notices and the open notice of the inbox; they live in the same record under names of their own. */
const notices = slice('notification', initial, {
  getDataAdvance: {
    type: 'GET_DATA_ADVANCE',
    request: 'getNotificationAdvance',
    clears: ['dataAdvance', 'dataPopupT24', 'dataPopupT24Error'],
    keeps: (_, { payload }) => ({ dataAdvance: payload as HomeNotice | null, showWarning: without(payload) }),
  },
  getPopupT24: {
    type: 'GET_POPUP_T24',
    request: 'getPopupT24',
    flags: query,
    clears: ['dataPopupT24', 'dataAdvance', 'dataPopupT24Error'],
    keeps: (_, action) => {
      const { data } = answered(action) as { data?: HomeNotice | null };
      return { dataPopupT24: data ?? {}, showWarning: !data || !Object.keys(data).length };
    },
    fails: 'dataPopupT24Error',
  },
  resetDataAdvance: { type: 'GET_POPUP_T24_RESET', clears: ['dataPopupT24', 'dataAdvance', 'dataPopupT24Error'] },
  getDetail: { type: 'GET_DETAIL', request: 'getNotificationDetail', clears: ['dataDetail'], keeps: 'dataDetail' },
  resetDataDetail: { type: 'GET_DETAIL_RESET', clears: ['dataDetail'] },
});

export const setting = {
  initial,
  reducer: (state: SettingState | undefined, action: AnyAction) =>
    notices.reducer(settings.reducer(state, action), action),
  hears: [...settings.hears, ...notices.hears],
};

export const settingOperations = { ...settings.operations, ...notices.operations };
export const settingSelectors = { aesEncrypt, aesDecrypt, md5 };
