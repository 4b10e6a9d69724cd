import type { BiometricResult } from './biometrics';

/** A browser has no finger to ask for: whoever develops or tests sets in `phone.finger` what it answers. */
const finger = () => (localStorage.getItem('phone.finger') ?? 'ok') as BiometricResult;

export const hasBiometrics = async () => finger() !== 'unavailable';

export const looksForFace = async () => false;

export const askBiometrics = async (_title: string, _cancel: string): Promise<BiometricResult> => finger();
