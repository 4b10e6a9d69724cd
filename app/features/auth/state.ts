import type { AnyAction, ApiAction, Body, Failure } from '#/core/api/types';
import { RSA } from '#/core/crypto';
import { resourceHttp } from '#/core/house';
import { slice, withoutProofs } from '#/core/slice';
import type { BioKey } from '#/core/storage/bioKey';

type LoginAnswer = { tranId?: string; deviceID?: string; isPasswordStrong?: string; inforError?: string };
export type ActiveUserResponse = {
  userInfo?: { cif?: string; loginCount?: number; [more: string]: unknown };
  isPwdExpired?: boolean;
  activeCode?: string;
  isOpenSMS?: string;
  /** "ENABLED" or "DISABLED". */
  isFirstLoginEnabled?: string;
  firstLoginSteps?: unknown[] | null;
  /** The account was opened without choosing a password. */
  isEkycNotSettingAuthen?: boolean;
};
export type AuthUserResponse = { cif?: string; userName?: string; inforError?: string; [more: string]: unknown };

export type LoginState = LoginAnswer & {
  loading: boolean;
  loginError: Failure | null;
  authUser: boolean | null;
  authError: boolean | null;
  authErrorMsg: Failure | AuthUserResponse | null;
  /** The home has not reported this sign-in to analytics yet. */
  trackingAuthUser: boolean | null;
  /** The request of the last sign-in: `login`, `loginByPin` or `loginByBio`. */
  typeLogin: string | null;
  /** Not empty while the bank waits for the customer's consent to the use of personal data. */
  decreeConfirm: string;
  activeUser: ActiveUserResponse | null;
  activeUserError: Failure | null;
  verifyUser: boolean | null;
  verifyUserError: Failure | null;
  forgotUser: { sessionId?: string; tokenTransaction?: string } | null;
  forgotError: Failure | null;
  forgotUserOTP: boolean | null;
  forgotErrorOTP: Failure | null;
  checkForgotPass: boolean | null;
  checkForgotFailedData: Failure | null;
};

const initial: LoginState = {
  loading: false,
  tranId: '',
  isPasswordStrong: '',
  loginError: null,
  authUser: null,
  authError: null,
  authErrorMsg: null,
  trackingAuthUser: null,
  typeLogin: null,
  decreeConfirm: '',
  activeUser: null,
  activeUserError: null,
  verifyUser: null,
  verifyUserError: null,
  forgotUser: null,
  forgotError: null,
  forgotUserOTP: null,
  forgotErrorOTP: null,
  checkForgotPass: null,
  checkForgotFailedData: null,
};

const nothing = Object.fromEntries(Object.keys(initial).map((field) => [field, undefined])) as Partial<LoginState>;
const answered = ({ payload }: AnyAction) => (withoutProofs(payload) ?? {}) as AuthUserResponse;

export const login = slice('login', initial, {
  login: {
    type: 'LOGIN',
    request: 'sendSmsActive',
    busy: 'loading',
    keeps: (_, action) => ({ ...nothing, ...answered(action), loading: false }),
    fails: 'loginError',
  },
  active: {
    type: 'ACTIVE',
    request: 'activeService',
    needs: 'userInfo',
    keeps: 'activeUser',
    fails: 'activeUserError',
  },
  authUser: {
    type: 'AUTH_USER',
    request: 'login',
    clears: ['authUser', 'authError', 'authErrorMsg', 'trackingAuthUser'],
    keeps: (_, action) => {
      const answer = answered(action);
      if (answer.inforError) return { decreeConfirm: answer.inforError };
      return { ...nothing, ...answer, authUser: true, trackingAuthUser: true, typeLogin: action.meta?.id ?? null };
    },
    fails: (_, action) => ({
      authError: true,
      authErrorMsg: action.payload as Failure,
      typeLogin: action.meta?.id ?? null,
      decreeConfirm: answered(action).inforError,
    }),
  },
  verifyUser: {
    type: 'VERIFY_USER',
    request: 'login',
    clears: ['verifyUser', 'verifyUserError'],
    keeps: () => ({ verifyUser: true }),
    fails: 'verifyUserError',
  },
  forgot: { type: 'FORGOT', request: 'forgotPassOTP', keeps: 'forgotUser', handsProofOn: true, fails: 'forgotError' },
  sendOtpForgot: {
    type: 'FORGOT_OTP',
    request: 'forgotCompleteOTP',
    clears: ['forgotUserOTP', 'forgotErrorOTP'],
    keeps: () => ({ forgotUserOTP: true }),
    fails: 'forgotErrorOTP',
  },
  checkForgotPass: {
    type: 'CHECK_FORGOT_PASS',
    request: 'checkForgotPassOTP',
    keeps: () => ({ checkForgotPass: true }),
    fails: (_, { payload }) => ({ checkForgotPass: false, checkForgotFailedData: payload as Failure | null }),
  },
  reset: { type: 'RESET', clears: ['trackingAuthUser', 'typeLogin', 'authErrorMsg'] },
  resetDecreeConfirm: { type: 'RESET_DECREE_CONFIRM', clears: ['decreeConfirm'] },
});

const { authUser, ...operations } = login.operations;
const signInAgain = (request: 'login' | 'loginByPin' | 'loginByBio') => (body: Body) =>
  authUser({ ...body, prepaid: true }, resourceHttp[request]) as ApiAction<AuthUserResponse | null>;

export const loginOperations = {
  ...operations,
  login: operations.login as (body: Body) => ApiAction<LoginAnswer | null>,
  authUser: signInAgain('login'),
  authUserByPin: signInAgain('loginByPin'),
  /** Signs the time with the key that the phone's biometrics have opened; nothing when this phone holds no such key. */
  async authUserbyFP(body: Body, key?: BioKey) {
    if (!key?.privateKey) return undefined;
    const time = String(Date.now());
    const dataEncoded = await RSA.sign(time, key.privateKey);
    return signInAgain('loginByBio')({ ...body, userKey: key.userKey, dataEncoded, time });
  },
};
