import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';

const EVENT = Platform.OS === 'ios' ? 'focus' : 'windowStateChange';

/** Takes the phone's screen reader to a part of the screen. */
export const readFrom = (place: HostInstance) => AccessibilityInfo.sendAccessibilityEvent(place, EVENT);
