/*
 * Defines the store slice behind the soft token: the requests that go to the bank and what stays
 * of their answers. An entry in the table names its request and says which field, or which
 * function, takes the answer, and in most cases where a failure goes. Screens and flows start
 * requests through `softTokenOperations`; a started PIN reset leaves its session in
 * `resetPinComplete`, which `showPinReset` hands to the screen for the code.
 */
import type { AnyAction, Body } from '#/core/api/types';
import { answer, slice } from '#/core/slice';
import { storeService } from '#/core/storage/storeService';

type Info = { data?: { status?: string; userId?: string }; peekData?: { action?: string }; message?: string };
type CodeSent = { tranId?: string; otherUuid?: string };
export type ResetStarted = { tokenTransaction?: string; sessionId?: string };
/** Tells only that an answer came: what it held is in the secure store, or nowhere. */
type Arrived = Record<string, never>;

export type SoftTokenState = {
  info: Info | null;
  loading: boolean;
  userId: string;
  otpComplete: CodeSent | null;
  otpError: unknown;
  activeComplete: Arrived | null;
  activeError: unknown;
  changePinComplete: Arrived | null;
  changePinError: unknown;
  resetPinComplete: ResetStarted | null;
  resetPinError: unknown;
  resetPinOTPComplete: Arrived | null;
  resetPinOTPError: unknown;
};

const initial: SoftTokenState = {
  info: null,
  loading: false,
  userId: '',
  otpComplete: null,
  otpError: null,
  activeComplete: null,
  activeError: null,
  changePinComplete: null,
  changePinError: null,
  resetPinComplete: null,
  resetPinError: null,
  resetPinOTPComplete: null,
  resetPinOTPError: null,
};

export const ACTIVE = 'ACTV';

/**
 * Builds on `initial` rather than on the present state, so fresh information also wipes the
 * outcomes and errors of earlier requests. A missing payload gives an empty `data` and a `userId`
 * of ''.
 */
const informed = (_: SoftTokenState, { payload }: AnyAction): SoftTokenState => {
  const { data: told, peekData, message } = (payload ?? {}) as Info & { data?: Body };
  // The PIN is split off here, so `info` is kept without it.
  const { pinCode: _pin, ...data } = told ?? {};
  return { ...initial, info: { data, peekData, message }, userId: (data.userId as string) ?? '' };
};

export const softtoken = slice('softtoken', initial, {
  getSoftTokenInfo: {
    type: 'GET_INFO',
    request: 'getSofTokenInfo',
    busy: 'loading',
    gives: answer<Info>(),
    keeps: informed,
  },
  sendOtpSoftToken: { type: 'SEND_OTP', request: 'sendOtpSoftToken', keeps: 'otpComplete', fails: 'otpError' },
  activeSoftToken: {
    type: 'ACTIVE',
    request: 'activeSoftToken',
    // From now on it is here, also for a phone that is without a network before the bank can say so.
    keeps: ({ info }) => ({
      activeComplete: {},
      info: info && { ...info, data: { ...info.data, status: ACTIVE } },
    }),
    fails: 'activeError',
  },
  changePin: {
    type: 'CHANGE_PIN',
    request: 'changePinSoftToken',
    keeps: () => ({ changePinComplete: {} }),
    fails: 'changePinError',
  },
  resetPin: {
    type: 'RESET_PIN',
    request: 'resetPinSoftToken',
    clears: ['resetPinComplete', 'resetPinError'],
    keeps: 'resetPinComplete',
    handsProofOn: true,
    fails: 'resetPinError',
  },
  resetPinOTP: {
    type: 'RESET_PIN_OTP',
    request: 'resetPinSoftTokenComplete',
    clears: ['resetPinOTPComplete', 'resetPinOTPError'],
    // A renewed PIN starts without failed tries: zeros make `isLocked` false as long as the
    // permitted count is above zero. The write is not awaited, so the state can change before the
    // locker is stored.
    keeps: () => {
      void storeService.setSoftTokenLocker({ count: 0, timeLock: 0 });
      return { resetPinOTPComplete: {} };
    },
    fails: 'resetPinOTPError',
  },
  reset: { type: 'RESET', clears: ['resetPinComplete', 'resetPinError', 'resetPinOTPComplete', 'resetPinOTPError'] },
});

export const softTokenOperations = softtoken.operations;
export { softTokenSelectors } from './engine';
