/*
 * Turns a received request into the HTTP status and body that go back. The handler is found by the
 * request's id or, without one, by method and path; it then gets a call object with the body, the
 * language and the bank. Open handlers run at once, the others only after the session and the
 * first sign-in have been checked. Handlers refuse by throwing, and serve turns what they throw
 * into an envelope.
 */
import type { Bank } from './bank';
import { type Call, Content, Refusal, Reply, refuse, type Words, wordsFor } from './call';
import { isSettled } from './people';
import { FIRST_SIGN_IN, OPEN, OPEN_SERVICES, SERVICES, SIGNED_IN } from './registry';
import type { Received } from './wire';

type Handler = (call: Call) => unknown;
const handlers = (table: object) => table as Record<string, Handler | undefined>;

/**
 * Open services are listed first, so they win where two patterns fit the same path.
 */
const SERVICE_PATHS = [
  ...Object.entries(OPEN_SERVICES).map((entry) => [...entry, true] as const),
  ...Object.entries(SERVICES).map((entry) => [...entry, false] as const),
].map(([key, answer, isOpen]) => {
  const [method, path = ''] = key.split(' ');
  // Escaping must come before the groups are put in, or it would spoil their own question marks.
  // /cards/{no}.pdf becomes /cards/(?<no>[^/]+)\.pdf, where a part is never empty and never spans
  // a slash.
  const pattern = path.replace(/[.+?]/g, '\\$&').replace(/\{(\w+)\}/g, '(?<$1>[^/]+)');
  return { method, pattern: new RegExp(`^${pattern}$`), answer: answer as Handler, isOpen };
});

/** Who answers, whether a session is needed, and the named parts of the path. */
function find({ id, method, path }: Received): { answer?: Handler; isOpen?: boolean; parts?: Record<string, string> } {
  // An id decides alone: an unknown one yields no handler, and the path is not tried.
  if (id) {
    const open = handlers(OPEN)[id];
    return open ? { answer: open, isOpen: true } : { answer: handlers(SIGNED_IN)[id] };
  }
  for (const { pattern, answer, isOpen, ...service } of SERVICE_PATHS) {
    const match = service.method === method && pattern.exec(path);
    if (match) return { answer, isOpen, parts: { ...match.groups } };
  }
  return {};
}

const ABSENT: Words = ['Chức năng này chưa được hỗ trợ', 'This service is not available yet'];
const BROKEN: Words = [
  'Hệ thống đang bận. Quý khách vui lòng thử lại sau.',
  'The system is busy. Please try again later.',
];

function answer(bank: Bank, received: Received): unknown {
  const { id, body, token, english, rest, method, headers } = received;
  const { answer, isOpen, parts = {} } = find(received);
  // Only null and undefined become empty; 0 and false stay as '0' and 'false'.
  const text = (field: string) => (body[field] === undefined || body[field] === null ? '' : String(body[field]));
  const call: Call = {
    bank,
    body,
    text,
    flag: (field) => text(field) === 'true',
    english,
    say: (words) => wordsFor({ english }, words),
    rest,
    path: Object.fromEntries(Object.entries(parts).map(([name, part]) => [name, decodeURIComponent(part)])),
    method,
    header: (name) => String(headers[name.toLowerCase()] ?? ''),
    address: `http://${headers.host}`,
  };
  // Due work is done before the session is looked up, so every handler sees the bank as of now.
  bank.catchUp();
  if (answer && isOpen) return answer(call);

  // The session is checked before the missing handler, so an ended session gets its 401 even for
  // an unknown request.
  const { customer, session } = bank.sessionOf(token);
  if (!answer) throw refuse(404, ABSENT, 'CM-501');
  // The ids in FIRST_SIGN_IN are let through, as otherwise nobody could finish that sign-in.
  if (id && !FIRST_SIGN_IN.has(id) && !isSettled(customer.phones.get(session.phone)))
    throw refuse(400, ['Vui lòng hoàn tất lần đăng nhập đầu tiên', 'Please finish your first sign-in'], 'AU-008');
  customer.english = english;
  return answer({ ...call, customer, session } as Call);
}

/**
 * Answers a request in the bank's envelope. The app's requests find business errors inside HTTP 200, services outside
 * its table find them in the HTTP status too; a session that has ended is always HTTP 401.
 */
export async function serve(bank: Bank, received: Received): Promise<[http: number, body: object]> {
  try {
    // Without this await, a rejection from an asynchronous handler would escape the catch.
    const data = await answer(bank, received);
    if (data instanceof Content) return [200, data];
    // An envelope is spread last and can replace the status, for example with 202. A missing
    // result becomes null, so that the field survives in JSON.
    return [200, { status: 200, message: '', ...(data instanceof Reply ? data.envelope : { data: data ?? null }) }];
  } catch (error) {
    const { status, words, code, data } = error instanceof Refusal ? error : refuse(500, BROKEN, 'CM-500');
    if (!(error instanceof Refusal) || code === 'CM-501')
      console.error(received.id ?? received.path, error instanceof Refusal ? error.message : error);
    // With an id, 404 travels as HTTP 200 and 401 stays 401. Without one, 404 stays 404, and a
    // status below 400 is raised to 400.
    const http = received.id && status !== 401 ? 200 : Math.max(status, 400);
    return [http, { status, message: words[received.english ? 1 : 0], code, data }];
  }
}
