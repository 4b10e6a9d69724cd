import type { TextKey } from '#/core/translator';
import type { CardLimitStatus } from '#/features/accounts/state/records';
import type { CreditItem } from './card';
import {
  CLASSIFIER_STATUS,
  METHODS,
  type Method,
  type MethodRow,
  mappingEventLimit,
  type TransactionType,
} from './codes/limits';

export type LimitScope = {
  key: TransactionType;
  label: TextKey;
  enable: boolean;
  /** A day; 0 is no limit. */
  amountSetup: number;
  /** The most that the bank allows. */
  maxAmount: number;
  usageCode: string;
};
export type LimitChannel = Omit<MethodRow, 'domestic' | 'abroad'> & { domestic: LimitScope; abroad?: LimitScope };

type EventCardItem = {
  transactionType: string;
  status?: string;
  amountSetup?: number | string;
  maxAmount?: number | string;
  usageCode?: string;
};

const getLimitInfo = (item?: EventCardItem) => ({
  enable: item?.status === 'ON',
  amountSetup: Number(item?.amountSetup) || 0,
  maxAmount: Number(item?.maxAmount) || 0,
  usageCode: item?.usageCode ?? '',
});

/** What the bank says of every use of a card. One that it does not name is off. */
export function limitChannels({ eventCard }: CardLimitStatus): LimitChannel[] {
  const items = Array.isArray(eventCard) ? (eventCard as EventCardItem[]) : [];
  const scope = (row: MethodRow['domestic']): LimitScope => ({
    ...row,
    ...getLimitInfo(items.find(({ transactionType }) => transactionType === row.key)),
  });
  return METHODS.map((row) => ({ ...row, domestic: scope(row.domestic), abroad: row.abroad && scope(row.abroad) }));
}

type Card = Pick<CreditItem, 'cardType' | 'type' | 'title' | 'issContract' | 'content'>;

const checkMatchPattern = ({ issContract, content }: Card, issCode: string, contractNumberCode: string) =>
  issContract?.split('-')[1] === issCode && !!content?.startsWith(contractNumberCode);
const isVisaDebit = (card: Card) => checkMatchPattern(card, 'E', '4');
const isMasterDebit = (card: Card) => checkMatchPattern(card, 'S', '5');
/** It has one switch for each use, and no side abroad of its own. */
export const isNapasDebit = (card: Card) => card.cardType === 'D' && checkMatchPattern(card, 'S', '9');

/** A debit card that works only at home, and is called so. */
export const isLocalCardDebit = ({ cardType, title }: Pick<Card, 'cardType' | 'title'>) =>
  cardType === 'D' && !!title?.toLowerCase().includes('local');

/** The side abroad of a card that works only at home says nothing: no switch could turn it off. */
export const isEnableTransaction = (card: Pick<Card, 'cardType' | 'title'>, { domestic, abroad }: LimitChannel) =>
  domestic.enable || (!isLocalCardDebit(card) && !!abroad?.enable);

const ALL: readonly Method[] = ['PAYMENT_ONLINE', 'WITHDRAW_ATM', 'POS', 'CONTACT_LESS'];

/** What this card can be used for at all. */
export function methodsOf(card: Card, classifier?: string): readonly Method[] {
  const isVirtual = card.type === 'virtual';
  if (card.cardType === 'D') {
    if (!isVirtual) return ALL;
    return isVisaDebit(card) || isMasterDebit(card)
      ? ['PAYMENT_ONLINE', 'CONTACT_LESS']
      : ['PAYMENT_ONLINE', 'WITHDRAW_ATM'];
  }
  if (classifier === CLASSIFIER_STATUS.CHUA_NHAN_DIEN) return ['PAYMENT_ONLINE'];
  return isVirtual ? ['PAYMENT_ONLINE', 'POS'] : ALL;
}

const codeOf = ({ key }: LimitScope, on: boolean) => mappingEventLimit[key][on ? 'ON' : 'OFF'];

/** What the bank is told of a change. */
export type LimitChange = { eventCodes: string[]; cardUsageLimits: { usageCode: string; amountSetup: number }[] };

/** Switches a whole use of a card on or off. */
export const switched = (card: Card, { domestic, abroad }: LimitChannel, on: boolean): LimitChange => ({
  eventCodes: (isLocalCardDebit(card) ? [domestic] : [abroad, domestic]).flatMap((scope) =>
    scope ? [codeOf(scope, on)] : [],
  ),
  cardUsageLimits: [],
});

/** One side of the form: switched on or off, and how much a day; 0 is no limit. */
export type SideForm = { on: boolean; amount: number };
export type LimitSetupForm = { domestic: SideForm; abroad: SideForm };

export const formOf = ({ domestic, abroad }: LimitChannel): LimitSetupForm => ({
  domestic: { on: domestic.enable, amount: domestic.amountSetup },
  abroad: { on: !!abroad?.enable, amount: abroad?.amountSetup ?? 0 },
});

const sidesOf = ({ domestic, abroad }: LimitChannel, form: LimitSetupForm) =>
  [
    [abroad, form.abroad],
    [domestic, form.domestic],
  ] as const;

const getEventCodes = (channel: LimitChannel, form: LimitSetupForm) =>
  sidesOf(channel, form).flatMap(([scope, { on }]) => (scope && scope.enable !== on ? [codeOf(scope, on)] : []));

/** An amount counts only where the card can be used. */
const getCardUsageLimits = (channel: LimitChannel, form: LimitSetupForm) =>
  sidesOf(channel, form).flatMap(([scope, { on, amount }]) =>
    scope && on && scope.amountSetup !== amount ? [{ usageCode: scope.usageCode, amountSetup: amount }] : [],
  );

/** What differs between the form and what the bank holds. What a card's only switch turns off is off abroad too. */
export function changed(card: Card, channel: LimitChannel, { domestic, abroad }: LimitSetupForm): LimitChange {
  const form = { domestic, abroad: { ...abroad, on: abroad.on && (domestic.on || !isNapasDebit(card)) } };
  const eventCodes = getEventCodes(channel, form);
  const cardUsageLimits = getCardUsageLimits(channel, form);
  // Where a use has one switch only, the bank hears how it stands with every new amount.
  const hasOneSwitch = !channel.abroad || isLocalCardDebit(card);
  if (hasOneSwitch && cardUsageLimits.length && !eventCodes.length) eventCodes.push(codeOf(channel.domestic, true));
  return { eventCodes, cardUsageLimits };
}
