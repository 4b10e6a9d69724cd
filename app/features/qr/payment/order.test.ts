import { type PreparedOrder, paidFor } from './order';

test.each([
  ['the bank names no discount', 100_000, undefined, 100_000],
  ['it writes 0 for none', 100_000, 0, 100_000],
  ['it has worked one out', 100_000, '80000', 80_000],
  ['a promotion covers everything', 0, 0, 0],
])('%s', (_, toPay, discountedAmt, paid) =>
  expect(paidFor({ toPay, prepared: { previewData: { discountedAmt } } } as PreparedOrder)).toBe(paid),
);
