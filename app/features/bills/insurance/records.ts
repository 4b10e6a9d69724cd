import type { AuthVerifyStep } from '#/flows/verification/client';

/** What can be paid on a policy beside its premium. */
export type OtherFee = { code: string; name: string };

export type Policy = {
  /** Whose policy it is, and until when it is paid. */
  poName: string;
  paidToDate: string;
  /** Only a policy in force takes more than its premium. */
  policyStatus: string;
  /** What is due now; 0 when nothing is. */
  premiumAmount: number;
  /** The most that can be paid back of a premium that the insurer has advanced, and of a loan on the policy. */
  apl: number;
  opl: number;
  otherFees?: OtherFee[];
};

export type PremiumReceipt = {
  provider?: string;
  policyNum?: string;
  poName?: string;
  amount?: number;
  tranSn?: string;
  tranDate?: string;
};

export type PremiumAnswer = {
  message?: string;
  data?: PremiumReceipt & { completed?: boolean; verifies?: AuthVerifyStep[]; authVerificationId?: string };
};
