import { SECURITY_TYPE } from './application/state';
import { navigate, type RouteParams } from './navigation';
import { getState } from './store';

/**
 * Runs what the customer pressed. While the session is locked the sign-in comes first and then goes on with it, or as
 * `carried` says when the screen underneath resumes by itself.
 */
export function signInFirst(run: () => void, carried: RouteParams['AuthByPin'] = { callback: run }) {
  const { application, user } = getState();
  if (!application.isTimeout) run();
  else navigate(user.loginSecurityType === SECURITY_TYPE.PIN ? 'AuthByPin' : 'AuthScreen', carried);
}
