import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { useShowCode } from '#/flows/verification/ProofPage';
import { VerifyNew } from '#/flows/verification/Verify';
import type { InterbankRoutes } from '../interbankRoutes';
import type { Challenge } from '../records';
import { transferOperations } from '../state/transfer';

/** The soft token's PIN opens the code for a transfer in several parts. */
export default function VerifySplitTransferPin({ route }: ScreenProps<InterbankRoutes['VerifySplitTransferPin']>) {
  const { prepared } = route.params;
  const { tokenTransaction, traceId } = prepared;
  const { askFirst, asking } = useShowCode<Challenge>(
    () => transferOperations.sendOTPBatch({ tokenTransaction }, traceId),
    (challenge) =>
      push('VerifyTransferSoftOTP', {
        ...route.params,
        challenge,
        dataTransfer: {
          tokenTransaction: challenge.tokenTransaction,
          sessionId: challenge.sessionId || '0',
          isQRTransfer: route.params.isQRTransfer,
        },
        isSplitTransaction: true,
      }),
  );

  return (
    <Page title={t('application.verify')}>
      <VerifyNew securityType={prepared.securityType} data={prepared} loading={asking} onComplete={askFirst} />
    </Page>
  );
}
