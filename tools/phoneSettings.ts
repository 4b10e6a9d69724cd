import { type ConfigPlugin, withAndroidManifest, withMainActivity } from 'expo/config-plugins';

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

/** Android answers "not installed" for an app that was not named, and gives old storage rights to nobody who asks new. */
export const otherAppsOnAndroid: ConfigPlugin<string[]> = (config, schemes) =>
  withAndroidManifest(config, (done) => {
    const { manifest } = done.modResults;
    const intent = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [...(manifest.queries ?? []), { intent }];
    for (const { $ } of manifest.application ?? []) delete $['android:requestLegacyExternalStorage'];
    return done;
  });

/** Android's list of open apps shows no money and no names. The customer can still take pictures of the screen. */
export const hiddenAmongOpenApps: ConfigPlugin = (config) =>
  withMainActivity(config, (done) => {
    const hide = 'if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)';
    done.modResults.contents = done.modResults.contents.replace('super.onCreate(null)', `$&\n    ${hide}`);
    return done;
  });
