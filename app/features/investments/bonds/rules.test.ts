import { atTheEnd, chargesOf, ownedTotalOf, paymentFacts, percentOf, totalOf, whyNot } from './rules';

const shown = (facts: { content: string }[]) => facts.map(({ content }) => content.replace(/\u00a0/g, ' '));

test('what is held adds up in whole dong', () => {
  const bond = (SUM_VALUES: string, CODEOWN?: string) => ({ OWNCODE: SUM_VALUES, SUM_VALUES, CODEOWN });
  const held = [bond('1000000'), bond('2500000.9', ''), bond('', 'A'), bond('700', 'B')];
  expect([totalOf(held), ownedTotalOf(held)]).toEqual([3_500_700, 1_000_700]);
});

test.each([
  [7.5, '7.5%'],
  ['7.2%', '7.2%'],
  [0, '0%'],
  [undefined, ''],
])('a rate of %p is %p', (rate, text) => expect(percentOf(rate)).toBe(text));

test('what a bond pays at its end is never guessed to be nothing', () => {
  expect(atTheEnd({ realProAmount: 0, totalInterest: 1_200_000 })).toBe(1_200_000);
  expect([atTheEnd({ realProAmount: 0 }), atTheEnd({})]).toEqual([0, undefined]);
  const repaid = { flowType: 'Gốc', realRate: 0, taxRate: 0, amountValue1Bond: 5_000, amountValue1BondAfterTax: 5_000 };
  expect(shown(paymentFacts(repaid))).toEqual(['Gốc', '', '', '0%', '', '', '5,000 VND', '5,000 VND']);
});

const good = { passVerifyAccountInfo: true };
const bad = (messagePassVerifyAccountInfo?: string) => ({ passVerifyAccountInfo: false, messagePassVerifyAccountInfo });
test.each([
  [{ customerInfo: good, refcustomerInfo: good }, undefined],
  [{ customerInfo: bad('mine'), refcustomerInfo: bad('theirs') }, 'mine'],
  [{ customerInfo: good, refcustomerInfo: bad() }, ''],
  [{ isAccountingIsAProcess: true, messageAccountingIsAProcess: 'later', customerInfo: bad('mine') }, 'later'],
])('%j cannot be paid because: %p', (order, why) => expect(whyNot({ exorderId: '1', ...order })).toBe(why));

test.each([
  [
    { buyFee: { soTien: '50000', vat: '5000' }, sellFee: { soTien: '1', vat: '1' } },
    ['50,000 VND', '5,000 VND', '', ''],
  ],
  [{ buyFee: { soTien: '' }, sellFee: { soTien: '30000', vat: '' } }, ['', '', '30,000 VND', '']],
])('of %j the buyer reads %j', (fees, texts) =>
  expect(shown(chargesOf({ exorderId: '1', ...fees }))).toEqual([...texts, '']),
);
