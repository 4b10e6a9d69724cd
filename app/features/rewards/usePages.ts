import { useRef } from 'react';
import type { ApiAction } from '#/core/api/types';
import { usePages as usePagesOf } from '#/core/pages';
import type { RewardsPage } from './records';

/** A list of the programme, page by page. Some of its answers are a whole list. */
export function usePages<Item, Question>(
  first: Question,
  request: (question: Question, page: number) => ApiAction<RewardsPage<Item> | Item[]>,
) {
  const count = useRef(1);
  return usePagesOf<Item, Question, RewardsPage<Item> | Item[]>(first, {
    request: (question, { page }) => request(question, page),
    read: (answer, { page }) => {
      if (!answer || Array.isArray(answer)) return { items: answer, isLast: true };
      const { items, totalPages = 1 } = answer;
      // A later page without anything in it does not say how many there are.
      if (!page || items?.length) count.current = totalPages;
      return { items, isLast: page + 1 >= count.current };
    },
  });
}
