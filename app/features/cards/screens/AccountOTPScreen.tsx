import type { ScreenProps } from '#/core/routes';
import type { Prepared } from '#/features/accounts/state/records';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import { useEnding } from '#/flows/verification/useEnding';
import { endsOf, pay, proofTracking } from '../repayment';
import type { CardsRoutes } from '../routes';

/** Where the customer proves a repayment. */
export default function AccountOTPScreen({ route }: ScreenProps<CardsRoutes['AccountOTPScreen']>) {
  const { cardPrePayApi, again, ...repayment } = route.params;
  const { complete, busy } = useEnding();
  const prove = ({ sessionId, tokenTransaction, securityType }: Prepared, otpInput?: string) =>
    complete(
      { request: () => pay({ sessionId, tokenTransaction, otpInput, toTime: repayment.toTime }) },
      endsOf(repayment, securityType),
    );
  return (
    <ChallengePage {...proofTracking(repayment)} challenge={cardPrePayApi} again={again} busy={busy} onProof={prove} />
  );
}
