import type { Failure } from '#/core/api/types';
import { slice } from '#/core/slice';
import type { PaymentAccount } from '#/features/accounts/state/records';

/** What somebody registers with. */
export type StaffIdentity = { certNo: string; employeeId: string };

/** What the bank has found for a registration, to be looked over before it is confirmed. */
export type StaffRecord = {
  employeeId?: string;
  certNo?: string;
  phoneNumber?: string;
  birthDay?: string;
  actNo?: string;
};

export type StaffTransferAnswer = { data?: object; [more: string]: unknown };

export type EmployeeState = {
  isInfoComplete: boolean;
  /** The staff registration; none for a customer who has not registered. */
  info?: object | null;
  inforError?: Failure | null;
  /** The accounts that a staff transfer can go to. */
  rolloutAcc?: PaymentAccount[];
  otpComplete?: { tranId?: string; info?: StaffRecord } | null;
  otpError?: Failure | null;
  activeComplete?: object | null;
  activeError?: Failure | null;
  /** Nothing while it is not known. */
  balance?: number | string | null;
  isLoadBalance?: boolean;
  transferComplete?: StaffTransferAnswer | null;
  transferError?: Failure | null;
};

const initial: EmployeeState = { isInfoComplete: false };

/** All of it belongs to one registration. */
const forgotten: Omit<EmployeeState, 'isInfoComplete'> = {
  info: undefined,
  inforError: undefined,
  rolloutAcc: undefined,
  otpComplete: undefined,
  otpError: undefined,
  activeComplete: undefined,
  activeError: undefined,
  balance: undefined,
  isLoadBalance: undefined,
  transferComplete: undefined,
  transferError: undefined,
};

const ended = () => ({ isInfoComplete: true });

export const employee = slice(
  'employee',
  initial,
  {
    getInfo: {
      type: 'GET_INFO',
      request: 'employeeGetInfo',
      takes: () => ({ ...forgotten, isInfoComplete: false }),
      keeps: 'info',
      fails: 'inforError',
    },
    sendOtp: { type: 'SEND_OTP', request: 'employeeRegister', keeps: 'otpComplete', fails: 'otpError' },
    completeRegister: {
      type: 'ACTIVE',
      request: 'employeeCompleteRegister',
      keeps: 'activeComplete',
      fails: 'activeError',
    },
    getBalance: { type: 'GET_BALANCE', request: 'employeeGetBalance', busy: 'isLoadBalance', keeps: 'balance' },
    transfer: {
      type: 'TRANSFER',
      request: 'employeeTransfer',
      // The result screen tells why.
      flags: { hideError: true },
      keeps: 'transferComplete',
      fails: 'transferError',
    },
    deregister: {
      type: 'DEREGISTER',
      request: 'employeeDeregister',
      takes: () => ({ isInfoComplete: false }),
      keeps: () => forgotten,
    },
    getAccounts: { type: 'GET_ACC', request: 'accountList', keeps: 'rolloutAcc' },
  },
  {
    'employee/GET_INFO_COMPLETED': ended,
    'employee/GET_INFO_FAILED': ended,
    'employee/DEREGISTER_COMPLETED': ended,
    'employee/DEREGISTER_FAILED': ended,
  },
);

const NONE: PaymentAccount[] = [];
export const rolloutAccounts = (state: { employee: EmployeeState }) => state.employee.rolloutAcc ?? NONE;

const { getAccounts, getInfo, transfer, ...operations } = employee.operations;

export const employeeOperations = {
  ...operations,
  sendOtp: (who: StaffIdentity) => operations.sendOtp(who),
  getInfo: () => getInfo({ newMB: true }),
  transfer: (body: { amount: string; toBenefitAcc: string }) => transfer({ ...body, newMB: true }),
  /** Current and savings accounts in dong. */
  getRolloutAcc: () => getAccounts({ acctType: "'CA','SA'", currencyCode: 'VND' }),
};
