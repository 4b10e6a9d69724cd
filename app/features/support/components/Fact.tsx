import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';

/** A grey label over its value; what is absent takes no place. */
export function Fact({ label, value }: { label: string; value?: string | false | null }) {
  if (!value) return null;
  return (
    <View style={styles.fact}>
      <Text style={styles.label}>{label}</Text>
      <Text>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fact: { gap: 2 },
  label: { fontSize: 12, color: Colors.neutral.color500 },
});
