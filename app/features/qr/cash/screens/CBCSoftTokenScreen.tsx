import { amountText } from '#/components/fields/AmountLabel';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import { useEnding } from '#/flows/verification/useEnding';
import { CodeProof } from '../components/CodeProof';
import type { CashRoutes } from '../routes';
import { type CashCodeChallenge, cashByCodeOperations, nameOf } from '../state';
import { useProved } from '../useProved';

/** Sets the money aside and makes the code, once the customer has proved who they are. */
export default function CBCSoftTokenScreen({ route }: ScreenProps<CashRoutes['CBCSoftTokenScreen']>) {
  const { tokenResponse, ...order } = route.params;
  const [prove, proving] = useProved();
  const { complete, busy } = useEnding();

  const create = async (challenge: CashCodeChallenge, proof: string) => {
    if (!(await prove(challenge, proof))) return;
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
          at: 'cashCodes',
          facts: [
            { label: t('cash_by_code.cash_amount'), value: amountText(order.amount) },
            { label: t('cash_by_code.create_success_phone_cash'), value: order.phone },
          ],
        },
      },
    );
  };
  return (
    <CodeProof
      challenge={tokenResponse}
      again={() => cashByCodeOperations.generateTokenShowCode(nameOf(order))}
      desOtp={t('qrcode.code_for_cash', { amount: group(order.amount) })}
      busy={proving || busy}
      onProof={create}
    />
  );
}
