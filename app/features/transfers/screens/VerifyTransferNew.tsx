import { pop, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { ProofPage } from '#/flows/verification/ProofPage';
import { codeText } from '../ending/orderFacts';
import { useTransAccounting } from '../ending/useTransAccounting';
import type { VerifyTransferNewParams } from '../params';
import type { Challenge } from '../records';
import { transferOperations } from '../state/transfer';
import { proofTracking } from '../tracking';

const dataOf = ({ tokenTransaction, sessionId }: Challenge, isQRTransfer?: boolean) => ({
  tokenTransaction,
  sessionId: sessionId || '0',
  isQRTransfer,
});

/** Where the customer proves a transfer: with the code that came by SMS, a finger or face, or the soft token's PIN. */
export default function VerifyTransferNew({ route }: ScreenProps<VerifyTransferNewParams>) {
  const { prepared, isQRTransfer } = route.params;
  const { type, traceId, authVerificationId } = prepared;
  const { complete, busy } = useTransAccounting(prepared);

  const pay = (challenge: Challenge, authStr?: string) => {
    const { isNow, eVoucher, createTimeTransfer, subTypeTransfer, isAutoSchedule } = route.params;
    const { fromAcc, toBenefitAcc, luckyData } = route.params;
    const gift = { fromAcc, toBenefitAcc, luckyData };
    const rest = { challenge, isNow, eVoucher, createTimeTransfer, subTypeTransfer, isAutoSchedule, isQRTransfer };
    const body = { ...dataOf(challenge, isQRTransfer), authStr };
    return complete(
      { authVerificationId, request: (mode) => transferOperations.transfer(type, { ...body, type: mode }, traceId) },
      { ...rest, ...gift },
      { left: pop },
    );
  };

  return (
    <ProofPage<Challenge>
      prepared={prepared}
      challenge={route.params.challenge}
      challengeOf={() => transferOperations.challengeOf(prepared)}
      busy={busy}
      desOtp={codeText(prepared)}
      {...proofTracking(isQRTransfer)}
      onProof={pay}
      onCode={(challenge) =>
        replace('VerifyTransferSoftOTP', {
          ...route.params,
          challenge,
          dataTransfer: dataOf(challenge, isQRTransfer),
        })
      }
    />
  );
}
