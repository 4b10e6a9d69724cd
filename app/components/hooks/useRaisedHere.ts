import type { NavigationState, PartialState } from '@react-navigation/native';
import { useState, useSyncExternalStore } from 'react';
import { navigationRef } from '#/core/navigation';

type Held = NavigationState | PartialState<NavigationState> | undefined;

const holds = (state: Held, key: string): boolean =>
  !!state?.routes.some((route) => route.key === key || holds(route.state, key));
const inFront = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);
const listen = (tell: () => void) => navigationRef.addListener('state', tell);

/**
 * For what any part of the app raises over all screens: whether the one that it was raised on is in front. Once that one
 * has closed, it concerns whatever is there.
 */
export function useRaisedHere() {
  const [place] = useState(inFront);
  return useSyncExternalStore(
    listen,
    () => !place || inFront() === place || !holds(navigationRef.getRootState(), place),
  );
}
