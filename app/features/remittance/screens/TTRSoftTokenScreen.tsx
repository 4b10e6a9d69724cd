import { View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { withCode } from '#/features/transfers/ending/withCode';
import { transferOperations } from '#/features/transfers/state/transfer';
import { VerifyNew } from '#/flows/verification/Verify';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import type { VerifyParams } from '../routes';

/** The customer opens the soft token for an order abroad. */
export default function TTRSoftTokenScreen({ route }: ScreenProps<VerifyParams>) {
  const { tokenResponse } = route.params;
  const { tokenTransaction, securityType } = tokenResponse;
  const [ask, asking] = useAsk();
  const showCode = async () => {
    const answer = await ask(transferOperations.sendOtpOnly({ tokenTransaction }), { repeatable: true });
    const challenge = answer.ok ? await withCode(answer.data) : undefined;
    if (!challenge) return;
    const { qrString, sessionId } = challenge;
    replace('TTRSoftOTPScreen', {
      ...route.params,
      dataTransfer: {
        tokenTransaction: challenge.tokenTransaction ?? tokenTransaction ?? '',
        sessionId: sessionId || '0',
        qrString,
      },
    });
  };
  return (
    <View style={[Helpers.fill, { backgroundColor: Colors.white }]}>
      <Topbar title={t('main.softtoken')} />
      <VerifyNew securityType={securityType} data={tokenResponse} loading={asking} onComplete={showCode} />
    </View>
  );
}
