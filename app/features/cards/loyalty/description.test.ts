/*
 * Checks how the bank's lists are read, both as arrays and as JSON text.
 */
import { optionsOf, sectionsOf } from './description';

// "soon" does not parse and the record is no list; both give no sums instead of an error.
test.each([
  ['[100000, 200000]', [100_000, 200_000]],
  [[500_000], [500_000]],
  ['', []],
  ['soon', []],
  ['{"a":1}', []],
  [undefined, []],
])('the sums in %j', (options, sums) => expect(optionsOf(options)).toEqual(sums));

test('a description that is no list has no sections; notes stand without a bullet', () => {
  expect(sectionsOf('{}')).toEqual([]);
  expect(sectionsOf('[{"title":" <b>Hoàn tiền</b> ","des":["5%"," (**) mỗi tháng"]},{"title":"Khác"}]')).toEqual([
    { title: '<b>Hoàn tiền</b>', lines: ['• 5%', '(**) mỗi tháng'] },
    { title: 'Khác', lines: [] },
  ]);
});
