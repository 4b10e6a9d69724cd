/*
 * Keeps the answers and failures of the certificate requests in one state slice and builds the
 * actions that send them. A table gives each request its action type, its resource and its two
 * fields; from it come the initial state, the reducer rows and the types. `lay` decides what an
 * arriving answer wipes, so the order in which requests are answered matters to whoever reads the
 * state. Most operations go through `ask`, which fills in the address and types the answer.
 */
import type { AnyAction, ApiAction, ApiMeta, Body } from '#/core/api/types';
import { type RequestId, resourceHttp } from '#/core/house';
import { type Row, slice } from '#/core/slice';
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

/**
 * The last two are state fields, one for each outcome. Several entries may share a request: the
 * three lists of deals all use 'getTrans3P', but their own types and fields keep the answers
 * apart.
 */
type Entry = readonly [type: string, request: RequestId, answer: string, failure: string];

/** Each answer begins a new step of a flow: those of all other steps are forgotten. */
const STEPS = {
  availableTerms: ['AVAILABEL_TERM', 'availableTerms', 'availableTermsSucces', 'availableTermsError'],
  preMatch: ['PREVIEW_MATCH', 'previewMatch', 'previewMatchSucces', 'previewMatchError'],
  extend: ['TERM_EXTENSION', 'termExtension', 'codExtendSucces', 'codExtendError'],
  termExtensionContract: [
    'TERM_EXTENSION_CONTRACT',
    'termExtensionContract',
    'termExContractSuccess',
    'termExContractError',
  ],
  complete: ['ORDER_COMPLETE', 'orderComplete', 'completeTranSucces', 'completeTranError'],
  getListCD: ['GET_LIST_CD', 'getListCD', 'getListCODSuccess', 'getListCODError'],
  getListCDById: ['GET_LIST_CD_BY_ID', 'getListCDById', 'getDetailDealSucces', 'getDetailDealError'],
  getTransSell: ['GET_TRANS_3P_SELL', 'getTrans3P', 'get3PTranSellSucces', 'get3PTranSellError'],
  getTransBuy: ['GET_TRANS_3P_BUY', 'getTrans3P', 'get3PTranBuySucces', 'get3PTranBuyError'],
  makeTrans: ['MAKE_TRANS', 'makeTrans', 'makeTranSucces', 'makeTranError'],
  completeTrans: ['TRANS_3P_COMPLETE', 'trans3PComplete', 'complete3PTranSucces', 'complete3PTranError'],
  checkAML: ['CHECK_AML', 'checkAML', 'checkAMLSucces', 'checkAMLError'],
  checkCollectedSTH: ['CHECK_COLLECT_STH', 'checkCollectedSTH', 'checkSTHSucces', 'checkSTHError'],
  tncConfirm: ['TNC_CONFIRM', 'tncConfirm', 'tncConfirmSucces', 'tncConfirmError'],
  verify3p: ['VERIFY_3P', 'verify_3p', 'verify3PSuccess', 'verify3PError'],
} as const satisfies Record<string, Entry>;

/** These stand beside the steps. */
const BESIDE = {
  inqStaff: ['GET_STAFF_INFO', 'getStaffInfo', 'staffInfo', 'staffInfoFailed'],
  certificateAccountList: [
    'CERTIFICATE_ACCOUNT_LIST',
    'certificateAccountList',
    'certificateAccountListSuccess',
    'certificateAccountListFailed',
  ],
  getTransBuyEarly: ['GET_TRANS_3P_BUY_EARLY', 'getTrans3P', 'get3PTranBuyEarlySuccess', 'get3PTranBuyEarlyFailed'],
  prePayment: ['PRE_PAYMENT', 'prePayment', 'prePaymentSuccess', 'prePaymentFailed'],
  prepare3p: ['PREPARE_3P', 'prePare3P', 'prepare3pSuccess', 'prepare3pFailed'],
} as const satisfies Record<string, Entry>;

const ALL = { ...STEPS, ...BESIDE };
type Name = keyof typeof ALL;
/**
 * Positions 2 and 3 of the entries, that is, the names of all answer and failure fields.
 */
type Field = (typeof ALL)[Name][2 | 3];
type State = Record<Field, unknown>;

/**
 * Skips the type and the request and sets the two remaining names to null. GET_LIST_CD thus yields
 * `getListCODSuccess: null` and `getListCODError: null`.
 */
const initial = Object.fromEntries(
  Object.values(ALL).flatMap(([, , ...fields]) => fields.map((field) => [field, null])),
);
const STAFF: Field[] = ['staffInfo', 'staffInfoFailed'];

/** Lays an answer in and takes away what it replaces. */
const lay =
  (name: Name, place: 2 | 3) =>
  (state: State, { payload }: AnyAction) => {
    // `initial` covers the fields of `BESIDE` too, so a step's answer or failure also clears the
    // account list, a resale offer and the like. A request from `BESIDE` starts from an empty
    // object and names just what it changes.
    const before = name in STEPS ? { ...initial } : {};
    // The lookup of who sold it is still wanted once an extension has been worked out.
    if (name === 'extend') for (const field of STAFF) before[field] = state[field] as null;
    // `own` is the field for this outcome and `other` the opposite one: for 'inqStaff' at place 2
    // they are 'staffInfo' and 'staffInfoFailed'.
    const { [place === 2 ? 3 : 2]: other, [place]: own } = ALL[name];
    // A step has already nulled its opposite field above. Of the requests beside the steps, the
    // staff lookup alone does so here; the others keep the opposite field until a reset or a step
    // clears it. A missing payload is stored as null, the same as no answer yet.
    return { ...before, ...(name === 'inqStaff' && { [other]: null }), [own]: payload ?? null };
  };
/**
 * One row per request, with the same reducer for both outcomes save for the place it writes to.
 */
const rows = Object.fromEntries(
  (Object.keys(ALL) as Name[]).map((name): [string, Row<State>] => {
    const [type, request] = ALL[name];
    return [name, { type, request, keeps: lay(name, 2), fails: lay(name, 3) }];
  }),
);

/**
 * Both halves of carrying out an order, making it and completing it. Two resets share this list.
 */
const ORDER: Field[] = ['makeTranSucces', 'makeTranError', 'complete3PTranSucces', 'complete3PTranError'];
const ACCOUNTS: Field[] = ['certificateAccountListSuccess', 'certificateAccountListFailed'];
/**
 * Each reset clears just the listed fields, unlike a step, which wipes nearly everything.
 * `resetTermData` leaves the offered terms alone and forgets the agreement and the order.
 */
const resets = {
  resetData: { type: 'RESET_DATA', clears: Object.keys(initial) as Field[] },
  resetTermData: { type: 'RESET_TERM_DATA', clears: ['tncConfirmSucces', 'tncConfirmError', ...ORDER] },
  resetPrepaymentData: {
    type: 'RESET_DATA_PREPAYMENT',
    clears: [...ORDER, 'prePaymentSuccess', 'prePaymentFailed', ...ACCOUNTS],
  },
  resetPrepare3p: { type: 'RESET_PREPARE_3P', clears: ['prepare3pSuccess', 'prepare3pFailed'] },
  resetAccountList: { type: 'RESET_ACCOUNT_LIST', clears: ACCOUNTS },
} satisfies Record<string, Row<State>>;

export const certificatesOfDeposit = slice('certificatesOfDeposit', initial as State, { ...rows, ...resets });

const { operations } = certificatesOfDeposit;
const { resetData, resetTermData, resetPrepaymentData, resetPrepare3p, resetAccountList } = operations;
/**
 * `Object.fromEntries` loses the names of the rows, so the cast puts them back for the compiler.
 */
const requests = operations as unknown as Record<Name, (body?: Body, flags?: Partial<ApiMeta>) => ApiAction>;

/**
 * `values` fill the placeholders of the resource's address in order. `Data` is the caller's word
 * for what comes back; nothing checks it at run time.
 */
function ask<Data>(name: Name, { values = [], body }: { values?: (string | number)[]; body?: Body } = {}) {
  const { uri } = resourceHttp[ALL[name][1]];
  return requests[name](body, { uri: Utils.format(uri, ...values) }) as ApiAction<Whole<Data>>;
}

/**
 * Fixed order for the lists whose sorting the customer can't choose.
 */
const BY_KIND = { sortType: 'IDTYPE,NGAYTAO', pageSize: 100, orderBy: 'ASC' } as const;
/**
 * One entry per sort choice; two choices share a column and differ in direction.
 */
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

/**
 * `authVerificationId` is the field that the answer to `makeTrans` carries, so an order has to be
 * made before it can be completed.
 */
type Completion = { orderId: string; authVerificationId: string };

export const certificatesOfDepositOperations = {
  resetData,
  resetTermData,
  resetPrepaymentData,
  resetPrepare3p,
  resetAccountList,
  // The id defaults to 0, for a purchase that has no certificate yet.
  availableTerms: (amountType: (typeof AmountType)['buy' | 'extend'], seacctId: string | number = 0) =>
    ask<TermOffer[]>('availableTerms', { values: [amountType, seacctId] }),
  inqStaff: (code: string) => ask<Staff>('inqStaff', { values: [code] }),
  // Passes for a finished staff lookup with an empty answer, which sets both staff fields to null
  // without a request. The type repeats GET_STAFF_INFO from the table and has to change along with
  // it.
  emptyStaffInfo: () => ({ type: 'certificatesOfDeposit/GET_STAFF_INFO_COMPLETED', payload: null }),
  preMatch: (purchase: Body) => ask<PurchasePreview>('preMatch', { body: purchase }),
  extend: (seacctId: string, extension: Body) =>
    ask<CDDealDetail & Prepared>('extend', { values: [seacctId], body: extension }),
  termExtensionContract: (contract: string) =>
    ask<{ presignedUrl?: string }>('termExtensionContract', { values: [contract] }),
  complete: (body: Completion) => ask<{ confirmTime?: string }>('complete', { body }),
  completeTrans: (body: Completion) => ask<{ confirmTime?: string }>('completeTrans', { body }),
  getListCD: () => ask<Certificates>('getListCD'),
  getListCDById: (seacctId: string | number = 0) => ask<CDDealDetail>('getListCDById', { values: [seacctId] }),
  // Takes the sort first like the early purchases do, but ignores it, so the page number stays the
  // second argument in all three lists.
  getTransSell: (_?: SortValue, pageNumber = 1) =>
    ask<Deals>('getTransSell', { body: { type: 'BATCH_SELL,CHGPAYDAY,CHG3P', ...BY_KIND, pageNumber } }),
  getTransBuy: (_?: SortValue, pageNumber = 1) =>
    ask<Deals>('getTransBuy', {
      body: {
        type: 'BATCH_BUYBACK,RENEWAL,MUATHAYDOI3P,MUATHAYDOINGAYTT',
        customerType: 'TYPE_3P',
        ...BY_KIND,
        pageNumber,
      },
    }),
  // With `bigToSmall` and page 2 the body asks for GIATRITHUCNHAN_TT in DESC order, page 2.
  // Without arguments it is NGAYTAO in ASC order, page 1.
  getTransBuyEarly: (sort: SortValue = SortType.farToNear, pageNumber = 1) =>
    ask<Deals>('getTransBuyEarly', { body: { type: 'BATCH_BUY_BEFORE_MATURITY', ...BY_CHOICE[sort], pageNumber } }),
  makeTrans: (orderId: string, dsbOrderIds: readonly object[] = []) =>
    ask<{ authVerificationId?: string }>('makeTrans', { body: { orderId, dsbOrderIds } }),
  checkAML: () => ask<{ isPass?: unknown }>('checkAML'),
  checkCollectedSTH: () => ask<{ collected?: unknown }>('checkCollectedSTH'),
  // Not in the table, so the action is put together by hand and has no fields of its own in this
  // state.
  getTncByTermMappingId: (termsId: string | number = 0): ApiAction<Whole<{ content?: string }>> => {
    const { uri, ...flags } = resourceHttp.getTncByTermMappingId;
    return { type: 'certificatesOfDeposit/GET_TNC_MAPPING_ID', meta: { ...flags, uri: Utils.format(uri, termsId) } };
  },
  // Goes round `ask` because the id is added to the address as a last segment instead of filling a
  // placeholder. Encoding keeps a slash or question mark in it from changing the path. It is a
  // step all the same, so its answer wipes the earlier ones.
  tncConfirm: (termsId: string | number) =>
    requests.tncConfirm(
      { status: 'AGREED', data: '' },
      {
        uri: `${resourceHttp.tncConfirm.uri}/${encodeURIComponent(termsId)}`,
        ...{ usingEdge: true, hideError: true, isGetFullResponse: true },
      },
    ) as ApiAction<Whole>,
  verify3p: () => ask<{ isValid?: string }>('verify3p'),
  certificateAccountList: (filter: Body) => ask<CertificateAccount[]>('certificateAccountList', { body: filter }),
  prePayment: (resale: Body) => ask<ResaleOffer>('prePayment', { body: resale }),
  prepare3p: (orderType: string = Tab3PType.BATCH_SELL) => ask<Prepared>('prepare3p', { body: { orderType } }),
};
