import { REFUSED_CODE, USED_PROOF } from './refusals';
import type { ApiMeta, Body, Outcome } from './types';

type Waiting = (outcome: Outcome<never>) => void;

const waiting = new WeakMap<ApiMeta, Waiting>();

/** Resolves once the slices hold the answer to this very request, or its failure. */
export const outcomeOf = <Answer>(meta: ApiMeta) =>
  new Promise<Outcome<Answer>>((resolve) => {
    waiting.set(meta, resolve as Waiting);
  });

export const settle = (meta: ApiMeta, outcome: Outcome<unknown>) => waiting.get(meta)?.(outcome as Outcome<never>);

type Said = { answered?: boolean; unsent?: boolean; status?: number | string; code?: string };

/**
 * Whether the bank has clearly said no. Otherwise nobody knows how it ended: from 500 on the fault is the bank's own, and
 * may have come after the work was done; what is no status says nothing.
 */
export const isRefusal = ({ answered, status, code }: Said) =>
  !!answered &&
  code !== USED_PROOF &&
  (String(status) === REFUSED_CODE || (Number(status) >= 400 && Number(status) < 500));

/** Whether it is certain that nothing has come of what was asked for. */
export const isUndone = (failure: Said) => !!failure.unsent || isRefusal(failure);

/**
 * What a customer lacks to confirm a transaction that was prepared: an identity that is up to date, or a way of confirming
 * that does for the amount. Some services write flags as texts.
 */
export function lackOf(answer: unknown): 'identity' | 'method' | undefined {
  const { isFaceNotRegistered, invalidAuthMethod } = (answer ?? {}) as Body;
  if (String(isFaceNotRegistered) === 'true') return 'identity';
  return String(invalidAuthMethod) === 'true' ? 'method' : undefined;
}

const WORDS = ['message', 'code', 'peekData', 'messReward'];
/** A record's own state. */
export const isFailed = (state: unknown) => /^(fail|error)/i.test(String(state));
/** A number, whatever it is, tells how the request went; a word is a record's own state. */
export const isStatus = (value: unknown) => value !== undefined && !Number.isNaN(Number(value));
const isWord = (name: string, value: unknown) => WORDS.includes(name) || (name === 'status' && isStatus(value));
/** They are there also where the bank has nothing to show for them; `andState` counts a record's own state as one of them. */
export const isOnlyWords = (answer: unknown, andState = false): boolean =>
  typeof answer === 'object' && answer && !Array.isArray(answer)
    ? Object.entries(answer).every(
        ([name, value]) => isWord(name, value) || (andState && name === 'status') || isOnlyWords(value, andState),
      )
    : (answer ?? '') === '';
