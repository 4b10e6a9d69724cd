import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { amountText } from '#/components/fields/AmountLabel';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { whyNot } from '../rules';
import { type BondPaymentOrder, bondOperations } from '../state';

const open = (order: BondPaymentOrder) => {
  const reason = whyNot(order);
  if (reason === undefined) push('DetailCommandBond', { item: order });
  else Utils.toast(reason);
};

/** Bonds that wait for the customer's payment. */
export default function ListBondPayment() {
  const [orders, setOrders] = useState<readonly BondPaymentOrder[]>();
  const [ask, loading] = useAsk();
  const load = async () => {
    const answer = await ask(bondOperations.getListBondPayment(), { repeatable: true });
    if (answer.ok) setOrders(answer.data?.data ?? []);
  };
  const opened = useEffectEvent(() => void load());
  useEffect(opened, []);
  return (
    <View style={styles.page}>
      <Topbar title="Thanh toán trái phiếu" subTitle="Danh sách lệnh" />
      <FlatList
        data={orders ?? []}
        keyExtractor={({ exorderId }) => exorderId}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <Touchable onPress={() => open(item)} style={styles.order}>
            <View style={styles.head}>
              <Text style={styles.symbol}>{item.symbol}</Text>
              <Image source={Images.arrowRight} resizeMode="contain" style={styles.arrow} />
            </View>
            <View style={styles.row}>
              <Text style={styles.label}>Số hiệu lệnh</Text>
              <Text>{item.exorderId}</Text>
            </View>
            <View style={styles.row}>
              <Text style={styles.label}>Giá trị CN</Text>
              <Text style={styles.amount}>{amountText(item.matchVal)}</Text>
            </View>
          </Touchable>
        )}
        ListEmptyComponent={
          loading ? undefined : orders ? (
            <Text style={styles.none}>Không có lệnh nào chờ thanh toán.</Text>
          ) : (
            <RetryNotice text="Chưa tải được danh sách lệnh." onRetry={load} />
          )
        }
      />
      <Loader modalVisible={loading} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.mainBg },
  list: { padding: scaled(16), gap: scaled(12) },
  order: { padding: scaled(16), gap: scaled(10), borderRadius: 16, backgroundColor: Colors.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: scaled(10),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  symbol: { fontSize: 16, fontWeight: 'bold' },
  arrow: { width: 16, height: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: scaled(12) },
  label: { color: Colors.gray400 },
  amount: { fontWeight: 'bold' },
  none: { padding: scaled(32), textAlign: 'center', color: Colors.gray400 },
});
