import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { Touchable } from '#/components/basics/Touchable';
import { amountText } from '#/components/fields/AmountLabel';
import { OldPrice } from '#/components/fields/OldPrice';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { PremiumNumberRecord } from '../records';

type Props = { offer: PremiumNumberRecord; chosen: boolean; onPress: () => void; isFree?: boolean };

/** A number to choose, and what it costs. */
export const NumberRow = ({ offer: { accountNo, fee, feeOriginal }, chosen, onPress, isFree }: Props) => (
  <Touchable
    wait={0}
    accessibilityRole="radio"
    accessibilityState={{ checked: chosen }}
    onPress={onPress}
    style={[styles.row, chosen && styles.chosen]}
  >
    <TickMark checked={chosen} size={22} />
    <Text style={styles.number}>{accountNo}</Text>
    <View style={styles.prices}>
      <Text style={styles.price}>{isFree ? t('quilla.free') : amountText(fee.standardTotalAmount)}</Text>
      {!!feeOriginal && <OldPrice value={feeOriginal.standardTotalAmount ?? 0} style={styles.before} />}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    minHeight: scaled(60),
    paddingVertical: scaled(10),
    paddingHorizontal: scaled(16),
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: Colors.transparent,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.brand },
  number: { flex: 1, fontSize: 16, fontWeight: 'bold', color: Colors.text },
  prices: { alignItems: 'flex-end' },
  price: { fontSize: 14, fontWeight: 'bold', color: Colors.brand },
  before: { fontSize: 12 },
});
