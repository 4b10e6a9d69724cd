import { PASSWORD_RULES } from './passwordRules';

test.each([
  ['Abcdef', [0, 1]],
  ['abcd1!', [0, 2]],
  ['Ab1!', [1, 2]],
  ['Mậtkhẩu1@', [0, 1, 2]],
  ['ĐỒNG đồng 1', [0, 1]],
])('%s keeps the rules %j', (password, kept) => {
  expect(PASSWORD_RULES.flatMap(({ holds }, rule) => (holds(password) ? [rule] : []))).toEqual(kept);
});
