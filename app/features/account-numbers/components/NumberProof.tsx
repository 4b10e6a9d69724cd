import { Page } from '#/components/pages/Page';
import type { ApiAction } from '#/core/api/types';
import { t } from '#/core/translator';
import { SecurityType } from '#/flows/verification/codes';
import { useNewCode } from '#/flows/verification/useNewCode';
import { Verify, VerifyNew } from '#/flows/verification/Verify';
import type { VaVerificationData } from '../state/fengshui';

type Props = {
  proof: VaVerificationData;
  /** Prepares the same once more: a code that has not reached the customer comes anew. */
  prepare: () => ApiAction<VaVerificationData>;
  busy: boolean;
  onProof: (proof: VaVerificationData, code?: string) => unknown;
  /** The soft token's PIN was right, and its code has a page of its own. Without it the code goes out at once. */
  onPin?: (proof: VaVerificationData) => unknown;
};

/** Where the customer proves what the bank has prepared. */
export function NumberProof({ proof: first, prepare, busy, onProof, onPin }: Props) {
  const [proof, resend] = useNewCode(first, prepare);
  const { securityType } = proof;
  const input = { data: proof, loading: busy, resend };
  return (
    <Page title={t('application.verify')}>
      {onPin && securityType === SecurityType.SOFT_OTP ? (
        <VerifyNew {...input} securityType={securityType} onComplete={() => void onPin(proof)} />
      ) : (
        <Verify {...input} onComplete={(code) => void onProof(proof, code)} />
      )}
    </Page>
  );
}
