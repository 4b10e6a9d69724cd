import { Linking, NativeModules } from 'react-native';
import { deviceModel, osName, osVersion } from './device';
import { record } from './recorder';

const SERVICE = 'walletKit';

/** Under whose name the kit acts, as the bank introduces the customer. */
export type Consumer = { consumerId?: string; accessToken?: string; service?: string };
/** What the phone's wallet says of one card. */
export type WalletCardKitStatus = { status?: string; deviceName?: string };
/** The cards that the phone's wallet offers by itself. */
export type WalletExtensionCardList = {
  consumerId: string;
  cardList: { cardId: string; imageUrl: string; cardName: string }[];
};

/** With this the phone's wallet speaks to the bank for the customer. */
export type WalletExtensionSession = Record<
  | 'version'
  | 'uiid'
  | 'vendorId'
  | 'isConfirmDecree'
  | 'privateKey'
  | 'userKey'
  | 'activeCode'
  | 'tokenNo'
  | 'userNameOrMobile'
  | 'loginSecurityType'
  | 'apiUrl'
  | 'apiUrlEdge'
  | 'fullName'
  | 'cardId',
  string
> & { isCheckDecree: true };

type Done = (error?: unknown) => void;
/** What the app expects of the kit that brings cards into the phone's wallet; it comes with the vendor's contract. */
type AppleKit = {
  D1Login(consumer: Consumer): Promise<void>;
  checkCardStatus(cardId: string, done: (status?: WalletCardKitStatus & { error?: unknown }) => void): void;
  addCardToWallet(cardId: string, done: Done): void;
  configureWallet(consumerId: string, cards: WalletExtensionCardList['cardList'], done: Done): void;
  logFromD1(line: string): void;
};
type GoogleKit = {
  configure(consumerId: string, name: string, more: string): Promise<void>;
  login(accessToken: string): Promise<void>;
  checkStatusCard(cardId: string): Promise<WalletCardKitStatus>;
  addCardToWallet(cardId: string): Promise<void>;
  activateCard(cardId: string): Promise<void>;
};
type Extension = { setUserInfoIntoStorage(session: WalletExtensionSession): void };
type Devices = { hasHce(): Promise<boolean>; openGooglePay(): Promise<void> };

const apple = () => NativeModules.D1Plugin as AppleKit | undefined;
const google = () => NativeModules.D1PluginGgPay as GoogleKit | undefined;
const extension = () => NativeModules.ApplePayWalletExtension as Extension | undefined;
const devices = () => NativeModules.CheckDevicesModule as Devices | undefined;

const GOOGLE_SETTINGS = 'qzbgooglepay';
const APPLE_WALLET = 'shoebox://';

const missing = () => new Error('The wallet kit is not part of this build');
/** The kit hands over plain objects, which may hold the request with its token. */
const faultOf = (error: unknown) => {
  const { code, message } = Object(error) as { code?: unknown; message?: unknown };
  return Object.assign(new Error(String(message ?? (typeof error === 'string' ? error : 'The wallet kit failed'))), {
    code,
  });
};
/** An empty callback is a success. */
const called = (call: (done: Done) => void) =>
  new Promise<void>((resolve, reject) => call((error) => (error ? reject(faultOf(error)) : resolve())));

export const walletKit = {
  /** What decides whether this phone can pay with cards. */
  phone: () => ({ system: osName, version: osVersion, model: deviceModel }),
  /** Without the vendor's kit a phone has no wallet for this app. */
  isThere: () => Boolean(apple() ?? google()),
  /** Whether the phone can play a card at a terminal, which takes NFC and the right to use it so. */
  playsCards: async () => Boolean(await devices()?.hasHce()),

  async signIn(consumer: Consumer) {
    if (apple()) return apple()!.D1Login(consumer);
    const kit = google();
    if (!kit) throw missing();
    await kit.configure(consumer.consumerId ?? '', GOOGLE_SETTINGS, '');
    await kit.login(consumer.accessToken ?? '');
  },
  async statusOf(cardId: string): Promise<WalletCardKitStatus | undefined> {
    const kit = apple();
    if (kit)
      return new Promise((resolve, reject) =>
        kit.checkCardStatus(cardId, (status) => (status?.error ? reject(faultOf(status.error)) : resolve(status))),
      );
    return google()?.checkStatusCard(cardId);
  },
  async add(cardId: string) {
    const kit = apple();
    if (kit) return called((done) => kit.addCardToWallet(cardId, done));
    if (!google()) throw missing();
    await google()!.addCardToWallet(cardId);
  },
  /** For a card that is in the wallet already and waits for the bank's word on who holds it. */
  async activate(cardId: string) {
    if (!google()) throw missing();
    await google()!.activateCard(cardId);
  },
  /** Shows the wallet itself. */
  async open() {
    if (osName === 'ios') await Linking.openURL(APPLE_WALLET);
    else await devices()?.openGooglePay();
  },

  log(line: string) {
    record(SERVICE, 'log', line);
    apple()?.logFromD1(line);
  },
  /** From then on the phone's wallet offers exactly these cards by itself. */
  async offer({ consumerId, cardList }: WalletExtensionCardList) {
    record(SERVICE, 'offer', consumerId, cardList);
    const kit = apple();
    if (!kit) throw missing();
    await called((done) => kit.configureWallet(consumerId, cardList, done));
  },
  /** With this the wallet reaches the bank without the app. It lies in the phone's safe, which both can open. */
  keepSession(session: WalletExtensionSession) {
    // Much of it is secret: only the names of what is filled in are noted.
    record(
      SERVICE,
      'keepSession',
      Object.entries(session).flatMap(([name, value]) => (value ? [name] : [])),
    );
    extension()?.setUserInfoIntoStorage(session);
  },
};
