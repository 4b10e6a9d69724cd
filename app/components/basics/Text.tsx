import { createContext, type ReactNode, use, useEffect } from 'react';
import {
  AccessibilityInfo,
  Text as NativeText,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextProps,
  type TextStyle,
} from 'react-native';
import { Colors } from '#/themes/colors';
import { font } from '#/themes/scale';

const REGULAR = 'OpenSans-Regular';

/** A weight is a font file of its own; a phone asked to thicken the regular one draws it blurred. */
const FACES: Record<string, string> = {
  '500': 'OpenSans-SemiBold',
  '600': 'OpenSans-SemiBold',
  '700': 'OpenSans-Bold',
  '800': 'OpenSans-Bold',
  '900': 'OpenSans-Bold',
  bold: 'OpenSans-Bold',
};

type Weight = TextStyle['fontWeight'];

/** The app's letters: sizes in design points, and the app's typeface unless the style names another. */
export function lettering(style: TextStyle, weight: Weight = style.fontWeight): TextStyle {
  const { fontSize, fontFamily = REGULAR } = style;
  const size = { fontSize: font(fontSize || 14) };
  if (fontFamily !== REGULAR) return { ...style, ...size };
  return { ...style, ...size, fontFamily: FACES[String(weight)] ?? REGULAR, fontWeight: 'normal' };
}

/** A text within a bold text is bold as well. */
const Surrounding = createContext<Weight>(undefined);

/** Android and browsers read out by themselves what comes up in a live region; an iPhone has to be told. */
function Announcement({ children }: { children: ReactNode }) {
  const news = [children].flat().filter((part) => typeof part === 'string' || typeof part === 'number');
  const text = news.join('');
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
  return null;
}

/** Every text of the app. Its size follows the app's scaling and not the phone's text setting. */
export function Text({ style, ...rest }: TextProps) {
  const live = rest.accessibilityLiveRegion ?? (rest.accessibilityRole === 'alert' ? 'assertive' : undefined);
  const surrounding = use(Surrounding);
  const own = StyleSheet.flatten(style as StyleProp<TextStyle>) ?? {};
  const weight = own.fontWeight ?? surrounding;
  const text = (
    <NativeText
      {...rest}
      accessibilityLiveRegion={live}
      allowFontScaling={false}
      style={{ color: Colors.textBlack, ...lettering(own, weight) }}
    />
  );
  const whole = own.fontWeight ? <Surrounding value={weight}>{text}</Surrounding> : text;
  if (!live || Platform.OS !== 'ios') return whole;
  return (
    <>
      {whole}
      <Announcement>{rest.children}</Announcement>
    </>
  );
}
