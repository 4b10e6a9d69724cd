import type { Routes } from '#/core/routes';
import type { Prepared } from '#/features/accounts/state/records';
import type { CreditItem } from '#/features/cards/card';
import type {
  CardForm,
  CardOrder,
  CardProduct,
  Contract,
  CreditCardInitResult,
  IdentityCheck,
  LinkedAccount,
  NewCard,
} from './records';

/** The debit cards for an account, and the form of one of them. */
type DebitProducts = { account: LinkedAccount; fromOpenAccount?: boolean };
type DebitForm = DebitProducts & {
  itemCard: CardProduct;
  /** Who recommended the card, where the bank knows it. */
  refer?: string;
};
/** Every order goes the same way once its form is filled in. */
type Proving = { order: CardOrder; prepared: Prepared & Contract; isEkyc: boolean };
type Opened = { order: CardOrder; completeCard: NewCard };
/** The colours of a card; the form hears which one the customer has settled on. */
type Colours = {
  itemCard: CardProduct;
  form: CardForm;
  listColor: readonly string[];
  chosen?: string;
  onChoose: (colour?: string) => void;
};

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
  CreateCardCredit: { itemCard: CardProduct; offer: CreditCardInitResult };
  ChooseColorCard: Colours;
  OpenCardBranch: undefined;
  ConfirmCardCredit: CardOrder;
  VerifyCardCredit: Proving;
  SuccessCardCredit: Opened;

  OpenCardProducts: undefined;
  OpenCardInput: { itemCard: CardProduct; offer: CreditCardInitResult };
  OpenCardCondition: CardOrder;
  OpenCardVerify: Proving;
  OpenCardSuccess: Opened;

  /** What the card that was granted in advance needs and the customer lacks. */
  CheckSoftTokenAndNFC: { hasNfc: boolean; hasSoftToken: boolean };
  NoteScreen: undefined;
  OpenCardForPreApprove: undefined;
  ConfirmCustomerInfoPreApprove: { itemCard: CardProduct };
  InitCardInfoForm: { itemCard: CardProduct; offer: CreditCardInitResult };
  ChooseColorCardPreApprove: Colours;
  ManagementBranchAndAddressPreApprove: undefined;
  PreApproveContactPersonForm: CardOrder;
  ConfirmCardInfo: CardOrder;
  PreviewContractApprove: Proving;
  PreViewTermPreApprove: { linkTerm: string };
  CreateCardSuccessFully: Opened;

  CardListScreen: undefined;
  OcrReissueCardScreen: { itemCard: CreditItem };
  ConfirmCustomerInfo: { itemCard: CreditItem; verifyCustomer?: IdentityCheck[] | null };
  /** Only after the customer's identity has been checked. */
  UpdateCardInfo: { itemCard: CreditItem };
  ChooseColorCardScreen: Colours;
  ManagementBranchAndAddress: undefined;
  ConfirmCardCreditSceen: CardOrder;
  VerifyOpenCard: Proving;
  SuccessCardCreditReissue: Opened;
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
  CreateCardSuccess: { load: () => import('./screens/CashCardOpened') },
  ListCardCredit: { load: () => import('./screens/ListCardCredit') },
  CreateCardCredit: { load: () => import('./screens/CreditForm') },
  ChooseColorCard: { load: () => import('./screens/ChooseColorCard') },
  OpenCardBranch: { load: () => import('./screens/ManagementBranchAndAddress') },
  ConfirmCardCredit: { load: () => import('./screens/ConfirmCard') },
  VerifyCardCredit: { load: () => import('./screens/VerifyCard') },
  SuccessCardCredit: { load: () => import('./screens/CardOpened') },
  OpenCardProducts: { load: () => import('./screens/OpenCardProducts') },
  OpenCardInput: { load: () => import('./screens/CreditForm') },
  OpenCardCondition: { load: () => import('./screens/ConfirmCard') },
  OpenCardVerify: { load: () => import('./screens/VerifyCard') },
  OpenCardSuccess: { load: () => import('./screens/OpenCardSuccess') },

  CheckSoftTokenAndNFC: { load: () => import('./screens/CheckSoftTokenAndNFC') },
  NoteScreen: { load: () => import('./screens/NoteScreen') },
  OpenCardForPreApprove: { load: () => import('./screens/OpenCardForPreApprove') },
  ConfirmCustomerInfoPreApprove: { load: () => import('./screens/ConfirmCustomerInfoPreApprove') },
  InitCardInfoForm: { load: () => import('./screens/CreditForm') },
  ChooseColorCardPreApprove: { load: () => import('./screens/ChooseColorCard') },
  ManagementBranchAndAddressPreApprove: { load: () => import('./screens/ManagementBranchAndAddress') },
  PreApproveContactPersonForm: { load: () => import('./screens/PreApproveContactPersonForm') },
  ConfirmCardInfo: { load: () => import('./screens/ConfirmCard') },
  PreviewContractApprove: { load: () => import('./screens/PreviewContractApprove') },
  PreViewTermPreApprove: { load: () => import('./screens/PreViewTermPreApprove') },
  CreateCardSuccessFully: { load: () => import('./screens/CardOpened') },

  CardListScreen: { load: () => import('./screens/CardListScreen') },
  OcrReissueCardScreen: { load: () => import('./screens/OcrReissueCardScreen') },
  ConfirmCustomerInfo: { load: () => import('./screens/ConfirmCustomerInfo') },
  UpdateCardInfo: { load: () => import('./screens/UpdateCardInfo') },
  ChooseColorCardScreen: { load: () => import('./screens/ChooseColorCard') },
  ManagementBranchAndAddress: { load: () => import('./screens/ManagementBranchAndAddress') },
  ConfirmCardCreditSceen: { load: () => import('./screens/ConfirmCard') },
  VerifyOpenCard: { load: () => import('./screens/VerifyCard') },
  SuccessCardCreditReissue: { load: () => import('./screens/CardOpened') },
};
