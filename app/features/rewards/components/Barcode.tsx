import { View } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import { barsOf } from '../barcode';

type Props = { text: string; width: number; height: number };

/** A text as bars that scanners at a till read. */
export function Barcode({ text, width, height }: Props) {
  const bars = barsOf(text);
  if (!bars) return null;
  // Scanners find the bars by the quiet margin beside them.
  const margin = 10;
  let x = margin;
  const places = bars.map((bar) => {
    x += bar;
    return { x: x - bar, bar };
  });
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={text} style={{ width, height }}>
      <Svg width={width} height={height} viewBox={`0 0 ${x + margin} ${height}`} preserveAspectRatio="none">
        {places.map(
          ({ x: left, bar }, index) => index % 2 === 0 && <Rect key={left} x={left} width={bar} height={height} />,
        )}
      </Svg>
    </View>
  );
}
