import type { Notice, SecondPushNotice } from './push';
import { record } from './recorder';

const SERVICE = 'push';

/** No messages reach a page; what a tap does can be tried without one. */
export const watchNotices = (_onTap: (notice: Notice) => void) => record(SERVICE, 'watchNotices');
export const askForNotices = async () => record(SERVICE, 'askForNotices');
export const dismissNotices = () => record(SERVICE, 'dismissNotices');
export const pushToken = async () => 'browser';
export const startSecondPush = (
  appId: string,
  _listeners: { onOpened: (notice: SecondPushNotice) => void; onId: (userId: string) => void },
) => record('secondPush', 'start', appId);
export const watchUnseenNotices = (_handle: (data: NonNullable<Notice['data']>) => void) =>
  record(SERVICE, 'watchUnseenNotices');
