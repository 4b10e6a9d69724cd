import * as SecureStore from 'expo-secure-store';
import { untilInFront } from './appState';
import type { BiometricResult } from './biometrics';

/** A finger or face that the phone learns later opens nothing of what is there now. */
const lockedFor = (title: string) => ({
  keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  requireAuthentication: true,
  authenticationPrompt: title,
});

/** The phones say why only in words. */
const REASONS: readonly (readonly [RegExp, BiometricResult])[] = [
  [/cancell?ed/i, 'cancelled'],
  [/enrolled/i, 'notEnrolled'],
  [/hardware|unsupported/i, 'unavailable'],
  [/lockout|authentication failed/i, 'refused'],
  [/interaction|foreground|code: 5|timeout/i, 'interrupted'],
];
const reasonOf = (error: unknown) => REASONS.find(([words]) => words.test(String(error)))?.[1] ?? 'unknown';

/**
 * The part of the phone's safe that only the owner's finger or face opens. Android asks for them also to put something in;
 * a question in the background it would never answer, nor any after it.
 */
export const bioSafe = {
  isThere: () => SecureStore.canUseBiometricAuthentication(),
  async write(name: string, text: string, title: string) {
    // An iPhone finds no key that a new finger or face has made void, and yet lets none be written over it.
    await SecureStore.deleteItemAsync(name);
    await untilInFront();
    await SecureStore.setItemAsync(name, text, lockedFor(title));
  },
  async read(name: string, title: string): Promise<{ result: BiometricResult; text?: string }> {
    await untilInFront();
    try {
      const text = await SecureStore.getItemAsync(name, lockedFor(title));
      return text ? { result: 'ok', text } : { result: 'changed' };
    } catch (error) {
      return { result: reasonOf(error) };
    }
  },
  remove: (name: string) => SecureStore.deleteItemAsync(name),
};
