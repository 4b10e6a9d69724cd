import type { AnyAction, ApiMeta, Body } from '#/core/api/types';
import { resourceHttp } from '#/core/house';
import { listOf, slice } from '#/core/slice';
import { group } from '#/core/utils/amounts';
import type { PaymentAccount } from '#/features/accounts/state/records';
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
} from '../types';

type Family = 'BP' | 'RG';

type ProductState = {
  /** The account that payment forms start with, while the customer comes from that account's own page. */
  defaultAccountNumber: string;
  account: PaymentAccount[];
  /** Those that SMS banking can report on. */
  accountListSms: PaymentAccount[];
  billPaymentCategories: BillPaymentCategory[];
  billPaymentServices: BillPaymentService[];
  billPaymentCheckBill: CheckBillResult | null;
  billPaymentPrepare: BillPaymentPrepareResult | null;
  billPaymentComplete: BillPaymentCompleteResult | null;
  /** What the customer paid last, bills and top-ups apart. */
  recentHistory: Partial<Record<Family, RecentBillEntry[]>>;
  tncAutoBillingContent: TermsText | null;
  /** What can be topped up, and apart from it who sells phone cards. */
  servicesList: ServiceGroup[];
  serviceProvider: ServiceGroup[];
  /** The amounts that top-ups come in. */
  rechargeAmount: { label: string; value: number }[];
  completedOtpRecharge: PreparedTransaction | null;
  completedOtpOnlyRecharge: PreparedTransaction | null;
  successOtpRecharge: TopUpResult | null;
  /** What is paid automatically, and what has been paid so on one of these orders. */
  dataQueryScheduleBill: AutoBillSchedule[];
  dataQueryScheduleHistory: AutoBillHistoryEntry[];
  makeTransactionResult: { message?: string } | null;
  sendOtpBillingResult: PreparedTransaction | null;
  /** When a phone is to be topped up. */
  dateRechargeMobile: Date | null;
  isNow: boolean;
};

const initial: ProductState = {
  defaultAccountNumber: '',
  account: [],
  accountListSms: [],
  billPaymentCategories: [],
  billPaymentServices: [],
  billPaymentCheckBill: null,
  billPaymentPrepare: null,
  billPaymentComplete: null,
  recentHistory: {},
  tncAutoBillingContent: null,
  servicesList: [],
  serviceProvider: [],
  rechargeAmount: [10_000, 20_000, 50_000, 100_000, 200_000, 300_000, 500_000].map((value) => ({
    label: `${group(value)} VND`,
    value,
  })),
  completedOtpRecharge: null,
  completedOtpOnlyRecharge: null,
  successOtpRecharge: null,
  dataQueryScheduleBill: [],
  dataQueryScheduleHistory: [],
  makeTransactionResult: null,
  sendOtpBillingResult: null,
  dateRechargeMobile: null,
  isNow: false,
};

const GET = { method: 'GET', isParams: true } as const;
const POST = { isParams: true } as const;
const TERMS = { usingEdge: true, isGetFullResponse: true } as const;

const familyOf = ({ meta }: AnyAction) => String((meta?.body as Body | undefined)?.transType);

/** Current accounts in dong. */
const PAYING = { acctType: "'CA'", status: "'ACTV','DORM','MATU'", currencyCode: 'VND' };

/** Bills and top-ups. Screens read the answers to their own requests; accounts and earlier payments are shared. */
export const product = slice('product', initial, {
  setDefaultAccountNumber: { type: 'SET_DEFAULT_ACCOUNT_NUMBER', takes: 'defaultAccountNumber' },
  getAccount: {
    type: 'GET_ACCOUNT',
    request: 'accountList',
    flags: { body: PAYING },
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
    keeps: 'billPaymentCategories',
  },
  getBillPaymentServices: {
    type: 'GET_BILL_PAYMENT_SERVICES',
    request: 'getBillPaymentServices',
    flags: GET,
    keeps: 'billPaymentServices',
  },
  billPaymentCheckBill: {
    type: 'BILL_PAYMENT_CHECK_BILL',
    request: 'billPaymentCheckBill',
    flags: POST,
    keeps: 'billPaymentCheckBill',
  },
  billPaymentPrepare: {
    type: 'BILL_PAYMENT_PREPARE',
    request: 'billPaymentPrepare',
    flags: POST,
    keeps: 'billPaymentPrepare',
  },
  autoBillPaymentPrepare: {
    type: 'BILL_PAYMENT_PREPARE',
    request: 'autoBillPaymentPrepare',
    flags: POST,
    keeps: 'billPaymentPrepare',
  },
  billPaymentComplete: {
    type: 'BILL_PAYMENT_COMPLETE',
    request: 'billPaymentComplete',
    flags: POST,
    keeps: 'billPaymentComplete',
  },
  autoBillPaymentComplete: {
    type: 'BILL_PAYMENT_COMPLETE',
    request: 'autoBillPaymentComplete',
    flags: POST,
    keeps: 'billPaymentComplete',
  },
  getBillingHistory: {
    type: 'GET_BILLING_HISROTY',
    request: 'billingHistory',
    flags: { ...GET, hideError: true },
    keeps: ({ recentHistory }, action) => ({
      recentHistory: { ...recentHistory, [familyOf(action)]: listOf(action) },
    }),
  },
  removeRecent: {
    type: 'DELETE_RECENT_HISTORY',
    request: 'deleteRecentHistory',
    flags: { method: 'DELETE', isParams: true },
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
    keeps: 'tncAutoBillingContent',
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
  sendOTPRecharge: { type: 'SEND_OTP_RECHARGE', request: 'sendOTPRecharge', keeps: 'completedOtpRecharge' },
  sendOTPRechargeOnly: {
    type: 'SEND_OTP_ONLY_RECHARGE',
    request: 'sendOTPOnlyRecharge',
    keeps: 'completedOtpOnlyRecharge',
  },
  completeRecharge: { type: 'COMPLETE_RECHARGE', request: 'completeRecharge', keeps: 'successOtpRecharge' },

  completePrepaidCardAPI: {
    type: 'COMPLETE_RECHARGE',
    request: 'completePrepaidCardAPI',
    keeps: 'successOtpRecharge',
  },
  setOtpPrepaidCard: { type: 'SEND_OTP_PREPAID_CARD', request: 'sendOTPPrepaidCard', keeps: 'completedOtpRecharge' },
  /** Forgets what belongs to one payment, the code of a bought card with it. */
  setProduct: {
    type: 'SET_PRODUCT',
    clears: [
      'completedOtpRecharge',
      'completedOtpOnlyRecharge',
      'successOtpRecharge',
      'makeTransactionResult',
      'sendOtpBillingResult',
      'isNow',
    ],
  },
  setScheduleRecharge: { type: 'SET_SCHEDULE_RECHARGE', takes: (_, { payload }) => payload as Partial<ProductState> },

  // Bills of the older catalogue: the screens that ask read the answers.
  getServiceListPayment: { type: 'GET_SERVICE_LIST_PAYMENT', request: 'queryServiceList' },
  getCheckBill: { type: 'GET_CHECK_BILL', request: 'checkBill' },
  checkPayBill: { type: 'CHECK_PAY_BILL', request: 'payBill' },
  checkPayBillCard: { type: 'CHECK_PAY_BILL_CARD', request: 'payBillCard' },
  sendOtp: { type: 'SEND_OTP', request: 'completePayBill' },
  sendOtpBillCard: { type: 'SEND_OTP_BILL_CARD', request: 'completePayBillCard' },
  sendEmail: { type: 'PAYMENT_SEND_EMAIL', request: 'shareEmailPayment' },

  getDataQueryScheduleBill: {
    type: 'GET_DATA_QUERY_SCHEDULE_BILL',
    request: 'queryScheduleBill',
    keeps: (_, action) => ({ dataQueryScheduleBill: listOf(action) }),
  },
  getDataQueryScheduleHistory: {
    type: 'GET_DATA_QUERY_SCHEDULE_HISTORY',
    request: 'queryScheduleHistory',
    keeps: 'dataQueryScheduleHistory',
  },
  makeTransactionBilling: {
    type: 'MAKE_TRANSACTION_BILLING',
    request: 'makerTransaction',
    keeps: 'makeTransactionResult',
  },
  sendOtpBilling: { type: 'SEND_OTP_BILLING', request: 'sendOTP', keeps: 'sendOtpBillingResult' },
  deleteScheduleBill: { type: 'DELETE_AUTO_BILLING', request: 'deleteScheduleBill' },
});

const at = (id: 'deleteRecentHistory' | 'tncConfirm', place: string | number): Partial<ApiMeta> => ({
  uri: `${resourceHttp[id].uri}/${encodeURIComponent(place)}`,
});
const { removeRecent, acceptTerms, sendEmail, ...operations } = product.operations;

export const productOperations = {
  ...operations,
  paymentSendEmail: (tokenTransaction: string | undefined, email: string) =>
    sendEmail({ tokenTransaction, email, transType: 'billing' }),
  rechargeSendEmail: (tokenTransaction: string | undefined, email: string) =>
    sendEmail({ tokenTransaction, email, transType: 'topup' }),
  deleteRecentHistory: (id: string) => removeRecent(undefined, at('deleteRecentHistory', id)),
  tncConfirm: (termMappingId?: string) =>
    acceptTerms({ status: 'AGREED', data: '' }, at('tncConfirm', termMappingId || 0)),
};
