import { Cache } from '#/core/api/cache';
import type { Body } from '#/core/api/types';
import { Config } from '#/core/config';
import { FirstLoginType } from '#/core/constants';
import { house } from '#/core/house';
import { forgetCustomer } from '#/core/signedOut';
import { slice } from '#/core/slice';
import { storeService } from '#/core/storage/storeService';
import type { Thunk } from '#/core/store';
import { type Language, Translator } from '#/core/translator';
import { Utils } from '#/core/utils';
import { walletKit } from '#/platform/walletKit';

export const SECURITY_TYPE = { OTP: 'SM', SOFT_TOKEN: 'SO', FP: 'FP', PIN: 'PIN', PW: 'PW' } as const;
export const LANGUAGE_CODE = { VI: 'vi', EN: 'en' } as const;
export const MAPPING_LANGUAGE_CODE = { vi: 'vi_VN', en: 'en_US' } as const;

type FloatButton = { meName: string; meStatus: string | boolean; [more: string]: unknown };

export type ApplicationState = {
  /** The introduction is still to be shown on this phone. */
  showIntro: boolean;
  showTooltip: boolean;
  /** A customer's sign-in stays on this phone. */
  isLogin: boolean;
  /** The session is locked: protected screens show the sign-in in their place. */
  isTimeout: boolean;
  /** The customer waits for a sign-in. The answer to one that they have left with the phone opens nothing any more. */
  isSigningIn: boolean;
  countNotification: number;
  language: Language;
  pushId: string | null;
  isUpdatePushId: boolean;
  isUpdateFireBaseId: boolean;
  fireBaseToken: string | null;
  showModalVA: boolean;
  showModalEVoucher: boolean;
  /** The server's key for fields that only it may read. */
  publicKey: string;
  campaign: string;
  backgroundImg: string | null;
  configFloatButton: FloatButton[];
  timeResponseConfigFloatButton: string;
  firstLogin: string | null;
  /** What is said at the next start when the app was closed before the bank had answered a payment. */
  unheard: string | null;
  backgroundV2: string | null;
};

const initial: ApplicationState = {
  showIntro: true,
  showTooltip: true,
  isLogin: false,
  isTimeout: false,
  isSigningIn: false,
  countNotification: 0,
  language: LANGUAGE_CODE.VI,
  pushId: null,
  isUpdatePushId: false,
  isUpdateFireBaseId: false,
  fireBaseToken: null,
  showModalVA: false,
  showModalEVoucher: false,
  publicKey: '',
  campaign: '',
  backgroundImg: null,
  configFloatButton: [],
  timeResponseConfigFloatButton: '',
  firstLogin: null,
  unheard: null,
  backgroundV2: null,
};

const pictureOf = (answer: unknown) => {
  const { fileUrl } = (answer ?? {}) as { fileUrl?: string };
  return fileUrl ? Config.API_URL + fileUrl : null;
};

export const application = slice(
  'application',
  initial,
  {
    introComplete: { type: 'INTRO_COMPLETED', takes: () => ({ showIntro: false }) },
    tooltipComplete: { type: 'TOOLTIP_COMPLETED', takes: () => ({ showTooltip: false }) },
    lock: { type: 'LOGOUT', takes: () => ({ isTimeout: true }) },
    leaveSignIn: { type: 'LEAVE_SIGN_IN', takes: () => ({ isSigningIn: false }) },
    forget: { type: 'REACTIVE' },
    setCountNotification: { type: 'SET_COUNT_NOTIFICATION', takes: () => ({ countNotification: 0 }) },
    showModalVA: { type: 'SHOWMODALVA', takes: 'showModalVA' },
    showModalEVoucher: { type: 'SHOWMODALEVOUCHER', takes: 'showModalEVoucher' },
    saveFirstLogin: {
      type: 'FIRST_LOGIN',
      takes: (_, { payload }) => ({
        firstLogin: payload as string,
        isLogin: String(payload) !== FirstLoginType.activeSms,
      }),
    },
    keepUnheard: { type: 'KEEP_UNHEARD', takes: 'unheard' },
    keepLanguage: { type: 'UPDATE_LANGUAGE', takes: 'language' },
    updatePushId: { type: 'UPDATE_PUSHID', takes: 'pushId' },
    countNotification: {
      type: 'COUNT_NOTIFICATION',
      request: 'countNotification',
      keeps: (_, { payload }) => ({ countNotification: (payload as { count: number } | null)?.count ?? 0 }),
    },
    updatePushIdServer: {
      type: 'UPDATE_PUSH_SERVER',
      request: 'commonUpdatePushId',
      keeps: (_, { meta }) => ({
        isUpdatePushId: true,
        isUpdateFireBaseId: true,
        fireBaseToken: ((meta?.body as Body | undefined)?.fireBaseToken as string | undefined) ?? null,
      }),
    },
    pushEvent: { type: 'PUSH_EVENT_ACCESS_TRADE', request: 'pushEvent' },
    getPublicKey: {
      type: 'GET_PUBLIC_KEY',
      request: 'getPublicKey',
      keeps: (_, { payload }) => ({ publicKey: (payload as { publicKey?: string } | null)?.publicKey || '' }),
    },
    getImageBackground: {
      type: 'GET_BACKGROUD_IMG',
      request: 'getImageBackground',
      keeps: (_, { payload }) => ({ backgroundImg: pictureOf(payload) }),
    },
    getImageBackgroundV2: {
      type: 'GET_BACKGROUND_V2',
      request: 'getImageBackgroundV2',
      keeps: (_, { payload }) => ({ backgroundV2: pictureOf(payload) }),
    },
    getConfigFloatButton: {
      type: 'GET_CONFIG_FLOAT_BUTTON',
      request: 'getConfigFloatButton',
      flags: { method: 'GET', usingEdge: true, hideError: true },
      keeps: (_, { payload }) => ({
        // The phone keeps it, and the home could not stand on anything but a list.
        configFloatButton: Array.isArray(payload) ? (payload as FloatButton[]).filter(Boolean) : [],
        timeResponseConfigFloatButton: Utils.currentDateToStringServerDate(),
      }),
    },
  },
  {
    'login/ACTIVE_COMPLETED': () => ({
      // A link leads newcomers past the introduction.
      showIntro: false,
      isTimeout: false,
      isLogin: false,
      isUpdatePushId: true,
      isUpdateFireBaseId: true,
    }),
    'login/AUTH_USER': () => ({ isSigningIn: true }),
    'login/AUTH_USER_COMPLETED': ({ isSigningIn, isTimeout }) => ({ isTimeout: isTimeout && !isSigningIn }),
    'notification/READ_COMPLETED': ({ countNotification }) => ({
      countNotification: Math.max(0, countNotification - 1),
    }),
    'user/SET_USER_INFO': () => ({
      isLogin: false,
      showIntro: false,
      showTooltip: false,
      isUpdatePushId: false,
      isUpdateFireBaseId: false,
    }),
    // The phone keeps its language, its push id and the public catalogues; the customer's own goes.
    'application/REACTIVE': () => ({
      showIntro: false,
      showTooltip: false,
      isLogin: false,
      isTimeout: false,
      isSigningIn: false,
      countNotification: 0,
      isUpdatePushId: false,
      isUpdateFireBaseId: false,
      fireBaseToken: null,
      showModalVA: false,
      showModalEVoucher: false,
      firstLogin: null,
      unheard: null,
    }),
  },
);

const { lock, forget, keepLanguage, ...operations } = application.operations;

export const appOperations = {
  ...operations,
  /** Locks the session; the customer stays known. */
  logout: () => {
    if (walletKit.phone().system === 'ios') house.wallet.resetApplePayService();
    Utils.hideLoading();
    void Cache.reset();
    return lock();
  },
  /** Full sign-out: nothing of the customer stays on the phone. */
  reactive: (): Thunk<Promise<void>> => async (dispatch) => {
    if (walletKit.phone().system === 'ios') house.wallet.handleApplePayOnReactiveApp();
    dispatch(forget());
    forgetCustomer();
    await storeService.clear();
    await Cache.reset();
  },
  resetDataAndLogout: (): Thunk<Promise<void>> => async (dispatch) => {
    storeService.setUserNameOrMobile('');
    await dispatch(appOperations.reactive());
  },
  updateLanguage:
    (language: Language): Thunk =>
    (dispatch) => {
      Translator.locale = language;
      dispatch(keepLanguage(language));
    },
};
