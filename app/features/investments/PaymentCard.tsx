import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type Props = { kind?: string; amount: string; color?: string; day?: string; onPress: () => void };

/** One payment of a bond in its list. */
export const PaymentCard = ({ kind, amount, color, day, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.card}>
    <View style={styles.line}>
      <Text style={styles.kind}>{kind}</Text>
      <Text style={[styles.amount, { color }]}>{amount}</Text>
      <Icon name="icon-detail" size={20} color={Colors.gray300} />
    </View>
    <Text style={styles.day}>{day}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  card: { padding: scaled(16), gap: scaled(4), borderRadius: Corners.card, backgroundColor: Colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaled(8) },
  kind: { flex: 1 },
  amount: { fontWeight: 'bold' },
  day: { fontSize: 12, color: Colors.quiet },
});
