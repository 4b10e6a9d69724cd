/*
 * Shows the challenge for a prepared gift, with its amount and receiver's name in the text, and
 * hands the customer's proof to the send of useGiftEnding.
 */
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import { transferOperations } from '#/features/transfers/state/transfer';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import type { CampaignsRoutes } from '../../routes';
import { useGiftEnding } from '../useGiftEnding';

/** Where the customer proves a gift. */
export default function LuckyMoney2024VerifyTransfer({
  route,
}: ScreenProps<CampaignsRoutes['LuckyMoney2024VerifyTransfer']>) {
  // The challenge is split off so that the ending gets the order alone.
  const { challenge, ...order } = route.params;
  // Asking for another code reuses the prepared transaction's token, so the new code belongs to
  // the same gift.
  const { tokenTransaction } = order.prepared;
  const { send, busy } = useGiftEnding(order);
  return (
    <ChallengePage
      isBottomSubLayout
      challenge={challenge}
      again={() => transferOperations.sendOtpOnly({ tokenTransaction })}
      desOtp={t('transfer.code_for', {
        amount: group(order.prepared.lblAmount),
        name: order.prepared.lblBenefitName ?? '',
      })}
      busy={busy}
      onProof={send}
    />
  );
}
