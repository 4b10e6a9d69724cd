import dayjs from 'dayjs';
import type { AnyAction, Body, Failure } from '#/core/api/types';
import { answer, slice } from '#/core/slice';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import type {
  CardHistoryTransaction,
  CardItem,
  HistoryTransaction,
  PaymentAccount,
} from '#/features/accounts/state/records';
import type { RequestRecord, ServiceType, SupportMessage, SupportRequest } from './records';

export type MessageState = {
  /** The list that was asked for last: messages or requests. */
  data: (SupportMessage | SupportRequest)[] | null;
  dataError?: Failure | null;
  loadingMessage: boolean;
  listCategory?: { text: string }[] | null;
  detail?: RequestRecord | null;
  detailEror?: Failure | null;
  loadingMessageDetail: boolean;
  dataDetail?: ServiceType[] | null;
  comment?: boolean | null;
  commentError?: Failure | null;
  delet?: boolean | null;
  deletError?: Failure | null;
  cardList: CardItem[];
  loadingListCard: boolean;
  accNo: string[];
  loadingAccNo: boolean;
  accountPayment?: PaymentAccount[] | null;
  isLoadingCard: boolean;
  loading?: boolean;
  historyCreditCard: CardHistoryTransaction[];
  historyCreditCardError?: unknown;
  listHistory?: HistoryTransaction[] | null;
};

const initial: MessageState = {
  data: [],
  loadingMessage: false,
  loadingMessageDetail: false,
  cardList: [],
  loadingListCard: false,
  accNo: [],
  loadingAccNo: false,
  isLoadingCard: false,
  historyCreditCard: [],
};

const EDGE = { usingEdge: true } as const;

/** What the answer holds, and what most services wrap in one more `data`. */
const held = <T>({ payload }: Pick<AnyAction, 'payload'>) => (payload ?? {}) as Partial<T>;
const inner = <T>(action: Pick<AnyAction, 'payload'>) => (held<{ data: T | null }>(action).data ?? {}) as Partial<T>;

export const messagesIn = (payload: unknown) => held<{ listMessage: SupportMessage[] }>({ payload }).listMessage ?? [];
export const categoriesIn = (payload: unknown) => inner<{ status: { text: string }[] }>({ payload }).status ?? [];
export const requestsIn = (payload: unknown): SupportRequest[] => {
  const { content } = inner<{ content: { content?: SupportRequest[] | SupportRequest | null } }>({ payload });
  return [content?.content ?? []].flat();
};

const anew = (): Partial<MessageState> => ({ data: null, dataError: null });
const cardHistory = {
  busy: 'loading',
  keeps: (_: MessageState, action: AnyAction) => ({
    historyCreditCard: inner<{ history: CardHistoryTransaction[] }>(action).history ?? [],
  }),
} as const;

export const message = slice('message', initial, {
  getData: {
    type: 'GET_DATA',
    request: 'getMessage',
    takes: anew,
    keeps: (_, { payload }) => ({ data: messagesIn(payload) }),
    fails: 'dataError',
  },
  loadMore: {
    type: 'LOADMORE',
    request: 'getMessage',
    keeps: ({ data }, { payload }) => ({ data: [...(data ?? []), ...messagesIn(payload)] }),
  },
  getDetail: {
    type: 'GET_DETAIL',
    request: 'getServiceSupport',
    keeps: 'dataDetail',
    gives: answer<ServiceType[] | null>(),
  },
  deleteMess: {
    type: 'DELETE',
    request: 'deleteMessage',
    clears: ['delet', 'deletError'],
    keeps: ({ data }, { meta }) => {
      const { messageId } = (meta?.body ?? {}) as Body;
      const others = data?.filter((one) => !('messageId' in one) || one.messageId !== messageId);
      return { delet: true, data: others ?? data };
    },
    fails: 'deletError',
  },
  comment: { type: 'COMMENT', request: 'sendMessage', keeps: () => ({ comment: true }), fails: 'commentError' },

  getAllCategory: {
    type: 'CATEGORY_OPSTRAN',
    request: 'getCategory',
    flags: EDGE,
    takes: () => ({ ...anew(), loadingMessage: true }),
    keeps: (_, { payload }) => ({ listCategory: categoriesIn(payload) }),
    fails: (_, { payload }) => ({ dataError: payload as Failure, loadingMessage: false }),
  },
  getListRequest: {
    type: 'OPTRANS_REQUEST',
    request: 'queryRequest',
    flags: EDGE,
    takes: anew,
    keeps: (_, { payload }) => ({ data: requestsIn(payload), loadingMessage: false }),
    fails: (_, { payload }) => ({ dataError: payload as Failure, loadingMessage: false }),
  },
  viewRequest: {
    type: 'OPTRANS_VIEW_REQUEST',
    request: 'viewRequest',
    flags: EDGE,
    clears: ['detail', 'detailEror'],
    busy: 'loadingMessageDetail',
    keeps: (_, action) => ({ detail: held<{ data: RequestRecord }>(action).data ?? null }),
    fails: 'detailEror',
    gives: answer<{ data?: RequestRecord | null } | null>(),
  },
  resetMessageScreen: { type: 'RESET_MESSAGE_SCREEN', clears: ['listCategory'] },

  getListCard: {
    type: 'GET_LIST_CARD',
    request: 'getAccNo',
    flags: EDGE,
    busy: 'loadingAccNo',
    keeps: (_, action) => ({ accNo: held<{ data: string[] }>(action).data ?? [] }),
  },
  // The accounts load the same lists under the same names, so each of the two also fills the other.
  getListCardNew: {
    type: 'account/LIST_CARD_NEW',
    request: 'listCardNew',
    flags: { ...EDGE, method: 'GET' },
    busy: 'loadingListCard',
    keeps: (_, { payload }) => ({ cardList: (payload ?? []) as CardItem[] }),
    gives: answer<CardItem[] | null>(),
  },
  getRolloutAcc: {
    type: 'employee/GET_ACC',
    request: 'accountList',
    takes: () => ({ accountPayment: [] }),
    busy: 'isLoadingCard',
    keeps: 'accountPayment',
    fails: () => ({ accountPayment: [] }),
    gives: answer<PaymentAccount[] | null>(),
  },
  getCardHistory: {
    type: 'GET_HISTORY_CREDIT_CARD',
    request: 'cardHistory',
    ...cardHistory,
    fails: (_, { payload }) => ({ historyCreditCard: [], historyCreditCardError: payload }),
  },
  optransGetListHisCardApi: {
    type: 'HISTORY_BY_ACCOUNT_OPTRANS',
    request: 'optransGetListHisCard',
    flags: EDGE,
    takes: () => ({ historyCreditCard: [] }),
    ...cardHistory,
    fails: (_, action) => ({
      historyCreditCard: [],
      historyCreditCardError: inner<{ message: string }>(action).message ?? null,
    }),
    gives: answer<{ data?: { history?: CardHistoryTransaction[] } } | null>(),
  },
  historyByAccount: {
    type: 'HISTORY_BY_ACCOUNT',
    request: 'historyByAccount',
    keeps: (_, action) => ({ listHistory: held<{ history: HistoryTransaction[] }>(action).history ?? null }),
  },
});

const { operations } = message;

const lastMonths = (toDate?: string, fromDate?: string) => ({
  toDate: toDate ?? Utils.toStringDate(bankNow()),
  fromDate: fromDate ?? dayjs(bankNow()).subtract(3, 'month').format('YYYY-MM-DD'),
});

export type CommentForm = { title: string; content: string; serviceType: string };

export const messageOperations = {
  ...operations,
  viewRequest: (workOrderCode: string) => operations.viewRequest({ workOrderCode }),
  comment: (form: CommentForm) => operations.comment(form),
  getRolloutAcc: () => operations.getRolloutAcc({ acctType: "'CA','SA'", currencyCode: 'VND' }),
  getListCardNew: (body: { cifNo?: string }) => operations.getListCardNew(body),
  getCardHistory: (contractNoEncode: string, toDate?: string, fromDate?: string, page = 1) =>
    operations.getCardHistory({ ...lastMonths(toDate, fromDate), contractNoEncode, page }),
  optransGetListHisCardApi: (
    contractNoEncode: string,
    cardId: string,
    toDate?: string,
    fromDate?: string,
    pageNo = 1,
  ) =>
    operations.optransGetListHisCardApi({
      contractNoEncode,
      cardId,
      ...lastMonths(toDate, fromDate),
      pageNo,
    }),
  historyByAccount: (
    transType: string | undefined,
    fromDate: string,
    toDate: string,
    fromAmount: number | string,
    toAmount: number | string,
    acctNo: string,
    page: number,
    queryType: number,
  ) => {
    const body = { transType, fromDate, toDate, fromAmount: String(fromAmount), toAmount, acctNo, page, queryType };
    return operations.historyByAccount(Object.fromEntries(Object.entries(body).filter(([, value]) => value)));
  },
};
