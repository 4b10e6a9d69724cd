import { useCallback } from 'react';
import { CLOSED_SERVICE } from './api/refusals';
import type { ApiAction, Failure, Outcome } from './api/types';
import { useAsk } from './ask';

/** An answer with the envelope that it came in: only status 200 says yes. */
export type Whole<Data = unknown> = { status?: number | string; message?: string; code?: string; data?: Data | null };

export type Problem = Partial<Failure>;

/** What an answer that does not say yes tells; nothing when it does. */
export const noIn = (answer?: Whole | null): Failure | undefined => {
  const { status = '', message = '', code = '', data } = answer ?? {};
  return Number(status) === 200 ? undefined : { status: String(status), message, code, data, answered: true };
};

/** The bank's own words on why it says no. */
export const reasonIn = ({ answered, message }: Problem = {}) => (answered && message) || undefined;

/** Asking again changes nothing. */
export const isClosed = ({ code }: Problem = {}) => code === CLOSED_SERVICE;

export const problemOf = (answer: Outcome<Whole>) => (answer.ok ? noIn(answer.data) : answer.failure);

/** Such services write yes as 1, "1" or true. */
export const saysYes = (value: unknown) => Number(value) === 1;
/** The customer should talk about it with the bank. */
export const wantsCall = ({ data }: Problem) => saysYes((data as { isCallHotline?: unknown } | null)?.isCallHotline);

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
