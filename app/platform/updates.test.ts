import * as Updates from 'expo-updates';
import { AppState, type AppStateStatus, Linking } from 'react-native';
import { attribution } from './attribution';
import { watchNotices } from './push';
import { keepUpdated, restartOnlyWhen } from './updates';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(async () => ({ isAvailable: true })),
  fetchUpdateAsync: jest.fn(async () => ({ isNew: true })),
  reloadAsync: jest.fn(async () => {}),
}));
let mockTap: (response: object) => void;
jest.mock('expo-notifications', () => ({
  setNotificationHandler() {},
  getLastNotificationResponse() {},
  clearLastNotificationResponse() {},
  addNotificationResponseReceivedListener: (hear: typeof mockTap) => {
    mockTap = hear;
  },
}));

test('a downloaded build starts at a return at which the customer is in the middle of nothing', async () => {
  let tell: (state: AppStateStatus) => void = () => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, hear) => {
    tell = hear as typeof tell;
    return { remove() {} } as never;
  });
  const passes = async (...states: AppStateStatus[]) => {
    for (const state of states) tell(state);
    await jest.advanceTimersByTimeAsync(2000);
  };
  const open = jest.spyOn(Linking, 'addEventListener');
  jest.useFakeTimers();
  let isPaying = true;
  restartOnlyWhen(() => !isPaying);
  keepUpdated();
  await passes('background', 'active');
  expect(Updates.fetchUpdateAsync).toHaveBeenCalledTimes(1);
  await passes('background', 'active');
  isPaying = false;
  await passes('inactive', 'active');
  // Whoever begins something at once, a link, which the phone tells before the return, and a message, told after it.
  setTimeout(() => {
    isPaying = true;
  }, 1000);
  await passes('background', 'active');
  isPaying = false;
  tell('background');
  open.mock.calls[0]![1]({ url: 'qzbwexla://applink' });
  await passes('active');
  watchNotices(() => {}, '');
  setTimeout(() => mockTap({ notification: { request: { identifier: '1', content: {} } } }), 100);
  await passes('background', 'active');
  expect(Updates.reloadAsync).not.toHaveBeenCalled();
  await passes('background', 'active');
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(1);

  jest.useRealTimers();

  // The phone names the link of the first start again, which was followed then.
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('qzbwexla://applink');
  const onDeepLink = jest.fn();
  const start = () => attribution.start({} as never, { onDeepLink, onInstall() {} });
  await start();
  expect(onDeepLink).not.toHaveBeenCalled();
  await start();
  expect(onDeepLink).toHaveBeenCalledTimes(1);
});
