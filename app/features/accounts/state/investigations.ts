import type { AnyAction, Body, Failure } from '#/core/api/types';
import { answerOf, EDGE, type Kept, type Rows } from './kit';
import type { HistoryTransaction, InvestigationReason } from './records';

export type InvestigationsState = {
  exchangeDetailCompleted?: Kept<HistoryTransaction>;
  isLoadingCheck: boolean;
  /** How often the customer has questioned the transaction; 0 is an answer too. */
  dataCheckInvest?: Kept<number>;
  latestTimeInvest?: Kept<string>;
  messageErrorCheck?: Kept<string>;
  listTransacType?: Kept<InvestigationReason[]>;
  requestResource?: Kept<string>;
  transInvestInfo?: Kept<Body[]>;
  statusInvest?: Kept<string>;
  isExcuteCreate: boolean;
  resultCreate?: Kept<Body>;
  messageFail?: Kept<string>;
  errorInvestigation?: Kept<Failure>;
};

const INVESTIGATION = [
  'dataCheckInvest',
  'latestTimeInvest',
  'messageErrorCheck',
  'listTransacType',
  'requestResource',
  'transInvestInfo',
  'statusInvest',
  'resultCreate',
  'messageFail',
] as const;

const CREATED_REQUEST = ['resultCreate', 'messageFail'] as const;

const messageOf = ({ payload }: AnyAction) => (payload as Failure | undefined)?.message ?? '';

/** Requests that the bank looks into a transaction. */
export const investigations = {
  initial: { isLoadingCheck: false, isExcuteCreate: false } as InvestigationsState,
  rows: {
    getExchangeDetail: {
      type: 'GET_EXCHANGE_DETAIL',
      request: 'getExchangeDetail',
      flags: { hideError: true },
      keeps: 'exchangeDetailCompleted',
    },
    resetExchangeDetail: { type: 'RESET_EXCHANGE_DETAIL', clears: ['exchangeDetailCompleted'] },
    checkRequest: {
      type: 'CHECK_REQUEST',
      request: 'checkRequest',
      flags: EDGE,
      busy: 'isLoadingCheck',
      keeps: (_, action) => {
        const { count, latestTime } = answerOf<{ count: number; latestTime: string }>(action);
        return { dataCheckInvest: count, latestTimeInvest: latestTime };
      },
      fails: (_, action) => ({ messageErrorCheck: messageOf(action) }),
    },
    getListTransacType: {
      type: 'GET_TRANSAC_TYPE',
      request: 'getListTrasacType',
      flags: EDGE,
      keeps: (_, action) => {
        const { list, requestSource } = answerOf<{ list: InvestigationReason[]; requestSource: string }>(action);
        return { listTransacType: list ?? [], requestResource: requestSource };
      },
    },
    resetInvestigate: { type: 'RESET_INVESTIGATE', clears: INVESTIGATION },
    transInvestInfo: { type: 'TRANSINVESTINFO', request: 'transInvestInfo', keeps: 'transInvestInfo' },
    addInvest: {
      type: 'ADD_INVEST',
      request: 'addInvest',
      keeps: (_, { dataResponse }) => ({ statusInvest: String(dataResponse?.status ?? '') }),
    },
    checkInvest: { type: 'CHECK_INVEST', request: 'checkInvest' },
    createRequest: {
      type: 'CREATE_REQUEST',
      request: 'createRequest',
      flags: EDGE,
      busy: 'isExcuteCreate',
      keeps: 'resultCreate',
      fails: (_, action) => ({ messageFail: messageOf(action) }),
    },
    resetResult: { type: 'RESET_RESULT', clears: CREATED_REQUEST },
    onSubmitExchange: { type: 'ACCOUNT_INVESTIGATION', request: 'sendMessage', fails: 'errorInvestigation' },
    resetAccountInvestigation: { type: 'RESET_ACCOUNT_INVESTIGATION', clears: ['errorInvestigation'] },
  } as const satisfies Rows<InvestigationsState>,
};
