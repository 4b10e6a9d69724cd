import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type Props<Kind> = {
  tabs: readonly (readonly [kind: Kind, label: string, picture?: number])[];
  value: Kind;
  onChange: (kind: Kind) => void;
  /** A press on the chosen one counts as well. */
  repeats?: boolean;
  /** Of the chosen one. */
  color?: string;
  /** Smaller labels, and a bar that is shorter than its tab. */
  narrow?: boolean;
  /** One bar, the chosen one a white piece on it. */
  segmented?: boolean;
};

/** Kinds of one thing side by side, sharing the width. */
export const KindTabs = <Kind extends string>({
  tabs,
  value,
  onChange,
  repeats,
  color = Colors.brand,
  narrow,
  segmented,
}: Props<Kind>) => (
  <View role="tablist" style={[styles.row, segmented && styles.segments]}>
    {tabs.map(([kind, label, picture]) => {
      const selected = kind === value;
      return (
        <Touchable
          key={kind}
          wait={0}
          accessibilityRole="tab"
          accessibilityState={{ selected }}
          onPress={() => (selected && !repeats) || onChange(kind)}
          style={[
            styles.tab,
            tabs.length === 2 && styles.half,
            selected && { borderBottomColor: color },
            narrow && styles.narrow,
            segmented && [styles.segment, selected && styles.chosen],
          ]}
        >
          {picture !== undefined && <Image source={picture} resizeMode="contain" style={styles.picture} />}
          <Text
            numberOfLines={2}
            style={[
              styles.label,
              narrow && styles.small,
              selected && [styles.selectedLabel, { color: segmented ? Colors.black : color }],
            ]}
          >
            {label}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: Colors.line, backgroundColor: Colors.white },
  // Among several, a long label takes more of the width, so that choosing it does not break its line.
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaled(4),
    borderBottomWidth: 2,
    borderBottomColor: Colors.transparent,
  },
  half: { flexBasis: 0 },
  picture: { width: scaled(36), height: scaled(36), marginTop: scaled(8) },
  label: { fontSize: 14, textAlign: 'center', color: Colors.quiet },
  narrow: { marginHorizontal: scaled(16) },
  small: { fontSize: 12 },
  selectedLabel: { fontWeight: 'bold' },
  segments: {
    margin: scaled(16),
    padding: 4,
    borderBottomWidth: 0,
    borderRadius: Corners.round,
    backgroundColor: Colors.gray6,
  },
  segment: { minHeight: 44, borderBottomWidth: 0, borderRadius: Corners.round },
  chosen: { backgroundColor: Colors.white },
});
