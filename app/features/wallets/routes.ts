import type { Routes } from '#/core/routes';
import type { Prepared } from '#/features/accounts/state/records';
import type { WalletCard } from './applePay';

/** Where the customer goes on once a card is awake. */
export type Woken =
  | { isGooglePay?: undefined; onChangeCardStatusSuccess: () => void }
  | { isGooglePay: true /** From the card's own page. */; isDetail?: boolean };

/** The bank's own word on what has to be proved, and for which card. */
type Proving = { creditItem: WalletCard; verifyCard: Prepared };

export type WalletsRoutes = {
  /** With a card the way leads to that one. */
  IntroduceApplePay: { card?: WalletCard; previousScreenName?: string } | undefined;
  ValidCardListForApplePay: undefined;
  ApplePayCardDetails: {
    card: WalletCard;
    /** The list takes this screen's place on the way back. */
    from?: 'ValidCardListForApplePay';
    /** The customer has confirmed it: the card is added without a further press. */
    isAllowedToAdd?: boolean;
  };
  PaymentGuideline: { card: WalletCard };
  AddCardSuccess: { card: WalletCard };
  RequestNewCardSuccess: undefined;
  VerifyActiveCard: Proving & Woken;
  VerifyAddCard: Proving;

  /** With `cardDetail` the way leads to that one card. */
  IntroGooglePay: { cardDetail?: boolean; creditItem?: WalletCard; previousScreenName?: string } | undefined;
  ListCardAddWallet: undefined;
  DetailAddCard: { creditItem: WalletCard };
  AddCardGooglePaySuccess: { card: WalletCard };
  AlertOpenCreditCard: undefined;
  RequestNewCardGooglePaySuccess: undefined;
};

export const walletsRoutes: Routes<WalletsRoutes> = {
  IntroduceApplePay: { load: () => import('./screens/IntroduceApplePay') },
  ValidCardListForApplePay: { load: () => import('./screens/ValidCardListForApplePay') },
  ApplePayCardDetails: { load: () => import('./screens/ApplePayCardDetails') },
  PaymentGuideline: { load: () => import('./screens/PaymentGuideline') },
  AddCardSuccess: { load: () => import('./screens/AddCardSuccess') },
  RequestNewCardSuccess: { load: () => import('./screens/RequestNewCardSuccess') },
  VerifyActiveCard: { load: () => import('./screens/VerifyActiveCard') },
  VerifyAddCard: { load: () => import('./screens/VerifyAddCard') },
  IntroGooglePay: { load: () => import('./screens/IntroGooglePay') },
  ListCardAddWallet: { load: () => import('./screens/ListCardAddWallet') },
  DetailAddCard: { load: () => import('./screens/DetailAddCard') },
  AddCardGooglePaySuccess: { load: () => import('./screens/AddCardGooglePaySuccess') },
  AlertOpenCreditCard: { load: () => import('./screens/AlertOpenCreditCard') },
  RequestNewCardGooglePaySuccess: { load: () => import('./screens/RequestNewCardGooglePaySuccess') },
};
