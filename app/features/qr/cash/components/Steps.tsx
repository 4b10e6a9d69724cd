import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

/** What to do, one after the other. */
export const Steps = ({ steps }: { steps: readonly ReactNode[] }) =>
  steps.map((step, index) => (
    <View key={index} style={styles.step}>
      <View style={styles.badge}>
        <Text style={styles.number}>{index + 1}</Text>
      </View>
      <Text style={styles.text}>{step}</Text>
    </View>
  ));

const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', gap: scaled(12) },
  badge: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.brandTint,
  },
  number: { fontWeight: 'bold', color: Colors.brand },
  text: { flex: 1, lineHeight: scaled(20) },
});
