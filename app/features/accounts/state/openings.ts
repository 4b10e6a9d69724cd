import type { Body, Failure } from '#/core/api/types';
import { EDGE, EDGE_GET_PARAMS, type Kept, type Rows } from './kit';

export type OpeningsState = {
  validateOpenAccountComplete?: Kept<Body>;
  validateOpenAccountError?: Kept<Failure>;
  openAccountCompleted?: Kept<Body>;
  openAccountError?: Kept<Failure>;
  quillaInit?: Kept<Body>;
  quillaInitError?: Kept<Failure>;
  quillaAccList?: Kept<Body[]>;
  quillaAccListError?: Kept<Failure>;
  quillaSearchAccList?: Kept<Body[]>;
  quillaSearchAccListError?: Kept<Failure>;
  openBirthdayAccountCompleted?: Kept<Body>;
  openBirthdayAccountError?: Kept<Failure>;
  resultListReferral?: Kept<{ content?: Body[]; [more: string]: unknown }>;
  loading: boolean;
};

/** New accounts, also with a number that brings luck. */
export const openings = {
  initial: { loading: false } as OpeningsState,
  rows: {
    validateOpenAccount: {
      type: 'VALIDATE_OPEN_ACCOUNT',
      request: 'validateOpenAccount',
      flags: { ...EDGE, hideError: true },
      keeps: 'validateOpenAccountComplete',
      fails: 'validateOpenAccountError',
    },
    openAccount: {
      type: 'OPEN_ACCOUNT',
      request: 'openAccount',
      flags: { ...EDGE, hideError: true },
      keeps: 'openAccountCompleted',
      fails: 'openAccountError',
    },
    setOpenAccountSuccess: { type: 'SET_OPEN_ACCOUNT_SUCCESS' },
    quillaInit: {
      type: 'quilla/QUILLA_INIT',
      request: 'quillaInit',
      flags: EDGE_GET_PARAMS,
      keeps: 'quillaInit',
      fails: 'quillaInitError',
    },
    quillaGetListAcc: {
      type: 'quilla/QUILLA_GET_ACC_LIST',
      request: 'quillaGetListAcc',
      flags: EDGE_GET_PARAMS,
      keeps: 'quillaAccList',
      fails: 'quillaAccListError',
    },
    // The birthday screen tells of failures itself; apart from that its lists are the ones above and below.
    quillaGetListBirthAcc: {
      type: 'quilla/QUILLA_GET_ACC_LIST',
      request: 'quillaGetListAcc',
      flags: { ...EDGE_GET_PARAMS, hideError: true },
    },
    quillaSearchListAcc: {
      type: 'quilla/QUILLA_SEARCH_ACC_LIST',
      request: 'quillaGetListAcc',
      flags: EDGE_GET_PARAMS,
      keeps: 'quillaSearchAccList',
      fails: 'quillaSearchAccListError',
    },
    quillaSearchListBirthAcc: {
      type: 'quilla/QUILLA_SEARCH_ACC_LIST',
      request: 'quillaGetListAcc',
      flags: { ...EDGE_GET_PARAMS, hideError: true },
    },
    openBirthdayAccount: {
      type: 'quilla/QUILLA_OPEN_ACCOUNT_BIRTHDAY',
      request: 'openBirthdayAccount',
      flags: { ...EDGE, hideError: true },
      keeps: 'openBirthdayAccountCompleted',
      fails: 'openBirthdayAccountError',
    },
    getListReferralEkyc: {
      type: 'GET_LIST_REFERRAL',
      request: 'listReferralEkyc',
      flags: EDGE,
      busy: 'loading',
      keeps: 'resultListReferral',
    },
  } as const satisfies Rows<OpeningsState>,
};
