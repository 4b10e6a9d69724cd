import type { ComponentProps } from 'react';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import type { VerifyChallenge } from '../state/records';

/** Where the customer proves what is to happen with an overdraft. */
export const OverdraftProof = (props: ComponentProps<typeof ChallengePage<VerifyChallenge>>) => (
  <ChallengePage {...props} isBottomSubLayout />
);

/** What the bank knows a proof by. */
export const proofOf = ({ tokenTransaction, sessionId }: VerifyChallenge, otpInput?: string) => ({
  tokenTransaction,
  sessionId: sessionId || '0',
  otpInput,
});
