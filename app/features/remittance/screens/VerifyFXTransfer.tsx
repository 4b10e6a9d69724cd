import { View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { refusalText, useEnding } from '#/features/auth/verification/useEnding';
import { Verify } from '#/features/auth/verification/Verify';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';

/** Where the customer proves a sale of foreign currency. */
export default function VerifyFXTransfer({ route }: ScreenProps<RemittanceRoutes['VerifyFXTransfer']>) {
  const { prepared, ...flow } = route.params;
  const { tokenTransaction, sessionId } = prepared;
  const { complete, busy } = useEnding();
  const sell = (otpInput?: string) =>
    complete(
      { request: () => ttrOperations.crossExchangeComplete({ otpInput, sessionId, tokenTransaction }) },
      {
        oneCode: true,
        refused: (failure) => push('FailedFXScreen', { message: refusalText(failure) }),
        result: () => push('SuccessFXTransferScreen', { ...flow, redoTransaction: 'TransferScreen' }),
      },
    );
  return (
    <View style={[Helpers.fill, { backgroundColor: Colors.white }]}>
      <Topbar title={t('application.verify')} />
      <Verify data={prepared} loading={busy} onComplete={sell} resetPin={resetSoftTokenPin} />
    </View>
  );
}
