import { hmac } from '@noble/hashes/hmac.js';
import { sha1 } from '@noble/hashes/legacy.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { Config } from '#/core/config';
import { RSA } from '#/core/crypto';
import { storeService } from '#/core/storage/storeService';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';

type Locker = { count: number; timeLock: number };

const DIGITS = 8;
const TRANSACTION_ID = /^\d+$/;

/** RFC 4226 with an 8-digit code; the counter is the transaction's id, so a code is good for one transaction only. */
export function hotp(secret: string, counter: string | number): string {
  const message = new Uint8Array(8);
  new DataView(message.buffer).setBigUint64(0, BigInt(counter));
  const digest = hmac(sha1, utf8ToBytes(secret), message);
  const offset = digest[digest.length - 1]! & 15;
  const number = new DataView(digest.buffer, digest.byteOffset).getUint32(offset) & 0x7fffffff;
  return String(number % 10 ** DIGITS).padStart(DIGITS, '0');
}

/**
 * Opens one sealed field of the key record; empty when the phone has none or it cannot be opened. Fails when the phone does
 * not give the record out.
 */
async function opened(field: 'pin' | 'secretKey'): Promise<string> {
  const record = await storeService.getSoftTokenKey();
  const sealed = record?.[field];
  return sealed && record?.privateKey ? RSA.open(sealed, record.privateKey).catch(() => '') : '';
}

/** A key that the phone does not give out is there all the same; the PIN's check says so. */
export const isSetUp = () =>
  storeService.getSoftTokenKey().then(
    (key) => Boolean(key?.privateKey),
    () => true,
  );

async function readLocker(): Promise<Locker> {
  const kept = await storeService.getSoftTokenLocker();
  const locker: Locker = { count: 0, timeLock: 0 };
  try {
    Object.assign(locker, JSON.parse(kept ?? '{}'));
  } catch {
    return locker;
  }
  // The clock was put back meanwhile: that neither ends a lock nor makes it longer, it begins anew.
  if (locker.timeLock > Date.now()) {
    locker.timeLock = Date.now();
    await storeService.setSoftTokenLocker(locker);
  }
  return locker;
}

const isLocked = ({ count, timeLock }: Locker) => {
  const over = count - Config.PINSTFailMaxCount;
  const periods = over < 0 ? 0 : over === 0 ? 1 : 2 * over;
  return Date.now() - timeLock < Config.PINSTLockPeriod * periods;
};

/** `isPin` is null when the phone holds no PIN that can be opened. */
export type PinCheck = { isPin: boolean | null; locked: boolean };

async function compare(pin: string, silent: boolean): Promise<PinCheck> {
  const stored = await opened('pin');
  if (!stored) return { isPin: null, locked: false };
  const locker = await readLocker();
  if (isLocked(locker)) return { isPin: false, locked: true };
  const right = pin === stored;
  await storeService.setSoftTokenLocker(
    right ? { count: 0, timeLock: 0 } : { count: locker.count + 1, timeLock: Date.now() },
  );
  if (right) return { isPin: true, locked: false };
  const locked = locker.count >= Config.PINSTFailMaxCount;
  if (!locked && !silent) Utils.toast(t('softtoken.pin_not_match'));
  return { isPin: false, locked };
}

let checks: Promise<unknown> = Promise.resolve();

export const softTokenSelectors = {
  getPinCode: () => opened('pin'),
  /** One check at a time, each counted before it answers: the lock cannot be outrun by typing fast. */
  comparePin(pin: string, silent = false): Promise<PinCheck> {
    const check = checks.then(() => compare(pin, silent));
    checks = check.catch(() => {});
    return check;
  },
  isLocking: async () => isLocked(await readLocker()),
  async getHOTP(tranId: unknown): Promise<string> {
    const secret = await opened('secretKey').catch(() => '');
    return secret && TRANSACTION_ID.test(String(tranId)) ? hotp(secret, String(tranId)) : '';
  },
  getQROtp: (qrString: string | undefined): Promise<string> =>
    softTokenSelectors.getHOTP(Utils.converIsoToJSON(qrString).tranId),
};
