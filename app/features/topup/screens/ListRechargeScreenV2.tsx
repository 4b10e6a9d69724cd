import { StyleSheet, View } from 'react-native';
import { useScreenView } from '#/analytics/useScreenView';
import { Topbar } from '#/components/pages/Topbar';
import { usePendingLink } from '#/core/deepLinks/usePendingLink';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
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
    <View style={styles.page}>
      <Topbar title={t('product.recharge')} />
      {TOP_UP_SERVICES.map((service) => (
        <ServiceRow
          key={service.categoryCode}
          text={t(service.title)}
          service={service}
          onPress={() => openService(service)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.ground } });
