/*
 * Keeps the state of a transfer to a securities account: the companies, the holder that was looked
 * up, the prepared transfer, its one-time code and the result. Each entry of the table ties a
 * request to the fields that its answer or error fills. benefitOf and asked hold the body that was
 * sent last, so a late answer to an earlier question changes nothing.
 */
import type { Body } from '#/core/api/types';
import { slice } from '#/core/slice';
import type { Challenge, TransferConfirm, TransferResult } from '../records';

export type StockCompany = { stockCode: string; stockName: string };
export type SubAccount = { acctNo: string; acctName?: string };
/** Whose a securities account is. */
export type StockAccountLookup = {
  customername?: string;
  /** The company's own account, which takes the money in. */
  stockAcc?: string;
  lstAcc?: SubAccount[] | null;
};

export type StockTransferState = {
  listStock: StockCompany[];
  benefitAcc: StockAccountLookup | null;
  benefitAccError: unknown;
  /** The company and number that `benefitAcc` is about. */
  benefitOf: Body | null;
  /** The transfer that was prepared last. */
  asked: Body | null;
  otpDataComplete: TransferConfirm | null;
  /**
   * The spelling is shared with the fails entry of getOtpTransfer; the two have to change
   * together.
   */
  otpDataEror: unknown;
  transferComplete: TransferResult | null;
  transferError: unknown;
  sendOTPCompleted: Challenge | null;
  sendOTPError: unknown;
};

/**
 * Names each field of the state, so reset, which returns it whole, empties listStock too.
 */
const initial: StockTransferState = {
  listStock: [],
  benefitAcc: null,
  benefitAccError: null,
  benefitOf: null,
  asked: null,
  otpDataComplete: null,
  otpDataEror: null,
  transferComplete: null,
  transferError: null,
  sendOTPCompleted: null,
  sendOTPError: null,
};

export const stocktransfer = slice('stocktransfer', initial, {
  getListStock: {
    type: 'GET_LIST_STOCK',
    request: 'bankGetListStock',
    // An answer of null becomes an empty list, so listStock can be searched without a check.
    keeps: (_, { payload }) => ({ listStock: (payload as StockCompany[] | null) ?? [] }),
  },
  getBenefit: {
    type: 'GET_BENEFIT_STOCK',
    request: 'transferGetBenefitStock',
    clears: ['benefitAcc', 'benefitAccError'],
    latest: 'benefitOf',
    keeps: 'benefitAcc',
    fails: 'benefitAccError',
  },
  getOtpTransfer: {
    type: 'GET_OTP_TRANSFER',
    request: 'transferSendOTPStock',
    latest: 'asked',
    keeps: 'otpDataComplete',
    needs: 'tokenTransaction',
    handsProofOn: true,
    fails: 'otpDataEror',
  },
  sendOtpOnly: {
    type: 'SEND_OTP_ONLY',
    request: 'sendOTPOnly',
    keeps: 'sendOTPCompleted',
    fails: 'sendOTPError',
  },
  transfer: {
    type: 'TRANSFER',
    request: 'transferCompleleStock',
    keeps: 'transferComplete',
    fails: 'transferError',
  },
  reset: { type: 'RESET', takes: () => initial },
  resetBenefit: { type: 'RESET_BENEFIT', clears: ['benefitAcc', 'benefitAccError', 'benefitOf'] },
});

export const transferStockOperations = stocktransfer.operations;
