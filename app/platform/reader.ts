import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';

/** Takes the phone's screen reader to a control, or into what has opened over the screen. */
export const readFrom = (place: HostInstance, hasOpened = false) =>
  AccessibilityInfo.sendAccessibilityEvent(
    place,
    hasOpened && Platform.OS === 'android' ? 'windowStateChange' : 'focus',
  );
