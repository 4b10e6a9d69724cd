import AsyncStorage from '@react-native-async-storage/async-storage';
import * as Updates from 'expo-updates';
import { Linking } from 'react-native';
import { watchAppState } from './appState';

const RESTART = 'restartedAt';
const MOMENT = 60_000;
/** Whether this run follows at once on another one, in which the phone has not let go of the app. Told once. */
export async function isRestart() {
  const at = await AsyncStorage.getItem(RESTART).catch(() => null);
  if (at) await AsyncStorage.removeItem(RESTART).catch(() => {});
  return Date.now() - Number(at) < MOMENT;
}

let isFree = () => true;
/** A restart takes away whatever the customer is in the middle of, such as a code that they have just read in an SMS. */
export const restartOnlyWhen = (check: () => boolean) => {
  isFree = check;
};

/** The phone hands a link or the tap on a message over once: a restart would lose what has brought the customer back. */
let isCalledBack = false;
export const calledBack = () => {
  isCalledBack = true;
};
/** Time for the phone to hand it over. */
const OPENING = 2000;

/** Looks for a newer build of the app's code at each return to it, and starts a downloaded one at a later return. */
export function keepUpdated() {
  if (!Updates.isEnabled) return;
  let downloaded = false;
  let wasAway = false;
  Linking.addEventListener('url', calledBack);
  watchAppState({
    onBackground: () => {
      wasAway = true;
      isCalledBack = false;
    },
    onActive: async () => {
      // The phone's own prompts, as for a face, only cover the app.
      if (!wasAway) return;
      wasAway = false;
      try {
        if (!downloaded) {
          downloaded = (await Updates.checkForUpdateAsync()).isAvailable && (await Updates.fetchUpdateAsync()).isNew;
          return;
        }
        await new Promise((resolve) => setTimeout(resolve, OPENING));
        if (wasAway || isCalledBack || !isFree()) return;
        await AsyncStorage.setItem(RESTART, String(Date.now()));
        await Updates.reloadAsync();
      } catch {
        // No network or a refused build: the app goes on with the code that it has.
      }
    },
  });
}
