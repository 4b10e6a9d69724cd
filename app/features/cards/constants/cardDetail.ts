import { Config } from '#/core/config';

/** The terms under which points become money. */
export const categoryLink = `${Config.API_URL}static/v2/card-points.pdf`;

/** What the card service writes into a card's `status`, and what it is told to set. */
export const CARD_STATUS = {
  /** Not activated yet. */
  CALL_ISSUER: 'Call Issuer',
  CARD_OK: 'Card OK',
  CARD_CLOSED: 'Card Closed',
  /** Locked by its holder, who may unlock it. */
  CUSTOMER_BLOCK: 'Customer Block',
  LOCK_BY_USER: 'CUS_LOCK',
  LOCK_BY_RISK: 'Lock By Risk',
  LOCK_CARD_LOST: 'Lock Card Lost',
  UNLOCK: 'UNLOCK',
} as const;

export const LOCK_CARD_REASONS = {
  CHANGE_STATUS_FROM_MOBILE_APP: 'change status from mobile app',
  CHANGE_STATUS_FROM_MOBILE_APP_FOR_RISK: 'change status from mobile app for card risk',
} as const;

/** What the tiles under a card do. */
export const Action = {
  DETAIL: 'DETAIL',
  HISTORY: 'HISTORY',
  PAY: 'PAY',
  LOYALTY: 'LOYALTY',
  VIEW_CARD: 'VIEW_CARD',
  SETTING_CARD: 'SETTING_CARD',
  WEMC_HISTORY: 'WEMC_HISTORY',
  WEMC_PRIVILEGE: 'WEMC_PRIVILEGE',
} as const;
export type CardAction = (typeof Action)[keyof typeof Action];
