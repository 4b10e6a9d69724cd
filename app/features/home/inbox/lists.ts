import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ApiAction, Body, PlainAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { keptIn, useLookup } from '#/core/load';
import { dispatch, getState, type RootState, useSelector } from '#/core/store';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { earliestDay } from './period';
import { type BalanceNotificationItem, type NotificationItem, notificationOperations as operations } from './state';

/** How to load, read and change one of the inbox's two lists. */
type List<Item> = {
  name: 'data' | 'listBalance';
  held: (state: RootState) => Item[] | null;
  idOf: (item: Item) => unknown;
  page: 'page' | 'pageNo';
  first: (body: Body) => ApiAction;
  more: (body: Body) => ApiAction;
  update: (items: Item[]) => PlainAction;
  remove: (body: Body) => ApiAction;
};

/** All that the bank keeps, until the day on which it is asked: midnight may come while a list is open. */
const untilNow = (body: Body, from?: Date) => ({
  fromDate: from ? Utils.toStringDate(from) : '1970-01-01',
  toDate: Utils.toStringDate(bankNow()),
  ...body,
});

export const balanceList: List<BalanceNotificationItem> = {
  name: 'listBalance',
  held: ({ notification }) => notification.listBalance,
  idOf: ({ id }) => id,
  page: 'page',
  first: (body) => operations.getDataBalance(untilNow(body, earliestDay())),
  more: (body) => operations.loadMoreBalance(untilNow(body, earliestDay())),
  update: operations.updateListDataBalance,
  remove: operations.deleteListDataBalance,
};

export const otherList: List<NotificationItem> = {
  name: 'data',
  held: ({ notification }) => notification.data,
  idOf: ({ messageId }) => messageId,
  page: 'pageNo',
  first: (body) => operations.getData(untilNow(body)),
  more: (body) => operations.loadMore(untilNow(body)),
  update: operations.updateListDataOther,
  remove: operations.deleteListDataOther,
};

const DELETE = { LISTED: 1, ALL: 2 } as const;

/** One of the lists for one question: of which accounts, and of which days. */
export function useNotices<Item>(list: List<Item>, question: Body) {
  const { name, idOf, page } = list;
  const items = useSelector(list.held);
  const size = useSelector(({ notification }) => notification.pageSizes[name]);
  const first = useLookup(question, (asked) => list.first({ [page]: 1, ...asked }));
  const [ask, busy] = useAsk();
  const [askToDelete, deleting] = useAsk();
  /** Until the first answer of a visit, what is known from the last one shows; it answers no other question. */
  const [isAnswered, setIsAnswered] = useState(false);
  if (first.data !== undefined && !isAnswered) setIsAnswered(true);
  /** What is marked for deletion, by id: a list that comes anew leaves it as it is. */
  const [marked, setMarked] = useState<ReadonlySet<unknown>>(new Set());
  const isMarked = (item: Item) => marked.has(idOf(item));
  const selected = items?.filter(isMarked) ?? [];
  const update = (change: (items: Item[]) => Item[]) => {
    const held = list.held(getState());
    if (held) dispatch(list.update(change(held)));
  };

  /** Without a list of notices all are deleted, also those that have not been loaded. */
  const remove = async (chosen?: Item[]) => {
    const body = chosen
      ? { deleteType: DELETE.LISTED, listMessageId: chosen.map(idOf).join(', ') }
      : { deleteType: DELETE.ALL };
    const gone = new Set(chosen?.map(idOf));
    update((held) => (chosen ? held.filter((item) => !gone.has(idOf(item))) : []));
    const { ok } = await askToDelete(list.remove(body), { repeatable: true });
    // A list that was on its way still has them, and so has the bank if it has not deleted them.
    if (!ok || first.loading) await first.retry();
  };

  /** The customer has come to the end while a deletion was on its way. */
  const endSeen = useRef(false);
  const loadMore = useEffectEvent(async () => {
    endSeen.current = deleting;
    const here = list.held(getState());
    if (deleting || busy || first.loading || !size || !here) return;
    // Counted from what is here: notices that were deleted meanwhile have moved the rest up.
    const next = Math.floor(here.length / size) + 1;
    // New ones have pushed them down: a page may hold only what is known, and the one behind it the rest.
    for (const number of [next, next + 1]) {
      const answer = await ask(list.more({ ...question, [page]: number }), { repeatable: true });
      if (!answer.ok || list.held(getState())?.length !== here.length) return;
    }
  });
  useEffect(() => {
    if (!deleting && endSeen.current) void loadMore();
  }, [deleting]);

  return {
    from: keptIn(isAnswered && first.data === undefined ? null : items, first),
    idOf,
    marked: (item: Item) => ({ ...item, isSelect: isMarked(item) }),
    count: selected.length,
    update,
    loadMore: () => void loadMore(),
    select: (chosen: Item) =>
      setMarked((before) => {
        const after = new Set(before);
        if (!after.delete(idOf(chosen))) after.add(idOf(chosen));
        return after;
      }),
    unselect: () => setMarked(new Set()),
    removeAll: () => remove(),
    /** Where the question leaves notices out, these stay. */
    removeListed: () => remove(items ?? []),
    removeSelected: () => void remove(selected),
  };
}
