import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import type { ScreenName } from '#/analytics/screenViews';
import { appOperations } from '#/core/application/state';
import { Config } from '#/core/config';
import { FirstLoginType } from '#/core/constants';
import { replace, resetTo } from '#/core/navigation';
import { registerDevice } from '#/core/registerDevice';
import { dispatch } from '#/core/store';
import { tracking } from '#/core/tracking';
import { t } from '#/core/translator';
import { useEvent } from '#/core/useEvent';
import { Utils } from '#/core/utils';

const EVENT = Config.EVENT_NAMES;

/** The customer leaves this phone: nothing happens until they have confirmed it. */
async function forgetCustomer(screen_name?: string) {
  const from = { ...(screen_name && { screen_name: screen_name as ScreenName }) };
  if (screen_name === 'password_biometric_verify')
    AppsflyerTracker.logGestureEvent('LOGIN_PASSWORD_BIOMETRIC_VERIFY_TAP_BUTTON_LOGIN_OTHER_ACCOUNT', from);
  AppsflyerTracker.logGestureEvent('TOKEN_LOGIN_EXPIRED_BY_USER', from);
  AppsflyerTracker.triggerAppSessionExpire();
  tracking.signedOut?.();
  const forgotten = dispatch(appOperations.reactive());
  dispatch(appOperations.saveFirstLogin(FirstLoginType.activeSms));
  resetTo('LoginScreen');
  await forgotten;
  await registerDevice();
}

/** What the shell does about the session, whichever screen or request asks for it. */
export function useSessionEvents() {
  useEvent<{ message?: string; screen_name?: string } | undefined>(EVENT.user_reactive, (asked) =>
    Utils.confirm(
      t('application.title_alert_warning'),
      asked?.message ?? t('application.message_signout'),
      () => void forgetCustomer(asked?.screen_name).catch(() => {}),
    ),
  );
  useEvent(EVENT.user_reactive_app, () => void dispatch(appOperations.reactive()));
  useEvent(EVENT.logout_welcome_screen, () => {
    AppsflyerTracker.triggerAppSessionExpire();
    void dispatch(appOperations.reactive());
    replace('Welcome');
  });
}
