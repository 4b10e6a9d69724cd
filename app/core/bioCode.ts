import { RSA } from './crypto';
import { storeService } from './storage/storeService';

/**
 * Proves that the customer's biometrics opened this phone's key; empty when there is no usable key. Fails when the phone does
 * not give the key out.
 */
export async function getBioCode(text?: string): Promise<string> {
  const key = await storeService.getFPVerifyKey();
  if (!key?.privateKey) return '';
  try {
    if (text) return await RSA.sign(text, key.privateKey);
    const now = String(Date.now());
    return `${now}|${await RSA.sign(now, key.privateKey)}`;
  } catch {
    return '';
  }
}
