import type { Body } from '#/core/api/types';
import { resourceHttp } from '#/core/house';
import { slice } from '#/core/slice';
import { Utils } from '#/core/utils';
import type {
  BondDocument,
  CardItem,
  CardLimit,
  CashLimits,
  LoanOffer,
  ParsedQrCode,
  PaymentBasket,
  PreparedBasket,
  PreparedCash,
  VoucherList,
} from '../types';

export type QrcodeState = {
  /** A step of a withdrawal runs. */
  loading: boolean;
  parseQrCodeResult: ParsedQrCode | null;
  parseQrCodeError: unknown;
  promotionCodeResult: Body | null;
  promotionCodeError: unknown;
  sendOtpResult: PreparedBasket | null;
  sendOtpError: unknown;
  completeRechargeResult: Body | null;
  completeRechargeError: unknown;
  /** The basket that is collected and paid, or the document that is shown. */
  oldInforPayment: PaymentBasket | BondDocument | null;
  listCardByCif: CardItem[] | null;
  listCardByCifError: unknown;
  limitAmount: CashLimits | null;
  limitAmountError: unknown;
  limitCard: CardLimit[] | null;
  limitCardError: unknown;
  listVoucher: VoucherList | null;
  listVoucherError: unknown;
  prepareTransaction: PreparedCash | null;
  prepareTransactionError: unknown;
  /** Holds the code for the ATM. */
  completeTransaction: { pin?: string } | null;
  completeTransactionError: unknown;
  feeCashByQR: { fee?: number } | null;
  feeCashByQRError: unknown;
  initLoanLdp: LoanOffer | null;
  initLoanLdpError: unknown;
  verifyLoanLdp: { verificationId?: string } | null;
  verifyLoanLdpError: unknown;
  completeLoanLdp: { status?: string } | null;
  completeLoanLdpError: unknown;
};

const initial: QrcodeState = {
  loading: false,
  parseQrCodeResult: null,
  parseQrCodeError: null,
  promotionCodeResult: null,
  promotionCodeError: null,
  sendOtpResult: null,
  sendOtpError: null,
  completeRechargeResult: null,
  completeRechargeError: null,
  oldInforPayment: null,
  listCardByCif: null,
  listCardByCifError: null,
  limitAmount: null,
  limitAmountError: null,
  limitCard: null,
  limitCardError: null,
  listVoucher: null,
  listVoucherError: null,
  prepareTransaction: null,
  prepareTransactionError: null,
  completeTransaction: null,
  completeTransactionError: null,
  feeCashByQR: null,
  feeCashByQRError: null,
  initLoanLdp: null,
  initLoanLdpError: null,
  verifyLoanLdp: null,
  verifyLoanLdpError: null,
  completeLoanLdp: null,
  completeLoanLdpError: null,
};

const GATEWAY = { usingEdge: true, method: 'POST' } as const;
const GATEWAY_GET = { usingEdge: true, method: 'GET' } as const;

export const qrcode = slice('qrcode', initial, {
  parseQrData: {
    type: 'PARSE_QRCODE',
    request: 'parseQrData',
    // The scanner tells why, and then goes on.
    flags: { hideError: true },
    keeps: 'parseQrCodeResult',
    fails: 'parseQrCodeError',
  },
  setOldInfoPayment: { type: 'SET_OLD_INFOPAYMENT', takes: 'oldInforPayment' },
  reset: { type: 'RESET', takes: () => initial },

  checkPromotioncode: {
    type: 'CHECK_PROMOTION_CODE',
    request: 'checkPromotioncode',
    keeps: 'promotionCodeResult',
    fails: 'promotionCodeError',
  },
  sendOTPQrCode: {
    type: 'QRCODE_SEND_OTP',
    request: 'sendOTPRecharge',
    keeps: 'sendOtpResult',
    fails: (_, { payload }) => ({ sendOtpError: payload, sendOtpResult: null }),
  },
  completeQrcodeRecharge: {
    type: 'COMPLETE_QR_RECHARGE',
    request: 'completeRecharge',
    keeps: 'completeRechargeResult',
    fails: (_, { payload }) => ({ completeRechargeError: payload, completeRechargeResult: null }),
  },

  getListCardByCif: {
    type: 'transfer/GET_LIST_CARD_BY_CIF',
    request: 'getListCardByCif',
    flags: GATEWAY_GET,
    keeps: 'listCardByCif',
    fails: 'listCardByCifError',
  },
  getLimitAmount: {
    type: 'transfer/GET_LIMIT_AMOUNT',
    request: 'getLimitAmount',
    flags: GATEWAY_GET,
    busy: 'loading',
    keeps: 'limitAmount',
    fails: 'limitAmountError',
  },
  getLimitCard: {
    type: 'transfer/GET_LIMIT_CARD',
    request: 'getLimitCard',
    flags: GATEWAY,
    busy: 'loading',
    keeps: 'limitCard',
    fails: 'limitCardError',
  },
  getListVoucher: {
    type: 'transfer/GET_LIST_VOUCHER',
    request: 'getListVoucher',
    flags: GATEWAY,
    busy: 'loading',
    keeps: 'listVoucher',
    fails: 'listVoucherError',
  },
  getFeeCashByQR: {
    type: 'GET_FEE_CASH_BY_QR',
    request: 'getFeeCashByQR',
    flags: GATEWAY,
    keeps: 'feeCashByQR',
    fails: 'feeCashByQRError',
  },
  prepareTransaction: {
    type: 'transfer/PREPAIR_TRANSACTION',
    request: 'prepareTransaction',
    flags: GATEWAY,
    busy: 'loading',
    keeps: 'prepareTransaction',
    fails: (_, { payload, dataError }) => ({ prepareTransactionError: dataError ?? payload }),
  },
  completeTransaction: {
    type: 'transfer/COMPLETE_TRANSACTION',
    request: 'completeTransaction',
    flags: GATEWAY,
    busy: 'loading',
    keeps: 'completeTransaction',
    fails: 'completeTransactionError',
  },

  initQrLdp: {
    type: 'INIT_QR_LDP',
    request: 'initQrLdp',
    flags: GATEWAY,
    keeps: 'initLoanLdp',
    fails: 'initLoanLdpError',
  },
  verifyQrLdp: {
    type: 'VERIFY_QR_LDP',
    request: 'verifyQrLdp',
    flags: GATEWAY,
    keeps: 'verifyLoanLdp',
    fails: 'verifyLoanLdpError',
  },
  completeQrLdp: {
    type: 'COMPLETE_QR_LDP',
    request: 'completeQrLdp',
    flags: GATEWAY,
    keeps: 'completeLoanLdp',
    fails: 'completeLoanLdpError',
  },
  resetDataQrLdp: {
    type: 'RESET_QR_LDP',
    clears: [
      'initLoanLdp',
      'initLoanLdpError',
      'verifyLoanLdp',
      'verifyLoanLdpError',
      'completeLoanLdp',
      'completeLoanLdpError',
    ],
  },
});

const { operations } = qrcode;
/** The authorisation's id stands in the request's path. */
const about = (id: 'verifyQrLdp' | 'completeQrLdp', authorisation: string | number) => ({
  uri: Utils.format(resourceHttp[id].uri, authorisation),
});

export const qrcodeOperations = {
  ...operations,
  getListCardByCif: (cifNo: string) => operations.getListCardByCif({ cifNo }),
  verifyQrLdp: (id: string | number) => operations.verifyQrLdp(undefined, about('verifyQrLdp', id)),
  completeQrLdp: (id: string | number) => operations.completeQrLdp(undefined, about('completeQrLdp', id)),
};
