import type { IncomingMessage } from 'node:http';
import type { RequestId } from '../app/core/house';
import { allRequests } from '../app/registry/requests';
import type { Body } from './call';

export type Received = {
  /** The request's id in the app's table; services outside of it have none. */
  id?: RequestId;
  transport: 'classic' | 'gateway' | 'game';
  method: string;
  path: string;
  rest: string[];
  headers: IncomingMessage['headers'];
  body: Body;
  token: string;
  english: boolean;
};

const CLASSIC = '/ZIVAVODiraza/';
const GATEWAY = '/edge/';
/** Services that stand beside both: the games, and the pages that they consist of. */
const GAMES = /\.do$|^\/(mega-game-web|pig-smashing)\//;

/** A path of the table and what a caller may put in its {places} or append to it. */
const TABLE = Object.values(allRequests())
  .map(({ id, uri }) => {
    const [path = ''] = uri.split('?');
    const pattern = path
      .replace(/\/+$/, '')
      .replace(/[.*+?^$()|[\]\\]/g, '\\$&')
      .replace(/\{[^}]*\}/g, '([^/]+)');
    return { id, pattern: new RegExp(`^${pattern}(?:/(.+))?$`), length: path.length, uri };
  })
  .sort((a, b) => b.length - a.length);

const paths = new Set<string>();
for (const { uri } of TABLE) {
  if (paths.has(uri)) throw new Error(`Two requests have the path ${uri}: the bank could not tell them apart`);
  paths.add(uri);
}

function requestAt(path: string): { id?: RequestId; rest: string[] } {
  for (const { id, pattern } of TABLE) {
    const match = pattern.exec(path);
    if (match)
      return {
        id,
        rest: match
          .slice(1)
          .flatMap((part) => part?.split('/') ?? [])
          .map(decodeURIComponent),
      };
  }
  return { rest: [] };
}

async function readAll(request: IncomingMessage): Promise<Buffer> {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part as Buffer);
  return Buffer.concat(parts);
}

export class Unreadable extends Error {}

/** A form's fields. The members of a record name their place in brackets: `addinfo[name]`. */
function fieldsOf(form: URLSearchParams): Body {
  const fields: Body = Object.create(null);
  for (const [name, value] of form) {
    const path = name.replaceAll(']', '').split('[');
    const last = path.pop() as string;
    const place = path.reduce((at, key) => {
      if (typeof at[key] !== 'object') at[key] = Object.create(null);
      return at[key] as Body;
    }, fields);
    place[last] = value;
  }
  return fields;
}

async function bodyOf(request: IncomingMessage): Promise<Body> {
  const raw = await readAll(request);
  const type = request.headers['content-type'] ?? '';
  if (!raw.length) return {};
  try {
    if (type.startsWith('application/json')) return JSON.parse(raw.toString()) ?? {};
    if (type.startsWith('multipart/form-data')) {
      // A form whose type does not name its boundary tells it in its first line.
      const boundary = /boundary=/.test(type)
        ? type
        : `multipart/form-data; boundary=${/^--(.*?)\r?\n/.exec(raw.toString('latin1'))?.[1]}`;
      const form = await new Response(new Uint8Array(raw), { headers: { 'Content-Type': boundary } }).formData();
      return Object.fromEntries(form as unknown as Iterable<[string, unknown]>);
    }
    return fieldsOf(new URLSearchParams(raw.toString()));
  } catch {
    throw new Unreadable();
  }
}

/** What the app asked for, whichever of its roads it took; nothing when the path is not one of the bank's services. */
export async function read(request: IncomingMessage): Promise<Received | undefined> {
  const { pathname, searchParams } = new URL(request.url ?? '/', 'http://bank');
  const { headers, method = 'GET' } = request;
  const root = [CLASSIC, GATEWAY].find((one) => pathname.startsWith(one)) ?? (GAMES.test(pathname) ? '/' : undefined);
  if (!root) return undefined;
  const path = pathname.slice(root.length).replace(/\.do$/, '');

  const body = { ...Object.fromEntries(searchParams), ...(await bodyOf(request)) };
  const { tokenNo, lang } = body;
  const authorization = headers.authorization?.replace(/^Bearer /, '');
  const language = String(lang ?? headers['accept-language'] ?? '');
  delete body.tokenNo;
  delete body.lang;
  return {
    ...requestAt(path),
    transport: root === CLASSIC ? 'classic' : root === GATEWAY ? 'gateway' : 'game',
    method,
    path,
    headers,
    body,
    token: authorization || String(tokenNo ?? ''),
    english: language.startsWith('en'),
  };
}
