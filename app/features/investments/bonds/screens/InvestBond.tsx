import { StyleSheet, View } from 'react-native';
import { MenuItem } from '#/components/lists/MenuItem';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import { dispatch } from '#/core/store';
import { Colors } from '#/themes/colors';
import { bondOperations } from '../state';

const openPayments = () => {
  dispatch(bondOperations.resetDataBondWhenCompleted());
  push('ListBondPayment');
};

export default function InvestBond() {
  return (
    <View style={styles.page}>
      <Topbar title="Đầu tư" />
      <MenuItem text="Danh mục đầu tư" leftColor={Colors.amber} onPress={() => push('BondBalance')} />
      <MenuItem text="Thanh toán chuyển nhượng trái phiếu" leftColor={Colors.amber} onPress={openPayments} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.ground } });
