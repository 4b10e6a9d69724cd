import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SIZE } from '#/core/scaling';
import { Colors } from '#/themes/colors';

/**
 * The app in the middle of its window, as wide as when it started. Where a window becomes narrower than that, as a phone
 * that is folded or shares its screen, all of it is shown smaller and nothing has to be drawn anew.
 */
export function Column({ children }: { children: ReactNode }) {
  const zoom = Math.min(1, useWindowDimensions().width / SIZE.width);
  const smaller = zoom < 1 && ({ height: `${100 / zoom}%`, transform: [{ scale: zoom }] } as const);
  return (
    <View style={styles.ground}>
      <View style={[styles.column, smaller]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The phone's own signs at the upper edge are white on some screens and black on others.
  ground: { flex: 1, alignItems: 'center', overflow: 'hidden', backgroundColor: Colors.gray },
  column: { width: SIZE.width, height: '100%', overflow: 'hidden', transformOrigin: 'top' },
});
