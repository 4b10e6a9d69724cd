import type { ReactNode } from 'react';
import type { Routes } from '#/core/routes';
import type { CODState, TransactionKind } from './codes';
import type {
  CDDealDetail,
  CDPrepaymentResult,
  CertificateAccount,
  Deal,
  Prepared,
  PurchasePreview,
  TermOffer,
} from './records';
import type { FoundStaff } from './useStaff';

type Extension = { data: CDDealDetail; termSelected: TermOffer; confirmTime?: string };
type Resale = { data: CDPrepaymentResult & { seacctId: string; preProfit?: number }; confirmTime?: string };

/** What was carried out, and its figures. */
export type OrderResult =
  | {
      type: 'COD_CREATE';
      data: PurchasePreview;
      interestRate: string;
      confirmTime?: string;
      canEarlySell: boolean;
    }
  | { type: 'COD_EXTEND'; data: Extension; canEarlySell: boolean }
  | { type: 'COD_SELL_EARLY'; data: Resale }
  | {
      type: 'COD_OTHER' /** Leads back to where the customer began, not to the deals that wait. */;
      backToFirst?: boolean;
    };

export type FailedOrder = {
  type?: CODState;
  title?: string;
  message?: string;
  button_title?: string;
  subView?: () => ReactNode;
  seacctId?: string;
  backToFirst?: boolean;
};

export type CDViewItemParams = {
  data: PurchasePreview;
  accountSelected: CertificateAccount;
  termSelected: TermOffer;
  interestRate: string;
  /** Who sold it, as far as the bank knows the code. */
  staff: FoundStaff;
  staffCode: string;
};

export type CDExtendViewItemParams = {
  data: CDDealDetail & Prepared;
  termSelected: TermOffer;
  staff: FoundStaff;
  staffCode: string;
};

export type CDEarlyTransferParams = { data: CDDealDetail };

export type CDConfirmEarlyParams = {
  data: CDPrepaymentResult;
  accountSelected: CertificateAccount;
  detail: CDDealDetail;
};

export type CdDetailScreenParams = { data: CDDealDetail };

export type CertificatesRoutes = {
  CDMenuScreen: object | undefined;
  CDIntroScreen: undefined;
  CDRegisterBuyScreen: { termList: readonly TermOffer[] };
  CDViewItem: CDViewItemParams;
  CDDealScreen: { id: string };
  CDExtend: { data: CDDealDetail; extendList: readonly TermOffer[] };
  CDExtendViewItem: CDExtendViewItemParams;
  CDEarlyTransfer: CDEarlyTransferParams;
  CDConfirmEarly: CDConfirmEarlyParams;
  CDManagementScreen: object | undefined;
  CDDealViewScreen: { data: Deal; type: TransactionKind };
  CdDetailScreen: CdDetailScreenParams;
  CDViewContract: {
    contract: string;
    title: 'certificatesOfDeposit.deal.viewConTractBuyTitle' | 'certificatesOfDeposit.deal.viewConTractSellTitle';
  };
  CDCashFlowHistory: { data: Pick<CDDealDetail, 'cashFollow'> };
  ResultRequest: OrderResult;
  FailedCODScreen: FailedOrder;
};

export const certificatesRoutes: Routes<CertificatesRoutes> = {
  CDMenuScreen: { load: () => import('./screens/CDMenuScreen') },
  CDIntroScreen: { load: () => import('./screens/CDIntroScreen') },
  CDRegisterBuyScreen: { load: () => import('./screens/CDRegisterBuyScreen') },
  CDViewItem: { load: () => import('./screens/CDViewItem') },
  CDDealScreen: { load: () => import('./screens/CDDealScreen') },
  CDExtend: { load: () => import('./screens/CDExtend') },
  CDExtendViewItem: { load: () => import('./screens/CDExtendViewItem') },
  CDEarlyTransfer: { load: () => import('./screens/CDEarlyTransfer') },
  CDConfirmEarly: { load: () => import('./screens/CDConfirmEarly') },
  CDManagementScreen: { load: () => import('./screens/CDManagementScreen') },
  CDDealViewScreen: { load: () => import('./screens/CDDealViewScreen') },
  CdDetailScreen: { load: () => import('./screens/CdDetailScreen') },
  CDViewContract: { load: () => import('./screens/CDViewContract') },
  CDCashFlowHistory: { load: () => import('./screens/CDCashFlowHistory') },
  ResultRequest: { load: () => import('./screens/ResultRequest') },
  FailedCODScreen: { load: () => import('./screens/FailedCODScreen') },
};
