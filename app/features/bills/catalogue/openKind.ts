import { push } from '#/core/navigation';
import { common } from '#/core/utils';
import type { CatalogueFormParams } from '../params';
import type { ServiceGroup } from '../types';

/** Opens the form for a kind of bill, by its place in the directory. */
export function openKind(place: number, { groupType, serviceList }: ServiceGroup, filledIn: CatalogueFormParams = {}) {
  const { route, service: title, serviceTypeCode } = common.getServicePayment(place);
  if (route) push(route, { title, groupType, serviceList, serviceTypeCode, ...filledIn });
}
