import { type ComponentProps, type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { type AccessibilityRole, ScrollView, StyleSheet, View } from 'react-native';

type Props<Item> = {
  data: readonly Item[];
  rowHeight: number;
  /**
   * A row belongs to its place. Where a press chooses, what is drawn has the entry's own `key`: a finger that is on it
   * while the list moves never chooses what has come there instead.
   */
  children: (item: Item, index: number) => ReactNode;
  /** Scrolls away with the rows. */
  header?: ReactNode;
  /** Between header and rows; stays in sight. */
  bar?: ReactNode;
  /** Below the rows, or in their place. */
  footer?: ReactNode;
  role?: AccessibilityRole;
  /** The row to begin with, in the middle of the list. */
  startAt?: number;
} & Pick<ComponentProps<typeof ScrollView>, 'refreshControl' | 'style'>;

type RowProps<Item> = { item: Item; index: number; height: number; draw: (item: Item, index: number) => ReactNode };

/** All rows are gone through whenever the list moves on; each draws its own only when it has got another entry. */
const Row = <Item,>({ item, index, height, draw }: RowProps<Item>) => (
  <View style={[styles.row, { top: index * height, height }]}>{draw(item, index)}</View>
);

/**
 * Rows of one height. Only those near the eye exist, and they are used again while the list scrolls: ten thousand
 * entries cost what ten do.
 */
export function LongList<Item>({
  data,
  rowHeight,
  children,
  header,
  bar,
  footer,
  role,
  startAt = 0,
  ...list
}: Props<Item>) {
  const [height, setHeight] = useState(0);
  const [start, setStart] = useState(0);
  const [page, setPage] = useState(0);
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  /** Rows change by half a screen at a time, with a whole one drawn ahead on both sides. */
  const step = Math.max(1, Math.ceil(height / rowHeight / 2));
  const count = 7 * step;
  const first = Math.max(0, Math.min((page - 2) * step, data.length - count));
  const measure = (measured: number) => {
    // Under another screen a browser gives the list no height; it comes back as it was.
    if (!measured) return;
    setHeight(measured);
    const above = startAt * rowHeight - (measured - rowHeight) / 2;
    if (height || above <= 0) return;
    view.current?.scrollTo({ y: above, animated: false });
  };
  return (
    <ScrollView
      ref={view}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      nestedScrollEnabled
      {...list}
      stickyHeaderIndices={bar ? [1] : undefined}
      onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}
      onScroll={({ nativeEvent }) =>
        setPage(Math.max(0, Math.floor((nativeEvent.contentOffset.y - start) / (rowHeight * step))))
      }
    >
      <View>{header}</View>
      {bar}
      <View
        accessibilityRole={role}
        onLayout={({ nativeEvent }) => setStart(nativeEvent.layout.y)}
        style={{ height: data.length * rowHeight }}
      >
        {data.slice(first, first + count).map((item, place) => {
          const index = first + place;
          return <Row key={index % count} item={item} index={index} height={rowHeight} draw={children} />;
        })}
      </View>
      {footer}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { position: 'absolute', left: 0, right: 0 } });
