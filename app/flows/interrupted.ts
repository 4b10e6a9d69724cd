import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Config } from '#/core/config';
import { forgetsAtSignOut } from '#/core/signedOut';
import { getState } from '#/core/store';
import { useEvent } from '#/core/useEvent';
import type { Completion } from '#/flows/verification/usePayment';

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

/** A completion after which nobody is offered the same order once more, unless the bank wants a further step first. */
export const sentOnce = <Answer>(completion: Completion<Answer>): Completion<Answer> => ({
  ...completion,
  request: (type) => {
    kept.clear();
    const unsent = [...open].filter((key) => !sent.has(key));
    if (unsent.length) latest = unsent;
    for (const key of unsent) sent.add(key);
    return completion.request(type);
  },
  stepWanted: () => {
    for (const key of latest) sent.delete(key);
  },
});

/** Two forms that begin alike are for the same thing: nobody yet, or the receiver that a payment code or a list names. */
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

/** A form is open: what was kept stands in it, also when it is drawn again, and not in a later one. */
export function formOpened(key: string, start: string) {
  open.add(key);
  const form = formOf(key, start);
  for (const [other, one] of kept) if (one.start === start) kept.delete(other);
  if (form) kept.set(key, { ...form, start: '' });
  return () => void open.delete(key);
}

/**
 * A field of a form. What the end of a session takes out of it stands there again when the customer comes back to the
 * form. `now` is for what the form itself does not hold.
 */
export function useEntered<Value>(field: string, initial: Value, now?: Value) {
  const { key, name, params } = useRoute();
  const [start] = useState(() => startOf({ name, params }));
  const [value, setValue] = useState(() => (interrupted(key, start)?.[field] as Value | undefined) ?? initial);
  useEffect(() => formOpened(key, start), [key, start]);
  useEvent(Config.EVENT_NAMES.session_locked, () => keepEntered(key, start, { [field]: now ?? value }));
  return [value, setValue] as const;
}
