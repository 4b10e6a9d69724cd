import type { Routes } from '#/core/routes';
import type { ResetStarted } from '#/flows/softToken/state';
import type { AuthScreenParams } from './signInAgain';

export type AuthRoutes = {
  /** A link that waits for the sign-in says which tab comes after it. */
  LoginScreen: { initScreen?: string; userName?: string } | undefined;
  LoginOTPScreen: { initScreen?: string } | undefined;
  AuthScreen: AuthScreenParams | undefined;
  AuthByPin: AuthScreenParams | undefined;
  FirstChangePass: { isEkycNotSettingAuthen?: boolean; authVerificationId?: string } | undefined;
  ForgotScreen: undefined;
  ForgotOTPScreen: undefined;
  AuthCommon: undefined;
  SoftTokenScreen: undefined;
  /** With `otherUuid` another phone holds the soft token: its PIN is asked for and not a code. */
  SoftTokenOTP: { tranId?: string; otherUuid?: string } | undefined;
  SoftTokenScanQr: undefined;
  SoftTokenTranId: undefined;
  SoftTokenGenOTP: { tranId: string };
  /** `peekData` "none": the PIN is the bank's choice and changed for the first time. */
  SoftTokenChangePin: { peekData?: string } | undefined;
  SoftTokenResetPinOTP: ResetStarted | undefined;
  ResetPin: undefined;
};

export const authRoutes: Routes<AuthRoutes> = {
  LoginScreen: { load: () => import('./screens/LoginScreen'), open: true },
  LoginOTPScreen: { load: () => import('./screens/LoginOTPScreen'), open: true },
  AuthScreen: { load: () => import('./screens/AuthScreen'), open: true },
  AuthByPin: { load: () => import('./screens/AuthByPin'), open: true },
  FirstChangePass: { load: () => import('./screens/FirstChangePass'), first: true },
  ForgotScreen: { load: () => import('./screens/ForgotScreen'), open: true },
  ForgotOTPScreen: { load: () => import('./screens/ForgotOTPScreen'), open: true },
  AuthCommon: { load: () => import('./screens/AuthCommon'), open: true },
  SoftTokenScreen: { load: () => import('./screens/SoftTokenScreen') },
  SoftTokenOTP: { load: () => import('./screens/SoftTokenOTP') },
  SoftTokenScanQr: { load: () => import('./screens/SoftTokenScanQr') },
  SoftTokenTranId: { load: () => import('./screens/SoftTokenTranId') },
  SoftTokenGenOTP: { load: () => import('./screens/SoftTokenGenOTP') },
  SoftTokenChangePin: { load: () => import('./screens/SoftTokenChangePin') },
  SoftTokenResetPinOTP: { load: () => import('./screens/SoftTokenResetPinOTP') },
  ResetPin: { load: () => import('./screens/ResetPin'), transparent: true },
};
