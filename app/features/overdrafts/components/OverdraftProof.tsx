import { Page } from '#/components/pages/Page';
import { Verify } from '#/flows/verification/Verify';
import type { VerifyChallenge } from '../state/records';

type Props = { title: string; challenge: VerifyChallenge; busy: boolean; onProof: (code?: string) => void };

/** Where the customer proves what is to happen with an overdraft. */
export const OverdraftProof = ({ title, challenge, busy, onProof }: Props) => (
  <Page title={title} isBottomSubLayout>
    <Verify data={challenge} loading={busy} onComplete={onProof} />
  </Page>
);

/** What the bank knows a proof by. */
export const proofOf = ({ tokenTransaction, sessionId }: VerifyChallenge, otpInput?: string) => ({
  tokenTransaction,
  sessionId: sessionId || '0',
  otpInput,
});
