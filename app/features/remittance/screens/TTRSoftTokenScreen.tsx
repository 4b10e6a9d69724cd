import { Page } from '#/components/pages/Page';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { transferOperations } from '#/features/transfers/state/transfer';
import { useShowCode } from '#/flows/verification/ProofPage';
import { VerifyNew } from '#/flows/verification/Verify';
import type { VerifyParams } from '../routes';

/** The customer opens the soft token for an order abroad. */
export default function TTRSoftTokenScreen({ route }: ScreenProps<VerifyParams>) {
  const { tokenResponse } = route.params;
  const { tokenTransaction, securityType } = tokenResponse;
  const { askFirst, asking } = useShowCode(
    () => transferOperations.sendOtpOnly({ tokenTransaction }),
    (challenge) =>
      replace('TTRSoftOTPScreen', {
        ...route.params,
        dataTransfer: {
          tokenTransaction: challenge.tokenTransaction ?? tokenTransaction ?? '',
          sessionId: challenge.sessionId || '0',
          qrString: challenge.qrString,
        },
      }),
  );
  return (
    <Page title={t('main.softtoken')}>
      <VerifyNew securityType={securityType} data={tokenResponse} loading={asking} onComplete={askFirst} />
    </Page>
  );
}
