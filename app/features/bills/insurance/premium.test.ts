/*
 * Checks the sums, the warnings and the digit test of premium against one policy in force. Each
 * case lays a few fields over the empty choice, so whatever it does not mention stays unticked and
 * untouched.
 */
import { billPaymentSelector, type Choice, NOTHING, premiumOf, warningOf } from './premium';
import type { Policy } from './records';

const policy: Policy = {
  poName: 'TRAN VAN AN',
  paidToDate: '01/01/2027',
  policyStatus: 'IF',
  premiumAmount: 3_000_000,
  apl: 500_000,
  opl: 2_000_000,
};
const otherFee = { code: 'TU', name: 'Top-up' };

// An emptied amount counts as 0, so null and 40,000 come to 40,000. An amount for another fee
// counts only when that fee is both ticked and chosen.
test.each<[string, Partial<Choice>, number]>([
  ['nothing is ticked', { otherFee, otherAmount: '70000' }, 0],
  ['the premium', { scheduled: true }, 3_000_000],
  ['all that can be paid back', { apl: true, opl: true }, 2_500_000],
  ['a part of it, and an emptied amount', { apl: true, opl: true, typed: { apl: null, opl: 40_000 } }, 40_000],
  ['another fee', { scheduled: true, other: true, otherFee, otherAmount: '70000' }, 3_070_000],
  ['another fee that was not chosen yet', { other: true, otherAmount: '70000' }, 0],
])('a payment comes to what is ticked: %s', (_, choice, total) =>
  expect(premiumOf(policy, { ...NOTHING, ...choice }).total).toBe(total),
);

// The limit itself is still allowed, and one dong more names the limit. The pattern takes any
// whitespace before the currency, a non-breaking space included.
test.each([
  ['nothing', null, /^$/],
  ['all of it', 500_000, /^$/],
  ['too much', 500_001, /500,000\sVND/],
  ['less than nothing', -3, /./],
])('who pays back %s is told what is wrong', (_, apl, told) =>
  expect(warningOf(policy, { ...NOTHING, typed: { apl } }, 'apl')).toMatch(told),
);

test.each([
  ['0', true],
  ['007', true],
  [10_000, true],
  ['', false],
  ['1.5', false],
  ['-3', false],
  [' 5', false],
  ['1,000', false],
])('%p is whole dong: %s', (value, is) => expect(billPaymentSelector.isPositiveNumber(value)).toBe(is));
