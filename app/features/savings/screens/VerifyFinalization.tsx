import { amountText } from '#/components/fields/AmountLabel';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { SecurityType } from '#/flows/verification/codes';
import { useEnding } from '#/flows/verification/useEnding';
import { Verify } from '#/flows/verification/Verify';
import { refreshSavings } from '../pages';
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
  const { settled, ...callbacks } = settlementTracking(route.params);
  const { complete, busy } = useEnding();

  const settle = (code?: string) =>
    complete(
      { authVerificationId, request: () => saveOperations.verifyOtpFinalization(sessionId, code, tokenTransaction) },
      {
        proof: null,
        result: () =>
          push('SuccessFinalizationScreen', {
            redoTransaction,
            content: t('product.exchange_success'),
            hideEmail: true,
          }),
        changed: refreshSavings,
        open: {
          at: 'savings',
          facts: [
            { label: t('saving.noBook'), value: saving.receiptNoInString },
            { label: t('saving.amount_to_settle'), value: amountText(settelementAmount, saving.currencyCode) },
          ],
        },
        failed: () => ({ redoTransaction }),
        track: settled,
      },
    );

  return (
    <Page title={TITLES[securityType] ?? ''}>
      <Verify {...callbacks} data={settlement} loading={busy} onComplete={settle} />
    </Page>
  );
}
