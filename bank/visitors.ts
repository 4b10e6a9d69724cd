import type { IncomingMessage } from 'node:http';
import { isIP } from 'node:net';
import { hostname } from 'node:os';

const hostOf = (address: string) => {
  try {
    return new URL(address).hostname.replace(/^\[|\]$/g, '');
  } catch {
    return '';
  }
};
const isHere = (host: string) =>
  host === 'localhost' || host === '::1' || (isIP(host) === 4 && host.startsWith('127.'));

const computer = hostname()
  .toLowerCase()
  .replace(/\.local$/, '');

/**
 * Every web site that a developer has open can reach this machine. The bank answers the app, its own pages and phones.
 * `named` is the host that it was started for.
 */
export function isWelcome({ headers, url = '' }: IncomingMessage, named = '') {
  const host = hostOf(`http://${headers.host}`);
  // A stranger's name can be made to lead here. An address in figures cannot, and phones and emulators use one.
  if (!isHere(host) && !isIP(host) && ![named, computer, `${computer}.local`].includes(host)) return false;
  if (headers.origin === undefined) return headers['sec-fetch-site'] !== 'cross-site' || !url.includes('/test/');
  const from = hostOf(headers.origin);
  return isHere(from) || from === host;
}
