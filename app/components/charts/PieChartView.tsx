import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Text } from '#/components/basics/Text';
import { numberWithCommas } from './data';
import { useBounce } from './LineChartView';
import { type PieItem, type Slice, slicesOf, touchedSlice } from './pie';

export type PieChartViewProps = { data?: readonly PieItem[]; colors?: readonly string[]; size?: number };

const SAMPLE = [{ value: 10 }, { value: 20 }, { value: 40 }, { value: 100 }];
const COLORS = ['#009ef2', '#ff4d7d', '#00c4c3', '#ffd12f', '#e7e9ed'];

function sector({ start, end }: Slice, radius: number) {
  const at = (angle: number) => `${radius + radius * Math.cos(angle)} ${radius + radius * Math.sin(angle)}`;
  return `M${radius} ${radius}L${at(start)}A${radius} ${radius} 0 ${end - start > Math.PI ? 1 : 0} 1 ${at(end)}Z`;
}

export function PieChartView({ data = SAMPLE, colors = COLORS, size = 200 }: PieChartViewProps) {
  const [selection, setSelection] = useState({ data, index: -1 });
  const slices = slicesOf(data, colors);
  const chosen = selection.data === data ? slices[selection.index] : undefined;
  const grown = useBounce(data);
  const radius = size / 2;

  const middle = chosen ? (chosen.start + chosen.end) / 2 : 0;
  const amount = chosen && numberWithCommas(chosen.value, false);
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={slices
        .map(({ label, value, percent }) => `${label ?? numberWithCommas(value, false)} ${percent}`)
        .join(', ')}
      onStartShouldSetResponder={() => true}
      onResponderRelease={({ nativeEvent: { locationX, locationY } }) =>
        setSelection({ data, index: touchedSlice(slices, size, locationX, locationY) })
      }
      style={[styles.square, { width: size, height: size }]}
    >
      <Animated.View style={[styles.unseen, { transform: [{ scaleY: grown }] }]}>
        <Svg width={size} height={size}>
          {slices.map((slice, index) =>
            slice.end - slice.start > 2 * Math.PI - 1e-6 ? (
              <Circle key={index} cx={radius} cy={radius} r={radius} fill={slice.color} />
            ) : (
              <Path key={index} d={sector(slice, radius)} fill={slice.color} />
            ),
          )}
        </Svg>
      </Animated.View>
      {chosen && (
        <View
          style={[
            styles.box,
            {
              left: radius + (size / 4) * Math.cos(middle) - 60,
              top: radius + (size / 4) * Math.sin(middle) - 40,
            },
          ]}
        >
          <View style={styles.fact}>
            <View style={[styles.swatch, { backgroundColor: chosen.color }]} />
            <Text style={styles.title}>{chosen.label ?? amount}</Text>
          </View>
          <Text style={styles.line}>{chosen.label ? `${amount} (${chosen.percent})` : chosen.percent}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  square: { overflow: 'hidden' },
  unseen: { pointerEvents: 'none' },
  box: {
    position: 'absolute',
    padding: 5,
    backgroundColor: '#FFFFFF',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: '#e0e0e0',
    pointerEvents: 'none',
  },
  fact: { flexDirection: 'row', alignItems: 'center', paddingLeft: 5 },
  swatch: { width: 10, height: 5, borderRadius: 2, marginRight: 3 },
  title: { fontSize: 18, fontWeight: 'bold' },
  line: { fontSize: 15, marginTop: 5 },
});
