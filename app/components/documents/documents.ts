import { Config } from '#/core/config';
import { forgetsAtSignOut } from '#/core/signedOut';
import { getState } from '#/core/store';
import { isSecure } from '#/core/webPage';

const WAIT = 60_000;
/** The bank may send a file in the place of its address. */
const EMBEDDED = /^data:application\/pdf;base64,/;

/** A page or file may come over a protected connection, or from the bank that this build talks to. */
export const isTrusted = (address: string) =>
  [Config.API_URL, Config.API_URL_EDGE].some((own) => address.startsWith(own)) || isSecure(address);

/** Files read since the customer signed in. They may be the customer's own papers, so none reaches the phone's storage. */
const files = new Map<string, string>();
let owner: string | undefined;
forgetsAtSignOut(() => files.clear());

/** A call takes only so many arguments. */
const PIECE = 0x8000;

function asBase64(file: ArrayBuffer) {
  const bytes = new Uint8Array(file);
  let letters = '';
  for (let at = 0; at < bytes.length; at += PIECE) {
    // A phone's engine takes seven times as long to spread them.
    letters += String.fromCharCode.apply(null, bytes.subarray(at, at + PIECE) as unknown as number[]);
  }
  return btoa(letters);
}

/** What an address names, without the session that it opens with. */
const nameOf = (address: string) => address.replace(/([?&]tokenNo=)[^&]*/, '$1');

/** For a file that came broken: the next try reads it anew. */
export const forgetDocument = (address: string) => files.delete(nameOf(address));

/** Reads a file from the bank's own address, or over a protected connection, as base64. */
export async function readDocument(address: string): Promise<string> {
  if (EMBEDDED.test(address)) return address.replace(EMBEDDED, '');
  if (!isTrusted(address)) throw new Error('Not a protected address');
  const reader = getState().user.userName;
  if (reader !== owner) files.clear();
  owner = reader;
  const known = files.get(nameOf(address));
  if (known) return known;

  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), WAIT);
  try {
    const answer = await fetch(address, { signal: patience.signal, headers: { 'Cache-Control': 'no-store' } });
    if (!answer.ok) throw new Error(`Answered ${answer.status}`);
    const file = asBase64(await answer.arrayBuffer());
    if (reader === owner) files.set(nameOf(address), file);
    return file;
  } finally {
    clearTimeout(timer);
  }
}
