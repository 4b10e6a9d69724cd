import { type ComponentType, useRef } from 'react';
import { usePause } from '#/components/hooks/usePause';
import type { TextKey } from '#/core/translator';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { VerificationFlow } from '#/flows/verification/AuthVerification';
import { AuthTransactionService, accepted, type ServiceAnswer } from '#/flows/verification/client';
import type { AuthStepError, StepError } from '#/flows/verification/codes';

export type StepProps = {
  flow: VerificationFlow;
  authVerificationDetailId: string;
  onCompleted: () => void;
  onFailed: (error: AuthStepError) => void;
  /** The customer has forgotten the soft token's PIN. */
  onResetPin: () => void;
};

export type StepComponent = ComponentType<StepProps>;

export const failure = (code: string, text: TextKey, type?: StepError['type']): StepError => ({
  code,
  message: t(text),
  type,
});

/** What the steps share: calls for their own step, and reports that are dropped once the step has closed. */
export function useStep(
  name: string,
  delay: number,
  { flow, authVerificationDetailId, onCompleted, onFailed }: StepProps,
) {
  const pause = usePause();
  const confirming = useRef(false);
  const { authVerificationId, options } = flow;

  async function during<Answer extends ServiceAnswer<unknown>>(call: Promise<Answer>, covered: boolean) {
    if (covered) Utils.showLoading();
    try {
      return accepted(await call);
    } finally {
      if (covered) Utils.hideLoading();
    }
  }

  const fail = async (error: unknown, type: AuthStepError['type'] = 'SERVICE') => {
    const { code, message, type: method, answered } = (error ?? {}) as StepError;
    await pause(delay);
    onFailed({ step: name, type, e: { code, message, type: method, answered } });
  };

  return {
    fail,
    /** For what the phone itself shows: over a sign-in it would be taken for that. */
    stillHere: () => pause(0),
    start: (body = {}, covered = true) =>
      during(AuthTransactionService.sendOtp(authVerificationId, authVerificationDetailId, body, options), covered),
    /** Ends the step. Each showing is confirmed once: what follows is the next step, or this one afresh. */
    async confirm(input: string, covered = true) {
      if (confirming.current) return;
      confirming.current = true;
      try {
        await during(
          AuthTransactionService.confirm(authVerificationId, authVerificationDetailId, input, options),
          covered,
        );
      } catch (error) {
        return fail(error);
      }
      await pause(delay);
      onCompleted();
    },
  };
}
