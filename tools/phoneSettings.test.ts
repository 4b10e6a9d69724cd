import { check } from './phoneSettings';

const release = {
  APP_RELEASE: '1',
  APP_VERSION: '2.0.0',
  APP_BUILD: '12',
  EXPO_PUBLIC_BANK_URL: 'https://bank.example',
  EXPO_PUBLIC_BANK_NAME: 'Ngân hàng',
  EXPO_PUBLIC_BANK_ID: '970999',
  EXPO_PUBLIC_HOTLINE: '19001234',
  EXPO_PUBLIC_TERMS_URL: 'https://bank.example/terms',
  EXPO_PUBLIC_CHECKSUM_SALT: 'salt',
  EXPO_PUBLIC_VERIFIED_CODE: '000000',
  EXPO_PUBLIC_VERIFIED_BATCH_CODE: '0',
  EXPO_PUBLIC_DOCUMENT_KEY: '1',
  EXPO_PUBLIC_NAME_PUBLIC_KEY: 'public',
  EXPO_PUBLIC_NAME_PRIVATE_KEY: 'private',
  EXPO_PUBLIC_CARD_KEY: 'card',
};

test.each([
  [{ EXPO_PUBLIC_BANK_ID: '', EXPO_PUBLIC_HOTLINE: '', APP_BUILD: '1.2' }, /BANK_ID, EXPO_PUBLIC_HOTLINE\nAPP_BUILD/],
  [{ EXPO_PUBLIC_BANK_URL: 'http://bank.example' }, /https:/],
  [{ EXPO_PUBLIC_SURVEYS: '{survey}' }, /JSON/],
  [{ EXPO_PUBLIC_DEV_DOOR: '1' }, /DEV_DOOR/],
  [{ UPDATES_URL: 'https://updates.example' }, /UPDATES_CERTIFICATE/],
  [{ APP_RELEASE: 'android' }, /ANDROID_MAP_KEY/],
  [{ APP_RELEASE: 'ios' }, /: APPLE_TEAM$/],
])('a release with %j stops and says all that is wrong', (settings, why) => {
  expect(() => check({ ...release, ...settings })).toThrow(why);
});

test('what is complete goes through, and development needs nothing', () => {
  check(release);
  check({});
  expect(() => check({ NODE_ENV: 'production' })).toThrow('EXPO_PUBLIC_CARD_KEY');
});
