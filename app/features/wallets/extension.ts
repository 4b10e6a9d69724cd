import AsyncStorage from '@react-native-async-storage/async-storage';
import dayjs from 'dayjs';
import { Config } from '#/core/config';
import { ActionDecree } from '#/core/constants';
import { storeService } from '#/core/storage/storeService';
import type { UserState } from '#/core/user/state';
import { appVersion, uniqueId, vendorId } from '#/platform/device';
import { type WalletCardList, walletKit } from '#/platform/walletKit';
import {
  applePayCardCached,
  applePayCustomerCardCached,
  applePayFlagCached,
  checkSupportedDevice,
  getConsumerId,
  getImgUrl,
  logFromD1,
  resetApplePayService,
  type WalletCard,
} from './applePay';

const ACTIVE = '14';
const NO_CARDS: WalletCardList = { consumerId: '000001', cardList: [] };

const PUSHES = 'APPLE_PAY_PUSH_COUNT';
/** How often a day the cards are handed over after a sign-in. */
const APPLE_PAY_CONFIGS = { LIMIT_CONFIG_WALLET: 1 } as const;

const eligibleCards = async () => (await applePayCardCached.fetchWithCache())?.eligibleCards ?? [];

async function offered(cards: readonly WalletCard[]): Promise<WalletCardList> {
  const active = cards.filter(({ statusID }) => statusID === ACTIVE);
  if (!active.length) return NO_CARDS;
  const consumerId = (await getConsumerId(active[0]?.cardId))?.data?.consumerId;
  if (!consumerId) throw new Error('The bank named no consumer');
  const cardList = active.map(({ cardIdRaw, imageWithoutChip, productName }) => ({
    cardId: cardIdRaw,
    imageUrl: getImgUrl(imageWithoutChip),
    cardName: productName,
  }));
  return { consumerId, cardList };
}

/** The phone's wallet offers these cards without the app being opened. */
export async function pushCardToExtension(cards: readonly WalletCard[] = []) {
  try {
    const list = await offered(cards);
    logFromD1(`Push card to extension: ${JSON.stringify(list)}`);
    await walletKit.offer(list);
  } catch (error) {
    logFromD1(`[ERROR]: Push card to extension ${error}`);
  }
}

const pushesOf = async (customer: string): Promise<number> => {
  try {
    return Number(JSON.parse((await AsyncStorage.getItem(PUSHES)) ?? '{}')[customer]) || 0;
  } catch {
    return 0;
  }
};
export const clearPushCount = () => AsyncStorage.setItem(PUSHES, '{}').catch(() => {});

/** Once for each customer and day. */
export async function pushCardToExtensionAfterLogin(user: UserState) {
  try {
    const today = `${await storeService.getUserName()}_${dayjs().format('YYYYMMDD')}`;
    const count = await pushesOf(today);
    if (count >= APPLE_PAY_CONFIGS.LIMIT_CONFIG_WALLET)
      return logFromD1('[ERROR]: Push card to extension after login interrupted: Max limit');
    await pushCardToExtension(await eligibleCards());
    void D1SaveUserToKeyChain(user);
    await AsyncStorage.setItem(PUSHES, JSON.stringify({ [today]: count + 1 }));
    logFromD1(`Push card to extension count: ${count + 1}`);
  } catch (error) {
    logFromD1(`[ERROR]: Push card to extension after login ${error}`);
  }
}

/** The bank has said who the customer is: the phone's wallet may offer the cards, or none while the bank has it off. */
export async function handleApplePayAfterLogin({ userInfo }: { userInfo: UserState }) {
  if (!checkSupportedDevice()) return;
  logFromD1('Handle apple pay after login');
  if (await applePayFlagCached.fetchWithCache()) await pushCardToExtensionAfterLogin(userInfo);
  else await pushCardToExtension([]);
}

/** A new card can be paid with from the phone's wallet at once. */
export async function handleApplePayAfterCreateCard(customer: string) {
  if (!checkSupportedDevice()) return;
  logFromD1('Handle apple pay after create card');
  void applePayCustomerCardCached.fetchWithoutCache(customer);
  await pushCardToExtension((await applePayCardCached.fetchWithoutCache())?.eligibleCards);
}

/** Lets the phone's wallet reach the bank for this customer. */
export async function D1SaveUserToKeyChain(user: UserState) {
  if (!checkSupportedDevice()) return;
  try {
    const [card] = await eligibleCards();
    const [vendor, consent, key] = await Promise.all([
      vendorId(),
      storeService.getConfirmDecree13(),
      storeService.getAuthBioKey(),
    ]);
    const shown = {
      version: appVersion,
      uiid: uniqueId(),
      vendorId: vendor,
      isCheckDecree: true,
      isConfirmDecree: consent || ActionDecree.default,
    };
    const secrets = {
      privateKey: key?.privateKey ?? '',
      userKey: key?.userKey ?? '',
      activeCode: user.activeCode ?? '',
      tokenNo: user.tokenNo ?? '',
    };
    const known = {
      userNameOrMobile: user.userNameMobile || user.userName,
      loginSecurityType: user.loginSecurityType ?? '',
      apiUrl: Config.API_URL,
      apiUrlEdge: Config.API_URL_EDGE,
      fullName: user.fullName ?? '',
      cardId: card?.cardId ?? '',
    };
    logFromD1(`D1 save user to key chain. Data: ${JSON.stringify({ ...shown, ...known })}`);
    walletKit.keepSession({ ...shown, ...secrets, ...known });
  } catch {
    // The wallet goes on with what it has.
  }
}

/** Full sign-out: the phone's wallet keeps neither cards nor keys of this customer. */
export function handleApplePayOnReactiveApp() {
  if (!checkSupportedDevice()) return;
  logFromD1('Handle apple pay on reactive app');
  void clearPushCount();
  resetApplePayService();
  walletKit.keepSession({});
  void pushCardToExtension();
}
