import type { ScreenName } from '#/analytics/screenViews';
import type { SuccessParams } from '#/components/results/Success';
import type { Routes } from '#/core/routes';
import type { Again } from '#/flows/verification/useNewCode';
import type {
  DepositPrepare,
  DepositSchedule,
  PaymentAccount,
  SavingAccount,
  SavingOpenPrepare,
  SavingOpenResult,
  SavingTerm,
  Settlement,
} from './state/records';

/** False while nobody knows whether the money has moved. */
type Result = SuccessParams;
/** Where the customer came from, for analytics. */
type Visited = { previousScreenName?: ScreenName };

export type SavingProduct = {
  title: string;
  /** How the product is described to the customer. */
  typeSave: string;
  catCode: string;
};

type SavingAcountScreenParams = {
  /** Position in the list that `page` names: "StoreSaveScreen" for savings of a counter, any other for those opened online. */
  element: number;
  page?: string;
  receiptNoInString?: string;
};

export type VerifyFinalizationParams = {
  saving: SavingAccount;
  settlement: Settlement;
  again: Again<Settlement>;
  benificiaryAccount: string;
  settelementAmount: string;
};

export type SavingsRoutes = {
  SaveScreen: (Visited & { reloadData?: boolean | null }) | undefined;
  LiveSavingListScreen: { title?: string; price?: number } | undefined;
  StoreSavingListScreen: { title?: string; price?: number } | undefined;
  OpenSaveScreen: Visited | undefined;
  SubOpenSaveScreen: SavingProduct & Visited & { index?: number };
  OpenSaveConfirm: SavingProduct & {
    prepared: SavingOpenPrepare;
    account: PaymentAccount;
    term: SavingTerm;
    payment: string;
    rate: string;
    saleCode: string;
    eventCode: string;
    /** What analytics learned of the form. */
    eventCustomerInfo: object;
  };
  SuccessSave: SavingOpenResult & Result & { catCode: string; prepared: SavingOpenPrepare; content?: string };
  SavingAcountScreen: SavingAcountScreenParams;
  VerifyFinalization: VerifyFinalizationParams;
  DepositSaving: { currentAccount: SavingAccount };
  /** The days that were chosen before. */
  ScheduleSaving: { schedule: DepositSchedule | null } | undefined;
  ConfirmScreen: { prepared: DepositPrepare; isNow: boolean };
  SuccessSaveDeposit: Result & { resultCreateCAtoFD: DepositPrepare };
};

export const savingsRoutes: Routes<SavingsRoutes> = {
  SaveScreen: { load: () => import('./screens/SaveScreen') },
  LiveSavingListScreen: { load: () => import('./screens/LiveSavingListScreen') },
  StoreSavingListScreen: { load: () => import('./screens/StoreSavingListScreen') },
  OpenSaveScreen: { load: () => import('./screens/OpenSaveScreen') },
  SubOpenSaveScreen: { load: () => import('./screens/SubOpenSaveScreen') },
  OpenSaveConfirm: { load: () => import('./screens/OpenSaveConfirm') },
  SuccessSave: { load: () => import('./screens/SuccessSave') },
  SavingAcountScreen: { load: () => import('./screens/SavingAcountScreen') },
  VerifyFinalization: { load: () => import('./screens/VerifyFinalization') },
  DepositSaving: { load: () => import('./screens/DepositSaving') },
  ScheduleSaving: { load: () => import('./screens/ScheduleSaving') },
  ConfirmScreen: { load: () => import('./screens/ConfirmScreen') },
  SuccessSaveDeposit: { load: () => import('./screens/SuccessSaveDeposit') },
};
