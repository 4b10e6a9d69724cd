import type { IconName } from '#/components/basics/Icon';
import { useAsk } from '#/core/ask';
import { keptIn, together, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { common, Utils } from '#/core/utils';
import { RecentBillList } from '../payment/RecentBillList';
import { productOperations } from '../state/product';
import { openKind } from './openKind';
import type { BillHistoryEntry } from './records';
import { kindsOf } from './rules';
import { useGroups } from './state';

const { getDataHistoryBillPayment, ignoreBill } = productOperations;

/** Bills of the older catalogue that the customer has paid before. */
export function PaidBills() {
  const known = useSelector(({ product }) => product.dataHistoryBillPayment);
  const paid = keptIn(
    known,
    useLoad(() => getDataHistoryBillPayment({ moduleType: 'BP' })),
  );
  const groups = useGroups();
  const [ask] = useAsk();
  const both = together(paid, groups);
  const kinds = kindsOf(both.data?.[1] ?? []);

  const find = ({ serviceId }: BillHistoryEntry) => {
    const isPaid = (service: { serviceId: string | number }) => Number(service.serviceId) === Number(serviceId);
    const place = kinds.findIndex(({ serviceList }) => serviceList.some(isPaid));
    return { place, kind: kinds[place], selectedService: kinds[place]?.serviceList.find(isPaid) };
  };
  const payAgain = (bill: BillHistoryEntry) => {
    const { place, kind, selectedService } = find(bill);
    if (!kind) return Utils.showAlert({ message: t('application.not_available') });
    openKind(place, kind, { contractNo: bill.contractNo, selectedService });
  };
  const remove = async ({ contractNo: customerCode, serviceId }: BillHistoryEntry) => {
    const answer = await ask(ignoreBill({ customerCode, serviceId }), { repeatable: true });
    if (answer.ok) await paid.retry();
  };
  return (
    <RecentBillList
      from={{ ...both, data: both.data?.[0].map((bill) => ({ ...bill, id: `${bill.serviceId}/${bill.contractNo}` })) }}
      payText="product.pay"
      markOf={(bill) => ({ glyph: common.getServicePayment(find(bill).place).icon as IconName })}
      payeeOf={({ contractNo }) => contractNo}
      onPay={payAgain}
      onRemove={(bill) => void remove(bill)}
    />
  );
}
