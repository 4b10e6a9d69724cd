import { appliedTo } from './discount';
import type { PaymentVoucher } from './records';
import { withTransfer } from './transferVoucher';

test.each([
  [
    { discountType: 'PERCENTAGE', discountValue: 10, discountMaxAmount: 50_000 },
    50_000,
    'Giảm 10%',
    'Hoàn 10%, tối đa 50K',
  ],
  [{ discountType: 'PERCENTAGE', discountValue: 10, discountMaxAmount: null }, 100_000, 'Giảm 10%', 'Hoàn 10%'],
  [{ discountType: 'FIXED', discountValue: 20_000 }, 20_000, 'Giảm 20K', 'Hoàn 20K'],
])('%j is worth %d for a million', (offer, worth, forPayment, forTransfer) => {
  const voucher = { ...offer, discountMethod: 'DISCOUNT' } as PaymentVoucher;
  expect(appliedTo(voucher, 1_000_000)).toMatchObject({ discountAmount: worth, discountTitle: forPayment });
  expect(withTransfer(voucher, 1_000_000)).toMatchObject({ discountAmount: worth, discountTitle: forTransfer });
});

test('a price has no fraction of a dong, what a transfer tells the bank has', () => {
  const voucher = { discountType: 'PERCENTAGE', discountValue: 10, discountMethod: 'DISCOUNT' } as PaymentVoucher;
  expect(appliedTo(voucher, 12_345).discountAmount).toBe(1234);
  expect(withTransfer(voucher, 12_345).discountAmount).toBe(1234.5);
});
