import type { Body, Failure } from '#/core/api/types';
import { answerOf, EDGE, type Kept, type Rows } from './kit';
import type { Prepared } from './records';

export type CardPaymentsState = {
  transAccountComplete?: Kept<Prepared>;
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
  loading: boolean;
};

/** Paying back what a credit card owes. */
export const cardPayments = {
  initial: { loading: false } as CardPaymentsState,
  rows: {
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
    makeTransactionAccount: {
      type: 'MAKE_TRANSACTION_ACCOUNT',
      request: 'makerTransaction',
      keeps: 'transAccountComplete',
    },
  } as const satisfies Rows<CardPaymentsState>,
};
