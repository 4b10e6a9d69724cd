import { useEffect, useState } from 'react';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';

/** A list that is asked for once and then kept; an empty one is asked for again at the next visit. */
export function useSaved<Answer>(known: readonly unknown[] | null | undefined, request: () => ApiAction<Answer>) {
  const [ask, asking] = useAsk();
  const [failed, setFailed] = useState(false);
  const isKnown = !!known?.length;
  const onRetry = () => {
    setFailed(false);
    void ask(request(), { repeatable: true }).then(({ ok }) => setFailed(!ok));
  };
  useEffect(() => {
    if (!isKnown) onRetry();
  }, []);
  return { state: isKnown ? 'shown' : asking ? 'loading' : failed ? 'failed' : 'shown', onRetry } as const;
}
