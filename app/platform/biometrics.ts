import * as LocalAuthentication from 'expo-local-authentication';
import { Platform } from 'react-native';
import { untilInFront } from './appState';

/**
 * `unavailable`: the phone has none, or the app may not use them. `changed`: it knows other fingers or faces than when the
 * key was made, which is void now. After all others the customer may try again.
 */
export type BiometricResult =
  'ok' | 'cancelled' | 'interrupted' | 'refused' | 'notEnrolled' | 'unavailable' | 'changed' | 'unknown';

const RESULTS: Record<string, BiometricResult> = {
  user_cancel: 'cancelled',
  app_cancel: 'cancelled',
  system_cancel: 'interrupted',
  user_fallback: 'cancelled',
  authentication_failed: 'refused',
  lockout: 'refused',
  not_available: 'unavailable',
  not_enrolled: 'notEnrolled',
  passcode_not_set: 'notEnrolled',
};

/** Some Android phones know their owner's face from a single picture; nothing here opens for that. */
export const hasBiometrics = async () =>
  Platform.OS === 'android'
    ? (await LocalAuthentication.getEnrolledLevelAsync()) === LocalAuthentication.SecurityLevel.BIOMETRIC_STRONG
    : (await LocalAuthentication.hasHardwareAsync()) && (await LocalAuthentication.isEnrolledAsync());

/** Whether the phone knows its owner by the face and not by a finger. */
export async function looksForFace() {
  const { FACIAL_RECOGNITION, FINGERPRINT } = LocalAuthentication.AuthenticationType;
  const kinds = await LocalAuthentication.supportedAuthenticationTypesAsync();
  return kinds.includes(FACIAL_RECOGNITION) && !kinds.includes(FINGERPRINT);
}

/** Shows the phone's own prompt, once the customer can see it. */
export async function askBiometrics(title: string, cancel: string): Promise<BiometricResult> {
  await untilInFront();
  const result = await LocalAuthentication.authenticateAsync({
    promptMessage: title,
    cancelLabel: cancel,
    fallbackLabel: '',
    disableDeviceFallback: true,
    biometricsSecurityLevel: 'strong',
  });
  return result.success ? 'ok' : (RESULTS[result.error] ?? 'unknown');
}
