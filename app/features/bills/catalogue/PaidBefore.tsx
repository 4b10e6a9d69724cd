/*
 * Lists earlier payments, each of which can be paid again or removed. The history names just a
 * service, so find searches the kinds for the one that holds it; wayOf then supplies its icon, its
 * form and whether the code is a card number. The caller thereby decides how forms open.
 */
import type { IconName } from '#/components/basics/Icon';
import { useAsk } from '#/core/ask';
import { keptIn, type Load, together, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { maskedCard, RecentBillList } from '../payment/RecentBillList';
import type { ServiceGroup, ServiceItem } from '../records';
import { productOperations } from '../state/product';
import type { BillHistoryEntry } from './records';

const { getDataHistoryBillPayment, ignoreBill } = productOperations;

type Way = {
  icon?: IconName;
  /** Opens its form, filled in. */
  open?: (entry: BillHistoryEntry, service: ServiceItem) => void;
  /** The customer's code is the number of a card. */
  isCard?: boolean;
};

type Props = {
  moduleType: 'BP' | 'RG';
  /** What can be paid, one kind after the other. */
  kinds: Load<readonly ServiceGroup[]>;
  wayOf: (kind: ServiceGroup, place: number) => Way;
};

/** Bills or top-ups of the older catalogue that the customer has paid before. */
export function PaidBefore({ moduleType, kinds, wayOf }: Props) {
  // The store keeps one history per moduleType, so bills and top-ups do not mix.
  const known = useSelector(({ product }) => product.dataHistoryBillPayment[moduleType]);
  const listed = useLoad(() => getDataHistoryBillPayment({ moduleType }));
  // Its data is a pair: the history first, the kinds second.
  const both = together(keptIn(known, listed), kinds);
  const [ask] = useAsk();

  const find = ({ serviceId }: BillHistoryEntry) => {
    // Ids come as text or number, so '16' has to match 16. Text that is not a number becomes NaN
    // and matches nothing.
    const isPaid = (service: ServiceItem) => Number(service.serviceId) === Number(serviceId);
    const found = both.data?.[1] ?? [];
    // A miss gives -1, which makes kind undefined and find return undefined. After a hit the same
    // test finds the service again, hence the assertion below.
    const place = found.findIndex(({ serviceList }) => serviceList.some(isPaid));
    const kind = found[place];
    return kind && { ...wayOf(kind, place), service: kind.serviceList.find(isPaid)! };
  };
  const payAgain = (entry: BillHistoryEntry) => {
    const found = find(entry);
    // Covers both a service that is no longer offered and a kind without a form.
    if (found?.open) found.open(entry, found.service);
    else Utils.showAlert({ message: t('application.not_available') });
  };
  const remove = async ({ contractNo: customerCode, serviceId }: BillHistoryEntry) => {
    // Awaited so that the list is fetched after the removal has been dealt with.
    await ask(ignoreBill({ customerCode, serviceId }), { repeatable: true });
    // Without an answer too the bank may have taken it off.
    await listed.retry();
  };
  // One service can appear with several contract numbers, so the id joins both, as in 16/A1.
  return (
    <RecentBillList
      from={{
        ...both,
        data: both.data?.[0].map((entry) => ({ ...entry, id: `${entry.serviceId}/${entry.contractNo}` })),
      }}
      payText={moduleType === 'RG' ? 'product.recharge' : 'product.pay'}
      markOf={(entry) => ({ glyph: find(entry)?.icon })}
      payeeOf={(entry) => (find(entry)?.isCard ? maskedCard(entry.contractNo) : entry.contractNo)}
      onPay={payAgain}
      onRemove={(entry) => void remove(entry)}
    />
  );
}
