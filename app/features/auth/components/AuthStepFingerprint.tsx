import { useEffect, useEffectEvent } from 'react';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { getBioCode } from '#/core/bioCode';
import { storeService } from '#/core/storage/storeService';
import type { TextKey } from '#/core/translator';
import { type StepError, VERIFICATION_TYPE } from '#/flows/verification/codes';
import { type BiometricResult, hasBiometrics } from '#/platform/biometrics';
import { failure, type StepProps, useStep } from './step';

/** The bank knows a key on another phone. */
const ELSEWHERE = 'AT-111';

const REFUSALS: Record<Exclude<BiometricResult, 'ok'> | 'failed', [code: string, text: TextKey]> = {
  failed: ['ATF-00', 'common-authen.messageErrorDefault'],
  unavailable: ['ATF-01', 'common-authen.bioNotAvaiable'],
  notEnrolled: ['ATF-01', 'common-authen.bioNotAvaiable'],
  cancelled: ['ATF-04', 'common-authen.bioFail'],
  refused: ['ATF-04', 'common-authen.bioFail'],
  interrupted: ['ATF-04', 'common-authen.bioFail'],
  changed: ['ATF-03', 'bioCode.changed'],
  unknown: ['ATF-10', 'common-authen.ATF-10'],
};

/** The phone's prompt opens the key that the customer's fingerprint or face guards; the key signs the bank's challenge. */
export function AuthStepFingerprint(props: StepProps) {
  const { cache } = props.flow;
  const step = useStep(VERIFICATION_TYPE.FINGERPRINT, 500, props);

  const run = useEffectEvent(async () => {
    try {
      if (!(await hasBiometrics())) return step.fail(failure(...REFUSALS.unavailable));
      cache.challenge ??= (await step.start({}, false))?.data?.fingerPrint?.challenge;
      const { challenge } = cache;
      if (!challenge) return step.fail(failure('ATF-02', 'common-authen.challengeNull'));
      await step.stillHere();
      const { result, key } = await storeService
        .openFPVerifyKey('Authentication Required')
        .catch(() => ({ result: 'failed' as const, key: undefined }));
      AppsflyerTracker.setUsingBiometricAuthen();
      if (result !== 'ok') return step.fail(failure(...REFUSALS[result]));
      const signature = await getBioCode(challenge, key);
      if (!signature) return step.fail(failure('ATF-03', 'common-authen.issuesSecurity', 'biometrics'));
      await step.confirm(signature);
    } catch (error) {
      // The settings, where the customer goes from here, offer a new key where there is none.
      if ((error as StepError | undefined)?.code === ELSEWHERE) await storeService.saveFPVerifyKey(null);
      step.fail(error);
    }
  });
  useEffect(() => void run(), []);
  return null;
}
