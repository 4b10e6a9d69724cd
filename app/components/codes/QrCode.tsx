import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { toQR } from 'toqr';

type Props = {
  text: string;
  size: number;
  /** The dots begin in it and end in black. */
  color?: string;
  /** A picture lies over its middle: more of the code is written twice. */
  isCovered?: boolean;
  accessibilityLabel?: string;
};

const MOST_CORRECTION = 2;

/** A text as a square that cameras read. */
export function QrCode({ text, size, color, isCovered, accessibilityLabel }: Props) {
  const dots = toQR(text, isCovered ? MOST_CORRECTION : undefined);
  const side = Math.sqrt(dots.length);
  // Cameras find the square by the quiet margin around it.
  const margin = 2;
  const path = Array.from(dots, (dark, index) =>
    dark ? `M${(index % side) + margin} ${Math.floor(index / side) + margin}h1v1h-1z` : '',
  ).join('');
  const box = side + 2 * margin;
  return (
    <View
      accessible={!!accessibilityLabel}
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      style={{ width: size, height: size }}
    >
      <Svg width={size} height={size} viewBox={`0 0 ${box} ${box}`}>
        <Path d={`M0 0h${box}v${box}h-${box}z`} fill="#fff" />
        {!!color && (
          <Defs>
            <LinearGradient id="dots" x1="0" y1="0" x2="1" y2="1">
              <Stop offset="0" stopColor={color} />
              <Stop offset="1" stopColor="#000" />
            </LinearGradient>
          </Defs>
        )}
        <Path d={path} fill={color ? 'url(#dots)' : '#000'} />
      </Svg>
    </View>
  );
}
