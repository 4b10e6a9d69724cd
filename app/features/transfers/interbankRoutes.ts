import type { RouteName } from '#/core/navigation';
import type { Routes } from '#/core/routes';
import type { DataTransfer, EVoucher, TransferConfirmNewParams, TransferData } from './params';
import type {
  BatchItem,
  BatchPrepareResult,
  BatchRecord,
  BatchVerifyResult,
  Challenge,
  PaymentAccount,
  SplitCompleteResult,
  SplitOtpResult,
  SplitPrepareResult,
  TransferType,
} from './records';

export type InterbankKind = Exclude<TransferType, 'N'>;

type NewBenefit = {
  transType: TransferType;
  accNo: string;
  accName: string;
  accAlias: string;
  bankNo: string;
  branchName: string;
  isTrust: boolean;
  benefId: string;
  certificateNo: string;
  bankName: string;
  title: string;
};

/** What a transfer in several parts keeps of its form until the result. */
type SplitTold = Pick<TransferConfirmNewParams, 'isQRTransfer' | 'isNow' | 'subTypeTransfer' | 'zaloParams'> & {
  eVoucher?: EVoucher | null;
  createTimeTransfer?: string;
  /** The card that goes with lucky money. */
  luckyData?: { cardId?: string };
};

export type SplitResultParams = SplitPrepareResult &
  SplitCompleteResult &
  SplitTold & {
    type?: TransferType | '';
    redoTransaction?: RouteName;
  };

export type InterbankTransferParams = {
  acctNo?: string;
  transferData?: TransferData;
  transType?: InterbankKind;
  /** In place of a fast transfer that the other bank did not take, with that bank's hours. */
  isRedirectToNormalTranfer?: boolean;
  isWorkingTime?: boolean;
  nextWorkingDay?: string;
};

/** What the result of a transfer was opened with. */
export type SaveBenefitParams = {
  lblBenefitAcc?: string;
  lblBenefitName?: string;
  lblBenefitBankName?: string;
  data?: { tokenTransaction?: string };
};

/** The transfers of a list as the bank has prepared them. */
type BatchOrder = { batch: BatchRecord; prepared: BatchPrepareResult };

export type InterbankRoutes = {
  InterbankTransfer: InterbankTransferParams | undefined;
  BenefitInterbank: { selectedAcc?: string; type: InterbankKind };
  /** The kind of transfer whose beneficiaries show first. */
  ManagerBenefit: { transType?: TransferType } | undefined;
  SaveBenefit: SaveBenefitParams;
  AddBenefitScreen: { type: TransferType };
  BenefitConfirm: NewBenefit & { tokenTransaction?: string };
  AddBenefitSuccess: { transType: TransferType };

  SplitTransferConfirm: { prepared: SplitPrepareResult } & SplitTold &
    Pick<TransferConfirmNewParams, 'fromAcc' | 'fromAccName' | 'identifyNumber' | 'amountInWord'> & {
      availableBalance?: number | string;
    };
  DetailSplitTransaction: { prepareBatchSML: SplitPrepareResult };
  SplitTransferVerify: SplitTold & {
    prepared: SplitPrepareResult;
    challenge: SplitOtpResult;
    fromAcc?: string;
    toBenefitAcc?: string;
  };
  VerifySplitTransferPin: SplitTold & {
    prepared: SplitPrepareResult;
    fromAcc?: string;
    toBenefitAcc?: string;
    isAutoSchedule?: boolean;
  };
  SplitTransferSuccess: SplitResultParams;

  BatchTransfer: { batchno?: string } | undefined;
  BatchTransferConfirm: BatchOrder & { defaultAccount?: PaymentAccount };
  BatchTransferVerify: BatchOrder & { challenge: Challenge };
  BatchTransferVerifySoftOtp: BatchOrder & { dataTransfer: DataTransfer; qrString?: string };
  TransferBatchSuccess: {
    listBatch: BatchRecord | null;
    batchVerify?: BatchVerifyResult;
    message?: string;
    status?: number;
  };
  TransferBatchSuccessDetail: { listBatch: BatchRecord | null };
  ReceivedInfo: { receivedInfo: BatchItem };
};

export const interbankRoutes: Routes<InterbankRoutes> = {
  InterbankTransfer: { load: () => import('./screens/InterbankTransfer') },
  BenefitInterbank: { load: () => import('./screens/BenefitInterbank') },
  ManagerBenefit: { load: () => import('./screens/ManagerBenefit') },
  SaveBenefit: { load: () => import('./screens/SaveBenefit') },
  AddBenefitScreen: { load: () => import('./screens/AddBenefitScreen') },
  BenefitConfirm: { load: () => import('./screens/BenefitConfirm') },
  AddBenefitSuccess: { load: () => import('./screens/AddBenefitSuccess') },
  SplitTransferConfirm: { load: () => import('./screens/SplitTransferConfirm') },
  DetailSplitTransaction: { load: () => import('./screens/DetailSplitTransaction') },
  SplitTransferVerify: { load: () => import('./screens/SplitTransferVerify') },
  VerifySplitTransferPin: { load: () => import('./screens/VerifySplitTransferPin') },
  SplitTransferSuccess: { load: () => import('./screens/SplitTransferSuccess') },
  BatchTransfer: { load: () => import('./screens/BatchTransfer') },
  BatchTransferConfirm: { load: () => import('./screens/BatchTransferConfirm') },
  BatchTransferVerify: { load: () => import('./screens/BatchTransferVerify') },
  BatchTransferVerifySoftOtp: { load: () => import('./screens/BatchTransferVerifySoftOtp') },
  TransferBatchSuccess: { load: () => import('./screens/TransferBatchSuccess') },
  TransferBatchSuccessDetail: { load: () => import('./screens/TransferBatchSuccessDetail') },
  ReceivedInfo: { load: () => import('./screens/ReceivedInfo') },
};
