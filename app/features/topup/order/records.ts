import type { SuccessParams } from '#/components/results/Success';
import type { PreparedTransaction } from '#/features/bills/records';
import type { Kind } from './kinds';

/** What is bought, as the confirmation, the result and the bank's reports tell it. */
export type TopUpFacts = {
  title: string;
  serviceTypeCode: Kind | 'vetc' | 'vietduc';
  /** Whom it is bought from. */
  selectedService: string;
  /** What the customer is known by there. */
  contractNo?: string;
  amount: number;
  tranDate: string;
  rolloutAccountNo: string;
  /** False for a later day. */
  isNow?: boolean;
  /** Where a bought card is sent. */
  email?: string;
  mobile?: string;
};

/** A prepared top-up on its way to its result. */
export type TopUpOrder = TopUpFacts & { prepared: PreparedTransaction };
/** It waits for the customer's proof. */
export type ChallengedOrder = TopUpOrder & { challenge?: PreparedTransaction };

export type TopUpResultParams = TopUpFacts & SuccessParams;

/** A prepaid card that is loaded; the bank prepares it once the customer has looked at it. */
export type CardLoad = TopUpFacts & { contractNo: string; serviceId: string | number };

/** A toll account and what is put on it. */
export type TollOrder = TopUpOrder & {
  accountName: string;
  accountType?: string;
  /** With a top-up every month: when it begins, and its day. */
  startDate?: string;
  payDay?: string;
};
export type TollResultParams = TopUpFacts & SuccessParams & { /** Why the result is still open. */ message?: string };
