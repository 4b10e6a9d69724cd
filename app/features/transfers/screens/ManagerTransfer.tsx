import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { Rows } from '#/components/lists/Rows';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { KindTabs } from '#/components/pages/KindTabs';
import { Page } from '#/components/pages/Page';
import { keptIn, useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { historyTransferOperations, type ManagedTransferItem } from '../state/managertransfer';

type Tab = 'A' | 'O' | 'H';
type Items = readonly ManagedTransferItem[];

const shownIn: Record<Tab, (items: Items) => Items> = {
  A: (items) => [...items].sort((a, b) => b.createTime - a.createTime),
  O: (items) => items.filter(({ hisType }) => hisType === 'OV'),
  H: (items) => items.filter(({ hisType }) => hisType === 'H'),
};

const Row = ({ item }: { item: ManagedTransferItem }) => (
  <Touchable onPress={() => push('ManagerTransferDetail', { item })} style={styles.row}>
    <View style={styles.facts}>
      <Text style={styles.name}>{item.beneficiaryName}</Text>
      {!!item.pCreateTime && <Text style={styles.detail}>{`${item.pCreateTime} ${item.pCreateDate ?? ''}`}</Text>}
    </View>
    <AmountLabel value={item.amount} currency="VND" style={styles.amount} />
  </Touchable>
);

/** What the bank will carry out later for the customer. */
export default function ManagerTransfer() {
  const items = useSelector(({ managertransfer }) => managertransfer.listHistory);
  const [tab, setTab] = useState<Tab>('A');
  // Also on the way back from one of them, which may be gone.
  const listed = useLoad(() => historyTransferOperations.getHistoryTransfer({ pageNo: 1 }), { eachVisit: true });
  // Whoever was sent here to look for a new order must not take an older list for the answer.
  const known = listed.loading && !listed.data ? [] : items;
  const shown = shownIn[tab](known);

  return (
    <Page ground title={t('transfer.manager_transfer')}>
      <KindTabs
        value={tab}
        onChange={setTab}
        tabs={[
          ['A', t('transfer.all')],
          ['O', t('transfer.saving')],
          ['H', t('transfer.schedule_transfer')],
        ]}
      />
      <Rows
        data={shown}
        keyExtractor={({ tranSn }) => tranSn}
        renderItem={({ item }) => <Row item={item} />}
        ListHeaderComponent={
          <Loaded
            from={keptIn(shown, listed)}
            failed={t('transfer.no_schedules')}
            empty={
              <View style={styles.empty}>
                <EmptyState text={t('transfer.empty_transacion')} />
              </View>
            }
          />
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    minHeight: 64,
    marginHorizontal: scaled(16),
    paddingVertical: scaled(10),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  facts: { flex: 1, gap: scaled(2) },
  name: { fontWeight: 'bold' },
  detail: { fontSize: 14, color: Colors.quiet },
  amount: { fontWeight: 'bold', color: Colors.brand },
  empty: { alignItems: 'center', padding: scaled(40) },
});
