/*
 * Shows the e-voucher chosen for an amount and opens the screen where another can be picked. The
 * choice lives in the form: voucherFor gives the voucher, the least amount and the setter, which
 * is handed to the selection screen as a callback. The key follows the voucher's code, so the
 * field is mounted anew when the choice changes.
 */
import { EVoucherField } from '#/components/fields/EVoucherField';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { useHandedOn } from '#/core/useEvent';
import { group } from '#/core/utils/amounts';
import type { BillForm } from './useBillForm';

type Props = {
  form: BillForm;
  amount: number;
  placeholder: string;
  /** For a supplier that names no e-vouchers of its own. */
  eVoucherCode?: string;
};

/** The e-voucher that goes with the payment, for suppliers that take one. */
export function VoucherRow({ form: { service, takesVouchers, voucherFor }, amount, placeholder, eVoucherCode }: Props) {
  const { voucher, least, setVoucher } = voucherFor(amount);
  // Stands before the early return, since hooks have to run in the same order on every render,
  // also while the amount is 0.
  const onVoucherCallback = useHandedOn('voucher', setVoucher);
  if (!amount || !takesVouchers) return null;
  return (
    <EVoucherField
      key={voucher?.code ?? 'none'}
      voucher={voucher}
      title={t('product.voucher')}
      placeHolder={least ? t('product.voucher_from', { amount: group(least) }) : placeholder}
      onVoucherPress={() =>
        push('EvoucherSelectScreen', {
          transferAmount: amount,
          services: service?.eVoucherCode ?? eVoucherCode,
          eVoucher: voucher,
          onVoucherCallback,
        })
      }
    />
  );
}
