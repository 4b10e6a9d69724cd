/*
 * Declares the `product` slice of the store: the requests and plain actions behind bill payments,
 * automatic bill orders, top-ups and phone cards, along with the state that they fill. An entry
 * with `keeps` writes its answer into that state, while one with `gives` types the answer for the
 * screen that asked. Lists that exist per family or per category are merged key by key through
 * `apart`; other lists are replaced whole. `productOperations` is what screens call: the slice's
 * own operations, with a few wrapped so that callers pass plain values instead of bodies and
 * paths.
 */
import type { AnyAction, ApiMeta, Body } from '#/core/api/types';
import { resourceHttp } from '#/core/house';
import { answer, listOf, slice } from '#/core/slice';
import { group } from '#/core/utils/amounts';
import type { PaymentAccount } from '#/features/accounts/state/records';
import type { BillAnswer, BillHistoryEntry, FoundBill } from '../catalogue/records';
import type {
  AutoBillHistoryEntry,
  AutoBillSchedule,
  BillPaymentCategory,
  BillPaymentCompleteResult,
  BillPaymentPrepareResult,
  BillPaymentService,
  CheckBillResult,
  PreparedTransaction,
  RecentBillEntry,
  Removal,
  ServiceGroup,
  TermsText,
  TopUpResult,
} from '../records';

/**
 * Keys under which recent payments, categories and the older history are filed. A further key
 * would also have to be added to `removeRecent`, which rebuilds `recentHistory` from these two
 * alone and would drop the list of a third.
 */
type Family = 'BP' | 'RG';

type ProductState = {
  /** A card that was bought is money: its result forgets it when it closes. */
  successOtpRecharge: TopUpResult | null;
  /** The account that payment forms start with, while the customer comes from that account's own page. */
  defaultAccountNumber: string;
  /**
   * Filled by `getAccount` and read by `usePayingAccount`. It may hold accounts that are not
   * active, since `PAYING` asks for three statuses; a form that needs active ones has to filter.
   */
  account: PaymentAccount[];
  /** Those that SMS banking can report on. */
  accountListSms: PaymentAccount[];
  /** What the customer paid last, and what can be paid; bills and top-ups apart. */
  recentHistory: Partial<Record<Family, RecentBillEntry[]>>;
  /**
   * A missing key means that no answer for that family has been kept yet, which differs from an
   * empty list, so readers must allow for undefined.
   */
  billPaymentCategories: Partial<Record<Family, BillPaymentCategory[]>>;
  /** Whom the bills of a category are paid to. */
  billPaymentServices: Partial<Record<string, BillPaymentService[]>>;
  /** The same in the older catalogue: what was paid last, and what can be paid. */
  dataHistoryBillPayment: Partial<Record<Family, BillHistoryEntry[]>>;
  servicesListPayment: ServiceGroup[];
  /** What can be topped up, and apart from it who sells phone cards. */
  servicesList: ServiceGroup[];
  serviceProvider: ServiceGroup[];
  /** The amounts that top-ups come in. */
  rechargeAmount: { label: string; value: number }[];
  /** What is paid automatically, and what has been paid so on one of these orders. */
  dataQueryScheduleBill: AutoBillSchedule[];
  /** When a phone is to be topped up. */
  dateRechargeMobile: Date | null;
  /**
   * Written through `setScheduleRecharge`, like the date above. That action takes its payload as a
   * part of this state, so a caller that changes one of the two must send the other as well if it
   * has to change too.
   */
  isNow: boolean;
};

/**
 * The top-up amounts are fixed here and no request refills them. Their labels are built once, when
 * the module loads, and the no-break space keeps a figure and its currency on one line.
 */
const initial: ProductState = {
  successOtpRecharge: null,
  defaultAccountNumber: '',
  account: [],
  accountListSms: [],
  recentHistory: {},
  billPaymentCategories: {},
  billPaymentServices: {},
  dataHistoryBillPayment: {},
  servicesListPayment: [],
  servicesList: [],
  serviceProvider: [],
  rechargeAmount: [10_000, 20_000, 50_000, 100_000, 200_000, 300_000, 500_000].map((value) => ({
    label: `${group(value)}\u00a0VND`,
    value,
  })),
  dataQueryScheduleBill: [],
  dateRechargeMobile: null,
  isNow: false,
};

/**
 * `as const` keeps 'GET' a literal type instead of a plain string. The object is shared by several
 * entries, so one that needs another flag spreads it into a new object, as `getBillingHistory`
 * does.
 */
const GET = { method: 'GET', isParams: true } as const;
const POST = { isParams: true } as const;
/**
 * Shared by reading and accepting the terms; only the reading adds `hideError`.
 */
const TERMS = { usingEdge: true, isGetFullResponse: true } as const;

type Apart = 'recentHistory' | 'billPaymentCategories' | 'billPaymentServices';
/** Keeps a list beside those that the same request has brought for something else. */
const apart =
  (field: Apart, by: 'transType' | 'categoryCode') =>
  (state: ProductState, action: AnyAction): Partial<ProductState> => {
    // An answer does not have to say what it belongs to: the body of its own request comes along
    // in `meta`, and the key is read from there. Callers must therefore send the `by` field in the
    // body; without it the list would be filed under the text 'undefined'.
    const asked = action.meta?.body as Body | undefined;
    // The spread keeps the lists under other keys, so answers for two categories may arrive in
    // either order. With A already held, an answer asked with categoryCode 'B' gives { A: old
    // list, B: new list }; asking for 'B' again replaces only B.
    return { [field]: { ...state[field], [String(asked?.[by])]: listOf(action) } };
  };

/** Current accounts in dong. */
const PAYING = { acctType: "'CA'", status: "'ACTV','DORM','MATU'", currencyCode: 'VND' };

/** Bills and top-ups. What the customer chooses from is kept; all else is heard by the screen that has asked. */
export const product = slice('product', initial, {
  setDefaultAccountNumber: { type: 'SET_DEFAULT_ACCOUNT_NUMBER', takes: 'defaultAccountNumber' },
  getAccount: {
    type: 'GET_ACCOUNT',
    request: 'accountList',
    flags: { body: PAYING },
    // The new list takes the place of the old one, so an account that the bank no longer returns
    // disappears from the choice.
    keeps: (_, action) => ({ account: listOf(action) }),
  },
  getAccountSms: {
    type: 'GET_ACCOUNT_SMS',
    request: 'accountListSms',
    flags: { usingEdge: true, body: { status: 'ACTV', currencyCode: 'VND', excludeOd: true, acctTypes: ['CA'] } },
    keeps: (_, action) => ({ accountListSms: listOf(action) }),
  },
  getBillPaymentCategories: {
    type: 'GET_BILL_PAYMENT_CATEGORIES',
    request: 'getBillPaymentCategories',
    flags: GET,
    keeps: apart('billPaymentCategories', 'transType'),
  },
  getBillPaymentServices: {
    type: 'GET_BILL_PAYMENT_SERVICES',
    request: 'getBillPaymentServices',
    flags: GET,
    keeps: apart('billPaymentServices', 'categoryCode'),
  },
  billPaymentCheckBill: {
    type: 'BILL_PAYMENT_CHECK_BILL',
    request: 'billPaymentCheckBill',
    flags: POST,
    gives: answer<CheckBillResult>(),
  },
  billPaymentPrepare: {
    type: 'BILL_PAYMENT_PREPARE',
    request: 'billPaymentPrepare',
    flags: POST,
    gives: answer<BillPaymentPrepareResult>(),
    needs: 'tokenTransaction',
  },
  autoBillPaymentPrepare: {
    type: 'BILL_PAYMENT_PREPARE',
    request: 'autoBillPaymentPrepare',
    flags: POST,
    gives: answer<BillPaymentPrepareResult>(),
    needs: 'previewData',
  },
  billPaymentComplete: {
    type: 'BILL_PAYMENT_COMPLETE',
    request: 'billPaymentComplete',
    flags: POST,
    gives: answer<BillPaymentCompleteResult>(),
  },
  autoBillPaymentComplete: {
    type: 'BILL_PAYMENT_COMPLETE',
    request: 'autoBillPaymentComplete',
    flags: POST,
    gives: answer<BillPaymentCompleteResult>(),
  },
  getBillingHistory: {
    type: 'GET_BILLING_HISROTY',
    request: 'billingHistory',
    flags: { ...GET, hideError: true },
    keeps: apart('recentHistory', 'transType'),
  },
  removeRecent: {
    type: 'DELETE_RECENT_HISTORY',
    request: 'deleteRecentHistory',
    flags: { method: 'DELETE', isParams: true },
    // The answer names only the entry, not its family, so both lists are filtered. A family that
    // was not loaded stays undefined thanks to `?.` and does not turn into an empty list. The
    // comparison is strict: with historyId '7', entries '7' and '9' leave '9', but a numeric 7
    // would stay.
    keeps: ({ recentHistory }, { payload }) => ({
      recentHistory: {
        BP: recentHistory.BP?.filter(({ id }) => id !== (payload as Removal).historyId),
        RG: recentHistory.RG?.filter(({ id }) => id !== (payload as Removal).historyId),
      },
    }),
  },
  getTncContent: {
    type: 'GET_TNC_AUTO_BILLING_CONTENT',
    request: 'getTncContent',
    flags: { ...TERMS, hideError: true },
    gives: answer<TermsText>(),
  },
  acceptTerms: { type: 'TNC_AUTO_BILLING_CONFIRM', request: 'tncConfirm', flags: TERMS },

  getServiceList: {
    type: 'GET_SERVICE_LIST',
    request: 'queryServiceList',
    keeps: (_, action) => ({ servicesList: listOf(action) }),
  },
  queryServiceListTC: {
    type: 'GET_SERVICE_LIST_TC',
    request: 'queryServiceListTC',
    keeps: (_, action) => ({ serviceProvider: listOf(action) }),
  },
  sendOTPRecharge: {
    type: 'SEND_OTP_RECHARGE',
    request: 'sendOTPRecharge',
    gives: answer<PreparedTransaction>(),
    needs: 'tokenTransaction',
  },
  sendOTPRechargeOnly: {
    type: 'SEND_OTP_ONLY_RECHARGE',
    request: 'sendOTPOnlyRecharge',
    gives: answer<PreparedTransaction>(),
  },
  /** Forgets what belongs to one top-up. */
  setProduct: { type: 'SET_PRODUCT', clears: ['successOtpRecharge'] },
  completeRecharge: { type: 'COMPLETE_RECHARGE', request: 'completeRecharge', keeps: 'successOtpRecharge' },

  completePrepaidCardAPI: {
    type: 'COMPLETE_RECHARGE',
    request: 'completePrepaidCardAPI',
    keeps: 'successOtpRecharge',
  },
  setOtpPrepaidCard: {
    type: 'SEND_OTP_PREPAID_CARD',
    request: 'sendOTPPrepaidCard',
    gives: answer<PreparedTransaction>(),
    needs: 'tokenTransaction',
  },
  setScheduleRecharge: { type: 'SET_SCHEDULE_RECHARGE', takes: (_, { payload }) => payload as Partial<ProductState> },

  // Bills of the older catalogue.
  getServiceListPayment: {
    type: 'GET_SERVICE_LIST_PAYMENT',
    request: 'queryServiceList',
    // Sends the same request as `getServiceList` but keeps the answer in a field of its own, so
    // that what can be paid and what can be topped up do not overwrite each other.
    keeps: (_, action) => ({ servicesListPayment: listOf(action) }),
  },
  getDataHistoryBillPayment: {
    type: 'GET_DATA_HISTORY_BILL_PAYMENT',
    request: 'getTodayBill',
    // The entries may be numbered instead of listed.
    keeps: ({ dataHistoryBillPayment }, { payload, meta }) => ({
      dataHistoryBillPayment: {
        ...dataHistoryBillPayment,
        [String((meta?.body as Body | undefined)?.moduleType)]: Object.values((payload ?? []) as BillHistoryEntry[]),
      },
    }),
  },
  ignoreBill: { type: 'DELETE_HISTORY_SERVICE', request: 'ignoreBill' },
  getBillAlias: { type: 'GET_BILL_ALIAS', request: 'getBillAlias', flags: { hideError: true } },
  getCheckBill: { type: 'GET_CHECK_BILL', request: 'checkBill', gives: answer<FoundBill[]>() },
  checkPayBill: {
    type: 'CHECK_PAY_BILL',
    request: 'payBill',
    gives: answer<PreparedTransaction>(),
    needs: 'tokenTransaction',
  },
  checkPayBillCard: {
    type: 'CHECK_PAY_BILL_CARD',
    request: 'payBillCard',
    gives: answer<PreparedTransaction>(),
    needs: 'tokenTransaction',
  },
  sendOtp: { type: 'SEND_OTP', request: 'completePayBill', gives: answer<BillAnswer>() },
  sendOtpBillCard: { type: 'SEND_OTP_BILL_CARD', request: 'completePayBillCard', gives: answer<BillAnswer>() },
  paymentSendEmail: { type: 'PAYMENT_SEND_EMAIL', request: 'shareEmailPayment' },
  rechargeSendEmail: { type: 'RECHARGE_SEND_EMAIL', request: 'shareEmailPayment' },

  getDataQueryScheduleBill: {
    type: 'GET_DATA_QUERY_SCHEDULE_BILL',
    request: 'queryScheduleBill',
    // `deleteScheduleBill` keeps nothing, so an order that was removed stays in this list until
    // the list is asked for again.
    keeps: (_, action) => ({ dataQueryScheduleBill: listOf(action) }),
  },
  getDataQueryScheduleHistory: {
    type: 'GET_DATA_QUERY_SCHEDULE_HISTORY',
    request: 'queryScheduleHistory',
    gives: answer<AutoBillHistoryEntry[]>(),
  },
  makeTransactionBilling: {
    type: 'MAKE_TRANSACTION_BILLING',
    request: 'makerTransaction',
    gives: answer<{ message?: string }>(),
    needs: 'message',
  },
  sendOtpBilling: {
    type: 'SEND_OTP_BILLING',
    request: 'sendOTP',
    gives: answer<PreparedTransaction>(),
    needs: 'securityType',
  },
  deleteScheduleBill: { type: 'DELETE_AUTO_BILLING', request: 'deleteScheduleBill' },
});

/**
 * Extends the configured address of a request by one path segment. Encoding keeps the value a
 * single segment: 'a/b' becomes 'a%2Fb' and cannot add a level to the path.
 */
const at = (id: 'deleteRecentHistory' | 'tncConfirm', place: string | number): Partial<ApiMeta> => ({
  uri: `${resourceHttp[id].uri}/${encodeURIComponent(place)}`,
});
/**
 * These two need a value in their path, so the bare operations are taken out of the exported set
 * and return below under other names, with the path filled in.
 */
const { removeRecent, acceptTerms, ...operations } = product.operations;

/**
 * The spread has to come first: the two e-mail functions below reuse names that it contains, and
 * the later property wins.
 */
export const productOperations = {
  ...operations,
  // Bills and top-ups share one e-mail request, and `transType` is what tells them apart:
  // 'billing' here, 'topup' in the next function.
  paymentSendEmail: (tokenTransaction: string | undefined, email: string) =>
    operations.paymentSendEmail({ tokenTransaction, email, transType: 'billing' }),
  rechargeSendEmail: (tokenTransaction: string | undefined, email: string) =>
    operations.rechargeSendEmail({ tokenTransaction, email, transType: 'topup' }),
  // The id travels in the path and there is no body. The entry leaves `recentHistory` by the
  // `historyId` in the answer, not by this argument.
  deleteRecentHistory: (id: string) => removeRecent(undefined, at('deleteRecentHistory', id)),
  // `||` rather than `??`, so an empty id is treated like a missing one: both end the path in /0,
  // while '12' ends it in /12.
  tncConfirm: (termMappingId?: string) =>
    acceptTerms({ status: 'AGREED', data: '' }, at('tncConfirm', termMappingId || 0)),
};
