import { useScreenView } from '#/analytics/useScreenView';
import { Page } from '#/components/pages/Page';
import { usePendingLink } from '#/core/deepLinks/usePendingLink';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { ServiceRow } from '../components/ServiceRow';
import type { TopupRoutes } from '../routes';
import { openLinked, openService, TOP_UP_SERVICES } from '../services';

/** Everything that can be topped up. */
export default function ListRechargeScreenV2({ route }: ScreenProps<TopupRoutes['ListRechargeScreenV2']>) {
  useScreenView(
    'TOPUP_SCREENVIEW_TOPUP_SERVICE_SELECTION',
    'topup_service_selection',
    route.params?.previousScreenName,
  );
  usePendingLink(openLinked);
  return (
    <Page ground title={t('product.recharge')}>
      {TOP_UP_SERVICES.map((service) => (
        <ServiceRow
          key={service.categoryCode}
          text={t(service.title)}
          service={service}
          onPress={() => openService(service)}
        />
      ))}
    </Page>
  );
}
