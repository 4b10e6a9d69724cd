import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { appOperations } from './application/state';
import { firstRoute, getActiveCode, prepare } from './boot';
import { eventBus } from './eventBus';
import { storeService } from './storage/storeService';
import { dispatch, getState } from './store';

jest.mock('#/platform/push', () => ({ pushToken: async () => 'token' }));
const mockSafe = new Map<string, string>();
const mockPhone = { isLocked: false };
jest.mock('#/platform/secureStore', () => ({
  secureStore: {
    read: async (name: string) => {
      if (mockPhone.isLocked) throw new Error('locked');
      return mockSafe.get(name) ?? null;
    },
    write: async (name: string, text: string) => void mockSafe.set(name, text),
    remove: async (name: string) => void mockSafe.delete(name),
  },
}));

const kept = (application: object, user = {}) =>
  AsyncStorage.setItem(
    'persist:root',
    JSON.stringify({ application: JSON.stringify(application), user: JSON.stringify(user) }),
  );

const keptSecrets = (secrets: object) =>
  mockSafe.set(
    'username',
    JSON.stringify(Object.fromEntries(Object.entries(secrets).map(([name, value]) => [name, JSON.stringify(value)]))),
  );

/** A start that has all the time that it wants. What an earlier one would still store comes no more. */
async function start() {
  jest.useFakeTimers();
  const booted = prepare();
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  await booted;
  return firstRoute();
}

beforeEach(() => {
  mockSafe.clear();
  mockPhone.isLocked = false;
  return AsyncStorage.clear();
});

test('a signed-in customer comes to the shell, with a locked session', async () => {
  await kept({ showIntro: false, isLogin: true, isTimeout: false, language: 'en' }, { userName: 'thuha' });
  expect(await start()).toBe('MainScreen');
  expect(getState().application).toMatchObject({ isTimeout: true, language: 'en' });
});

test('an unreadable record leaves a phone that nobody has used, an unreadable part of it only a gap', async () => {
  await AsyncStorage.setItem('persist:root', '{"application": "{');
  expect(await start()).not.toBe('MainScreen');
  expect(firstRoute()).toBe('Welcome');

  const application = '{"showIntro":false,"isLogin":true,"language":"zh"}';
  await AsyncStorage.setItem('persist:root', JSON.stringify({ application, notification: '{', softtoken: '7' }));
  expect(await start()).toBe('MainScreen');
  expect(getState()).toMatchObject({ application: { language: 'vi' }, notification: { data: null } });
});

test.each([
  ['damaged', '{"application": "{'],
  ['without a name', '{"application":"{\\"isLogin\\":true,\\"showIntro\\":false}","user":"{\\"userName\\":null}"}'],
  ['empty in part', '{"application":"{}","user":"{\\"userName\\":\\"thuha\\"}"}'],
])('a record that is %s costs a customer whom the safe knows neither phone nor keys', async (_, record) => {
  await AsyncStorage.setItem('persist:root', record);
  keptSecrets({ USER_NAME: 'thuha', TOKEN_NO_RETAIL: 'T1' });
  expect(await start()).toBe('MainScreen');
  expect(getState().user.userName).toBe('thuha');
  expect(await storeService.getTokenNo()).toBe('T1');
});

test('a record and a safe that are both damaged leave a phone that can be used', async () => {
  await AsyncStorage.setItem('persist:root', '{}');
  mockSafe.set('username', '{"USER_NAME":"thuha"}');
  expect(await start()).toBe('Welcome');
});

test('who signs in on a phone that is full learns that it will not know them', async () => {
  await start();
  const toast = jest.fn();
  eventBus.on('user_toast', toast);
  const write = jest.mocked(AsyncStorage.setItem).getMockImplementation()!;
  jest.mocked(AsyncStorage.setItem).mockRejectedValue(new Error('full'));
  dispatch(appOperations.saveFirstLogin('completed'));
  await waitFor(() => expect(toast).toHaveBeenCalledWith({ message: expect.stringContaining('đầy bộ nhớ') }));
  jest.mocked(AsyncStorage.setItem).mockImplementation(write);
});

test('what no screen could draw begins anew, and the rest is as it was', async () => {
  await kept(
    { showIntro: false, isLogin: true, configFloatButton: null, language: 'en' },
    { userName: 912345678, menu: {}, fullName: { vi: 'Trần Thu Hà' }, mobile: '0912345678' },
  );
  await AsyncStorage.mergeItem(
    'persist:root',
    JSON.stringify({ notification: '{"data":{},"listBalance":[null,{"id":1}]}' }),
  );
  expect(await start()).toBe('MainScreen');
  expect(getState()).toMatchObject({
    application: { configFloatButton: [], language: 'en' },
    user: { userName: '912345678', fullName: '', mobile: '0912345678' },
    notification: { data: null, listBalance: [{ id: 1 }] },
  });
  expect(() => storeService.setListModule(getState().user)).not.toThrow();
});

test.each([
  ['fails at first', () => Promise.reject(new Error('locked'))],
  [
    'takes long',
    (read: () => Promise<string | null>) => new Promise((resolve) => setTimeout(resolve, 6000)).then(read),
  ],
])('a storage that %s costs nobody the phone', async (_, answer) => {
  await kept({ showIntro: false, isLogin: true }, { userName: 'thuha' });
  keptSecrets({ USER_NAME: 'thuha', SOFTTOKEN_KEY_RETAIL: { privateKey: 'p' } });
  const read = jest.mocked(AsyncStorage.getItem).getMockImplementation()!;
  let asked = 0;
  jest
    .mocked(AsyncStorage.getItem)
    .mockImplementation((key) =>
      key === 'persist:root' && !asked++ ? (answer(() => read(key)) as Promise<string | null>) : read(key),
    );
  expect(await start()).toBe('MainScreen');
  expect(await storeService.getSoftTokenKey()).toEqual({ privateKey: 'p' });
  jest.mocked(AsyncStorage.getItem).mockImplementation(read);
});

test('a safe that is locked at the start proves the phone once it can be read', async () => {
  await kept({ showIntro: false, isLogin: true }, { userName: 'thuha' });
  keptSecrets({ USER_NAME: 'thuha', ACTIVE_CODE: 'A1' });
  mockPhone.isLocked = true;
  await start();
  expect(getState().user.activeCode).toBe(undefined);
  mockPhone.isLocked = false;
  expect(await getActiveCode()).toBe('A1');
  expect(getState().user.activeCode).toBe('A1');
});

test('keys of the earliest version wait for a start at which they can be taken over', async () => {
  await AsyncStorage.multiSet([
    ['loggedInUser', '{}'],
    ['activeCode', 'A1'],
    ['username', 'thuha'],
    ['pinDecree', '2580'],
  ]);
  keptSecrets({ SOFT_TOKEN_KEYSET: { privateKey: 'p' }, PASSWORD_KEY_RETAIL: 'Matkhau@1' });
  mockPhone.isLocked = true;
  await start();
  mockPhone.isLocked = false;
  expect(await start()).toBe('LoginScreen');
  expect(await storeService.getSoftTokenKey()).toEqual({ privateKey: 'p' });
  expect(mockSafe.get('username')).not.toContain('Matkhau@1');
  expect(await AsyncStorage.getItem('pinDecree')).toBe(null);
});

test('keys that could not be taken over in time replace none of a customer who has signed in since', async () => {
  await kept({ showIntro: false, isLogin: true }, { userName: 'thuha' });
  await AsyncStorage.multiSet([
    ['activeCode', 'old'],
    ['username', 'thuha'],
  ]);
  keptSecrets({ ACTIVE_CODE: 'new', SOFTTOKEN_KEY_RETAIL: { privateKey: 'new' }, SOFT_TOKEN_KEYSET: 'old' });
  expect(await start()).toBe('MainScreen');
  expect(getState().user.activeCode).toBe('new');
  expect(await storeService.getSoftTokenKey()).toEqual({ privateKey: 'new' });
  // Nor do they come back when this customer leaves the phone.
  expect(await AsyncStorage.getItem('activeCode')).toBe(null);
  expect(mockSafe.get('username')).not.toContain('old');
});

test('the earlier version knew its customer, who signs in anew', async () => {
  await AsyncStorage.multiSet([
    ['loggedInUser', '{"fullName":"Trần Thu Hà"}'],
    ['activeCode', 'A1'],
    ['username', 'thuha'],
  ]);
  const write = jest.mocked(AsyncStorage.setItem).getMockImplementation()!;
  let keptByThen: string | null = '';
  jest.mocked(AsyncStorage.setItem).mockImplementation(async (key, text) => {
    if (key === 'migrateDone') keptByThen = await AsyncStorage.getItem('persist:root');
    return write(key, text);
  });
  expect(await start()).toBe('LoginScreen');
  jest.mocked(AsyncStorage.setItem).mockImplementation(write);
  expect(getState().user).toMatchObject({ userName: 'thuha', activeCode: 'A1' });
  // Whoever closes the app at its first start is known at the second.
  expect(keptByThen).toContain('thuha');
});

test.each([
  ['stays with the customer who is known', { userName: 'thuha' }, 'T1'],
  ['is nobody’s once the app was deleted', {}, ''],
])('what lies in the phone’s safe %s', async (_, user, token) => {
  await kept({ showIntro: false }, user);
  mockSafe.set('username', '{"TOKEN_NO_RETAIL":"\\"T1\\""}');
  await start();
  expect(await storeService.getTokenNo()).toBe(token);
});
