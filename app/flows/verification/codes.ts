import type { TextKey } from '#/core/translator';

export const VERIFICATION_TYPE = {
  SMS: 'SMS',
  SOFT_TOKEN: 'SOFT_TOKEN',
  FINGERPRINT: 'FINGERPRINT',
  FACE_AUTHEN: 'FACE_AUTHEN',
  PASSCODE: 'PASSCODE',
  SMM_ST: 'SMM_ST',
  USER_SETTING: 'USER_SETTING',
} as const;

export const RESOLVE_CODE = { DONE: 'DONE', SERVICE_VERIFIES_EMPTY: 'SERVICE_VERIFIES_EMPTY' } as const;

export const REJECT_CODE = {
  authVerificationId_NULL: 'authVerificationId_NULL',
  SERVICE_GET_VERIFIES_ERROR: 'SERVICE_GET_VERIFIES_ERROR',
  CANCEL_RETRY: 'CANCEL_RETRY',
  ERROR: 'ERROR',
  BACK_SCREEN: 'BACK_SCREEN',
  RESET_PIN_SOFT: 'RESET_PIN_SOFT',
  NOT_FACE_AUTH: 'NOT_FACE_AUTH',
  ISSUES_SECURITY: 'ISSUES_SECURITY',
  GO_TO_SETTINGS: 'GO_TO_SETTINGS',
  GO_TO_SOFT_TOKEN: 'GO_TO_SOFT_TOKEN',
} as const;

export type ResolveCode = keyof typeof RESOLVE_CODE;
export type RejectCode = keyof typeof REJECT_CODE;

/** The step that a customer's security type implies. */
export const MAPPING_TYPE_CODE: Record<string, string> = {
  SM: VERIFICATION_TYPE.SMS,
  SO: VERIFICATION_TYPE.SOFT_TOKEN,
  FP: VERIFICATION_TYPE.FINGERPRINT,
  PIN: 'PIN',
  PW: 'PW',
};

/** What a money-moving feature's own requests say of the customer's security type and of their mode. */
export const SecurityType = { SMS: 'SM', SOFT_OTP: 'SO', BIOMETRIC: 'FP' } as const;
export const AuthType = { VERIFY: 'VERIFY', COMPLETE: 'COMPLETE', SOFT_OTP: 'OTP', FACE_AUTH: 'FA' } as const;
export const AuthVerificationType = { B: 'B', D: 'D' } as const;

const codes = (family: string, ...ranges: (number | [number, number])[]) =>
  ranges.flatMap((range) => {
    const [from, to] = typeof range === 'number' ? [range, range] : range;
    return Array.from({ length: to - from + 1 }, (_, i) => `${family}-${String(from + i).padStart(3, '0')}`);
  });

/** After these the customer may try the same step again. */
export const ERROR_CODE_RETRY_LIST: readonly string[] = [
  ...codes('AT', [18, 37], 39, 40, [42, 54], 101, 102, 103, 106, 107, 112, 114),
  'softTokenError',
  'ATF-02',
  'ATF-04',
  'ATF-05',
  'ATF-07',
  'ATF-08',
  ...codes('TS', 1, 2, [5, 13], 15, 16, 18),
];

export const ERROR_CODE_TITLE_2: readonly string[] = [];
export const ERROR_CODE_TITLE_3: readonly string[] = [];
export const ERROR_CODE_TITLE_4: readonly string[] = ['AT-109'];

/** Codes of the face-capture kit as the app knows them. */
export const SDK_MAPPING_ERROR: Record<string, string> = {
  unidentified: 'TS-001',
  authentication_missing_error: 'TS-002',
  sdk_canceled: 'TS-003',
  permission_missing_error: 'TS-004',
  setupSDK: 'TS-005',
  default: 'TS-006',
  access_denied_exception: 'TS-007',
  image_too_large_exception: 'TS-008',
  file_too_large_exception: 'TS-009',
  invalid_image_format_exception: 'TS-010',
  invalid_parameter_exception: 'TS-011',
  request_time_too_skewed: 'TS-012',
  request_timeout_exception: 'TS-013',
  rate_limit_exception: 'TS-014',
  internal_server_error: 'TS-015',
  internal_error: 'TS-015',
  network_error: 'TS-016',
  timeout_error: 'TS-018',
};

export const SDK_MESSAGE_COMMON: readonly string[] = codes('TS', 1, 2, 3, [5, 13], 15, 16, 18);

export type StepError = {
  code?: string;
  message?: string;
  type?: 'softToken' | 'biometrics' | 'sms';
  /** False when the service has said nothing: the same step can be tried again, and no try is used up. */
  answered?: boolean;
};

/** How a step tells the common screen that it failed. */
export type AuthStepError = { step: string; type: 'SERVICE' | 'SDK' | 'DEVICES' | 'FE'; e: StepError };

/** Without `ends` the button opens the phone's own settings and the verification goes on. */
type Button = { text: TextKey; ends?: RejectCode };

/** Failures that lead somewhere: the button beside "close". */
export const WAY_ON: Record<string, Button> = {
  'AT-055': { text: 'common-authen.update', ends: 'NOT_FACE_AUTH' },
  'ATF-09': { text: 'common-authen.reset', ends: 'RESET_PIN_SOFT' },
  'AT-100': { text: 'common-authen.setup', ends: 'GO_TO_SOFT_TOKEN' },
  'AT-104': { text: 'common-authen.setup', ends: 'GO_TO_SOFT_TOKEN' },
  'ATF-06': { text: 'common-authen.setup', ends: 'GO_TO_SOFT_TOKEN' },
  'AT-111': { text: 'common-authen.setup', ends: 'GO_TO_SETTINGS' },
  'AT-113': { text: 'common-authen.setup', ends: 'GO_TO_SETTINGS' },
  'ATF-03': { text: 'common-authen.setup', ends: 'GO_TO_SETTINGS' },
  'ATF-01': { text: 'common-authen.setup' },
};
