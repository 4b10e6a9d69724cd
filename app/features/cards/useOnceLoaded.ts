import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import type { Load } from '#/core/load';

/**
 * For a press that needs a list: goes on as soon as it has come, or has not, unless the customer leaves the page before.
 * What could not be loaded is asked for again.
 */
export function useOnceLoaded({ data, loading, retry }: Load<unknown>, goOn: () => void) {
  const [isWanted, want] = useState(false);
  const isAwaited = loading && data === undefined;
  const go = useEffectEvent(goOn);
  useFocusEffect(useCallback(() => () => want(false), []));
  useEffect(() => {
    if (!isWanted || isAwaited) return;
    want(false);
    go();
  }, [isWanted, isAwaited]);
  const press = () => {
    if (data === undefined && !loading) void retry();
    want(true);
  };
  return [press, isWanted && isAwaited] as const;
}
