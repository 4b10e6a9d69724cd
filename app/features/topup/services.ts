import type { IconName } from '#/components/basics/Icon';
import type { PendingLink } from '#/core/deepLinks/tables';
import { push } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { SERVICES_TYPE } from '#/features/bills/codes';
import type { BillPaymentCategory } from '#/features/bills/records';

export type TopUpService = {
  categoryCode: string;
  title: TextKey;
  /** Toll accounts have a drawing of their own. */
  icon?: IconName;
  route: 'CardMobileScreen' | 'BuyCardRechargeScreen' | 'PayFeeScreen' | 'VETCScreen';
  /** The form for a bank that serves this by its newer requests. */
  newer?: 'CardMobileScreenV2';
  groupType: string;
  serviceTypeCode: string;
};

export const TOP_UP_SERVICES: readonly TopUpService[] = [
  {
    categoryCode: SERVICES_TYPE.MOBILE,
    title: 'product.title_mobile',
    icon: 'icon-didong',
    route: 'CardMobileScreen',
    newer: 'CardMobileScreenV2',
    groupType: '0',
    serviceTypeCode: 'mobile',
  },
  {
    categoryCode: SERVICES_TYPE.MOBILE_CARD,
    title: 'product.title_buy_card_recharge',
    icon: 'mathe',
    route: 'BuyCardRechargeScreen',
    groupType: '6',
    serviceTypeCode: 'mobile_card',
  },
  {
    categoryCode: SERVICES_TYPE.TUITION,
    title: 'product.title_fee',
    icon: 'hocphi',
    route: 'PayFeeScreen',
    groupType: '3',
    serviceTypeCode: 'tuition',
  },
  {
    categoryCode: SERVICES_TYPE.VETC,
    title: 'product.title_card_vetc',
    route: 'VETCScreen',
    groupType: '7',
    serviceTypeCode: 'vetc',
  },
];

/** Links whose place in the list is not their number. */
const PLACES: Partial<Record<number, number>> = { 3: 2, 10: 1 };

type More = { previousScreenName?: 'topup_service_selection' };

export const openService = ({ route, title, groupType, serviceTypeCode }: TopUpService, more?: More) =>
  push(route, { title: t(title), groupType, serviceTypeCode, ...more });

/** Opens what the bank offers, by the requests that it serves it with. */
export function openCategory({ categoryCode, eVoucherCode, oldService }: BillPaymentCategory) {
  const service = TOP_UP_SERVICES.find((one) => one.categoryCode === categoryCode);
  if (!service) return;
  const { newer, title, groupType, serviceTypeCode } = service;
  if (!newer || oldService) openService(service);
  else push(newer, { title: t(title), groupType, serviceTypeCode, categoryCode, eVoucherCode });
}

/** Goes on with a link to one of the services; other links end on the list. */
export function openLinked({ INDEX }: PendingLink) {
  const previousScreenName = 'topup_service_selection';
  const service = TOP_UP_SERVICES[PLACES[INDEX] ?? INDEX];
  if (service) openService(service, { previousScreenName });
}
