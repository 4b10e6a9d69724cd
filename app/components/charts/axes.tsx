import { StyleSheet, View } from 'react-native';
import { DashedLine } from '#/components/basics/DashedLine';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { ChartPoint, GuideEntry } from './data';

const LINE = '#e0e0e0';

export const drawYAxis = (color = LINE) => <View style={{ width: 1, height: '100%', backgroundColor: color }} />;

export const drawXAxis = (color = LINE) => <View style={{ width: '100%', height: 1, backgroundColor: color }} />;

export const drawGuideLine = (guides: readonly GuideEntry[]) => (
  <View style={[StyleSheet.absoluteFill, styles.unseen]}>
    {guides.map(([label, height]) => (
      <View key={label} style={[styles.guide, { bottom: height }]}>
        <DashedLine dashLength={3} dashThickness={1} />
      </View>
    ))}
  </View>
);

/** How far the plot moves down when its scale starts at `minValue` units. */
export const loweredBy = (guides: readonly GuideEntry[], minValue = 0) => (guides[0]?.[2] ?? 0) * minValue;

/** Stands beside the plot and the labels below it: 25 points lie under the plot's bottom. */
export function drawYAxisLabels(guides: readonly GuideEntry[], height: number, minValue?: number, symbol = '') {
  const labels = guides.filter(([, at]) => at <= height + 25);
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[
        styles.column,
        { width: 50 + 5 * symbol.length, height, transform: [{ translateY: loweredBy(guides, minValue) }] },
      ]}
    >
      {labels.map(([label, at]) => (
        <Text key={label} numberOfLines={1} style={[styles.value, { bottom: at + 25 }]}>
          {`${label} ${symbol}`.trim()}
        </Text>
      ))}
    </View>
  );
}

export const drawXAxisLabels = (
  points: readonly ChartPoint[],
  color: string = Colors.black,
  skipUnlabelled?: boolean,
  /** Width of each label; without it they share what there is. */
  width?: number,
) => (
  <View style={[styles.labels, !width && styles.shared]}>
    {points
      .filter(({ x }) => x || !skipUnlabelled)
      .map(({ x }, index) => (
        <Text key={index} numberOfLines={1} style={[styles.label, width ? { width } : styles.share, { color }]}>
          {x}
        </Text>
      ))}
  </View>
);

const styles = StyleSheet.create({
  unseen: { pointerEvents: 'none' },
  guide: { position: 'absolute', left: 0, right: 0 },
  column: { justifyContent: 'flex-end', alignItems: 'center' },
  value: { position: 'absolute', fontSize: 10, lineHeight: 14, color: '#5C616F' },
  labels: { flexDirection: 'row', width: '100%', paddingVertical: 10 },
  shared: { paddingLeft: scaled(20) },
  label: { fontSize: 10, lineHeight: 14, textAlign: 'center' },
  share: { flex: 1 },
});
