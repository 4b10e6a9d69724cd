import type { AnyAction, ApiAction, ApiMeta, Body } from '#/core/api/types';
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

const keeps =
  (field: keyof LoyaltyV2State) =>
  (_: LoyaltyV2State, { payload }: AnyAction) => ({ [field]: payload ?? null });

export const loyaltyV2 = slice(
  'loyalty',
  initial,
  {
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
  },
  {
    'loyalty/POINT_MECHANISM_COMPLETED': keeps('rankMechanismComplete'),
    'loyalty/GET_PARAMETER_BY_CODE_COMPLETED': keeps('parameterByCodeComplete'),
    'loyalty/GET_PARAMETER_BY_BENEFIT_COMPLETED': keeps('parameterByBenefitComplete'),
    'loyalty/FAQS_COMPLETED': keeps('listFaqsComplete'),
    'loyalty/QUES_COMPLETED': keeps('listQuesComplete'),
    'loyalty/VOUCHER_DETAIL_GUIDE_COMPLETED': keeps('voucherDetailGuideComplete'),
    'loyalty/LOTUS_FAQS_COMPLETED': keeps('faqLotusMilesComplete'),
    'loyalty/GET_PARAMETER_LOTUSMILES_COMPLETED': keeps('parameterLotusComplete'),
  },
);

/** What its values hold cannot change the path. */
const asks =
  <Answer, Values extends string[] = []>(type: string, request: RequestId) =>
  (...values: [...Values, body?: Body]) => {
    const body = values.find((value) => typeof value === 'object') as Body | undefined;
    const { uri, ...entry } = resourceHttp[request];
    const path = Utils.format(uri, ...values.filter((value) => typeof value === 'string'));
    return { type: `loyalty/${type}`, meta: { ...entry, uri: path, ...(body && { body }) } } as ApiAction<Answer>;
  };

export const loyaltyOperations = {
  ...loyaltyV2.operations,
  getMyVoucher: (body: Body, flags?: Partial<ApiMeta>) => loyaltyV2.operations.getMyVoucher(body, flags),
  getPointMechanism: asks<Mechanism, [code: string]>('POINT_MECHANISM', 'getPointMechanism'),
  getParameterByCode: (code: 'BENEFITS_NOTE' | 'RANK_UPDATE_TIME_NOTICE') =>
    asks<Parameter, [code: string]>(
      code === 'BENEFITS_NOTE' ? 'GET_PARAMETER_BY_BENEFIT' : 'GET_PARAMETER_BY_CODE',
      'getParameterByCode',
    )(code),
  searchVoucher: asks<RewardsPage<VoucherRecord>>('SEARCH_VOUCHER', 'searchVoucher'),
  searchHotDeals: asks<VoucherRecord[]>('SEARCH_HOT_DEALS', 'searchHotDeals'),
  getVoucherDetail: asks<VoucherDetailRecord, [id: string]>('VOUCHER_DETAIL', 'getVoucherDetail'),
  getVoucherDetailFromDeepLink: asks<VoucherDetailRecord, [id: string]>(
    'VOUCHER_DETAIL',
    'getVoucherDetailFromDeepLink',
  ),
  getGuideVoucher: () => asks<GuideStep[], [code: string]>('VOUCHER_DETAIL_GUIDE', 'getFaqsLoyalty')('GUIDE'),
  /** Questions with their answers, or the programme's terms. */
  getFaqsLoyalty: <Code extends 'FAQ' | 'TC'>(code: Code) =>
    asks<Code extends 'TC' ? FaqEntry[] : FaqGroup[], [code: string]>(
      code === 'TC' ? 'QUES' : 'FAQS',
      'getFaqsLoyalty',
    )(code),
  getFaqsLotusMiles: () => asks<LotusGuideItem[], [code: string]>('LOTUS_FAQS', 'getFaqsLoyalty')('EXCHANGE_POINT_VNA'),
  getParameterLotusMiles: () =>
    asks<{ content?: string }[], [code: string]>('GET_PARAMETER_LOTUSMILES', 'getFaqsLoyalty')('GUIDE_VNA'),
  getAuthVerificationId: asks<{ authVerificationId?: string; transactionId?: string }>(
    'AUTH_VERIFICATION',
    'getAuthVerificationId',
  ),
  buyVoucher: asks<BoughtVoucher>('BUY_VOUCHER', 'buyVoucher'),
  useVoucher: asks<unknown>('USE_VOUCHER', 'useVoucer'),
  myVoucherHistory: asks<RewardsPage<HistoryEntry>>('MY_HISTORY', 'myHistoryPoint'),
  memberLotusInfo: asks<LotusMember>('LOTUS_MEMBER_INFOR', 'lotusMemberNo'),
  pointType: asks<MilesExchangeConfig[]>('POINT_TYPE', 'lotusPointConfig'),
  getAuthLotusMiles: asks<MilesExchangeAuth>('AUTH_VERIFICATION_LOTUS', 'getAuthLotusMiles'),
  exchangeMiles: asks<MilesExchangeResult>('EXCHANGE_MILES_INFOR', 'lotusExchange'),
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
