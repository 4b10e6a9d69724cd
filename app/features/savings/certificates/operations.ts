import type { ApiAction, Body } from '#/core/api/types';
import { type RequestId, resourceHttp } from '#/core/house';
import { answer, slice } from '#/core/slice';
import { Translator } from '#/core/translator';
import { Utils } from '#/core/utils';
import { type AmountType, SortType, type SortValue, Tab3PType } from './codes';
import type {
  CDDealDetail,
  CertificateAccount,
  Certificates,
  Deals,
  Prepared,
  PurchasePreview,
  ResaleOffer,
  Staff,
  TermOffer,
  Whole,
} from './records';

/** Its answer only says yes; every other one has to bring what was asked for. */
export const AGREEMENT = 'certificatesOfDeposit/TNC_CONFIRM';

/** Only the screen that asks reads an answer: nothing of certificates outlives it. */
const { operations } = slice(
  'certificatesOfDeposit',
  {},
  {
    availableTerms: { type: 'AVAILABEL_TERM', request: 'availableTerms', gives: answer<Whole<TermOffer[]>>() },
    preMatch: { type: 'PREVIEW_MATCH', request: 'previewMatch', gives: answer<Whole<PurchasePreview>>() },
    extend: { type: 'TERM_EXTENSION', request: 'termExtension', gives: answer<Whole<CDDealDetail & Prepared>>() },
    termExtensionContract: {
      type: 'TERM_EXTENSION_CONTRACT',
      request: 'termExtensionContract',
      gives: answer<Whole<{ presignedUrl?: string }>>(),
    },
    complete: { type: 'ORDER_COMPLETE', request: 'orderComplete', gives: answer<Whole<{ confirmTime?: string }>>() },
    completeTrans: {
      type: 'TRANS_3P_COMPLETE',
      request: 'trans3PComplete',
      gives: answer<Whole<{ confirmTime?: string }>>(),
    },
    getListCD: { type: 'GET_LIST_CD', request: 'getListCD', gives: answer<Whole<Certificates>>() },
    getListCDById: { type: 'GET_LIST_CD_BY_ID', request: 'getListCDById', gives: answer<Whole<CDDealDetail>>() },
    getTransSell: { type: 'GET_TRANS_3P_SELL', request: 'getTrans3P', gives: answer<Whole<Deals>>() },
    getTransBuy: { type: 'GET_TRANS_3P_BUY', request: 'getTrans3P', gives: answer<Whole<Deals>>() },
    getTransBuyEarly: { type: 'GET_TRANS_3P_BUY_EARLY', request: 'getTrans3P', gives: answer<Whole<Deals>>() },
    makeTrans: { type: 'MAKE_TRANS', request: 'makeTrans', gives: answer<Whole<{ authVerificationId?: string }>>() },
    checkAML: { type: 'CHECK_AML', request: 'checkAML', gives: answer<Whole<{ isPass?: unknown }>>() },
    checkCollectedSTH: {
      type: 'CHECK_COLLECT_STH',
      request: 'checkCollectedSTH',
      gives: answer<Whole<{ collected?: unknown }>>(),
    },
    getTncByTermMappingId: {
      type: 'GET_TNC_MAPPING_ID',
      request: 'getTncByTermMappingId',
      gives: answer<Whole<{ content?: string }>>(),
    },
    tncConfirm: {
      type: AGREEMENT,
      request: 'tncConfirm',
      flags: { usingEdge: true, hideError: true, isGetFullResponse: true },
      gives: answer<Whole>(),
    },
    verify3p: { type: 'VERIFY_3P', request: 'verify_3p', gives: answer<Whole<{ isValid?: string }>>() },
    inqStaff: { type: 'GET_STAFF_INFO', request: 'getStaffInfo', gives: answer<Whole<Staff>>() },
    certificateAccountList: {
      type: 'CERTIFICATE_ACCOUNT_LIST',
      request: 'certificateAccountList',
      gives: answer<Whole<CertificateAccount[]>>(),
    },
    prePayment: { type: 'PRE_PAYMENT', request: 'prePayment', gives: answer<Whole<ResaleOffer>>() },
    prepare3p: { type: 'PREPARE_3P', request: 'prePare3P', gives: answer<Whole<Prepared>>() },
  },
);

const at = (request: RequestId, ...values: (string | number)[]) => ({
  uri: Utils.format(resourceHttp[request].uri, ...values),
});

const BY_KIND = { sortType: 'IDTYPE,NGAYTAO', pageSize: 100, orderBy: 'ASC' } as const;
const BY_CHOICE = {
  [SortType.farToNear]: { sortType: 'NGAYTAO', pageSize: 100, orderBy: 'ASC' },
  [SortType.nearToFar]: { sortType: 'NGAYTAO', pageSize: 100, orderBy: 'DESC' },
  [SortType.smallToBig]: { sortType: 'GIATRITHUCNHAN_TT', pageSize: 100, orderBy: 'ASC' },
  [SortType.bigToSmall]: { sortType: 'GIATRITHUCNHAN_TT', pageSize: 100, orderBy: 'DESC' },
} as const;

/** What the bank is told of the customer's accounts that a form wants. */
export const accountFilter = (acctTypes: string[], more: Body = {}): Body => ({
  acctTypes,
  currencyCode: 'VND',
  status: 'ACTV',
  lang: Translator.locale === 'en' ? 'en_US' : 'vi_VN',
  excludeOd: false,
  ...more,
});

type Completion = { orderId: string; authVerificationId: string };

export const certificatesOfDepositOperations = {
  ...operations,
  availableTerms: (amountType: (typeof AmountType)['buy' | 'extend'], seacctId: string | number = 0) =>
    operations.availableTerms(undefined, at('availableTerms', amountType, seacctId)),
  inqStaff: (code: string) => operations.inqStaff(undefined, at('getStaffInfo', code)),
  extend: (seacctId: string, extension: Body) => operations.extend(extension, at('termExtension', seacctId)),
  termExtensionContract: (contract: string) =>
    operations.termExtensionContract(undefined, at('termExtensionContract', contract)),
  complete: (order: Completion) => operations.complete(order),
  completeTrans: (order: Completion) => operations.completeTrans(order),
  getListCDById: (seacctId: string | number = 0) => operations.getListCDById(undefined, at('getListCDById', seacctId)),
  getTransSell: (_?: SortValue, pageNumber = 1) =>
    operations.getTransSell({ type: 'BATCH_SELL,CHGPAYDAY,CHG3P', ...BY_KIND, pageNumber }),
  getTransBuy: (_?: SortValue, pageNumber = 1) =>
    operations.getTransBuy({
      type: 'BATCH_BUYBACK,RENEWAL,MUATHAYDOI3P,MUATHAYDOINGAYTT',
      customerType: 'TYPE_3P',
      ...BY_KIND,
      pageNumber,
    }),
  getTransBuyEarly: (sort: SortValue = SortType.farToNear, pageNumber = 1) =>
    operations.getTransBuyEarly({ type: 'BATCH_BUY_BEFORE_MATURITY', ...BY_CHOICE[sort], pageNumber }),
  makeTrans: (orderId: string, dsbOrderIds: readonly object[] = []) => operations.makeTrans({ orderId, dsbOrderIds }),
  getTncByTermMappingId: (termsId: string | number = 0) =>
    operations.getTncByTermMappingId(undefined, at('getTncByTermMappingId', termsId)),
  tncConfirm: (termsId: string | number): ApiAction<Whole> =>
    operations.tncConfirm(
      { status: 'AGREED', data: '' },
      { uri: `${resourceHttp.tncConfirm.uri}/${encodeURIComponent(termsId)}` },
    ),
  prepare3p: (orderType: string = Tab3PType.BATCH_SELL) => operations.prepare3p({ orderType }),
};
