import {
  allowScreenCaptureAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { useEffect } from 'react';
import { Platform } from 'react-native';

/** The list of open apps shows no money and no names. On Android the app's own project sees to it. */
export const hideAmongOpenApps = async () => {
  if (Platform.OS === 'ios') await enableAppSwitcherProtectionAsync(1);
};

let secrets = 0;

/** While a secret is on the screen, the phone takes no picture and no recording of it. */
export function useCover() {
  useEffect(() => {
    if (secrets++ === 0) preventScreenCaptureAsync().catch(() => {});
    return () => {
      if (--secrets === 0) allowScreenCaptureAsync().catch(() => {});
    };
  }, []);
}
