import { useRef, useState } from 'react';
import { forgetsAtSignOut } from '#/core/signedOut';
import { HEAP_DATA } from '#/core/storage/storeService';
import { getState } from '#/core/store';

type Kept = { owner?: string; session: string; state: unknown };

/** Forms as they were left. Papers and names of customers stay in memory and never reach the phone's storage. */
const forms = new Map<string, Kept>();
forgetsAtSignOut(() => forms.clear());

const ownerNow = () => getState().user.cif ?? getState().user.userName ?? undefined;

/**
 * What a lock or a lost session took off the screen. Whoever goes back by their own choice begins anew, and so does
 * another customer.
 */
export function interrupted<State>(name: string): State | undefined {
  const kept = forms.get(name);
  if (!kept || kept.owner !== ownerNow() || kept.session === HEAP_DATA.tokenNo) return undefined;
  return kept.state as State;
}

/** The state of a long form, which outlives the screen when the session does not. */
export function useKept<State extends object>(name: string, first: () => State) {
  const keep = (now: State) => {
    forms.set(name, { owner: ownerNow(), session: HEAP_DATA.tokenNo, state: now });
    return now;
  };
  const [state, setState] = useState(() => {
    const found = interrupted<State>(name);
    return found ? keep(found) : first();
  });
  const latest = useRef(state);
  const change = (part: Partial<State> | ((now: State) => Partial<State>)) => {
    const { current } = latest;
    latest.current = { ...current, ...(typeof part === 'function' ? part(current) : part) };
    setState(keep(latest.current));
  };
  /** The state as it is now, also for what began before the last change. */
  const now = () => latest.current;
  return { state, change, now, forget: () => forms.delete(name) };
}
