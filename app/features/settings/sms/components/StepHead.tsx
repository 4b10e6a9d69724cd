import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

/** How far a registration of two steps has come. */
export const StepHead = ({ text, step }: { text: string; step: 1 | 2 }) => (
  <View style={styles.head}>
    <Text style={styles.text}>{text}</Text>
    <View style={styles.bar}>
      <View style={styles.part} />
      <View style={[styles.part, step < 2 && styles.ahead]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: { paddingHorizontal: scaled(16), paddingVertical: scaled(12), gap: scaled(8) },
  text: { fontSize: 14, color: Colors.faint },
  bar: { flexDirection: 'row', gap: 4 },
  part: { flex: 1, height: 4, borderRadius: Corners.round, backgroundColor: Colors.brand },
  ahead: { opacity: 0.2 },
});
