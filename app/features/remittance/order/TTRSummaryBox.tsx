/*
 * Draws a titled section with one line per amount: label, figure and, for totals, a tick. It holds
 * no state and shows the rows in the order they are given.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { ConfirmIcon } from '#/components/lists/ConfirmItem';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Type } from '#/themes/sizes';
import { Section } from '../components/Section';

/**
 * `title` is also the React key of its row, so the titles within one box have to differ.
 */
export type SummaryRow = {
  title: string;
  amount?: number | string;
  currency?: string;
  /**
   * Makes the amount bold and larger and adds the tick. A row that is also `isMain` keeps the tick
   * but takes the font size of `main`, because that style comes later in the list.
   */
  isTotal?: boolean;
  /** What the whole page is about. */
  isMain?: boolean;
};

/** Amounts of an order one below the other; totals stand out and carry a tick. */
export const TTRSummaryBox = ({ title, data }: { title: string; data: readonly SummaryRow[] }) => (
  <Section title={title}>
    <View style={styles.rows}>
      {data.map(({ title: label, amount, currency, isTotal, isMain }) => (
        <View key={label} accessible style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <AmountLabel value={amount} currency={currency} style={[isTotal && styles.total, isMain && styles.main]} />
          {isTotal && <ConfirmIcon />}
        </View>
      ))}
    </View>
  </Section>
);

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scaled(16), paddingBottom: scaled(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(8), minHeight: scaled(36) },
  label: { flex: 1, color: Colors.quiet },
  total: { fontSize: Type.strong, fontWeight: 'bold' },
  main: { fontSize: Type.heading, fontWeight: 'bold' },
});
