import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { transferSelectors } from '../state/selectors';

type Amount = number | string | undefined;

export const inDong = (amount: Amount) => Utils.displayAmount(amount) + t('transfer.VND_unit');
/** How many transfers, in two digits. */
export const countOf = (count: number) =>
  String(count).padStart(2, '0') + t(count === 1 ? 'transfer.one_transaction' : 'transfer.transactions');

export const Fact = ({ label, value, below }: { label: string; value: string; below?: string }) => (
  <View accessible style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.value}>
      <Text style={styles.strong}>{value}</Text>
      {!!below?.trim() && <Text style={styles.below}>{below}</Text>}
    </View>
  </View>
);

/** Several transfers in one: how much in all, how many, and what they cost. */
export const TotalsCard = ({ amount, count, fee }: { amount: Amount; count: number; fee: Amount }) => (
  <View style={cardStyle.card}>
    <Text accessibilityRole="header" style={cardStyle.title}>
      {t('transfer.transaction_info')}
    </Text>
    <Fact
      label={t('transfer.amount')}
      value={inDong(amount)}
      below={transferSelectors.amountToWord(String(amount ?? ''))}
    />
    <Fact label={t('transfer.number_trans')} value={countOf(count)} />
    <Fact label={t('transfer.fees')} value={inDong(fee)} />
  </View>
);

export const cardStyle = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  cards: { padding: scaled(16), gap: scaled(12) },
  card: { padding: scaled(14), borderRadius: Corners.card, borderWidth: 1, borderColor: Colors.line },
  title: { marginBottom: scaled(4), fontWeight: 'bold', color: Colors.brand },
});

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', justifyContent: 'space-between', gap: scaled(16), paddingVertical: scaled(8) },
  label: { flexShrink: 1, color: Colors.quiet },
  value: { flexShrink: 1, minWidth: '55%', alignItems: 'flex-end' },
  strong: { fontWeight: '600', textAlign: 'right' },
  below: { fontSize: 14, color: Colors.quiet, textAlign: 'right' },
});
