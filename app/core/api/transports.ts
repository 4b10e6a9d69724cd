import axios, { type AxiosRequestConfig, type AxiosResponse } from 'axios';
import { storeService } from '#/core/storage/storeService';
import { Translator, t } from '#/core/translator';
import { osName } from '#/platform/device';
import { isOnline } from '#/platform/network';
import { inOwnForm } from './ownForm';
import type { ApiMeta, ApiResponseEnvelope, Body, Failure } from './types';

type Transport = {
  sends: 'form' | 'json' | 'multipart';
  /** Where the language travels: in the body or as a header, in its long or short form. */
  language?: 'body' | 'long' | 'short';
  authorization?: 'bare' | 'always' | 'bearer';
  tokenInBody?: 'always' | 'known';
  os?: boolean;
  keepsInforError?: boolean;
};

const TRANSPORTS = {
  fetch1: { sends: 'form', language: 'body', tokenInBody: 'always' },
  fetchGame: { sends: 'json', language: 'long', authorization: 'bare', tokenInBody: 'known' },
  fetchGameMegaGame: { sends: 'json', authorization: 'always', tokenInBody: 'known' },
  fetchEdge: { sends: 'json', language: 'short', authorization: 'bearer', tokenInBody: 'known' },
  fetchLoyalty: { sends: 'json', language: 'short', authorization: 'bearer', tokenInBody: 'known', os: true },
  fetchFormData: { sends: 'multipart', language: 'body', tokenInBody: 'known' },
  fetchHalden: { sends: 'json', language: 'short', authorization: 'bearer', keepsInforError: false },
} satisfies Record<string, Transport>;

export type TransportName = keyof typeof TRANSPORTS;

export type CallOptions = {
  body?: Body | FormData;
  timeout?: number;
  traceId?: string;
  needAuthen?: boolean;
  os?: boolean;
  /** False keeps the session token out of the body. */
  tokenInBody?: boolean;
};

export const TIMED_OUT = 'ECONNABORTED';

const asText = (value: unknown) =>
  typeof value === 'object' && value !== null ? JSON.stringify(value) : String(value);

/**
 * Fields as a query or form: every key and value percent-encoded, in their order; absent values stay out. The members of
 * a record or list name their place in brackets: `address[city]`, `item[0][code]`.
 */
export const encodeFields = (fields: Body) =>
  Object.entries(fields)
    .flatMap(([key, value]) => pairsOf(key, value))
    .join('&');

function pairsOf(key: string, value: unknown): string[] {
  if (value === undefined) return [];
  if (isRecord(value)) return Object.entries(value).flatMap(([name, inner]) => pairsOf(`${key}[${name}]`, inner));
  return [`${encodeURIComponent(key)}=${encodeURIComponent(String(value ?? ''))}`];
}

const isEmpty = (value: unknown) =>
  value === undefined || value === null || value === '' || (typeof value === 'object' && !Object.keys(value).length);

export class ApiRejection extends Error implements Failure {
  status = '';
  code = '';
  data: unknown;
  answered = true;
  unsent?: boolean;

  constructor(fields: Partial<Record<keyof Failure, unknown>>) {
    super(asText(fields.message ?? ''));
    this.status = asText(fields.status ?? '');
    this.code = asText(fields.code ?? '');
    this.data = fields.data;
    this.answered = fields.answered !== false;
    if (fields.unsent) this.unsent = true;
  }
}

/** Nobody has answered, or not in a way that says anything. */
export const noAnswer = (code = TIMED_OUT) =>
  new ApiRejection({ code, message: t('application.interrupted'), answered: false });

/** The one way out to the bank's services. What gets no answer fails with words for the customer. */
export async function request<Answer>(config: AxiosRequestConfig) {
  // Afterwards is too late to ask: a tunnel can swallow the answer.
  const hadNetwork = isOnline();
  // The phone would write answers to its disk, and might give them to the next customer.
  const headers = { ...config.headers, 'Cache-Control': 'no-store' };
  try {
    return await axios.request<Answer>({ ...config, headers, validateStatus: null });
  } catch (error) {
    if (axios.isAxiosError(error) && error.code === TIMED_OUT) throw noAnswer();
    if (await hadNetwork) throw noAnswer('');
    throw new ApiRejection({ message: t('application.network_error'), answered: false, unsent: true });
  }
}

/** What counts as success, and what of the envelope becomes the answer. */
export function mapApiResponse(envelope: ApiResponseEnvelope, keepsInforError = true): ApiResponseEnvelope {
  const { status, message, data, peekData } = envelope;
  const code = Number(status);
  if (code === 202) return { ...envelope, data: { status, message, data } };
  if (code === 200) {
    // A list has no place for it.
    if (isEmpty(peekData) || Array.isArray(data)) return envelope;
    return { ...envelope, data: { messReward: peekData, ...(isRecord(data) ? (data as Body) : { data }) } };
  }
  if (code >= 400 && code <= 500) {
    const first = envelope.errors?.[0];
    throw new ApiRejection({
      status,
      message: first ? first.message : message,
      code: first ? first.code : (envelope.code ?? (keepsInforError ? envelope.inforError : undefined)),
      data: isEmpty(data) ? (first ?? {}) : data,
    });
  }
  // The bank itself has given up waiting for somebody else.
  if (code === 504)
    throw new ApiRejection({ status, message: message || t('application.interrupted'), answered: false });
  throw new ApiRejection({ status, message });
}

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** Sends once and maps the answer; fails with a `ApiRejection`, which never holds the request. */
export async function call(
  name: TransportName,
  url: string,
  method: NonNullable<ApiMeta['method']>,
  { body, timeout = 30_000, traceId, needAuthen = true, os, tokenInBody = true }: CallOptions = {},
): Promise<ApiResponseEnvelope> {
  const transport: Transport = TRANSPORTS[name];
  const token = await storeService.getTokenNo();
  const english = Translator.locale === 'en';
  const long = english ? 'en_US' : 'vi_VN';
  const headers: Record<string, string> = {};
  const added: Body = {};

  if (transport.language === 'body') added.lang = long;
  if (transport.language === 'long') headers['Accept-Language'] = long;
  if (transport.language === 'short') headers['Accept-Language'] = english ? 'en' : 'vi';
  if (transport.os || os) headers.os = osName === 'android' ? 'android' : 'ios';
  if (transport.authorization === 'always' || (transport.authorization === 'bare' && token))
    headers.Authorization = token;
  if (transport.authorization === 'bearer' && token && needAuthen) headers.Authorization = `Bearer ${token}`;
  if (traceId) headers.TraceId = traceId;
  if (transport.tokenInBody === 'always' || (transport.tokenInBody && token && tokenInBody)) added.tokenNo = token;

  let data: string | FormData | undefined;
  if (transport.sends === 'multipart') {
    data = body as FormData;
    // A form that is sent once more has them already.
    for (const [key, value] of Object.entries(added)) if (!data.getAll(key).length) data.append(key, String(value));
    headers['Content-Type'] = 'multipart/form-data';
  } else if (method !== 'GET') {
    const fields = { ...(body as Body), ...added };
    data = transport.sends === 'form' ? encodeFields(fields) : JSON.stringify(fields);
  }
  if (transport.sends === 'form') headers['Content-Type'] = 'application/x-www-form-urlencoded;';
  if (transport.sends === 'json') headers['Content-Type'] = 'application/json';

  const answer = await request<ApiResponseEnvelope>({ url, method, data, headers, timeout });
  if (answer.status >= 300) throw refusalIn(answer);
  const envelope = inOwnForm(answer.data);
  if (!isRecord(envelope)) throw noAnswer();
  return mapApiResponse(envelope, transport.keepsInforError);
}

/** Never holds the request, which the response would bring along. */
function refusalIn({ status, data: told }: AxiosResponse<ApiResponseEnvelope>) {
  const { data, errors, ...envelope } = inOwnForm(told) ?? {};
  const { message, code, errorCode = code } = errors?.[0] ? { ...envelope, ...errors[0] } : envelope;
  const answered = !GIVEN_UP.includes(status) && (status < 500 || Boolean(message));
  return new ApiRejection({
    status,
    message: message || (!answered && t('application.interrupted')) || '',
    data,
    code: errorCode,
    answered,
  });
}

/** Somebody on the way may answer in the bank's place, or give up waiting for it, although the bank did what was asked. */
const GIVEN_UP = [408, 502, 504];
