import type { Failure } from '#/core/api/types';
import { popToPop, push } from '#/core/navigation';
import { getState } from '#/core/store';
import { accountText } from '#/core/utils/figures';
import { orderFacts } from '#/features/transfers/ending/orderFacts';
import type { Challenge } from '#/features/transfers/records';
import { transferOperations } from '#/features/transfers/state/transfer';
import { reportFailure } from '#/features/transfers/tracking';
import { useEnding } from '#/flows/verification/useEnding';
import type { GiftOrder } from './card';

const METHODS: Record<string, string> = { SO: 'SoftToken', FP: 'Biometric' };
/** A gift that the bank trusts has no method to tell of. */
const methodOf = ({ isTrust, securityType = '' }: Challenge) => (isTrust ? '' : (METHODS[securityType] ?? 'SMS OTP'));

const showFailure = (message?: string) => push('SendLuckyMoney2024Fail', { message });

/** How a gift ends, whether or not the bank wants a proof for it. */
export function useGiftEnding({ prepared, content, cardSelected }: GiftOrder) {
  const { complete, busy } = useEnding();

  const report = (failure?: Failure, method = '') =>
    reportFailure({ ...prepared, type: 'N' }, { isNow: true }, failure, method);
  /** Nothing could be sent without the bank's word on the proof. */
  const noChallenge = (failure: Failure) => {
    if (getState().user.cifNo) report(failure);
    popToPop();
    showFailure(failure.answered ? failure.message : undefined);
  };
  const send = (challenge: Challenge, otpInput = '') => {
    const { tokenTransaction, sessionId } = challenge;
    const body = { tokenTransaction, sessionId: sessionId || '0', otpInput };
    return complete(
      { request: () => transferOperations.transferLuckyMoney2024(body) },
      {
        proof: null,
        result: (answer) =>
          push('SendLuckyMoney2024Success', { ...prepared, ...answer, ...challenge, content, cardSelected }),
        open: {
          at: 'accounts',
          facts: orderFacts({ ...prepared, lblBenefitAcc: accountText(prepared.lblBenefitAcc) }),
        },
        refused: (failure) => showFailure(failure?.message),
        track: (how, failure) => how === 'refused' && report(failure, methodOf(challenge)),
      },
    );
  };
  return { send, noChallenge, busy };
}
