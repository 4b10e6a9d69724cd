import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isRefusal } from '#/core/api/outcomes';
import type { Outcome } from '#/core/api/types';
import { Config } from '#/core/config';
import { forgetsAtSignOut } from '#/core/signedOut';
import { getState } from '#/core/store';
import { useEvent } from '#/core/useEvent';
import type { Completion } from './verification/usePayment';

type Kept = { start: string; at: number; fields: Record<string, unknown> };

/** Whoever comes back later has something else in mind. */
const FRESH = 30 * 60_000;
/** What stood in each form when the session ended. */
const kept = new Map<string, Kept>();
forgetsAtSignOut(() => kept.clear());

const open = new Set<string>();
/** Forms whose order the bank may be carrying out, and those of the order that was sent last. */
const sent = new Set<string>();
let latest: string[] = [];

/** The order of the open forms goes out: nobody is offered it once more. */
function goesOut() {
  kept.clear();
  const unsent = [...open].filter((key) => !sent.has(key));
  if (unsent.length) latest = unsent;
  for (const key of unsent) sent.add(key);
}
/** The bank has done nothing of it: the forms keep what stands in them. */
function comesBack() {
  for (const key of latest) sent.delete(key);
}

/** A completion after which nobody is offered the same order once more, unless the bank wants a further step first. */
export const sentOnce = <Answer>(completion: Completion<Answer>): Completion<Answer> => ({
  ...completion,
  request: (type) => {
    goesOut();
    return completion.request(type);
  },
  stepWanted: comesBack,
});

/** The same for a form that is sent by itself. An answer can be a refusal too. */
export async function sendOnce<Answer>(
  asked: Promise<Outcome<Answer>>,
  isDeclined: (answer: Answer) => boolean = () => false,
): Promise<Outcome<Answer>> {
  goesOut();
  const outcome = await asked;
  if (outcome.ok ? isDeclined(outcome.data) : isRefusal(outcome.failure)) comesBack();
  return outcome;
}

/**
 * Without a receiver of its own, a form would take over what was typed for somebody else. Two that begin alike are for the
 * same thing: nobody yet, or the receiver that a payment code or a list names.
 */
export function startOf({ name, params }: { name: string; params?: object }) {
  const { benefitSelected, toBenefitBank } = getState().transfer ?? {};
  const receiver = [benefitSelected?.beneficiaryAccountNo, toBenefitBank?.bankNo];
  return JSON.stringify([name, { ...params, transType: undefined }, receiver]);
}

const formOf = (key: string, start: string) =>
  kept.get(key) ?? [...kept.values()].findLast((one) => one.start === start);

export function interrupted(key: string, start: string) {
  const form = formOf(key, start);
  return form && Date.now() - form.at <= FRESH ? form.fields : undefined;
}

export function keepEntered(key: string, start: string, fields: Kept['fields']) {
  if (!sent.has(key)) kept.set(key, { start, at: Date.now(), fields: { ...kept.get(key)?.fields, ...fields } });
}

/** An answer that comes after the lock still belongs into the form that has asked for it. */
function keepLate(key: string, form: object) {
  const one = kept.get(key);
  if (one) kept.set(key, { ...one, fields: { ...one.fields, form } });
}

/** What a lock took out of a form of that name, for whoever comes to its road anew. */
export function interruptedForm<State>(name: string): State | undefined {
  const one = [...kept.values()].findLast(
    ({ start, at }) => start.startsWith(`["${name}"`) && Date.now() - at <= FRESH,
  );
  return one?.fields.form as State | undefined;
}

/** Which form has taken over what a lock took out of another, and how those that are open are changed. */
const heirs = new Map<string, string>();
const changes = new Map<string, (part: never) => void>();

/** A form is open: what was kept stands in it, also when it is drawn again, and not in a later one. */
export function formOpened(key: string, start: string) {
  open.add(key);
  const form = formOf(key, start);
  for (const [other, one] of kept) {
    if (one.start !== start) continue;
    kept.delete(other);
    heirs.set(other, key);
  }
  if (form) kept.set(key, { ...form, start: '' });
  return () => void open.delete(key);
}

/**
 * A field of a form. What the end of a session takes out of it stands there again when the customer comes back to the
 * form. `now` is for what the form itself does not hold.
 */
export function useEntered<Value>(field: string, initial: Value, now?: () => Value) {
  const { key, name, params } = useRoute();
  const [start] = useState(() => startOf({ name, params }));
  const [value, setValue] = useState(() => (interrupted(key, start)?.[field] as Value | undefined) ?? initial);
  useEffect(() => formOpened(key, start), [key, start]);
  useEvent(Config.EVENT_NAMES.session_locked, () => keepEntered(key, start, { [field]: now ? now() : value }));
  return [value, setValue] as const;
}

/** What the customer has chosen for one value, such as a voucher for an amount: it counts for no other one. */
export function useEnteredFor<Choice>(field: string, value: unknown, none: Choice) {
  const subject = JSON.stringify(value);
  const [held, hold] = useEntered(field, { subject, choice: none });
  return [held.subject === subject ? held.choice : none, (choice: Choice) => hold({ subject, choice })] as const;
}

/** The whole state of a long form, changed part by part. */
export function useEnteredForm<State extends object>(first: () => State) {
  const { key } = useRoute();
  const [initial] = useState(first);
  const [state, setState] = useEntered('form', initial);
  const latest = useRef(state);
  const isOpen = useRef(true);
  const change = (part: Partial<State> | ((now: State) => Partial<State>)) => {
    // What was asked for before a lock belongs into the form that stands there after it.
    const heir = isOpen.current ? undefined : changes.get(heirs.get(key) ?? key);
    if (heir) return heir(part as never);
    const { current } = latest;
    latest.current = { ...current, ...(typeof part === 'function' ? part(current) : part) };
    setState(latest.current);
    keepLate(key, latest.current);
  };
  const changed = useEffectEvent(change);
  useEffect(() => {
    isOpen.current = true;
    const own = (part: never) => changed(part);
    changes.set(key, own);
    return () => {
      isOpen.current = false;
      if (changes.get(key) === own) changes.delete(key);
    };
  }, [key]);
  /** The state as it is now, also for what began before the last change. */
  return { state, change, now: () => latest.current };
}
