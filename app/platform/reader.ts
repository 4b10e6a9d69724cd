import { useEffect, useState } from 'react';
import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';

/** Whether the phone reads out what is on its screen. */
export function useIsReadOut() {
  const [isReadOut, setIsReadOut] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(setIsReadOut, () => {});
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsReadOut);
    return () => subscription.remove();
  }, []);
  return isReadOut;
}

/** Takes the phone's screen reader to a control, or into what has opened over the screen. */
export const readFrom = (place: HostInstance, hasOpened = false) =>
  AccessibilityInfo.sendAccessibilityEvent(
    place,
    hasOpened && Platform.OS === 'android' ? 'windowStateChange' : 'focus',
  );
