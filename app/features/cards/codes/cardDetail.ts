import { Config } from '#/core/config';

/** How to use cards safely, on the bank's own site. */
export const safeUseLink = `${Config.URL_SITE}/vi/ca-nhan/dung-the-an-toan`;

/** The terms under which points become money. */
export const categoryLink = `${Config.API_URL}static/v2/card-points.pdf`;

/** What the card service writes into a card's `status`, and what it is told to set. */
export const CARD_STATUS = {
  /** Not activated yet. */
  CALL_ISSUER: 'Call Issuer',
  CARD_OK: 'Card OK',
  /** Refused by the bank until its holder has paid what is overdue. */
  CARD_DO_NOT_HONOR_CREDIT_CARD: 'Card Do not honor - Credit Card',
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

/** Where a card stands with the phone's wallet, and where all cards of a customer do. */
export const CardProcessingStage = {
  /** No card could ever go there. */
  CARD_NULL: 'CARD_NULL',
  /** None can for now. */
  CARD_INVALID: 'CARD_INVALID',
  DIGITIZED: 'DIGITIZED',
  /** The bank still has to say whose card it is. */
  PENDING_IDV: 'PENDING_IDV',
} as const;

/** What the tiles under a card do. */
export const Action = {
  DETAIL: 'DETAIL',
  HISTORY: 'HISTORY',
  PAY: 'PAY',
  LOYALTY: 'LOYALTY',
  VIEW_CARD: 'VIEW_CARD',
  SETTING_CARD: 'SETTING_CARD',
  PIN_CHANGE: 'PIN_CHANGE',
  CHANGE_GIFT: 'CHANGE_GIFT',
  WEMC_HISTORY: 'WEMC_HISTORY',
  WEMC_PRIVILEGE: 'WEMC_PRIVILEGE',
} as const;
export type CardAction = (typeof Action)[keyof typeof Action];
