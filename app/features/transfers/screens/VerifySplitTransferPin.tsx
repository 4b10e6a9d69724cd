import { View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { VerifyNew } from '#/flows/verification/Verify';
import { cardStyle } from '../components/TotalsCard';
import { withCode } from '../ending/withCode';
import type { InterbankRoutes } from '../interbankRoutes';
import { transferOperations } from '../state/transfer';

/** The soft token's PIN opens the code for a transfer in several parts. */
export default function VerifySplitTransferPin({ route }: ScreenProps<InterbankRoutes['VerifySplitTransferPin']>) {
  const { prepared } = route.params;
  const [ask, busy] = useAsk();

  const showCode = async () => {
    const { tokenTransaction, traceId } = prepared;
    const answer = await ask(transferOperations.sendOTPBatch({ tokenTransaction }, traceId), { repeatable: true });
    if (!answer.ok) return;
    const challenge = await withCode(answer.data);
    if (!challenge) return;
    const { isQRTransfer } = route.params;
    push('VerifyTransferSoftOTP', {
      ...route.params,
      challenge,
      dataTransfer: {
        tokenTransaction: challenge.tokenTransaction,
        sessionId: challenge.sessionId || '0',
        isQRTransfer,
      },
      isSplitTransaction: true,
    });
  };

  return (
    <View style={cardStyle.page}>
      <Topbar title={t('application.verify')} />
      <VerifyNew securityType={prepared.securityType} data={prepared} loading={busy} onComplete={showCode} />
    </View>
  );
}
