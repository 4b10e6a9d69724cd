/*
 * Supplies PaidBefore with the bill kinds in the directory's order, because icon and form are
 * looked up by place.
 */
import type { IconName } from '#/components/basics/Icon';
import { common } from '#/core/utils';
import { openKind } from './openKind';
import { PaidBefore } from './PaidBefore';
import { kindsOf } from './rules';
import { useGroups } from './state';

/** Bills of the older catalogue that the customer has paid before. */
export function PaidBills() {
  const groups = useGroups();
  return (
    <PaidBefore
      moduleType="BP"
      kinds={{ ...groups, data: groups.data && kindsOf(groups.data) }}
      wayOf={(kind, place) => ({
        icon: common.getServicePayment(place).icon as IconName,
        // Without a fourth argument openKind uses the kind's own route, here with customer code
        // and service filled in.
        open: ({ contractNo }, selectedService) => openKind(place, kind, { contractNo, selectedService }),
      })}
    />
  );
}
