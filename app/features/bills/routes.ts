import type { ScreenName } from '#/analytics/screenViews';
import type { FailedParams } from '#/components/results/Failed';
import type { Routes } from '#/core/routes';
import type {
  AutoDetailParams,
  AutoListParams,
  BillFormParams,
  BillPaymentConfirmParams,
  BillPaymentSuccessParams,
  SuccessScreenParams,
} from './params';
import type { PreparedTransaction } from './types';

type Opener = { previousScreenName?: ScreenName };

export type BillsRoutes = {
  BillPaymentV2Screen: Opener | undefined;
  HistoryBillPayment: Opener | undefined;
  BillPaymentCategoriesScreen: undefined;
  BillPaymentScreen: Opener | undefined;
  BillPaymentInfoScreen: BillFormParams;
  ElectricPayment: BillFormParams;
  FixedMobilePayment: BillFormParams | undefined;
  TicketForm: BillFormParams | undefined;
  MobilePaymentInfoScreen: BillFormParams;
  MobilePaymentInputScreen: BillFormParams | undefined;
  BillPaymentConfirmScreen: BillPaymentConfirmParams;
  BillPaymentSuccessScreen: BillPaymentSuccessParams;
  BillPaymentFailScreen: { message: string };
  AutoManagerBillScreen: AutoListParams;
  DetailAutoManagerBillScreen: AutoDetailParams;
  AutoPaymentOTPScreen: AutoDetailParams & { challenge: PreparedTransaction };
  SuccessScreen: SuccessScreenParams;
  FailedScreen: FailedParams | undefined;
};

const home = () => import('./screens/BillPaymentV2Screen');
const categories = () => import('./screens/BillPaymentCategoriesScreen');
const form = () => import('./screens/BillPaymentInfoScreen');
const mobileForm = () => import('./screens/MobilePaymentInfoScreen');

export const billsRoutes: Routes<BillsRoutes> = {
  BillPaymentV2Screen: { load: home },
  BillPaymentCategoriesScreen: { load: categories },
  BillPaymentInfoScreen: { load: form },
  // What older menus and links call them.
  HistoryBillPayment: { load: home },
  BillPaymentScreen: { load: categories },
  ElectricPayment: { load: form },
  FixedMobilePayment: { load: form },
  TicketForm: { load: form },
  MobilePaymentInputScreen: { load: mobileForm },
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
