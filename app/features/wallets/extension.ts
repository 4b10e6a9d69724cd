import AsyncStorage from '@react-native-async-storage/async-storage';
import dayjs from 'dayjs';
import { Config } from '#/core/config';
import { ActionDecree } from '#/core/constants';
import { storeService } from '#/core/storage/storeService';
import type { UserState } from '#/core/user/state';
import { bankNow } from '#/core/utils/bankNow';
import { appVersion, uniqueId, vendorId } from '#/platform/device';
import { type WalletExtensionCardList, type WalletExtensionSession, walletKit } from '#/platform/walletKit';
import {
  applePayCardCached,
  applePayFlagCached,
  checkSupportedDevice,
  getConsumerId,
  getImgUrl,
  logFromD1,
  resetApplePayService,
  type WalletCard,
} from './applePay';
import { isActiveCard } from './cardList';

const NO_CARDS: WalletExtensionCardList = { consumerId: '000001', cardList: [] };

const PUSHES = 'APPLE_PAY_PUSH_COUNT';
/** How often a day the cards are handed over after a sign-in. */
const APPLE_PAY_CONFIGS = { LIMIT_CONFIG_WALLET: 1 } as const;

/** Counts full sign-outs: what was begun for one customer never reaches the wallet of the next. */
let signOuts = 0;

async function offerOf(cards: readonly WalletCard[]): Promise<WalletExtensionCardList> {
  const active = cards.filter(isActiveCard);
  const [first] = active;
  if (!first) return NO_CARDS;
  const consumerId = (await getConsumerId(first.cardId))?.data?.consumerId;
  if (!consumerId) throw new Error('The bank named no consumer');
  const cardList = active.map(({ cardIdRaw, imageWithoutChip, productName }) => ({
    cardId: cardIdRaw,
    imageUrl: getImgUrl(imageWithoutChip),
    cardName: productName,
  }));
  return { consumerId, cardList };
}

export const clearPushCount = () => AsyncStorage.setItem(PUSHES, '{}').catch(() => {});

/** The phone's wallet offers these cards without the app being opened. True once it holds any. */
export async function pushCardToExtension(cards?: readonly WalletCard[], since = signOuts) {
  try {
    const offer = await offerOf(cards ?? []);
    if (since !== signOuts) return false;
    logFromD1('Push card to extension', offer);
    await walletKit.offer(offer);
    if (offer.cardList.length) return true;
    // Cards that come back are handed over at the next sign-in, also today.
    await clearPushCount();
  } catch (error) {
    logFromD1('[ERROR]: Push card to extension', error);
  }
  return false;
}

const pushesOf = async (customer: string): Promise<number> => {
  try {
    return Number(JSON.parse((await AsyncStorage.getItem(PUSHES)) ?? '{}')[customer]) || 0;
  } catch {
    return 0;
  }
};

/** Once for each customer and day. */
async function pushCardToExtensionAfterLogin(user: UserState, since: number) {
  const today = `${await storeService.getUserName()}_${dayjs(bankNow()).format('YYYYMMDD')}`;
  const count = await pushesOf(today);
  if (count >= APPLE_PAY_CONFIGS.LIMIT_CONFIG_WALLET)
    return logFromD1('[ERROR]: Push card to extension after login interrupted: Max limit');
  const list = await applePayCardCached.fetchWithCache();
  const isTaken = list && (await pushCardToExtension(list.eligibleCards, since));
  void D1SaveUserToKeyChain(user, since);
  if (!isTaken || since !== signOuts) return;
  await AsyncStorage.setItem(PUSHES, JSON.stringify({ [today]: count + 1 }));
  logFromD1(`Push card to extension count: ${count + 1}`);
}

/**
 * The bank has said who the customer is: the phone's wallet may offer the cards, or none while the bank has it off.
 * Without an answer the wallet keeps what it has.
 */
export async function handleApplePayAfterLogin({ userInfo }: { userInfo: UserState }) {
  if (!checkSupportedDevice()) return;
  const since = signOuts;
  logFromD1('Handle apple pay after login');
  try {
    const isOn = await applePayFlagCached.fetchWithCache();
    if (isOn) await pushCardToExtensionAfterLogin(userInfo, since);
    else if (isOn === false) await pushCardToExtension([], since);
  } catch (error) {
    logFromD1('[ERROR]: Handle apple pay after login', error);
  }
}

/** A new card can be paid with from the phone's wallet at once, and so can one that was woken. */
export async function handleApplePayAfterCreateCard() {
  if (!checkSupportedDevice()) return;
  const since = signOuts;
  const list = await applePayCardCached.fetchWithoutCache();
  if (list) await pushCardToExtension(list.eligibleCards, since);
}

const NOBODY = {
  privateKey: '',
  userKey: '',
  activeCode: '',
  tokenNo: '',
  userNameOrMobile: '',
  loginSecurityType: '',
  fullName: '',
  cardId: '',
};

async function keepSession(person: typeof NOBODY, consent: string, since: number) {
  const session: WalletExtensionSession = {
    version: appVersion,
    uiid: uniqueId(),
    vendorId: await vendorId(),
    isCheckDecree: true,
    isConfirmDecree: consent,
    apiUrl: Config.API_URL,
    apiUrlEdge: Config.API_URL_EDGE,
    ...person,
  };
  if (since !== signOuts) return;
  logFromD1('D1 save user to key chain');
  walletKit.keepSession(session);
}

/** Lets the phone's wallet reach the bank for this customer. */
export async function D1SaveUserToKeyChain(user: UserState, since = signOuts) {
  if (!checkSupportedDevice()) return;
  try {
    const list = await applePayCardCached.fetchWithCache();
    if (!list) return;
    const [consent, key, tokenNo] = await Promise.all([
      storeService.getConfirmDecree13(),
      storeService.getAuthBioKey(),
      storeService.getTokenNo(),
    ]);
    const person = {
      privateKey: key?.privateKey ?? '',
      userKey: key?.userKey ?? '',
      activeCode: user.activeCode ?? '',
      tokenNo,
      userNameOrMobile: user.userNameMobile || user.userName,
      loginSecurityType: user.loginSecurityType ?? '',
      fullName: user.fullName ?? '',
      cardId: list.eligibleCards?.[0]?.cardId ?? '',
    };
    await keepSession(person, consent || ActionDecree.default, since);
  } catch {
    // The wallet goes on with what it has.
  }
}

/** Full sign-out: the phone's wallet keeps neither cards nor keys of this customer. */
export function handleApplePayOnReactiveApp() {
  if (!checkSupportedDevice()) return;
  signOuts += 1;
  logFromD1('Handle apple pay on reactive app');
  resetApplePayService();
  void clearPushCount();
  void keepSession(NOBODY, ActionDecree.default, signOuts).catch(() => {});
  void pushCardToExtension();
}
