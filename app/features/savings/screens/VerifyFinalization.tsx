import { amountText } from '#/components/fields/AmountLabel';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import { SecurityType } from '#/flows/verification/codes';
import { useEnding } from '#/flows/verification/useEnding';
import { refreshSavings } from '../pages';
import type { VerifyFinalizationParams } from '../routes';
import type { Settlement } from '../state/records';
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
  const { saving, settlement, again, settelementAmount } = route.params;
  const { settled, ...callbacks } = settlementTracking(route.params);
  const { complete, busy } = useEnding();

  const settle = ({ sessionId, tokenTransaction, authVerificationId }: Settlement, code?: string) =>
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
    <ChallengePage
      {...callbacks}
      title={TITLES[settlement.securityType ?? ''] ?? ''}
      challenge={settlement}
      again={again}
      busy={busy}
      onProof={settle}
    />
  );
}
