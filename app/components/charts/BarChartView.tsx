import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { linear } from '#/components/basics/motion';
import { Text } from '#/components/basics/Text';
import { eventBus } from '#/core/eventBus';
import { scaled } from '#/themes/scale';
import { drawGuideLine, drawXAxis, drawXAxisLabels, drawYAxisLabels, loweredBy } from './axes';
import { type ChartData, type ChartSeries, numberWithCommas } from './data';
import { useChart } from './useChart';

export type BarChartViewProps = {
  data?: ChartData;
  height?: number;
  numberOfYAxisGuideLine?: number;
  /** Shared by the bars of one index. */
  defaultColumnWidth?: number;
  defaultColumnMargin?: number;
  showYAxisLabel?: boolean;
  showXAxisLabel?: boolean;
  showEvenNumberXaxisLabel?: boolean;
  yAxisSymbol?: string;
  labelColor?: string;
  xAxisColor?: string;
  minValue?: number;
  /** Of the amounts that a press shows. */
  currency?: string;
  onPress?: (selectedIndex: number | null) => void;
};

const amountsAt = (series: readonly ChartSeries[], index: number, currency = 'VND') =>
  series.map(({ data }) => `${numberWithCommas(data[index]?.y ?? 0, false)} ${currency}`);

export function BarChartView({ data, height = scaled(110), minValue, currency, onPress, ...props }: BarChartViewProps) {
  const { defaultColumnWidth = 40, defaultColumnMargin = 20, showYAxisLabel = true, showXAxisLabel = true } = props;
  const [gap] = useState(defaultColumnMargin);
  const chart = useChart(data, height, gap, props.numberOfYAxisGuideLine);
  const { sortedData: series, guideArray, max, selectedIndex, select } = chart;
  /** The guide lines may end far below the highest bar, which then says itself how high it is. */
  const isAlone = (guideArray.at(-1)?.[1] ?? height) < height * 0.9;

  const choose = (index: number | null) => {
    select(index);
    onPress?.(index);
  };
  const dismiss = useEffectEvent(() => choose(null));
  useEffect(() => {
    const listener = () => dismiss();
    eventBus.on('dismiss-tooltip', listener);
    return () => eventBus.removeListener('dismiss-tooltip', listener);
  }, []);

  const points = series[0]?.data;
  if (!points) return null;
  return (
    <Pressable accessible={false} tabIndex={-1} onPressIn={() => choose(null)} style={styles.view}>
      {showYAxisLabel && drawYAxisLabels(guideArray, height + 20, minValue, props.yAxisSymbol)}
      <View style={styles.main}>
        <View style={styles.plot}>
          {drawGuideLine(guideArray)}
          <View style={[styles.columns, { transform: [{ translateY: loweredBy(guideArray, minValue) }] }]}>
            {points.map(({ x }, index) => (
              <BarColumn
                key={index}
                series={series}
                index={index}
                width={defaultColumnWidth}
                height={height}
                selected={index === selectedIndex}
                top={isAlone ? max : undefined}
                label={[x, ...amountsAt(series, index, currency)].join(', ')}
                onSelect={() => choose(index)}
              />
            ))}
          </View>
        </View>
        {drawXAxis(props.xAxisColor)}
        {showXAxisLabel && drawXAxisLabels(points, props.labelColor, props.showEvenNumberXaxisLabel ?? true)}
        {selectedIndex !== null && (
          <View style={[styles.tooltip, { left: defaultColumnMargin * (selectedIndex + 1) }]}>
            <View style={styles.box}>
              {!!points[selectedIndex]?.x && <Text style={styles.title}>{points[selectedIndex].x}</Text>}
              {amountsAt(series, selectedIndex, currency).map((amount, index) => (
                <View key={index} style={styles.fact}>
                  <View style={[styles.swatch, { backgroundColor: series[index]?.seriesSelect }]} />
                  <Text style={styles.amount}>{amount}</Text>
                </View>
              ))}
            </View>
          </View>
        )}
      </View>
    </Pressable>
  );
}

type ColumnProps = {
  series: readonly ChartSeries[];
  index: number;
  width: number;
  height: number;
  selected: boolean;
  /** A bar of this value has it written above. */
  top?: number;
  label: string;
  onSelect: () => void;
};

/** The bars of one index, which grow once when they first appear. */
function BarColumn({ series, index, width, height, selected, top, label, onSelect }: ColumnProps) {
  const [grown] = useState(() => new Animated.Value(0));
  useEffect(() => linear(grown, 1, 1000), []);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ selected }}
      onPressIn={onSelect}
      // A screen reader presses without touching.
      onPress={() => selected || onSelect()}
      style={[styles.column, { height: height + 20 }]}
    >
      {!!top && series.some(({ data }) => data[index]?.y === top) && (
        <Text style={styles.top}>{numberWithCommas(top)}</Text>
      )}
      {series.map(({ data, seriesColor, seriesSelect }, place) => (
        <Animated.View
          key={place}
          style={[
            styles.bar,
            {
              width: width / series.length / 1.2,
              height: Math.round(data[index]?.ratioY ?? 0),
              backgroundColor: selected ? seriesSelect : seriesColor,
              transform: [{ scaleY: grown }],
            },
          ]}
        />
      ))}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  view: { flexDirection: 'row', alignItems: 'flex-end', gap: 5, overflow: 'hidden' },
  main: { flex: 1 },
  plot: { flexDirection: 'row', alignItems: 'center' },
  columns: { flex: 1, flexDirection: 'row', paddingLeft: scaled(20) },
  column: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', paddingTop: 20 },
  top: { position: 'absolute', top: 2, fontSize: 10, color: '#5C616F' },
  bar: { marginHorizontal: 1, borderRadius: 2, transformOrigin: 'bottom' },
  tooltip: { position: 'absolute', top: 0, height: '50%', justifyContent: 'center', pointerEvents: 'none' },
  box: {
    padding: scaled(10),
    // Bars lie under it: they may shine through, but not through the amounts.
    backgroundColor: 'rgba(255, 255, 255, 0.94)',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: '#E4E5EB',
  },
  title: { fontSize: 10, fontWeight: '600', marginLeft: 5 },
  fact: { flexDirection: 'row', alignItems: 'center', padding: 3 },
  swatch: { width: scaled(12), height: scaled(12), borderRadius: 2 },
  amount: { fontSize: 12, marginLeft: 4 },
});
