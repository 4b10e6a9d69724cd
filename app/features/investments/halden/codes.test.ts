/*
 * Checks the answer pattern at both ends of its length and the lookups with known and unknown
 * codes.
 */
import { getPeriod, getTitleHaldenStatus, regex_answer } from './codes';

test('a secret answer has 5 to 25 plain letters, digits and signs', () => {
  const right = ['Kim5!', 'a'.repeat(25), '[]{};\':"\\|,.<>/?-'];
  // Four and 26 characters lie just outside the limits; the others break the character rule or are
  // empty.
  const wrong = ['Kim5', 'a'.repeat(26), 'Kim Dong', 'KimĐồng', 'Kim`~5', ''];
  expect([...right, ...wrong].filter((answer) => regex_answer.test(answer))).toEqual(right);
});

test('terms and states have a name, or none', () => {
  expect([' m ', 'D', 'W'].map(getPeriod)).toEqual(['tháng', 'ngày', '']);
  expect(['LCKD', null, undefined, 'X'].map(getTitleHaldenStatus)).toEqual(['Tạm khoá', 'Chưa đăng ký', '', '']);
});
