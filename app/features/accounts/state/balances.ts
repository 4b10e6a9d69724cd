import type { AnyAction, Failure } from '#/core/api/types';
import { answer, listOf } from '#/core/slice';
import { answerOf, EDGE, type Kept, type Rows } from './kit';
import type {
  AccountDebts,
  AccountPackage,
  CardHistoryTransaction,
  HistoryTransaction,
  LoanAccount,
  PaymentAccount,
  SavingAccount,
} from './records';

export type HistoryAnswer = { accNo: string; history: HistoryTransaction[] };

export type BalancesState = {
  accountPayment: PaymentAccount[];
  accountCredit: LoanAccount[];
  /** Why the accounts stand as they were before. */
  errorGetAccount?: Kept<Failure>;
  accountSave: SavingAccount[];
  validateWithdrawCardless?: Kept<AccountPackage>;
  caSaDetailResult?: Kept<AccountDebts>;
  caSaDetailError?: Kept<Failure>;
  /** Rows of the last history answer, whichever account it was for; `accountHistory` has them by account. */
  historyExchange: HistoryTransaction[];
  historySearch: HistoryTransaction[];
  loadingHistoryExchange: boolean;
  historyCreditCard?: Kept<CardHistoryTransaction[]>;
  loading: boolean;
};

/** The bank has one list for all accounts; loans stand apart in the app. */
const accountsByKind = (_: BalancesState, action: AnyAction): Partial<BalancesState> => {
  const accounts = listOf<PaymentAccount | LoanAccount>(action);
  return {
    accountPayment: accounts.filter(({ acctType }) => acctType === 'CA' || acctType === 'SA') as PaymentAccount[],
    accountCredit: accounts.filter(({ acctType }) => acctType === 'LN') as LoanAccount[],
    errorGetAccount: undefined,
  };
};

const rowsOf = (action: AnyAction) => answerOf<{ history: HistoryTransaction[] }>(action).history ?? [];

/** What the customer holds, and the movements on it. */
export const balances = {
  initial: {
    accountPayment: [],
    accountCredit: [],
    accountSave: [],
    historyExchange: [],
    historySearch: [],
    loadingHistoryExchange: false,
    loading: false,
  } as BalancesState,
  rows: {
    getAcountList: {
      type: 'GET_ACCOUNT',
      request: 'accountList',
      keeps: accountsByKind,
      fails: 'errorGetAccount',
      gives: answer<(PaymentAccount | LoanAccount)[]>(),
    },
    getAcountListFirst: {
      type: 'GET_ACCOUNT_FIRST',
      request: 'accountList',
      keeps: accountsByKind,
      fails: 'errorGetAccount',
      gives: answer<(PaymentAccount | LoanAccount)[]>(),
    },
    getListSaveAcount: {
      type: 'GET_LIST_SAVE_ACCOUNT',
      request: 'fdAccountList',
      keeps: (_, action) => ({ accountSave: listOf<SavingAccount>(action) }),
      gives: answer<SavingAccount[]>(),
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
      gives: answer<HistoryAnswer>(),
    },
    onAdvancedSearch: {
      type: 'ADVANCED_SEARCH',
      request: 'historyByAccount',
      // Years of an account are megabytes, and the time counts until the last of them is here.
      flags: { timeoutForRequest: 90_000 },
      busy: 'loadingHistoryExchange',
      keeps: (_, action) => ({ historySearch: rowsOf(action) }),
      gives: answer<HistoryAnswer>(),
    },
    getCardHistory: {
      type: 'GET_HISTORY_CREDIT_CARD',
      request: 'optransGetListHisCard',
      flags: EDGE,
      keeps: (_, action) => ({
        historyCreditCard: answerOf<{ data: { history: CardHistoryTransaction[] } }>(action).data?.history ?? [],
      }),
      gives: answer<{ data: { cardNo: string; history: CardHistoryTransaction[] } }>(),
    },
  } as const satisfies Rows<BalancesState>,
};
