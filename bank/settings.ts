import { generateKeyPairSync, randomInt } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';

const file = resolve(__dirname, '../.env.local');
const written: Record<string, string | undefined> = existsSync(file)
  ? Object.fromEntries(
      readFileSync(file, 'utf8')
        .split('\n')
        .flatMap((line) => {
          const [, key, quote = '', value] = /^\s*([A-Z0-9_]+)\s*=\s*(['"]?)(.*)\2\s*$/.exec(line) ?? [];
          return key ? [[key, quote === "'" ? value : value?.replace(/\\n/g, '\n')]] : [];
        }),
    )
  : {};
const setting = (name: string) => process.env[name] ?? written[name];

export type KeyPair = { publicKey: string; privateKey: string };

export const newKeyPair = (modulusLength = 2048): KeyPair =>
  generateKeyPairSync('rsa', {
    modulusLength,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  });

/** No secret stands in the source: they come from the machine's settings or are made when the bank starts. */
export const settings = {
  /** Shared with the app's build. */
  checksumSalt: setting('EXPO_PUBLIC_CHECKSUM_SALT') ?? '',
  codeRequestWord: setting('EXPO_PUBLIC_CODE_REQUEST_WORD') ?? '',
  /** Names the bank in payment codes; shared with the app's build. */
  bankId: setting('EXPO_PUBLIC_BANK_ID') ?? '',
  /** Shared with the messenger, which signs the links of its payments. */
  messengerKey: setting('BANK_MESSENGER_KEY') ?? '',
  /** Shared with the app's build: opens the document service to it. */
  documentKey: setting('EXPO_PUBLIC_DOCUMENT_KEY') ?? '',
  /** Opens the card PINs that phones send. */
  cardKey: (setting('BANK_CARD_PRIVATE_KEY') ?? '').replaceAll('\\n', '\n'),
  /** Of the demonstration customers. */
  password: setting('BANK_DEMO_PASSWORD') ?? `Demo@${randomInt(100_000, 999_999)}`,
  pin: setting('BANK_DEMO_PIN') ?? String(randomInt(1_000, 9_999)),
};
