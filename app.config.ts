import { getOriginalEnv } from '@expo/env';
import type { ExpoConfig } from 'expo/config';
import { require as read } from 'tsx/cjs/api';

// Gradle and Xcode may call a Node that does not read TypeScript by itself.
const { asks, blocked, check, collected, onPhones, portraitOnly, reasonsIn } = read(
  './tools/phoneSettings.ts',
  __filename,
) as typeof import('./tools/phoneSettings.ts');

// What .env.local brings serves development. Who builds the app's code reads the settings after this.
if (process.env.APP_RELEASE) process.env = { ...getOriginalEnv(), NODE_ENV: process.env.NODE_ENV, EXPO_NO_DOTENV: '1' };
check(process.env);

const id = process.env.APP_ID ?? 'vn.bank.retail';

const fonts = ['Regular', 'SemiBold', 'Bold'].map((weight) => `./app/assets/fonts/OpenSans-${weight}.ttf`);

const { UPDATES_URL: url, UPDATES_CERTIFICATE: codeSigningCertificate } = process.env;
const updates: ExpoConfig['updates'] = url
  ? { url, codeSigningCertificate, codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' } }
  : { enabled: false };

const { EXPO_PUBLIC_ATTRIBUTION_LINK: link, EXPO_PUBLIC_SECOND_LINK_HOST: secondHost } = process.env;
const hosts = [link && new URL(link).hostname, secondHost];
/** Where one host cannot vouch for the app, older Android phones open the links of none in it. */
const linkHosts = process.env.APP_RELEASE
  ? hosts.filter((host) => !!host)
  : [hosts[0] || 'links.bank.example', hosts[1] || 'open.bank.example'];
/** Apps that this one opens: `zalo:` among the messengers, and the bank's newer app. Phones ask to be told of them. */
const otherApps = [process.env.EXPO_PUBLIC_MESSENGER_HOSTS, process.env.EXPO_PUBLIC_NEW_APP_URL]
  .flatMap((list) => list?.split(',') ?? [])
  .flatMap((address) => address.match(/^([a-z][\w+.-]*):(?!\/\/.*\.)/)?.[1] ?? []);

// Browsers have no safe for keys and PINs: they serve development and tests alone.
const web = process.env.EXPO_PUBLIC_DEV_DOOR ? (['web'] as const) : [];

const BRAND = '#FB6719';

const config: ExpoConfig = {
  name: process.env.APP_NAME ?? 'Mobile Banking',
  slug: 'retail-banking',
  version: process.env.APP_VERSION || '1.0.0',
  scheme: 'qzbwexla',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', ...web],
  icon: './app/assets/phone/icon.png',
  locales: { vi: { ios: reasonsIn('vi') }, en: { ios: reasonsIn('en') } },
  ios: {
    bundleIdentifier: id,
    buildNumber: process.env.APP_BUILD || '1',
    appleTeamId: process.env.APPLE_TEAM,
    supportsTablet: true,
    requireFullScreen: true,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    privacyManifests: collected,
    infoPlist: {
      ...portraitOnly,
      ...reasonsIn('vi'),
      CFBundleDevelopmentRegion: 'vi',
      CFBundleLocalizations: ['vi', 'en'],
      LSApplicationQueriesSchemes: otherApps,
    },
  },
  android: {
    package: id,
    versionCode: Number(process.env.APP_BUILD || 1),
    googleServicesFile: process.env.ANDROID_FIREBASE_FILE,
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: './app/assets/phone/iconFront.png',
      monochromeImage: './app/assets/phone/iconFront.png',
      backgroundColor: BRAND,
    },
    permissions: asks,
    blockedPermissions: blocked,
    intentFilters: linkHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      data: { scheme: 'https', host },
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  web: { bundler: 'metro', output: 'single', lang: 'vi' },
  updates,
  runtimeVersion: { policy: 'appVersion' },
  plugins: [
    ['expo-font', { fonts }],
    [
      'expo-location',
      {
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        motionUsagePermission: false,
        locationFullAccuracyPermission: false,
      },
    ],
    ['expo-splash-screen', { image: './app/assets/phone/launch.png', imageWidth: 120, backgroundColor: '#FFFFFF' }],
    [
      'expo-notifications',
      {
        icon: './app/assets/phone/notice.png',
        color: BRAND,
        defaultChannel: 'default',
        mode: process.env.APP_RELEASE ? 'production' : 'development',
        enableBackgroundRemoteNotifications: true,
      },
    ],
    ['expo-media-library', { granularPermissions: [] }],
    // Android's map ends an app that has no key; with a wrong one it only stays empty. iPhones need none.
    ['react-native-maps', { androidGoogleMapsApiKey: process.env.ANDROID_MAP_KEY || 'development' }],
  ],
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
};

export default onPhones(config, otherApps);
