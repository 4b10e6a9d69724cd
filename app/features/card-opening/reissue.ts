import type { CardItem } from '#/features/accounts/state/records';
import type { CreditItem } from '#/features/cards/card';
import { CARD_STATUS } from '#/features/cards/codes/cardDetail';
import type { CardForm, DeliveryAddress } from './records';

/** States in which a card can be replaced. */
const acceptCardStatus: readonly string[] = [
  CARD_STATUS.CALL_ISSUER,
  CARD_STATUS.CARD_OK,
  CARD_STATUS.CUSTOMER_BLOCK,
  'Block By Card Lost',
  'Block By Card Risk',
];

/** The bank names the lines of cards that it replaces; a card's own code ends in digits of its own. */
export function isCardAccept(card: CardItem, contractIds: readonly string[]) {
  const line = (card.creditProductCode ?? '').replace(/\d+$/, '');
  return (
    card.cardType === 'C' &&
    acceptCardStatus.includes(card.status) &&
    contractIds.some((code) => !!line && code?.includes(line))
  );
}

export const getListCardAccept = (list: readonly CardItem[], contractIds?: readonly string[] | null) =>
  list.filter((card) => isCardAccept(card, contractIds ?? []));

/** One more card on somebody else's account. */
export const isSubCard = ({ checkAvailable }: Pick<CreditItem, 'checkAvailable'>) => checkAvailable === 'B';

/** As what a card can be made anew. A card whose virtual twin is in use has no room for another one. */
export function getCardType(card: CreditItem, list: readonly CardItem[]): readonly CardForm[] {
  if (isSubCard(card)) return ['physical'];
  if (card.checkAvailable !== 'N') return ['virtual', 'physical'];
  if (card.type === 'virtual') return ['virtual'];
  const twin = list.find(
    ({ cardId, issContract }) => cardId !== card.cardId && issContract && issContract === card.issContract,
  );
  const isTaken = twin?.type === 'virtual' && twin.status !== CARD_STATUS.CARD_CLOSED;
  return isTaken ? ['physical'] : ['virtual', 'physical'];
}

export const addressText = ({ target, branch, address, ward, district, provide }: DeliveryAddress = {}) =>
  target === 'address'
    ? [address, ward?.name, district?.name, provide?.name].filter(Boolean).join(', ')
    : (branch?.branchName ?? '');

/** Complete enough to send a card there. */
export const isReachable = ({ target, branch, address, ward }: DeliveryAddress = {}) =>
  target === 'address' ? !!ward && !!address?.trim() : !!branch;
