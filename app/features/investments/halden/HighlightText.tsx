/*
 * Cuts its text into pieces and draws each as a nested Text with its own style and press.
 * splitText makes the cuts from the wanted kinds, then lookOf decides for each piece how it looks:
 * the four testers are tried first, and highlightOf gets what none of them claims.
 */
import { Children } from 'react';
import type { StyleProp, TextProps, TextStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import {
  emailRegexTester,
  hashtagRegexTester,
  highlightOf,
  mentionRegexTester,
  splitText,
  urlRegexTester,
  type Wanted,
} from './highlight';

export { formatedHtml, Highlight } from './highlight';

type Press = (text: string) => void;
type Look = StyleProp<TextStyle>;
type Props = TextProps &
  Wanted & {
    hashtagStyle?: Look;
    mentionStyle?: Look;
    emailStyle?: Look;
    linkStyle?: Look;
    onHashtagPress?: Press;
    onMentionPress?: Press;
    onEmailPress?: Press;
    onLinkPress?: Press;
  };

const LINK = { color: 'blue' };

/** A text of which some parts stand out and can be pressed. */
export default function HighlightText({
  highlights,
  caseSensitive,
  hashtags,
  mentions,
  emails,
  links,
  hashtagStyle = LINK,
  mentionStyle = LINK,
  emailStyle = LINK,
  linkStyle = LINK,
  onHashtagPress,
  onMentionPress,
  onEmailPress,
  onLinkPress,
  children,
  ...rest
}: Props) {
  const wanted = { highlights, caseSensitive, hashtags, mentions, emails, links };
  // Only string children count; numbers and elements are dropped, so 'a', 5, 'c' gives "ac".
  const text = Children.toArray(children)
    .filter((child) => typeof child === 'string')
    .join('');
  // The order decides: a piece that passes two testers takes the first wanted kind.
  const kinds = [
    [hashtags, hashtagRegexTester, hashtagStyle, onHashtagPress],
    [mentions, mentionRegexTester, mentionStyle, onMentionPress],
    [emails, emailRegexTester, emailStyle, onEmailPress],
    [links, urlRegexTester, linkStyle, onLinkPress],
  ] as const;
  const lookOf = (piece: string) => {
    const kind = kinds.find(([isWanted, tester]) => isWanted && tester.test(piece));
    return kind ? { style: kind[2], onPress: kind[3] } : highlightOf(piece, wanted);
  };
  return (
    <Text {...rest}>
      {splitText({ text, ...wanted }).map((piece, place) => {
        // A piece without a look gets neither style nor press. With a handler, the wrapper passes
        // the piece's text in place of the press event.
        const { style, onPress } = lookOf(piece) ?? {};
        return (
          <Text key={place} style={[rest.style, style]} onPress={onPress && (() => onPress(piece))}>
            {piece}
          </Text>
        );
      })}
    </Text>
  );
}
