import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { Choice } from '#/components/fields/Radio';
import { TextInput, type TextInputProps } from '#/components/fields/TextInput';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

export type Delivery = { on: boolean; to: string };

type Props = Delivery & Pick<TextInputProps, 'keyboardType'> & { label: string; onChange: (next: Delivery) => void };

/** One way in which a bought card reaches the customer. An address that is typed is also meant. */
export const DeliveryRow = ({ label, on, to, onChange, ...input }: Props) => (
  <View style={styles.row}>
    <Choice
      role="checkbox"
      checked={on}
      accessibilityLabel={label}
      onPress={() => onChange({ on: !on, to })}
      hitSlop={0}
      style={styles.choice}
    >
      <TickMark checked={on} size={scaled(22)} />
      <Text>{`${label}:`}</Text>
    </Choice>
    <TextInput
      {...input}
      accessibilityLabel={`${label}:`}
      value={to}
      onChangeText={(typed) => onChange({ on: !!typed, to: typed })}
      autoCapitalize="none"
      autoCorrect={false}
      maxLength={60}
      style={styles.field}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(12), minHeight: 48 },
  choice: { gap: scaled(8), minHeight: 44 },
  field: { flex: 1, height: 44, borderBottomWidth: 1, borderBottomColor: Colors.line },
});
