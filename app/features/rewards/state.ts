import type { AnyAction, ApiAction, Body } from '#/core/api/types';
import { type RequestId, resourceHttp } from '#/core/house';
import { answer, slice } from '#/core/slice';
import { dispatch, getState } from '#/core/store';
import { Utils } from '#/core/utils';
import type {
  BoughtVoucher,
  FaqEntry,
  FaqGroup,
  GuideStep,
  HistoryEntry,
  LotusGuideItem,
  LotusMember,
  LoyaltyCategory,
  Mechanism,
  MilesExchangeAuth,
  MilesExchangeConfig,
  MilesExchangeResult,
  Parameter,
  Points,
  RankInfo,
  RewardsPage,
  VoucherDetailRecord,
  VoucherRecord,
} from './records';

/** What several screens of the programme show, or one shows again. All else stays with the screen that asked for it. */
const initial = {
  listRankComplete: null as { data?: RankInfo[] } | null,
  myRankComplete: null as { rankCode?: string } | null,
  myPointComplete: null as Points | null,
  listCategoryComplete: null as LoyaltyCategory[] | null,
  hotDealsComplete: null as VoucherRecord[] | null,
  /** Vouchers that the customer can still use. */
  myTotalVoucherValid: null as number | null,

  // The programme's own texts.
  rankMechanismComplete: null as Mechanism | null,
  parameterByCodeComplete: null as Parameter | null,
  parameterByBenefitComplete: null as Parameter | null,
  listFaqsComplete: null as FaqGroup[] | null,
  listQuesComplete: null as FaqEntry[] | null,
  voucherDetailGuideComplete: null as GuideStep[] | null,
  faqLotusMilesComplete: null as LotusGuideItem[] | null,
  parameterLotusComplete: null as { content?: string }[] | null,
};
export type LoyaltyV2State = typeof initial;

const UNUSED = 0;

export const loyaltyV2 = slice('loyalty', initial, {
  getListRank: { type: 'LIST_RANK', request: 'getListRank', keeps: 'listRankComplete' },
  getMyRank: { type: 'MYRANK', request: 'getMyRank', keeps: 'myRankComplete' },
  getMyPoint: { type: 'MYPOINT', request: 'getMyPoint', keeps: 'myPointComplete' },
  getCategory: { type: 'CATEGORY', request: 'getCategoryLoyalty', keeps: 'listCategoryComplete' },
  getHotDeals: { type: 'HOT_DEALS', request: 'getHotDeals', keeps: 'hotDealsComplete' },
  getMyVoucher: {
    type: 'GET_MY_VOUCHER',
    request: 'getMyVoucher',
    keeps: (state: LoyaltyV2State, { payload, meta }: AnyAction) => {
      const { type } = (meta?.body ?? {}) as { type?: number };
      const { totalElements = 0 } = (payload ?? {}) as Partial<RewardsPage<VoucherRecord>>;
      return { myTotalVoucherValid: type === UNUSED ? totalElements : state.myTotalVoucherValid };
    },
    gives: answer<RewardsPage<VoucherRecord>>(),
  },

  getPointMechanism: { type: 'POINT_MECHANISM', request: 'getPointMechanism', keeps: 'rankMechanismComplete' },
  getRankNotice: { type: 'GET_PARAMETER_BY_CODE', request: 'getParameterByCode', keeps: 'parameterByCodeComplete' },
  getBenefitsNote: {
    type: 'GET_PARAMETER_BY_BENEFIT',
    request: 'getParameterByCode',
    keeps: 'parameterByBenefitComplete',
  },
  getFaqs: { type: 'FAQS', request: 'getFaqsLoyalty', keeps: 'listFaqsComplete' },
  getTerms: { type: 'QUES', request: 'getFaqsLoyalty', keeps: 'listQuesComplete' },
  getGuideVoucher: { type: 'VOUCHER_DETAIL_GUIDE', request: 'getFaqsLoyalty', keeps: 'voucherDetailGuideComplete' },
  getFaqsLotusMiles: { type: 'LOTUS_FAQS', request: 'getFaqsLoyalty', keeps: 'faqLotusMilesComplete' },
  getParameterLotusMiles: {
    type: 'GET_PARAMETER_LOTUSMILES',
    request: 'getFaqsLoyalty',
    keeps: 'parameterLotusComplete',
  },

  searchVoucher: { type: 'SEARCH_VOUCHER', request: 'searchVoucher', gives: answer<RewardsPage<VoucherRecord>>() },
  searchHotDeals: { type: 'SEARCH_HOT_DEALS', request: 'searchHotDeals', gives: answer<VoucherRecord[]>() },
  getVoucherDetail: {
    type: 'VOUCHER_DETAIL',
    request: 'getVoucherDetail',
    gives: answer<VoucherDetailRecord>(),
    needs: 'name',
  },
  getVoucherDetailFromDeepLink: {
    type: 'VOUCHER_DETAIL',
    request: 'getVoucherDetailFromDeepLink',
    gives: answer<VoucherDetailRecord>(),
    needs: 'name',
  },
  getAuthVerificationId: {
    type: 'AUTH_VERIFICATION',
    request: 'getAuthVerificationId',
    gives: answer<{ authVerificationId: string; transactionId: string }>(),
    needs: 'authVerificationId',
  },
  buyVoucher: { type: 'BUY_VOUCHER', request: 'buyVoucher', gives: answer<BoughtVoucher>() },
  useVoucher: { type: 'USE_VOUCHER', request: 'useVoucer' },
  myVoucherHistory: { type: 'MY_HISTORY', request: 'myHistoryPoint', gives: answer<RewardsPage<HistoryEntry>>() },
  memberLotusInfo: {
    type: 'LOTUS_MEMBER_INFOR',
    request: 'lotusMemberNo',
    gives: answer<{ data?: LotusMember; message?: string }>(),
  },
  pointType: { type: 'POINT_TYPE', request: 'lotusPointConfig', gives: answer<MilesExchangeConfig[]>() },
  getAuthLotusMiles: {
    type: 'AUTH_VERIFICATION_LOTUS',
    request: 'getAuthLotusMiles',
    gives: answer<MilesExchangeAuth>(),
    needs: 'authVerificationId',
  },
  exchangeMiles: { type: 'EXCHANGE_MILES_INFOR', request: 'lotusExchange', gives: answer<MilesExchangeResult>() },
});

const { getRankNotice, getBenefitsNote, getFaqs, getTerms, ...operations } = loyaltyV2.operations;

/** What the value holds cannot change the path. */
const at = (request: RequestId, value: string) => ({ uri: Utils.format(resourceHttp[request].uri, value) });
const paper = (code: string) => [undefined, at('getFaqsLoyalty', code)] as const;

export const loyaltyOperations = {
  ...operations,
  getPointMechanism: (code: string) => operations.getPointMechanism(undefined, at('getPointMechanism', code)),
  getParameterByCode: (code: 'BENEFITS_NOTE' | 'RANK_UPDATE_TIME_NOTICE') =>
    (code === 'BENEFITS_NOTE' ? getBenefitsNote : getRankNotice)(undefined, at('getParameterByCode', code)),
  getVoucherDetail: (id: string) => operations.getVoucherDetail(undefined, at('getVoucherDetail', id)),
  getVoucherDetailFromDeepLink: (id: string) =>
    operations.getVoucherDetailFromDeepLink(undefined, at('getVoucherDetailFromDeepLink', id)),
  /** Questions with their answers, or the programme's terms. */
  getFaqsLoyalty: <Code extends 'FAQ' | 'TC'>(code: Code) =>
    (code === 'TC' ? getTerms : getFaqs)(...paper(code)) as ApiAction<Code extends 'TC' ? FaqEntry[] : FaqGroup[]>,
  getGuideVoucher: () => operations.getGuideVoucher(...paper('GUIDE')),
  getFaqsLotusMiles: () => operations.getFaqsLotusMiles(...paper('EXCHANGE_POINT_VNA')),
  getParameterLotusMiles: () => operations.getParameterLotusMiles(...paper('GUIDE_VNA')),
};

export const firstVouchers = (type = UNUSED, page = 0): Body => ({
  type,
  page,
  size: 20,
  sort: 'orderDate,desc',
  cif: getState().user.cif,
});

/** After Kerno were spent, or may have been: no screen below shows what was there before. */
export function refreshRewards() {
  const quietly = { hideError: true };
  dispatch(loyaltyOperations.getMyPoint(undefined, quietly));
  dispatch(loyaltyOperations.getMyVoucher(firstVouchers(), quietly));
}
