import type { AnyAction, ApiMeta, Body, Failure } from '#/core/api/types';
import { slice } from '#/core/slice';
import { Utils } from '#/core/utils';

/** What the app adds to a notice that has arrived. */
type Listed = {
  /** The day under which it stands in the list. */
  day?: string;
  /** Marked for deletion; only on the screen. */
  isSelect?: boolean;
};

export type NotificationItem = Listed & {
  messageId?: string;
  title?: string;
  content?: string;
  /** The category's name and code: "PS" a game, "BP" a bill payment, "TR" a transfer. */
  type?: string;
  typeCode?: string;
  /** "A" when the notice has something to do. */
  notifyType?: string;
  htmlContent?: string;
  /** "NEWR" until it has been read. */
  status?: string;
  date?: string;
  time?: string;
  dataJson?: string | null;
  description?: string;
  voucherCode?: string;
};

export type BalanceNotificationItem = Listed & {
  id: string | number;
  tranferTime?: string;
  createTime?: string | number;
  acctNo?: string;
  indentifyNumber?: string;
  /** Signed; "+" first for money received. Older notices have only `content`. */
  balanceTran?: string;
  vat?: string;
  overBalance?: string | number | null;
  currency?: string;
  remark?: string;
  content?: string;
  /** "SHARING": others see this account's notices too; "SHARED": somebody else's account. */
  type?: string;
};

type ListName = 'data' | 'listBalance';

export type NotificationState = {
  data: NotificationItem[] | null;
  dataError: Failure | null;
  listBalance: BalanceNotificationItem[] | null;
  listBalanceError: Failure | null;
  loadBalance: boolean;
  /** The latest request for each list. The answer to an earlier one comes too late. */
  asked: Partial<Record<ListName, ApiMeta>>;
  /** How many notices a page holds: as many as the first one. */
  pageSizes: Partial<Record<ListName, number>>;
};

const initial: NotificationState = {
  data: null,
  dataError: null,
  listBalance: null,
  listBalanceError: null,
  loadBalance: true,
  asked: {},
  pageSizes: {},
};

type Change = (state: NotificationState, action: AnyAction) => Partial<NotificationState>;

/** A list that the bank hands out page by page. */
function pages<Item extends Listed>(
  name: ListName,
  idOf: (item: Item) => unknown,
  dayOf: (item: Item) => string,
  itemsOf = (payload: unknown) => payload,
) {
  const arrived = ({ payload }: AnyAction) =>
    ((itemsOf(payload) ?? []) as Item[]).map((item) => ({ ...item, day: dayOf(item) }));
  const unlessLate =
    (change: Change): Change =>
    (state, action) =>
      state.asked[name] && state.asked[name] !== action.meta ? {} : change(state, action);

  const ask: Change = ({ asked }, { meta }) => ({ asked: { ...asked, [name]: meta } });
  const replace = unlessLate(({ pageSizes }, action) => {
    const items = arrived(action);
    return { [name]: items, pageSizes: { ...pageSizes, [name]: items.length } };
  });
  /** New notices push older ones onto the next page; what is there already is not shown twice. */
  const append = unlessLate((state, action) => {
    const held = (state[name] ?? []) as unknown as Item[];
    const ids = new Set(held.map(idOf));
    return { [name]: [...held, ...arrived(action).filter((item) => !ids.has(idOf(item)))] };
  });
  return { ask, replace, append };
}

const others = pages<NotificationItem>(
  'data',
  ({ messageId }) => messageId,
  ({ date = '' }) => date,
  (payload) => (payload as { notifications?: unknown } | null)?.notifications,
);
const balances = pages<BalanceNotificationItem>(
  'listBalance',
  ({ id }) => id,
  ({ createTime }) => Utils.dateToString(createTime),
);

export const notification = slice('notification', initial, {
  getData: {
    type: 'GET_DATA',
    request: 'getNotification',
    takes: others.ask,
    keeps: others.replace,
    fails: 'dataError',
  },
  loadMore: { type: 'LOADMORE', request: 'getNotification', takes: others.ask, keeps: others.append },
  readNotification: {
    type: 'READ',
    request: 'readNotification',
    keeps: ({ data }, { meta }) => {
      const { messageId } = (meta?.body ?? {}) as Body;
      return { data: data?.map((item) => (item.messageId === messageId ? { ...item, status: 'READ' } : item)) };
    },
  },
  getDataBalance: {
    type: 'GET_DATA_BALANCE',
    request: 'notifyFireBaseByCondition',
    busy: 'loadBalance',
    takes: balances.ask,
    keeps: balances.replace,
    fails: 'listBalanceError',
  },
  loadMoreBalance: {
    type: 'GET_DATA_BALANCE_LOADMORE',
    request: 'notifyFireBaseByCondition',
    takes: balances.ask,
    keeps: balances.append,
  },
  deleteListDataBalance: { type: 'DELETE_DATA_BALANCE', request: 'notificationDeleteByCondition' },
  deleteListDataOther: { type: 'DELETE_DATA_ORTHER', request: 'messageDeleteByCondition' },
  messageMarkAsRead: { type: 'MARK_AS_READ', request: 'messageMarkAsRead' },
  updateListDataOther: { type: 'UPDATE_DATA_NOTIFY_ORTHER', takes: 'data' },
  updateListDataBalance: { type: 'UPDATE_DATA_NOTIFY_BALANCE', takes: 'listBalance' },
});

export const notificationOperations = notification.operations;
