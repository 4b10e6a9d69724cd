/*
 * Pins down the rules for naming paid bills, for notes in place of an amount and for the order of
 * bill kinds.
 */
import type { ChosenBill, Supplier } from './records';
import { amountNote, kindsOf, paidBillCode } from './rules';

const supplier = (serviceId: number, serviceType = 'EL'): Supplier => ({ serviceId, serviceType, serviceName: '' });
/**
 * Each tick becomes a bill of 100 whose index is its position, so true, false gives B0 ticked and
 * B1 not.
 */
const bills = (...ticks: boolean[]): ChosenBill[] =>
  ticks.map((checked, index) => ({ checked, index, bill_no: `B${index}`, amount: 100 }));

// Supplier 16 gets bare places, and they must start with the oldest. For 11 the comma depends on
// the last bill of the list, not the last one ticked, so B0 alone out of two keeps its comma.
test.each([
  ['in their order', supplier(16), bills(true, true, false), { code: '0,1' }],
  ['not the oldest', supplier(16), bills(false, true), { wrong: 'product.EVNRule' }],
  ['none', supplier(16), bills(false), { wrong: 'product.paid_bill_code_error' }],
  ['any of them', supplier(11), bills(true, false, true), { code: 'B0:100:0,B2:100:2' }],
  ['without the last', supplier(11), bills(true, false), { code: 'B0:100:0,' }],
  ['on account', supplier(11, 'HP'), bills(true), { code: '' }],
])('a supplier hears which bills are paid: %s', (_, to, chosen, code) =>
  expect(paidBillCode(to, chosen)).toEqual(code),
);

// Nothing due is checked first, so 100028 with 0 gets the same note as 130.
test.each([
  [100028, 5, 'product.hide_amount'],
  [100028, 0, 'product.viettel_not_amount'],
  [130, 0, 'product.viettel_not_amount'],
  [130, 5, undefined],
])('supplier %i with %i due says %s', (id, due, note) => expect(amountNote(supplier(id), due)).toBe(note));

test('the groups of the bank stand in the order of the kinds of bills', () => {
  const group = (groupType: string, ...types: string[]) => ({
    groupType,
    serviceList: types.map((serviceType) => ({ serviceId: serviceType, serviceName: serviceType, serviceType })),
  });
  // Splitting group 3 into TV, WC, EL and group 5 into two gives nine kinds; places 1 to 5 are
  // then reversed, which moves EL from 5 to 1.
  const groups = [
    ...[group('1', 'MB'), group('2', 'HP'), group('4', 'IN')],
    ...[group('3', 'EL', 'TV', 'WC'), group('6', 'OX'), group('5', 'OH', 'BH', 'SU')],
  ];
  const kinds = kindsOf(groups).map(({ serviceList }) => serviceList.map(({ serviceId }) => serviceId).join());
  expect(kinds).toEqual(['MB', 'EL', 'WC', 'TV', 'IN', 'HP', 'OX', 'BH,SU', 'OH']);
});
