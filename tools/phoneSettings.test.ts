import { check, RELEASE } from './phoneSettings';

const release = {
  ...Object.fromEntries(RELEASE.map((name) => [name, '1'])),
  APP_RELEASE: '1',
  EXPO_PUBLIC_BANK_URL: 'https://bank.example',
};

test.each([
  [
    { EXPO_PUBLIC_BANK_NAME: '', EXPO_PUBLIC_BANK_ID: '', APP_BUILD: '1.2' },
    /BANK_NAME, EXPO_PUBLIC_BANK_ID\nAPP_BUILD/,
  ],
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
