import { Page } from '#/components/pages/Page';
import { t } from '#/core/translator';
import { Verify } from '#/flows/verification/Verify';
import type { CashCodeChallenge } from '../state';

type Props = {
  challenge: CashCodeChallenge;
  /** What the code is for. */
  text?: string;
  busy: boolean;
  onProof: (proof: string) => void;
};

/** Where the customer answers what the bank has asked for. */
export const CodeProof = ({ challenge, text, busy, onProof }: Props) => (
  <Page title={t('application.verify')}>
    <Verify data={challenge} desOtp={text} loading={busy} onComplete={(proof) => proof && onProof(proof)} />
  </Page>
);

/** An answer as the bank takes it. */
export const proofOf = ({ tokenTransaction, sessionId }: CashCodeChallenge, otpInput: string) => ({
  tokenTransaction,
  sessionId: sessionId || '0',
  otpInput,
});
