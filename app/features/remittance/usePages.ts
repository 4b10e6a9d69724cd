import { useEffect, useRef, useState } from 'react';
import type { ApiAction, Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import type { Load } from '#/core/load';
import type { Page } from './records';

const ROWS = 20;

type Held<Item> = { items: readonly Item[]; loading: boolean; isComplete: boolean; failure?: Failure };

export type Pages<Item> = Load<readonly Item[]> & { reload: () => void; more: () => void };

/**
 * A long list, read page by page. One page is out at a time and the next one begins where its answer ends; whatever
 * belongs to an earlier search is dropped.
 */
export function usePages<Item extends object>(
  request: (place: { rows: number; first: number }) => ApiAction<Page<object> | [] | null>,
  about: unknown,
): Pages<Item> {
  const [ask] = useAsk();
  const [held, hold] = useState<Held<Item>>({ items: [], loading: true, isComplete: false });
  const turn = useRef(0);
  const asking = useRef(false);
  const { items, loading, isComplete, failure } = held;

  async function load(before: readonly Item[]) {
    const own = ++turn.current;
    asking.current = true;
    hold({ items: before, loading: true, isComplete: false });
    const place = { rows: ROWS, first: before.length };
    const answer = await ask(request(place), { tellsTimeout: true, tellsRefusal: true });
    if (own !== turn.current) return;
    asking.current = false;
    if (!answer.ok) return hold({ items: before, loading: false, isComplete: false, failure: answer.failure });
    const page = (answer.data ?? {}) as Page<Item>;
    const all = [...before, ...(page.items ?? [])];
    hold({ items: all, loading: false, isComplete: !page.items?.length || all.length >= (page.totalRows ?? 0) });
  }
  const reload = () => void load([]);
  useEffect(reload, [about]);
  return {
    data: items.length || (!loading && !failure) ? items : undefined,
    loading,
    failure,
    retry: () => void load(items),
    reload,
    more: () => {
      if (!asking.current && !isComplete && !failure) void load(items);
    },
  };
}
