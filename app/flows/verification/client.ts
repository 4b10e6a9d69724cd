import { Cache } from '#/core/api/cache';
import { inOwnForm } from '#/core/api/ownForm';
import { noAnswer, request } from '#/core/api/transports';
import type { Body } from '#/core/api/types';
import { Config } from '#/core/config';
import { eventBus } from '#/core/eventBus';
import { HEAP_DATA, storeService } from '#/core/storage/storeService';
import { Translator } from '#/core/translator';
import { Utils } from '#/core/utils';
import { osName } from '#/platform/device';

type Headers = Record<string, string>;
type Flags = {
  isBearer?: boolean;
  /** Asked by somebody who is no customer yet: whoever else has a session on this phone has no part in it. */
  isStranger?: boolean;
  /** Milliseconds that the service may take. */
  limit?: number;
};

export type ServiceAnswer<Data = Body> = {
  status?: number | string;
  code?: string;
  message?: string;
  data?: Data;
} | null;

const isPage = (told: unknown) => typeof told === 'string' && told.trimStart().startsWith('<');

/** Fails as the services do, with a plain record. Where nobody has answered there is neither a status nor a code in it. */
function lost({ message }: Error): never {
  throw { message, answered: false };
}

async function send<Data>(
  method: string,
  url: string,
  body?: unknown,
  headers: Headers = {},
  { isBearer, isStranger, limit = 30_000 }: Flags = {},
) {
  const token = isStranger ? '' : await storeService.getTokenNo();
  const long = Translator.locale === 'en' ? 'en_US' : 'vi_VN';
  const { status, data: told } = await request({
    method,
    url,
    data: body === undefined ? undefined : JSON.stringify(body),
    headers: {
      'Content-Type': 'application/json',
      'Accept-Language': method === 'PATCH' ? long : Translator.locale,
      ...headers,
      Authorization: isBearer ? `Bearer ${token}` : token,
    },
    // No answer in time is a failure like any other: what covers the screen meanwhile must go away.
    timeout: limit,
  }).catch(lost);
  const answer = typeof told === 'object' ? inOwnForm(told as ServiceAnswer<Data>) : null;
  // Any word is a yes, and so is none; a page that somebody on the way has put in its place is no answer.
  if (!answer && (status === 200 ? isPage(told) : status !== 401)) return lost(noAnswer());
  if (status !== 200) return handleError(answer ?? { status }, isStranger || token !== HEAP_DATA.tokenNo);
  return answer;
}

/** Ends the session that the answer belongs to where it says so, uncovers the screen, and fails with what the service said. */
function handleError(error: NonNullable<ServiceAnswer<unknown>>, isOutside: boolean): never {
  if (Number(error.status) === 401 && !isOutside) {
    void Cache.saveLastTimeConnectiton('0');
    eventBus.emit(Config.EVENT_NAMES.user_signout, error);
  }
  Utils.hideLoading();
  throw error;
}

/** JSON calls outside the store, for services that a screen walks through step by step. */
export const AuthApiClient = {
  get: <Data>(url: string, headers?: Headers, flags?: Flags) => send<Data>('GET', url, undefined, headers, flags),
  getBearer: <Data>(url: string, headers?: Headers) => send<Data>('GET', url, undefined, headers, { isBearer: true }),
  post: <Data>(url: string, body?: unknown, headers?: Headers, flags?: Flags) =>
    send<Data>('POST', url, body, headers, flags),
  put: <Data>(url: string, body?: unknown, headers?: Headers, flags?: Flags) =>
    send<Data>('PUT', url, body, headers, flags),
  delete: <Data>(url: string, headers?: Headers) => send<Data>('DELETE', url, undefined, headers),
  patch: <Data>(url: string, body?: unknown, headers?: Headers) => send<Data>('PATCH', url, body, headers),
};

export type AuthVerifyStep = { id: string; type: string; maxAttempt?: number; status?: string };

/** `isUrlOnboarding`: the customer is not signed in yet. */
export type ServiceOptions = { isUrlOnboarding?: boolean };

export type FaceKitAccess = { accessKey: string; secretKey: string; xRequestId: string; xRequestId2: string };

const asked = ({ isUrlOnboarding: isStranger }: ServiceOptions) => [{}, { isStranger }] as const;
const root = () => `${Config.API_URL_EDGE}auth-transaction/client-api`;
const at = ({ isUrlOnboarding }: ServiceOptions, ...path: string[]) =>
  `${root()}/v1${isUrlOnboarding ? '/public' : ''}/auth-verification/${path.map(encodeURIComponent).join('/')}`;

/** The bank's record of one verification and its steps. */
export const AuthTransactionService = {
  getAuthTypeList: (authVerificationId: string, options: ServiceOptions = {}) =>
    AuthApiClient.get<{ verifies?: AuthVerifyStep[] }>(at(options, authVerificationId), ...asked(options)),
  sendOtp: (
    authVerificationId: string,
    authVerificationDetailId: string,
    body: Body = {},
    options: ServiceOptions = {},
  ) =>
    AuthApiClient.post<{ softToken?: { qrString?: string }; fingerPrint?: { challenge?: string } }>(
      at(options, authVerificationId, 'send', authVerificationDetailId),
      body,
      ...asked(options),
    ),
  confirm: (
    authVerificationId: string,
    authVerificationDetailId: string,
    input: string,
    options: ServiceOptions = {},
  ) =>
    AuthApiClient.post(
      at(options, authVerificationId, 'confirm', authVerificationDetailId),
      { deviceType: osName === 'ios' ? 'IOS' : 'ANDROID', input },
      ...asked(options),
    ),
  faceAuthenPutImg: (
    authVerificationId: string,
    authVerificationDetailId: string,
    body: Body,
    options: ServiceOptions = {},
  ) => AuthApiClient.put(at(options, authVerificationId, 'modify', authVerificationDetailId), body, ...asked(options)),
  getTSToken: (authVerificationId: string, authVerificationDetailId: string, options: ServiceOptions = {}) =>
    AuthApiClient.post<FaceKitAccess>(
      at(options, 'trusting-social', authVerificationId, 'token', authVerificationDetailId),
      undefined,
      ...asked(options),
    ),
  checkBiometricsStatus: () =>
    AuthApiClient.getBearer<{ collected?: boolean }>(
      `${Config.API_URL_EDGE}customer/v1/customer/biometrics-collection-status`,
    ),
};

/** A service answers refusals with HTTP 200 too: its own status decides. */
export function accepted<Answer extends ServiceAnswer<unknown>>(answer: Answer): Answer {
  if (Number(answer?.status) > 202) throw answer;
  return answer;
}
