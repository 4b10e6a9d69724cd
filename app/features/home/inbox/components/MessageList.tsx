import type { ReactElement } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { byDay } from '#/components/lists/byDay';
import { Rows } from '#/components/lists/Rows';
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
          ListEmptyComponent={
            <View style={styles.middle}>
              <Icon name="noti-empty" size={scaled(72)} color={Colors.gray4} />
              <Text style={styles.message}>{empty}</Text>
            </View>
          }
          refreshControl={
            <RefreshControl refreshing={from.loading} onRefresh={props.refresh} tintColor={Colors.primary2} />
          }
          onEndReached={props.onEnd}
          onEndReachedThreshold={0.3}
          initialNumToRender={5}
          contentContainerStyle={styles.content}
        />
      )}
    </Loaded>
  </View>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: scaled(16) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaled(16), padding: scaled(24) },
  message: { color: Colors.gray400, textAlign: 'center' },
  day: { marginHorizontal: scaled(16), marginVertical: scaled(8), fontSize: 14, fontWeight: 'bold' },
});
