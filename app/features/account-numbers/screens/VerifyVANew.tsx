import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { softTokenSelectors } from '#/flows/softToken/engine';
import { SecurityType } from '#/flows/verification/codes';
import { VerifyNew } from '#/flows/verification/Verify';
import type { NumberOrder } from '../routes';
import { fengshuiOperations } from '../state/fengshui';
import { useNumberOrder } from '../usePurchase';

/** Where the customer proves the payment for a nickname or a feng-shui number. */
export default function VerifyVANew({ route }: ScreenProps<NumberOrder>) {
  const order = route.params;
  const { securityType, tokenTransaction } = order.proof;
  const { confirmOtp, busy } = useNumberOrder(order);
  const [ask, asking] = useAsk();
  /** The PIN was right: what the code answers belongs to a request of its own. */
  const showCode = async () => {
    const answer = await ask(fengshuiOperations.sendOTP({ tokenTransaction }), { repeatable: true });
    if (!answer.ok) return;
    const challenge = answer.data?.data;
    if (challenge && (await softTokenSelectors.getQROtp(challenge.qrString)))
      push('VerifyVASoftOTP', { order, challenge });
    else Utils.toast(t('transfer.no_code'));
  };
  return (
    <Page title={t('application.verify')} isBottomSubLayout>
      <VerifyNew
        securityType={securityType}
        data={order.proof}
        loading={asking || busy}
        onComplete={securityType === SecurityType.SOFT_OTP ? showCode : (code) => confirmOtp(order.proof, code)}
      />
    </Page>
  );
}
