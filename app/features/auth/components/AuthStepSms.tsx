import { useEffect, useEffectEvent, useState } from 'react';
import { t } from '#/core/translator';
import { VERIFICATION_TYPE } from '#/flows/verification/codes';
import { SmsCode } from '#/flows/verification/SmsCode';
import { type StepProps, useStep } from './step';

export function AuthStepSms(props: StepProps) {
  const step = useStep(VERIFICATION_TYPE.SMS, 500, props);
  const { cache } = props.flow;
  /** The boxes come with the code: an older one does not count, and the new one's time starts when it was sent. */
  const [isAsked, setIsAsked] = useState(!!cache.smsSent);

  const resend = async () => {
    try {
      await step.start();
      cache.smsSent = true;
      return true;
    } catch (error) {
      step.fail(error);
      return false;
    }
  };
  const open = useEffectEvent(async () => {
    if (!cache.smsSent) await resend();
    setIsAsked(true);
  });
  useEffect(() => void open(), []);

  if (!isAsked) return null;
  return <SmsCode text={t('vefiry.input_otp')} resend={resend} onComplete={(code) => step.confirm(code)} />;
}
