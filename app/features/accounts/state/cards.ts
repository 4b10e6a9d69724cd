import { answer, listOf, unanswered } from '#/core/slice';
import { EDGE, EDGE_GET, type Rows } from './kit';
import type { CardItem, Prepared, WalletCards } from './records';

const initial = {
  cardList: [] as CardItem[],
  loadingListCard: false,
  loadingGooglePay: false,
  /** The card-tokenisation kit is signed in. */
  isLoginSdk: false,
  loading: false,
  loadingCard: false,
  // Number and code of a card are nowhere but on the page that shows them.
  ...unanswered('verifyCard', 'verifyCardError', 'viewInfoCardError', 'cardChangeComplete', 'cardChangeError'),
  ...unanswered('updateAccount', 'updateAccountError', 'changeCard', 'changeCardError'),
  ...unanswered('cardListFull', 'listCardGgPay', 'listCardAddGgPay'),
  ...unanswered('transAccountComplete', 'transactionAccountActiveCard'),
};
export type CardsState = typeof initial;

const CARD_RESULTS = [
  ...(['verifyCard', 'verifyCardError', 'viewInfoCardError', 'cardChangeComplete', 'cardChangeError'] as const),
  ...(['updateAccount', 'updateAccountError', 'changeCard', 'changeCardError'] as const),
];

/** The customer's cards: what they are, and what is changed on them. */
export const cards = {
  initial,
  rows: {
    getListCardNew: {
      type: 'LIST_CARD_NEW',
      request: 'listCardNew',
      flags: EDGE_GET,
      busy: 'loadingListCard',
      keeps: (_, action) => ({ cardList: listOf<CardItem>(action) }),
      gives: answer<CardItem[]>(),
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
      gives: answer<Prepared>(),
    },
    verifyViewCardResetData: { type: 'VERIFY_CARD_RESET', clears: ['verifyCard', 'verifyCardError'] },
    viewInfoCard: {
      type: 'VIEW_CARD',
      request: 'viewInfoCard',
      flags: EDGE,
      busy: 'loading',
      fails: 'viewInfoCardError',
      gives: answer<{ cardNumber?: string; cvv?: string }>(),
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
    /** Says what has to be proved, or only names the transaction for which `sendOtp` then asks for a code. */
    makeTransactionAccount: {
      type: 'MAKE_TRANSACTION_ACCOUNT',
      request: 'makerTransaction',
      keeps: 'transAccountComplete',
      gives: answer<Prepared & { message?: string }>(),
    },
    sendOtp: { type: 'SEND_OTP', request: 'sendOTP', gives: answer<Prepared>() },
    getListCardGgPay: {
      type: 'LIST_CARD_GG_PAY',
      request: 'getListCardGgPay',
      flags: { ...EDGE_GET, isGetFullResponse: true },
      busy: 'loadingGooglePay',
      keeps: 'listCardGgPay',
      gives: answer<WalletCards>(),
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
