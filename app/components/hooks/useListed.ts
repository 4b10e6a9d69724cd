import { useEffect } from 'react';
import { useOnScreen } from './useOnScreen';

/** Keeps something in a list for as long as the customer looks at the screen that this is drawn in. */
export function useListed<Item>(list: Set<Item>, item: Item) {
  const isOnScreen = useOnScreen();
  useEffect(() => {
    if (!isOnScreen) return;
    list.add(item);
    return () => void list.delete(item);
  }, [isOnScreen, item]);
}
