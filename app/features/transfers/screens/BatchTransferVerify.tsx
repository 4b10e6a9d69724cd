import { View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { AuthType, SecurityType } from '#/flows/verification/codes';
import { useNewCode } from '#/flows/verification/useNewCode';
import { VerifyNew } from '#/flows/verification/Verify';
import { cardStyle } from '../components/TotalsCard';
import { useBatchEnding } from '../ending/useBatchEnding';
import { withCode } from '../ending/withCode';
import type { InterbankRoutes } from '../interbankRoutes';
import { transferOperations } from '../state/transfer';

/** Where the customer proves the transfers of a list. */
export default function BatchTransferVerify({ route }: ScreenProps<InterbankRoutes['BatchTransferVerify']>) {
  const { batch, prepared } = route.params;
  const askForCode = () =>
    transferOperations.sendOtpOnly({ tokenTransaction: prepared.tokenTransaction }, prepared.traceId);
  const [challenge, resend] = useNewCode(route.params.challenge, askForCode);
  const [ask, asking] = useAsk();
  const { complete, busy } = useBatchEnding(batch);
  const { tokenTransaction, sessionId } = challenge;
  const { authVerificationId } = prepared;

  const showCode = async () => {
    const answer = await ask(askForCode(), { repeatable: true });
    if (!answer.ok) return;
    const fresh = await withCode(answer.data);
    if (!fresh) return;
    const dataTransfer = { tokenTransaction: fresh.tokenTransaction, sessionId: fresh.sessionId || '0' };
    push('BatchTransferVerifySoftOtp', { batch, prepared, dataTransfer, qrString: fresh.qrString });
  };
  const pay = (code?: string) =>
    complete({
      authVerificationId,
      request: (type) => {
        const authStr = type === AuthType.COMPLETE ? Config.verifiedBatchCode : code;
        return transferOperations.batchVeirfyToken({ tokenTransaction, sessionId: sessionId || '0', type, authStr });
      },
    });

  return (
    <View style={cardStyle.page}>
      <Topbar title={t('application.verify')} />
      <VerifyNew
        securityType={challenge.securityType ?? prepared.securityType}
        data={challenge}
        loading={asking || busy}
        resend={resend}
        onComplete={prepared.securityType === SecurityType.SOFT_OTP ? showCode : pay}
      />
    </View>
  );
}
