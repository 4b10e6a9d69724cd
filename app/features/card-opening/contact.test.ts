/*
 * Runs contactFault over answers that should pass and answers that should not, one row each.
 */
import { type ContactField, contactFault } from './contact';

// With 02 nine more digits are needed: 02412345678 has them, 0212345678 has eight. Other numbers
// have ten digits in all, so 09123456789 is one too long.
test.each<[ContactField, string, boolean]>([
  ['fullName', 'Trần Đức Thắng', true],
  // Accents as marks of their own, as some keyboards write them.
  ['fullName', 'Trần Đức Thắng'.normalize('NFD'), true],
  ['fullName', 'Anne-Marie', false],
  ['fullName', 'Ha 2', false],
  ['fullName', 'Jürgen', false],
  ['phoneNumber', '0912345678', true],
  ['phoneNumber', '02412345678', true],
  ['phoneNumber', '0212345678', false],
  ['phoneNumber', '09123456789', false],
  ['phoneNumber', '1912345678', false],
  ['email', 'ha.nguyen+card@mail.example', true],
  ['email', 'ha@mail', false],
  ['rpIdentification', 'B1234567', true],
  ['rpIdentification', '0011-99', false],
])('%s can be %p: %p', (field, answer, isRight) => expect(!contactFault(field, answer)).toBe(isRight));
