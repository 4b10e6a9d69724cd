import type { Body, Failure } from '#/core/api/types';
import { listOf } from '#/core/slice';
import { EDGE, EDGE_GET, type Kept, type Rows } from './kit';
import type { CardItem, Prepared } from './records';

export type CardsState = {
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
  transactionAccountActiveCard?: Kept<Prepared>;
  loading: boolean;
  loadingCard: boolean;
};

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

/** The customer's cards: what they are, and what is changed on them. */
export const cards = {
  initial: {
    cardList: [],
    loadingListCard: false,
    loadingGooglePay: false,
    isLoginSdk: false,
    loading: false,
    loadingCard: false,
  } as CardsState,
  rows: {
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
    makeTransactionAccountActiveCard: {
      type: 'MAKE_TRANSACTION_ACCOUNT_ACTIVE_CARD',
      request: 'makerTransaction',
      keeps: 'transactionAccountActiveCard',
    },
    sendOTPActiveCard: { type: 'SEND_OTP_ACTIVE_CARD', request: 'sendOTP' },
    sendOtp: { type: 'SEND_OTP', request: 'sendOTP' },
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
  } as const satisfies Rows<CardsState>,
};
