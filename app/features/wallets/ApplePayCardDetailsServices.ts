import { CacheApiService } from '#/core/api/CacheApiService';
import {
  applePayCardCached,
  checkIsApplePayAllowed,
  checkSupportedDevice,
  handleCheckCardStatus,
  keptForCustomer,
  logFromD1,
  type WalletCard,
} from './applePay';
import { parseListApplePayCard } from './cardList';
import { handleApplePayAfterCreateCard } from './extension';

type CardState = {
  /** Absent when the card cannot go into a wallet, or the wallet is switched off. */
  applePayCard?: WalletCard;
  /** What the phone's wallet says of it; nothing when it does not know the card. */
  sdkStatus?: string;
  /** Where the card waits for the customer to say who they are. */
  sdkPendingDeviceName?: string;
};

/** Fails where the bank or the wallet gave no answer, so that whoever asks next has it checked again. */
async function checkCardNextStep(cardId: string): Promise<CardState> {
  const [isAllowed, list] = await Promise.all([checkIsApplePayAllowed(), applePayCardCached.fetchWithCache()]);
  if (isAllowed === undefined || !list) throw new Error('The bank gave no answer');
  const applePayCard = parseListApplePayCard(list).eligibleCards.find((one) => one.cardId === cardId);
  if (!isAllowed || !applePayCard) return {};
  const { status: sdkStatus, deviceName: sdkPendingDeviceName } = await handleCheckCardStatus(applePayCard);
  return { applePayCard, sdkStatus, sdkPendingDeviceName };
}

/** What all screens that show a card know of it and the wallet: checked once for all of them. */
export class ApplePayCardDetailsServices extends CacheApiService<[], CardState> {
  private static readonly instanceMap = new Map<string, ApplePayCardDetailsServices>();

  static of(cardId: string) {
    const known = ApplePayCardDetailsServices.instanceMap.get(cardId);
    const service = known ?? new ApplePayCardDetailsServices(() => checkCardNextStep(cardId));
    ApplePayCardDetailsServices.instanceMap.set(cardId, service);
    keptForCustomer.add(service);
    return service;
  }
}

/** After a card was locked or woken: the lists, the phone's wallet and the card's own entry follow. */
export function handleApplePayAfterChangeCardStatus(cardId: string) {
  if (!checkSupportedDevice()) return;
  logFromD1('Handle apple pay after change card status');
  void handleApplePayAfterCreateCard();
  void ApplePayCardDetailsServices.of(cardId).fetchWithoutCache();
}

/** What the phone's wallet says of a card that it holds. */
export const IN_WALLET = 'digitized';
