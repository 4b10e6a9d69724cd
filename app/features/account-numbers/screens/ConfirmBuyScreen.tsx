import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { notPaidText } from '#/flows/verification/useEnding';
import { ConfirmNumber } from '../components/ConfirmNumber';
import type { AccountNumbersRoutes } from '../routes';
import { virtualAccountOperations } from '../state/virtualAccount';

/** The customer's phone number before it is paid for. */
export default function ConfirmBuyScreen({ route }: ScreenProps<AccountNumbersRoutes['ConfirmBuyScreen']>) {
  const { identifyNumber, fromAcc, fromAccName, fromAccAmount, fee } = route.params;
  const [ask, busy] = useAsk();
  const confirm = async () => {
    const order = { numberIdentify: identifyNumber, accNo: fromAcc };
    const answer = await ask(virtualAccountOperations.buyNumberIdentify(order), {
      repeatable: true,
      tellsRefusal: true,
    });
    if (answer.ok) push('VirtualAccountOTPScreen', { ...order, fee, proof: answer.data });
    else if (answer.failure.answered) push('Failed', { message: notPaidText(answer.failure) });
  };
  return (
    <ConfirmNumber
      title={t('fengshui.title_confirm')}
      accountTitle={t('transfer.rollout_account')}
      account={{ no: fromAcc, name: fromAccName }}
      balance={fromAccAmount}
      busy={busy}
      onConfirm={confirm}
    >
      <ConfirmItem title={t('virtual_account.select_phone_virtual_account')} content={identifyNumber} />
      <ConfirmItem title={t('fengshui.signup_fee')} amount={fee} />
    </ConfirmNumber>
  );
}
