import type { Routes } from '#/core/routes';
import type {
  InternalTransferParams,
  TransferConfirmNewParams,
  TransferSuccessParams,
  VerifyTransferNewParams,
  VerifyTransferSoftOTPParams,
} from './params';
import type { TransferConfirm } from './records';

export type TransferRoutes = {
  BenefitScreen: { selectedAcc?: string } | undefined;
  InternalTransfer: InternalTransferParams;
  TransferConfirmNew: TransferConfirmNewParams & { prepared: TransferConfirm };
  TransferScreen: { acctNo?: string } | undefined;
  TransferSuccess: TransferSuccessParams;
  VerifyTransferNew: VerifyTransferNewParams;
  VerifyTransferSoftOTP: VerifyTransferSoftOTPParams;
};

export const transferRoutes: Routes<TransferRoutes> = {
  BenefitScreen: { load: () => import('./screens/BenefitScreen') },
  InternalTransfer: { load: () => import('./screens/InternalTransfer') },
  TransferConfirmNew: { load: () => import('./screens/TransferConfirmNew') },
  TransferScreen: { load: () => import('./screens/TransferScreen') },
  TransferSuccess: { load: () => import('./screens/TransferSuccess') },
  VerifyTransferNew: { load: () => import('./screens/VerifyTransferNew') },
  VerifyTransferSoftOTP: { load: () => import('./screens/VerifyTransferSoftOTP') },
};
