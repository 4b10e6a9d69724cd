import { StyleSheet, View } from 'react-native';
import { amountText } from '#/components/fields/AmountLabel';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { SecurityType } from '#/features/auth/verification/codes';
import { useEnding } from '#/features/auth/verification/useEnding';
import { Verify } from '#/features/auth/verification/Verify';
import { Colors } from '#/themes/colors';
import { refreshSavings, seeSavings } from '../pages';
import type { VerifyFinalizationParams } from '../routes';
import { saveOperations } from '../state/save';
import { settlementTracking } from '../tracking';

const TITLES: Record<string, string | undefined> = {
  [SecurityType.SMS]: 'OTP',
  [SecurityType.SOFT_OTP]: 'Soft Token',
  [SecurityType.BIOMETRIC]: 'Finger',
};
const redoTransaction = 'SaveScreen';

/** Where the customer proves that a saving is to be settled. */
export default function VerifyFinalization({ route }: ScreenProps<VerifyFinalizationParams>) {
  const { saving, settlement, settelementAmount } = route.params;
  const { sessionId, tokenTransaction, securityType = '', authVerificationId } = settlement;
  const { settled, ...told } = settlementTracking(route.params);
  const { complete, busy } = useEnding();

  const settle = (code?: string) =>
    complete(
      { authVerificationId, request: () => saveOperations.verifyOtpFinalization(sessionId, code, tokenTransaction) },
      {
        result: () =>
          push('SuccessFinalizationScreen', {
            redoTransaction,
            content: t('product.exchange_success'),
            hideEmail: true,
          }),
        changed: refreshSavings,
        open: {
          facts: [
            { label: t('saving.noBook'), value: saving.receiptNoInString },
            { label: t('saving.amount_to_settle'), value: amountText(settelementAmount, saving.currencyCode) },
          ],
          lookAt: seeSavings(),
        },
        failed: () => ({ redoTransaction }),
        told: settled,
      },
    );

  return (
    <View style={styles.page}>
      <Topbar title={TITLES[securityType] ?? ''} />
      <Verify {...told} data={settlement} loading={busy} onComplete={settle} resetPin={resetSoftTokenPin} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
