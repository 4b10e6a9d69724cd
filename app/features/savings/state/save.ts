import type { AnyAction } from '#/core/api/types';
import { answer, listOf, slice, unanswered } from '#/core/slice';
import type {
  DepositPrepare,
  DepositSchedule,
  PaymentAccount,
  SavingAccount,
  SavingCategory,
  SavingOpenPrepare,
  SavingOpenResult,
  SavingRate,
  SavingTerm,
  Settlement,
} from './records';

/** How a change of name went. */
export const RESULT_TYPE = { INIT: 0, SUCCESS: 1, FAIL: -1 } as const;

/** Opened at a counter. */
export const AT_COUNTER = 'TQ';

const initial = {
  terms: [] as SavingTerm[],
  /** The accounts in dong that can pay for a saving. */
  account: [] as PaymentAccount[],
  categories: [] as SavingCategory[],
  rate: 0 as number | undefined,
  spread: 0 as number | undefined,
  spreadDefinition: '' as string | undefined,
  /** What the rate was asked for. */
  rateOf: null as unknown,
  loadingRate: false,
  savingOnlineAccounts: [] as SavingAccount[],
  savingLocalizeAccounts: [] as SavingAccount[],
  schedule: null as DepositSchedule | null,
  loadingCreateSaving: false,
  loadingFinlization: false,
  resultChangeAliasName: RESULT_TYPE.INIT as number,
  ...unanswered('savingResult', 'errorSavingResult', 'resultCompleteSaving', 'errorCompleteSaving'),
  ...unanswered('dataFinalization', 'resultFinalization'),
  ...unanswered('resultVerifyOtpFinlization', 'resultVerifyOtpFinlizationError'),
  ...unanswered('resultCheckHoliday', 'errorCheckHoliday', 'resultCreateCAtoFD', 'errorCreateCAtoFD'),
  ...unanswered('resultCompleteCAtoFD', 'errorCompleteCAtoFD'),
};
export type SaveState = typeof initial;

/** The customer's savings, those of a counter apart. The accounts tab loads the same list. */
const bothLists = (_: SaveState, action: AnyAction) => {
  const savings = listOf<SavingAccount>(action);
  return {
    savingOnlineAccounts: savings.filter(({ category }) => category !== AT_COUNTER),
    savingLocalizeAccounts: savings.filter(({ category }) => category === AT_COUNTER),
    loadingCreateSaving: false,
  };
};

const RATE = ['rate', 'spread', 'spreadDefinition', 'rateOf', 'loadingRate'] as const;

export const save = slice(
  'save',
  initial,
  {
    getAcount: {
      type: 'GET_ACCOUNT',
      request: 'accountList',
      keeps: (_, action) => ({ account: listOf<PaymentAccount>(action) }),
      gives: answer<PaymentAccount[]>(),
    },
    getListSaveAcount: {
      type: 'GET_LIST_SAVE_ACCOUNT',
      request: 'fdAccountList',
      busy: 'loadingCreateSaving',
      keeps: bothLists,
      fails: 'errorSavingResult',
    },
    loadRate: {
      type: 'GET_SAVING_RATE',
      request: 'loadProductRate',
      clears: ['rate', 'spread', 'spreadDefinition'],
      latest: 'rateOf',
      takes: () => ({ loadingRate: true }),
      keeps(_, { payload }) {
        const { rate, spread, spreadDefinition } = (payload || {}) as SavingRate;
        return { loadingRate: false, rate, spread, spreadDefinition };
      },
      fails: (_, { payload }) => ({ loadingRate: false, errorSavingResult: payload }),
    },
    /** Without an amount or a term there is no rate, and an answer on its way belongs to neither. */
    dropRate: { type: 'DROP_RATE', clears: RATE },
    getProductType: {
      type: 'GET_PRODUCT_TYPE',
      request: 'savingLoadProductType',
      keeps: (_, { payload }) => ({ terms: (payload as { data?: SavingTerm[] } | null)?.data ?? [] }),
    },
    getCategory: {
      type: 'GET_CATEGORY',
      request: 'savingGetListCategory',
      keeps: (_, action) => ({ categories: listOf<SavingCategory>(action) }),
    },
    createSavingOnline: {
      type: 'CREATE_SAVING',
      request: 'savingCreateSavingOnline',
      busy: 'loadingCreateSaving',
      keeps: 'savingResult',
      fails: 'errorSavingResult',
      gives: answer<SavingOpenPrepare>(),
      needs: 'tokenTransaction',
    },
    completeSavingOnline: {
      type: 'COMPLETE_SAVING_ONLINE',
      request: 'savingCompleteSavingOnline',
      busy: 'loadingCreateSaving',
      keeps: 'resultCompleteSaving',
      fails: 'errorCompleteSaving',
      gives: answer<SavingOpenResult>(),
    },
    createFinalization: {
      type: 'CREATE_FINALIZATION',
      request: 'createSettlementOnline',
      busy: 'loadingFinlization',
      takes: (_, { meta }) => ({ dataFinalization: meta?.body ?? null }),
      keeps: 'resultFinalization',
      fails: 'errorSavingResult',
      gives: answer<Settlement>(),
      needs: 'tokenTransaction',
    },
    verifyOtpFinalization: {
      type: 'VERIFY_OTP_FINALIZATION',
      request: 'completeSettlementOnline',
      clears: ['resultVerifyOtpFinlization', 'resultVerifyOtpFinlizationError'],
      keeps: 'resultVerifyOtpFinlization',
      fails: 'resultVerifyOtpFinlizationError',
    },
    changeAliasName: {
      type: 'SAVE_CHANGE_ALIAS_NAME',
      request: 'changeAliasAccount',
      // The field for the new name says itself how it went.
      flags: { hideError: true },
      clears: ['resultChangeAliasName'],
      keeps: () => ({ resultChangeAliasName: RESULT_TYPE.SUCCESS }),
      fails: () => ({ resultChangeAliasName: RESULT_TYPE.FAIL }),
    },
    // Their outcome is kept with that of every other receipt, by the transfers.
    savingSendEmail: { type: 'SAVING_SEND_EMAIL', request: 'transferSendMailSavingMB' },
    sendEmailSavingOnline: { type: 'SAVING_SEND_EMAIL_ONLINE', request: 'sendEmailSavingOnline' },
    savingCreateCAtoFD: {
      type: 'SAVING_CREATE_CA_FD',
      request: 'savingCreateCAtoFD',
      keeps: 'resultCreateCAtoFD',
      fails: 'errorCreateCAtoFD',
      gives: answer<DepositPrepare>(),
      needs: 'tokenTransaction',
    },
    /** By schedule; `savingCompleteCAtoFDNow` pays at once. */
    savingCompleteCAtoFD: {
      type: 'SAVING_COMPLETE_CA_FD',
      request: 'savingCompleteCAtoFDSchedule',
      keeps: () => ({ resultCompleteCAtoFD: true }),
      fails: () => ({ errorCompleteCAtoFD: true }),
    },
    savingCompleteCAtoFDNow: { type: 'SAVING_COMPLETE_CA_FD', request: 'savingCompleteCAtoFD' },
    checkHoliday: {
      type: 'CHECK_HOLIDAY',
      request: 'checkHoliday',
      clears: ['resultCheckHoliday', 'errorCheckHoliday'],
      keeps: () => ({ resultCheckHoliday: true }),
      fails: () => ({ errorCheckHoliday: true }),
    },
    dispatchSchedule: { type: 'DISPATCH_SCHEDULE', takes: 'schedule' },
    reset: {
      type: 'RESET_STORE',
      clears: [
        ...RATE,
        ...(['resultChangeAliasName', 'errorSavingResult', 'resultFinalization'] as const),
        ...(['errorCompleteSaving', 'resultCheckHoliday', 'errorCheckHoliday', 'resultCreateCAtoFD'] as const),
        ...(['errorCreateCAtoFD', 'resultCompleteCAtoFD', 'errorCompleteCAtoFD'] as const),
      ],
    },
  },
  { 'account/GET_LIST_SAVE_ACCOUNT_COMPLETED': bothLists },
);

const { operations } = save;

export type NewSaving = {
  category: string;
  productType: string;
  fromAcc: string;
  amount: string;
  /** Where the interest goes. */
  ddAccount: string;
  /** "Y" pays the interest out, "N" adds it to the saving. */
  renewMatter?: 'Y' | 'N';
  startedTime: string;
  expiredTime: string;
};

export type SettlementOrder = {
  fdAcc: string;
  category: string;
  bnfAcc: string;
  isFullSettle: boolean;
  beneficiaryAmount: string;
};

export const saveOperations = {
  ...operations,
  getAcount: () => operations.getAcount({ acctType: "'CA'", currencyCode: 'VND' }),
  loadRate: (productType: string, amount: string, fromAcc: string) =>
    operations.loadRate({ productType, amount, fromAcc }),
  createSavingOnline: (saving: NewSaving) =>
    operations.createSavingOnline({ renewMatter: 'Y', isSavingOffer: false, freqCode: 'D', ...saving }),
  createFinalization: (order: SettlementOrder) => operations.createFinalization(order),
  verifyOtpFinalization: (sessionId?: string, otpInput?: string, tokenTransaction?: string) =>
    operations.verifyOtpFinalization({ tokenTransaction, sessionId, otpInput }),
  changeAliasName: (accNo: string, alias: string) => operations.changeAliasName({ accNo, alias }),
};
