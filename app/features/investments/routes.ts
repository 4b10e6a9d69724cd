import type { SuccessParams } from '#/components/results/Success';
import type { Routes } from '#/core/routes';
import type { BondCashFollowItem, BondPaymentOrder, HeldOrder } from './bonds/state';
import type { TurnOffPrepare } from './halden/state';
import type { BondCashFlowRow, InvestmentBondAsset } from './investmentBonds/state';

export type ResultTransactionParams = {
  title?: string;
  content?: string;
  primaryButtonTitle?: string;
  primaryButtonAction?: () => void;
  otherButtonTitle?: string;
  otherButtonAction?: () => void;
};

export type InvestmentsRoutes = {
  IntroHalden: { reloadData?: boolean | null } | undefined;
  RegisterHalden: undefined;
  ResultTransaction: ResultTransactionParams;
  /** Tab 1 frees savings; those of `selectedItems` are ticked there. */
  SavingManagement: { tabIndex?: number; selectedItems?: string[] } | undefined;
  AnswerSecretQuestion: TurnOffPrepare;

  VOXATnc: undefined;
  VOXASelectAccount: { termMappingId: string };
  VOXAPartnerScreen: { webUrl: string };

  InvestBond: undefined;
  BondBalance: undefined;
  /** Position in the list of held bonds; `ownCode` says which one it was when the list has changed. */
  InforBondBalance: { index: number; ownCode?: string };
  BondCashFollow: { data: BondCashFollowItem; ccy?: string };
  ListBondPayment: undefined;
  DetailCommandBond: { item: BondPaymentOrder };
  ConfirmBondPayment: { detailBond: BondPaymentOrder };
  VerifyBondPayment: { detailBond: BondPaymentOrder; dataTrans: HeldOrder };
  SuccessBondPayment: SuccessParams & { detailBond: BondPaymentOrder; textButton?: string };

  InvestmentBondListScreen: undefined;
  NoteInvestmentScreen: { onClose?: () => void } | undefined;
  InvestmentDetailScreen: { item: InvestmentBondAsset };
  PayInterestDetailScreen: { item: BondCashFlowRow; symbol?: string; seAccId?: string };
};

export const investmentsRoutes: Routes<InvestmentsRoutes> = {
  IntroHalden: { load: () => import('./halden/screens/IntroHalden') },
  RegisterHalden: { load: () => import('./halden/screens/RegisterHalden') },
  ResultTransaction: { load: () => import('./halden/screens/ResultTransaction') },
  SavingManagement: { load: () => import('./halden/screens/SavingManagement') },
  AnswerSecretQuestion: { load: () => import('./halden/screens/AnswerSecretQuestion') },
  VOXATnc: { load: () => import('./voxa/screens/VOXATnc') },
  VOXASelectAccount: { load: () => import('./voxa/screens/VOXASelectAccount') },
  VOXAPartnerScreen: { load: () => import('./voxa/screens/VOXAPartnerScreen') },
  InvestBond: { load: () => import('./bonds/screens/InvestBond') },
  BondBalance: { load: () => import('./bonds/screens/BondBalance') },
  InforBondBalance: { load: () => import('./bonds/screens/InforBondBalance') },
  BondCashFollow: { load: () => import('./bonds/screens/BondCashFollow') },
  ListBondPayment: { load: () => import('./bonds/screens/ListBondPayment') },
  DetailCommandBond: { load: () => import('./bonds/screens/DetailCommandBond') },
  ConfirmBondPayment: { load: () => import('./bonds/screens/ConfirmBondPayment') },
  VerifyBondPayment: { load: () => import('./bonds/screens/VerifyBondPayment') },
  SuccessBondPayment: { load: () => import('./bonds/screens/SuccessBondPayment') },
  InvestmentBondListScreen: { load: () => import('./investmentBonds/screens/InvestmentBondListScreen') },
  NoteInvestmentScreen: { load: () => import('./investmentBonds/screens/NoteInvestmentScreen') },
  InvestmentDetailScreen: { load: () => import('./investmentBonds/screens/InvestmentDetailScreen') },
  PayInterestDetailScreen: { load: () => import('./investmentBonds/screens/PayInterestDetailScreen') },
};
