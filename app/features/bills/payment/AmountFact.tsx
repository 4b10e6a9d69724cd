import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { t } from '#/core/translator';
import { transferSelectors } from '#/features/transfers/state/selectors';
import type { BillPreviewData } from '../records';

/** What leaves the account: nothing at all when a voucher covers the whole bill. */
export const toPayOf = ({ amount, paymentAmount }: BillPreviewData) => Number(paymentAmount ?? amount);

/** What is paid, in figures and in words; a discount leaves the full amount struck through above it. */
export function AmountFact({ sums }: { sums: BillPreviewData }) {
  const toPay = toPayOf(sums);
  return (
    <ConfirmItem
      title={t('product.billing_new.amount')}
      discountAmount={toPay === Number(sums.amount) ? undefined : sums.amount}
      amount={toPay}
      subContent={transferSelectors.amountToWord(String(toPay))}
    />
  );
}
