import { phoneNumber, signInName } from './phoneNumber';

test.each([
  ['091-234-5678', '0912345678'],
  ['+84 (91) 234 5678', '0912345678'],
  ['0987 000 111', '0987000111'],
  ['(+84) 0912 345 678', '0912345678'],
  ['0084912345678', '0912345678'],
  ['+8491', '+8491'],
  ['0841234567', '0841234567'],
])('%p is %p', (written, number) => expect(phoneNumber(written)).toBe(number));

test.each([
  ['+84 912 345 678', '0912345678'],
  ['thuha.1990', 'thuha.1990'],
  ['12345678901234', '12345678901234'],
])('%p signs in as %p', (written, name) => expect(signInName(written)).toBe(name));
