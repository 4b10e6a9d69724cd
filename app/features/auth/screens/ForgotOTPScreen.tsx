/*
 * Takes the SMS code that confirms a forgotten password and sends it with the session data that
 * the store holds in login.forgotUser. The resend button repeats the request that ForgotScreen
 * made and passed in as again. A failed attempt ends in one of three ways, depending on whether
 * the outcome is known and whether the code can be typed again.
 */
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { usePause } from '#/components/hooks/usePause';
import { isUndone } from '#/core/api/outcomes';
import { REFUSED_CODE } from '#/core/api/refusals';
import { useCommand } from '#/core/hold';
import { popToPop, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { CodePage } from '#/flows/verification/CodePage';
import { useNewCode } from '#/flows/verification/useNewCode';
import type { AuthRoutes } from '../routes';
import { loginOperations } from '../state';

const { createErrorInfo, logBizEvent } = AppsflyerTracker;

export default function ForgotOTPScreen({ route }: ScreenProps<AuthRoutes['ForgotOTPScreen']>) {
  const [, resend] = useNewCode(null, route.params.again);
  const [command] = useCommand();
  const pause = usePause();

  const send = async (otpInput: string) => {
    // Read when the code is sent, not at render, so that whatever the store has received since the
    // page opened is used.
    const { sessionId, tokenTransaction } = getState().login.forgotUser ?? {};
    const sent = await command(loginOperations.sendOtpForgot({ otpInput, sessionId, tokenTransaction }), {
      tellsTimeout: true,
      tellsRefusal: true,
    });
    if (sent.ok) {
      logBizEvent('FORGET_PASSWORD_OTP_CHANGE_PASSWORD_SUCCESS');
      logBizEvent('FORGET_PASSWORD_RECOVERY_SUCCESS', { screen_name: 'recovery_success' }, false);
      Utils.toast(t('forgot.check_inbox'));
      // Keeps this page up for half a second after the toast before it leaves.
      await pause(500);
      return popToPop();
    }
    logBizEvent('FORGET_PASSWORD_OTP_CHANGE_PASSWORD_FAIL');
    // The new password may be on its way.
    if (!isUndone(sent.failure)) return Utils.showAlertClose(t('forgot.unknown'), popToPop);
    // An unsent request or a refused code leaves the customer here to try again; any other refusal
    // replaces this page with Failed, so that the way back does not lead to it.
    if (sent.failure.unsent || sent.failure.status === REFUSED_CODE) return Utils.toast(sent.failure.message);
    logBizEvent('FORGET_PASSWORD_RECOVERY_FAIL', createErrorInfo(sent.failure));
    replace('Failed', {
      title: t('forgot.refused'),
      message: sent.failure.message,
      isChange: true,
      redoTransaction: 'ForgotScreen',
    });
  };

  return <CodePage title={t('forgot.title')} text={t('forgot.otp')} button hideHome resend={resend} onCode={send} />;
}
