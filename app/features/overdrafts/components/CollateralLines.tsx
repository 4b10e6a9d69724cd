import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { ODCollateralEntry } from '../state/records';

export const COLLATERAL_ROW = scaled(68);

/** A deposit as a row shows it: what it is on the left, what it holds and until when on the right. */
export const CollateralLines = (deposit: ODCollateralEntry['receiptInfo']) => (
  <View style={styles.lines}>
    <View style={styles.line}>
      <Text numberOfLines={1} style={[styles.strong, styles.name]}>
        {deposit.alias}
      </Text>
      <AmountLabel value={deposit.principal} currency="VND" style={styles.strong} />
    </View>
    <View style={styles.line}>
      <Text style={styles.name}>{deposit.receiptNoInString}</Text>
      <Text style={styles.day}>{`${t('overdraft.fromOnlineSaving.matures')}: ${deposit.settlementDate}`}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: scaled(4) },
  line: { flexDirection: 'row', gap: scaled(12) },
  name: { flex: 1 },
  strong: { fontWeight: 'bold' },
  day: { color: Colors.quiet },
});
