/*
 * Reduces a date to a single digit and holds a reading in two languages for each digit from 1 to
 * 9. The digits from digitsOf feed both rootOf, whose result readDigit can look up, and
 * missingDigits, which needs them before they are added up.
 */
import type { Words } from '../call';

/**
 * Separators are dropped and zeros kept: 1984-02-30 gives 1, 9, 8, 4, 0, 2, 3, 0.
 */
export const digitsOf = (date: string) => [...date.replace(/\D/g, '')].map(Number);

/** The digits are added up until one is left. */
export function rootOf(digits: readonly number[]): number {
  // Those digits add up to 27, which is above 9, so the next round gives 2 + 7 = 9. The result is
  // 0 only if there are no digits or all are zero.
  const sum = digits.reduce((total, digit) => total + digit, 0);
  return sum > 9 ? rootOf([...String(sum)].map(Number)) : sum;
}

/**
 * Zero is not looked for. The same date lacks 5, 6 and 7.
 */
export const missingDigits = (digits: readonly number[]) =>
  [1, 2, 3, 4, 5, 6, 7, 8, 9].filter((digit) => !digits.includes(digit));

/**
 * The order matters: the reading of a digit stands one place before its number, as the list starts
 * at 0.
 */
const READINGS: Words[] = [
  [
    'Số 1 là con số của người dẫn đầu: độc lập, quyết đoán và không ngại bắt đầu điều mới.',
    'One is the number of those who lead: independent, decided and never afraid to begin.',
  ],
  [
    'Số 2 là con số của sự hoà hợp: Quý khách biết lắng nghe và gắn kết mọi người.',
    'Two is the number of harmony: you listen well and bring people together.',
  ],
  [
    'Số 3 là con số của sáng tạo: vui tươi, khéo ăn nói và luôn truyền cảm hứng.',
    'Three is the number of ideas: cheerful, good with words and a joy to be with.',
  ],
  [
    'Số 4 là con số của nền tảng: kỷ luật, thực tế và đáng tin cậy trong mọi việc.',
    'Four is the number of firm ground: disciplined, practical and reliable in all you do.',
  ],
  [
    'Số 5 là con số của tự do: ham khám phá, linh hoạt và thích nghi rất nhanh.',
    'Five is the number of freedom: curious, flexible and quick to find your feet.',
  ],
  [
    'Số 6 là con số của gia đình: ấm áp, trách nhiệm và hết lòng vì người thân.',
    'Six is the number of the family: warm, responsible and there for those you love.',
  ],
  [
    'Số 7 là con số của trí tuệ: sâu sắc, ham học hỏi và tin vào trực giác.',
    'Seven is the number of the mind: thoughtful, eager to learn and sure of your instinct.',
  ],
  [
    'Số 8 là con số của thịnh vượng: bản lĩnh, có tầm nhìn và giỏi quản lý tiền bạc.',
    'Eight is the number of prosperity: bold, far-sighted and good with money.',
  ],
  [
    'Số 9 là con số của lòng nhân ái: rộng lượng, lý tưởng và luôn nghĩ cho người khác.',
    'Nine is the number of kindness: generous, full of ideals and thinking of others first.',
  ],
];

/**
 * Takes 1 to 9 only. For 0 there is no entry, and the assertion hides that from the compiler.
 */
export const readDigit = (digit: number): Words => READINGS[digit - 1]!;
