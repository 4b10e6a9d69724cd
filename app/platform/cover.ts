import {
  allowScreenCaptureAsync,
  disableAppSwitcherProtectionAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { useEffect } from 'react';
import { Platform } from 'react-native';

const [cover, uncover] =
  Platform.OS === 'ios'
    ? [() => enableAppSwitcherProtectionAsync(1), disableAppSwitcherProtectionAsync]
    : [preventScreenCaptureAsync, allowScreenCaptureAsync];

let secrets = 0;

/** While a secret is on the screen, the list of open apps shows nothing of it; on Android no picture can be taken either. */
export function useCover() {
  useEffect(() => {
    if (secrets++ === 0) cover().catch(() => {});
    return () => {
      if (--secrets === 0) uncover().catch(() => {});
    };
  }, []);
}
