import type { SuccessParams } from '#/components/results/Success';
import type { Challenge, ParsedQrCode, PreparedBasket } from '../records';
import type { DeliveryAddress } from './addresses';

/** A basket on its way to the bank. */
export type QrOrder = {
  /** The basket as the bank reads it. */
  jsonQr: string;
  /** Before a promotion, and with it. */
  amount: number;
  toPay: number;
  /** The promotion code. */
  code: string;
  remark: string;
  /** Who is paid. */
  seller: ParsedQrCode;
  rolloutAccountNo: string;
  fromAcc: string;
  fromAccName?: string;
  availableBalance?: number | string;
  /** Where the goods go, unless they are handed over at the shop. */
  addInfo?: DeliveryAddress;
};

export type PreparedOrder = QrOrder & { prepared: PreparedBasket };
/** It waits for the customer's proof. */
export type ChallengedOrder = PreparedOrder & { challenge?: Challenge };
export type QrResultParams = PreparedOrder & SuccessParams;

/** What leaves the account. A bank that knows of no promotion may write 0. */
export const paidFor = ({ toPay, prepared }: PreparedOrder) => Number(prepared.previewData?.discountedAmt) || toPay;
