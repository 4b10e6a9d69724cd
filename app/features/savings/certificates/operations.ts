import type { AnyAction, ApiAction, Body } from '#/core/api/types';
import { type RequestId, resourceHttp } from '#/core/house';
import { answer, slice, unanswered, withoutProofs } from '#/core/slice';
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

const initial = {
  ...unanswered('availableTermsSucces', 'availableTermsError', 'previewMatchSucces', 'previewMatchError'),
  ...unanswered('codExtendSucces', 'codExtendError', 'termExContractSuccess', 'termExContractError'),
  ...unanswered('completeTranSucces', 'completeTranError', 'complete3PTranSucces', 'complete3PTranError'),
  ...unanswered('getListCODSuccess', 'getListCODError', 'getDetailDealSucces', 'getDetailDealError'),
  ...unanswered('get3PTranSellSucces', 'get3PTranSellError', 'get3PTranBuySucces', 'get3PTranBuyError'),
  ...unanswered('makeTranSucces', 'makeTranError', 'checkAMLSucces', 'checkAMLError'),
  ...unanswered('checkSTHSucces', 'checkSTHError', 'tncConfirmSucces', 'tncConfirmError'),
  ...unanswered('verify3PSuccess', 'verify3PError', 'certificateAccountListSuccess', 'certificateAccountListFailed'),
  ...unanswered('get3PTranBuyEarlySuccess', 'get3PTranBuyEarlyFailed', 'prePaymentSuccess', 'prePaymentFailed'),
  ...unanswered('prepare3pSuccess', 'prepare3pFailed', 'staffInfo', 'staffInfoFailed'),
};
type Field = keyof typeof initial;

const STAFF = ['staffInfo', 'staffInfoFailed'] as const;
const ORDER = ['makeTranSucces', 'makeTranError', 'complete3PTranSucces', 'complete3PTranError'] as const;
const ACCOUNTS = ['certificateAccountListSuccess', 'certificateAccountListFailed'] as const;

/** An answer begins a new step of a flow: those of all other steps are forgotten. */
const step = (done: Field, failed: Field, spared: readonly Field[] = []) => {
  const lay =
    (field: Field) =>
    (state: typeof initial, { payload }: AnyAction) => ({
      ...initial,
      ...Object.fromEntries(spared.map((name) => [name, state[name]])),
      [field]: withoutProofs(payload) ?? null,
    });
  return { keeps: lay(done), fails: lay(failed) };
};
const staff =
  (field: 'staffInfo' | 'staffInfoFailed') =>
  (_: unknown, { payload }: AnyAction) => ({ staffInfo: null, staffInfoFailed: null, [field]: payload ?? null });

/** The newest answers. Screens take the answer to their own question from `useAsk`. */
export const certificatesOfDeposit = slice('certificatesOfDeposit', initial, {
  availableTerms: {
    type: 'AVAILABEL_TERM',
    request: 'availableTerms',
    ...step('availableTermsSucces', 'availableTermsError'),
    gives: answer<Whole<TermOffer[]>>(),
  },
  preMatch: {
    type: 'PREVIEW_MATCH',
    request: 'previewMatch',
    ...step('previewMatchSucces', 'previewMatchError'),
    gives: answer<Whole<PurchasePreview>>(),
  },
  extend: {
    type: 'TERM_EXTENSION',
    request: 'termExtension',
    ...step('codExtendSucces', 'codExtendError', STAFF),
    gives: answer<Whole<CDDealDetail & Prepared>>(),
  },
  termExtensionContract: {
    type: 'TERM_EXTENSION_CONTRACT',
    request: 'termExtensionContract',
    ...step('termExContractSuccess', 'termExContractError'),
    gives: answer<Whole<{ presignedUrl?: string }>>(),
  },
  complete: {
    type: 'ORDER_COMPLETE',
    request: 'orderComplete',
    ...step('completeTranSucces', 'completeTranError'),
    gives: answer<Whole<{ confirmTime?: string }>>(),
  },
  completeTrans: {
    type: 'TRANS_3P_COMPLETE',
    request: 'trans3PComplete',
    ...step('complete3PTranSucces', 'complete3PTranError'),
    gives: answer<Whole<{ confirmTime?: string }>>(),
  },
  getListCD: {
    type: 'GET_LIST_CD',
    request: 'getListCD',
    ...step('getListCODSuccess', 'getListCODError'),
    gives: answer<Whole<Certificates>>(),
  },
  getListCDById: {
    type: 'GET_LIST_CD_BY_ID',
    request: 'getListCDById',
    ...step('getDetailDealSucces', 'getDetailDealError'),
    gives: answer<Whole<CDDealDetail>>(),
  },
  getTransSell: {
    type: 'GET_TRANS_3P_SELL',
    request: 'getTrans3P',
    ...step('get3PTranSellSucces', 'get3PTranSellError'),
    gives: answer<Whole<Deals>>(),
  },
  getTransBuy: {
    type: 'GET_TRANS_3P_BUY',
    request: 'getTrans3P',
    ...step('get3PTranBuySucces', 'get3PTranBuyError'),
    gives: answer<Whole<Deals>>(),
  },
  getTransBuyEarly: {
    type: 'GET_TRANS_3P_BUY_EARLY',
    request: 'getTrans3P',
    keeps: 'get3PTranBuyEarlySuccess',
    fails: 'get3PTranBuyEarlyFailed',
    gives: answer<Whole<Deals>>(),
  },
  makeTrans: {
    type: 'MAKE_TRANS',
    request: 'makeTrans',
    ...step('makeTranSucces', 'makeTranError'),
    gives: answer<Whole<{ authVerificationId?: string }>>(),
  },
  checkAML: {
    type: 'CHECK_AML',
    request: 'checkAML',
    ...step('checkAMLSucces', 'checkAMLError'),
    gives: answer<Whole<{ isPass?: unknown }>>(),
  },
  checkCollectedSTH: {
    type: 'CHECK_COLLECT_STH',
    request: 'checkCollectedSTH',
    ...step('checkSTHSucces', 'checkSTHError'),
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
    ...step('tncConfirmSucces', 'tncConfirmError'),
    gives: answer<Whole>(),
  },
  verify3p: {
    type: 'VERIFY_3P',
    request: 'verify_3p',
    ...step('verify3PSuccess', 'verify3PError'),
    gives: answer<Whole<{ isValid?: string }>>(),
  },
  inqStaff: {
    type: 'GET_STAFF_INFO',
    request: 'getStaffInfo',
    keeps: staff('staffInfo'),
    fails: staff('staffInfoFailed'),
    gives: answer<Whole<Staff>>(),
  },
  certificateAccountList: {
    type: 'CERTIFICATE_ACCOUNT_LIST',
    request: 'certificateAccountList',
    keeps: 'certificateAccountListSuccess',
    fails: 'certificateAccountListFailed',
    gives: answer<Whole<CertificateAccount[]>>(),
  },
  prePayment: {
    type: 'PRE_PAYMENT',
    request: 'prePayment',
    keeps: 'prePaymentSuccess',
    fails: 'prePaymentFailed',
    gives: answer<Whole<ResaleOffer>>(),
  },
  prepare3p: {
    type: 'PREPARE_3P',
    request: 'prePare3P',
    keeps: 'prepare3pSuccess',
    fails: 'prepare3pFailed',
    gives: answer<Whole<Prepared>>(),
  },

  resetData: { type: 'RESET_DATA', takes: () => initial },
  resetTermData: { type: 'RESET_TERM_DATA', clears: ['tncConfirmSucces', 'tncConfirmError', ...ORDER] },
  resetPrepaymentData: {
    type: 'RESET_DATA_PREPAYMENT',
    clears: [...ORDER, 'prePaymentSuccess', 'prePaymentFailed', ...ACCOUNTS],
  },
  resetPrepare3p: { type: 'RESET_PREPARE_3P', clears: ['prepare3pSuccess', 'prepare3pFailed'] },
  resetAccountList: { type: 'RESET_ACCOUNT_LIST', clears: ACCOUNTS },
});
const { operations } = certificatesOfDeposit;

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
  emptyStaffInfo: () => ({ type: 'certificatesOfDeposit/GET_STAFF_INFO_COMPLETED', payload: null }),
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
