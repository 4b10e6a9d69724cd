import type { ApiAction } from '#/core/api/types';
import { Translator } from '#/core/translator';
import { common, Utils } from '#/core/utils';
import type { CardItem, Prepared } from '#/features/accounts/state/records';
import type { CreditItem } from '#/features/cards/card';
import { CARD_STATUS } from '#/features/cards/constants/cardDetail';
import type { CardForm, DeliveryAddress } from './records';
import { openCardOperations } from './state/opencard';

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
    card.cardType === 'C' && acceptCardStatus.includes(card.status) && contractIds.some((code) => code.includes(line))
  );
}

export const checkCardTavro = ({ title }: Pick<CreditItem, 'title'>) => title.toUpperCase().includes('TAVRO');
/** One more card on somebody else's account. */
export const isSubCard = ({ checkAvailable }: Pick<CreditItem, 'checkAvailable'>) => checkAvailable === 'B';

/** As what a card can be made anew. A card whose virtual twin is in use has no room for another one. */
export function getCardType(card: CreditItem, list: readonly CardItem[]): readonly CardForm[] {
  if (isSubCard(card)) return ['physical'];
  if (card.checkAvailable !== 'N') return ['virtual', 'physical'];
  if (card.type === 'virtual') return ['virtual'];
  const twin = list.find(({ issContract }) => issContract === card.issContract);
  const isTaken = twin?.type === 'virtual' && twin.status !== CARD_STATUS.CARD_CLOSED;
  return isTaken ? ['physical'] : ['virtual', 'physical'];
}

export const isMinimum = (payment = '') => ['MINPAYMENT', 'MIN'].includes(payment.toUpperCase());

/** What the customer wants of the new card. */
export type ReissueOrder = {
  itemCard: CreditItem;
  fullName: string;
  form: CardForm;
  colorCode?: string;
  /** A virtual card can be used at once. */
  isSwitch: boolean;
  payment: string;
  account?: { acctNo: string; alias?: string; accountInString?: string };
  delivery?: DeliveryAddress;
  maxLimit: number;
  deliveryFee: number;
  replacementFee: number;
};

export const addressText = ({ target, branch, address, ward, district, provide }: DeliveryAddress = {}) =>
  target === 'address'
    ? [address, ward?.name, district?.name, provide?.name].filter(Boolean).join(', ')
    : (branch?.branchName ?? '');

/** Complete enough to send a card there. */
export const isReachable = ({ target, branch, address, ward }: DeliveryAddress = {}) =>
  target === 'address' ? !!ward && !!address?.trim() : !!branch;

export function prepareReissue(order: ReissueOrder): ApiAction<Prepared> {
  const { itemCard, form, colorCode, payment, account, delivery, isSwitch } = order;
  const isPhysical = form === 'physical';
  const isSub = isSubCard(itemCard);
  const to =
    delivery?.target === 'address'
      ? Utils.getUnicode(addressText(delivery)).toLowerCase()
      : delivery?.branch?.subBranch;
  return openCardOperations.getPrepareCardReissueCredit({
    contractIdentifier: itemCard.cardId,
    cardCode: itemCard.creditProductCode,
    templateId: checkCardTavro(itemCard) ? common.getImageColorId(colorCode) : '',
    cardColor: colorCode,
    cardForm: form,
    isChargeFeeDelivery: isPhysical,
    isChargeFee: isPhysical,
    address: (isPhysical && to) || 'HO',
    minMaxBilling: !isMinimum(payment),
    paymentAccount: isSub ? itemCard.rbsNumber : account?.acctNo,
    isActive: !isPhysical && isSwitch,
    isChangeRbsNumber: !isSub && account?.acctNo !== itemCard.rbsNumber,
    language: Utils.convertLanguage(Translator.currentLocale()),
  });
}
