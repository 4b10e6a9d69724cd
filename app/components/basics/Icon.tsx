import { Image, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { drawings, glyphs } from './IconGlyphs';

/** Services with an emblem of their own, which keeps its size and colours. */
const emblems = {
  apple_pay_home: ['apple_pay_home', 52],
  ico_Halden: ['ico_Halden', 28],
  ico_halden: ['ico_Halden', 28],
  loyalty_v2: ['QZBRewardIcon', 28],
} as const;

export type IconName = keyof typeof glyphs | keyof typeof emblems | 'icvetc' | '';

type Props = {
  name?: IconName;
  /** In points; the app's font scaling does not apply. */
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
};

/** In a browser a drawing would give way to the words beside it. */
const KEEPS_ITS_SIZE = { flexShrink: 0 };

/** The ticket takes little room in a row, and looks as large as the drawings beside it. */
const OVER_ITS_EDGE = { transform: [{ scale: 2 }] };

/** A small drawing by name; a name without one (some come from the bank) takes no space. */
export function Icon({ name = '', size, color = Colors.black, style }: Props) {
  if (Object.hasOwn(emblems, name)) {
    const [picture, side] = emblems[name as keyof typeof emblems];
    return <Image source={Images[picture]} style={{ width: side, height: side }} />;
  }
  if (!Object.hasOwn(glyphs, name)) return null;

  const { color: ownColor, fontSize, ...box } = StyleSheet.flatten(style) ?? {};
  const ink = ownColor ?? color;
  const isSmall = !fontSize && !!size && name === 'icon-ve-tauxe';
  const side = fontSize ?? (isSmall ? 16.5 : (size ?? 14));
  const [lines, solid]: readonly string[] = drawings[glyphs[name as keyof typeof glyphs]];
  return (
    <Svg
      aria-hidden
      width={side}
      height={side}
      viewBox="0 0 24 24"
      style={[KEEPS_ITS_SIZE, box as ViewStyle, isSmall && OVER_ITS_EDGE]}
    >
      {!!lines && (
        <Path d={lines} fill="none" stroke={ink} strokeWidth={1.6} strokeLinecap="round" strokeLinejoin="round" />
      )}
      {!!solid && <Path d={solid} fill={ink} />}
    </Svg>
  );
}
