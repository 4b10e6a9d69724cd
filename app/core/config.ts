import { Platform } from 'react-native';

/** Settings hold a PEM as one line; the line breaks are written as `\n`. */
const pem = (value = '') => value.replace(/\\n/g, '\n');

/** Without an address of its own, a page asks the bank that it was loaded from. */
const bank = (
  process.env.EXPO_PUBLIC_BANK_URL ||
  (Platform.OS === 'web' ? globalThis.location?.origin : '') ||
  ''
).replace(/\/+$/, '');
const classic = `${bank}/ZIVAVODiraza/`;

const EVENTS = [
  'user_reactive',
  'user_reactive_app',
  'user_signout',
  'user_toast',
  'user_loading',
  'logout_welcome_screen',
  'user_loading_without_modal',
  'user_home',
  'session_locked',
  'user_account',
  'user_change_tab',
  'user_alert_mess',
  'user_alert_change_softtoken',
  'user_alert_go_to_setting',
  'user_action_mess',
  'user_alert_close',
  'user_alert_go_to_upgrade_limit',
  'user_go_to_tranfer_screen',
  'user_change_tranfer',
  'loyalty_arlert_mess',
] as const;

const SURVEYS = [
  'TRANSFER_FAST',
  'TRANSFER',
  'TRANSFER_CARD',
  'TRANSFER_IN_HOUSE',
  'BILLING_SUCCESS',
  'TOPUP_SUCCESS',
  'QR_TRANSFER',
  'QR_PAYMENT',
] as const;
type SurveyIds = Record<`${'PROJECT' | 'INTERCEPT'}_ID_${(typeof SURVEYS)[number]}`, string>;

/** Survey name -> its project id and intercept id. */
const surveys: Record<string, [project: string, intercept: string] | undefined> = JSON.parse(
  process.env.EXPO_PUBLIC_SURVEYS || '{}',
);
const surveyIds = Object.fromEntries(
  SURVEYS.flatMap((name) => [
    [`PROJECT_ID_${name}`, surveys[name]?.[0] ?? ''],
    [`INTERCEPT_ID_${name}`, surveys[name]?.[1] ?? ''],
  ]),
) as SurveyIds;

const cardKey = (base64 = '') => `-----BEGIN PUBLIC KEY-----\n${base64}\n-----END PUBLIC KEY-----`;

/** Card PINs travel under these keys. */
export const cardEncryptKey = {
  DEV: cardKey(process.env.EXPO_PUBLIC_CARD_KEY_DEV),
  PROD: cardKey(process.env.EXPO_PUBLIC_CARD_KEY),
} as const;

/** Protects the user name that stays on the phone. */
export const ConfigRSA = {
  publicKey: pem(process.env.EXPO_PUBLIC_NAME_PUBLIC_KEY),
  privateKey: pem(process.env.EXPO_PUBLIC_NAME_PRIVATE_KEY),
} as const;

export const analyticsPublicKey = pem(process.env.EXPO_PUBLIC_ANALYTICS_PUBLIC_KEY);

const newAppQuery = [
  'af_xp=custom',
  'pid=migration_stack',
  `af_dp=${encodeURIComponent(process.env.EXPO_PUBLIC_NEW_APP_URL ?? '')}`,
  'deep_link_value=MigrationStack',
  'af_force_deeplink=true',
  'module=MigrationStack',
  'flow=FROM_OLD_APP',
  'is_redirect_to_screen=true',
  'UID=',
].join('&');

/** What was fixed when the app was built. Values come from the build's settings; the code holds none of them. */
export const Config = {
  API_URL: classic,
  API_URL_EDGE: `${bank}/edge/`,
  API_URL_GAME: `${bank}/`,
  URL_MEGA_GAME: `${bank}/`,
  /** Asks what the customer thought of a video call. */
  VIDEO_CALL_SURVEY_URL: process.env.EXPO_PUBLIC_VIDEO_CALL_SURVEY_URL ?? '',
  /** The bank's public site; without one the bank itself has the pages. */
  URL_SITE: (process.env.EXPO_PUBLIC_PAGES_SITE || classic).replace(/\/+$/, ''),
  URL_OPTRANS_SUPPORT: `${classic}static/csd/index.html`,
  URL_GUIDES: process.env.EXPO_PUBLIC_SUPPORT_GUIDES || `${classic}static/v2/`,
  /** A map's pictures, by {z}oom, column {x} and row {y}. */
  URL_MAP: process.env.EXPO_PUBLIC_MAP_TILES || `${bank}/edge/map/{z}/{x}/{y}.png`,
  URL_TRUSTING: process.env.EXPO_PUBLIC_IDENTITY_URL || `${bank}/edge/identity`,
  /** The bank's terms of use. */
  URL_TERMS: process.env.EXPO_PUBLIC_TERMS_URL ?? '',
  /** The draw's rules in full; the bank itself has them where no page does. */
  URL_LUCKY_MONEY_RULES: process.env.EXPO_PUBLIC_LUCKY_MONEY_RULES || `${classic}static/v2/lucky-money.pdf`,
  /** Shown under some results; none without it. */
  URL_RESULT_BANNER: process.env.EXPO_PUBLIC_RESULT_BANNER_URL ?? '',
  CARD_ENCRYPT_KEY: cardEncryptKey.PROD,
  APP_ID_ONESIGNAL: process.env.EXPO_PUBLIC_PUSH_APP_ID ?? '',
  isProd: true,
  appsflyerIdApp: {
    ios: process.env.EXPO_PUBLIC_STORE_ID_IOS ?? '',
    android: process.env.EXPO_PUBLIC_STORE_ID_ANDROID ?? '',
    devKey: process.env.EXPO_PUBLIC_ATTRIBUTION_KEY ?? '',
    oneLink: `${process.env.EXPO_PUBLIC_ATTRIBUTION_LINK ?? ''}?af_dp=${encodeURIComponent('qzbwexla://applink')}`,
  },
  /** Minutes in the background after which the session locks. */
  SREEN_TIMEOUT: 2,
  PINSTFailMaxCount: 5,
  CARDPINSTFailMaxCount: 5,
  /** Milliseconds. */
  PINSTLockPeriod: 30_000,
  phoneNumber: process.env.EXPO_PUBLIC_HOTLINE ?? '',
  /** Free of charge; the usual one where the bank has no other. */
  freePhoneNumber: process.env.EXPO_PUBLIC_FREE_HOTLINE || process.env.EXPO_PUBLIC_HOTLINE || '',
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? '',
  /** Salt of the request checksum. */
  beltoxyz: process.env.EXPO_PUBLIC_CHECKSUM_SALT ?? '',
  /** By it the bank knows that this app asks for a newcomer's code. */
  codeRequestWord: process.env.EXPO_PUBLIC_CODE_REQUEST_WORD ?? '',
  /** Stand in a code's place once all steps of a verification have passed: single transfers, and split ones and batches. */
  verifiedCode: process.env.EXPO_PUBLIC_VERIFIED_CODE ?? '',
  verifiedBatchCode: process.env.EXPO_PUBLIC_VERIFIED_BATCH_CODE ?? '',
  /** The only places that a transfer's receipt may go back to. */
  messengerHosts: (process.env.EXPO_PUBLIC_MESSENGER_HOSTS ?? '').split(',').filter(Boolean),
  stringekyc: process.env.EXPO_PUBLIC_ONBOARDING_TEXT ?? '',
  /** The bank's name in full. */
  bankName: process.env.EXPO_PUBLIC_BANK_NAME ?? '',
  BANKID: process.env.EXPO_PUBLIC_BANK_ID ?? '',
  BANKID_VOXA: process.env.EXPO_PUBLIC_SISTER_BANK_ID ?? '',
  EVENT_NAMES: Object.fromEntries(EVENTS.map((name) => [name, name])) as {
    readonly [Name in (typeof EVENTS)[number]]: Name;
  },
  /** Number of the attribution tracker among the log types. */
  EVENT_TRACKING: { NEW_EKYC: 0 },
  CURRENT_ACCOUNT_TYPE: { TKT: 'tai_khoan_thuong', QUILLA: 'tai_khoan_quilla' },
  PARTNER_NAME_INSIDER: 'qzb',
  BRAND_ID: 'radevoderod',
  PROJECT_ID: surveys.DEFAULT?.[0] ?? '',
  PROJECT_ID_EKYC: surveys.EKYC?.[0] ?? '',
  INTERCEPT_ID_EKYC_SUCCESS: surveys.EKYC?.[1] ?? '',
  ...surveyIds,
  /** The caller appends the customer's identifier. */
  LINK_NEW_APP: `${process.env.EXPO_PUBLIC_NEW_APP_LINK ?? ''}?${newAppQuery}`,
} as const;
