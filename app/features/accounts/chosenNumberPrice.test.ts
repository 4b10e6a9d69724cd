import { feeOf, totalOf, vatText } from './chosenNumberPrice';

test.each([
  [{ amount: 2_000_000, rate: 20 }, '10%', 1_600_000, 1_760_000],
  [{ amount: 2_000_000, rate: 20 }, 10, 1_600_000, 1_760_000],
  [{ amount: 2_000_000 }, 0, 2_000_000, 2_000_000],
  [{ amount: 555_555, rate: 7 }, '8%', 516_666, 557_999],
  [{}, '10%', undefined, undefined],
])('%p with VAT %p costs %p, %p in all', (offer, vat, fee, total) => {
  const chosen = { accountNumber: '1', ...offer };
  expect([feeOf(chosen), totalOf(chosen, vat)]).toEqual([fee, total]);
});

test('the rate is read with one sign', () => {
  expect(['10%', '10', 0].map(vatText)).toEqual(['10%', '10%', '0%']);
});
