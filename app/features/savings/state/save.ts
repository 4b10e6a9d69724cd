import type { AnyAction, ApiAction } from '#/core/api/types';
import { answer, listOf, slice } from '#/core/slice';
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

/** Opened at a counter. */
export const AT_COUNTER = 'TQ';

export type SaveState = {
  terms: SavingTerm[];
  /** The accounts in dong that can pay for a saving. */
  account: PaymentAccount[];
  categories: SavingCategory[];
  rate?: number;
  spread?: number;
  spreadDefinition?: string;
  /** What the rate was asked for. */
  rateOf: unknown;
  loadingRate: boolean;
  savingOnlineAccounts: SavingAccount[];
  savingLocalizeAccounts: SavingAccount[];
  schedule: DepositSchedule | null;
};

const initial: SaveState = {
  terms: [],
  account: [],
  categories: [],
  rate: 0,
  spread: 0,
  spreadDefinition: '',
  rateOf: null,
  loadingRate: false,
  savingOnlineAccounts: [],
  savingLocalizeAccounts: [],
  schedule: null,
};

/** The customer's savings, those of a counter apart. The accounts tab loads the same list. */
const bothLists = (_: SaveState, action: AnyAction) => {
  const savings = listOf<SavingAccount>(action);
  return {
    savingOnlineAccounts: savings.filter(({ category }) => category !== AT_COUNTER),
    savingLocalizeAccounts: savings.filter(({ category }) => category === AT_COUNTER),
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
    },
    getListSaveAcount: {
      type: 'GET_LIST_SAVE_ACCOUNT',
      request: 'fdAccountList',
      keeps: bothLists,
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
      fails: () => ({ loadingRate: false }),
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
      gives: answer<SavingOpenPrepare>(),
    },
    completeSavingOnline: {
      type: 'COMPLETE_SAVING_ONLINE',
      request: 'savingCompleteSavingOnline',
      gives: answer<SavingOpenResult>(),
    },
    createFinalization: { type: 'CREATE_FINALIZATION', request: 'createSettlementOnline', gives: answer<Settlement>() },
    verifyOtpFinalization: { type: 'VERIFY_OTP_FINALIZATION', request: 'completeSettlementOnline' },
    changeAliasName: {
      type: 'SAVE_CHANGE_ALIAS_NAME',
      request: 'changeAliasAccount',
      // The field for the new name says itself how it went.
      flags: { hideError: true },
    },
    // Their outcome is kept with that of every other receipt, by the transfers.
    savingSendEmail: { type: 'SAVING_SEND_EMAIL', request: 'transferSendMailSavingMB' },
    sendEmailSavingOnline: { type: 'SAVING_SEND_EMAIL_ONLINE', request: 'sendEmailSavingOnline' },
    savingCreateCAtoFD: { type: 'SAVING_CREATE_CA_FD', request: 'savingCreateCAtoFD', gives: answer<DepositPrepare>() },
    /** By schedule; `savingCompleteCAtoFDNow` pays at once. */
    savingCompleteCAtoFD: { type: 'SAVING_COMPLETE_CA_FD', request: 'savingCompleteCAtoFDSchedule' },
    savingCompleteCAtoFDNow: { type: 'SAVING_COMPLETE_CA_FD', request: 'savingCompleteCAtoFD' },
    dispatchSchedule: { type: 'DISPATCH_SCHEDULE', takes: 'schedule' },
    reset: { type: 'RESET_STORE', clears: RATE },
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
  getAcount: () => operations.getAcount({ acctType: "'CA'", currencyCode: 'VND' }) as ApiAction<PaymentAccount[]>,
  loadRate: (productType: string, amount: string, fromAcc: string) =>
    operations.loadRate({ productType, amount, fromAcc }),
  createSavingOnline: (saving: NewSaving) =>
    operations.createSavingOnline({ renewMatter: 'Y', isSavingOffer: false, freqCode: 'D', ...saving }),
  createFinalization: (order: SettlementOrder) => operations.createFinalization(order),
  verifyOtpFinalization: (sessionId?: string, otpInput?: string, tokenTransaction?: string) =>
    operations.verifyOtpFinalization({ tokenTransaction, sessionId, otpInput }),
  changeAliasName: (accNo: string, alias: string) => operations.changeAliasName({ accNo, alias }),
};
