import { type ReactNode, useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { KindTabs } from './KindTabs';

type Props<Key> = {
  tabs: readonly (readonly [key: Key, label: string, content: ReactNode])[];
  /** The tab to begin with; the first one without it. */
  startAt?: Key;
  onChange?: (next: Key, left: Key) => void;
  narrow?: boolean;
  segmented?: boolean;
};

/** How far a finger goes sideways until the next tab shows. */
const TURN = 48;

/** What a tab holds is made when it is first opened, and stays as it was while another one shows. */
export function LazyTabs<Key extends string>({ tabs, startAt = tabs[0]![0], onChange, ...look }: Props<Key>) {
  const [shown, setShown] = useState(startAt);
  const [opened, setOpened] = useState<readonly Key[]>([shown]);
  const show = (tab: Key) => {
    onChange?.(tab, shown);
    setShown(tab);
    if (!opened.includes(tab)) setOpened([...opened, tab]);
  };
  const swipe = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 10 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderRelease: (_, { dx }) => {
      const next = tabs[tabs.findIndex(([key]) => key === shown) - Math.sign(dx)];
      if (next && Math.abs(dx) > TURN) show(next[0]);
    },
  });
  return (
    <>
      <KindTabs tabs={tabs.map(([key, label]) => [key, label] as const)} value={shown} onChange={show} {...look} />
      <View {...swipe.panHandlers} style={styles.fill}>
        {tabs.map(
          ([key, , content]) =>
            opened.includes(key) && (
              <View key={key} style={key === shown ? styles.fill : styles.away}>
                {content}
              </View>
            ),
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, away: { display: 'none' } });
