import { atBank } from '#/core/utils/bankNow';
import type { PremiumNumberRecord, QuillaProductConfigItem } from './records';
import {
  byPrice,
  calculateRemainingTime,
  formatSpaceAccNumber,
  interpretationTypeOf,
  plainName,
  productCards,
  withoutRepeats,
} from './rules';

test.each([
  ['123', '123'],
  ['123456', '123 456'],
  ['1234567', '123 4567'],
  ['12345678', '123 456 78'],
  ['0987654321', '098 765 4321'],
])('%s is read out as %s', (number, shown) =>
  expect(formatSpaceAccNumber(number)).toBe(shown.replaceAll(' ', '\u00a0')),
);

test('numbers stand once and by price; equal prices keep their order', () => {
  const offer = (accountNo: string, standardAmount: number) =>
    ({ accountNo, fee: { standardAmount } }) as PremiumNumberRecord;
  const list = withoutRepeats([offer('a', 1), offer('b', 3), offer('a', 9), offer('c', 1)]);
  const names = (isRising: boolean) => byPrice(list, isRising).map(({ accountNo }) => accountNo);
  expect(names(false)).toEqual(['b', 'a', 'c']);
  expect(names(true)).toEqual(['a', 'c', 'b']);
});

test.each([
  [-1, ''],
  [30, '00:30'],
  [49 * 60 + 5, '49:05'],
])('%i minutes ahead leave %p', (ahead, left) => {
  const now = Date.parse('2026-12-23T10:00:00Z');
  expect(calculateRemainingTime(new Date(now + ahead * 60_000).toISOString(), atBank(now))).toBe(left);
});

test('products of one group share a card at the place of the first', () => {
  const row = (groupType: string, productName = '', description = '') =>
    ({ groupType, groupName: `${groupType} ${productName}`, productName, description }) as QuillaProductConfigItem;
  const cards = productCards([row('TK_TU_VI', 'Tử vi'), row('TK_TU_CHON', '', 'b'), row('TK_TU_VI', 'Other', 'a')]);
  expect(cards.map(({ id, title, description, mysticItems }) => [id, title, description, mysticItems.length])).toEqual([
    ['TK_TU_VI', 'TK_TU_VI Tử vi', 'a', 2],
    ['TK_TU_CHON', 'TK_TU_CHON ', 'b', 0],
  ]);
  expect(['Tử vi', 'Cung hoàng đạo', 'Thần số học', 'Other', undefined].map(interpretationTypeOf)).toEqual([
    2,
    3,
    1,
    '',
    '',
  ]);
});

test('a common name loses what the readings do not know', () =>
  expect(plainName(' Ánh Đèn-Xanh 2 ').trim()).toBe('ANH DENXANH'));
