import type { Images } from '#/themes/images';
import { type AddedWalletCard, getImgUrl, type WalletCard, type WalletCardList } from './applePay';

type Sleeping = { overlayImg: keyof typeof Images; nextErrorCode: 'CARD_LOCKED' | 'INACTIVE_CARD' };

const ACTIVE = '14';
/** Cards that have to be woken before they can go into a wallet, by their status. */
const SLEEPING: Partial<Record<string, Sleeping>> = {
  '176': { overlayImg: 'applePayCardLocked', nextErrorCode: 'CARD_LOCKED' },
  '64': { overlayImg: 'applePayCardCallIssuer', nextErrorCode: 'INACTIVE_CARD' },
};
export const getCardStatusConfigs = ({ statusID }: WalletCard) => SLEEPING[statusID];
export const isActiveCard = ({ statusID }: WalletCard) => statusID === ACTIVE;
/** As the card is once the bank has taken the customer's proof. */
export const woken = (card: WalletCard): WalletCard => ({ ...card, statusID: ACTIVE });

/** What stands first: credit cards, then active ones, then one scheme before the other. */
const FIRST: readonly ((card: WalletCard) => boolean)[] = [
  ({ cardType }) => cardType === 'Credit',
  isActiveCard,
  ({ productType }) => productType === 'MASTER',
];
function inOrder(one: WalletCard, other: WalletCard) {
  const decides = FIRST.find((isFirst) => isFirst(one) !== isFirst(other));
  return decides ? (decides(one) ? -1 : 1) : 0;
}

export const withPictures = (card: WalletCard): WalletCard => ({
  ...card,
  imageUrl: getImgUrl(card.imageUrl),
  imageWithoutChip: getImgUrl(card.imageWithoutChip),
});

/** The bank's list as the screens show it. */
export const parseListApplePayCard = (list?: WalletCardList) => ({
  eligibleCards: (list?.eligibleCards ?? []).map(withPictures).sort(inOrder),
  addedCards: list?.addedCards ?? [],
});

const isLinkedCard = ({ tokenStatus }: AddedWalletCard) =>
  ['ACTIVE', 'INACTIVE', 'DEPLOYMENT_ONGOING'].includes(tokenStatus);
/** On which devices of the customer's a card is. */
export const getConnectedDevices = (list: WalletCardList | undefined, cardId: string) =>
  (list?.addedCards ?? []).filter((one) => one.cardId === cardId && isLinkedCard(one));

/** Whether a card is left that no wallet of the customer's holds yet. */
export function hasCardLeft(list?: WalletCardList) {
  const ids = (cards?: readonly { cardId: string }[]) => new Set(cards?.map(({ cardId }) => cardId));
  const eligible = ids(list?.eligibleCards);
  // Cards that are no longer eligible count as one.
  const added = new Set([...ids(list?.addedCards)].map((cardId) => eligible.has(cardId) && cardId));
  return added.size < eligible.size;
}
