/*
 * Gives a screen the handler for its "forgotten password" link: it logs the press, asks the bank
 * with this phone's ids, and either opens ForgotScreen or logs why it was refused.
 */
import type { AppsflyerEvent } from '#/analytics/AppsflyerEventName';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import type { ScreenName } from '#/analytics/screenViews';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { uniqueId, vendorId } from '#/platform/device';
import { loginOperations } from '../state';

/** Opens the way to a new password where the bank lets this phone ask for one. */
export function useForgottenPassword(event: AppsflyerEvent, screen_name: ScreenName) {
  const [ask, asking] = useAsk();
  return async () => {
    // A second press while the question is still open does nothing, so neither the event nor the
    // request is doubled.
    if (asking) return;
    AppsflyerTracker.logGestureEvent(event, { screen_name });
    const phone = { uiid: uniqueId(), vendorId: await vendorId() };
    const allowed = await ask(loginOperations.checkForgotPass(phone), { repeatable: true, leadsOn: true });
    if (allowed.ok) push('ForgotScreen');
    else
      AppsflyerTracker.logBizEvent('FORGET_PASSWORD_RECOVERY_FAIL', AppsflyerTracker.createErrorInfo(allowed.failure));
  };
}
