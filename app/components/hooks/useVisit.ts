import { useEffect } from 'react';
import { navigationRef } from '#/core/navigation';

const visits = new Map<string, (() => void) | undefined>();

function endVisits(routes: readonly { key?: string }[] = []) {
  const held = new Set(routes.map(({ key }) => key));
  for (const [key, left] of visits) {
    if (held.has(key)) continue;
    visits.delete(key);
    left?.();
  }
}

navigationRef.addListener('state', ({ data }) => endVisits(data.state?.routes));

/**
 * Tells once that a screen has opened and once that it has left the stack. A lock that puts the sign-in in the screen's
 * place and the return from it are neither: the customer is still looking at the same result.
 */
export function useVisit(routeKey: string, opened?: () => void, left?: () => void) {
  useEffect(() => {
    if (visits.has(routeKey)) return;
    // A screen that takes another's place begins once that one has cleared up.
    endVisits(navigationRef.getRootState()?.routes);
    visits.set(routeKey, left);
    opened?.();
  }, [routeKey]);
}
