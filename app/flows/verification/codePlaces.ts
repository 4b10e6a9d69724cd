import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { navigationRef, popN } from '#/core/navigation';

/** Screens that ask for a code, or show one. Once it has gone out it is used up, and so is its screen. */
const open = new Set<string>();

export function useCodePlace() {
  const key = use(NavigationRouteContext)?.key ?? '';
  useEffect(() => {
    open.add(key);
    return () => void open.delete(key);
  }, [key]);
}

/** Back to the order that the codes on top were for. */
export function leaveCodePlaces() {
  const keys = navigationRef.getRootState()?.routes.map(({ key }) => key) ?? [];
  const used = keys.length - 1 - keys.findLastIndex((key) => !open.has(key));
  if (used) popN(used);
}
