/** Line breaks of a page become blanks. */
const ConvertBR = (text: string): string => text.replace(/<br\s*\/?>/gi, ' ');

const PLAIN: Record<string, string> = { '\r': ' ', '\n': ' ' };
/** Letters that no accent makes, each before what stands for it. "Ð" is not "Đ", but takes its place in many older texts. */
for (const [letter = '', ...plain] of 'đd ĐD ðd ÐD łl ŁL øo ØO ßss ẞSS æae ÆAE œoe ŒOE'.split(' '))
  PLAIN[letter] = plain.join('');
const plainLetter = (letter: string) => (PLAIN[letter] ??= letter.normalize('NFD').replace(/[\u0300-\u036f]/g, ''));

/**
 * Vietnamese without its accents, on one line: for searching, and for what the bank keeps in plain letters. A search goes
 * through thousands of names, so that each letter is looked up once.
 */
const withoutAccents = (text: string | null | undefined): string =>
  ConvertBR((text ?? '').replace(/[^ -~]/g, plainLetter));

const SIGNS: readonly (readonly [RegExp, string])[] = [
  [/[\p{Pd}−]/gu, '-'],
  [/[“”„«»]/g, '"'],
  [/[‘’‚]/g, "'"],
  [/…/g, '...'],
  [/\p{Cf}|\p{Variation_Selector}/gu, ''],
  [/\s+/g, ' '],
];
const withPlainSigns = (text: string) =>
  withoutAccents(SIGNS.reduce((line, [sign, plain]) => line.replace(sign, plain), text));

/** What no bank can pass on, such as pictures and letters of other scripts. */
export const unsendable = (text: string) => withPlainSigns(text).replace(/[ -~]/g, '');

/** A message as every bank can pass it on: plain letters, digits and signs, on one line. */
export const sendable = (text: string) =>
  withPlainSigns(text)
    .replace(/[^ -~]/g, '')
    .replace(/ +/g, ' ')
    .trim();

export const plainText = { clean_vietnamese: withoutAccents, getUnicode: withoutAccents, ConvertBR };
