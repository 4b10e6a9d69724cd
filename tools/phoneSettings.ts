import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withGradleProperties,
  withInfoPlist,
  withMainActivity,
} from 'expo/config-plugins';

type Settings = Record<string, string | undefined>;

/** No code of the app is of use without these; `node tools/settings.mjs` makes a set for development. */
const KEYS = ['EXPO_PUBLIC_NAME_PUBLIC_KEY', 'EXPO_PUBLIC_NAME_PRIVATE_KEY', 'EXPO_PUBLIC_CARD_KEY'];
/** What every customer finds in the app and can press: without its address nothing would open, and nothing be said. */
const PLACES_TO_OPEN = [
  ...['EXPO_PUBLIC_SUPPORT_EMAIL', 'EXPO_PUBLIC_SUPPORT_ZALO', 'EXPO_PUBLIC_SUPPORT_FACEBOOK'],
  ...['EXPO_PUBLIC_SUPPORT_PAGE', 'EXPO_PUBLIC_SUPPORT_CARD_SMS', 'EXPO_PUBLIC_WEB_SITE', 'EXPO_PUBLIC_EBANKING_URL'],
  ...['EXPO_PUBLIC_VIDEO_CALL_SURVEY_URL', 'EXPO_PUBLIC_STORE_ID_ANDROID', 'EXPO_PUBLIC_STORE_ID_IOS'],
];
/** Without these the stores refuse an upload, or customers have an app that cannot pay, sign in or call the bank. */
export const RELEASE = [
  ...['APP_VERSION', 'APP_BUILD', 'EXPO_PUBLIC_BANK_URL', 'EXPO_PUBLIC_BANK_NAME', 'EXPO_PUBLIC_BANK_ID'],
  ...['EXPO_PUBLIC_SISTER_BANK_ID', 'EXPO_PUBLIC_HOTLINE', 'EXPO_PUBLIC_TERMS_URL', 'EXPO_PUBLIC_CHECKSUM_SALT'],
  ...['EXPO_PUBLIC_VERIFIED_CODE', 'EXPO_PUBLIC_VERIFIED_BATCH_CODE', 'EXPO_PUBLIC_DOCUMENT_KEY'],
  ...['EXPO_PUBLIC_CODE_REQUEST_WORD', 'EXPO_PUBLIC_ANALYTICS_PUBLIC_KEY', ...KEYS, ...PLACES_TO_OPEN],
];
const PHONES: Record<string, readonly string[] | undefined> = {
  android: [
    ...['ANDROID_MAP_KEY', 'ANDROID_FIREBASE_FILE'],
    ...['ANDROID_KEYSTORE', 'ANDROID_KEYSTORE_PASSWORD', 'ANDROID_KEY_ALIAS'],
  ],
  ios: ['APPLE_TEAM'],
};

const isJson = (text: string) => {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
};

/** Stops a build that its settings would make useless or unsafe, and says all that is wrong with them. */
export function check(settings: Settings, phone = settings.APP_RELEASE) {
  const { APP_RELEASE, NODE_ENV, APP_BUILD, EXPO_PUBLIC_BANK_URL, EXPO_PUBLIC_SURVEYS } = settings;
  const needed = APP_RELEASE ? [...RELEASE, ...(PHONES[phone ?? ''] ?? [])] : NODE_ENV === 'production' ? KEYS : [];
  const missing = needed.filter((name) => !settings[name]);
  const faults = [
    missing.length && `These settings are missing: ${missing.join(', ')}`,
    APP_RELEASE &&
      settings.EXPO_PUBLIC_DEV_DOOR &&
      'EXPO_PUBLIC_DEV_DOOR is for development: a release has no such door',
    APP_RELEASE &&
      EXPO_PUBLIC_BANK_URL &&
      !EXPO_PUBLIC_BANK_URL.startsWith('https://') &&
      'EXPO_PUBLIC_BANK_URL has to begin with https://, phones open no other address',
    APP_BUILD && !/^[1-9]\d*$/.test(APP_BUILD) && 'APP_BUILD has to be a whole number',
    EXPO_PUBLIC_SURVEYS && !isJson(EXPO_PUBLIC_SURVEYS) && 'EXPO_PUBLIC_SURVEYS has to be JSON',
    // New code from outside runs only when it carries the bank's signature.
    settings.UPDATES_URL && !settings.UPDATES_CERTIFICATE && 'UPDATES_URL needs UPDATES_CERTIFICATE',
  ].filter(Boolean);
  if (faults.length) throw new Error(faults.join('\n'));
}

/** Why the app asks, as the phone says it: Vietnamese, English. */
const REASONS = {
  NSCameraUsageDescription: [
    'Ứng dụng dùng camera để quét mã QR, chụp giấy tờ, chụp ảnh đại diện và gọi video với ngân hàng.',
    'The camera scans QR codes, takes pictures of documents and of you for your profile, and serves video calls with the bank.',
  ],
  NSContactsUsageDescription: [
    'Ứng dụng mở danh bạ khi Quý khách chọn người nhận tiền hoặc số điện thoại cần nạp.',
    'Contacts open when you choose whom to pay or which phone number to top up.',
  ],
  NSFaceIDUsageDescription: [
    'Face ID giúp Quý khách đăng nhập và xác nhận giao dịch nhanh hơn.',
    'Face ID signs you in and confirms transactions quickly.',
  ],
  NSLocationWhenInUseUsageDescription: [
    'Ứng dụng dùng vị trí của Quý khách để tìm ATM, chi nhánh gần nhất và bảo vệ giao dịch.',
    'Your location finds the nearest ATM or branch and protects your transactions.',
  ],
  NSMicrophoneUsageDescription: [
    'Ứng dụng dùng micro khi Quý khách gọi video với ngân hàng.',
    'The microphone serves video calls with the bank.',
  ],
  NSPhotoLibraryUsageDescription: [
    'Ứng dụng đọc ảnh mà Quý khách chọn, ví dụ ảnh có mã QR thanh toán hoặc ảnh đại diện.',
    'The app reads the photos that you choose, such as one with a payment code or for your profile.',
  ],
  NSPhotoLibraryAddUsageDescription: [
    'Ứng dụng lưu mã QR và biên lai của Quý khách vào thư viện ảnh.',
    'The app saves your QR codes and receipts to your photos.',
  ],
} as const;

export const reasonsIn = (language: 'vi' | 'en') =>
  Object.fromEntries(Object.entries(REASONS).map(([name, texts]) => [name, texts[language === 'vi' ? 0 : 1]]));

/** What libraries bring besides, such as the right to vibrate, asks the customer nothing. */
export const asks = ['CAMERA', 'RECORD_AUDIO', 'MODIFY_AUDIO_SETTINGS', 'READ_CONTACTS', 'ACCESS_FINE_LOCATION'].map(
  (name) => `android.permission.${name}`,
);
/** Libraries would ask for these, the app needs none of them: pictures are chosen in the phone's own picker. */
export const blocked = [
  'SYSTEM_ALERT_WINDOW',
  'WRITE_CONTACTS',
  'READ_EXTERNAL_STORAGE',
  'READ_MEDIA_IMAGES',
  'READ_MEDIA_VIDEO',
  'READ_MEDIA_AUDIO',
  'READ_MEDIA_VISUAL_USER_SELECTED',
].map((name) => `android.permission.${name}`);

const UPRIGHT = ['UIInterfaceOrientationPortrait'];
export const portraitOnly = {
  UISupportedInterfaceOrientations: UPRIGHT,
  'UISupportedInterfaceOrientations~ipad': UPRIGHT,
};

const data = (type: string, ...purposes: ('AppFunctionality' | 'Analytics')[]) => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: false,
  NSPrivacyCollectedDataTypePurposes: purposes.map((purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`),
});
const api = (category: string, reason: string) => ({
  NSPrivacyAccessedAPIType: `NSPrivacyAccessedAPICategory${category}`,
  NSPrivacyAccessedAPITypeReasons: [reason],
});

/** What the bank learns through the app, for Apple's privacy manifest. */
export const collected = {
  NSPrivacyTracking: false,
  NSPrivacyCollectedDataTypes: [
    ...['Name', 'EmailAddress', 'PhoneNumber', 'PhysicalAddress', 'PaymentInfo', 'OtherFinancialInfo'].map((type) =>
      data(type, 'AppFunctionality'),
    ),
    ...['PhotosorVideos', 'PreciseLocation', 'SensitiveInfo'].map((type) => data(type, 'AppFunctionality')),
    ...['UserID', 'DeviceID', 'ProductInteraction'].map((type) => data(type, 'AppFunctionality', 'Analytics')),
  ],
  NSPrivacyAccessedAPITypes: [
    api('UserDefaults', 'CA92.1'),
    api('FileTimestamp', 'C617.1'),
    api('SystemBootTime', '35F9.1'),
    api('DiskSpace', 'E174.1'),
  ],
};

const NOTHING_LEAVES = 'data_extraction_rules';
const PLACES = ['root', 'file', 'database', 'sharedpref', 'external'];
const DEVICE_PLACES = PLACES.slice(0, 4).map((place) => `device_${place}`);

/** Android copies an app to the customer's next phone also where backups are off. */
const keptOnThisPhone: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (done) => {
      const folder = join(done.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      const all = [...PLACES, ...DEVICE_PLACES].map((place) => `<exclude domain="${place}" path="."/>`).join('');
      const ways = ['cloud-backup', 'device-transfer'].map((way) => `<${way}>${all}</${way}>`).join('');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, `${NOTHING_LEAVES}.xml`), `<data-extraction-rules>${ways}</data-extraction-rules>\n`);
      return done;
    },
  ]);

const ASKED = 'public void onPermissionRequest(final PermissionRequest request) {';
const ONLY_CALLS = 'if (!mAllowsProtectedMedia) { request.deny(); return; }';

/**
 * Android's web view hands camera and microphone to every page and frame once the app has them. Its library has no setting
 * against that, so the line is written into it: only a page that is opened as a call is given any (`WebPage.tsx`).
 */
const onlyCallsSeeAndHear: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (done) => {
      const library = 'node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview';
      const file = join(done.modRequest.projectRoot, library, 'RNCWebChromeClient.java');
      const code = readFileSync(file, 'utf8');
      if (!code.includes(ASKED)) throw new Error('The web view has changed: nobody would keep pages from the camera');
      if (code.includes(ONLY_CALLS)) return done;
      // Other projects on this machine may share the file.
      rmSync(file);
      writeFileSync(file, code.replace(ASKED, `${ASKED}\n        ${ONLY_CALLS}`));
      return done;
    },
  ]);

const manifestOf =
  (otherApps: readonly string[]): ConfigPlugin =>
  (config) =>
    withAndroidManifest(config, (done) => {
      check(process.env, 'android');
      const { manifest } = done.modResults;
      // Android answers "not installed" for an app that was not named.
      const intent = otherApps.map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      }));
      // By Google's store the app knows whether the phone has Google's services.
      const store = [{ $: { 'android:name': 'com.android.vending' } }];
      manifest.queries = [...(manifest.queries ?? []), { package: store, intent }];

      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(done.modResults);
      Object.assign(application.$, {
        'android:dataExtractionRules': `@xml/${NOTHING_LEAVES}`,
        // The app speaks no language that is written from right to left: its rows and PIN keys would stand backwards.
        'android:supportsRtl': 'false',
      });

      const activity = AndroidConfig.Manifest.getMainActivityOrThrow(done.modResults);
      // Another app could lay its page into a task that is named after this one.
      Object.assign(activity.$, { 'android:taskAffinity': '' });
      // The app has its own size of letters and its own language: the phone's need not start its pages anew.
      activity.$['android:configChanges'] += '|fontScale|locale|layoutDirection';
      return done;
    });

/** Up to Android 12 only what may not be photographed stays out of the list; a page with a secret is that already. */
const COVERED = `
  private var wasSecret = false

  override fun onPause() {
    super.onPause()
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) return
    wasSecret = (window.attributes.flags and WindowManager.LayoutParams.FLAG_SECURE) != 0
    window.addFlags(WindowManager.LayoutParams.FLAG_SECURE)
  }

  override fun onResume() {
    super.onResume()
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU || wasSecret) return
    window.clearFlags(WindowManager.LayoutParams.FLAG_SECURE)
  }
`;

/**
 * Each link and message is followed once. Android starts a page that it has closed with what had opened it first, and hands
 * over what opens it now before any of the app's code could hear it; the code asks for that later. Where the code has
 * outlived its page it asks no more, and is told.
 */
const FOLLOWED_ONCE = `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;
const ANEW = 'savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0';

/** Android's list of open apps shows no money and no names, though the customer can still take pictures of the screen. */
const amongOpenApps: ConfigPlugin = (config) =>
  withMainActivity(config, (done) => {
    const page = 'class MainActivity : ReactActivity() {';
    const start = 'super.onCreate(null)';
    const lines = [
      `if (${ANEW}) setIntent(Intent(this, MainActivity::class.java))`,
      'val isRunning = reactHost?.currentReactContext != null',
      start,
      'if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)',
      'if (isRunning && intent.data != null) onNewIntent(intent)',
    ];
    done.modResults.contents = done.modResults.contents
      .replace('import android.os.Build\n', 'import android.content.Intent\n$&import android.view.WindowManager\n')
      .replace(page, page + COVERED + FOLLOWED_ONCE)
      .replace(start, lines.join('\n    '));
    return done;
  });

/** Otherwise a message that was tapped while the app was closed is dropped, as the page is not ready for it yet. */
const readyAtOnce: ConfigPlugin = (config) =>
  withGradleProperties(config, (done) => {
    done.modResults.push({ type: 'property', key: 'EX_UPDATES_ANDROID_DELAY_LOAD_APP', value: 'false' });
    return done;
  });

/** The passwords are read when the app is built: they stand in no file. A key has the password of its store. */
const KEY = `signingConfigs {
        release {
            def store = System.getenv('ANDROID_KEYSTORE')
            if (store) storeFile file(store)
            storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias System.getenv('ANDROID_KEY_ALIAS')
            keyPassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
        }`;

const signed: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (done) => {
    done.modResults.contents = done.modResults.contents
      .replace('signingConfigs {', KEY)
      .replace(/(\n {8}release \{[^}]*signingConfig signingConfigs\.)debug/, '$1release');
    return done;
  });

/** An iPhone writes answers of the bank to its disk by itself, papers among them. */
const answersNotKept: ConfigPlugin = (config) =>
  withAppDelegate(config, (done) => {
    const start = 'let delegate = ReactNativeDelegate()';
    done.modResults.contents = done.modResults.contents.replace(
      start,
      `URLCache.shared.diskCapacity = 0\n    ${start}`,
    );
    return done;
  });

const checkedForIphones: ConfigPlugin = (config) =>
  withInfoPlist(config, (done) => {
    check(process.env, 'ios');
    return done;
  });

export const onPhones: ConfigPlugin<readonly string[]> = (config, otherApps) =>
  [
    manifestOf(otherApps),
    keptOnThisPhone,
    onlyCallsSeeAndHear,
    amongOpenApps,
    readyAtOnce,
    answersNotKept,
    checkedForIphones,
    ...(process.env.APP_RELEASE ? [signed] : []),
  ].reduce((done, plugin) => plugin(done), config);
