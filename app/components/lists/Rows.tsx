import { memo, type ReactElement, type ReactNode, type Ref } from 'react';
import { FlatList, type FlatListProps, View, type ViewProps } from 'react-native';

type Place<Item> = { item: Item; index: number };
type RowProps<Item> = Place<Item> & { draw: (place: Place<Item>) => ReactNode };

const Row = memo(<Item,>({ draw, ...place }: RowProps<Item>) => draw(place)) as <Item>(
  props: RowProps<Item>,
) => ReactElement;

/** A browser measures what lies under another screen as nothing. A list that believed it would lose its place. */
const Cell = ({ onLayout, ...cell }: ViewProps) => (
  <View {...cell} onLayout={(event) => event.nativeEvent.layout.height > 0 && onLayout?.(event)} />
);

/**
 * Keeps a list that scrolls at the finger: rows come a few at a time, and when the list goes through those that are there,
 * it draws only the changed ones anew.
 */
export const steady = <Item,>(draw: (place: Place<Item>) => ReactNode) => ({
  initialNumToRender: 8,
  maxToRenderPerBatch: 3,
  windowSize: 5,
  CellRendererComponent: Cell,
  renderItem: ({ item, index }: Place<Item>) => <Row item={item} index={index} draw={draw} />,
});

type Props<Item> = Omit<FlatListProps<Item>, 'renderItem'> & {
  ref?: Ref<FlatList<Item>>;
  renderItem: (place: Place<Item>) => ReactNode;
};

/** Any number of rows, each as high as it needs to be. Rows of one height are cheaper still in a `LongList`. */
export const Rows = <Item,>({ renderItem, ...list }: Props<Item>) => (
  <FlatList keyboardShouldPersistTaps="handled" {...steady(renderItem)} {...list} />
);
