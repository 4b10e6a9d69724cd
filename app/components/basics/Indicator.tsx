/*
 * Draws a centred row of dots, one for each page, from a count and a position that the caller
 * holds; no state is kept here. The dots are built first and then, if presses are wanted, wrapped
 * one by one, so the same dots also serve callers that lay them out themselves.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Metrics } from '#/themes/metrics';
import { Corners } from '#/themes/sizes';

type Props = {
  itemCount: number;
  /**
   * Counted from zero; a value outside the range leaves every dot inactive.
   */
  currentIndex: number;
  indicatorStyle?: StyleProp<ViewStyle>;
  indicatorContainerStyle?: StyleProp<ViewStyle>;
  indicatorActiveColor?: string;
  indicatorInActiveColor?: string;
  /**
   * Takes effect only together with an active colour.
   */
  indicatorActiveWidth?: number;
  /** For whoever has a mouse; fingers turn the pages themselves. */
  onPress?: (page: number) => void;
};

/**
 * Later styles win: the caller's style changes the basic dot, and the colours for the state go
 * over both.
 */
export const renderIndicator = (
  itemCount: number,
  currentIndex: number,
  style?: StyleProp<ViewStyle>,
  activeColor?: string,
  inactiveColor?: string,
  activeWidth = 6,
) =>
  Array.from({ length: itemCount }, (_, index) => (
    <View
      key={index}
      style={[
        styles.dot,
        style,
        index !== currentIndex && { backgroundColor: inactiveColor },
        index === currentIndex && !!activeColor && { backgroundColor: activeColor, width: activeWidth },
      ]}
    />
  ));

/** One dot a page; the current one stands out. */
export const Indicator = ({ itemCount, currentIndex, indicatorContainerStyle, onPress, ...look }: Props) => (
  <View style={[styles.row, indicatorContainerStyle]}>
    {renderIndicator(
      itemCount,
      currentIndex,
      look.indicatorStyle,
      look.indicatorActiveColor,
      look.indicatorInActiveColor,
      look.indicatorActiveWidth,
    ).map((dot, page) =>
      onPress ? (
        <Pressable key={page} accessible={false} tabIndex={-1} onPress={() => onPress(page)} style={styles.pressed}>
          {dot}
        </Pressable>
      ) : (
        dot
      ),
    )}
  </View>
);

/**
 * The negative margin takes back what the padding adds: a dot 6 high can be pressed over 6 + 16 +
 * 16 = 38, yet the row grows no taller.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', padding: Metrics.normal },
  pressed: { paddingVertical: 16, marginVertical: -16 },
  dot: { width: 6, height: 6, borderRadius: Corners.round, marginRight: 5 },
});
