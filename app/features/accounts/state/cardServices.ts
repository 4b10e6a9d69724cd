import { answer } from '#/core/slice';
import { EDGE, EDGE_GET_PARAMS, EDGE_PARAMS, type Rows } from './kit';
import type { CardDebt, CardLimits, Loyalties, Prepared } from './records';

/** Limits, repayment, points and privileges of cards: only the screen that asks has to do with the answer. */
export const cardServices = {
  getCardLimitStatus: {
    type: 'CARD_LIMIT_STATUS',
    request: 'cardLimitStatus',
    flags: EDGE,
    gives: answer<CardLimits>(),
  },
  getCardLimitCard: {
    type: 'CARD_LIMIT_STATUS',
    request: 'initProcessCardEvent',
    flags: EDGE,
    gives: answer<CardLimits>(),
  },
  updateSettingLimitInCard: { type: 'SETTING_LIMMIT_IN_CARD', request: 'settingLimitInCard', flags: EDGE },
  updateSettingLimitInCardV2: { type: 'SETTING_LIMMIT_IN_CARD', request: 'completeProcessCardEventV2', flags: EDGE },

  getContractBalance: {
    type: 'GET_CONTRACT_BALANCE',
    request: 'getContractBalance',
    flags: EDGE,
    gives: answer<CardDebt>(),
  },
  checkCardName: {
    type: 'CHECK_CARD_NAME',
    request: 'checkCardName',
    flags: EDGE,
    gives: answer<{ contractName?: string; contractNoEncode?: string }>(),
  },
  sendCardPrePayAPI: { type: 'CARD_PRE_PAY_API', request: 'prePayAPI', flags: EDGE, gives: answer<Prepared>() },
  sendCardPayAPI: { type: 'CARD_PAY_API', request: 'payAPI', flags: EDGE, gives: answer<{ message?: string }>() },

  getPointCard: {
    type: 'POINT_CARD',
    request: 'getPointCard',
    flags: EDGE_GET_PARAMS,
    gives: answer<{ resPointNumWay4?: { point?: number; [more: string]: unknown } }>(),
  },
  refundPointCard: { type: 'REFUND_POINT', request: 'refundPointCard', flags: EDGE_PARAMS },
  historyPointCard: {
    type: 'POINT_HISTORY',
    request: 'historyPointCard',
    flags: EDGE_PARAMS,
    gives: answer<Loyalties>(),
  },
  historyCashbackCard: {
    type: 'CASHBACK_HISTORY',
    request: 'historyCashback',
    flags: EDGE,
    gives: answer<Loyalties>(),
  },
  getPrivilegeCard: {
    type: 'GET_PRIVILEGE',
    request: 'getPrivilegeCard',
    flags: EDGE_GET_PARAMS,
    gives: answer<{ data?: unknown }>(),
  },
  getAmountStatus: {
    type: 'GET_AMOUNT_STATUS',
    request: 'amountStatus',
    gives: answer<{ clientId?: string; availablePoint?: number; contractName?: string }>(),
  },
  redeemGetUrl: { type: 'REDEEM_GET_URL', request: 'redeemGetUrl', gives: answer<{ url?: string }>() },
} as const satisfies Rows<object>;
