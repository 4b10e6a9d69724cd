import { askBank } from '#/core/ask';
import { PRODUCTS } from '#/core/products';
import { useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { customerNumber } from '#/core/user/customerNumber';
import { common } from '#/core/utils';
import { group } from '#/core/utils/amounts';
import { creditItem } from '#/features/accounts/holdings';
import { accountOperations } from '#/features/accounts/state/account';
import type { CardItem, PaymentAccount } from '#/features/accounts/state/records';
import { CARD_STATUS } from './codes/cardDetail';

/** A card as the card screens hand it on. */
export type CreditItem = ReturnType<typeof creditItem> & { accountName?: string };

export const cardRow = (card: CardItem, accounts: readonly PaymentAccount[]): CreditItem => ({
  ...creditItem(card),
  accountName: accounts.find(({ acctNo }) => acctNo === card.rbsNumber)?.alias ?? '',
});

/** What the bank now says of a card that a screen was opened with. */
export function useCard(opened: CreditItem): CreditItem {
  const now = useSelector(({ account }) => account.cardList.find(({ cardId }) => cardId === opened.cardId));
  return now ? creditItem(now) : opened;
}

/** The list may still lack a card that has only just been opened. */
export const withOpened = (list: readonly CardItem[], opened?: CreditItem) =>
  !opened || list.some(({ cardId }) => cardId === opened.cardId)
    ? list
    : [{ ...opened, cardName: opened.title, cardNo: opened.content }, ...list];

/** Overdrawn money repays no card. */
export const isDebitable = ({ productType }: { productType?: string | null }) => common.checkAccountTT(productType);

export const isInUse = ({ acctType, currencyCode, status }: PaymentAccount) =>
  (acctType === 'CA' || acctType === 'SA') && currencyCode === 'VND' && status === 'ACTV';
/** Accounts that a card can draw on. */
export const isLinkable = (account: PaymentAccount) => isInUse(account) && isDebitable(account);

export const isPexaro = ({ creditProductCode }: Pick<CardItem, 'creditProductCode'>) =>
  !!creditProductCode?.includes(PRODUCTS.pexaroProductCode);

/** Only what works and can be put into a machine has a PIN to choose. */
export const hasPin = ({ status, type }: Pick<CardItem, 'status' | 'type'>) =>
  status === CARD_STATUS.CARD_OK && type !== 'virtual';

export const isPremium = ({ creditProductCode }: Pick<CardItem, 'creditProductCode'>) =>
  !!creditProductCode?.includes(PRODUCTS.topCredit);

/** Cards that money can be paid onto. */
export const isRepayable = (card: Pick<CardItem, 'cardType' | 'creditProductCode'>) =>
  card.cardType === 'C' || isPexaro(card);

const REPAYMENTS: Record<string, 'MINPAYMENT' | 'FULLPAYMENT' | undefined> = {
  MIN: 'MINPAYMENT',
  MINPAYMENT: 'MINPAYMENT',
  FULLPAYMENT: 'FULLPAYMENT',
};
/** How much of a card's debt is repaid by itself. Cards have it in several spellings; an unknown one is no choice. */
export const repaymentOf = (payment?: string | null) => REPAYMENTS[(payment ?? '').toUpperCase().replace(/\s/g, '')];

export const isInactive = ({ status }: Pick<CardItem, 'status'>) => status === CARD_STATUS.CALL_ISSUER;
export const isLockedCard = ({ status }: Pick<CardItem, 'status'>) =>
  status !== CARD_STATUS.CARD_OK && status !== CARD_STATUS.CALL_ISSUER;
/** Whether its holder can lock and unlock it. */
export const isSwitchable = ({ status }: Pick<CardItem, 'status'>) =>
  status === CARD_STATUS.CARD_OK || status === CARD_STATUS.CUSTOMER_BLOCK;

export const isBadDebtCard = ({ status }: Pick<CardItem, 'status'>) =>
  status === CARD_STATUS.CARD_DO_NOT_HONOR_CREDIT_CARD;

const STATES: Record<string, TextKey> = {
  [CARD_STATUS.CARD_OK]: 'cards.state_active',
  [CARD_STATUS.CALL_ISSUER]: 'cards.state_inactive',
  [CARD_STATUS.CUSTOMER_BLOCK]: 'cards.state_locked',
  [CARD_STATUS.CARD_CLOSED]: 'cards.state_closed',
  [CARD_STATUS.CARD_DO_NOT_HONOR_CREDIT_CARD]: 'cards.state_overdue',
};
export const stateOf = ({ status }: Pick<CardItem, 'status'>) => t(STATES[status] ?? 'cards.state_blocked');

/** An amount that is not known yet is no amount. */
export const money = (amount?: number | null) => (amount == null ? '' : `${group(amount) || 0}\u00a0VND`);

/** "2912" is December 2029. */
export const expiryOf = (date?: string) => (date?.length === 4 ? `${date.slice(2)}/${date.slice(0, 2)}` : '');

export function listCards() {
  return accountOperations.getListCardNew({ cifNo: customerNumber() });
}

/** After a change of a card: the lists show what the bank now says of it. */
export const reloadCards = () => askBank(listCards(), { tellsTimeout: true, tellsRefusal: true });
