import type { AnyAction, Body } from '#/core/api/types';
import { answer, listOf, slice } from '#/core/slice';
import type { LuckyMoneyHistoryRecord } from '../gifts/card';

export type EventCode = { egcCode: string; createdAt: string };
export type EventCodePage = { content?: EventCode[]; totalElements?: number; totalPages?: number };
export type PrizeTier = { etowType: string; etowName: string; award: string };
export type EventWinner = { accountName: string; phoneNumber: string; giftCode: string };
export type WinnerBoard = { typeOfWinners?: PrizeTier[]; winners?: Record<string, EventWinner[] | undefined> };

export type LuckyMoney2024State = {
  listCodeLuckyMoneyComplete: EventCodePage | null;
  listCodeLuckyMoneyError: unknown;
  loading: boolean;
  loadingLoadMore: boolean;
  listWinnerLuckyMoneyComplete: WinnerBoard | null;
  listWinnerLuckyMoneyError: unknown;
  /** No answer has come yet. */
  isLoadingReceived: boolean;
  isLoadingSent: boolean;
  listLuckyMoneyHistoryReceived: LuckyMoneyHistoryRecord[];
  listLuckyMoneyHistoryReceivedError: unknown;
  listLuckyMoneyHistorySent: LuckyMoneyHistoryRecord[];
  listLuckyMoneyHistorySentError: unknown;
  loadingNotifyDetail: boolean;
  luckyMoneyNotifyDetail: Partial<LuckyMoneyHistoryRecord>;
  luckyMoneyNotifyDetailError: unknown;
  /** The page that each list waits for: one of an older list changes nothing any more. */
  askedCodes: Body | null;
  askedReceived: Body | null;
  askedSent: Body | null;
};

const initial: LuckyMoney2024State = {
  listCodeLuckyMoneyComplete: null,
  listCodeLuckyMoneyError: null,
  loading: false,
  loadingLoadMore: false,
  listWinnerLuckyMoneyComplete: null,
  listWinnerLuckyMoneyError: null,
  isLoadingReceived: true,
  isLoadingSent: true,
  listLuckyMoneyHistoryReceived: [],
  listLuckyMoneyHistoryReceivedError: [],
  listLuckyMoneyHistorySent: [],
  listLuckyMoneyHistorySentError: [],
  loadingNotifyDetail: false,
  luckyMoneyNotifyDetail: {},
  luckyMoneyNotifyDetailError: {},
  askedCodes: null,
  askedReceived: null,
  askedSent: null,
};

const GET = { method: 'GET', usingEdge: true } as const;

const pageOf = ({ payload }: AnyAction) => (payload as { data?: EventCodePage } | null)?.data ?? null;

export const luckyMoney2024 = slice('luckyMoney2024', initial, {
  getListCodeLuckyMoney: {
    type: 'GET_LIST_CODE_LUCKY_MONEY',
    request: 'listCodeLuckyMoney',
    flags: GET,
    latest: 'askedCodes',
    busy: 'loading',
    keeps: (_, action) => ({ listCodeLuckyMoneyComplete: pageOf(action) }),
    fails: 'listCodeLuckyMoneyError',
    gives: answer<{ data?: EventCodePage }>(),
  },
  getListMoreCodeLuckyMoney: {
    type: 'GET_LIST_MORE_CODE_LUCKY_MONEY',
    request: 'listCodeLuckyMoney',
    flags: GET,
    latest: 'askedCodes',
    busy: 'loadingLoadMore',
    keeps: ({ listCodeLuckyMoneyComplete: held }, action) => {
      const page = pageOf(action);
      return {
        listCodeLuckyMoneyComplete: page && {
          ...page,
          content: [...(held?.content ?? []), ...(page.content ?? [])],
        },
      };
    },
    fails: 'listCodeLuckyMoneyError',
    gives: answer<{ data?: EventCodePage }>(),
  },
  clearListCode: { type: 'CLEAR_LIST_CODE', takes: () => initial },
  getListWinnerLuckyMoney: {
    type: 'GET_LIST_WINNER_LUCKY_MONEY',
    request: 'listWinnerLuckyMoney',
    flags: GET,
    busy: 'loading',
    keeps: 'listWinnerLuckyMoneyComplete',
    fails: 'listWinnerLuckyMoneyError',
  },

  getListLuckyMoneyHistoryReceived: {
    type: 'luckymoneyhistory/GET_LUCKY_MONEY_HISTORY_RECEIVED',
    request: 'luckyMoneyHistoryReceived',
    flags: GET,
    latest: 'askedReceived',
    keeps: (_, action) => ({ listLuckyMoneyHistoryReceived: listOf(action), isLoadingReceived: false }),
    fails: (_, { payload }) => ({ listLuckyMoneyHistoryReceivedError: payload, isLoadingReceived: false }),
    gives: answer<LuckyMoneyHistoryRecord[]>(),
  },
  getListLuckyMoneyHistoryReceivedLoadMore: {
    type: 'luckymoneyhistory/GET_LUCKY_MONEY_HISTORY_RECEIVED_LOAD_MORE',
    request: 'luckyMoneyHistoryReceived',
    flags: GET,
    latest: 'askedReceived',
    keeps: ({ listLuckyMoneyHistoryReceived: held }, action) => ({
      listLuckyMoneyHistoryReceived: [...held, ...listOf<LuckyMoneyHistoryRecord>(action)],
    }),
    fails: 'listLuckyMoneyHistoryReceivedError',
    gives: answer<LuckyMoneyHistoryRecord[]>(),
  },
  getListLuckyMoneyHistorySent: {
    type: 'luckymoneyhistory/GET_LUCKY_MONEY_HISTORY_SENT',
    request: 'luckyMoneyHistorySent',
    flags: GET,
    latest: 'askedSent',
    keeps: (_, action) => ({ listLuckyMoneyHistorySent: listOf(action), isLoadingSent: false }),
    fails: (_, { payload }) => ({ listLuckyMoneyHistorySentError: payload, isLoadingSent: false }),
    gives: answer<LuckyMoneyHistoryRecord[]>(),
  },
  getListLuckyMoneyHistorySentLoadMore: {
    type: 'luckymoneyhistory/GET_LUCKY_MONEY_HISTORY_SENT_LOAD_MORE',
    request: 'luckyMoneyHistorySent',
    flags: GET,
    latest: 'askedSent',
    keeps: ({ listLuckyMoneyHistorySent: held }, action) => ({
      listLuckyMoneyHistorySent: [...held, ...listOf<LuckyMoneyHistoryRecord>(action)],
    }),
    fails: 'listLuckyMoneyHistorySentError',
    gives: answer<LuckyMoneyHistoryRecord[]>(),
  },
  getLuckyMoneyNotifyDetail: {
    type: 'luckymoneyhistory/GET_LUCKY_MONEY_NOTIFY_DETAIL',
    request: 'luckyMoneyNotifyDetail',
    gives: answer<LuckyMoneyHistoryRecord | null>(),
    flags: GET,
    busy: 'loadingNotifyDetail',
    keeps: (_, { payload }) => ({ luckyMoneyNotifyDetail: (payload as LuckyMoneyHistoryRecord | null) ?? {} }),
    fails: 'luckyMoneyNotifyDetailError',
  },
});

export const luckyMoney2024Operations = luckyMoney2024.operations;
