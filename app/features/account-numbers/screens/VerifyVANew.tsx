import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { softTokenSelectors } from '#/flows/softToken/engine';
import { NumberProof } from '../components/NumberProof';
import { prepareOrder } from '../order';
import type { NumberOrder } from '../routes';
import { fengshuiOperations, type VaVerificationData } from '../state/fengshui';
import { useNumberOrder } from '../usePurchase';

/** Where the customer proves the payment for a nickname or a feng-shui number. */
export default function VerifyVANew({ route }: ScreenProps<NumberOrder>) {
  const order = route.params;
  const { confirm, busy } = useNumberOrder(order);
  const [ask, asking] = useAsk();
  /** What the soft token's code answers belongs to a request of its own. */
  const showCode = async (proof: VaVerificationData) => {
    const { tokenTransaction } = proof;
    const answer = await ask(fengshuiOperations.sendOTP({ tokenTransaction }), { repeatable: true });
    if (!answer.ok) return;
    const challenge = answer.data?.data;
    if (challenge && (await softTokenSelectors.getQROtp(challenge.qrString)))
      push('VerifyVASoftOTP', { ...order, proof: { ...proof, ...challenge } });
    else Utils.toast(t('transfer.no_code'));
  };
  return (
    <NumberProof
      proof={order.proof}
      prepare={() => prepareOrder(order)}
      busy={asking || busy}
      onProof={confirm}
      onPin={showCode}
    />
  );
}
