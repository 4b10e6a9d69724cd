import { useEffect, useRef, useState } from 'react';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';

type Load<Answer> = { state: 'loading' | 'failed' | 'shown'; data?: Answer };

/** Asks the bank for what a screen is about: again when `about` changes, and only the last answer counts. */
export function useLoad<Answer>(request: () => ApiAction<Answer>, about: unknown, isWanted = true) {
  const [ask] = useAsk();
  const [now, setNow] = useState<Load<NonNullable<Answer>>>({ state: 'loading' });
  const asked = useRef(0);
  const load = () => {
    const turn = ++asked.current;
    setNow({ state: 'loading' });
    void ask(request(), { repeatable: true }).then((answer) => {
      if (turn !== asked.current) return;
      setNow(answer.ok && answer.data ? { state: 'shown', data: answer.data } : { state: 'failed' });
    });
  };
  useEffect(() => {
    if (isWanted) load();
  }, [about]);
  return { ...now, load };
}
