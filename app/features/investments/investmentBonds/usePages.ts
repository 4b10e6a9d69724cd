import { useState } from 'react';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { usePaging } from '#/core/pages';
import type { Whole } from '../records';
import { type Problem, problemOf } from '../useAnswers';

type Page<Row> = Whole<Row[]> & { totalElement?: number };
type Held<Row, Answer> = {
  rows: readonly Row[];
  /** The latest one, for what it says beside its rows. */
  answer?: Answer;
  /** The bank holds nothing to show. */
  isNothing?: boolean;
};

const NOTHING = 404;

/**
 * Bonds or their payments, which the bank counts from page 1. A first page without rows means that there are none any
 * more. `tell` explains why there is no list, or no newer one; of further pages the end of the list speaks itself.
 */
export function usePages<Row, Answer extends Page<Row>>(
  request: (page: number) => ApiAction<Answer>,
  tell: (problem: Problem, isKnown: boolean) => void,
) {
  const [held, hold] = useState<Held<Row, Answer>>();
  const [ask] = useAsk();
  const pages = usePaging(async (page, isOver) => {
    const outcome = await ask(request(page + 1), { tellsTimeout: true });
    if (isOver()) return undefined;
    const problem = problemOf(outcome);
    const isNothing = Number(problem?.status) === NOTHING;
    if (problem && !isNothing) {
      if (!page) tell(problem, !!held);
      return undefined;
    }
    const answer = outcome.ok ? outcome.data : undefined;
    const found = (!problem && answer?.data) || [];
    const rows = page && held ? [...held.rows, ...found] : found;
    hold({ rows, answer: answer ?? held?.answer, isNothing });
    return found.length && rows.length < (answer?.totalElement ?? 0) ? 'more' : 'last';
  });
  return { pages, held };
}
