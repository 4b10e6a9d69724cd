import { readFile } from 'node:fs/promises';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { extname, join, normalize, resolve } from 'node:path';
import { Content } from './call';
import { clerkPage } from './clerkPage';
import { codesPage } from './codesPage';
import { serve } from './desk';
import { inManner } from './manners';
import { smsPage } from './smsPage';
import { Steering } from './steering';
import { isWelcome } from './visitors';
import { type Received, read, Unreadable } from './wire';

const JSON_TYPE = 'application/json; charset=utf-8';
const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': JSON_TYPE,
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
  '.ico': 'image/x-icon',
};

function send(response: ServerResponse, http: number, body: unknown, type = JSON_TYPE) {
  response.writeHead(http, { 'Content-Type': type, 'Cache-Control': 'no-cache' });
  response.end(type === JSON_TYPE && !(body instanceof Buffer) ? JSON.stringify(body) : body);
}

const dist = resolve(__dirname, '../dist');
const assets = resolve(__dirname, '../app/assets');

/** The built app, so that one address serves it and its bank. A path that names no file is one of the app's screens. */
async function sendPage(response: ServerResponse, pathname: string) {
  const file = join(pathname.startsWith('/fonts/') ? assets : dist, normalize(`/${decodeURIComponent(pathname)}`));
  const type = TYPES[extname(file)];
  const content = await readFile(type ? file : join(dist, 'index.html')).catch(() => undefined);
  if (content) return send(response, 200, content, type ?? TYPES['.html']);
  send(response, 404, 'Not found. The built app is served from dist/.', 'text/plain; charset=utf-8');
}

const pause = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

async function answer(steering: Steering, received: Received, response: ServerResponse) {
  const { late = 0, never, after, http, answer } = steering.note(received) ?? {};
  if (late) await pause(late);
  const isSet = http !== undefined || answer !== undefined;
  const served = after || !(isSet || never) ? await serve(steering.bank, received) : undefined;
  const [status, body] = inManner(
    steering.manners,
    !isSet && served ? served : [http ?? 200, { status: http ?? 200, message: '', ...answer }],
  );
  if (never) return;
  if (body instanceof Content) send(response, status, body.content, body.type);
  else send(response, status, body);
}

async function steer(steering: Steering, request: IncomingMessage, response: ServerResponse, url: URL) {
  const act = steering.answers[url.pathname.slice('/test/'.length)];
  if (!act) return send(response, 404, { known: Object.keys(steering.answers) });
  let text = '';
  for await (const part of request) text += part;
  send(response, 200, act(text ? JSON.parse(text) : {}, url.searchParams) ?? null);
}

/** The bank over HTTP. Only with `test` does it obey /test/..., which can read every code and turn back the books. */
export function createBank({ test = false, host = '', log = (_line: string) => {} } = {}): Server {
  const steering = new Steering(test, ({ to, text }) => log(`SMS ${to}: ${text}`));
  return createServer(async (request, response) => {
    if (!isWelcome(request, host)) return response.writeHead(403).end();
    // The development app is served from another port.
    response.setHeader('Vary', 'Origin');
    response.setHeader('Access-Control-Allow-Origin', request.headers.origin ?? '*');
    response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
    response.setHeader('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '*');
    if (request.method === 'OPTIONS') return response.writeHead(204, { 'Access-Control-Max-Age': '600' }).end();
    try {
      const url = new URL(request.url ?? '/', 'http://bank');
      if (test && url.pathname.startsWith('/test/')) return await steer(steering, request, response, url);
      const reader = { english: !(request.headers['accept-language'] ?? 'vi').startsWith('vi') };
      if (test && url.pathname === '/clerk')
        return send(response, 200, clerkPage(steering.bank, reader), TYPES['.html']);
      if (url.pathname === '/codes') return send(response, 200, codesPage(reader), TYPES['.html']);
      if (url.pathname === '/sms') return send(response, 200, smsPage(steering.bank.sms, reader), TYPES['.html']);
      const received = await read(request);
      await (received ? answer(steering, received, response) : sendPage(response, url.pathname));
    } catch (error) {
      if (!(error instanceof Unreadable)) console.error(error);
      if (!response.headersSent) send(response, 400, { status: 400, message: 'This request could not be read' });
    }
  });
}
