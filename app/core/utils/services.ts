import { t } from '#/core/translator';

const AUTOMATIC = new Set(
  [
    '800008 800010 800007 130 131 23 800009 200124 13 100118 200125 100007 100011 11 24',
    '134 100119 200126 100006 100005 19 21 135 100003 100004 100028 200119 200122 16 800013',
  ].flatMap((ids) => ids.split(' ')),
);

/** Bill services in the order of the bank's catalogue: title, icon, screen, type. */
const PAYMENTS = [
  ['product.service_list.mobile_payment', 'icon-didong', 'MobilePaymentInputScreen', 'postpaid_mobile'],
  ['product.service_list.electric', 'dien', 'ElectricPayment', 'electricity'],
  ['product.service_list.water', 'nuoc', 'ElectricPayment', 'water'],
  ['product.service_list.television', 'truyenhinh', 'ElectricPayment', 'tv'],
  ['product.service_list.internet', 'internet', 'ElectricPayment', 'internet'],
  ['product.service_list.fixed_mobile', 'icon-dtcodinh', 'FixedMobilePayment', 'landline'],
  ['product.service_list.ticket', 'icon-ve-tauxe', 'TicketForm', 'ticket'],
  ['product.service_list.insurrance', 'icon-baohiem', 'ElectricPayment', 'insuarance_finance'],
  ['product.service_list.fee', 'hocphi', 'ElectricPayment', 'tuition'],
] as const;

const TOP_UPS = {
  0: ['saving.cardMobile', 'CardMobileScreen', 'mobile'],
  3: ['saving.title_fee', 'PayFeeScreen', 'hocphi'],
  5: ['saving.title_fee', 'PayFeeScreen', 'hocphi'],
  6: ['product.title_card_recharge', 'RechargeCardScreen', 'mobile_card'],
  7: ['product.title_card_vetc', 'VETCScreen', 'vetc'],
} as const;

const IDENTIFIERS = {
  0: 'employee.phoneNumber',
  1: 'employee.phoneNumber',
  3: 'product.customer_code',
  5: 'product.customer_code',
} as const;

type Service = { serviceId?: string | number | null; serviceType?: string | null };
type ServiceGroup<Item extends Service> = { groupType?: string | null; serviceList?: readonly Item[] | null };

export const services = {
  checkAutoPayment: (serviceId: string | number) => typeof serviceId === 'number' && AUTOMATIC.has(String(serviceId)),

  getServicePayment(index: number) {
    const [title, icon, route, serviceTypeCode] = PAYMENTS[index] ?? [];
    return { service: title ? t(title) : '', icon: icon ?? '', route, serviceTypeCode: serviceTypeCode ?? '' };
  },

  getServiceRecharge(groupType: string | number) {
    const [title, route, serviceTypeCode] = TOP_UPS[groupType as keyof typeof TOP_UPS] ?? [];
    return title && { title: t(title), route, serviceTypeCode };
  },

  /** What the customer is known by at this kind of service. */
  getTypeService: (serviceType: string | number) =>
    t(IDENTIFIERS[serviceType as keyof typeof IDENTIFIERS] ?? 'product.card_number'),

  returnGroupTypeFromServiceId<Item extends Service>(
    groups: readonly ServiceGroup<Item>[],
    serviceId: string | number,
  ) {
    const found = groups.flatMap(({ groupType, serviceList }) =>
      (serviceList ?? [])
        .filter((service) => String(service.serviceId) === String(serviceId))
        .map((service) => ({ groupType, service })),
    );
    const last = found.at(-1);
    return last && { ...last.service, groupType: found[0]?.groupType };
  },

  returnServiceTypeFromServiceId: (groups: readonly ServiceGroup<Service>[], serviceId: string | number) =>
    groups.flatMap((group) => group.serviceList ?? []).find((service) => service.serviceId === serviceId)?.serviceType,
};
