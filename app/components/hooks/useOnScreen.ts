import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/** Whether the customer is looking at the screen that this is drawn in. What stands beside all screens always counts. */
export function useOnScreen(): boolean {
  const navigation = use(NavigationContext);
  const listen = useCallback(
    (tell: () => void) => {
      const ends = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, tell));
      return () => {
        for (const end of ends) end?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(listen, () => navigation?.isFocused() ?? true);
}
