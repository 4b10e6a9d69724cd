import { constants, generateKeyPairSync, publicEncrypt } from 'node:crypto';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { storeService } from '#/core/storage/storeService';
import { Utils } from '#/core/utils';
import { hotp, softTokenSelectors } from './engine';

const mockSafe = new Map<string, string>();
jest.mock('#/platform/secureStore', () => ({
  secureStore: {
    read: async (name: string) => mockSafe.get(name) ?? null,
    write: async (name: string, text: string) => mockSafe.set(name, text),
    remove: async (name: string) => mockSafe.delete(name),
  },
}));

const SECRET = '12345678901234567890';
const { publicKey, privateKey } = generateKeyPairSync('rsa', {
  modulusLength: 1024,
  publicKeyEncoding: { type: 'spki', format: 'pem' },
  privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
});
const sealed = (text: string) =>
  publicEncrypt({ key: publicKey, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(text)).toString('base64');

const { comparePin, getHOTP, getQROtp, isLocking } = softTokenSelectors;
let now = 0;
const later = (seconds: number) => {
  now += seconds * 1000;
};

beforeEach(() => {
  now = 1_700_000_000_000;
  jest.spyOn(Date, 'now').mockImplementation(() => ++now);
  jest.spyOn(Utils, 'toast').mockReturnValue();
  return storeService.saveSoftTokenKey({ secretKey: sealed(SECRET), pin: sealed('2580'), privateKey });
});

test('codes are those of RFC 4226 with eight digits, whichever way the transaction is named', async () => {
  const codes = Array.from({ length: 10 }, (_, counter) => hotp(SECRET, counter));
  expect(codes.join(' ')).toBe(
    '84755224 94287082 37359152 26969429 40338314 68254676 18287922 82162583 73399871 45520489',
  );
  expect(hotp(SECRET, '9007199254740993')).not.toBe(hotp(SECRET, '9007199254740992'));
  expect(await getHOTP('7')).toBe('82162583');
  expect(await getQROtp('{"tranId":7}')).toBe('82162583');
  expect(await getQROtp('{"tranId":9007199254740993}')).toBe(hotp(SECRET, '9007199254740993'));
  expect(await Promise.all([getQROtp('{}'), getQROtp('tranId=7'), getHOTP('7a')])).toEqual(['', '', '']);
});

test('a renewed PIN counts only where this phone’s key opens it', async () => {
  const { publicKey: others } = generateKeyPairSync('rsa', { modulusLength: 1024 });
  const elsewhere = publicEncrypt({ key: others, padding: constants.RSA_PKCS1_PADDING }, Buffer.from('1479'));
  await storeService.changeSoftTokenPin(elsewhere.toString('base64'));
  expect(await comparePin('2580')).toEqual({ isPin: true, locked: false });
  await storeService.changeSoftTokenPin(sealed('1479'));
  expect(await comparePin('1479')).toEqual({ isPin: true, locked: false });
});

test('without a soft token that can be opened there is neither PIN nor code, and nothing is counted', async () => {
  await storeService.saveSoftTokenKey({ pin: sealed('2580'), privateKey: 'damaged' });
  expect(await comparePin('2580')).toEqual({ isPin: null, locked: false });
  expect(await getHOTP('7')).toBe('');
  expect(await isLocking()).toBe(false);
});

test('a phone whose storage is full counts wrong PINs all the same', async () => {
  for (let tries = 0; tries < 5; tries++) {
    jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
    await comparePin('0000', true);
  }
  expect(await comparePin('2580')).toEqual({ isPin: false, locked: true });
  await storeService.setSoftTokenLocker({ count: 0, timeLock: 0 });
});

test('wrong PINs lock the soft token for longer and longer, also when they are typed faster than checked', async () => {
  const wrong = await Promise.all(Array.from({ length: 5 }, () => comparePin('0000')));
  expect(wrong).toEqual(Array(5).fill({ isPin: false, locked: false }));
  expect(Utils.toast).toHaveBeenCalledTimes(5);

  for (const seconds of [30, 60, 120, 180]) {
    later(seconds - 1);
    expect(await comparePin('2580')).toEqual({ isPin: false, locked: true });
    later(2);
    expect(await isLocking()).toBe(false);
    expect(await comparePin('0000', true)).toEqual({ isPin: false, locked: true });
  }
  later(241);
  expect(await comparePin('2580')).toEqual({ isPin: true, locked: false });
  expect(await comparePin('0000')).toEqual({ isPin: false, locked: false });
  expect(await isLocking()).toBe(false);
  // The phone's clock was an hour ahead until now: that locks nobody out, and ends no lock.
  later(-3600);
  expect(await isLocking()).toBe(false);
  await Promise.all(Array.from({ length: 4 }, () => comparePin('0000')));
  later(-3600);
  expect(await isLocking()).toBe(true);
  later(31);
  expect(await isLocking()).toBe(false);
});
