import { useEffect, useEffectEvent, useState } from 'react';
import { type Problem, useAnswers, type Whole } from '#/core/answers';
import type { ApiAction } from '#/core/api/types';
import { pop } from '#/core/navigation';
import { showErrorInvestment } from './messages';

const leave = (problem: Problem) => showErrorInvestment(problem, pop);

/** The one thing that a page is about. An answer without it leaves nothing to see here, as a refusal does. */
export function useFound<Data, Found>(request: () => ApiAction<Whole<Data>>, pick: (data: Data) => Found | undefined) {
  const [found, setFound] = useState<Found>();
  const [answerTo, loading] = useAnswers(leave);
  const opened = useEffectEvent(async () => {
    const answer = await answerTo(request());
    if (!answer) return;
    const wanted = answer.data ? pick(answer.data) : undefined;
    if (wanted) setFound(wanted);
    else leave({});
  });
  useEffect(() => void opened(), []);
  return [found, loading] as const;
}
