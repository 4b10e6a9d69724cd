import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { isComingDeeplink } from './pending';
import shared, { type PendingLink } from './tables';

const SHOWN = 300;

/**
 * Takes over the link that is on its way when the screen comes to the front, and goes on with it once the screen has
 * shown itself. `reInitPrefixDeeplink` hands it to the next screen of the walk.
 */
export function usePendingLink(goOn: (link: PendingLink) => void) {
  const latest = useEffectEvent(goOn);
  useFocusEffect(
    useCallback(() => {
      if (!isComingDeeplink()) return;
      const link = { INDEX: 0, ...shared.DEEPLINK_DATA.deeplinkData };
      const timer = setTimeout(() => latest(link), SHOWN);
      // Whoever goes back meanwhile does not want to go on.
      return () => clearTimeout(timer);
    }, []),
  );
}
