import { useEffect, useEffectEvent } from 'react';
import { t } from '#/core/translator';
import { VERIFICATION_TYPE } from '../verification/codes';
import { SmsCode } from '../verification/SmsCode';
import { type StepProps, useStep } from './step';

export function AuthStepSms(props: StepProps) {
  const step = useStep(VERIFICATION_TYPE.SMS, 500, props);
  const { cache } = props.flow;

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
  const open = useEffectEvent(() => {
    if (!cache.smsSent) void resend();
  });
  useEffect(() => open(), []);

  return <SmsCode text={t('vefiry.input_otp')} resend={resend} onComplete={(code) => step.confirm(code)} />;
}
