import { type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { openLink } from '#/platform/links';
import { Colors } from '#/themes/colors';
import { ParsedText } from './ParsedText';

const BOLD = /<b>(.*?)<\/b>/is;
/** Bold, without what sets the other spans apart. */
const PLAIN_BOLD = /<ob>(.*?)<\/ob>/is;
const LINK = /<a\b([^>]*)>(.*?)<\/a>/is;
const HREF = /\bhref\s*=\s*(?:"([^"]*)"|'([^']*)')/i;

/** Texts come from outside, so a link may lead only to the web, a call or a letter. */
export function followLink(href = '') {
  if (/^(https?|tel|mailto):/i.test(href)) openLink(href);
}

type Props = Omit<TextProps, 'children'> & {
  children?: string | null;
  /** Of the spans between `<b>` and `</b>`. */
  boldStyle?: StyleProp<TextStyle>;
  /** Makes these spans links of the app's own. */
  onPressBold?: () => void;
};

/** A text whose bold spans and links are shown and not read as marks. */
export const MarkedText = ({ children, boldStyle, onPressBold, ...rest }: Props) => (
  <ParsedText
    {...rest}
    parse={[
      { pattern: BOLD, style: [styles.bold, boldStyle], renderText: (_, [text = '']) => text, onPress: onPressBold },
      { pattern: PLAIN_BOLD, style: styles.bold, renderText: (_, [text = '']) => text },
      {
        pattern: LINK,
        style: styles.link,
        renderText: (_, [, text = '']) => text,
        onPress: (_, [attributes = '']) => {
          const [, double, single] = HREF.exec(attributes) ?? [];
          followLink(double ?? single);
        },
      },
    ]}
  >
    {children ?? ''}
  </ParsedText>
);

const styles = StyleSheet.create({
  bold: { fontWeight: '600' },
  link: { color: Colors.brand, textDecorationLine: 'underline' },
});
