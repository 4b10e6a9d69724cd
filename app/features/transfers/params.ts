import type { RouteName } from '#/core/navigation';
import type { Challenge, Prepared, TransferConfirm, TransferResult, TransferType } from './records';

/** Query parameters of a link from the messenger, as they stand in the link. */
export type MessengerParams = { callbackurl?: string; qrContent?: string; [name: string]: string | undefined };

/** What a payment code, a link or a refused fast transfer brings to a form. */
export type TransferData = {
  remark?: string;
  transferAmount?: string | number;
  /** From a payment code or a link: the beneficiary stays as it came. */
  isQRTransfer?: boolean;
  isVietQR?: boolean;
  qrType?: string;
  merchantName?: string;
  merchantCode?: string;
  /** Looks the beneficiary up. */
  benefitParams?: Record<string, unknown>;
  zaloParams?: MessengerParams;
  lblFromAcc?: string;
};

export type EVoucher = { code?: string; discountAmount?: number | string; discountTitle?: string };

export type TransferMethod = 'internal' | '247' | 'card_transfer' | 'normal_transfer';

/** The picture that makes a transfer a gift. */
export type Gift = { luckyData?: { cardId?: string; cardImageUrl?: string } };

export type InternalTransferParams = ({ acctNo?: string; transferData?: TransferData } & Gift) | undefined;

/** What a form tells the confirmation beside the prepared transfer itself. */
export type TransferConfirmNewParams = Gift & {
  fromAcc?: string;
  fromAccName?: string;
  /** Number of the virtual account, shown in place of the account's own. */
  identifyNumber?: string | null;
  amountInWord?: string;
  isQRTransfer?: boolean;
  isNow?: boolean;
  toBenefitAcc?: string;
  subTypeTransfer?: TransferType;
  eVoucher?: EVoucher | null;
  isSchedule?: string;
  scheduleFrequency?: string;
  methodTranfer?: TransferMethod;
  receivedCardNumber?: string;
  merchantCode?: string;
  merchantName?: string;
  typeQr?: string;
  bankNameFromScreen?: string;
  zaloParams?: MessengerParams;
};

/** A confirmed transfer on its way through the customer's proofs. */
export type VerifyTransferNewParams = Omit<
  TransferConfirmNewParams,
  'fromAccName' | 'identifyNumber' | 'amountInWord'
> & {
  /** What is proved, whatever else has been prepared since. */
  prepared: TransferConfirm;
  isAutoSchedule?: boolean;
  createTimeTransfer: string;
  /** The answer to this very transfer's request for a code. */
  challenge: Challenge;
};

/** What completes a transfer, but for the proof itself. */
export type DataTransfer = { tokenTransaction?: string; sessionId: string; isQRTransfer?: boolean };

export type VerifyTransferSoftOTPParams = Partial<VerifyTransferNewParams> & {
  dataTransfer: DataTransfer;
  isSplitTransaction?: boolean;
};

export type TransferSuccessParams = TransferConfirm &
  Omit<TransferResult, 'data'> &
  Omit<TransferConfirmNewParams, 'fromAccName' | 'identifyNumber' | 'amountInWord'> & {
    data?: TransferResult['data'];
    redoTransaction?: RouteName;
    createTimeTransfer?: string;
    /** First day of a transfer that the next working day carries out. */
    processDay?: string;
    isAutoSchedule?: boolean;
    showButton?: boolean;
  };

export type { Prepared };
