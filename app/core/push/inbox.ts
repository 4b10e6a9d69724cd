import { getScreenName, push, replace } from '#/core/navigation';
import { isBecomingCustomers, stage } from '#/core/session';
import { storeService } from '#/core/storage/storeService';
import type { SecondPushNotice } from '#/platform/push';

/**
 * Opens the notification inbox; behind the sign-in for whoever has not finished one on this phone, and for customers who
 * want it so.
 */
export async function openInbox(params: { tab?: number; notification?: SecondPushNotice } = {}) {
  if (isBecomingCustomers()) return;
  // Where the phone does not say what the customer wants, strangers read nothing.
  const wantsSignIn = (await storeService.getOnBalanceNotify().catch(() => '1')) === '1';
  // It opens without one while the session does, and asks for it once that locks.
  const inbox = stage() === 'nobodys' || wantsSignIn ? 'NotificationAuthScreen' : 'NotificationScreen';
  // The next message shows in the inbox that is open, and one way back leads out of it.
  (getScreenName() === inbox ? replace : push)(inbox, params);
}
