import { useScreenView } from '#/analytics/useScreenView';
import { Page } from '#/components/pages/Page';
import { usePendingLink } from '#/core/deepLinks/usePendingLink';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { CategoryList } from '#/features/bills/payment/CategoryList';
import { ServiceRow } from '../components/ServiceRow';
import type { TopupRoutes } from '../routes';
import { openCategory, openLinked, TOP_UP_SERVICES } from '../services';

/** What the bank offers this customer to top up. */
export default function ListRechargeScreen({ route }: ScreenProps<TopupRoutes['ListRechargeScreen']>) {
  useScreenView(
    'TOPUP_SCREENVIEW_TOPUP_SERVICE_SELECTION',
    'topup_service_selection',
    route.params?.previousScreenName,
  );
  usePendingLink(openLinked);
  return (
    <Page ground title={t('product.recharge')}>
      <CategoryList transType="RG">
        {(category) => (
          <ServiceRow
            text={category.categoryName}
            service={TOP_UP_SERVICES.find(({ categoryCode }) => categoryCode === category.categoryCode)}
            onPress={() => openCategory(category)}
          />
        )}
      </CategoryList>
    </Page>
  );
}
