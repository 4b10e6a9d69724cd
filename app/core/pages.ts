import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** What a page has brought: whether others follow, or nothing when it did not come. */
type Turned = 'more' | 'last' | undefined;

/**
 * A list that comes page by page, counted from 0: one page at a time, and counted only when it is here. `isOver` says of
 * a late page that the list has begun anew meanwhile.
 */
export function usePaging(read: (page: number, isOver: () => boolean) => Promise<Turned>) {
  const [waiting, setWaiting] = useState<'first' | 'more' | undefined>('first');
  const [failed, setFailed] = useState<'first' | 'more'>();
  const list = useRef({ page: -1, busy: false, isLast: false, failed: false });

  const load = async (next: number) => {
    if (!next) list.current = { page: -1, busy: false, isLast: false, failed: false };
    const own = list.current;
    const which = next ? 'more' : 'first';
    own.busy = true;
    setWaiting(which);
    setFailed(undefined);
    const turned = await read(next, () => own !== list.current);
    if (own !== list.current) return;
    own.busy = false;
    own.failed = !turned;
    setWaiting(undefined);
    if (!turned) return setFailed(which);
    own.page = next;
    own.isLast = turned === 'last';
  };
  const opened = useEffectEvent(() => void load(0));
  useEffect(() => opened(), []);

  return {
    waiting,
    failed,
    reload: () => void load(0),
    /** At the end of what is here. A page that failed waits for the customer: the list would ask for ever. */
    loadMore: () => {
      const { busy, isLast, failed, page } = list.current;
      if (!busy && !isLast && !failed && page >= 0) void load(page + 1);
    },
    retryMore: () => void load(list.current.page + 1),
    /** The customer scrolls once more. */
    onScrollBeginDrag: () => {
      list.current.failed = false;
    },
  };
}

export type PagedList = ReturnType<typeof usePaging>;
