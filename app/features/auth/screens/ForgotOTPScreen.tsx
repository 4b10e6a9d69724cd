import { useEffect, useRef } from 'react';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { useAsk } from '#/core/ask';
import { popToPop, replace } from '#/core/navigation';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { CodePage } from '#/flows/verification/CodePage';
import { loginOperations } from '../state';

const { createErrorInfo, logBizEvent } = AppsflyerTracker;

/** The bank may be told another code. */
const TYPE_AGAIN = '230';

export default function ForgotOTPScreen() {
  const [ask] = useAsk();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const send = async (otpInput: string) => {
    const { sessionId, tokenTransaction } = getState().login.forgotUser ?? {};
    const sent = await ask(loginOperations.sendOtpForgot({ otpInput, sessionId, tokenTransaction }), {
      repeatable: true,
      tellsRefusal: true,
    });
    if (sent.ok) {
      logBizEvent('FORGET_PASSWORD_OTP_CHANGE_PASSWORD_SUCCESS');
      logBizEvent('FORGET_PASSWORD_RECOVERY_SUCCESS', { screen_name: 'recovery_success' }, false);
      Utils.toast(t('forgot.check_inbox'));
      await new Promise((resolve) => {
        timer.current = setTimeout(resolve, 500);
      });
      return popToPop();
    }
    logBizEvent('FORGET_PASSWORD_OTP_CHANGE_PASSWORD_FAIL');
    if (!sent.failure.answered) return;
    if (sent.failure.status === TYPE_AGAIN) return Utils.toast(sent.failure.message);
    logBizEvent('FORGET_PASSWORD_RECOVERY_FAIL', createErrorInfo(sent.failure));
    replace('Failed', {
      title: t('forgot.refused'),
      message: sent.failure.message,
      isChange: true,
      redoTransaction: 'ForgotScreen',
    });
  };

  return <CodePage title={t('forgot.title')} text={t('forgot.otp')} button onCode={send} />;
}
