import { createContext, type ReactNode, use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Colors } from '#/themes/colors';

type Props = {
  checked?: boolean;
  /** Width and height, in points. */
  size: number;
  /** Half the size, a circle, unless given. */
  radius?: number;
  /** Fill once ticked. */
  color?: string;
  tickSize?: number;
  style?: StyleProp<ViewStyle>;
  /** Drawn in place of the tick. */
  children?: ReactNode;
};

/** Bolder than the icon of the same shape, which gets lost at this size. */
export const Tick = ({ size, color }: { size: number; color: string }) => (
  <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
    <Path
      d="M4 12.5l5.5 5.5L20 7"
      fill="none"
      stroke={color}
      strokeWidth={3.2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/** The customer has to tick this, and has tried to go on without. */
export const MissingTick = createContext(false);

/** The ring that is empty or ticked, wherever the app shows a choice. Its owner takes the presses. */
export function TickMark({
  checked = false,
  size,
  radius = size / 2,
  color = Colors.brand,
  tickSize = size * 0.6,
  style,
  children = <Tick size={tickSize} color={Colors.white} />,
}: Props) {
  const look = checked
    ? { backgroundColor: color, borderColor: color }
    : { backgroundColor: Colors.transparent, borderColor: Colors.gray10 };
  return (
    <View
      style={[
        { width: size, height: size, borderRadius: radius, borderWidth: 1 },
        { alignItems: 'center', justifyContent: 'center' },
        look,
        style,
        use(MissingTick) && { borderWidth: 2, borderColor: Colors.error, backgroundColor: Colors.errorTint },
      ]}
    >
      {checked && children}
    </View>
  );
}
