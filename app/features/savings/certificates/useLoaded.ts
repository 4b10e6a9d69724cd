import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import type { Problem, Whole } from '#/core/answers';
import type { ApiAction } from '#/core/api/types';
import { type BackTo, showErrorMessagesByRes, useAnswers } from './answers';

export type LoadOptions = {
  /** It changes elsewhere too: loaded again whenever the customer comes back. */
  eachVisit?: boolean;
  backTo?: BackTo;
  /** In place of the message that leads `backTo`. */
  tell?: (problem: Problem) => void;
};

/** What a page is made of. A failure is told only while there is nothing to show: what is known serves until the next visit. */
export function useLoaded<Data>(request: () => ApiAction<Whole<Data>>, { eachVisit, backTo, tell }: LoadOptions = {}) {
  const [data, setData] = useState<Data>();
  const [problem, setProblem] = useState<Problem>();
  const [answerTo, loading] = useAnswers();
  const latest = useRef({ turn: 0, isKnown: false });

  const load = async () => {
    const { current } = latest;
    current.turn += 1;
    const own = current.turn;
    const found = await answerTo(request(), undefined, (reason) => {
      if (own !== current.turn) return;
      setProblem(reason);
      if (current.isKnown) return;
      if (tell) tell(reason);
      else showErrorMessagesByRes(reason, backTo);
    });
    if (!found || own !== current.turn) return;
    current.isKnown = true;
    setProblem(undefined);
    setData(found);
  };
  const visited = useEffectEvent(() => {
    if (eachVisit || !latest.current.isKnown) void load();
  });
  useFocusEffect(useCallback(() => visited(), []));
  return { data, problem, loading, load };
}
