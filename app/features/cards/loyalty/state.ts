import { resourceHttp } from '#/core/house';
import { answer, slice } from '#/core/slice';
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

type State = { loyaltyCardSuccess: { msgData?: Category[] } | null; cardGroupHistoryData: History | null };

const flags = { usingEdge: true } as const;
const read = { ...flags, method: 'GET' } as const;

const initial: State = { loyaltyCardSuccess: null, cardGroupHistoryData: null };

/** The rewards of the one card whose page is open. */
export const loyalty = slice(
  'account',
  initial,
  {
    loyaltyCard: { type: 'LOYALTY_CARD', request: 'loyaltyCard', flags, keeps: 'loyaltyCardSuccess' },
    getPointLoyalty: { type: 'GET_POINT_LOYALTY', request: 'getPointLoyalty', flags, gives: answer<Points>() },
    cardGroupHistoryLoyalty: {
      type: 'CARD_GROUP_HISTORY_LOYALTY',
      request: 'cardGroupHistoryLoyalty',
      flags,
      clears: ['cardGroupHistoryData'],
      keeps: 'cardGroupHistoryData',
    },
    setCardGroupLoyalty: { type: 'SET_CARD_GROUP_LOYALTY', request: 'setCardGroupLoyalty', flags },
    requestLoyalty: { type: 'REQUEST_LOYALTY', request: 'requestLoyalty', flags, gives: answer<{ point?: number }>() },
    pointHistory: { type: 'POINT_HISTORY', request: 'pointHistory', flags },
    cashbackHistory: { type: 'CASH_BACK_HISTORY', request: 'cashbackHistory', flags },
    getConfig: { type: 'GET_CONFIG', request: 'getConfig', flags: read, gives: answer<Programme>() },
    getTerms: {
      type: 'GET_TERM_AND_CONDITION',
      request: 'getTermAndConditionLoyalty',
      flags: read,
      gives: answer<Terms>(),
    },
    confirmTerms: {
      type: 'CONFIRM_TERM_MAPPING',
      request: 'tncConfirmForLoyalty',
      flags,
      gives: answer<{ status?: number | string }>(),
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
