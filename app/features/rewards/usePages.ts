import type { ApiAction } from '#/core/api/types';
import { usePages as usePagesOf } from '#/core/pages';
import type { RewardsPage } from './records';

/** A list of the programme, page by page. Some of its answers are a whole list. */
export const usePages = <Item, Question>(
  first: Question,
  request: (question: Question, page: number) => ApiAction<RewardsPage<Item> | Item[]>,
) =>
  usePagesOf<Item, Question, RewardsPage<Item> | Item[]>(first, {
    request: (question, { page }) => request(question, page),
    read: (answer, { page }) => {
      if (!answer || Array.isArray(answer)) return { items: answer, isLast: true };
      return { items: answer.items, isLast: page + 1 >= (answer.totalPages ?? 1) };
    },
  });
