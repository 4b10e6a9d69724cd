import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { amountText } from '#/components/fields/AmountLabel';
import { OldPrice } from '#/components/fields/OldPrice';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type Props = {
  number?: string;
  price?: number;
  /** Before a discount; without one there is nothing to strike through. */
  listPrice?: number;
  chosen: boolean;
  onPress: () => void;
};

/** An account number to choose, and what it costs. Two stand side by side. */
export function NumberOffer({ number, price, listPrice, chosen, onPress }: Props) {
  const ink = chosen && { color: Colors.white };
  return (
    <Touchable
      wait={0}
      onPress={onPress}
      accessibilityRole="radio"
      accessibilityState={{ checked: chosen }}
      style={[styles.cell, chosen && styles.chosen]}
    >
      <View style={styles.ribbon}>
        <Icon name="rosette" size={20} color={chosen ? Colors.white : Colors.brand} />
      </View>
      <Text style={[styles.number, ink]}>{number}</Text>
      <View style={styles.divider} />
      <Text style={[styles.price, ink]}>{amountText(price)}</Text>
      <View style={styles.before}>{!!listPrice && <OldPrice value={listPrice} style={[styles.listPrice, ink]} />}</View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cell: {
    width: window.width / 2.2,
    alignItems: 'center',
    paddingVertical: scaled(14),
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.brand, backgroundColor: Colors.brand },
  ribbon: { position: 'absolute', top: scaled(6), right: scaled(6) },
  number: { fontSize: window.width <= 320 ? 16 : 20, fontWeight: 'bold' },
  divider: { alignSelf: 'stretch', height: 1, margin: scaled(10), backgroundColor: Colors.line },
  price: { fontSize: 14 },
  before: { minHeight: 18 },
  listPrice: { fontSize: 12 },
});
