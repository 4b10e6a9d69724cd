import { check } from './phoneSettings';

const release = {
  APP_RELEASE: '1',
  APP_VERSION: '2.0.0',
  APP_BUILD: '12',
  EXPO_PUBLIC_BANK_URL: 'https://bank.example',
  EXPO_PUBLIC_CHECKSUM_SALT: 'salt',
  EXPO_PUBLIC_VERIFIED_CODE: '000000',
};

test.each([
  [{ EXPO_PUBLIC_BANK_URL: '', EXPO_PUBLIC_CHECKSUM_SALT: '' }, 'BANK_URL, EXPO_PUBLIC_CHECKSUM_SALT'],
  [{ EXPO_PUBLIC_BANK_URL: 'http://bank.example' }, 'https://'],
  [{ APP_BUILD: '1.2' }, 'APP_BUILD'],
  [{ EXPO_PUBLIC_SURVEYS: '{survey}' }, 'JSON'],
])('a release with %j stops and says why', (settings, why) => {
  expect(() => check({ ...release, ...settings })).toThrow(why);
});

test('each phone asks for its own settings, and development for none', () => {
  check(release);
  check({});
  expect(() => check(release, 'android')).toThrow('ANDROID_MAP_KEY');
  expect(() => check(release, 'ios')).toThrow('APPLE_TEAM');
});
