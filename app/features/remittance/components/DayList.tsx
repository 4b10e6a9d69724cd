import type { ReactElement } from 'react';
import { RefreshControl, SectionList, StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { steady } from '#/components/lists/Rows';
import { Loaded } from '#/components/messages/Loaded';
import type { Pages } from '#/core/pages';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';

/** "20261223T101500" was the 23/12/2026. */
const dayOf = (time = '') => time.split('T')[0]!.replace(/\D/g, '');
const written = (day: string) => day.replace(/^(\d{4})(\d\d)(\d\d)$/, '$3/$2/$1');

function byDay<Item>(items: readonly Item[], timeOf: (item: Item) => string | undefined) {
  const days = new Map<string, Item[]>();
  for (const item of items) {
    const day = dayOf(timeOf(item));
    const known = days.get(day);
    if (known) known.push(item);
    else days.set(day, [item]);
  }
  return [...days].sort(([one], [other]) => other.localeCompare(one)).map(([day, data]) => ({ day, data }));
}

type Props<Item> = {
  pages: Pages<Item>;
  timeOf: (item: Item) => string | undefined;
  keyOf: (item: Item) => string;
  empty: ReactElement;
  children: (item: Item) => ReactElement;
};

/** What has happened, day by day, the newest first. */
export const DayList = <Item extends object>({ pages, timeOf, keyOf, empty, children }: Props<Item>) => (
  <Loaded from={pages.list} failed={t('application.list_not_loaded')}>
    {(items) => (
      <SectionList
        sections={byDay(items, timeOf)}
        ListEmptyComponent={empty}
        keyExtractor={keyOf}
        {...steady(({ item }: { item: Item }) => children(item))}
        renderSectionHeader={({ section }) => (
          <Text accessibilityRole="header" style={styles.day}>
            {written(section.day)}
          </Text>
        )}
        stickySectionHeadersEnabled={false}
        refreshControl={<RefreshControl refreshing={false} onRefresh={pages.list.retry} />}
        onEndReached={pages.more}
        onEndReachedThreshold={0.3}
        ListFooterComponent={pages.next.loading || pages.next.failure ? <Loaded from={pages.next} /> : undefined}
      />
    )}
  </Loaded>
);

const styles = StyleSheet.create({
  day: { paddingHorizontal: scaled(16), paddingTop: scaled(16), paddingBottom: scaled(8), fontWeight: '600' },
});
