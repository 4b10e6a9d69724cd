import { type TextKey, t } from '#/core/translator';
import { discountOf, inThousands, worthOf } from './discount';
import { type PaymentVoucher, VOUCHER_TYPE } from './records';

/** Why a voucher cannot go with a transfer; nothing when it can. */
export function refusalOf(voucher: PaymentVoucher, amount: number): TextKey | undefined {
  if (!(amount > 0)) return 'evoucher.enter_money_first';
  if (amount < voucher.paymentMinAmount) return 'evoucher.amount_error';
  if (voucher.status === 'NOT_ACTIVE') return 'evoucher.voucher_date_invalid';
  if (amount < discountOf(voucher, amount)) return 'evoucher.money_payment_invalid';
}

/** The voucher as the transfer's form keeps it. The receiver gets the whole amount, and the customer something back. */
export const withTransfer = (voucher: PaymentVoucher, amount: number): PaymentVoucher => ({
  ...voucher,
  discountAmount: discountOf(voucher, amount),
  discountTitle:
    voucher.discountType === VOUCHER_TYPE.PERCENTAGE && voucher.discountMaxAmount
      ? t('evoucher.discount_amount', { 0: voucher.discountValue, 1: inThousands(voucher.discountMaxAmount) })
      : t('evoucher.cashback_amount', { 0: worthOf(voucher) }),
});
