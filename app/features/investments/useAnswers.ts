import { useCallback } from 'react';
import type { ApiAction, Outcome } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import type { Whole } from './records';

/** A failure, or an answer that does not say yes. */
export type Problem = {
  status?: number | string;
  message?: string;
  code?: string;
  data?: unknown;
  /** False when the bank said nothing at all. */
  answered?: boolean;
};

export const problemOf = (answer: Outcome<Whole>): Problem | undefined => {
  if (!answer.ok) return answer.failure;
  return Number(answer.data?.status) === 200 ? undefined : { ...answer.data, answered: true };
};

/** Asks the bank and yields the whole answer when it says yes. Of anything else the customer is told by `tell`. */
export function useAnswers(tell: (problem: Problem) => void) {
  const [ask, busy] = useAsk();
  const answerTo = useCallback(
    async <Answer extends Whole>(action: ApiAction<Answer>, explain = tell): Promise<Answer | undefined> => {
      const answer = await ask(action, { tellsTimeout: true });
      const problem = problemOf(answer);
      if (problem) explain(problem);
      return !problem && answer.ok ? answer.data : undefined;
    },
    [ask, tell],
  );
  return [answerTo, busy] as const;
}
