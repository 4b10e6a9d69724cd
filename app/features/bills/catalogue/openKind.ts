import { push } from '#/core/navigation';
import { common } from '#/core/utils';
import type { CatalogueFormParams } from '../params';
import type { ServiceGroup } from '../records';

/** Opens the form for a kind of bill, by its place in the directory; with `form` one that looks its bills up. */
export function openKind(
  place: number,
  { groupType, serviceList }: ServiceGroup,
  filledIn: CatalogueFormParams = {},
  form?: 'ElectricPayment',
) {
  const { route, service: title, serviceTypeCode } = common.getServicePayment(place);
  if (route) push(form ?? route, { title, groupType, serviceList, serviceTypeCode, ...filledIn });
}
