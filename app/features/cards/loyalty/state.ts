import type { Failure } from '#/core/api/types';
import { resourceHttp } from '#/core/house';
import { slice } from '#/core/slice';
import { useSelector } from '#/core/store';

export type Points = {
  point?: number;
  /** What the points can be exchanged for now: a list, or its text. */
  options?: readonly number[] | string;
  termMappingId?: string;
  /** Goes back with the exchange, so that one that was sent twice is made once. */
  requestKey?: string;
};
export type Programme = {
  minOption?: number;
  descriptionVi?: string;
  descriptionEn?: string;
  detailUrl?: string;
};
export type Terms = { content?: string };
export type Category = { id: string; description: string; text?: string; selected?: boolean };
export type PointEntry = {
  transDetail?: string;
  transDate?: string;
  pointAdd?: number;
  transType?: string;
  postDate?: string;
  localAmount?: number;
};
/** The category that a card has, or will have. */
export type GroupEntry = { status: number; groupName?: string; dateTo?: string };
type History = { loyalties?: PointEntry[] } | GroupEntry[];

type Kept<Answer> = Answer | null;
type State = {
  loadingCard: boolean;
  loyaltyCardSuccess: Kept<{ msgData?: Category[] }>;
  loyaltyCardError: Kept<Failure>;
  getPointData: Kept<Points>;
  getPointError: Kept<Failure>;
  cardGroupHistoryData: Kept<History>;
  cardGroupHistoryError: Kept<Failure>;
  requestLoyaltyData: Kept<{ point?: number }>;
  requestLoyaltyError: Kept<Failure>;
  setCardGroupData: Kept<object>;
  setCardGroupError: Kept<Failure>;
  configData: Kept<Programme>;
  configDataError: Kept<Failure>;
  linkTermData: Kept<Terms>;
  linkTermError: Kept<Failure>;
  confirmTermData: Kept<{ status?: number | string }>;
  confirmTermError: Kept<Failure>;
};

const flags = { usingEdge: true } as const;

const initial: State = {
  loadingCard: false,
  loyaltyCardSuccess: null,
  loyaltyCardError: null,
  getPointData: null,
  getPointError: null,
  cardGroupHistoryData: null,
  cardGroupHistoryError: null,
  requestLoyaltyData: null,
  requestLoyaltyError: null,
  setCardGroupData: null,
  setCardGroupError: null,
  configData: null,
  configDataError: null,
  linkTermData: null,
  linkTermError: null,
  confirmTermData: null,
  confirmTermError: null,
};

/** The rewards of the one card whose page is open. */
export const loyalty = slice(
  'account',
  initial,
  {
    loyaltyCard: {
      type: 'LOYALTY_CARD',
      request: 'loyaltyCard',
      flags,
      busy: 'loadingCard',
      clears: ['loyaltyCardError'],
      keeps: 'loyaltyCardSuccess',
      fails: 'loyaltyCardError',
    },
    getPointLoyalty: {
      type: 'GET_POINT_LOYALTY',
      request: 'getPointLoyalty',
      flags,
      keeps: 'getPointData',
      // A balance that could not be read again is none.
      fails: (_, { payload }) => ({ getPointError: payload as Failure, getPointData: null }),
    },
    cardGroupHistoryLoyalty: {
      type: 'CARD_GROUP_HISTORY_LOYALTY',
      request: 'cardGroupHistoryLoyalty',
      flags,
      busy: 'loadingCard',
      clears: ['cardGroupHistoryData', 'cardGroupHistoryError'],
      keeps: 'cardGroupHistoryData',
      fails: 'cardGroupHistoryError',
    },
    setCardGroupLoyalty: {
      type: 'SET_CARD_GROUP_LOYALTY',
      request: 'setCardGroupLoyalty',
      flags,
      busy: 'loadingCard',
      clears: ['setCardGroupData', 'setCardGroupError'],
      keeps: 'setCardGroupData',
      fails: 'setCardGroupError',
    },
    resetCardGroupLoyalty: { type: 'RESET_SET_CARD_GROUP_LOYALTY', clears: ['setCardGroupData', 'setCardGroupError'] },
    requestLoyalty: {
      type: 'REQUEST_LOYALTY',
      request: 'requestLoyalty',
      flags,
      busy: 'loadingCard',
      clears: ['requestLoyaltyData', 'requestLoyaltyError'],
      keeps: 'requestLoyaltyData',
      fails: 'requestLoyaltyError',
    },
    resetRequestLoyalty: {
      type: 'RESET_REQUEST_LOYALTY',
      clears: ['loadingCard', 'requestLoyaltyData', 'requestLoyaltyError'],
    },
    pointHistory: { type: 'POINT_HISTORY', request: 'pointHistory', flags },
    cashbackHistory: { type: 'CASH_BACK_HISTORY', request: 'cashbackHistory', flags },
    getConfig: {
      type: 'GET_CONFIG',
      request: 'getConfig',
      flags: { ...flags, method: 'GET' },
      clears: ['configDataError'],
      keeps: 'configData',
      fails: (_, { payload }) => ({ configDataError: payload as Failure, configData: null }),
    },
    getTerms: {
      type: 'GET_TERM_AND_CONDITION',
      request: 'getTermAndConditionLoyalty',
      flags: { ...flags, method: 'GET' },
      clears: ['linkTermError'],
      keeps: 'linkTermData',
      fails: (_, { payload }) => ({ linkTermError: payload as Failure, linkTermData: null }),
    },
    confirmTerms: {
      type: 'CONFIRM_TERM_MAPPING',
      request: 'tncConfirmForLoyalty',
      flags,
      busy: 'loadingCard',
      clears: ['confirmTermData', 'confirmTermError'],
      keeps: 'confirmTermData',
      fails: 'confirmTermError',
    },
  },
  { 'account/RESET_LOYALTY': () => initial },
);

const { getTerms, confirmTerms, ...operations } = loyalty.operations;
const at = (uri: string, termMappingId: string) => `${uri}/${encodeURIComponent(termMappingId)}`;

export const loyaltyOperations = {
  ...operations,
  resetLoyalty: () => ({ type: 'account/RESET_LOYALTY' }),
  getTermAndConditionLoyalty: (termMappingId: string) =>
    getTerms(undefined, { uri: at(resourceHttp.getTermAndConditionLoyalty.uri, termMappingId) }),
  tncConfirmForLoyalty: (body: object, termMappingId: string) =>
    confirmTerms({ ...body }, { uri: `${at(resourceHttp.tncConfirmForLoyalty.uri, termMappingId)}/confirm` }),
};

export const useLoyaltyStore = () => useSelector((state) => state.loyalty);
