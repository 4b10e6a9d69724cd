import { amountText } from '#/components/fields/AmountLabel';
import { navigate } from '#/core/navigation';
import { t } from '#/core/translator';
import type { PreparedTransaction } from '#/features/bills/records';
import { useEnding } from '#/flows/verification/useEnding';
import { errorInfo, proofTracking, referenceOf } from '../tracking';
import type { TopUpOrder } from './records';
import { serviceOf } from './services';

/** Completes a top-up with the customer's proof and leads to its result. */
export function useRechargeVerify() {
  const { complete, busy } = useEnding();
  /** Without a proof for a top-up that the bank trusts. */
  const confirmOtp = (order: TopUpOrder, challenge: PreparedTransaction, authStr?: string) => {
    const { prepared, ...facts } = order;
    const { title: titleServices, ...rest } = facts;
    const { redoTransaction, ...service } = serviceOf(facts);
    const { facts: own = [], ...open } = service.open(facts);
    const { tokenTransaction, sessionId } = challenge;
    return complete(
      {
        authVerificationId: prepared.authVerificationId,
        request: (type) =>
          service.complete(
            prepared.isTrust
              ? { tokenTransaction, sessionId: '', otpInput: '', saveFast: '' }
              : { tokenTransaction, sessionId: sessionId || '0', authStr, type },
            prepared,
          ),
      },
      {
        proof: null,
        result: (answer) => service.showResult(facts, answer.tokenTransaction ?? tokenTransaction),
        open: { ...open, facts: [{ label: t('transfer.amount'), value: amountText(facts.amount) }, ...own] },
        failed: (failure) => ({
          ...rest,
          contractNo: referenceOf(facts),
          titleServices,
          redoTransaction,
          error_info: errorInfo(failure),
        }),
        away: facts.isNow === false ? { done: t('application.message_schedule_success') } : undefined,
        left: () => navigate('HomeScreen'),
        track: (how, failure) => proofTracking(facts, prepared.securityType, how, failure),
      },
    );
  };
  return { confirmOtp, busy };
}
