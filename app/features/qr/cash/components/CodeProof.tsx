import type { ComponentProps } from 'react';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import type { CashCodeChallenge } from '../state';

type Props<Challenge extends CashCodeChallenge> = Omit<ComponentProps<typeof ChallengePage<Challenge>>, 'onProof'> & {
  onProof: (challenge: Challenge, proof: string) => unknown;
};

/** Where the customer answers what the bank has asked for. */
export const CodeProof = <Challenge extends CashCodeChallenge>({ onProof, ...props }: Props<Challenge>) => (
  <ChallengePage {...props} onProof={(challenge, proof) => proof && onProof(challenge, proof)} />
);

/** An answer as the bank takes it. */
export const proofOf = ({ tokenTransaction, sessionId }: CashCodeChallenge, otpInput: string) => ({
  tokenTransaction,
  sessionId: sessionId || '0',
  otpInput,
});
