import { View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { transferOperations } from '#/features/transfers/state/transfer';
import { useShowCode } from '#/flows/verification/ProofPage';
import { VerifyNew } from '#/flows/verification/Verify';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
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
    <View style={[Helpers.fill, { backgroundColor: Colors.white }]}>
      <Topbar title={t('main.softtoken')} />
      <VerifyNew securityType={securityType} data={tokenResponse} loading={asking} onComplete={askFirst} />
    </View>
  );
}
