/*
 * Shows a list that grows page by page. `list` holds the rows and the state of the first load,
 * `next` the state of the following page, and `more` is called as the end comes near. Loading and
 * failure appear in place of the rows at first, and beneath them later.
 */
import type { ReactElement } from 'react';
import { type FlatListProps, RefreshControl, StyleSheet } from 'react-native';
import { Loaded } from '#/components/messages/Loaded';
import type { Pages } from '#/core/pages';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Rows } from './Rows';

type Props<Item> = Pick<FlatListProps<Item>, 'onScroll' | 'style' | 'contentContainerStyle'> & {
  pages: Pages<Item>;
  /** Scrolls away with the rows. */
  header?: ReactElement;
  empty: ReactElement;
  /** Said when the bank gives no reason of its own. */
  failed?: string;
  /**
   * isLast refers to the rows loaded so far, so it moves on when another page arrives.
   */
  children: (item: Item, isLast: boolean) => ReactElement;
};

/** Rows that come page by page. What stands above them stays while others are asked for. */
export const PagedRows = <Item,>({ pages, header, empty, failed, children, ...rest }: Props<Item>) => {
  const { list, next, more } = pages;
  // Missing data and an empty answer both give no rows, but they are told apart below: the first
  // shows the loading state or failure, the second `empty`.
  const items = list.data ?? [];
  // The caller's container style is merged after the spread, otherwise it would replace the list's
  // own. The pull-down spinner turns only when rows already exist.
  return (
    <Rows
      data={items}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => children(item, index === items.length - 1)}
      onEndReached={more}
      onEndReachedThreshold={0.5}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      refreshControl={
        <RefreshControl refreshing={list.loading && !!list.data} onRefresh={list.retry} tintColor={Colors.brand} />
      }
      {...rest}
      contentContainerStyle={[styles.list, rest.contentContainerStyle]}
      ListHeaderComponent={header}
      ListEmptyComponent={list.data ? empty : <Loaded from={list} failed={failed} />}
      ListFooterComponent={next.loading || next.failure ? <Loaded from={next} failed={failed} /> : undefined}
    />
  );
};

/**
 * flexGrow lets the content fill the height when there are few rows or none.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: scaled(32) },
});
