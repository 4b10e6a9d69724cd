import type { Whole } from '#/core/answers';
import type { AnyAction, ApiAction, Body } from '#/core/api/types';
import { type RequestId, resourceHttp } from '#/core/house';
import { answer, slice, unanswered, withoutProofs } from '#/core/slice';
import { Translator } from '#/core/translator';
import { Utils } from '#/core/utils';
import { type AmountType, SortType, type SortValue, Tab3PType } from './codes';
import type {
  CDDealDetail,
  CDPrepaymentResult,
  CertificateAccount,
  Certificates,
  Deals,
  Prepared,
  PurchasePreview,
  Staff,
  TermOffer,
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

/** An answer begins a new step of a flow: those of all other steps are forgotten, but for what is spared. */
const step = <Data>(type: string, request: RequestId, done: Field, failed: Field, spared: readonly Field[] = []) => {
  const lay =
    (field: Field) =>
    (state: typeof initial, { payload }: AnyAction) => ({
      ...initial,
      ...Object.fromEntries(spared.map((name) => [name, state[name]])),
      [field]: withoutProofs(payload) ?? null,
    });
  return { type, request, keeps: lay(done), fails: lay(failed), gives: answer<Whole<Data>>() };
};
/** These stand beside the steps. */
const beside = <Data>(type: string, request: RequestId, keeps: Field, fails: Field) => ({
  type,
  request,
  keeps,
  fails,
  gives: answer<Whole<Data>>(),
});
const staff =
  (field: 'staffInfo' | 'staffInfoFailed') =>
  (_: unknown, { payload }: AnyAction) => ({ staffInfo: null, staffInfoFailed: null, [field]: payload ?? null });

/** The newest answers. Screens take the answer to their own question from `useAsk`. */
export const certificatesOfDeposit = slice('certificatesOfDeposit', initial, {
  availableTerms: step<TermOffer[]>('AVAILABEL_TERM', 'availableTerms', 'availableTermsSucces', 'availableTermsError'),
  preMatch: step<PurchasePreview>('PREVIEW_MATCH', 'previewMatch', 'previewMatchSucces', 'previewMatchError'),
  extend: step<CDDealDetail & Prepared>('TERM_EXTENSION', 'termExtension', 'codExtendSucces', 'codExtendError', STAFF),
  termExtensionContract: step<{ presignedUrl?: string }>(
    'TERM_EXTENSION_CONTRACT',
    'termExtensionContract',
    'termExContractSuccess',
    'termExContractError',
  ),
  complete: step<{ confirmTime?: string }>(
    'ORDER_COMPLETE',
    'orderComplete',
    'completeTranSucces',
    'completeTranError',
  ),
  completeTrans: step<{ confirmTime?: string }>(
    'TRANS_3P_COMPLETE',
    'trans3PComplete',
    'complete3PTranSucces',
    'complete3PTranError',
  ),
  getListCD: step<Certificates>('GET_LIST_CD', 'getListCD', 'getListCODSuccess', 'getListCODError'),
  getListCDById: step<CDDealDetail>('GET_LIST_CD_BY_ID', 'getListCDById', 'getDetailDealSucces', 'getDetailDealError'),
  getTransSell: step<Deals>('GET_TRANS_3P_SELL', 'getTrans3P', 'get3PTranSellSucces', 'get3PTranSellError'),
  getTransBuy: step<Deals>('GET_TRANS_3P_BUY', 'getTrans3P', 'get3PTranBuySucces', 'get3PTranBuyError'),
  getTransBuyEarly: beside<Deals>(
    'GET_TRANS_3P_BUY_EARLY',
    'getTrans3P',
    'get3PTranBuyEarlySuccess',
    'get3PTranBuyEarlyFailed',
  ),
  makeTrans: step<{ authVerificationId?: string }>('MAKE_TRANS', 'makeTrans', 'makeTranSucces', 'makeTranError'),
  checkAML: step<{ isPass?: unknown }>('CHECK_AML', 'checkAML', 'checkAMLSucces', 'checkAMLError'),
  checkCollectedSTH: step<{ collected?: unknown }>(
    'CHECK_COLLECT_STH',
    'checkCollectedSTH',
    'checkSTHSucces',
    'checkSTHError',
  ),
  getTncByTermMappingId: {
    type: 'GET_TNC_MAPPING_ID',
    request: 'getTncByTermMappingId',
    gives: answer<Whole<{ content?: string }>>(),
  },
  tncConfirm: {
    ...step(AGREEMENT, 'tncConfirm', 'tncConfirmSucces', 'tncConfirmError'),
    flags: { usingEdge: true, hideError: true, isGetFullResponse: true },
  },
  verify3p: step<{ isValid?: string }>('VERIFY_3P', 'verify_3p', 'verify3PSuccess', 'verify3PError'),
  inqStaff: {
    type: 'GET_STAFF_INFO',
    request: 'getStaffInfo',
    keeps: staff('staffInfo'),
    fails: staff('staffInfoFailed'),
    gives: answer<Whole<Staff>>(),
  },
  certificateAccountList: beside<CertificateAccount[]>(
    'CERTIFICATE_ACCOUNT_LIST',
    'certificateAccountList',
    'certificateAccountListSuccess',
    'certificateAccountListFailed',
  ),
  prePayment: beside<CDPrepaymentResult>('PRE_PAYMENT', 'prePayment', 'prePaymentSuccess', 'prePaymentFailed'),
  prepare3p: beside<Prepared>('PREPARE_3P', 'prePare3P', 'prepare3pSuccess', 'prepare3pFailed'),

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
  tncConfirm: (termsId: string | number = 0): ApiAction<Whole> =>
    operations.tncConfirm(
      { status: 'AGREED', data: '' },
      { uri: `${resourceHttp.tncConfirm.uri}/${encodeURIComponent(termsId)}` },
    ),
  prepare3p: (orderType: string = Tab3PType.BATCH_SELL) => operations.prepare3p({ orderType }),
};
