import { ScrollView, StyleSheet } from 'react-native';
import { BondGroup } from '#/components/accounts/BondGroup';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { scaled } from '#/themes/scale';
import { totalOf } from '../rules';
import { bondOperations } from '../state';

/** All bonds that the customer holds, and what they are worth together. */
export default function BondBalance() {
  const bonds = useSelector(({ bondBalance }) => bondBalance.dataObject);
  const load = useLoad(bondOperations.getBondBalance);
  return (
    <Page ground title="Đầu tư">
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded
          from={{ ...load, data: bonds ?? undefined }}
          failed="Chưa tải được danh mục đầu tư."
          empty={<EmptyState text="Quý khách chưa nắm giữ trái phiếu nào." />}
        >
          {(held) => <BondGroup bonds={held} total={totalOf(held)} />}
        </Loaded>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(12), paddingBottom: scaled(32) },
});
