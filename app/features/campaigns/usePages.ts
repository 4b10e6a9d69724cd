import { useEffect, useRef, useState } from 'react';
import type { ApiAction, Body } from '#/core/api/types';
import { useAsk } from '#/core/ask';

const SIZE = 10;
const NEW = { page: -1, busy: false, ended: false, failed: false };

type Pages = {
  first: (question: Body) => ApiAction;
  more: (question: Body) => ApiAction;
  /** Whether nothing follows this page; pages count from 0. */
  isLast: (answer: unknown, page: number) => boolean;
};

/** The bank's lists of bare records end with the first page that is not full. */
export const isShort = (answer: unknown) => !Array.isArray(answer) || answer.length < SIZE;

/** A list that comes page by page, newest first: one page at a time, and counted only when it is here. */
export function usePages({ first, more, isLast }: Pages) {
  const [ask] = useAsk();
  const [waiting, setWaiting] = useState<'first' | 'more' | undefined>('first');
  const [failed, setFailed] = useState<'first' | 'more'>();
  const list = useRef({ ...NEW });

  const load = async (next: number) => {
    // The first page begins a new list; what an older one still waits for has no place in it.
    if (!next) list.current = { ...NEW };
    const own = list.current;
    const which = next ? 'more' : 'first';
    own.busy = true;
    setWaiting(which);
    setFailed(undefined);
    const question = { page: next, size: SIZE, sort: 'createdAt,desc' };
    const answer = await ask((next ? more : first)(question), { repeatable: true });
    if (own !== list.current) return;
    own.busy = false;
    setWaiting(undefined);
    own.failed = !answer.ok;
    if (!answer.ok) return setFailed(which);
    own.page = next;
    own.ended = isLast(answer.data, next);
  };
  useEffect(() => void load(0), []);

  return {
    waiting,
    failed,
    reload: () => void load(0),
    /** At the end of what is here. A page that failed waits for the customer: the list would ask for ever. */
    loadMore: () => {
      const { busy, ended, failed, page } = list.current;
      if (!busy && !ended && !failed && page >= 0) void load(page + 1);
    },
    retryMore: () => void load(list.current.page + 1),
    /** The customer scrolls once more. */
    onScrollBeginDrag: () => {
      list.current.failed = false;
    },
  };
}

export type PagedList = ReturnType<typeof usePages>;
