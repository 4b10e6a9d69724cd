import type { ReactNode } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { columnIn, SIZE } from '#/core/scaling';
import { Colors } from '#/themes/colors';

/** A browser still scrolls what is merely hidden: to a control that reaches over the edge, or a sheet on its way. */
const edge = Platform.select({ web: { overflow: 'clip' } as object, default: { overflow: 'hidden' } as const });

/**
 * The app in the middle of its window. Where the window changes, as on a phone that is unfolded or shares its screen, all
 * of it is shown larger or smaller and nothing has to be drawn anew.
 */
export function Column({ children }: { children: ReactNode }) {
  const zoom = columnIn(useWindowDimensions().width) / SIZE.width;
  const zoomed = zoom !== 1 && ({ height: `${100 / zoom}%`, transform: [{ scale: zoom }] } as const);
  return (
    <View style={styles.ground}>
      <View style={[styles.column, zoomed]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The phone's own signs at the upper edge are white on some screens and black on others.
  ground: { flex: 1, alignItems: 'center', ...edge, backgroundColor: Colors.gray },
  column: { width: SIZE.width, height: '100%', ...edge, transformOrigin: 'top' },
});
