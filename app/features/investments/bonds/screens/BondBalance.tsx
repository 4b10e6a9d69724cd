import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { useSelector } from '#/core/store';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { BondGroup } from '../components/pieces';
import { totalOf } from '../rules';
import { bondOperations } from '../state';

/** All bonds that the customer holds, and what they are worth together. */
export default function BondBalance() {
  const bonds = useSelector(({ bondBalance }) => bondBalance.dataObject);
  const [ask, loading] = useAsk();
  const load = () => void ask(bondOperations.getBondBalance(), { repeatable: true });
  const opened = useEffectEvent(load);
  useEffect(opened, []);
  return (
    <View style={styles.page}>
      <Topbar title="Đầu tư" />
      <ScrollView contentContainerStyle={styles.content}>
        {bonds && bonds.length > 0 && <BondGroup bonds={bonds} total={totalOf(bonds)} />}
        {!loading && !bonds && <RetryNotice text="Chưa tải được danh mục đầu tư." onRetry={load} />}
        {!loading && bonds?.length === 0 && <Text style={styles.none}>Quý khách chưa nắm giữ trái phiếu nào.</Text>}
      </ScrollView>
      <Loader modalVisible={loading && !bonds} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.mainBg },
  content: { padding: scaled(12), paddingBottom: scaled(32) },
  none: { padding: scaled(32), textAlign: 'center', color: Colors.gray400 },
});
