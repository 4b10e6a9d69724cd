import { useEffect, useEffectEvent, useState } from 'react';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';

type AnswersTo<Requests> = {
  -readonly [Place in keyof Requests]: Requests[Place] extends ApiAction<infer Answer> ? Answer : never;
};
export type Load = { state: 'loading' | 'failed' | 'done'; load: () => void };

/** The place on the page says that something is missing, and asks again. */
const quietly = (action: ApiAction): ApiAction => ({ ...action, meta: { ...action.meta, hideError: true } });

/** Asks for all that a screen shows when it opens. One missing answer counts as none. */
export function useLoad<const Requests extends readonly ApiAction[]>(requests: () => Requests) {
  const [answers, setAnswers] = useState<AnswersTo<Requests>>();
  const [state, setState] = useState<Load['state']>('loading');
  const [ask] = useAsk();
  const load = async () => {
    setState('loading');
    const outcomes = await Promise.all(requests().map((action) => ask(quietly(action), { tellsTimeout: true })));
    const found = outcomes.flatMap((outcome) => (outcome.ok && outcome.data ? [outcome.data] : []));
    if (found.length < outcomes.length) return setState('failed');
    setAnswers(found as unknown as AnswersTo<Requests>);
    setState('done');
  };
  const open = useEffectEvent(() => void load());
  useEffect(() => open(), []);
  return { answers, state, load: () => void load() };
}
