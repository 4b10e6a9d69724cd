import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Shimmer, ShimmerBlock } from '#/components/basics/Shimmer';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';
import { window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

export type GridEntry = { key: string; title: string; icon: ReactElement; onPress: () => void };

/** Entries four in a row; a name has two lines. */
export const EntryGrid = ({ entries }: { entries: readonly GridEntry[] }) => (
  <View style={styles.grid}>
    {entries.map(({ key, title, icon, onPress }) => (
      <Touchable key={key} onPress={onPress} accessibilityLabel={title} style={styles.cell}>
        <View style={styles.icon}>{icon}</View>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      </Touchable>
    ))}
  </View>
);

/** As high as the entries that come in its place. */
export const HomeSkeletonGrid = ({ itemCount }: { itemCount: number }) => (
  <Shimmer style={styles.grid}>
    {Array.from({ length: itemCount }, (_, index) => (
      <View key={index} style={styles.cell}>
        <View style={styles.icon}>
          <ShimmerBlock style={styles.square} />
        </View>
        <View style={styles.lines}>
          <ShimmerBlock style={styles.line} />
          <ShimmerBlock style={styles.line} />
        </View>
      </View>
    ))}
  </Shimmer>
);

const CELL = (window.width - 40) / 4;
const TITLE = 34;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: CELL, alignItems: 'center', marginBottom: 14 },
  icon: { height: 44, marginBottom: 4, alignItems: 'center', justifyContent: 'center' },
  title: { height: TITLE, fontSize: 12, lineHeight: 17, textAlign: 'center', color: Colors.text },
  square: { width: 36, height: 36, borderRadius: Corners.card },
  lines: { height: TITLE, gap: 6 },
  line: { width: CELL - 36, height: 14, borderRadius: Corners.mark },
});
