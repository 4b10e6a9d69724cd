import type { ApiAction, Body } from '#/core/api/types';
import { eventBus } from '#/core/eventBus';
import { push, type RouteName } from '#/core/navigation';
import type { PremiumAnswer } from '../insurance/records';
import { billPaymentOperations } from '../insurance/state';
import type { PreparedTransaction } from '../types';

/** A payment that the bank has prepared, on its way to its proof. */
export type ProofOrder = {
  pays: 'premium';
  prepared: PreparedTransaction;
  amount: number;
  /** What the customer is known by where the money goes. */
  contractNo: string;
};
/** The bank has asked for the customer's proof. */
export type ChallengedOrder = ProofOrder & { challenge?: PreparedTransaction };
export type CodeOrder = ProofOrder & { challenge: PreparedTransaction };

type Road = {
  codeScreen: 'PrudentialVerifySoftOtp';
  complete: (body: Body, order: ProofOrder) => ApiAction<PremiumAnswer>;
  /** What only a payment that was made has in its answer. */
  proof: (answer: PremiumAnswer) => unknown;
  showResult: (answer: PremiumAnswer, order: ProofOrder) => void;
  /** Where a refused payment begins again. */
  redoTransaction?: RouteName;
};

export const ROADS: Record<ProofOrder['pays'], Road> = {
  premium: {
    codeScreen: 'PrudentialVerifySoftOtp',
    complete: (body, { prepared: { traceId } }) => billPaymentOperations.completeBill(body, { traceId }),
    proof: ({ data }) => data?.tranSn,
    showResult: ({ message, data = {} }) =>
      push('PrudentialSuccess', { message, receipt: data, onSwitchTransaction: () => eventBus.emit('user_home') }),
    redoTransaction: 'InsuranceScreen',
  },
};
