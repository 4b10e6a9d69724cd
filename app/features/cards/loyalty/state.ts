/*
 * Holds the server's answers about one card's rewards and the operations that ask for them. Each
 * entry of the slice names its request and the fields that its answer, its failure and its running
 * state are written to. Screens read those fields through useLoyaltyStore and start requests
 * through loyaltyOperations. As the fields belong to no particular card, the reset is what parts
 * one card's answers from the next.
 */
import { resourceHttp } from '#/core/house';
import { answer, slice, unanswered } from '#/core/slice';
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
  /**
   * Either plain text or a JSON list of sections; the kind of card decides how ExchangePoint reads
   * it.
   */
  descriptionVi?: string;
  descriptionEn?: string;
  detailUrl?: string;
};
export type Terms = { content?: string };
export type Category = { id: string; description: string; text?: string; selected?: boolean };
/**
 * One shape for earned, exchanged and expired points, so every field is optional. Earned points
 * are read from pointAdd, the others from localAmount.
 */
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
/**
 * Point entries and group entries are held in the same field, so a new request replaces whichever
 * was there. entriesOf takes both forms apart, and its caller has to know which entries were asked
 * for.
 */
export type History = { loyalties?: PointEntry[] } | (PointEntry | GroupEntry)[];

const flags = { usingEdge: true } as const;
/**
 * For the two requests that only fetch, the programme and its terms.
 */
const read = { ...flags, method: 'GET' } as const;

/**
 * Also the state that a reset returns to and the type that selectors see, so a field added here is
 * covered by both. loadingCard is shared by five operations and cannot tell which of them is
 * running.
 */
const initial = {
  loadingCard: false,
  loyaltyCardSuccess: null as { msgData?: Category[] } | null,
  cardGroupHistoryData: null as History | null,
  ...unanswered('loyaltyCardError', 'getPointData', 'getPointError', 'cardGroupHistoryError'),
  ...unanswered('requestLoyaltyData', 'requestLoyaltyError', 'setCardGroupData', 'setCardGroupError'),
  ...unanswered('configData', 'configDataError', 'linkTermData', 'linkTermError'),
  ...unanswered('confirmTermData', 'confirmTermError'),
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
      fails: (_, { payload }) => ({ getPointError: payload, getPointData: null }),
      gives: answer<Points>(),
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
      // The envelope says that the points were exchanged; there may be nothing in it.
      flags: { ...flags, isGetFullResponse: true },
      busy: 'loadingCard',
      clears: ['requestLoyaltyData', 'requestLoyaltyError'],
      keeps: 'requestLoyaltyData',
      fails: 'requestLoyaltyError',
      gives: answer<{ status?: number | string }>(),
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
      flags: read,
      clears: ['configDataError'],
      keeps: 'configData',
      // Written as a function because two fields change: the earlier programme is dropped with the
      // failure, so it is not shown as if it were current.
      fails: (_, { payload }) => ({ configDataError: payload, configData: null }),
      gives: answer<Programme>(),
    },
    getTerms: {
      type: 'GET_TERM_AND_CONDITION',
      request: 'getTermAndConditionLoyalty',
      flags: read,
      clears: ['linkTermError'],
      keeps: 'linkTermData',
      // As with the programme, terms from an earlier answer do not outlive a failed read.
      fails: (_, { payload }) => ({ linkTermError: payload, linkTermData: null }),
      gives: answer<Terms>(),
    },
    confirmTerms: {
      type: 'CONFIRM_TERM_MAPPING',
      request: 'tncConfirmForLoyalty',
      flags,
      busy: 'loadingCard',
      clears: ['confirmTermData', 'confirmTermError'],
      keeps: 'confirmTermData',
      fails: 'confirmTermError',
      gives: answer<{ status?: number | string }>(),
    },
  },
  { 'account/RESET_LOYALTY': () => initial },
);

/**
 * These two need an id in their path, so they are held back from the plain operations and offered
 * below in wrapped form.
 */
const { getTerms, confirmTerms, ...operations } = loyalty.operations;
/**
 * The id is encoded to stay a single path segment: "a/b" becomes "a%2Fb".
 */
const at = (uri: string, termMappingId: string) => `${uri}/${encodeURIComponent(termMappingId)}`;

export const loyaltyOperations = {
  ...operations,
  // The type has to equal the key of the extra handler given to slice, or nothing is reset.
  resetLoyalty: () => ({ type: 'account/RESET_LOYALTY' }),
  // There is no body to send; the id travels in the path alone.
  getTermAndConditionLoyalty: (termMappingId: string) =>
    getTerms(undefined, { uri: at(resourceHttp.getTermAndConditionLoyalty.uri, termMappingId) }),
  // For the id "T1" the path ends in "/T1/confirm". The body is copied, so the caller's object is
  // not the one passed on.
  tncConfirmForLoyalty: (body: object, termMappingId: string) =>
    confirmTerms({ ...body }, { uri: `${at(resourceHttp.tncConfirmForLoyalty.uri, termMappingId)}/confirm` }),
};

/**
 * Narrows the whole store to this slice, so callers name only the field they want.
 */
export const useLoyaltyStore = <Wanted>(wanted: (held: typeof initial) => Wanted) =>
  useSelector(({ loyalty }) => wanted(loyalty));
