import { getStringAsync, setStringAsync } from 'expo-clipboard';
import { osName } from './device';

export const copyText = (text: string) => setStringAsync(text);

const MINUTE = 60_000;
let leaving: ReturnType<typeof setTimeout> | undefined;

/**
 * Copies what nobody should find later: it is gone after a minute, unless something else was copied since. An iPhone sees
 * to that by itself. Android has the app look, and tells the customer only of a look at what another app has copied.
 */
export async function copySecret(text: string) {
  clearTimeout(leaving);
  const expiresAt = new Date(Date.now() + MINUTE);
  await setStringAsync(text, { android: { isSensitive: true }, ios: { localOnly: true, expiresAt } });
  if (osName !== 'android') return;
  const takeBack = async () => {
    if ((await getStringAsync()) === text) await setStringAsync('');
  };
  // Time stands still for an app that is away, and when it comes back it may not look before it is in front.
  leaving = setTimeout(() => {
    leaving = setTimeout(() => void takeBack().catch(() => {}), 1000);
  }, MINUTE);
}
