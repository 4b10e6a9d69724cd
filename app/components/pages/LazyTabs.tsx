import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { KindTabs } from '#/components/pages/KindTabs';
import { window } from '#/themes/scale';

type Props<Key> = {
  tabs: readonly (readonly [key: Key, label: string, content: ReactNode])[];
  onLeave?: (tab: Key) => void;
};

/** How long the pages have not moved when they count as resting. Not every phone says so by itself. */
const REST = 120;

/**
 * Pages that a tap on their tab or a swipe opens. What a page holds is made when it is first shown, and stays as it was
 * while another one shows.
 */
export function LazyTabs<Key extends string>({ tabs, onLeave }: Props<Key>) {
  const keys = tabs.map(([key]) => key);
  const [shown, setShown] = useState(keys[0]!);
  const [opened, setOpened] = useState<readonly Key[]>([shown]);
  const [width, setWidth] = useState(window.width);
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);

  /** At once: the places that a slide passes on its way would count as chosen. */
  const goTo = (tab: Key, pageWidth = width) =>
    strip.current?.scrollTo({ x: keys.indexOf(tab) * pageWidth, animated: false });
  const show = (tab = shown) => {
    if (tab === shown) return;
    onLeave?.(shown);
    setShown(tab);
    if (!opened.includes(tab)) setOpened([...opened, tab]);
  };
  return (
    <>
      <KindTabs
        tabs={tabs.map(([key, label]) => [key, label] as const)}
        value={shown}
        onChange={(tab) => {
          show(tab);
          goTo(tab);
        }}
      />
      <ScrollView
        ref={strip}
        testID="pages"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent: { layout } }) => {
          clearTimeout(resting.current);
          // Another screen covers this one; its page has to be there again when the customer comes back.
          if (!layout.width) return;
          setWidth(layout.width);
          goTo(shown, layout.width);
        }}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
          if (!layoutMeasurement.width) return;
          const place = Math.round(contentOffset.x / layoutMeasurement.width);
          clearTimeout(resting.current);
          resting.current = setTimeout(() => show(keys[place]), REST);
        }}
        style={styles.strip}
      >
        {tabs.map(([key, , content]) => (
          <View key={key} aria-hidden={key !== shown} style={[styles.page, { width }]}>
            {opened.includes(key) && content}
          </View>
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ strip: { flex: 1 }, page: { height: '100%' } });
