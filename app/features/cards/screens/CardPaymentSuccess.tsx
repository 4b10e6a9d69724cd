import { ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { CardsRoutes } from '../routes';

/** Where a repayment ends: paid, or not known yet. */
export default function CardPaymentSuccess({ route }: ScreenProps<CardsRoutes['CardPaymentSuccess']>) {
  const { content, amount, customerInfo, contractName, accountNo } = route.params;
  return (
    <Success route={route} message={content} showButton={false} redoTransaction="CreditScreen">
      <ResultRow label={t('product.amount')} value={`${Utils.formatAmountText(amount)} VND`} />
      <ResultRow label={t('product.card_number')} value={customerInfo} />
      <ResultRow label={t('view_card.full_name_card')} value={contractName} />
      <ResultRow label={t('transfer.rollout_account')} value={accountNo} />
    </Success>
  );
}
