import { t } from '#/core/translator';
import { askBiometrics, type BiometricResult } from '#/platform/biometrics';
import { bioSafe } from '#/platform/bioSafe';
import { secureEntry } from './secureEntry';

export type BioKey = { privateKey?: string; userKey?: string };
/** The private key itself lies where only the customer's finger or face opens it. */
type Kept = BioKey & { isLocked?: true };

/** A key that signs for the customer's finger or face. Where the phone has no place that these open, the app asks first. */
export function bioKey(name: string) {
  /** An Android phone asks for the finger or face that puts a key away. Until then nobody knows whether there is one. */
  let saving = Promise.resolve();
  const read = () => saving.then(() => secureEntry.read<Kept>(name));
  const keep = (kept: Kept | null | undefined) => secureEntry.save(name, kept).catch(() => {});
  /** Counts what happens to the key, so that none is put back after a sign-out. */
  let changes = 0;

  const remove = async () => {
    changes += 1;
    await bioSafe.remove(name).catch(() => {});
  };
  async function lockUp({ privateKey = '', ...rest }: BioKey) {
    const change = changes;
    await bioSafe.write(name, privateKey, t('bioCode.keep'));
    if (change === changes) await keep({ ...rest, isLocked: true });
    else await bioSafe.remove(name);
  }
  async function put(key?: BioKey | null) {
    if (!key?.privateKey || !bioSafe.isThere()) return void (await Promise.all([keep(key), remove()]));
    changes += 1;
    // The former key is void, and without the customer's finger or face there is no new one.
    await keep(null);
    await lockUp(key).catch(() => {});
  }
  return {
    read,
    /** A key that the phone does not give out is there all the same; opening it fails then. */
    has: () =>
      read().then(
        (kept) => Boolean(kept?.privateKey || kept?.isLocked),
        () => true,
      ),
    save(key?: BioKey | null) {
      saving = put(key);
      return saving;
    },
    remove,
    /** Asks for the customer's finger or face, and hands out the key for it. */
    async open(title: string): Promise<{ result: BiometricResult; key?: BioKey }> {
      const kept = await read();
      if (kept?.isLocked) {
        const { result, text } = await bioSafe.read(name, title);
        if (result === 'changed') await keep(null);
        return { result, key: { ...kept, privateKey: text } };
      }
      const result = await askBiometrics(title, t('action.action_cancel'));
      if (result === 'changed') await keep(null);
      // Of an earlier version, which left it open.
      if (result === 'ok' && kept?.privateKey && bioSafe.isThere()) await lockUp(kept).catch(() => {});
      return { result, key: kept };
    },
  };
}
