import type { AppsflyerEvent } from '#/analytics/AppsflyerEventName';
import type { LOG_TYPE } from '#/analytics/vocabularies';
import { Config } from '#/core/config';
import { eventBus } from '#/core/eventBus';
import { getScreenName, navigationRef, pop, popToPop, push, resetTo } from '#/core/navigation';
import { getState } from '#/core/store';
import { showPinReset } from '../softToken/resetPin';
import {
  AuthTransactionService,
  type AuthVerifyStep,
  type FaceKitAccess,
  type ServiceAnswer,
  type ServiceOptions,
} from './client';
import { REJECT_CODE, RESOLVE_CODE, type RejectCode, type ResolveCode } from './codes';

export type Fulfilled = { code: ResolveCode };
export type Rejected = { code: RejectCode; noPop?: boolean /** Why, in words for the customer. */; message?: string };

type Callbacks = {
  callbackSuccess?: (end: Fulfilled) => void;
  callbackError?: (end: Rejected) => void;
  callbackErrorCode?: Partial<Record<RejectCode, (end: Rejected) => void>>;
};

export type StepConfig = {
  SMS?: object;
  SOFT_TOKEN?: { callbackNotSetupSoftToken?: () => void };
  FINGERPRINT?: object;
  /** By which service and under which names analytics hears of this flow's face check. */
  FACE_AUTHEN?: {
    type?: LOG_TYPE;
    logEventName?: Partial<Record<'face_authen_tap_button_start' | 'face_check_error', AppsflyerEvent>>;
  };
};

export type AuthVerificationOpenConfig = {
  authVerificationId?: string | null;
  config?: Callbacks;
  stepConfig?: StepConfig;
  isBackHome?: boolean;
  hideBackHome?: boolean;
  options?: ServiceOptions;
  /** The customer was led to settings or the soft token; no other callback runs and the promise stays open. */
  onElsewhere?: () => void;
};

/** Ends that lead the customer elsewhere: nobody waits for them any more. */
const ELSEWHERE: Partial<Record<RejectCode, () => void>> = {
  NOT_FACE_AUTH: () => {
    popToPop();
    push('OnboardingUpdateInfo2345');
  },
  RESET_PIN_SOFT: showPinReset,
  GO_TO_SOFT_TOKEN: () => {
    popToPop();
    push('SoftTokenScreen');
  },
  GO_TO_SETTINGS: () => resetTo('SettingScreen'),
  ISSUES_SECURITY: () => resetTo('SettingScreen'),
};

/** Verifications whose steps the customer has seen. */
const begun = new Set<string>();

/** Changes when the customer goes to another screen, and when the session locks. */
const whereabouts = () => {
  const screen = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : '';
  return `${screen} ${getState().application.isTimeout}`;
};

/**
 * One verification from `open` to its end. It ends once: whatever comes later, or belongs to a flow that a newer one has
 * replaced, is dropped, so that a verification that was left can never pay and never passes for another one.
 */
export class VerificationFlow {
  verifies: AuthVerifyStep[] = [];
  /** What a step that is shown again need not ask for twice. */
  cache: { smsSent?: boolean; challenge?: string; faceKit?: FaceKitAccess } = {};
  private checkComplete = false;
  private readonly openedAt = whereabouts();

  constructor(
    readonly given: AuthVerificationOpenConfig,
    private readonly fulfil: (end: Fulfilled) => void,
    private readonly reject: (end: Rejected) => void,
  ) {}

  get authVerificationId() {
    return this.given.authVerificationId ?? '';
  }
  get options() {
    return this.given.options ?? {};
  }
  get isOver() {
    return this.checkComplete || AuthVerification.flow !== this;
  }

  async load() {
    if (!this.authVerificationId)
      return this.notStarted(() => this.reject({ code: REJECT_CODE.authVerificationId_NULL }));
    let message: string | undefined;
    const steps = await AuthTransactionService.getAuthTypeList(this.authVerificationId, this.options).then(
      (answer) => (Number(answer?.status) === 200 && answer?.data?.verifies) || null,
      (failure?: ServiceAnswer) => {
        message = failure?.message;
      },
    );
    if (this.isOver) return;
    if (steps === undefined) return this.doReject2({ code: REJECT_CODE.SERVICE_GET_VERIFIES_ERROR, message });
    // The bank lists what is still open: the last proof may have reached it although the customer had left its step.
    const isProved = steps?.length === 0 && begun.has(this.authVerificationId);
    if (!steps?.length && !isProved)
      return this.notStarted(() => this.fulfil({ code: RESOLVE_CODE.SERVICE_VERIFIES_EMPTY }));
    // Whoever has gone on meanwhile is not called back to confirm what they left.
    if (whereabouts() !== this.openedAt) return this.doReject2({ code: REJECT_CODE.BACK_SCREEN, noPop: true });
    if (isProved) return this.doResolve({ code: RESOLVE_CODE.DONE });
    begun.add(this.authVerificationId);
    this.verifies = steps ?? [];
    push('AuthCommon');
  }

  private notStarted(tell: () => void) {
    this.checkComplete = true;
    tell();
  }

  doResolve(end: Fulfilled) {
    if (this.isOver) return;
    this.checkComplete = true;
    const { callbackSuccess } = this.given.config ?? {};
    this.fulfil(end);
    if (callbackSuccess) callbackSuccess(end);
    else this.close();
  }

  doReject2(end: Rejected) {
    if (this.isOver) return;
    this.checkComplete = true;
    const lead = ELSEWHERE[end.code];
    if (lead) {
      this.given.onElsewhere?.();
      return lead();
    }
    const { callbackError, callbackErrorCode } = this.given.config ?? {};
    this.reject(end);
    const callback = callbackErrorCode?.[end.code] ?? callbackError;
    if (callback) callback(end);
    else if (!end.noPop && end.code !== REJECT_CODE.SERVICE_GET_VERIFIES_ERROR) this.close();
  }

  private close() {
    if (!this.given.isBackHome) return pop();
    popToPop();
    eventBus.emit(Config.EVENT_NAMES.user_home);
  }
}

/** The one way to have an operation confirmed step by step on the common screen. */
export const AuthVerification = {
  flow: undefined as VerificationFlow | undefined,
  open(given: AuthVerificationOpenConfig): Promise<Fulfilled> {
    const ended = new Promise<Fulfilled>((fulfil, reject) => {
      AuthVerification.flow = new VerificationFlow(given, fulfil, reject);
    });
    // Most callers are told by their callbacks alone.
    ended.catch(() => {});
    void AuthVerification.flow?.load();
    return ended;
  },
};

/** Takes the common screen off where its flow has ended and the asking screen goes on. */
export const closeVerification = () => {
  if (getScreenName() === 'AuthCommon') pop();
};
