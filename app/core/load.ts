import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ApiAction, Failure } from './api/types';
import { useAsk } from './ask';

export type Load<Answer> = {
  /** Stays while the same question is asked again. */
  data: Answer | undefined;
  loading: boolean;
  /** Why there is no answer, or no newer one. */
  failure: Failure | undefined;
  retry: () => void | Promise<void>;
};

type Options = {
  /** What is shown changes elsewhere too: asked again whenever the customer comes back to the screen. */
  eachVisit?: boolean;
  /** Milliseconds that a question has to stand: nobody waits for the answer to each key. */
  pause?: number;
};

type Held<Answer> = { key?: string; data?: Answer; failure?: Failure; asking?: boolean };

/** Asks when the customer comes back. What was asked before they left may be answered as it was before. */
export function useVisits(isWanted: boolean | undefined, isAsking: boolean, ask: () => unknown) {
  const navigation = use(NavigationContext);
  const wasLeft = useRef(false);
  const visited = useEffectEvent(() => {
    if (!isAsking || wasLeft.current) void ask();
    wasLeft.current = false;
  });
  useEffect(() => {
    if (!isWanted || !navigation) return;
    const left = navigation.addListener('blur', () => {
      wasLeft.current = true;
    });
    const back = navigation.addListener('focus', () => visited());
    return () => {
      left();
      back();
    };
  }, [isWanted, navigation]);
}

/**
 * Asks about something typed or chosen, once for each question; `undefined` is none. Only the answer to the question of
 * now shows, and so does only its failure. What it finds belongs in its row: see `Loaded` and `LookupNote`.
 */
export function useLookup<Question, Answer>(
  question: Question | undefined,
  request: (question: Question) => ApiAction<Answer>,
  { eachVisit, pause = 0 }: Options = {},
): Load<Answer> {
  const key = question === undefined ? undefined : JSON.stringify(question);
  const [held, hold] = useState<Held<Answer>>({});
  const [ask] = useAsk();
  const turn = useRef(0);

  const run = async () => {
    if (question === undefined) return;
    turn.current += 1;
    const own = turn.current;
    hold((was) => ({ key, data: was.key === key ? was.data : undefined, asking: true }));
    const answer = await ask(request(question), { tellsTimeout: true, tellsRefusal: true, anywhere: true });
    // Another question has been asked meanwhile, or the same one again.
    if (own !== turn.current) return;
    // An answer without anything in it is an answer all the same.
    hold((was) =>
      answer.ok ? { key, data: answer.data ?? (null as Answer) } : { key, data: was.data, failure: answer.failure },
    );
  };
  const latest = useRef(run);
  useEffect(() => {
    latest.current = run;
  });
  const asked = useEffectEvent(() => void run());
  useEffect(() => {
    if (key === undefined) {
      // Whoever comes back to the same question asks it anew.
      turn.current += 1;
      return hold({});
    }
    if (!pause) return asked();
    const timer = setTimeout(asked, pause);
    return () => clearTimeout(timer);
  }, [key, pause]);
  const now = held.key === key ? held : undefined;
  const loading = key !== undefined && (!now || !!now.asking);
  useVisits(eachVisit, loading, run);
  return {
    data: now?.data,
    failure: now?.failure,
    loading,
    // Whoever has waited for something else first asks about what stands there by then.
    retry: () => latest.current(),
  };
}

/** Asks when the screen opens, and again when it is wanted. */
export const useLoad = <Answer>(request: () => ApiAction<Answer>, options?: Options) => useLookup('', request, options);

/** Asks whenever `search` is called, also about what was asked last: the answer may be another one by now. */
export function useSearch<Question, Answer>(first: Question, request: (question: Question) => ApiAction<Answer>) {
  const [question, setQuestion] = useState(first);
  const found = useLookup(question, request);
  const search = (next: Question) => {
    if (JSON.stringify(next) === JSON.stringify(question)) void found.retry();
    else setQuestion(next);
  };
  return { ...found, question, search };
}

/** A load whose list a slice keeps: what is known from before shows while it is asked for anew, or could not be. */
export const keptIn = <Item>(kept: readonly Item[] | null | undefined, load: Load<unknown>): Load<readonly Item[]> => ({
  ...load,
  data: kept?.length || load.data !== undefined ? (kept ?? []) : undefined,
});

/** Answers that a page shows only together: one that is missing counts for all. */
export function together<Answers extends readonly unknown[]>(
  ...loads: { readonly [Place in keyof Answers]: Load<Answers[Place]> }
): Load<Answers> {
  const data = loads.map((one) => one.data);
  return {
    data: data.every((one) => one != null) ? (data as unknown as Answers) : undefined,
    loading: loads.some(({ loading }) => loading),
    failure: loads.find(({ failure }) => failure)?.failure,
    retry() {
      for (const { data: held, failure, retry } of loads) if (held == null || failure) retry();
    },
  };
}
