/*
 * Shows the outcome of a currency sale purely from what the route carries: both accounts and the
 * body of the sale. It loads and works out nothing anew, so the figures are those of that body.
 */
import { amountText } from '#/components/fields/AmountLabel';
import { ResultAmount, ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import type { RemittanceRoutes } from '../routes';
import { accountName } from '../sale/sale';

/** Where a sale of foreign currency ends. */
export default function SuccessFXTransferScreen({ route }: ScreenProps<RemittanceRoutes['SuccessFXTransferScreen']>) {
  // The converted sum is the body's own figure. If the source account has no currency code, the
  // sold amount is labelled USD.
  const { body, selectedAcc, selectedToAccount } = route.params;
  return (
    <Success route={route} message={t('product.exchange_success')} hideSaveInfo hideEmail disableLeftIcon>
      <ResultRow label={t('ttr.to_account')} value={accountName(selectedToAccount)} />
      <ResultRow label={t('ttr.from_account')} value={accountName(selectedAcc)} />
      <ResultAmount
        label={t('ttr.amount_foreign_currency')}
        value={body.amount}
        currency={selectedAcc.currencyCode ?? 'USD'}
      />
      <ResultRow label={t('ttr.money_convert')} value={amountText(body.amountConverted)} />
    </Success>
  );
}
