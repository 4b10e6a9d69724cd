import { t } from '#/core/translator';
import { DISCOUNT_METHOD, type PaymentVoucher, VOUCHER_TYPE } from './records';

/** What a voucher is worth for a payment, to the fraction: so a transfer tells it to the bank. */
export const discountOf = ({ discountType, discountValue, discountMaxAmount }: PaymentVoucher, amount: number) =>
  discountType === VOUCHER_TYPE.FIXED
    ? discountValue
    : Math.min((discountValue * amount) / 100, discountMaxAmount || Number.POSITIVE_INFINITY);

export const inThousands = (dong: number) => `${dong / 1000}K`;
/** What a voucher promises, in short. */
export const worthOf = ({ discountType, discountValue }: PaymentVoucher) =>
  discountType === VOUCHER_TYPE.FIXED ? inThousands(discountValue) : `${discountValue}%`;

/** The voucher as the form keeps it, with a price in whole dong. */
export function appliedTo(voucher: PaymentVoucher, amount: number): PaymentVoucher {
  const isCashback = voucher.discountMethod === DISCOUNT_METHOD.CASH_BACK;
  return {
    ...voucher,
    discountAmount: isCashback ? 0 : Math.floor(discountOf(voucher, amount)),
    discountTitle: t(isCashback ? 'evoucher.voucher_cashback' : 'evoucher.voucher_discount', { 0: worthOf(voucher) }),
  };
}
