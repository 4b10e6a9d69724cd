import { StyleSheet, View } from 'react-native';
import { useScreenView } from '#/analytics/useScreenView';
import { Topbar } from '#/components/pages/Topbar';
import { usePendingLink } from '#/core/deepLinks/usePendingLink';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { CategoryList } from '#/features/bills/payment/CategoryList';
import { Colors } from '#/themes/colors';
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
    <View style={styles.page}>
      <Topbar title={t('product.recharge')} />
      <CategoryList transType="RG">
        {(category) => (
          <ServiceRow
            text={category.categoryName}
            service={TOP_UP_SERVICES.find(({ categoryCode }) => categoryCode === category.categoryCode)}
            onPress={() => openCategory(category)}
          />
        )}
      </CategoryList>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.ground } });
