import AsyncStorage from '@react-native-async-storage/async-storage';
import { firstRouteOf, prepare } from './boot';
import { storeService } from './storage/storeService';
import { getState } from './store';

jest.mock('#/platform/push', () => ({ pushToken: async () => 'token' }));
const mockSafe = new Map<string, string>();
jest.mock('#/platform/secureStore', () => ({
  secureStore: {
    read: async (name: string) => mockSafe.get(name) ?? null,
    write: async (name: string, text: string) => void mockSafe.set(name, text),
    remove: async (name: string) => void mockSafe.delete(name),
  },
}));

const kept = (application: object, user = {}) =>
  AsyncStorage.setItem(
    'persist:root',
    JSON.stringify({ application: JSON.stringify(application), user: JSON.stringify(user) }),
  );

beforeEach(() => AsyncStorage.clear());

test('a signed-in customer comes to the shell, with a locked session', async () => {
  await kept({ showIntro: false, isLogin: true, isTimeout: false, language: 'en' }, { userName: 'thuha' });
  expect((await prepare()).firstRoute).toBe('MainScreen');
  expect(getState().application).toMatchObject({ isTimeout: true, language: 'en' });
});

test('an unreadable record leaves a phone that nobody has used, an unreadable part of it only a gap', async () => {
  await AsyncStorage.setItem('persist:root', '{"application": "{');
  expect((await prepare()).firstRoute).not.toBe('MainScreen');
  expect(firstRouteOf(getState().application)).toBe('Welcome');

  const application = '{"showIntro":false,"isLogin":true}';
  await AsyncStorage.setItem('persist:root', JSON.stringify({ application, notification: '{', softtoken: '7' }));
  expect((await prepare()).firstRoute).toBe('MainScreen');
  expect(getState()).toMatchObject({ application: { language: 'vi' }, notification: { data: null } });
});

test('the earlier version knew its customer, who signs in anew', async () => {
  await AsyncStorage.multiSet([
    ['loggedInUser', '{"fullName":"Trần Thu Hà"}'],
    ['activeCode', 'A1'],
    ['username', 'thuha'],
  ]);
  expect((await prepare()).firstRoute).toBe('LoginScreen');
  expect(getState().user).toMatchObject({ userName: 'thuha', activeCode: 'A1' });
});

test.each([
  ['stays with the customer who is known', { userName: 'thuha' }, 'T1'],
  ['is nobody’s once the app was deleted', {}, ''],
])('what lies in the phone’s safe %s', async (_, user, token) => {
  await kept({ showIntro: false }, user);
  mockSafe.set('username', '{"TOKEN_NO_RETAIL":"\\"T1\\""}');
  await prepare();
  expect(await storeService.getTokenNo()).toBe(token);
});
