import { Translator } from '#/core/translator';
import { periodText } from './period';

test.each([
  ['en', 1, undefined, '1 year'],
  ['en', '1', 'M', '1 month'],
  ['en', 12, 'M', '12 months'],
  ['vi', 90, 'D', '90 ngày'],
] as const)('%s: %s %s reads "%s"', (language, count, unit, text) => {
  Translator.locale = language;
  expect(periodText(count, unit)).toBe(text);
});
