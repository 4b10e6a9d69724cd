import { Page } from '#/components/pages/Page';
import { t } from '#/core/translator';
import { Verify } from '#/flows/verification/Verify';
import type { VaVerificationData } from '../state/fengshui';

type Props = { proof: VaVerificationData; busy: boolean; onProof: (code?: string) => unknown };

/** Where the customer proves a change that the bank has prepared. */
export const NumberProof = ({ proof, busy, onProof }: Props) => (
  <Page title={t('application.verify')}>
    <Verify data={proof} loading={busy} onComplete={onProof} />
  </Page>
);
