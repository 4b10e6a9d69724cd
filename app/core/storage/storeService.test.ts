import AsyncStorage from '@react-native-async-storage/async-storage';
import { Utils } from '#/core/utils';
import { secureStore } from '#/platform/secureStore';
import { HEAP_DATA, storeService } from './storeService';

const mockSafe = new Map<string, string>();
/** The phone's safe takes its time, so that changes can cross each other. */
const mockSlowly = <T>(step: () => T) => new Promise<T>((resolve) => setTimeout(() => resolve(step()), 1));
jest.mock('#/platform/secureStore', () => ({
  secureStore: {
    read: (name: string) => mockSlowly(() => mockSafe.get(name) ?? null),
    write: (name: string, text: string) => mockSlowly(() => mockSafe.set(name, text)),
    remove: (name: string) => mockSlowly(() => mockSafe.delete(name)),
  },
}));

/** A new start of the app: only what was stored is left. */
const restart = () => Object.assign(HEAP_DATA, { tokenNo: '', qrAccount: '' });
const stored = async () => Object.fromEntries(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));

beforeEach(async () => {
  restart();
  mockSafe.clear();
  await AsyncStorage.clear();
});

test('secrets written at the same time are all kept, and none returns after the sign-out', async () => {
  void storeService.setTokenNo('T1');
  void storeService.saveSoftTokenKey({ secretKey: 's', privateKey: 'p', pin: '1' });
  void storeService.setUserName('an.nguyen');
  restart();
  expect(await storeService.getTokenNo()).toBe('T1');
  expect(await storeService.getSoftTokenKey()).toEqual({ secretKey: 's', privateKey: 'p', pin: '1' });
  expect(await storeService.getUserName()).toBe('an.nguyen');

  void storeService.setAuthBioKey({ privateKey: 'b' });
  await storeService.clear();
  expect(mockSafe.size).toBe(0);
  expect(await storeService.getTokenNo()).toBe('');
});

test('a secret is not written over a safe that could not be read', async () => {
  await storeService.saveSoftTokenKey({ secretKey: 's' });
  jest.spyOn(secureStore, 'read').mockRejectedValueOnce(new Error('locked'));
  await storeService.setUserName('an.nguyen');
  expect(await storeService.getSoftTokenKey()).toEqual({ secretKey: 's' });
});

test('the token never lies in plain storage, and an older copy there is taken over once', async () => {
  await AsyncStorage.setItem('TOKEN_NO_RETAIL', 'OLD');
  expect(await storeService.getTokenNo()).toBe('OLD');
  await storeService.setTokenNo('NEW');
  expect(await stored()).toEqual({});
  restart();
  expect(await storeService.getTokenNo()).toBe('NEW');
});

test('full sign-out leaves nothing of the customer, and what belongs to the phone stays', async () => {
  await storeService.setUserNameOrMobile('0912345678');
  expect(await storeService.getUserNameOrMobile()).toBe('0912345678');
  await storeService.saveSoftTokenKey({ secretKey: 's' });
  await storeService.setAddressUser('[{"name":"An"}]');
  await storeService.setDefaultAccount('1234567890');
  await storeService.setBadge('3');
  await storeService.setPushId('push');
  Utils.setDefaultAccount('1234567890');
  storeService.setListModule({ menu: [{ listSubMenu: [{ moduleId: 'm1' }, { moduleId: 'm2' }] }] });
  expect(Object.keys(storeService.setListModule({}))).toEqual(['m1', 'm2']);

  await storeService.clear();
  expect(await stored()).toEqual({ PUSH_ID_KEY: 'push' });
  expect(storeService.getListModule()).toEqual({});
  expect(Utils.getDefaultAccount()).toBe(undefined);
});

test('the time away is told once', async () => {
  await AsyncStorage.setItem('SESSION_TIME_RETAIL', String(Date.now() - 150_000));
  expect(await storeService.getSessionTime()).toBeCloseTo(2.5, 1);
  expect(await storeService.getSessionTime()).toBe(-1);
  // Also by a phone whose storage takes nothing any more.
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  await storeService.setSessionTime();
  expect(await storeService.getSessionTime()).toBeCloseTo(0, 1);
});

test('the time away counts from the first word of leaving, and from a leave after a mere glance', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(60_000);
  await storeService.setSessionTime();
  now.mockReturnValue(31 * 60_000);
  await storeService.setSessionTime();
  const glance = storeService.getSessionTime();
  void storeService.setSessionTime();
  expect(await glance).toBe(30);
  now.mockReturnValue(41 * 60_000);
  expect(await storeService.getSessionTime()).toBe(10);
  now.mockRestore();
});

test('unreadable texts on the phone count as absent', async () => {
  await AsyncStorage.setItem('USERNAME', 'no cipher');
  await AsyncStorage.setItem('CONFIG_HOME_CACHE', '{');
  expect(await storeService.getUserNameOrMobile()).toBe('');
  expect(await storeService.getConfigHomeCache()).toBe(undefined);
});

test('the earlier version is taken over once, and its secrets do not stay behind', async () => {
  await AsyncStorage.multiSet([
    ['loggedInUser', '{"tokenNo":"T0","securityTypeMB":"SO","fullName":"An"}'],
    ['pinCode', 'sealed'],
    ['activeCode', 'A1'],
    ['username', 'an'],
  ]);
  mockSafe.set(
    'username',
    JSON.stringify({ SOFT_TOKEN_KEYSET: '{"secretKey":"s"}', fingerPrintKeySet: '{"privateKey":"b"}' }),
  );
  expect(await storeService.migrate()).toEqual({
    fullName: 'An',
    securityTypeMB: 'SO',
    loginSecurityType: 'PIN',
    activeCode: 'A1',
    userName: 'an',
  });
  expect(await storeService.getTokenNo()).toBe('T0');
  expect(await storeService.getSoftTokenKey()).toEqual({ secretKey: 's' });
  expect(await storeService.getFPVerifyKey()).toEqual({ privateKey: 'b' });
  expect(await storeService.getPinCode()).toBe('1');
  await storeService.dropLeftovers(true);
  expect(await stored()).toEqual({ migrateDone: 'true', SAVE_FIRST_FP_KEY: '1', SAVE_FIRST_SOFT_TOKEN: '1' });
  expect(mockSafe.get('username')).not.toMatch(/KEYSET|KeySet/);
  expect(await storeService.migrate()).toBe(undefined);
});

test('sign-ins are counted by customer and day', async () => {
  jest.useFakeTimers({ now: Date.parse('2024-03-05T00:00+07:00'), doNotFake: ['setTimeout'] });
  await Utils.increaseNumberOfLogin('1234567');
  await Utils.increaseNumberOfLogin('1234567');
  expect(await storeService.getNumberOfLogin()).toBe('1234567-05/03/2024-2');
  expect(await Utils.getNumberOfLogin('7654321')).toBe(0);
  jest.setSystemTime(Date.parse('2024-03-06T00:00+07:00'));
  expect(await Utils.getNumberOfLogin('1234567')).toBe(0);
  jest.useRealTimers();
});
