import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { push } from '#/core/navigation';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { EARNED } from '../history';
import type { HistoryEntry } from '../records';
import { Kerno } from './Kerno';
import { StatusBadge } from './StatusBadge';

/** What a movement did to the balance. */
export function MovedKerno({ entry, size }: { entry: HistoryEntry; size?: number }) {
  const isEarned = String(entry.transactionType) === String(EARNED);
  return (
    <Kerno
      points={entry.transactionAmount}
      sign={isEarned ? '+' : '-'}
      size={size}
      style={{ color: isEarned ? Colors.successInk : Colors.title_blue }}
    />
  );
}

export const HistoryPointItem = ({ entry, isLast }: { entry: HistoryEntry; isLast: boolean }) => (
  <Touchable
    onPress={() => push('HistoryPointDetailScreen', { item: entry })}
    style={[styles.row, !isLast && styles.line]}
  >
    <Text style={styles.quiet}>{Utils.toHHmmDDMMYYYY(entry.transactionDate)}</Text>
    <View style={styles.amount}>
      <MovedKerno entry={entry} />
      <StatusBadge status={entry.transactionStatus} />
    </View>
    <Text numberOfLines={2} style={styles.quiet}>
      {entry.transactionName}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { paddingVertical: scaled(12), gap: 2 },
  line: { borderBottomWidth: 1, borderBottomColor: Colors.line },
  amount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  quiet: { fontSize: 14, lineHeight: 19, color: Colors.quiet },
});
