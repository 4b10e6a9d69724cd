/*
 * Checks the arithmetic and wording of a foreign currency sale for dong: rounding, refusal of a
 * typed amount, choice of a rate, and what a sale becomes at another rate. The two accounts at the
 * top serve as shared input.
 */
import { atRate, dongFor, type FxFlowParams, movedRate, rateFor, refusalOf, saleContent } from './sale';

const dollars = { acctNo: '1', currencyCode: 'USD', availableBalance: 500 };
const dong = { acctNo: '2', currencyCode: 'VND' };

test('half a dong is a whole one', () => {
  // 1.15 × 24,650 is 28,347.5, but as a floating point product it falls just under the half, so a
  // plain Math.round would give 28,347 instead of 28,348.
  for (const [amount, rate, sum] of [
    ['0.5', 25_001, 12_501],
    ['100.5', 23_000, 2_311_500],
    ['1.15', 24_650, 28_348],
  ] as const)
    expect(dongFor(amount, rate)).toBe(sum);
});

test('what can be sold is what the account holds, where the pair has a rate', () => {
  expect(['500', '500.01', '.5'].map((amount) => refusalOf(amount, dollars))).toEqual([
    undefined,
    'ttr.valid_amount_balance',
    'ttr.valid_input_amount',
  ]);
  const rates = [
    { pair: 'EUR/VND', giaQzbMua: 26_000 },
    { pair: 'USD/VND', giaQzbMua: 23_000 },
  ];
  expect(rateFor(rates, dollars, dong)).toBe(23_000);
  expect(rateFor(rates, { acctNo: '3', currencyCode: 'SGD' }, dong)).toBeUndefined();
});

test('another rate changes the sum and the written rate, but no words of the customer', () => {
  expect([{ oldRate: '23000', newRate: 23_000 }, { newRate: 23_100 }, null].map(movedRate)).toEqual([
    0,
    undefined,
    undefined,
  ]);
  const sale = (description: string) =>
    ({ body: { amount: '100', rate: 23_000, description }, selectedAcc: dollars }) as FxFlowParams;
  // The description has no diacritics because atRate compares it with the cleaned form of
  // saleContent; one differing character would make it count as the customer's own.
  const { body } = atRate(sale('Ban 100 USD sang VND, ty gia 23,000'), 23_100);
  expect(body).toMatchObject({ amountConverted: '2310000', description: 'Ban 100 USD sang VND, ty gia 23,100' });
  expect(atRate(sale('Hoc phi'), 23_100).body.description).toBe('Hoc phi');
  expect(saleContent('1200.5', dollars, 23_100)).toBe('Bán 1,200.5 USD sang VND, tỷ giá 23,100');
  expect(saleContent('12.', dollars, 23_100)).toBe(saleContent('12', dollars, 23_100));
});
