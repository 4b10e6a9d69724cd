/*
 * Checks the widths, distinct patterns and check sign that barsOf yields, and its refusal of other
 * text.
 */
import { barsOf } from './barcode';

test('every sign is as wide as the next, and a till knows the text by its check sign', () => {
  const signs = Array.from({ length: 95 }, (_, index) => String.fromCharCode(32 + index)).join('');
  const bars = barsOf(signs)!;
  // The 2 are the start and check signs: 11 * 97 + 13 = 1080.
  expect(bars.reduce((sum, width) => sum + width, 0)).toBe(11 * (signs.length + 2) + 13);
  expect(new Set(signs.split('').map((_, place) => bars.slice(6 * (place + 1), 6 * (place + 2)).join(''))).size).toBe(
    95,
  );
  // 104 + 1 * 33 + 2 * 34 leaves 102 of 103.
  expect(barsOf('AB')!.slice(18, 24).join('')).toBe('411131');
  // The letter ã lies outside the 95 signs above.
  expect(barsOf('Mã')).toBeUndefined();
});
