import { answer, listOf } from '#/core/slice';
import { EDGE, EDGE_GET, type Rows } from './kit';
import type { CardItem, Prepared, WalletCards } from './records';

export type CardsState = {
  cardList: CardItem[];
  /** The card-tokenisation kit is signed in. */
  isLoginSdk: boolean;
};

/** The customer's cards: what they are, and what is changed on them. */
export const cards = {
  initial: { cardList: [], isLoginSdk: false } as CardsState,
  rows: {
    getListCardNew: {
      type: 'LIST_CARD_NEW',
      request: 'listCardNew',
      flags: EDGE_GET,
      keeps: (_, action) => ({ cardList: listOf<CardItem>(action) }),
    },
    verifyViewCard: { type: 'VERIFY_CARD', request: 'verifyCard', flags: EDGE_GET, gives: answer<Prepared>() },
    viewInfoCard: {
      type: 'VIEW_CARD',
      request: 'viewInfoCard',
      flags: EDGE,
      gives: answer<{ cardNumber?: string; cvv?: string }>(),
    },
    viewInfoAccount: { type: 'VIEW_INFO_ACCOUNT', request: 'updateAccount', flags: EDGE },
    changeCardRbs: { type: 'CHANGE_CARD', request: 'changeCard', flags: EDGE },
    cardChangeStatus: { type: 'CARD_CHANGE_STATUS', request: 'cardChangeStatus', flags: EDGE },
    activeCardApplePayFlow: { type: 'CARD_CHANGE_STATUS', request: 'activeCard', flags: EDGE },
    /** Names the transaction for which `sendOtp` then asks for a code. */
    makeTransactionAccount: {
      type: 'MAKE_TRANSACTION_ACCOUNT',
      request: 'makerTransaction',
      gives: answer<{ message?: string }>(),
    },
    sendOtp: { type: 'SEND_OTP', request: 'sendOTP', gives: answer<Prepared>() },
    getListCardGgPay: {
      type: 'LIST_CARD_GG_PAY',
      request: 'getListCardGgPay',
      flags: { ...EDGE_GET, isGetFullResponse: true },
      gives: answer<WalletCards>(),
    },
    getListCardAddGgPay: { type: 'LIST_CARD_ADD_GG_PAY', request: 'getListApplePayCard', flags: EDGE_GET },
    setIsLoginSdk: { type: 'SET_IS_LOGIN_SDK', takes: () => ({ isLoginSdk: true }) },
    resetLoginSdk: { type: 'RESET_IS_LOGIN_SDK', clears: ['isLoginSdk'] },
  } as const satisfies Rows<CardsState>,
};
