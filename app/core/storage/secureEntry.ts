import { secureStore } from '#/platform/secureStore';
import { askAgain } from './askAgain';

/** Every secret of the customer lies in this one entry: name -> JSON text of the value. */
const ENTRY = 'username';
export const SECRETS = {
  token: 'TOKEN_NO_RETAIL',
  userName: 'USER_NAME',
  activeCode: 'ACTIVE_CODE',
  softToken: 'SOFTTOKEN_KEY_RETAIL',
  bioVerify: 'BIOMETRIC_VERIFY_KEY_RETAIL',
  bioSignIn: 'BIOMETRIC_AUTHEN_RETAIL',
  pin: 'PIN_KEY_RETAIL',
} as const;

type Entry = Record<string, string>;

let last: Promise<unknown> = Promise.resolve();

/** Each change rewrites the whole entry, so one waits for the other; else a token saved beside a key would lose one. */
function inTurn<T>(step: () => Promise<T>): Promise<T> {
  const turn = last.then(step);
  last = turn.catch(() => {});
  return turn;
}

/** Nothing for a text that cannot be read: it never will be. */
function read(text: string): unknown {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}
function parse(text: string | null): Entry | undefined {
  const entry = read(text ?? '{}');
  return entry && typeof entry === 'object' ? (entry as Entry) : undefined;
}

const TRIES = 4;
const readEntry = async () => parse(await askAgain(() => secureStore.read(ENTRY), TRIES));

export const secureEntry = {
  /** Nothing when the safe does not hold it; fails when the safe cannot be read, which says nothing about what it holds. */
  read: <T>(name: string) =>
    inTurn(async () => {
      const entry = await readEntry();
      return read(entry?.[name] ?? 'null') as T | undefined;
    }),
  save: (name: string, value: unknown) => secureEntry.change(name, () => value ?? null),
  /** Makes the new value out of the record that is there; without a new one nothing is written. */
  change: <T extends object>(name: string, by: (record?: T) => unknown | Promise<unknown>) =>
    inTurn(async () => {
      const entry = (await readEntry()) ?? {};
      const value = await by(parse(entry[name] ?? null) as T | undefined);
      if (value !== undefined)
        await secureStore.write(ENTRY, JSON.stringify({ ...entry, [name]: JSON.stringify(value) }));
    }),
  remove: (...names: string[]) =>
    inTurn(async () => {
      const entry = await readEntry();
      if (!entry) throw new Error('The secure entry cannot be read');
      if (!names.some((name) => name in entry)) return;
      for (const name of names) delete entry[name];
      await secureStore.write(ENTRY, JSON.stringify(entry));
    }),
  clear: () => inTurn(() => secureStore.remove(ENTRY)),
};
