import type { Routes } from '#/core/routes';
import type { TransferSuccessParams } from './params';
import type { Challenge, TransferConfirm } from './records';
import type { ManagedTransferItem } from './state/managertransfer';

/** What completes a transfer to a securities account, but for the proof itself. */
export type StockData = { tokenTransaction?: string; sessionId: string; stockCode: string };

export type ScheduleRoutes = {
  /** What the form says of itself, for analytics. */
  ScheduleTransfer: { isQRTransfer?: boolean; methodTransfer?: string; isNow?: boolean } | undefined;
  ManagerTransfer: undefined;
  ManagerTransferDetail: { item: ManagedTransferItem };
  StockTransfer: { acctNo?: string } | undefined;
  StockConfirm: {
    prepared: TransferConfirm;
    fromAcc: string;
    fromAccName?: string;
    amountInWord: string;
    stockCode: string;
  };
  /** Without a challenge the soft token's PIN is asked for first. */
  StockOtp: { prepared: TransferConfirm; stockCode: string; challenge?: Challenge };
  VerifyStockSoftOTP: { prepared: TransferConfirm; dataTransfer: StockData; qrString: string };
  StockFaceIntro: { prepared: TransferConfirm; dataTransfer: StockData & { authStr: string } };
  TransferSuccessEmployee: TransferSuccessParams & { luckyData?: object };
};

export const scheduleRoutes: Routes<ScheduleRoutes> = {
  ScheduleTransfer: { load: () => import('./screens/ScheduleTransfer') },
  ManagerTransfer: { load: () => import('./screens/ManagerTransfer') },
  ManagerTransferDetail: { load: () => import('./screens/ManagerTransferDetail') },
  StockTransfer: { load: () => import('./screens/StockTransfer') },
  StockConfirm: { load: () => import('./screens/StockConfirm') },
  StockOtp: { load: () => import('./screens/StockOtp') },
  VerifyStockSoftOTP: { load: () => import('./screens/VerifyStockSoftOTP') },
  StockFaceIntro: { load: () => import('./screens/StockFaceIntro') },
  TransferSuccessEmployee: { load: () => import('./screens/TransferSuccessEmployee') },
};
