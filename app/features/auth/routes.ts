import type { Routes } from '#/core/routes';
import type { ResetStarted } from '#/flows/softToken/state';
import type { Again } from '#/flows/verification/useNewCode';
import type { AuthScreenParams } from './signInAgain';

/** The soft token's PIN has been typed. Without it these screens ask for it first. */
export type AfterPin = { isProven: true };

export type AuthRoutes = {
  /** A link that waits for the sign-in says which tab comes after it. */
  LoginScreen: { initScreen?: string; userName?: string } | undefined;
  LoginOTPScreen: { again: Again<object> };
  AuthScreen: AuthScreenParams | undefined;
  AuthByPin: AuthScreenParams | undefined;
  FirstChangePass: { isEkycNotSettingAuthen?: boolean; authVerificationId?: string } | undefined;
  ForgotScreen: undefined;
  ForgotOTPScreen: { again: Again<object> };
  AuthCommon: undefined;
  SoftTokenScreen: undefined;
  /** With `otherUuid` another phone holds the soft token: its PIN is asked for and not a code. */
  SoftTokenOTP: { tranId?: string; otherUuid?: string } | undefined;
  SoftTokenScanQr: AfterPin | undefined;
  SoftTokenTranId: AfterPin | undefined;
  SoftTokenGenOTP: Partial<AfterPin> & { tranId: string };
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
  // Codes are made on the phone, also on a locked one without a network. They are behind a PIN of their own.
  SoftTokenScreen: { load: () => import('./screens/SoftTokenScreen'), open: true },
  SoftTokenOTP: { load: () => import('./screens/SoftTokenOTP') },
  SoftTokenScanQr: { load: () => import('./screens/SoftTokenScanQr'), open: true },
  SoftTokenTranId: { load: () => import('./screens/SoftTokenTranId'), open: true },
  SoftTokenGenOTP: { load: () => import('./screens/SoftTokenGenOTP'), open: true },
  SoftTokenChangePin: { load: () => import('./screens/SoftTokenChangePin') },
  SoftTokenResetPinOTP: { load: () => import('./screens/SoftTokenResetPinOTP') },
  ResetPin: { load: () => import('./screens/ResetPin'), transparent: true },
};
