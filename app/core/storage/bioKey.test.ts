import { bioKey } from './bioKey';
import { secureEntry } from './secureEntry';

const mockPlain = new Map<string, string>();
jest.mock('#/platform/secureStore', () => ({
  secureStore: {
    read: async (name: string) => mockPlain.get(name) ?? null,
    write: async (name: string, text: string) => mockPlain.set(name, text),
  },
}));
/** What only a finger opens; a phone without such a place has none. */
let mockLocked: Map<string, string> | undefined;
const mockFinger = jest.fn();
jest.mock('#/platform/biometrics', () => ({ askBiometrics: () => mockFinger() }));
jest.mock('#/platform/bioSafe', () => ({
  bioSafe: {
    isThere: () => Boolean(mockLocked),
    async write(name: string, text: string) {
      if ((await mockFinger()) !== 'ok') throw new Error('cancelled');
      mockLocked?.set(name, text);
    },
    async read(name: string) {
      const text = mockLocked?.get(name);
      return text ? { result: await mockFinger(), text } : { result: 'changed' };
    },
    remove: async (name: string) => mockLocked?.delete(name),
  },
}));

const key = bioKey('KEY');
const given = { privateKey: 'SECRET', userKey: 'u' };

beforeEach(() => {
  mockPlain.clear();
  mockLocked = new Map();
  mockFinger.mockReset().mockResolvedValue('ok');
});

test('only the customer’s finger opens the key, and one that the phone learns later ends it', async () => {
  await key.save(given);
  expect([...mockPlain.values()].join()).not.toContain('SECRET');
  expect(await key.has()).toBe(true);
  expect(await key.open('')).toMatchObject({ result: 'ok', key: given });

  mockLocked?.clear();
  expect((await key.open('')).result).toBe('changed');
  expect(await key.has()).toBe(false);
});

test('a key that the phone is still putting away is waited for', async () => {
  let confirm = (_: string) => {};
  mockFinger.mockReturnValueOnce(new Promise((resolve) => (confirm = resolve)));
  void key.save(given);
  const [has, opened] = [key.has(), key.open('')];
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(mockFinger).toHaveBeenCalledTimes(1);
  confirm('ok');
  expect(await has).toBe(true);
  expect(await opened).toMatchObject({ result: 'ok', key: given });
});

test('who does not confirm has no new key, and the former one is gone', async () => {
  await key.save(given);
  mockFinger.mockResolvedValue('cancelled');
  await key.save({ privateKey: 'NEW' });
  expect(await key.has()).toBe(false);
});

test('a key that lies open is locked up when it is first used, if the phone can', async () => {
  await secureEntry.save('KEY', given);
  mockFinger.mockResolvedValueOnce('ok').mockResolvedValueOnce('cancelled');
  expect((await key.open('')).key).toEqual(given);
  expect((await key.open('')).key).toEqual(given);
  expect([...mockPlain.values()].join()).not.toContain('SECRET');

  mockLocked = undefined;
  await key.save(given);
  expect((await key.open('')).key).toEqual(given);
});
