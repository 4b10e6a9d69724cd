import { getScreenName, push, replace } from '#/core/navigation';
import { isBecomingCustomers } from '#/core/session';
import { storeService } from '#/core/storage/storeService';
import { getState } from '#/core/store';
import type { SecondPushNotice } from '#/platform/push';

/**
 * Opens the notification inbox; behind the sign-in for whoever has not finished one on this phone, and when the customer
 * wants it so and the session is locked.
 */
export async function openInbox(params: { tab?: number; notification?: SecondPushNotice } = {}) {
  if (isBecomingCustomers()) return;
  const wantsSignIn = (await storeService.getOnBalanceNotify().catch(() => null)) === '1';
  const { isLogin, isTimeout } = getState().application;
  const inbox = !isLogin || (wantsSignIn && isTimeout) ? 'NotificationAuthScreen' : 'NotificationScreen';
  // The next message shows in the inbox that is open, and one way back leads out of it.
  (getScreenName() === inbox ? replace : push)(inbox, params);
}
