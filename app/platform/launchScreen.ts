import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** The phone's launch screen stays until the app has drawn its own greeting, and fades into it. */
export function keepLaunchScreen() {
  setOptions({ fade: true, duration: 300 });
  preventAutoHideAsync().catch(() => {});
}
export const leaveLaunchScreen = hide;
