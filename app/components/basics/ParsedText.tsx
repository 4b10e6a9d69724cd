import { type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { Text } from './Text';

type Rule = {
  pattern: RegExp;
  style?: StyleProp<TextStyle>;
  /** What to show of a match, for example without the marks around it. */
  renderText?: (match: string, groups: string[]) => string;
  onPress?: (shown: string, groups: string[]) => void;
};

type Piece = { text: string; rule?: Rule; groups?: string[] };

function split(text: string, [rule, ...others]: readonly Rule[]): Piece[] {
  if (!text) return [];
  if (!rule) return [{ text }];
  const pieces: Piece[] = [];
  let end = 0;
  for (const match of text.matchAll(new RegExp(rule.pattern, [...new Set(`${rule.pattern.flags}g`)].join('')))) {
    const [whole, ...groups] = match;
    pieces.push(...split(text.slice(end, match.index), others));
    pieces.push({ text: rule.renderText?.(whole, groups) ?? whole, rule, groups });
    end = match.index + whole.length;
  }
  return [...pieces, ...split(text.slice(end), others)];
}

type Props = Omit<TextProps, 'children'> & { parse: readonly Rule[]; children?: string };

/** Draws what matches a pattern in a style of its own; the first pattern of the list wins. */
export function ParsedText({ parse, children = '', ...rest }: Props) {
  // Only the letters: the margins are the whole text's and would open gaps around each piece.
  const { color, fontFamily, fontSize, fontStyle, fontWeight, lineHeight } = StyleSheet.flatten(rest.style) ?? {};
  const letters = { color, fontFamily, fontSize, fontStyle, fontWeight, lineHeight };
  return (
    <Text {...rest}>
      {split(children, parse).map(({ text, rule, groups = [] }, place) => (
        <Text
          key={place}
          style={[letters, rule?.style]}
          {...(rule?.onPress && { accessibilityRole: 'link', onPress: () => rule.onPress?.(text, groups) })}
        >
          {text}
        </Text>
      ))}
    </Text>
  );
}
