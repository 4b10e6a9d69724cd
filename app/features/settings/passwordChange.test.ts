import { faultOf, refusalOf } from './passwordChange';

const entry = (wanted: string, again = wanted, current = 'Old@123') => ({ current, wanted, again });

test.each([
  [entry('abcde1'), 'setting.notValid'],
  [entry('abcd1!'), undefined],
  [entry('Abcde1'), undefined],
  [entry(`Ab1!${'x'.repeat(29)}`), 'setting.notValid'],
  [entry('abcd1!', 'abcd2!'), 'setting.pass_not_match'],
  [entry('Moi@2027 '), 'application.password_ends'],
  [entry('abcd1!', 'abcd1!', '  '), ''],
])('%j is answered with %s', (typed, fault) => expect(faultOf(typed)).toBe(fault));

test.each([
  [entry('abcd1;'), 'setting.specialInvalid'],
  [entry('ab1&lt;'), 'setting.specialInvalid'],
  [entry('abcd1!', undefined, 'short'), 'application.input_empty'],
  [entry('Old@123'), 'setting.pass_same'],
  [entry('abcd1!'), undefined],
])('sending %j is refused with %s', (typed, refusal) => expect(refusalOf(typed)).toBe(refusal));
