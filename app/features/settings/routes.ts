import type { Routes } from '#/core/routes';
import type { SettingScreenParams } from './screens/SettingScreen';
import type { SettingProof } from './state';

/** `paramsRoute`: the form that found a limit too low; the customer comes back to it. */
export type ChangeLimitParams = { paramsRoute?: string };

/** `proof` says how the bank wants this very change to be confirmed, which it knows as `transaction`. */
export type ChangePassOTPParams = {
  oldPassword: string;
  newPassword: string;
  transaction?: string;
  proof: SettingProof | null;
};

export type SettingsRoutes = {
  SettingScreen: SettingScreenParams;
  ChangeAccount: undefined;
  ChangeLimit: ChangeLimitParams | undefined;
  ChangePassScreen: undefined;
  ChangePassOTP: ChangePassOTPParams;
  ChangePinScreen: undefined;
  /** `type`: how transactions are confirmed from now on, by code or by soft token. */
  ChangeVerifyTransaction: { type: 'SM' | 'SO' };
  EkycInstructions: undefined;
  /** `callBack` runs once the call has been left, in whatever way. */
  EkycVideoCall: { url: string; title: string; callBack: () => void };
  EkycVideoCallResult: undefined;
  NewLimitPackage: undefined;
  SettingVerifyOTP: undefined;
  SetupPinScreen: undefined;
  SetupPinNew: undefined;
  SetupPinFirstLogin: undefined;
};

export const settingsRoutes: Routes<SettingsRoutes> = {
  SettingScreen: { load: () => import('./screens/SettingScreen'), open: true },
  ChangeAccount: { load: () => import('./screens/ChangeAccount') },
  ChangeLimit: { load: () => import('./screens/ChangeLimit') },
  ChangePassScreen: { load: () => import('./screens/ChangePassScreen') },
  ChangePassOTP: { load: () => import('./screens/ChangePassOTP') },
  ChangePinScreen: { load: () => import('./screens/ChangePinScreen') },
  ChangeVerifyTransaction: { load: () => import('./screens/ChangeVerifyTransaction') },
  EkycInstructions: { load: () => import('./screens/EkycInstructions') },
  EkycVideoCall: { load: () => import('./screens/EkycVideoCall') },
  EkycVideoCallResult: { load: () => import('./screens/EkycVideoCallResult') },
  NewLimitPackage: { load: () => import('./screens/NewLimitPackage') },
  SettingVerifyOTP: { load: () => import('./screens/SettingVerifyOTP') },
  SetupPinScreen: { load: () => import('./screens/SetupPinScreen'), first: true },
  SetupPinNew: { load: () => import('./screens/SetupPinNew'), first: true },
  SetupPinFirstLogin: { load: () => import('./screens/SetupPinFirstLogin'), first: true },
};
