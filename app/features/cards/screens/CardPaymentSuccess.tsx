import { ResultAmount, ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import type { CardsRoutes } from '../routes';

/** Where a repayment ends: paid, or not known yet. */
export default function CardPaymentSuccess({ route }: ScreenProps<CardsRoutes['CardPaymentSuccess']>) {
  const { content, amount, customerInfo, contractName, accountNo } = route.params;
  return (
    <Success route={route} message={content} showButton={false} redoTransaction="CreditScreen">
      <ResultAmount label={t('product.amount')} value={amount} />
      <ResultRow label={t('product.card_number')} value={customerInfo} />
      <ResultRow label={t('view_card.full_name_card')} value={contractName} />
      <ResultRow label={t('transfer.rollout_account')} value={accountText(accountNo)} />
    </Success>
  );
}
