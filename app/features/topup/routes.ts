import type { Routes } from '#/core/routes';
import type { BillPaymentCompleteResult, PaymentOrder, PreparedTransaction } from '#/features/bills/records';
import type { PaymentVoucher } from '#/features/partners/vouchers/records';
import type {
  CardLoad,
  ChallengedOrder,
  TollOrder,
  TollResultParams,
  TopUpOrder,
  TopUpResultParams,
} from './order/records';
import type { TollAccount } from './state/vetc';

type Opener = { previousScreenName?: 'home' | 'topup' | 'topup_service_selection' };

/** As menus open a form. */
type FormParams = Opener & { title?: string; groupType?: string; serviceTypeCode?: string };
/** What was paid before can be paid again. */
type AgainParams = FormParams & { contractNo?: string; amount?: string; serviceId?: string };

export type CardMobileParams = Opener & {
  title?: string;
  categoryCode?: string;
  contractNo?: string;
  /** With it the form pays again what was paid before: number and carrier stay as they are. */
  amount?: string;
  serviceCode?: string;
  serviceName?: string;
  subGroupCode?: number;
  /** Of the category, for carriers without e-vouchers of their own. */
  eVoucherCode?: string;
  groupType?: string;
  serviceTypeCode?: string;
};

export type TopUpConfirmParams = PaymentOrder & {
  title: string;
  /** The account that pays, as the form showed it. */
  fromAcc: string;
  availableBalance?: number;
  supplier: string;
  eVoucher?: PaymentVoucher;
};

export type TopupRoutes = {
  RechargeScreen: Opener | undefined;
  RechargeScreenV2: Opener | undefined;
  ListRechargeScreen: Opener | undefined;
  ListRechargeScreenV2: Opener | undefined;
  CardMobileScreen: AgainParams | undefined;
  CardMobileScreenV2: CardMobileParams | undefined;
  BuyCardRechargeConfirmV2: TopUpConfirmParams;
  RechargeSuccessScreen: { title: string; receipt: BillPaymentCompleteResult };
  BuyCardRechargeScreen: AgainParams | undefined;
  PayFeeScreen: AgainParams | undefined;
  BuyCardConfirmScreen: TopUpOrder;
  BuyGameCardConfirmScreen: TopUpOrder;
  RechargeOTPScreenNew: ChallengedOrder;
  VerifyRechargeSoftOTP: TopUpOrder & { challenge: PreparedTransaction };
  BuyingCardSuccess: TopUpResultParams;
  RechargeGameSuccess: TopUpResultParams;
  VETCScreen: AgainParams | undefined;
  /** `number` is what the customer typed to find the account. */
  VETCVerifyScreen: { title: string; number: string; toll: TollAccount; rolloutAccountNo?: string };
  VETCConfirmScreen: TollOrder;
  VETCPolicy: undefined;
  VETCSuccessScreen: TollResultParams;
  GameTopupScreen: AgainParams | undefined;
  RechargeCardScreen: AgainParams | undefined;
  RechargeCardConfirmScreen: CardLoad;
  ScheduleRechargeScreen: undefined;
  UtilitiesScreen: undefined;
  BuyCardRechargeConfirm: TopUpOrder;
  RechargeOTPScreen: ChallengedOrder;
  VetcOTPScreen: ChallengedOrder;
};

const home = () => import('./screens/RechargeScreen');
const codeForm = () => import('./screens/PayFeeScreen');
const result = () => import('./screens/BuyingCardSuccess');
const proof = () => import('./screens/RechargeOTPScreenNew');

export const topupRoutes: Routes<TopupRoutes> = {
  // Links and older menus know some screens by their first names.
  RechargeScreen: { load: home },
  RechargeScreenV2: { load: home },
  ListRechargeScreen: { load: () => import('./screens/ListRechargeScreen') },
  ListRechargeScreenV2: { load: () => import('./screens/ListRechargeScreenV2') },
  CardMobileScreen: { load: () => import('./screens/CardMobileScreen') },
  CardMobileScreenV2: { load: () => import('./screens/CardMobileScreenV2') },
  BuyCardRechargeConfirm: { load: () => import('./screens/BuyCardRechargeConfirm') },
  BuyCardRechargeConfirmV2: { load: () => import('./screens/BuyCardRechargeConfirmV2') },
  RechargeSuccessScreen: { load: () => import('./screens/RechargeSuccessScreen') },
  BuyCardRechargeScreen: { load: () => import('./screens/BuyCardRechargeScreen') },
  PayFeeScreen: { load: codeForm },
  GameTopupScreen: { load: codeForm },
  BuyCardConfirmScreen: { load: () => import('./screens/BuyCardConfirmScreen') },
  BuyGameCardConfirmScreen: { load: () => import('./screens/BuyGameCardConfirmScreen') },
  RechargeOTPScreenNew: { load: proof },
  RechargeOTPScreen: { load: proof },
  VetcOTPScreen: { load: proof },
  VerifyRechargeSoftOTP: { load: () => import('./screens/VerifyRechargeSoftOTP') },
  BuyingCardSuccess: { load: result },
  RechargeGameSuccess: { load: result },
  VETCScreen: { load: () => import('./screens/VETCScreen') },
  VETCVerifyScreen: { load: () => import('./screens/VETCVerifyScreen') },
  VETCConfirmScreen: { load: () => import('./screens/VETCConfirmScreen') },
  VETCPolicy: { load: () => import('./screens/VETCPolicy') },
  VETCSuccessScreen: { load: () => import('./screens/VETCSuccessScreen') },
  RechargeCardScreen: { load: () => import('./screens/RechargeCardScreen') },
  RechargeCardConfirmScreen: { load: () => import('./screens/RechargeCardConfirmScreen') },
  ScheduleRechargeScreen: { load: () => import('./screens/ScheduleRechargeScreen') },
  UtilitiesScreen: { load: () => import('./screens/UtilitiesScreen') },
};
