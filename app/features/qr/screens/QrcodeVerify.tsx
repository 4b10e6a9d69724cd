import { View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { withCode } from '#/features/transfers/ending/withCode';
import { transferOperations } from '#/features/transfers/state/transfer';
import { SecurityType } from '#/flows/verification/codes';
import { useNewCode } from '#/flows/verification/useNewCode';
import { VerifyNew } from '#/flows/verification/Verify';
import { Colors } from '#/themes/colors';
import { useQrEnding } from '../payment/useQrOrder';
import type { QrRoutes } from '../routes';

/** Where the customer proves a payment by code. */
export default function QrcodeVerify({ route }: ScreenProps<QrRoutes['QrcodeVerify']>) {
  const { challenge, ...order } = route.params;
  const { tokenTransaction, traceId, securityType } = order.prepared;
  const askForCode = () => transferOperations.sendOtpOnly({ tokenTransaction }, traceId);
  const [proofOf, resend] = useNewCode(challenge ?? order.prepared, askForCode);
  const [ask, asking] = useAsk();
  const { pay, busy } = useQrEnding();

  /** The PIN was right: the code itself belongs to a request of its own. */
  const showCode = async () => {
    const answer = await ask(askForCode(), { repeatable: true });
    const asked = answer.ok && (await withCode(answer.data));
    if (asked) replace('QRCodeVeifySoftOTP', { ...order, challenge: asked });
  };
  return (
    <View style={{ flex: 1, backgroundColor: Colors.white }}>
      <Topbar title={t('application.verify')} />
      <VerifyNew
        securityType={securityType}
        data={proofOf}
        loading={asking || busy}
        resend={resend}
        onComplete={securityType === SecurityType.SOFT_OTP ? showCode : (proof) => pay(order, proofOf, proof)}
      />
    </View>
  );
}
