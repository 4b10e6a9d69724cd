import { useEffect, useState } from 'react';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import type { Place } from './records';

/** The places within another one, named by `key`; nothing while there is none, and never those of an earlier one. */
export function usePlaces(key: string | undefined, request: () => ApiAction<unknown>) {
  const [found, setFound] = useState<{ key: string; places: readonly Place[] }>();
  const [ask, loading] = useAsk();
  const places = found && found.key === key ? found.places : undefined;
  const load = () => {
    if (!key || places || loading) return;
    void ask(request(), { repeatable: true }).then(
      (answer) => answer.ok && setFound({ key, places: Array.isArray(answer.data) ? (answer.data as Place[]) : [] }),
    );
  };
  useEffect(load, [key]);
  return { places, load, loading };
}
