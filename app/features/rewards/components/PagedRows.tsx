import type { ReactElement } from 'react';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { Loaded } from '#/components/messages/Loaded';
import type { Load } from '#/core/load';
import { scaled } from '#/themes/scale';

type Props<Item> = Pick<FlatListProps<Item>, 'onScroll' | 'style' | 'contentContainerStyle'> & {
  pages: { list: Load<Item[]>; next: Load<undefined>; more: () => void };
  /** Scrolls away with the rows. */
  header?: ReactElement;
  empty: ReactElement;
  children: (item: Item, isLast: boolean) => ReactElement;
};

/** Rows that come page by page. What stands above them stays while others are asked for. */
export const PagedRows = <Item,>({ pages, header, empty, children, ...rest }: Props<Item>) => {
  const { list, next, more } = pages;
  const items = list.data ?? [];
  return (
    <FlatList
      data={items}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => children(item, index === items.length - 1)}
      onEndReached={more}
      onEndReachedThreshold={0.5}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      {...rest}
      contentContainerStyle={[styles.list, rest.contentContainerStyle]}
      ListHeaderComponent={header}
      ListEmptyComponent={list.data ? empty : <Loaded from={list}>{() => null}</Loaded>}
      ListFooterComponent={next.loading || next.failure ? <Loaded from={next}>{() => null}</Loaded> : undefined}
    />
  );
};

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: scaled(32) },
});
