import { amountText } from '#/components/fields/AmountLabel';
import { useCommand } from '#/core/hold';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { useEnding } from '#/flows/verification/useEnding';
import { CodeProof, proofOf } from '../components/CodeProof';
import type { CashRoutes } from '../routes';
import { cashByCodeOperations } from '../state';

/** Sets the money aside and makes the code, once the customer has proved who they are. */
export default function CBCSoftTokenScreen({ route }: ScreenProps<CashRoutes['CBCSoftTokenScreen']>) {
  const { tokenResponse, ...order } = route.params;
  const [send, sending] = useCommand();
  const { complete, busy } = useEnding();

  const create = async (proof: string) => {
    const verified = await send(cashByCodeOperations.verifyToken(proofOf(tokenResponse, proof)), { repeatable: true });
    if (!verified.ok) return;
    return complete(
      { request: () => cashByCodeOperations.createCashByCode(order) },
      {
        proof: ({ msgData }) => msgData?.cashCode,
        result: ({ msgData, ...made }) => push('CreateSuccessCashByCode', { ...made, cashCode: msgData?.cashCode }),
        refused: (failure) => push('CreateFailCashByCode', { message: failure?.message }),
        leave() {
          popToPop();
          dispatch(cashByCodeOperations.clearData());
        },
        open: {
          facts: [
            { label: t('cash_by_code.cash_amount'), value: amountText(order.amount) },
            { label: t('cash_by_code.create_success_phone_cash'), value: order.phone },
          ],
          lookAt: { text: t('cash_by_code.manager'), open: () => push('ManagerListCashByCode') },
        },
      },
    );
  };
  return <CodeProof challenge={tokenResponse} busy={sending || busy} onProof={create} />;
}
