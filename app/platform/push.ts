import * as Notifications from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { AppState, Platform } from 'react-native';
import { record } from './recorder';
import { calledBack } from './updates';

/** A tapped notification, as far as the app reads it. */
export type Notice = {
  /** The service that sent it, where the message says so itself. */
  source?: string;
  data?: { source?: string; msgCode?: string; injectedData?: string; in_app_url?: string };
};
/** A message of the second push service: the customer's inbox shows it as it came. */
export type SecondPushNotice = { payload?: { title?: string; [more: string]: unknown }; [more: string]: unknown };

const noticeOf = ({ notification }: Notifications.NotificationResponse): Notice => {
  const { content, trigger } = notification.request;
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return { data: { ...payload, ...content.data } };
};

/** Android shows messages only through a channel, which the customer can silence in the phone's settings. */
const openChannel = (name: string) =>
  Notifications.setNotificationChannelAsync('default', {
    name,
    importance: Notifications.AndroidImportance.HIGH,
    vibrationPattern: [0, 300],
  }).catch(() => null);

/** Shows messages also while the app is open, and tells of every tapped one exactly once. */
export function watchNotices(onTap: (notice: Notice) => void, channel: string) {
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });
  if (Platform.OS === 'android') void openChannel(channel);
  const told = new Set<string>();
  const tell = (response: Notifications.NotificationResponse | null) => {
    const id = response?.notification.request.identifier;
    if (!response || !id || told.has(id)) return;
    told.add(id);
    calledBack();
    Notifications.clearLastNotificationResponse();
    onTap(noticeOf(response));
  };
  Notifications.addNotificationResponseReceivedListener(tell);
  // The tap that started the app came before anyone could listen.
  tell(Notifications.getLastNotificationResponse());
}

export const askForNotices = () =>
  Notifications.requestPermissionsAsync({ ios: { allowAlert: true, allowBadge: true, allowSound: true } }).catch(
    () => null,
  );

/** Takes away what has arrived and was not opened. */
export const dismissNotices = () => Notifications.dismissAllNotificationsAsync().catch(() => {});

/** Under this token the bank reaches this phone. */
export const pushToken = async () => String((await Notifications.getDevicePushTokenAsync()).data);

/** The second push service. Its kit comes with the vendor's contract and then tells of taps and of this phone's id. */
export const startSecondPush = (
  appId: string,
  _listeners: { onOpened: (notice: SecondPushNotice) => void; onId: (userId: string) => void },
) => record('secondPush', 'start', appId);

const UNSEEN = 'unseen-notices';

/** Messages that arrive while nobody looks at the app, also while it is closed. */
export function watchUnseenNotices(handle: (data: NonNullable<Notice['data']>) => void) {
  defineTask<Notifications.NotificationTaskPayload>(UNSEEN, async ({ data }) => {
    if (!('actionIdentifier' in data) && AppState.currentState !== 'active')
      handle(data.data as NonNullable<Notice['data']>);
  });
  Notifications.registerTaskAsync(UNSEEN).catch(() => {});
}
