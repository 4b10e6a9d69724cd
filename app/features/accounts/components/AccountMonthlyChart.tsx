import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { BarChart } from '#/components/charts/BarChart';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { historyBegins, monthlyTotals } from '../monthlyTotals';
import type { HistoryTransaction } from '../state/records';

const HEIGHT = scaled(170);
/** With the legend and the names of the months: what waits for the chart is as high, so that nothing moves when it comes. */
export const CHART_HEIGHT = HEIGHT + scaled(21) + 50;

const Legend = ({ color, text }: { color: string; text: string }) => (
  <View style={styles.legend}>
    <View style={[styles.swatch, { backgroundColor: color }]} />
    <Text style={styles.note}>{text}</Text>
  </View>
);

type Props = { history?: readonly HistoryTransaction[]; currency?: string };

/** Money out and money in, month by month. */
export function AccountMonthlyChart({ history = [], currency }: Props) {
  const months = monthlyTotals(history, historyBegins());
  // What lies below has been in sight since the page opened, and stays where it is.
  if (!months.length) return <View style={styles.none} />;
  const points = (side: 'debit' | 'credit') =>
    months.map(({ month, ...totals }) => ({ x: `Tháng ${month}`, y: totals[side] }));
  const series = [
    { seriesName: 'series1', data: points('debit'), color: Colors.chartblur1, colorSelect: Colors.chart1 },
    { seriesName: 'series2', data: points('credit'), color: Colors.chartblur2, colorSelect: Colors.chart2 },
  ];
  return (
    <View>
      <View style={styles.legends}>
        <Legend color={Colors.chart1} text={t('account.title_note_chart_1')} />
        <Legend color={Colors.chart2} text={t('account.title_note_chart_2')} />
      </View>
      <BarChart
        type="bar"
        data={series}
        height={HEIGHT}
        numberOfYAxisGuideLine={5}
        defaultColumnMargin={scaled(21)}
        currency={currency}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  none: { height: CHART_HEIGHT },
  legends: { flexDirection: 'row', justifyContent: 'flex-end', gap: scaled(16) },
  legend: { flexDirection: 'row', alignItems: 'center', gap: scaled(6) },
  swatch: { width: scaled(12), height: scaled(12), borderRadius: Corners.mark },
  note: { fontSize: 12, color: Colors.quiet },
});
