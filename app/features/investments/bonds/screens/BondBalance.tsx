import { ScrollView, StyleSheet, View } from 'react-native';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Topbar } from '#/components/pages/Topbar';
import { useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { BondGroup } from '../components/pieces';
import { totalOf } from '../rules';
import { bondOperations } from '../state';

/** All bonds that the customer holds, and what they are worth together. */
export default function BondBalance() {
  const bonds = useSelector(({ bondBalance }) => bondBalance.dataObject);
  const load = useLoad(bondOperations.getBondBalance);
  return (
    <View style={styles.page}>
      <Topbar title="Đầu tư" />
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded
          from={{ ...load, data: bonds ?? undefined }}
          failed="Chưa tải được danh mục đầu tư."
          empty={<EmptyState text="Quý khách chưa nắm giữ trái phiếu nào." />}
        >
          {(held) => <BondGroup bonds={held} total={totalOf(held)} />}
        </Loaded>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  content: { padding: scaled(12), paddingBottom: scaled(32) },
});
