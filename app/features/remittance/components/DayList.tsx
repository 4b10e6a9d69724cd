import type { ReactElement } from 'react';
import { ActivityIndicator, RefreshControl, SectionList, StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Loaded } from '#/components/messages/Loaded';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { Pages } from '../usePages';

/** "20261223T101500" was the 23/12/2026. */
const dayOf = (time = '') => time.split('T')[0]!.replace(/\D/g, '');
const written = (day: string) => day.replace(/^(\d{4})(\d\d)(\d\d)$/, '$3/$2/$1');

function byDay<Item>(items: readonly Item[], timeOf: (item: Item) => string | undefined) {
  const days = new Map<string, Item[]>();
  for (const item of items) {
    const day = dayOf(timeOf(item));
    days.set(day, [...(days.get(day) ?? []), item]);
  }
  return [...days].sort(([one], [other]) => other.localeCompare(one)).map(([day, data]) => ({ day, data }));
}

type Props<Item> = {
  pages: Pages<Item>;
  /** Without it the items stand in the bank's order, under no day. */
  timeOf?: (item: Item) => string | undefined;
  keyOf: (item: Item) => string;
  empty: ReactElement;
  children: (item: Item) => ReactElement;
};

/** A long list that can be pulled down to read it anew; what has happened stands day by day, the newest first. */
export const DayList = <Item extends object>({ pages, timeOf, keyOf, empty, children }: Props<Item>) => (
  <Loaded from={pages} failed={t('ttr.list_not_loaded')}>
    {(items) => (
      <SectionList
        sections={timeOf ? byDay(items, timeOf) : items.length ? [{ day: '', data: [...items] }] : []}
        contentContainerStyle={!timeOf && styles.plain}
        ListEmptyComponent={empty}
        keyExtractor={keyOf}
        renderItem={({ item }) => children(item)}
        renderSectionHeader={({ section }) =>
          section.day ? (
            <Text accessibilityRole="header" style={styles.day}>
              {written(section.day)}
            </Text>
          ) : null
        }
        stickySectionHeadersEnabled={false}
        refreshControl={<RefreshControl refreshing={false} onRefresh={pages.reload} />}
        onEndReached={pages.more}
        onEndReachedThreshold={0.3}
        ListFooterComponent={pages.loading ? <ActivityIndicator color={Colors.brand} style={styles.more} /> : undefined}
      />
    )}
  </Loaded>
);

const styles = StyleSheet.create({
  plain: { paddingTop: scaled(12) },
  day: { paddingHorizontal: scaled(16), paddingTop: scaled(16), paddingBottom: scaled(8), fontWeight: '600' },
  more: { margin: scaled(20) },
});
