import type { ReactElement } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { byDay } from '#/components/lists/byDay';
import { Rows } from '#/components/lists/Rows';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import type { Load } from '#/core/load';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props<Item> = {
  from: Load<readonly Item[]>;
  idOf: (item: Item) => unknown;
  empty: string;
  refresh: () => void;
  onEnd: () => void;
  children: (item: Item) => ReactElement;
};

export const MessageList = <Item extends { day?: string }>({ from, idOf, empty, ...props }: Props<Item>) => (
  <View style={styles.list}>
    <Loaded from={from} failed={t('notification.failed')}>
      {(items) => (
        <Rows
          data={byDay(items)}
          keyExtractor={(row) => (typeof row === 'string' ? row : String(idOf(row)))}
          renderItem={({ item: row }) =>
            typeof row === 'string' ? <Text style={styles.day}>{row}</Text> : props.children(row)
          }
          ListEmptyComponent={<EmptyState icon="noti-empty" text={empty} />}
          refreshControl={
            <RefreshControl refreshing={from.loading} onRefresh={props.refresh} tintColor={Colors.brand} />
          }
          onEndReached={props.onEnd}
          onEndReachedThreshold={0.3}
          contentContainerStyle={styles.content}
        />
      )}
    </Loaded>
  </View>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: scaled(16) },
  day: { marginHorizontal: scaled(16), marginVertical: scaled(8), fontSize: 14, fontWeight: 'bold' },
});
