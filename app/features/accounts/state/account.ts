import dayjs from 'dayjs';
import type { AnyAction, ApiAction, ApiMeta, Body, Failure } from '#/core/api/types';
import { listOf, slice } from '#/core/slice';
import { Utils } from '#/core/utils';
import type {
  AccountDebts,
  AccountPackage,
  CardHistoryTransaction,
  CardItem,
  CardLimits,
  HistoryTransaction,
  InvestigationReason,
  LoanAccount,
  Loyalties,
  PaymentAccount,
  Prepared,
  SavingAccount,
} from './records';

/** Absent until the bank has answered, and again after a reset. */
type Kept<T> = T | null;

export type AccountState = {
  accountPayment: PaymentAccount[];
  accountCredit: LoanAccount[];
  errorGetAccount?: Kept<Failure>;
  accountSave: SavingAccount[];
  validateWithdrawCardless?: Kept<AccountPackage>;

  cardList: CardItem[];
  loadingListCard: boolean;
  cardListFull?: Kept<CardItem[]>;
  listCardGgPay?: Kept<{ data?: Body[]; processingStage?: string; [more: string]: unknown }>;
  loadingGooglePay: boolean;
  listCardAddGgPay?: Kept<CardItem[]>;
  /** The card-tokenisation kit is signed in. */
  isLoginSdk: boolean;

  verifyCard?: Kept<Prepared>;
  verifyCardError?: Kept<Failure>;
  viewInfoCard?: Kept<{ cardNumber?: string; cvv?: string }>;
  viewInfoCardError?: Kept<Failure>;
  cardChangeComplete?: Kept<Body>;
  cardChangeError?: Kept<Failure>;
  updateAccount?: Kept<Body>;
  updateAccountError?: Kept<Failure>;
  changeCard?: Kept<Body>;
  changeCardError?: Kept<Failure>;
  transAccountComplete?: Kept<Prepared>;
  transactionAccountActiveCard?: Kept<Prepared>;

  cardLimitStatus?: Kept<CardLimits>;
  errorInitCardStatus?: Kept<Failure>;
  settingLimitInCard?: Kept<{ status?: number | string; [more: string]: unknown }>;
  setupLimitCompleted?: Kept<boolean>;
  setupLimitError?: Kept<Failure>;
  /** The limit screen has to load the limits again. */
  isTriggerGetLimit: boolean;

  currentAccountSelected?: Kept<string>;
  currentContractNumber?: Kept<string>;
  cardId?: Kept<string>;
  inputAmountPay?: Kept<string | number>;
  fullPayment?: Kept<number>;
  minPayment?: Kept<number>;
  dataCheckCardName?: Kept<{ contractName?: string; contractNoEncode?: string; [more: string]: unknown }>;
  errorCheckCardName?: Kept<Failure>;
  cardPrePayApi?: Kept<Prepared>;
  cardPrePayApiError?: Kept<Failure>;
  payApiCompleted?: Kept<Body>;
  payApiFailed?: Kept<Failure>;

  pointCard?: Kept<{ resPointNumWay4?: { point?: number; [more: string]: unknown }; [more: string]: unknown }>;
  historyPointCard?: Kept<Loyalties>;
  historyCashback?: Kept<Loyalties>;
  privilegeCardData?: Kept<Body>;
  privilegeCardDataError?: Kept<Failure>;
  resultAmountStatus?: Kept<{
    clientId?: string;
    availablePoint?: number;
    contractName?: string;
    [more: string]: unknown;
  }>;
  errorAmountStatus?: Kept<Failure>;

  caSaDetailResult?: Kept<AccountDebts>;
  caSaDetailError?: Kept<Failure>;
  /** Rows of the last history answer, whichever account it was for; `accountHistory` has them by account. */
  historyExchange: HistoryTransaction[];
  historySearch: HistoryTransaction[];
  loadingHistoryExchange: boolean;
  historyCreditCard?: Kept<CardHistoryTransaction[]>;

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
  loadingCard: boolean;
};

const initial: AccountState = {
  accountPayment: [],
  accountCredit: [],
  accountSave: [],
  cardList: [],
  loadingListCard: false,
  loadingGooglePay: false,
  isLoginSdk: false,
  isTriggerGetLimit: false,
  historyExchange: [],
  historySearch: [],
  loadingHistoryExchange: false,
  isLoadingCheck: false,
  isExcuteCreate: false,
  loading: false,
  loadingCard: false,
};

const EDGE = { usingEdge: true } as const;
const EDGE_GET = { usingEdge: true, method: 'GET' } as const;
const EDGE_GET_PARAMS = { ...EDGE_GET, isParams: true } as const;
const EDGE_PARAMS = { usingEdge: true, isParams: true } as const;

const CARD_RESULTS = [
  'verifyCard',
  'verifyCardError',
  'viewInfoCard',
  'viewInfoCardError',
  'cardChangeComplete',
  'cardChangeError',
  'updateAccount',
  'updateAccountError',
  'changeCard',
  'changeCardError',
] as const;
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

const answerOf = <T>({ payload }: AnyAction) => (payload ?? {}) as Partial<T>;
const messageOf = ({ payload }: AnyAction) => (payload as Failure | undefined)?.message ?? '';

/** The bank has one list for all accounts; loans stand apart in the app. */
const accountsByKind = (_: AccountState, action: AnyAction): Partial<AccountState> => {
  const accounts = listOf<PaymentAccount | LoanAccount>(action);
  return {
    accountPayment: accounts.filter(({ acctType }) => acctType === 'CA' || acctType === 'SA') as PaymentAccount[],
    accountCredit: accounts.filter(({ acctType }) => acctType === 'LN') as LoanAccount[],
  };
};

const rowsOf = (action: AnyAction) => answerOf<{ history: HistoryTransaction[] }>(action).history ?? [];

export const account = slice('account', initial, {
  getAcountList: {
    type: 'GET_ACCOUNT',
    request: 'accountList',
    keeps: accountsByKind,
    fails: 'errorGetAccount',
  },
  getAcountListFirst: {
    type: 'GET_ACCOUNT_FIRST',
    request: 'accountList',
    keeps: accountsByKind,
    fails: 'errorGetAccount',
  },
  getListSaveAcount: {
    type: 'GET_LIST_SAVE_ACCOUNT',
    request: 'fdAccountList',
    keeps: (_, action) => ({ accountSave: listOf<SavingAccount>(action) }),
  },
  getAccountPackage: {
    type: 'GET_ACCOUNT_PACKAGE',
    request: 'getAccountPackage',
    keeps: 'validateWithdrawCardless',
    busy: 'loading',
  },
  // What one account owes must not be read as another's.
  getCaSaDetail: {
    type: 'GET_CA_SA_DETAIL',
    request: 'caSaDetail',
    clears: ['caSaDetailResult', 'caSaDetailError'],
    keeps: 'caSaDetailResult',
    fails: 'caSaDetailError',
  },

  historyByAccount: {
    type: 'HISTORY_BY_ACCOUNT',
    request: 'historyByAccount',
    busy: 'loadingHistoryExchange',
    keeps: (_, action) => ({ historyExchange: rowsOf(action), historySearch: rowsOf(action) }),
  },
  onAdvancedSearch: {
    type: 'ADVANCED_SEARCH',
    request: 'historyByAccount',
    busy: 'loadingHistoryExchange',
    keeps: (_, action) => ({ historySearch: rowsOf(action) }),
  },
  getCardHistory: {
    type: 'GET_HISTORY_CREDIT_CARD',
    request: 'optransGetListHisCard',
    flags: EDGE,
    keeps: (_, action) => ({
      historyCreditCard: answerOf<{ data: { history: CardHistoryTransaction[] } }>(action).data?.history ?? [],
    }),
  },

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

  getListCardNew: {
    type: 'LIST_CARD_NEW',
    request: 'listCardNew',
    flags: EDGE_GET,
    busy: 'loadingListCard',
    keeps: (_, action) => ({ cardList: listOf<CardItem>(action) }),
  },
  getCardList: { type: 'GET_CARD', request: 'cardList' },
  getCardListFull: { type: 'GET_CARD_FULL', request: 'cardFull', keeps: 'cardListFull' },
  verifyViewCard: {
    type: 'VERIFY_CARD',
    request: 'verifyCard',
    flags: EDGE_GET,
    busy: 'loadingCard',
    keeps: 'verifyCard',
    fails: 'verifyCardError',
  },
  verifyViewCardResetData: { type: 'VERIFY_CARD_RESET', clears: ['verifyCard', 'verifyCardError'] },
  viewInfoCard: {
    type: 'VIEW_CARD',
    request: 'viewInfoCard',
    flags: EDGE,
    busy: 'loading',
    keeps: 'viewInfoCard',
    fails: 'viewInfoCardError',
  },
  viewInfoAccount: {
    type: 'VIEW_INFO_ACCOUNT',
    request: 'updateAccount',
    flags: EDGE,
    busy: 'loading',
    keeps: 'updateAccount',
    fails: 'updateAccountError',
  },
  resetViewInfoAccount: { type: 'RESET_VIEW_INFO_ACCOUNT', clears: ['updateAccount', 'updateAccountError'] },
  changeCardRbs: {
    type: 'CHANGE_CARD',
    request: 'changeCard',
    flags: EDGE,
    keeps: 'changeCard',
    fails: 'changeCardError',
  },
  resetDataCard: { type: 'RESET_ACCOUNT_CARD', clears: CARD_RESULTS },
  cardChangeStatus: {
    type: 'CARD_CHANGE_STATUS',
    request: 'cardChangeStatus',
    flags: EDGE,
    busy: 'loading',
    keeps: 'cardChangeComplete',
    fails: 'cardChangeError',
  },
  activeCardApplePayFlow: { type: 'CARD_CHANGE_STATUS', request: 'activeCard', flags: EDGE },
  resetCardChangeStatus: { type: 'RESET_CARD_CHANGE_STATUS', clears: ['cardChangeComplete', 'cardChangeError'] },
  activeCard: { type: 'ACTIVE_CARD' },
  resetCardActiveStatus: { type: 'RESET_CARD_ACTIVE_STATUS' },
  makeTransactionAccount: {
    type: 'MAKE_TRANSACTION_ACCOUNT',
    request: 'makerTransaction',
    keeps: 'transAccountComplete',
  },
  makeTransactionAccountActiveCard: {
    type: 'MAKE_TRANSACTION_ACCOUNT_ACTIVE_CARD',
    request: 'makerTransaction',
    keeps: 'transactionAccountActiveCard',
  },
  sendOTPActiveCard: { type: 'SEND_OTP_ACTIVE_CARD', request: 'sendOTP' },
  sendOtp: { type: 'SEND_OTP', request: 'sendOTP' },

  getCardLimitStatus: {
    type: 'CARD_LIMIT_STATUS',
    request: 'cardLimitStatus',
    flags: EDGE,
    busy: 'loadingCard',
    keeps: 'cardLimitStatus',
    fails: 'errorInitCardStatus',
  },
  // Same type as the row above, which says what becomes of the answer.
  getCardLimitCard: { type: 'CARD_LIMIT_STATUS', request: 'initProcessCardEvent', flags: EDGE },
  updateSettingLimitInCard: {
    type: 'SETTING_LIMMIT_IN_CARD',
    request: 'settingLimitInCard',
    flags: EDGE,
    busy: 'loading',
    keeps: (_, { payload }) => ({
      settingLimitInCard: payload as AccountState['settingLimitInCard'],
      setupLimitCompleted: true,
    }),
    fails: 'setupLimitError',
  },
  updateSettingLimitInCardV2: {
    type: 'SETTING_LIMMIT_IN_CARD',
    request: 'completeProcessCardEventV2',
    flags: EDGE,
  },
  resetSettingLimitInCard: {
    type: 'RESET_SETTING_LIMMIT_IN_CARD',
    clears: ['settingLimitInCard', 'setupLimitCompleted', 'setupLimitError'],
  },
  setTriggerLimit: { type: 'TRIGGER_GET_LIMIT', takes: 'isTriggerGetLimit' },
  resetCardLimitStatus: { type: 'RESET_CARD_LIMIT_STATUS', clears: ['cardLimitStatus', 'errorInitCardStatus'] },

  passedCardCurrentAccountSelect: { type: 'PASSED_CARD_CURRENT_ACCOUNT_SELECT', takes: 'currentAccountSelected' },
  passedCardCurrentContractNumber: { type: 'PASSED_CARD_CURRENT_CONTRACT_NUMBER', takes: 'currentContractNumber' },
  passedCardId: { type: 'PASSED_CARD_CURRENT_CARD_ID', takes: 'cardId' },
  passedCardInputAmountPay: { type: 'PASSED_CARD_INPUT_AMOUNT_PAY', takes: 'inputAmountPay' },
  getContractBalance: {
    type: 'GET_CONTRACT_BALANCE',
    request: 'getContractBalance',
    flags: EDGE,
    keeps: (_, action) => {
      const { fullPayment, minPayment } = answerOf<{ fullPayment: number; minPayment: number }>(action);
      return { fullPayment, minPayment };
    },
  },
  checkCardName: {
    type: 'CHECK_CARD_NAME',
    request: 'checkCardName',
    flags: EDGE,
    keeps: 'dataCheckCardName',
    fails: 'errorCheckCardName',
  },
  resetCardName: { type: 'RESET_CHECK_CARD_NAME', clears: ['dataCheckCardName', 'errorCheckCardName'] },
  sendCardPrePayAPI: {
    type: 'CARD_PRE_PAY_API',
    request: 'prePayAPI',
    flags: EDGE,
    busy: 'loading',
    keeps: 'cardPrePayApi',
    fails: 'cardPrePayApiError',
  },
  sendCardPayAPI: {
    type: 'CARD_PAY_API',
    request: 'payAPI',
    flags: EDGE,
    busy: 'loading',
    keeps: 'payApiCompleted',
    fails: 'payApiFailed',
  },
  setAccountCard: {
    type: 'SET_ACCOUNT_CARD',
    clears: ['transAccountComplete', 'cardPrePayApi', 'cardPrePayApiError', 'payApiCompleted', 'payApiFailed'],
  },

  getPointCard: {
    type: 'POINT_CARD',
    request: 'getPointCard',
    flags: EDGE_GET_PARAMS,
    busy: 'loading',
    keeps: 'pointCard',
  },
  refundPointCard: { type: 'REFUND_POINT', request: 'refundPointCard', flags: EDGE_PARAMS, busy: 'loading' },
  historyPointCard: {
    type: 'POINT_HISTORY',
    request: 'historyPointCard',
    flags: EDGE_PARAMS,
    busy: 'loading',
    keeps: 'historyPointCard',
  },
  historyCashbackCard: {
    type: 'CASHBACK_HISTORY',
    request: 'historyCashback',
    flags: EDGE,
    busy: 'loading',
    keeps: 'historyCashback',
  },
  resetPointCardData: {
    type: 'CLEAR_POINT_CARD_STORE',
    clears: ['pointCard', 'historyPointCard', 'historyCashback'],
  },
  getPrivilegeCard: {
    type: 'GET_PRIVILEGE',
    request: 'getPrivilegeCard',
    flags: EDGE_GET_PARAMS,
    busy: 'loading',
    keeps: 'privilegeCardData',
    fails: 'privilegeCardDataError',
  },
  resetPrivilegeData: { type: 'CLEAR_PRIVILEGE_STORE', clears: ['privilegeCardData', 'privilegeCardDataError'] },
  getAmountStatus: {
    type: 'GET_AMOUNT_STATUS',
    request: 'amountStatus',
    keeps: 'resultAmountStatus',
    fails: 'errorAmountStatus',
  },
  redeemGetUrl: { type: 'REDEEM_GET_URL', request: 'redeemGetUrl' },

  getListCardGgPay: {
    type: 'LIST_CARD_GG_PAY',
    request: 'getListCardGgPay',
    flags: { ...EDGE_GET, isGetFullResponse: true },
    busy: 'loadingGooglePay',
    keeps: 'listCardGgPay',
  },
  getListCardAddGgPay: {
    type: 'LIST_CARD_ADD_GG_PAY',
    request: 'getListApplePayCard',
    flags: EDGE_GET,
    keeps: 'listCardAddGgPay',
  },
  setIsLoginSdk: { type: 'SET_IS_LOGIN_SDK', takes: () => ({ isLoginSdk: true }) },
  resetLoginSdk: { type: 'RESET_IS_LOGIN_SDK', clears: ['isLoginSdk'] },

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
});

const { operations } = account;

/** Every account, whatever its state. The services read lists of quoted codes. */
const ALL_ACCOUNTS = { acctType: "'CA','LN','SA','PPC'", status: "'ACTV','DORM','MATU'" };

export type HistoryQuery = {
  acctNo: string;
  /** "N" within the bank, "Y" to other banks, "S" anything else; all when it is empty. */
  transType?: string;
  /** "YYYY-MM-DD". */
  fromDate?: string;
  toDate?: string;
  fromAmount?: number | string;
  toAmount?: number | string;
  page?: number;
  queryType?: number;
};
export type HistoryAnswer = { accNo: string; history: HistoryTransaction[] };

const historyBody = (query: HistoryQuery): Body => {
  const { acctNo, transType, fromDate, toDate, fromAmount = 0, toAmount, page = 1, queryType = -1 } = query;
  const body = { transType, fromDate, toDate, fromAmount: `${fromAmount}`, toAmount, acctNo, page, queryType };
  return Object.fromEntries(Object.entries(body).filter(([, value]) => value));
};

export type CardHistoryQuery = {
  contractNoEncode: string;
  cardId: string;
  toDate?: string;
  fromDate?: string;
  pageNo?: number;
};

/** The same day a month ago, or the last day of that month. */
const monthAgo = () => dayjs().subtract(1, 'month').format('YYYY-MM-DD');

export const accountOperations = {
  ...operations,
  getAcountList: () => operations.getAcountList(ALL_ACCOUNTS) as ApiAction<(PaymentAccount | LoanAccount)[]>,
  getAcountListFirst: () => operations.getAcountListFirst(ALL_ACCOUNTS) as ApiAction<(PaymentAccount | LoanAccount)[]>,
  getListSaveAcount: () => operations.getListSaveAcount() as ApiAction<SavingAccount[]>,
  getListCardNew: (body: { cifNo: string }) => operations.getListCardNew(body) as ApiAction<CardItem[]>,
  getCaSaDetail: (accNo: string) => operations.getCaSaDetail({ accNo }),

  historyByAccount: (query: HistoryQuery) =>
    operations.historyByAccount(historyBody(query)) as ApiAction<HistoryAnswer>,
  onAdvancedSearch: (query: HistoryQuery) =>
    operations.onAdvancedSearch(historyBody(query)) as ApiAction<HistoryAnswer>,
  historyByLoanAccount: (acctNo: string, queryType: number) =>
    operations.historyByAccount({ acctNo, queryType }) as ApiAction<HistoryAnswer>,
  getCardHistory: ({ contractNoEncode, cardId, toDate, fromDate, pageNo = 1 }: CardHistoryQuery) =>
    operations.getCardHistory({
      toDate: toDate ?? Utils.toStringDate(new Date()),
      fromDate: fromDate ?? monthAgo(),
      contractNoEncode,
      cardId,
      pageNo,
    }) as ApiAction<{ data: { cardNo: string; history: CardHistoryTransaction[] } }>,

  onSubmitExchange(content: string, serviceType = 'CH', title = 'Tra soát giao dịch') {
    const form = new FormData();
    for (const [field, value] of Object.entries({ content, serviceType, title })) form.append(field, value);
    const { type, meta } = operations.onSubmitExchange();
    return { type, meta: { ...meta, type: 'form-data', body: form } } satisfies ApiAction;
  },

  /** The wallet's own flow says itself whether a failure is shown. */
  activeCardApplePayFlow: (body: Body, options: Pick<ApiMeta, 'hideError'> = {}) =>
    operations.activeCardApplePayFlow(body, options),
  /** Shows a changed limit without asking the bank again. */
  updateSettingLimit: (limits: CardLimits) => ({ type: 'account/CARD_LIMIT_STATUS_COMPLETED', payload: limits }),
  getContractBalance: (cardIdEncode: string) => operations.getContractBalance({ cardIdEncode }),
  getAmountStatus: (cardNumber: string) => operations.getAmountStatus({ cardNumber }),
  redeemGetUrl: (customerId: string, point: number, customerName: string) =>
    operations.redeemGetUrl({ customerId, point, customerName }),
};
