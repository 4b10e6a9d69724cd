import type { ChipReadResult } from './chipKit';
import { deviceName, uniqueId } from './device';

/** A browser reads no chips: whoever develops or tests sets in `phone.nfc` whether NFC is "on", "off" or "missing". */
const state = () => localStorage.getItem('phone.nfc') ?? 'on';

export const nfc = {
  isSupported: async () => state() !== 'missing',
  isEnabled: async () => state() === 'on',
  openSettings: () => localStorage.setItem('phone.nfc', 'on'),
};

/**
 * The development bank's identity service stands for the vendor's kit: it reads the card of the phone's own customer.
 * `phone.chip` holds the user name of somebody else whose card is at the phone, "expired" for one that has run out, or a
 * kit code to fail with.
 */
export async function readChip(endpoint: string): Promise<ChipReadResult | undefined> {
  const holder = localStorage.getItem('phone.chip') ?? '';
  if (Number(holder)) return { code: Number(holder), message: holder };
  const response = await fetch(`${endpoint}/chip`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ deviceId: uniqueId(), holder }),
  });
  const { data } = await response.json();
  return { header: { Device_ID: uniqueId(), Device_Name: deviceName }, body: data };
}
