/*
 * Ties the name of each bill screen to the parameters it takes and to a function that imports its
 * module. A screen reads its own entry of the type through ScreenProps, so a changed parameter
 * shows up as a type error in the screen that uses it. The imports up here are types and vanish at
 * run time; the modules themselves come in through the loaders. A new screen needs an entry both
 * in the type and in the map under it.
 */
import type { ScreenName } from '#/analytics/screenViews';
import type { FailedParams } from '#/components/results/Failed';
import type { Routes } from '#/core/routes';
import type { Again } from '#/flows/verification/useNewCode';
import type { ChallengedOrder, CodeOrder } from './catalogue/proof/roads';
import type {
  AutoDetailParams,
  AutoListParams,
  BillPaymentConfirmParams,
  BillPaymentInfoScreenParams,
  BillPaymentSuccessParams,
  CatalogueConfirmParams,
  CatalogueFormParams,
  MobilePaymentInfoScreenParams,
  SuccessScreenParams,
} from './params';
import type { PreparedTransaction } from './records';

/**
 * Lets a caller say which screen it came from; BillPaymentV2Screen passes that name on to its
 * screen view.
 */
type Opener = { previousScreenName?: ScreenName };

/**
 * Where undefined is part of the type, the screen may be opened with no parameters at all and has
 * to read them with a fallback, as in route.params?.previousScreenName.
 */
export type BillsRoutes = {
  BillPaymentV2Screen: Opener | undefined;
  HistoryBillPayment: Opener | undefined;
  BillPaymentCategoriesScreen: undefined;
  BillPaymentScreen: Opener | undefined;
  BillPaymentInfoScreen: BillPaymentInfoScreenParams;
  ElectricPayment: CatalogueFormParams | undefined;
  FixedMobilePayment: CatalogueFormParams | undefined;
  TicketForm: CatalogueFormParams | undefined;
  MobilePaymentInputScreen: CatalogueFormParams | undefined;
  BillingVerifyScreen: CatalogueConfirmParams;
  BillingTransferVerifyScreen: ChallengedOrder;
  BillPaymentOTPScreen: ChallengedOrder;
  BillingTransferVerifySoftOtpScreen: CodeOrder;
  MobilePaymentInfoScreen: MobilePaymentInfoScreenParams;
  BillPaymentConfirmScreen: BillPaymentConfirmParams;
  BillPaymentSuccessScreen: BillPaymentSuccessParams;
  BillPaymentFailScreen: { message: string };
  AutoManagerBillScreen: AutoListParams;
  DetailAutoManagerBillScreen: AutoDetailParams;
  /**
   * Needs all that the detail screen had, plus the challenge already sent and the function that
   * asks for another. That function makes these parameters more than plain data, so they can't be
   * written out and read back.
   */
  AutoPaymentOTPScreen: AutoDetailParams & { challenge: PreparedTransaction; again: Again<PreparedTransaction> };
  SuccessScreen: SuccessScreenParams;
  FailedScreen: FailedParams | undefined;
};

/**
 * Four names share this loader, and two share the proof one. They remain separate routes with
 * parameters of their own, although the module behind them is the same.
 */
const olderForm = () => import('./catalogue/CatalogueBillForm');
const proof = () => import('./catalogue/proof/ProofScreen');
const categories = () => import('./screens/BillPaymentCategoriesScreen');
const form = () => import('./screens/BillPaymentInfoScreen');
const mobileForm = () => import('./screens/MobilePaymentInfoScreen');

/**
 * Each import sits inside a function, so a module isn't fetched before its load is called. Turning
 * one into a plain import at the top would pull that screen in together with this map.
 */
export const billsRoutes: Routes<BillsRoutes> = {
  BillPaymentV2Screen: { load: () => import('./screens/BillPaymentV2Screen') },
  BillPaymentCategoriesScreen: { load: categories },
  BillPaymentInfoScreen: { load: form },
  // Bills of the older catalogue, for as long as the bank serves some there.
  HistoryBillPayment: { load: () => import('./catalogue/BillHub') },
  BillPaymentScreen: { load: () => import('./catalogue/BillDirectory') },
  ElectricPayment: { load: olderForm },
  FixedMobilePayment: { load: olderForm },
  TicketForm: { load: olderForm },
  MobilePaymentInputScreen: { load: olderForm },
  BillingVerifyScreen: { load: () => import('./catalogue/BillingVerifyScreen') },
  BillingTransferVerifyScreen: { load: proof },
  BillPaymentOTPScreen: { load: proof },
  BillingTransferVerifySoftOtpScreen: { load: () => import('./catalogue/proof/SoftCodeScreen') },
  MobilePaymentInfoScreen: { load: mobileForm },
  BillPaymentConfirmScreen: { load: () => import('./screens/BillPaymentConfirmScreen') },
  BillPaymentSuccessScreen: { load: () => import('./screens/BillPaymentSuccessScreen') },
  BillPaymentFailScreen: { load: () => import('./screens/BillPaymentFailScreen') },
  AutoManagerBillScreen: { load: () => import('./screens/AutoManagerBillScreen') },
  DetailAutoManagerBillScreen: { load: () => import('./screens/DetailAutoManagerBillScreen') },
  AutoPaymentOTPScreen: { load: () => import('./screens/AutoPaymentOTPScreen') },
  SuccessScreen: { load: () => import('./screens/SuccessScreen') },
  FailedScreen: { load: () => import('#/components/results/Failed') },
};
