import type { ApiAction, Body } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { usePaging } from '#/core/pages';

const SIZE = 10;

type Pages = {
  first: (question: Body) => ApiAction;
  more: (question: Body) => ApiAction;
  /** Whether nothing follows this page; pages count from 0. */
  isLast: (answer: unknown, page: number) => boolean;
};

/** The bank's lists of bare records end with the first page that is not full. */
export const isShort = (answer: unknown) => !Array.isArray(answer) || answer.length < SIZE;

/** A list of the campaign's slice, newest first. */
export function usePages({ first, more, isLast }: Pages) {
  const [ask] = useAsk();
  return usePaging(async (page) => {
    const question = { page, size: SIZE, sort: 'createdAt,desc' };
    const answer = await ask((page ? more : first)(question), { repeatable: true });
    return answer.ok ? (isLast(answer.data, page) ? 'last' : 'more') : undefined;
  });
}
