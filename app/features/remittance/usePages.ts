import { useEffect, useRef, useState } from 'react';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import type { Page } from './records';

const ROWS = 20;

type State<Item> = { items: readonly Item[]; state: 'loading' | 'failed' | 'shown'; isComplete: boolean };
const FIRST: State<never> = { items: [], state: 'loading', isComplete: false };

/**
 * A long list, read page by page. One page is out at a time and the next one begins where its answer ends; whatever
 * belongs to an earlier search is dropped.
 */
export function usePages<Item extends object>(
  request: (place: { rows: number; first: number }) => ApiAction<Page<object> | [] | null>,
  about: unknown,
) {
  const [ask] = useAsk();
  const [now, setNow] = useState<State<Item>>(FIRST);
  const turn = useRef(0);
  const asking = useRef(false);

  async function load(before: readonly Item[]) {
    const mine = ++turn.current;
    asking.current = true;
    setNow({ items: before, state: 'loading', isComplete: false });
    const answer = await ask(request({ rows: ROWS, first: before.length }), { repeatable: true });
    if (mine !== turn.current) return;
    asking.current = false;
    if (!answer.ok) return setNow({ items: before, state: 'failed', isComplete: false });
    const { items, totalRows = 0 } = (answer.data ?? {}) as Page<Item>;
    const all = [...before, ...(items ?? [])];
    setNow({ items: all, state: 'shown', isComplete: !items?.length || all.length >= totalRows });
  }
  const reload = () => void load([]);
  useEffect(reload, [about]);
  return {
    ...now,
    reload,
    retry: () => void load(now.items),
    more: () => {
      if (!asking.current && !now.isComplete && now.state === 'shown') void load(now.items);
    },
  };
}
