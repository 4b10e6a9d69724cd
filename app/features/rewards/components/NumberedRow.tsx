import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { Corners } from '#/themes/sizes';

/** One of several points, behind its number; a footnote has none. */
export const NumberedRow = ({ number, children }: { number?: number; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={[styles.circle, number === undefined && styles.plain]}>
      <Text style={styles.digit}>{number}</Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  circle: {
    width: 24,
    height: 24,
    borderRadius: Corners.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.brandTint,
  },
  plain: { backgroundColor: Colors.transparent },
  digit: { fontSize: 12, lineHeight: 16, fontWeight: '600', color: Colors.brand },
});
