import { Children, createContext, isValidElement, type ReactNode, use, useEffect, useRef } from 'react';
import {
  AccessibilityInfo,
  Text as NativeText,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextProps,
  type TextStyle,
} from 'react-native';
import { useOnScreen } from '#/components/hooks/useOnScreen';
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

/** Counts how often something was asked for: what is live within is read out anew each time, also in the same words. */
export const Asked = createContext(0);

/** A browser reads out by itself what comes up in a live region; a phone has to be told. */
const IS_BROWSER = Platform.OS === 'web';

const Anew = ({ children }: { children: ReactNode }) => <NativeText key={use(Asked)}>{children}</NativeText>;

const wordsOf = (children: ReactNode): string =>
  Children.toArray(children)
    .map((part) => (isValidElement<{ children?: ReactNode }>(part) ? wordsOf(part.props.children) : part))
    .join('');

const said = new Set<string>();

/** Several places may have the same to say at once; it is said once. */
function say(words: string, isUrgent: boolean) {
  if (!words || said.has(words)) return;
  said.add(words);
  void Promise.resolve().then(() => said.clear());
  // An iPhone that reads out where a new page begins would cut off the rest.
  const options = { queue: true, ...(isUrgent && { priority: 'high' as const }) };
  AccessibilityInfo.announceForAccessibilityWithOptions(words, options);
}

/** What comes up on a covered page waits until the customer sees it. */
function Announcement({ isUrgent, children }: { isUrgent: boolean; children: ReactNode }) {
  const news = `${use(Asked)} ${wordsOf(children)}`;
  const isOnScreen = useOnScreen();
  const last = useRef('');
  useEffect(() => {
    if (!isOnScreen || last.current === news) return;
    last.current = news;
    say(wordsOf(children), isUrgent);
  }, [news, isOnScreen]);
  return null;
}

/** Every text of the app. Its size follows the app's scaling and not the phone's text setting. */
export function Text({ style, children, ...rest }: TextProps) {
  const live = rest.accessibilityLiveRegion ?? (rest.accessibilityRole === 'alert' ? 'assertive' : undefined);
  const surrounding = use(Surrounding);
  const own = StyleSheet.flatten(style as StyleProp<TextStyle>) ?? {};
  const weight = own.fontWeight ?? surrounding;
  const text = (
    <NativeText
      // A phone would call it a link, although a press leads nowhere.
      accessibilityRole={rest.onLongPress && !rest.onPress ? 'text' : undefined}
      {...rest}
      accessibilityLiveRegion={IS_BROWSER ? live : undefined}
      allowFontScaling={false}
      style={{ color: Colors.textBlack, ...lettering(own, weight) }}
    >
      {live && IS_BROWSER ? <Anew>{children}</Anew> : children}
    </NativeText>
  );
  const whole = own.fontWeight ? <Surrounding value={weight}>{text}</Surrounding> : text;
  if (!live || IS_BROWSER) return whole;
  return (
    <>
      {whole}
      <Announcement isUrgent={live === 'assertive'}>{children}</Announcement>
    </>
  );
}
