// Writes the projects for Android and iOS as a release would, and holds them against what a store and a customer expect.
import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { env, root } from './setup.mjs';

const place = join(root, '.cache/phone');
rmSync(place, { recursive: true, force: true });
mkdirSync(join(place, 'app'), { recursive: true });
for (const file of ['package.json', 'app.config.ts', 'tsconfig.json', '.env.local'])
  cpSync(join(root, file), join(place, file));
cpSync(join(root, 'tools/phoneSettings.ts'), join(place, 'tools/phoneSettings.ts'));
for (const folder of ['node_modules', 'app/assets']) symlinkSync(join(root, folder), join(place, folder));

process.loadEnvFile(join(root, '.env.local'));
writeFileSync(join(place, 'firebase.json'), '{}');
/** What a bank would set for the stores. */
const RELEASE = {
  APP_RELEASE: '1',
  APP_VERSION: '2.3.4',
  APP_BUILD: '57',
  EXPO_PUBLIC_BANK_URL: 'https://bank.example',
  ANDROID_MAP_KEY: 'map-key',
  ANDROID_FIREBASE_FILE: './firebase.json',
  ANDROID_KEYSTORE: '/keys/bank.keystore',
  ANDROID_KEYSTORE_PASSWORD: 'secret-of-the-store',
  ANDROID_KEY_ALIAS: 'bank',
  APPLE_TEAM: 'TEAM123456',
};
// The template of the native projects is a package of its own, fetched when it is first needed.
const { EXPO_OFFLINE: _, ...settings } = { ...process.env, ...env, ...RELEASE, CI: '1' };
const { status, stdout, stderr } = spawnSync('expo', ['prebuild', '--no-install', '--platform', 'all'], {
  cwd: place,
  env: settings,
  encoding: 'utf8',
});
if (status !== 0) throw new Error(`${stdout}\n${stderr}`);

const read = (...path) => readFileSync(join(place, ...path), 'utf8');
const res = 'android/app/src/main/res';
const ios = `ios/${readdirSync(join(place, 'ios'))
  .find((name) => name.endsWith('.xcodeproj'))
  .replace('.xcodeproj', '')}`;
const manifest = read('android/app/src/main/AndroidManifest.xml');
const gradle = read('android/app/build.gradle');
const plist = read(ios, 'Info.plist');
const rights = read(
  ios,
  readdirSync(join(place, ios)).find((name) => name.endsWith('.entitlements')),
);

const activity = readdirSync(join(place, 'android/app/src/main/java'), { recursive: true }).find((name) =>
  name.endsWith('MainActivity.kt'),
);

const wanted = [...manifest.matchAll(/uses-permission android:name="([\w.]+)"(?![^>]*remove)/g)].map(([, name]) =>
  name.split('.').at(-1),
);
const ASKS =
  'ACCESS_COARSE_LOCATION ACCESS_FINE_LOCATION CAMERA INTERNET MODIFY_AUDIO_SETTINGS READ_CONTACTS RECORD_AUDIO USE_BIOMETRIC USE_FINGERPRINT VIBRATE WRITE_EXTERNAL_STORAGE';
const reasons = [...plist.matchAll(/<key>(NS\w+UsageDescription)<\/key>\s*<string>([^<]*)/g)];
const REASONS = 'Camera Contacts FaceID LocationWhenInUse Microphone PhotoLibrary PhotoLibraryAdd';
const hosts = [process.env.EXPO_PUBLIC_ATTRIBUTION_LINK, `https://${process.env.EXPO_PUBLIC_SECOND_LINK_HOST}`].map(
  (link) => new URL(link).hostname,
);
const sorted = (names) => names.toSorted().join(' ');

const EXPECTED = [
  ['what Android asks for', sorted(wanted), ASKS],
  ['what an iPhone asks for', sorted(reasons.map(([, name]) => name.slice(2, -'UsageDescription'.length))), REASONS],
  ['reasons in a library’s words', reasons.filter(([, , text]) => text.includes('PRODUCT_NAME')).length, 0],
  ['reasons in English', /Face ID signs you in/.test(read(ios, 'Supporting/en.lproj/InfoPlist.strings')), true],
  [
    'links on Android',
    hosts.every((host) => manifest.includes(`android:host="${host}"`)) && /autoVerify="true"/.test(manifest),
    true,
  ],
  ['links on an iPhone', hosts.every((host) => rights.includes(`applinks:${host}`)), true],
  ['notices of a release', /aps-environment<\/key>\s*<string>production/.test(rights), true],
  [
    'unprotected connections',
    /usesCleartextTraffic="true"|AllowsArbitraryLoads<\/key>\s*<true/.test(manifest + plist),
    false,
  ],
  ['old rights to the storage', manifest.includes('requestLegacyExternalStorage'), false],
  [
    'money in the list of open apps, and a link that is followed again from there',
    /if .*LAUNCHED_FROM_HISTORY.* intent = .*\s+super\.onCreate\(null\)\s+if .*setRecentsScreenshotEnabled\(false\)/.test(
      read('android/app/src/main/java', activity),
    ),
    true,
  ],
  ['its number for Google', /versionCode 57\s+versionName "2\.3\.4"/.test(gradle), true],
  [
    'its number for Apple',
    /ShortVersionString<\/key>\s*<string>2\.3\.4.*BundleVersion<\/key>\s*<string>57/s.test(plist),
    true,
  ],
  ['whose key signs', gradle.match(/\n {8}release \{[^}]*signingConfig signingConfigs\.(\w+)/)?.[1], 'release'],
  ['passwords in files', gradle.includes(RELEASE.ANDROID_KEYSTORE_PASSWORD), false],
  [
    'push on Android',
    read('android/app/google-services.json') + gradle.includes('com.google.gms.google-services'),
    '{}true',
  ],
  ['the map’s key', manifest.includes('geo.API_KEY" android:value="map-key"'), true],
  [
    'copies to another phone',
    manifest.includes('dataExtractionRules="@xml/data_extraction_rules"') &&
      read(res, 'xml/data_extraction_rules.xml').match(
        /<device-transfer>(<exclude [^>]*path="\."\/>)+<\/device-transfer>/,
      )?.length,
    2,
  ],
  ['other apps in its task', /MainActivity"[^>]*taskAffinity=""/.test(manifest), true],
  ['dark dialogs', read(res, 'values/strings.xml').match(/user_interface_style"[^>]*>(\w+)/)?.[1], 'light'],
  ['pages across', /Landscape|UpsideDown/.test(plist), false],
  [
    'own icons',
    [
      'mipmap-xxhdpi/ic_launcher_foreground.webp',
      'drawable-xxhdpi/notification_icon.png',
      'drawable-xxhdpi/splashscreen_logo.png',
    ].every((name) => read(res, name)),
    true,
  ],
];
const faults = EXPECTED.filter(([, found, expected]) => found !== expected);
for (const [what, found, expected] of faults) console.error(`${what}:\n  is        ${found}\n  should be ${expected}`);
process.exitCode = faults.length ? 1 : 0;
