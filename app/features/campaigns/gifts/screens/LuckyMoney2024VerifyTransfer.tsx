import { Page } from '#/components/pages/Page';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import { transferOperations } from '#/features/transfers/state/transfer';
import { useNewCode } from '#/flows/verification/useNewCode';
import { Verify } from '#/flows/verification/Verify';
import type { CampaignsRoutes } from '../../routes';
import { useGiftEnding } from '../useGiftEnding';

/** Where the customer proves a gift. */
export default function LuckyMoney2024VerifyTransfer({
  route,
}: ScreenProps<CampaignsRoutes['LuckyMoney2024VerifyTransfer']>) {
  const { challenge: first, ...order } = route.params;
  const { tokenTransaction } = order.prepared;
  const [challenge, resend] = useNewCode(first, () => transferOperations.sendOtpOnly({ tokenTransaction }));
  const { send, busy } = useGiftEnding(order);
  return (
    <Page title={t('application.verify')} isBottomSubLayout>
      <Verify
        data={challenge}
        desOtp={t('transfer.code_for', {
          amount: group(order.prepared.lblAmount),
          name: order.prepared.lblBenefitName ?? '',
        })}
        loading={busy}
        onComplete={(proof) => void send(challenge, proof)}
        resend={resend}
      />
    </Page>
  );
}
