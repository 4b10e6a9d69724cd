import type { RequestId } from '../app/core/house';
import type { Bank, Session } from './bank';
import type { Customer } from './people';

export type Body = Record<string, unknown>;
/** What a customer reads, in both languages. */
export type Words = readonly [vietnamese: string, english: string];
/** A customer, or whoever is calling. */
export type Reader = { english: boolean };
export const wordsFor = ({ english }: Reader, [vietnamese, inEnglish]: Words) => (english ? inEnglish : vietnamese);

export type Call = {
  bank: Bank;
  body: Body;
  /** A field of the body as text; empty when it is missing. */
  text: (field: string) => string;
  /** A field that says yes, however it travelled. */
  flag: (field: string) => boolean;
  english: boolean;
  say: (words: Words) => string;
  /** What the caller appended to the request's path, and the named parts of a service's path. */
  rest: string[];
  path: Record<string, string>;
  method: string;
  /** A header of the request; empty when it is missing. */
  header: (name: string) => string;
  /** The bank's own address as the caller knows it, for links in answers. */
  address: string;
};

export type SignedInCall = Call & { customer: Customer; session: Session };

type Answer<C> = (call: C) => unknown;

/** Answers for signed-in customers, by request id. What they return is the answer's `data`. */
export const answers = (table: { [Id in RequestId]?: Answer<SignedInCall> }) => table;
/** Answers that need no sign-in. */
export const openAnswers = (table: { [Id in RequestId]?: Answer<Call> }) => table;
/** Services outside the request table: "GET some/path/{id}" -> answer. */
export const services = (
  table: Record<`${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} ${string}`, Answer<SignedInCall>>,
) => table;
export const openServices = (table: Record<`${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} ${string}`, Answer<Call>>) =>
  table;

/** An answer whose envelope says more than `data`: accepted for later (202), a message, a reward notice. */
export class Reply {
  constructor(readonly envelope: { status?: number; message?: string; data?: unknown; [more: string]: unknown }) {}
}

/** An answer that is no envelope: a picture, a page, a document. */
export class Content {
  constructor(
    readonly type: string,
    readonly content: string | Buffer,
  ) {}
}

export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly words: Words,
    readonly code?: string,
    readonly data?: unknown,
  ) {
    super(words[1]);
  }
}

/** `throw refuse(400, [...], 'XX-001')`: a business error. 230 is a refused code that may be typed again; 401 ends the session. */
export const refuse = (status: number, words: Words, code?: string, data?: unknown) =>
  new Refusal(status, words, code, data);

export const signedOut = () =>
  refuse(
    401,
    ['Phiên đăng nhập đã hết hạn, vui lòng đăng nhập lại', 'Your session has ended, please sign in again'],
    'AU-401',
  );
export const notYours = () =>
  refuse(400, ['Không tìm thấy thông tin yêu cầu', 'We could not find what you asked for'], 'CM-404');

/**
 * Books that one feature keeps for itself: fresh with every new bank, and begun on its first day, although they are made
 * when first asked for.
 * `const saved = books(() => new Map<string, Beneficiary[]>())`, then `saved(bank)`.
 */
export function books<Kept>(make: (bank: Bank) => Kept): (bank: Bank) => Kept {
  const kept = new WeakMap<Bank, Kept>();
  return (bank) => {
    if (!kept.has(bank)) {
      bank.clock.standAt(bank.began, () => kept.set(bank, make(bank)));
      bank.catchUp();
    }
    return kept.get(bank) as Kept;
  };
}
