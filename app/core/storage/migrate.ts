import AsyncStorage from '@react-native-async-storage/async-storage';
import { SECRETS, secureEntry } from './secureEntry';

const DONE = 'migrateDone';
const PLAIN = ['loggedInUser', 'loginSecurityType', 'pinCode', 'activeCode', 'username'] as const;
const BIO_KEY = 'fingerPrintKeySet';
const SOFT_TOKEN_KEY = 'SOFT_TOKEN_KEYSET';

export type FormerUser = {
  loginSecurityType: string | null;
  securityTypeMB: string;
  activeCode: string | null;
  userName: string | null;
  [field: string]: unknown;
};

/**
 * Takes over, once, what the app's earlier version left on this phone. When it fails, or the app is closed before `keep` has
 * stored the customer, what is there has to stay: it can be tried again, also at the next start.
 */
export async function migrate(keep?: (user: FormerUser) => unknown): Promise<FormerUser | undefined> {
  if (await AsyncStorage.getItem(DONE)) return undefined;
  const old = Object.fromEntries(await AsyncStorage.multiGet(PLAIN)) as Record<(typeof PLAIN)[number], string | null>;
  const { tokenNo, ...user } = (JSON.parse(old.loggedInUser ?? '{}') ?? {}) as Record<string, unknown>;
  if (tokenNo) await secureEntry.save(SECRETS.token, tokenNo);

  const bioKey = await secureEntry.read(BIO_KEY);
  if (bioKey) {
    await secureEntry.save(SECRETS.bioSignIn, bioKey);
    await secureEntry.save(SECRETS.bioVerify, bioKey);
    await AsyncStorage.setItem('SAVE_FIRST_FP_KEY', '1');
  }
  const softToken = await secureEntry.read(SOFT_TOKEN_KEY);
  if (softToken) {
    await secureEntry.save(SECRETS.softToken, softToken);
    await AsyncStorage.setItem('SAVE_FIRST_SOFT_TOKEN', '1');
  }
  if (old.pinCode) await secureEntry.save(SECRETS.pin, '1');
  if (old.activeCode) await secureEntry.save(SECRETS.activeCode, old.activeCode);
  const former = {
    ...user,
    loginSecurityType: old.loginSecurityType ?? (old.pinCode ? 'PIN' : null),
    securityTypeMB: typeof user.securityTypeMB === 'string' ? user.securityTypeMB : '',
    activeCode: old.activeCode,
    userName: old.username,
  };
  await keep?.(former);

  await AsyncStorage.setItem(DONE, 'true');
  return former;
}

/** What earlier versions kept and nothing reads any more; that of their customer only once nobody will be taken over. */
export async function dropLeftovers(isTakenOver: boolean) {
  const [texts, secrets] = isTakenOver ? [PLAIN, [BIO_KEY, SOFT_TOKEN_KEY]] : [[], []];
  await Promise.allSettled([
    AsyncStorage.multiRemove(['pinDecree', ...texts]),
    secureEntry.remove('PASSWORD_KEY_RETAIL', 'PRIVATE_KEY_RETAIL', 'SECRECT_KEY_RETAIL', ...secrets),
  ]);
}
