import { useEffect, useRef, useState } from 'react';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import type { ScreenName } from '#/analytics/screenViews';
import { appOperations, SECURITY_TYPE } from '#/core/application/state';
import { Config } from '#/core/config';
import { FirstLoginType } from '#/core/constants';
import { house } from '#/core/house';
import { getScreenName, navigate, navigationRef, popToPop, replace, resetTo } from '#/core/navigation';
import { registerDevice } from '#/core/registerDevice';
import { dispatch, getState } from '#/core/store';
import { tracking } from '#/core/tracking';
import { t } from '#/core/translator';
import { useEvent } from '#/core/useEvent';
import { Utils } from '#/core/utils';

const EVENT = Config.EVENT_NAMES;

/** Time for the screens to close before the sign-in opens. */
const CLOSING = 300;
const SIGN_IN = ['AuthByPin', 'AuthScreen'];
/** Opened by the sign-in itself, which waits underneath. */
const CONSENT = 'Decree13';

/** The sign-in is on the screen already, as a route of its own or in the place of a protected one. */
function isSigningIn() {
  const names = navigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];
  const top = names.findLast((name) => name !== CONSENT) ?? '';
  if (SIGN_IN.includes(top)) return true;
  const shown = top === 'MainScreen' ? getScreenName() : top;
  const route = house.routeOf(shown ?? '');
  return Boolean(getState()?.application.isTimeout && route && !route.open);
}

const isShellOnTop = () => navigationRef.getRootState()?.routes.at(-1)?.name === 'MainScreen';

/** The customer leaves this phone: nothing happens until they have confirmed it. */
async function forgetCustomer(screen_name?: string) {
  const from = { ...(screen_name && { screen_name: screen_name as ScreenName }) };
  if (screen_name === 'password_biometric_verify')
    AppsflyerTracker.logGestureEvent('LOGIN_PASSWORD_BIOMETRIC_VERIFY_TAP_BUTTON_LOGIN_OTHER_ACCOUNT', from);
  AppsflyerTracker.logGestureEvent('TOKEN_LOGIN_EXPIRED_BY_USER', from);
  AppsflyerTracker.triggerAppSessionExpire();
  const forgotten = dispatch(appOperations.reactive());
  dispatch(appOperations.saveFirstLogin(FirstLoginType.activeSms));
  resetTo('LoginScreen');
  await forgotten;
  await registerDevice();
}

/** What the shell does about the session, whichever screen or request asks for it. */
export function useSessionEvents() {
  /** Several requests fail together when a session ends; it ends once. */
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(closing.current), []);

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
  useEvent<{ isLoyalty?: boolean } | undefined>(EVENT.user_signout, (failure) => {
    if (closing.current || getScreenName() === 'LoginScreen') return;
    tracking.sessionExpired?.();
    if (isSigningIn()) {
      dispatch(appOperations.logout());
      return;
    }
    // Looking at a tab needs no session, nor does what opens while it is locked; whoever presses something signs in then.
    const isLocked = getState()?.application.isTimeout;
    if ((isShellOnTop() || isLocked) && !failure?.isLoyalty) return;
    popToPop();
    closing.current = setTimeout(() => {
      closing.current = undefined;
      dispatch(appOperations.logout());
      navigate(getState()?.user.loginSecurityType === SECURITY_TYPE.PIN ? 'AuthByPin' : 'AuthScreen');
    }, CLOSING);
  });
}

/** Whether something has asked for the waiting window over the whole app. */
export function useLoadingWindow() {
  const [isLoading, setIsLoading] = useState(false);
  useEvent<{ isLoading: boolean }>(EVENT.user_loading, (asked) => setIsLoading(asked.isLoading));
  return isLoading;
}
