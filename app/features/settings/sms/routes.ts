import type { Routes } from '#/core/routes';
import type { PaymentAccount } from '#/features/accounts/state/records';
import type { SettingProof } from '../state';
import type { SmsPackageInfo, SmsRegistrationRequest } from './state';
import type { SmsUpdate } from './update';

export type SmsFlow = 'register' | 'update' | 'cancel';
/** Title and button of the result, and the change that it reports. */
export type SmsResultParams = { flowSms: SmsFlow; msg: string; textBtn: string; dataSms: SmsRegistrationRequest };

export type SmsRoutes = {
  RegisterAccountSms: undefined;
  RegisterAccountSmsStep2: { feeAccount: string; arPhone: { phoneNo: string }[]; accountData: PaymentAccount[] };
  ConfirmSmsPackage: { bodyRequest: SmsRegistrationRequest };
  UpdateSmsPackage: { account: PaymentAccount[]; inforSmsComplete: SmsPackageInfo };
  ConfirmUpdatingSmsService: { dataBody: SmsUpdate };
  VerifySmsService: SmsResultParams & { proof: SettingProof | null };
  RegisterSmsServiceSuccess: SmsResultParams;
  /** `reason`: what the bank said. */
  FailedSms: Pick<SmsResultParams, 'flowSms' | 'msg' | 'textBtn'> & { reason?: string };
};

export const smsRoutes: Routes<SmsRoutes> = {
  RegisterAccountSms: { load: () => import('./screens/RegisterAccountSms') },
  RegisterAccountSmsStep2: { load: () => import('./screens/RegisterAccountSmsStep2') },
  ConfirmSmsPackage: { load: () => import('./screens/ConfirmSmsPackage') },
  UpdateSmsPackage: { load: () => import('./screens/UpdateSmsPackage') },
  ConfirmUpdatingSmsService: { load: () => import('./screens/ConfirmUpdatingSmsService') },
  VerifySmsService: { load: () => import('./screens/VerifySmsService') },
  RegisterSmsServiceSuccess: { load: () => import('./screens/RegisterSmsServiceSuccess') },
  FailedSms: { load: () => import('./screens/FailedSms') },
};
