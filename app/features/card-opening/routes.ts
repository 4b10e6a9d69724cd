import type { Routes } from '#/core/routes';
import type { Prepared } from '#/features/accounts/state/records';
import type { CreditItem } from '#/features/cards/card';
import type { CardOrder, CardProduct, CreditOffer, LinkedAccount, NewCard } from './records';
import type { ReissueOrder } from './reissue';

/** The debit cards for an account, and the form of one of them. */
type DebitProducts = { account: LinkedAccount; fromOpenAccount?: boolean };
type DebitForm = DebitProducts & {
  itemCard: CardProduct;
  /** Who recommended the card, where the bank knows it. */
  refer?: string;
};
/** Every order goes the same way once its form is filled in. */
type Proving = { order: CardOrder; prepared: Prepared; isEkyc: boolean };
type Opened = { order: CardOrder; completeCard: NewCard };

export type CardOpeningRoutes = {
  /** Everything that can be opened without a branch. */
  OpenOnlineCardScreen: undefined;

  CardListDebit: DebitProducts;
  InitCardInfoDebit: DebitForm;
  ConfirmDebitCard: CardOrder;
  VerifyOpenedDebit: Proving;
  SuccessCardOpenDebit: Opened;

  DetailCardDebit: DebitProducts;
  CreateDebitOnline: DebitForm;
  ConfirmDebitOnline: CardOrder;
  VerifyDebitOnline: Proving;
  SuccessCardDebitOnline: Opened;

  /** With the code of the ATM that the customer stands before. */
  CreateCardScreen: { qrCode: string };
  CardConfirmScreen: CardOrder;
  CreateCardSuccess: Opened;

  ListCardCredit: undefined;
  CreateCardCredit: { itemCard: CardProduct; offer: CreditOffer };
  OpenCardBranch: { isStaff: boolean };
  ConfirmCardCredit: CardOrder;
  VerifyCardCredit: Proving;
  SuccessCardCredit: Opened;

  OpenCardProducts: undefined;
  OpenCardInput: { itemCard: CardProduct; offer: CreditOffer };
  OpenCardCondition: CardOrder;
  OpenCardVerify: Proving;
  OpenCardSuccess: Opened;

  CardListScreen: undefined;
  /** Only after the customer's identity has been checked. */
  UpdateCardInfo: { itemCard: CreditItem };
  ManagementBranchAndAddress: undefined;
  ConfirmCardCreditSceen: ReissueOrder;
  VerifyOpenCard: ReissueOrder & { prepared: Prepared };
  SuccessCardCreditReissue: {
    order: ReissueOrder;
    completeCard?: { cardId?: string; isActivated?: boolean } | null;
  };
};

export const cardOpeningRoutes: Routes<CardOpeningRoutes> = {
  OpenOnlineCardScreen: { load: () => import('./screens/OpenOnlineCardScreen') },
  CardListDebit: { load: () => import('./screens/DebitProducts') },
  InitCardInfoDebit: { load: () => import('./screens/DebitForm') },
  ConfirmDebitCard: { load: () => import('./screens/ConfirmCard') },
  VerifyOpenedDebit: { load: () => import('./screens/VerifyCard') },
  SuccessCardOpenDebit: { load: () => import('./screens/CardOpened') },
  DetailCardDebit: { load: () => import('./screens/DebitProducts') },
  CreateDebitOnline: { load: () => import('./screens/DebitForm') },
  ConfirmDebitOnline: { load: () => import('./screens/ConfirmCard') },
  VerifyDebitOnline: { load: () => import('./screens/VerifyCard') },
  SuccessCardDebitOnline: { load: () => import('./screens/CardOpened') },
  CreateCardScreen: { load: () => import('./screens/CreateCardScreen') },
  CardConfirmScreen: { load: () => import('./screens/ConfirmCard') },
  CreateCardSuccess: { load: () => import('./screens/CardOpened') },
  ListCardCredit: { load: () => import('./screens/ListCardCredit') },
  CreateCardCredit: { load: () => import('./screens/CreditForm') },
  OpenCardBranch: { load: () => import('./screens/ManagementBranchAndAddress') },
  ConfirmCardCredit: { load: () => import('./screens/ConfirmCard') },
  VerifyCardCredit: { load: () => import('./screens/VerifyCard') },
  SuccessCardCredit: { load: () => import('./screens/CardOpened') },
  OpenCardProducts: { load: () => import('./screens/OpenCardProducts') },
  OpenCardInput: { load: () => import('./screens/CreditForm') },
  OpenCardCondition: { load: () => import('./screens/ConfirmCard') },
  OpenCardVerify: { load: () => import('./screens/VerifyCard') },
  OpenCardSuccess: { load: () => import('./screens/CardOpened') },

  CardListScreen: { load: () => import('./screens/CardListScreen') },
  UpdateCardInfo: { load: () => import('./screens/UpdateCardInfo') },
  ManagementBranchAndAddress: { load: () => import('./screens/ManagementBranchAndAddress') },
  ConfirmCardCreditSceen: { load: () => import('./screens/ConfirmCardCreditSceen') },
  VerifyOpenCard: { load: () => import('./screens/VerifyOpenCard') },
  SuccessCardCreditReissue: { load: () => import('./screens/SuccessCardCreditReissue') },
};
