import { Secret } from '#/components/basics/Secret';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { productOperations } from '#/features/bills/state/product';
import { useProofPrompts } from '#/flows/verification/useProofPrompts';
import { ConfirmFrame } from '../order/OrderConfirmPage';
import { useRechargeVerify } from '../order/useRechargeVerify';
import type { TopupRoutes } from '../routes';

/** The prepaid card that is about to be loaded. */
export default function RechargeCardConfirmScreen({ route }: ScreenProps<TopupRoutes['RechargeCardConfirmScreen']>) {
  const { serviceId, ...facts } = route.params;
  const { contractNo, amount, tranDate, rolloutAccountNo } = facts;
  const [ask, asking] = useAsk();
  const { confirmOtp, busy } = useRechargeVerify();
  const { canConfirm, prompts } = useProofPrompts();

  const goOn = async () => {
    const body = { serviceId, amount, tranDate, from: rolloutAccountNo, toCard: contractNo };
    const answer = await ask(productOperations.setOtpPrepaidCard(body), { repeatable: true });
    if (!answer.ok || !canConfirm(answer.data)) return;
    const order = { ...facts, prepared: answer.data };
    if (answer.data.isTrust) await confirmOtp(order, answer.data);
    else push('RechargeOTPScreen', order);
  };
  return (
    <>
      <ConfirmFrame facts={facts} busy={asking || busy} onConfirm={goOn}>
        <Secret>
          <ConfirmItem title={t('product.card_number')} content={contractNo} />
        </Secret>
        <ConfirmItem title={t('product.title_card_denominations')} amount={amount} />
        <ConfirmItem title={t('transfer.time')} content={tranDate} />
      </ConfirmFrame>
      {prompts}
    </>
  );
}
