import { repaymentOf } from './card';

test.each([
  ['MIN', 'MINPAYMENT'],
  ['min payment', 'MINPAYMENT'],
  ['FULL PAYMENT', 'FULLPAYMENT'],
  ['FULLPAYMENT', 'FULLPAYMENT'],
  ['HALF', undefined],
  [null, undefined],
])('a card with %s repays itself by %s', (spelling, payment) => {
  expect(repaymentOf(spelling)).toBe(payment);
});
