/*
 * Declares the insurance screens twice over: the type says which params each route takes, and the
 * table says which module to load for it. Modules are imported only when load is called. The
 * payment runs from the policy form over confirmation and proof to success, and the offer routes
 * hand one offer along; both carry their data in the params.
 */
import type { SuccessParams } from '#/components/results/Success';
import type { Routes } from '#/core/routes';
import type { PaymentAccount } from '#/features/accounts/state/records';
import type { ChallengedOrder, CodeOrder } from '../catalogue/proof/roads';
import type { PreparedTransaction } from '../records';
import type { Offer } from './offers/samples';
import type { OtherFee, Policy, PremiumReceipt } from './records';

type OtherFeeParams = Pick<Policy, 'otherFees' | 'premiumAmount'> & {
  /** What was chosen before. */
  otherFee?: OtherFee;
  /**
   * Still the text as typed; it becomes a number only when the premium is summed up.
   */
  otherAmount?: string;
  onSelectOtherFee: (chosen: { other: OtherFee; amount: string }) => void;
};

/**
 * What the form has worked out, ready to be shown. Here apl and opl are the sums being paid back,
 * 0 when unticked, and not the limits in policy. With a premium of 3,000,000, an apl of 500,000
 * and another fee of 70,000, totalAmount is 3,570,000.
 */
type ConfirmParams = {
  contractNo: string;
  account: PaymentAccount;
  policy: Policy;
  prepared: PreparedTransaction;
  isFeeSchedule: boolean;
  apl: number;
  opl: number;
  otherFee?: OtherFee;
  otherAmount: number;
  totalAmount: number;
};

export type InsuranceRoutes = {
  InsuranceScreen: undefined;
  PrudentialOption: undefined;
  PrudentialInfo: undefined;
  PrudentialOtherFee: OtherFeeParams;
  PrudentialConfirm: ConfirmParams;
  PrudentialVerify: ChallengedOrder;
  PrudentialVerifySoftOtp: CodeOrder;
  PrudentialSuccess: SuccessParams & { message?: string; receipt: PremiumReceipt };
  Insurance: undefined;
  ContractManagement: undefined;
  InsuranceDetails: Offer;
  GenderType: Offer;
  InsuranceList: Offer;
};

/**
 * Shared by two routes, whose screen tells them apart by the route name. Renaming either route
 * means changing that screen too.
 */
const menu = () => import('./screens/InsuranceScreen');

export const insuranceRoutes: Routes<InsuranceRoutes> = {
  InsuranceScreen: { load: menu },
  PrudentialOption: { load: menu },
  PrudentialInfo: { load: () => import('./screens/PrudentialInfo') },
  PrudentialOtherFee: { load: () => import('./screens/PrudentialOtherFee') },
  PrudentialConfirm: { load: () => import('./screens/PrudentialConfirm') },
  PrudentialVerify: { load: () => import('../catalogue/proof/ProofScreen') },
  PrudentialVerifySoftOtp: { load: () => import('../catalogue/proof/SoftCodeScreen') },
  PrudentialSuccess: { load: () => import('./screens/PrudentialSuccess') },
  Insurance: { load: () => import('./offers/Insurance') },
  ContractManagement: { load: () => import('./offers/ContractManagement') },
  InsuranceDetails: { load: () => import('./offers/InsuranceDetails') },
  GenderType: { load: () => import('./offers/GenderType') },
  InsuranceList: { load: () => import('./offers/InsuranceList') },
};
