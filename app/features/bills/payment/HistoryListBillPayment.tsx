/*
 * Connects the stored payment history to RecentBillList, which does the drawing. The entries from
 * the product slice are joined with a request made here, and small functions turn an entry into
 * the mark and the text of its row. Paying again goes to payAgain; removing asks the bank and then
 * loads the list once more.
 */
import { useAsk } from '#/core/ask';
import { keptIn, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { SERVICES_TYPE } from '../codes';
import icons from '../icons';
import type { RecentBillEntry } from '../records';
import { productOperations } from '../state/product';
import { payAgain } from './payAgain';
import { maskedCard, RecentBillList } from './RecentBillList';

/**
 * A supplier's own logo is tried first, then that of a top-up service; the glyph of the category
 * is there for entries that have neither.
 */
const markOf = ({ categoryCode, subGroupCode }: RecentBillEntry) => ({
  logo: icons.getSupplierIcon(subGroupCode) ?? icons.getTopupServiceIcon(subGroupCode),
  glyph: icons.getServiceIcon(categoryCode),
});

/**
 * Card numbers are masked before they are drawn: 1234567890123456 becomes 123456******3456, while
 * one of ten digits or fewer stays as it is.
 */
const codeOf = ({ categoryCode, contractNo }: RecentBillEntry) =>
  categoryCode === SERVICES_TYPE.PREPAID_CARD ? maskedCard(contractNo) : contractNo;
const payeeOf = (entry: RecentBillEntry) => [entry.receiverName, codeOf(entry)].filter(Boolean).join(' • ');

/** Bills or top-ups that the customer has paid before. */
export function HistoryListBillPayment({ typeModule }: { typeModule: 'BP' | 'RG' }) {
  const recent = useSelector(({ product }) => product.recentHistory[typeModule]);
  const listed = useLoad(() => productOperations.getBillingHistory({ transType: typeModule, channel: 'MB' }));
  const [ask] = useAsk();
  const remove = async ({ id }: RecentBillEntry) => {
    await ask(productOperations.deleteRecentHistory(id), { repeatable: true });
    // A list that was on its way still has it, and without an answer too the bank may have taken it off.
    await listed.retry();
  };
  return (
    <RecentBillList
      from={keptIn(recent, listed)}
      payText={typeModule === 'RG' ? 'product.recharge' : 'product.pay'}
      markOf={markOf}
      payeeOf={payeeOf}
      onPay={(entry) => payAgain(entry, typeModule)}
      onRemove={(entry) => void remove(entry)}
    />
  );
}
