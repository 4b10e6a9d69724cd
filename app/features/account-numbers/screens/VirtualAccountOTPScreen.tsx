import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { NumberProof } from '../components/NumberProof';
import type { AccountNumbersRoutes } from '../routes';
import { virtualAccountOperations } from '../state/virtualAccount';
import { usePurchase } from '../usePurchase';

/** Where the customer proves the payment for the phone number. */
export default function VirtualAccountOTPScreen({
  route,
}: ScreenProps<AccountNumbersRoutes['VirtualAccountOTPScreen']>) {
  const { proof, ...order } = route.params;
  const { buy, busy } = usePurchase();
  const complete = (otp?: string) => {
    const { tokenTransaction, sessionId } = proof;
    const body = { ...order, tokenTransaction, sessionId: sessionId || '0', otp };
    const number = { label: t('fengshui.result_phone_number'), value: order.numberIdentify };
    return buy({ request: () => virtualAccountOperations.completeBuyNumberIdentify(body) }, number, () =>
      push('VirtualAccountSuccess', order),
    );
  };
  return <NumberProof proof={proof} busy={busy} onProof={complete} />;
}
