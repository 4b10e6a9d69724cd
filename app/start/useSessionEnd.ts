import { useEffect, useRef } from 'react';
import { appOperations, SECURITY_TYPE } from '#/core/application/state';
import { Config } from '#/core/config';
import { eventBus } from '#/core/eventBus';
import { house } from '#/core/house';
import { getScreenName, isShellOnTop, navigate, navigationRef, popToPop } from '#/core/navigation';
import { stage } from '#/core/session';
import { dispatch, getState } from '#/core/store';
import { tracking } from '#/core/tracking';
import { useEvent } from '#/core/useEvent';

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
  return Boolean(getState().application.isTimeout && route && !route.open);
}

/**
 * Leads to the sign-in when the bank no longer knows the session, also where a newcomer chooses a first account and no
 * home stands underneath.
 */
export function useSessionEnd() {
  /** Several requests fail together when a session ends; it ends once. */
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(closing.current), []);

  useEvent<{ isLoyalty?: boolean } | undefined>(Config.EVENT_NAMES.user_signout, (failure) => {
    const { isTimeout } = getState().application;
    // Until the first sign-in on a phone is over there is nobody to ask for another one.
    if (closing.current || stage() !== 'customers' || getScreenName() === 'LoginScreen') return;
    tracking.sessionExpired?.();
    if (isSigningIn()) {
      dispatch(appOperations.logout());
      return;
    }
    // Looking at a tab needs no session, nor does what opens while it is locked; whoever presses something signs in then.
    if ((isShellOnTop() || isTimeout) && !failure?.isLoyalty) return;
    eventBus.emit(Config.EVENT_NAMES.session_locked);
    popToPop();
    closing.current = setTimeout(() => {
      closing.current = undefined;
      dispatch(appOperations.logout());
      navigate(getState().user.loginSecurityType === SECURITY_TYPE.PIN ? 'AuthByPin' : 'AuthScreen');
    }, CLOSING);
  });
}
