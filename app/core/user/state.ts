import type { AnyAction, Body } from '#/core/api/types';
import { slice } from '#/core/slice';

type Picture = { uri: string };

/** The customer as the app knows it; beside the named fields it takes over every field of the bank's record. */
export type UserState = {
  userName: string;
  /** How transactions are confirmed: "SM", "SO" or "FP". */
  securityTypeMB: string;
  /** How the customer signs in again: "PW", "PIN" or "FP". */
  loginSecurityType: string;
  isOpenSMS: string;
  localProfilePicture: Picture | null;
  profilePicture?: string;
  isSMS: boolean;
  isSMSCard: boolean;
  isVisbleSMSCard: boolean;
  listEventCodeComplete: Body | null;
  listEventCodeError: unknown;
  userNameMobile: string;
  inforError: string;
  certCode: string;
  cifNo: string;
  mobile: string;
  getInfoSuccess: boolean;
  onBoardingCollectionStatus: string;
  dataPerson: Body | null;
  cif?: string;
  fullName: string;
  /** The name on the customer's accounts. */
  cifAcctName?: string;
  address?: string;
  email?: string;
  brandCode?: string;
  activeCode?: string;
  /** The bank's time at the last sign-in. */
  timeCreateToken?: number | string;
  isPwdExpired?: string;
  menu?: { listSubMenu?: { moduleId: number; [more: string]: unknown }[] }[];
  tokenNo?: null;
};

const initial: UserState = {
  userName: '',
  fullName: '',
  securityTypeMB: 'SM',
  loginSecurityType: 'PW',
  isOpenSMS: 'Y',
  localProfilePicture: null,
  isSMS: false,
  isSMSCard: false,
  isVisbleSMSCard: false,
  listEventCodeComplete: null,
  listEventCodeError: null,
  userNameMobile: '',
  inforError: '',
  certCode: '',
  cifNo: '',
  mobile: '',
  getInfoSuccess: false,
  onBoardingCollectionStatus: '',
  dataPerson: null,
};

/** The session token never stays in this slice: it is written to plain storage. */
const merged = (record: unknown): Partial<UserState> => ({ ...(record as Partial<UserState>), tokenNo: null });
const answer = (action: AnyAction) => (action.payload ?? {}) as Body;
const sent = (action: AnyAction) => (action.meta?.body ?? {}) as Body;
const signsInBy = (loginSecurityType: string) => () => ({ loginSecurityType });

export const user = slice(
  'user',
  initial,
  {
    addUser: { type: 'ADD' },
    removeUser: { type: 'REMOVE' },
    setUserInfo: { type: 'SET_USER_INFO', takes: (_, { payload }) => merged(payload) },
    restoreActiveCode: { type: 'RESTORE_ACTIVE_CODE', takes: 'activeCode' },
    updateLocalAvatar: { type: 'UPDATE_LOCAL_AVATAR', takes: 'localProfilePicture' },
    getInfoUser: {
      type: 'GET_INFO',
      request: 'getCustomerInfo',
      keeps: ({ userNameMobile }, action) => ({
        ...merged(action.payload),
        userNameMobile: (answer(action).userName as string | undefined) ?? userNameMobile,
        getInfoSuccess: true,
      }),
    },
    getNewInfoUser: {
      type: 'GET_NEW_CUSTOMER_INFORMATION',
      request: 'newCustomerInformation',
      flags: { usingEdge: true, method: 'GET' },
      keeps: 'dataPerson',
    },
    updateUser: { type: 'UPDATE_INFO', request: 'setCustomerInfo' },
    changeNotifyStatus: {
      type: 'CHANGE_NOTIFY_STATUS',
      request: 'changeNotficationStatus',
      keeps: (_, action) => {
        const isOn = sent(action).isOn as boolean;
        return { isOpenSMS: isOn === true ? 'Y' : 'N', isSMS: isOn };
      },
    },
    changeNotifyStatusCard: {
      type: 'CHANGE_NOTIFY_STATUS_CARD',
      request: 'changeNotficationCardStatus',
      keeps: (_, action) => ({ isSMSCard: sent(action).status === 'Y' }),
    },
    updateAvatar: {
      type: 'UPDATE_AVATAR',
      request: 'uploadProfilePicture',
      keeps: (_, action) => ({ profilePicture: answer(action).message as string, localProfilePicture: null }),
      fails: () => ({ localProfilePicture: null }),
    },
    getInfoSms: {
      type: 'GET_INFO_SMS',
      request: 'inquerySMSStatus',
      keeps: (_, action) => ({ isSMS: answer(action).isSMS as boolean }),
    },
    getStatusSmsCard: {
      type: 'GET_STATUS_SMS_CARD',
      request: 'getStatusSMSCreditCard',
      keeps: (_, action) => {
        const { result, msgDescription } = answer(action) as Record<string, string | undefined>;
        return { isSMSCard: result === 'Y', isVisbleSMSCard: msgDescription?.toUpperCase() === 'OFF' };
      },
      fails: () => ({ isVisbleSMSCard: true }),
    },
    getEventCode: {
      type: 'GET_EVENT_CODE',
      request: 'getEventCode',
      clears: ['listEventCodeComplete', 'listEventCodeError'],
      keeps: 'listEventCodeComplete',
      fails: 'listEventCodeError',
    },
    registerDeviceToken: {
      type: 'REGISTER_DEVICE_TOKEN',
      request: 'registerDeviceToken',
      flags: { needAuthen: false, usingEdge: true },
    },
  },
  {
    'login/ACTIVE_COMPLETED': (_, action) => {
      const { userInfo, isPwdExpired, activeCode, isOpenSMS } = answer(action) as Record<string, string>;
      return { ...merged(userInfo), isPwdExpired, activeCode, isOpenSMS };
    },
    'login/LOGIN_COMPLETED': (_, action) => ({ inforError: answer(action).inforError as string }),
    'login/AUTH_USER_COMPLETED': (_, action) => merged(action.payload),
    'softtoken/ACTIVE_COMPLETED': () => ({ securityTypeMB: 'SO' }),
    'setting/ACTIVE_FP_VERIFY_COMPLETED': () => ({ securityTypeMB: 'FP' }),
    'setting/CHANGE_SECURITY_TYPE_COMPLETED': (_, action) => ({ securityTypeMB: sent(action).securityType as string }),
    'setting/ACTIVE_FP_LOGIN_COMPLETED': signsInBy('FP'),
    'setting/TURN_ON_LOGIN_FP': signsInBy('FP'),
    'setting/SETUP_PIN_COMPLETED': signsInBy('PIN'),
    'setting/TURN_ON_LOGIN_PIN': signsInBy('PIN'),
    'setting/TURN_OFF_LOGIN_FP': signsInBy('PW'),
    'setting/TURN_OFF_LOGIN_PIN': signsInBy('PW'),
  },
);

export const userOperations = { ...user.operations, resetState: () => ({ type: 'application/REACTIVE' }) };
