import { getScreenName, push, replace } from '#/core/navigation';
import { isBecomingCustomers, stage } from '#/core/session';
import { storeService } from '#/core/storage/storeService';
import { getState } from '#/core/store';
import type { SecondPushNotice } from '#/platform/push';

/**
 * Opens the notification inbox; behind the sign-in for whoever has not finished one on this phone, and when the customer
 * wants it so and the session is locked.
 */
export async function openInbox(params: { tab?: number; notification?: SecondPushNotice } = {}) {
  if (isBecomingCustomers()) return;
  // Where the phone does not say what the customer wants, strangers read nothing.
  const wantsSignIn = (await storeService.getOnBalanceNotify().catch(() => '1')) === '1';
  const isLocked = wantsSignIn && getState().application.isTimeout;
  const inbox = stage() === 'nobodys' || isLocked ? 'NotificationAuthScreen' : 'NotificationScreen';
  // The next message shows in the inbox that is open, and one way back leads out of it.
  (getScreenName() === inbox ? replace : push)(inbox, params);
}
