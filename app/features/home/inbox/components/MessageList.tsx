import type { ReactElement } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { byDay } from '#/components/lists/byDay';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props<Item> = {
  items: readonly Item[] | null;
  idOf: (item: Item) => unknown;
  /** A search hides what the list still holds. */
  waiting?: 'refresh' | 'search';
  failed: boolean;
  empty: string;
  refresh: () => void;
  onEnd: () => void;
  children: (item: Item) => ReactElement;
};

export function MessageList<Item extends { day?: string }>({ items, waiting, failed, empty, ...props }: Props<Item>) {
  const { idOf, refresh, onEnd, children } = props;
  const rows = byDay(items ?? []);
  if (waiting === 'search' || (!items && !failed)) return <LoadingMark style={styles.middle} />;
  if (!items)
    return (
      <View style={styles.middle}>
        <RetryNotice text={t('notification.failed')} onRetry={refresh} />
      </View>
    );
  return (
    <FlatList
      data={rows}
      keyExtractor={(row) => (typeof row === 'string' ? row : String(idOf(row)))}
      renderItem={({ item: row }) => (typeof row === 'string' ? <Text style={styles.day}>{row}</Text> : children(row))}
      ListEmptyComponent={
        <View style={styles.middle}>
          <Icon name="noti-empty" size={scaled(72)} color={Colors.gray4} />
          <Text style={styles.message}>{empty}</Text>
        </View>
      }
      refreshControl={
        <RefreshControl refreshing={waiting === 'refresh'} onRefresh={refresh} tintColor={Colors.primary2} />
      }
      onEndReached={onEnd}
      onEndReachedThreshold={0.3}
      windowSize={7}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: scaled(16) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaled(16), padding: scaled(24) },
  message: { color: Colors.gray400, textAlign: 'center' },
  day: { marginHorizontal: scaled(16), marginVertical: scaled(8), fontSize: 14, fontWeight: 'bold' },
});
