import {
  allowScreenCaptureAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { whenInFront } from './appState';

/** The list of open apps shows no money and no names. On Android the app's own project sees to it. */
export const hideAmongOpenApps = async () => {
  if (Platform.OS === 'ios') await enableAppSwitcherProtectionAsync(1);
};

let secrets = 0;
/**
 * Up to Android 12 the app's own project covers all of it while it is away, by the same means: a cover that is laid or taken
 * away meanwhile would not hold.
 */
const settle = () =>
  whenInFront(() => void (secrets ? preventScreenCaptureAsync() : allowScreenCaptureAsync()).catch(() => {}));

/** While a secret is on the screen, the phone takes no picture and no recording of it. */
export function useCover() {
  useEffect(() => {
    if (secrets++ === 0) settle();
    return () => {
      if (--secrets === 0) settle();
    };
  }, []);
}
