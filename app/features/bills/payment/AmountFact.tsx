import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { t } from '#/core/translator';
import { transferSelectors } from '#/features/transfers/state/selectors';
import type { BillPreviewData } from '../types';

/** What is paid, in figures and in words; a discount leaves the full amount struck through above it. */
export function AmountFact({ amount, paymentAmount, fee }: BillPreviewData) {
  const toPay = paymentAmount || amount;
  return (
    <>
      <ConfirmItem
        title={t('product.billing_new.amount')}
        discountAmount={toPay === amount ? undefined : amount}
        amount={toPay}
        subContent={transferSelectors.amountToWord(String(toPay))}
      />
      {!!fee && <ConfirmItem title={t('transfer.fee')} amount={fee} />}
    </>
  );
}
