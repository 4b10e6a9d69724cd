import type { Failure } from '#/core/api/types';
import type { transTypeSms } from '#/core/constants';
import { slice } from '#/core/slice';
import type { SettingProof } from '../state';

export type SmsTransType = (typeof transTypeSms)[keyof typeof transTypeSms];

/** A package of the fee list: what is told, from which amount on, and its price a month and phone number. */
export type SmsFeeRecord = {
  pkgName: string;
  minAmount: number;
  transType: SmsTransType;
  transTypeName: string;
  fee: number;
  tax: number;
  totalFee: number;
};

/** The customer's registration; without one there are no phone numbers. */
export type SmsPackageInfo = {
  phones?: string[] | null;
  accountNumbers?: string[] | null;
  data?: {
    feeAccount?: string;
    minAmount?: number;
    transType?: SmsTransType;
    autoRenew?: number;
    smsRemain?: number;
    expireTime?: string | number;
  } | null;
  feeInfo?: { serviceCode?: string; fee?: number | string; vat?: number | string } | null;
};

export type SmsRegistrationRequest = {
  action: 'INSERT' | 'UPDATE' | 'CANCEL';
  minAmount?: number;
  autoRenew?: number | boolean;
  feeAccount?: string;
  transType?: SmsTransType | '';
  feeInfo: { totalFee: number; serviceCode?: string };
  phones: { phoneNo: string }[];
  accountNumberInfos: { accountNumber: string }[];
  oldPhones?: string[];
};

export type SmsState = {
  fees: { fees?: SmsFeeRecord[] | null } | null;
  feeErrors: Failure | null;
  registerSmsData: SettingProof | null;
  registerSmsError: Failure | null;
  compeletedSms: object | null;
  compeleError: Failure | null;
  inforSmsComplete: SmsPackageInfo | null;
  inforSmsError: Failure | null;
  /** A change has gone through: what the entry screen shows is old. */
  isReloadWhenFinish: boolean | null;
};

const initial: SmsState = {
  fees: null,
  feeErrors: null,
  registerSmsData: null,
  registerSmsError: null,
  compeletedSms: null,
  compeleError: null,
  inforSmsComplete: null,
  inforSmsError: null,
  isReloadWhenFinish: null,
};

const GET = { usingEdge: true, method: 'GET' } as const;
const POST = { usingEdge: true, method: 'POST' } as const;

export const sms = slice('sms', initial, {
  getFees: { type: 'GET_FEES', request: 'getFees', flags: GET, keeps: 'fees', fails: 'feeErrors' },
  getInfoSmsPackage: {
    type: 'GET_INFOR_SMS',
    request: 'getInfoSms',
    flags: GET,
    keeps: 'inforSmsComplete',
    fails: 'inforSmsError',
  },
  initiateSms: {
    type: 'INITIATE',
    request: 'initiateSms',
    needs: 'securityType',
    flags: POST,
    keeps: 'registerSmsData',
    fails: 'registerSmsError',
  },
  completeSms: {
    type: 'COMPLETE_SMS',
    request: 'completeSms',
    flags: POST,
    keeps: 'compeletedSms',
    fails: 'compeleError',
  },
  resetSms: { type: 'RESET_SMS', takes: () => initial },
  resetSmsRegister: {
    type: 'RESET_SMS_REGISTER',
    clears: ['registerSmsData', 'registerSmsError', 'compeletedSms', 'compeleError'],
  },
  reloadUIWhenFinish: { type: 'RELOAD_UI_WHEN_FINISH', takes: () => ({ isReloadWhenFinish: true }) },
});
export const smsOperations = sms.operations;
