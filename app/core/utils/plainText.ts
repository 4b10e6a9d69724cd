/** Line breaks of a page become blanks. */
const ConvertBR = (text: string): string => text.replace(/<br\s*\/?>/gi, ' ');

const PLAIN: Record<string, string> = { đ: 'd', Đ: 'D', '\r': ' ', '\n': ' ' };
const plainLetter = (letter: string) => (PLAIN[letter] ??= letter.normalize('NFD').replace(/[\u0300-\u036f]/g, ''));

/**
 * Vietnamese without its accents, on one line: for searching, and for what the bank keeps in plain letters. A search goes
 * through thousands of names, so that each letter is looked up once.
 */
const withoutAccents = (text: string | null | undefined): string =>
  ConvertBR((text ?? '').replace(/[^ -~]/g, plainLetter));

export const plainText = { clean_vietnamese: withoutAccents, getUnicode: withoutAccents, ConvertBR };
