import { RSA } from './crypto';
import type { BioKey } from './storage/bioKey';

/** Proves that the customer's biometrics have opened this phone's key; empty when it is none. */
export async function getBioCode(text?: string, key?: BioKey): Promise<string> {
  try {
    if (!key?.privateKey) return '';
    if (text) return await RSA.sign(text, key.privateKey);
    const now = String(Date.now());
    return `${now}|${await RSA.sign(now, key.privateKey)}`;
  } catch {
    return '';
  }
}
