/*
 * Cuts a text around keywords, hashtags, mentions, emails and links, and can write the pieces as
 * HTML. splitText joins the wanted patterns into one expression and keeps both the matches and the
 * text between them. The pieces carry no label, so formatedHtml finds out again what each one is:
 * first by keyword through highlightOf, then by the anchored testers. Joined together, the pieces
 * give the text back unchanged.
 */
import type { StyleProp, TextStyle } from 'react-native';

/** Words that look alike and do the same when they are pressed. */
export class Highlight {
  readonly keywords: readonly string[];
  readonly style?: StyleProp<TextStyle>;
  readonly onPress?: (text: string) => void;
  readonly className: string;

  constructor({ keywords = [], className = '', style, onPress }: Partial<Highlight> = {}) {
    // Double quotes go first, then outer blanks, then words left empty: ' "2 lần" ' becomes '2
    // lần' and '""' is dropped. An empty word would match everywhere and cut the text into single
    // characters.
    this.keywords = keywords.map((word) => word.replaceAll('"', '').trim()).filter(Boolean);
    this.className = className;
    this.style = style;
    this.onPress = onPress;
  }
}

export const mentionRegex = /(?<!\w)@\S+/;
export const hashtagRegex = /#\S+|\S+#(?!\S)/;
const ATOMS = "[a-z0-9!#$%&'*+/=?^_`{|}~-]+(?:\\.[a-z0-9!#$%&'*+/=?^_`{|}~-]+)*";
const LABEL = '[a-z0-9](?:[a-z0-9-]*[a-z0-9])?';
export const emailRegex = new RegExp(
  `(?:${ATOMS}|"(?:[^"\\\\]|\\\\.)*")@(?:(?:${LABEL}\\.)+${LABEL}|\\[[^\\s\\[\\]]+\\])`,
);
export const urlRegex =
  /(?:https?:\/\/(?:www\.)?)?[-a-zA-Z0-9@:%._+~#=]{1,256}\.[a-zA-Z0-9()]{1,6}\b[-a-zA-Z0-9()@:%_+.~#?&/=]*/;

/**
 * The inner group makes ^ and $ hold for a whole pattern with alternatives, such as the hashtag's.
 * Flags of the source are not taken over.
 */
const whole = ({ source }: RegExp, flags = '') => new RegExp(`^(?:${source})$`, flags);
export const mentionRegexTester = whole(mentionRegex);
export const hashtagRegexTester = whole(hashtagRegex);
export const emailRegexTester = whole(emailRegex, 'i');
export const urlRegexTester = whole(urlRegex, 'i');

const literal = (word: string) => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

export type Wanted = {
  highlights?: readonly Highlight[];
  caseSensitive?: boolean;
  hashtags?: boolean;
  mentions?: boolean;
  emails?: boolean;
  links?: boolean;
};

/** Cuts a text where something wanted begins or ends. Of several that begin at one place the first one counts. */
export function splitText({ text, highlights = [], caseSensitive, ...kinds }: Wanted & { text?: string }): string[] {
  if (!text) return [];
  const terms = [
    ...highlights.flatMap(({ keywords }) => keywords.map(literal)),
    kinds.hashtags && hashtagRegex.source,
    kinds.mentions && mentionRegex.source,
    kinds.emails && emailRegex.source,
    kinds.links && urlRegex.source,
  ].filter(Boolean);
  // An empty pattern would match between any two characters, so the text is handed back in one
  // piece.
  if (!terms.length) return [text];
  // The outer capturing group makes split keep the matches. The joined patterns must use (?:…)
  // inside, because a further capturing group would add its content as an extra piece.
  return text.split(new RegExp(`(${terms.join('|')})`, caseSensitive ? '' : 'i')).filter(Boolean);
}

/** The last group that holds a piece says what it looks like. */
export function highlightOf(piece: string, { highlights = [], caseSensitive }: Wanted) {
  const same = (word: string) => (caseSensitive ? word === piece : word.toLowerCase() === piece.toLowerCase());
  return highlights.findLast(({ keywords }) => keywords.some(same));
}

const SIGNS: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };
const escaped = (text: string) => text.replace(/[&<>"']/g, (sign) => SIGNS[sign]!);

/** Only pages can be opened: a text from outside must not bring a script along. */
function pageAt(link: string) {
  if (/^https?:\/\//i.test(link)) return link;
  return /^[a-z][\w+.-]*:(?!\d)/i.test(link) ? undefined : `https://${link}`;
}

type Markup = Wanted & {
  text?: string;
  hashtagClassName?: string;
  hashtagUrl?: (text: string) => string;
  mentionClassName?: string;
  mentionUrl?: (text: string) => string;
  emailClassName?: string;
  emailUrl?: (text: string) => string;
  linkClassName?: string;
};

/** The same pieces written as HTML. */
export function formatedHtml({ text, ...given }: Markup): string {
  const kinds = [
    [hashtagRegexTester, given.hashtagClassName, given.hashtagUrl],
    [mentionRegexTester, given.mentionClassName, given.mentionUrl],
    [emailRegexTester, given.emailClassName, given.emailUrl],
    [urlRegexTester, given.linkClassName, pageAt],
  ] as const;
  return splitText({ text, ...given })
    .map((piece) => {
      const highlight = highlightOf(piece, given);
      if (highlight) return `<span class="${escaped(highlight.className)}">${escaped(piece)}</span>`;
      const kind = kinds.find(([tester]) => tester.test(piece));
      if (!kind) return `<span>${escaped(piece)}</span>`;
      const [, className = '', addressOf] = kind;
      const address = addressOf?.(piece);
      return address
        ? `<a class="${escaped(className)}" href="${escaped(address)}">${escaped(piece)}</a>`
        : `<span class="${escaped(className)}">${escaped(piece)}</span>`;
    })
    .join('');
}
