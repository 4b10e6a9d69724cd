import { keptIn, useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { common } from '#/core/utils';
import { PaidBefore } from '#/features/bills/catalogue/PaidBefore';
import { BILL_PAYMENT_TYPE } from '#/features/bills/codes';
import { productOperations } from '#/features/bills/state/product';
import { TOP_UP_SERVICES } from '../services';

/** Top-ups that the customer has paid before, as a bank with the older catalogue lists them. */
export function PaidTopUps() {
  const known = useSelector(({ product }) => product.servicesList);
  const listed = useLoad(() => productOperations.getServiceList({ moduleType: BILL_PAYMENT_TYPE.TOPUP }));
  return (
    <PaidBefore
      moduleType="RG"
      kinds={keptIn(known, listed)}
      wayOf={({ groupType }) => {
        const { title, route } = common.getServiceRecharge(groupType) || {};
        return {
          icon: TOP_UP_SERVICES.find((service) => service.route === route)?.icon ?? 'mathe',
          isCard: route === 'RechargeCardScreen',
          open:
            route &&
            (({ contractNo, amount }, { serviceId }) =>
              push(route, { title, contractNo, amount: String(amount ?? ''), serviceId: String(serviceId) })),
        };
      }}
    />
  );
}
