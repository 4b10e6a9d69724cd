import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Circle, Polyline } from 'react-native-svg';
import { onNativeThread } from '#/components/basics/motion';
import { Text } from '#/components/basics/Text';
import { drawGuideLine, drawXAxis, drawXAxisLabels, drawYAxis, drawYAxisLabels, loweredBy } from './axes';
import { type ChartData, type ChartPoint, numberWithCommas } from './data';
import { useChart } from './useChart';

export type LineChartViewProps = {
  data?: ChartData;
  height?: number;
  gap?: number;
  numberOfYAxisGuideLine?: number;
  primaryColor?: string;
  selectedColor?: string;
  lineThickness?: number;
  hidePoints?: boolean;
  showYAxisLabel?: boolean;
  showXAxisLabel?: boolean;
  /** Of the bars; a line's labels always stand below their points. */
  showEvenNumberXaxisLabel?: boolean;
  yAxisSymbol?: string;
  labelColor?: string;
  yAxisColor?: string;
  xAxisColor?: string;
  backgroundColor?: string;
  minValue?: number;
  customValueRenderer?: (index: number, point: ChartPoint) => ReactNode;
  initialScrollPosition?: { x: number; y: number; animated?: boolean };
  initialScrollTimeOut?: number;
  lineChartScrollToEnd?: boolean;
  onPress?: (index: number) => void;
};

/** Room above the highest value for its dot and its text. */
const HEADROOM = 20;

export const useBounce = (anew: unknown) => {
  const [grown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    grown.setValue(0);
    Animated.timing(grown, { toValue: 1, duration: 1000, easing: Easing.bounce, ...onNativeThread }).start();
  }, [anew]);
  return grown;
};

export function LineChartView({ data, height = 100, gap = 60, minValue, onPress, ...props }: LineChartViewProps) {
  const { primaryColor = '#297AB1', selectedColor = '#FF0000', lineThickness = 1 } = props;
  const { showYAxisLabel = true, showXAxisLabel = true, customValueRenderer } = props;
  const { initialScrollPosition = { x: 0, y: 0, animated: true }, initialScrollTimeOut = 300 } = props;
  const chart = useChart(data, height, gap, props.numberOfYAxisGuideLine);
  const { sortedData: series, guideArray, max, selectedIndex, select } = chart;
  const grown = useBounce(data);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  useEffect(() => {
    const timer = setTimeout(() => scroll.current?.scrollTo(initialScrollPosition), initialScrollTimeOut);
    return () => clearTimeout(timer);
  }, [max > 0]);

  const points = series[0]?.data;
  if (!points) return null;
  const thickness = Math.min(10, lineThickness);
  const width = Math.max(200, points.length * gap);
  const plot = height + HEADROOM;
  const yOf = ({ ratioY }: ChartPoint) => plot - ratioY;
  /** In the middle of the point's part of the width, above its label. */
  const xOf = (point: ChartPoint) => point.gap + gap / 2;

  const press = (index: number) => {
    if (series.every(({ data: line }) => line[index]?.isEmpty)) return;
    select(index);
    onPress?.(index);
  };
  const chosen = selectedIndex === null ? undefined : points[selectedIndex];
  // The last point's box opens from the point before it, or it would lie outside.
  const boxAt = chosen && chosen === points.at(-1) ? (points.at(-2) ?? chosen) : chosen;
  const lowered = { transform: [{ translateY: loweredBy(guideArray, minValue) }] };
  return (
    <View style={[styles.view, { backgroundColor: props.backgroundColor }]}>
      {showYAxisLabel && drawYAxisLabels(guideArray, plot, minValue, props.yAxisSymbol)}
      <ScrollView
        ref={scroll}
        horizontal
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => props.lineChartScrollToEnd && scroll.current?.scrollToEnd({ animated: false })}
      >
        <View>
          <View style={[styles.plot, { width, height: plot }]}>
            {drawYAxis(props.yAxisColor)}
            {drawGuideLine(guideArray)}
            <Animated.View style={[StyleSheet.absoluteFill, styles.lines, { transform: [{ scaleY: grown }] }]}>
              <Svg width={width} height={plot} style={lowered}>
                {series.map(({ data: line, seriesColor = primaryColor }, place) => (
                  <Polyline
                    key={place}
                    points={line.map((point) => `${xOf(point)},${yOf(point)}`).join(' ')}
                    fill="none"
                    stroke={seriesColor}
                    strokeWidth={thickness}
                    strokeLinejoin="round"
                  />
                ))}
                {!props.hidePoints &&
                  series.flatMap(({ data: line, seriesColor = primaryColor }, place) =>
                    line.map(
                      (point, index) =>
                        !point.isEmpty && (
                          <Circle
                            key={`${place} ${index}`}
                            cx={xOf(point)}
                            cy={yOf(point)}
                            r={(6 + thickness) / 2}
                            fill={index === selectedIndex ? selectedColor : seriesColor}
                          />
                        ),
                    ),
                  )}
              </Svg>
              {!!customValueRenderer &&
                series.flatMap(({ data: line }, place) =>
                  line.map((point, index) => (
                    <View
                      key={`${place} ${index}`}
                      style={[
                        styles.value,
                        { bottom: point.ratioY + 10 },
                        index ? { left: xOf(point) - 100, width: 200 } : { left: xOf(point) },
                      ]}
                    >
                      {customValueRenderer(index, point)}
                    </View>
                  )),
                )}
            </Animated.View>
            {points.map((point, index) => (
              <Pressable
                key={index}
                accessibilityRole="button"
                accessibilityLabel={[
                  point.x,
                  ...series.map((line) => numberWithCommas(line.data[index]?.y ?? 0, false)),
                ].join(', ')}
                accessibilityState={{ selected: index === selectedIndex }}
                onPress={() => press(index)}
                style={[styles.zone, { left: point.gap, width: gap }]}
              />
            ))}
            {selectedIndex !== null && chosen && boxAt && (
              <View style={[styles.marker, { left: xOf(boxAt) }]}>
                <View style={[styles.markerLine, { left: chosen.gap - boxAt.gap, backgroundColor: selectedColor }]} />
                <View style={styles.box}>
                  {series.map(({ data: line, seriesColor = primaryColor }, place) => (
                    <View key={place}>
                      {!!line[selectedIndex]?.x && <Text style={{ fontSize: 10 }}>{line[selectedIndex].x}</Text>}
                      <View style={styles.fact}>
                        <View style={[styles.swatch, { backgroundColor: seriesColor }]} />
                        <Text style={styles.amount}>{numberWithCommas(line[selectedIndex]?.y ?? 0, false)}</Text>
                      </View>
                    </View>
                  ))}
                </View>
              </View>
            )}
          </View>
          {drawXAxis(props.xAxisColor)}
          {showXAxisLabel && drawXAxisLabels(points, props.labelColor, false, gap)}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flexDirection: 'row', alignItems: 'flex-end', gap: 5, overflow: 'hidden' },
  plot: { overflow: 'hidden' },
  lines: { transformOrigin: 'bottom', pointerEvents: 'none' },
  value: { position: 'absolute', alignItems: 'center' },
  zone: { position: 'absolute', top: 0, bottom: 0 },
  marker: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' },
  markerLine: { position: 'absolute', top: 0, bottom: 0, width: 1 },
  box: {
    marginLeft: 5,
    padding: 3,
    backgroundColor: 'rgba(255, 255, 255, 0.94)',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: '#AAAAAA',
  },
  fact: { flexDirection: 'row', alignItems: 'center', paddingLeft: 5 },
  swatch: { width: 10, height: 5, borderRadius: 2, marginRight: 3 },
  amount: { fontSize: 15, fontWeight: 'bold' },
});
