import type { Body, Failure } from '#/core/api/types';
import { EDGE, EDGE_GET_PARAMS, EDGE_PARAMS, type Kept, type Rows } from './kit';
import type { Loyalties } from './records';

export type CardPointsState = {
  pointCard?: Kept<{ resPointNumWay4?: { point?: number; [more: string]: unknown }; [more: string]: unknown }>;
  historyPointCard?: Kept<Loyalties>;
  historyCashback?: Kept<Loyalties>;
  privilegeCardData?: Kept<Body>;
  privilegeCardDataError?: Kept<Failure>;
  resultAmountStatus?: Kept<{
    clientId?: string;
    availablePoint?: number;
    contractName?: string;
    [more: string]: unknown;
  }>;
  errorAmountStatus?: Kept<Failure>;
  loading: boolean;
};

/** Points and privileges that come with a card. */
export const cardPoints = {
  initial: { loading: false } as CardPointsState,
  rows: {
    getPointCard: {
      type: 'POINT_CARD',
      request: 'getPointCard',
      flags: EDGE_GET_PARAMS,
      busy: 'loading',
      keeps: 'pointCard',
    },
    refundPointCard: { type: 'REFUND_POINT', request: 'refundPointCard', flags: EDGE_PARAMS, busy: 'loading' },
    historyPointCard: {
      type: 'POINT_HISTORY',
      request: 'historyPointCard',
      flags: EDGE_PARAMS,
      busy: 'loading',
      keeps: 'historyPointCard',
    },
    historyCashbackCard: {
      type: 'CASHBACK_HISTORY',
      request: 'historyCashback',
      flags: EDGE,
      busy: 'loading',
      keeps: 'historyCashback',
    },
    resetPointCardData: {
      type: 'CLEAR_POINT_CARD_STORE',
      clears: ['pointCard', 'historyPointCard', 'historyCashback'],
    },
    getPrivilegeCard: {
      type: 'GET_PRIVILEGE',
      request: 'getPrivilegeCard',
      flags: EDGE_GET_PARAMS,
      busy: 'loading',
      keeps: 'privilegeCardData',
      fails: 'privilegeCardDataError',
    },
    resetPrivilegeData: { type: 'CLEAR_PRIVILEGE_STORE', clears: ['privilegeCardData', 'privilegeCardDataError'] },
    getAmountStatus: {
      type: 'GET_AMOUNT_STATUS',
      request: 'amountStatus',
      keeps: 'resultAmountStatus',
      fails: 'errorAmountStatus',
    },
    redeemGetUrl: { type: 'REDEEM_GET_URL', request: 'redeemGetUrl' },
  } as const satisfies Rows<CardPointsState>,
};
