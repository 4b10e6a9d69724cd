import type { DeeplinkEntry } from '#/core/deepLinks/tables';
import type { Routes } from '#/core/routes';
import type {
  BoughtVoucher,
  FaqEntry,
  HistoryEntry,
  LotusMember,
  MilesExchangeConfig,
  MilesExchangeResult,
  Shop,
  VoucherRecord,
} from './records';

/** How something that is paid in Kerno has ended. While it is pending nobody knows yet whether they were spent. */
export type Outcome<Answer> =
  | { end: 'success'; answer: Answer }
  | { end: 'pending' | 'failed'; code?: string; message?: string; answer?: undefined };

/** What was to be bought, at which price, and when that ended. */
export type VoucherOrder = { name?: string; price?: number; time: string };

export type VoucherDetailScreenParams = {
  vId: string;
  /** As the list or the purchase gives it; a link knows only the id. */
  itemVoucher?: VoucherRecord;
  /** Chosen in the store or among the customer's own. */
  paramRequest?: true;
  /** Named by a link, whose vouchers the bank keeps apart from the store's. */
  isLinked?: true;
  /** Asks at once whether it is to be used. */
  isUseNow?: boolean;
};

/** Who gets miles, and at which rate. */
export type FlightRedeemScreenParams = { member: LotusMember; VNAConfig: MilesExchangeConfig };
/** How many, and what they cost. */
export type ConfirmRedeemScreenParams = FlightRedeemScreenParams & { miles: number; Kernos: number };
type ResultRedeemScreenParams = { order: ConfirmRedeemScreenParams; outcome: Outcome<MilesExchangeResult> };

export type RewardsRoutes = {
  QZBRewardsScreen: { deeplinkData?: Partial<DeeplinkEntry>; isReset?: boolean } | undefined;
  RewardUserRankScreen: undefined;
  PointManagementScreen: undefined;
  HistoryPointOverviewScreen: undefined;
  HistoryPointDetailScreen: { item: HistoryEntry };
  AccumulationMechanismScreen: undefined;
  /** A category's id, "all" or "hot"; `fromParams` is set where there was nothing, or nothing was bought. */
  VoucherStoreScreen: { categorySelected?: string; backtoHome?: boolean; fromParams?: true } | undefined;
  MyPreferentialScreen: { isHome?: boolean } | undefined;
  VoucherDetailScreen: VoucherDetailScreenParams;
  AddressApplyVoucherScreen: { shops: Shop[] };
  VoucherSuccessFailScreen: { outcome: Outcome<BoughtVoucher>; order: VoucherOrder } | undefined;
  AskQuestionScreen: undefined;
  /** One answer to a question; without it the programme's terms. */
  TermDetaiScreen: { content: FaqEntry } | undefined;
  LotusMilesScreen: undefined;
  FlightRedeemScreen: FlightRedeemScreenParams;
  ConfirmRedeemScreen: ConfirmRedeemScreenParams;
  ResultRedeemScreen: ResultRedeemScreenParams;
  CardNumberGuide: undefined;
};

export const rewardsRoutes: Routes<RewardsRoutes> = {
  QZBRewardsScreen: { load: () => import('./screens/QZBRewardsScreen') },
  RewardUserRankScreen: { load: () => import('./screens/RewardUserRankScreen') },
  PointManagementScreen: { load: () => import('./screens/PointManagementScreen') },
  HistoryPointOverviewScreen: { load: () => import('./screens/HistoryPointOverviewScreen') },
  HistoryPointDetailScreen: { load: () => import('./screens/HistoryPointDetailScreen') },
  AccumulationMechanismScreen: { load: () => import('./screens/AccumulationMechanismScreen') },
  VoucherStoreScreen: { load: () => import('./screens/VoucherStoreScreen') },
  MyPreferentialScreen: { load: () => import('./screens/MyPreferentialScreen') },
  VoucherDetailScreen: { load: () => import('./screens/VoucherDetailScreen') },
  AddressApplyVoucherScreen: { load: () => import('./screens/AddressApplyVoucherScreen') },
  VoucherSuccessFailScreen: { load: () => import('./screens/VoucherSuccessFailScreen') },
  AskQuestionScreen: { load: () => import('./screens/AskQuestionScreen') },
  TermDetaiScreen: { load: () => import('./screens/TermDetaiScreen') },
  LotusMilesScreen: { load: () => import('./screens/LotusMilesScreen') },
  FlightRedeemScreen: { load: () => import('./screens/FlightRedeemScreen') },
  ConfirmRedeemScreen: { load: () => import('./screens/ConfirmRedeemScreen') },
  ResultRedeemScreen: { load: () => import('./screens/ResultRedeemScreen') },
  CardNumberGuide: { load: () => import('./screens/CardNumberGuide') },
};
