import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { Card, RewardsFrame } from '../components/RewardsFrame';
import { Shops } from '../components/Shops';
import type { RewardsRoutes } from '../routes';

/** All shops that accept a voucher. */
export default function AddressApplyVoucherScreen({ route }: ScreenProps<RewardsRoutes['AddressApplyVoucherScreen']>) {
  return (
    <RewardsFrame title={t('loyalty_v2.location_apply')}>
      <ScrollView contentContainerStyle={styles.page}>
        <Card>
          <Shops shops={route.params.shops} />
        </Card>
      </ScrollView>
    </RewardsFrame>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: scaled(4), paddingBottom: scaled(32) } });
