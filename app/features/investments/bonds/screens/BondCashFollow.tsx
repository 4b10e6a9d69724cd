import { ScrollView, StyleSheet, View } from 'react-native';
import { InfoRows } from '#/components/lists/InfoRows';
import { Topbar } from '#/components/pages/Topbar';
import type { ScreenProps } from '#/core/routes';
import { Colors } from '#/themes/colors';
import type { InvestmentsRoutes } from '../../routes';
import { CouponNote } from '../components/pieces';
import { paymentFacts } from '../rules';

/** One payment of a bond. */
export default function BondCashFollow({ route }: ScreenProps<InvestmentsRoutes['BondCashFollow']>) {
  const { data, ccy } = route.params;
  return (
    <View style={styles.page}>
      <Topbar title="Lịch sử dòng tiền" subTitle="Thông tin chi tiết" />
      <ScrollView>
        <CouponNote />
        <InfoRows infos={paymentFacts(data, ccy)} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.ground } });
