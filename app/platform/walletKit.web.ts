import { deviceName, uniqueId } from './device';
import { record } from './recorder';
import type { Consumer, WalletCardKitStatus, WalletExtensionCardList, WalletExtensionSession } from './walletKit';

const SERVICE = 'walletKit';

/**
 * A browser has no wallet for cards: it plays one. Whoever develops or tests chooses in the browser's storage
 * - `phone.wallet`: "iPhone", "Android" or "none"; `phone.nfc`: "missing" for a phone without NFC;
 * - `phone.cards`: what the wallet says of cards in place of the truth, as `{"D1": "pendingIDVRemote"}`;
 * - `phone.walletFaults`: with what the next call of a name fails, as `{"add": "ERROR_NOT_LOGGED_IN"}`.
 */
const PHONES = {
  iPhone: { system: 'ios', version: '17.0', model: 'iPhone15,2' },
  Android: { system: 'android', version: '34', model: 'Pixel 8' },
  none: { system: 'web', version: '', model: '' },
};
type Played = keyof typeof PHONES;
/** The development app shows what a customer's phone does; a test says which phone it wants. */
const usual = () => {
  if (!__DEV__) return 'none';
  return /Android/.test(navigator.userAgent) ? 'Android' : 'iPhone';
};
const played = () => (localStorage.getItem('phone.wallet') ?? usual()) as Played;
const phone = () => PHONES[played()] ?? PHONES.none;
const isApple = () => phone().system === 'ios';

const chosen = (name: string): Record<string, string> => JSON.parse(localStorage.getItem(name) ?? '{}');
function failOnce(call: string) {
  const { [call]: fault, ...others } = chosen('phone.walletFaults');
  localStorage.setItem('phone.walletFaults', JSON.stringify(others));
  if (fault) throw new Error(fault);
}

let consumer: Consumer | undefined;
/** The development bank stands for the card schemes: it knows which phone holds which card. */
async function ask(what: 'status' | 'add', cardId: string): Promise<{ held?: boolean }> {
  record(SERVICE, what, cardId);
  failOnce(what);
  if (!consumer) throw new Error('ERROR_NOT_LOGGED_IN');
  const device = { deviceId: uniqueId(), deviceName, deviceType: isApple() ? 'IPHONE' : 'ANDROID' };
  const response = await fetch(`${consumer.service}/${what}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ accessToken: consumer.accessToken, cardId, ...device }),
  });
  const { data, message } = await response.json();
  if (!response.ok) throw new Error(message);
  return data;
}

/** From then on the truth holds again. */
async function add(cardId: string) {
  await ask('add', cardId);
  const { [cardId]: _, ...others } = chosen('phone.cards');
  localStorage.setItem('phone.cards', JSON.stringify(others));
}

export const walletKit = {
  phone,
  isThere: () => played() !== 'none',
  playsCards: async () => localStorage.getItem('phone.nfc') !== 'missing',

  async signIn(asked: Consumer) {
    record(SERVICE, 'signIn');
    failOnce('signIn');
    consumer = asked;
  },
  async statusOf(cardId: string): Promise<WalletCardKitStatus> {
    const { held } = await ask('status', cardId);
    const status = chosen('phone.cards')[cardId] ?? (held ? 'digitized' : 'notDigitized');
    return { status: isApple() ? status : status.toUpperCase(), deviceName: 'iPad' };
  },
  add,
  async activate(cardId: string) {
    failOnce('activate');
    await add(cardId);
  },
  async open() {
    record(SERVICE, 'open');
    failOnce('open');
  },

  log: (line: string) => record(SERVICE, 'log', line),
  async offer({ consumerId, cardList }: WalletExtensionCardList) {
    record(SERVICE, 'offer', consumerId, cardList);
    failOnce('offer');
  },
  keepSession: (session: WalletExtensionSession) =>
    record(
      SERVICE,
      'keepSession',
      Object.entries(session).flatMap(([name, value]) => (value ? [name] : [])),
    ),
};
