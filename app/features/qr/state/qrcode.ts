/*
 * Declares the requests and the shared state for payments, cash withdrawal and loan authorisation
 * by code, and hands out typed operations for them. A screen builds an action with
 * qrcodeOperations and mostly runs it through ask, which brings the answer back to that screen.
 * Only a few entries leave something in the state, for the screens that follow. The reset entries
 * empty those fields again.
 */
import type { ApiAction, ApiMeta, Body } from '#/core/api/types';
import { resourceHttp } from '#/core/house';
import { answer, slice } from '#/core/slice';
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
} from '../records';

/** What outlives a screen; every other answer is heard by the screen that has asked. */
export type QrcodeState = {
  /** The basket that is collected and paid, or the document that is shown. */
  oldInforPayment: PaymentBasket | BondDocument | null;
  /**
   * Kept from the answer to initQrLdp. Both reset and resetDataQrLdp empty it.
   */
  initLoanLdp: LoanOffer | null;
  /** The scanner asks for the cards, and the withdrawal begins with them. */
  listCardByCif: CardItem[] | null;
};

/**
 * Null stands for "nothing yet" in all three. Neither reset names listCardByCif, so the cards
 * outlast a visit to the scanner.
 */
const initial: QrcodeState = { oldInforPayment: null, initLoanLdp: null, listCardByCif: null };

/**
 * The two sets of flags differ in the method alone. Entries that carry neither leave both settings
 * open.
 */
const GATEWAY = { usingEdge: true, method: 'POST' } as const;
const GATEWAY_GET = { usingEdge: true, method: 'GET' } as const;

/**
 * The keys become the names of the operations. An answer gets its type here where gives or keeps
 * is set; the other requests get theirs by a cast in qrcodeOperations.
 */
export const qrcode = slice('qrcode', initial, {
  // The scanner tells why, and then goes on.
  parseQrData: { type: 'PARSE_QRCODE', request: 'parseQrData', flags: { hideError: true } },
  setOldInfoPayment: { type: 'SET_OLD_INFOPAYMENT', takes: 'oldInforPayment' },
  reset: { type: 'RESET', clears: ['oldInforPayment', 'initLoanLdp'] },

  checkPromotioncode: { type: 'CHECK_PROMOTION_CODE', request: 'checkPromotioncode' },
  sendOTPQrCode: { type: 'QRCODE_SEND_OTP', request: 'sendOTPRecharge', needs: 'tokenTransaction' },
  completeQrcodeRecharge: { type: 'COMPLETE_QR_RECHARGE', request: 'completeRecharge' },

  getListCardByCif: {
    type: 'transfer/GET_LIST_CARD_BY_CIF',
    request: 'getListCardByCif',
    flags: GATEWAY_GET,
    keeps: 'listCardByCif',
  },
  getLimitAmount: { type: 'transfer/GET_LIMIT_AMOUNT', request: 'getLimitAmount', flags: GATEWAY_GET },
  getLimitCard: {
    type: 'transfer/GET_LIMIT_CARD',
    request: 'getLimitCard',
    flags: GATEWAY,
    gives: answer<CardLimit[]>(),
  },
  getListVoucher: { type: 'transfer/GET_LIST_VOUCHER', request: 'getListVoucher', flags: GATEWAY },
  getFeeCashByQR: {
    type: 'GET_FEE_CASH_BY_QR',
    request: 'getFeeCashByQR',
    flags: GATEWAY,
    gives: answer<{ fee?: number }>(),
  },
  prepareTransaction: {
    type: 'transfer/PREPAIR_TRANSACTION',
    request: 'prepareTransaction',
    flags: GATEWAY,
    needs: 'tokenTransaction',
  },
  completeTransaction: { type: 'transfer/COMPLETE_TRANSACTION', request: 'completeTransaction', flags: GATEWAY },

  initQrLdp: { type: 'INIT_QR_LDP', request: 'initQrLdp', flags: GATEWAY, keeps: 'initLoanLdp' },
  verifyQrLdp: {
    type: 'VERIFY_QR_LDP',
    request: 'verifyQrLdp',
    flags: GATEWAY,
    gives: answer<{ verificationId?: string }>(),
  },
  completeQrLdp: {
    type: 'COMPLETE_QR_LDP',
    request: 'completeQrLdp',
    flags: GATEWAY,
    gives: answer<{ status?: string } | null>(),
  },
  resetDataQrLdp: { type: 'RESET_QR_LDP', clears: ['initLoanLdp'] },
});

const { operations } = qrcode;
/**
 * Such a cast tells the compiler what the answer holds and changes nothing at run time, so a wrong
 * field name shows only in use.
 */
type Asks<Answer> = (body?: Body, flags?: Partial<ApiMeta>) => ApiAction<Answer>;

/** The authorisation's id stands in the request's path. */
const about = (id: 'verifyQrLdp' | 'completeQrLdp', authorisation: string | number) => ({
  uri: Utils.format(resourceHttp[id].uri, authorisation),
});

/**
 * The spread has to come first: the entries after it replace the plain ones of the same name, and
 * those not named, such as reset and initQrLdp, pass through as they are.
 */
export const qrcodeOperations = {
  ...operations,
  parseQrData: operations.parseQrData as Asks<ParsedQrCode | null>,
  checkPromotioncode: operations.checkPromotioncode as Asks<{ discountedAmount?: number | string }>,
  sendOTPQrCode: operations.sendOTPQrCode as Asks<PreparedBasket>,
  completeQrcodeRecharge: operations.completeQrcodeRecharge as Asks<{ message?: string } | null>,
  // Callers give the bare number, and the name of the body's field stays in here. The two card
  // requests below do the same.
  getListCardByCif: (cifNo: string) => operations.getListCardByCif({ cifNo }),
  getLimitAmount: operations.getLimitAmount as Asks<CashLimits>,
  getLimitCard: (cardNumber: string) => operations.getLimitCard({ cardNumber }),
  getListVoucher: operations.getListVoucher as Asks<VoucherList>,
  // The card goes by its id here but by its number in getLimitCard. Both are strings, so the
  // compiler would not notice a mix-up.
  getFeeCashByQR: (cardId: string) => operations.getFeeCashByQR({ cardId }),
  prepareTransaction: operations.prepareTransaction as Asks<PreparedCash>,
  completeTransaction: operations.completeTransaction as Asks<{ /** The code for the ATM. */ pin?: string }>,
  // There is no body, and undefined holds its place: the id travels in the address, which about
  // fills in and passes as a flag.
  verifyQrLdp: (id: string | number) => operations.verifyQrLdp(undefined, about('verifyQrLdp', id)),
  completeQrLdp: (id: string | number) => operations.completeQrLdp(undefined, about('completeQrLdp', id)),
};
