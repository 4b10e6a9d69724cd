import { useEffect } from 'react';
import { type Load, together, useLookup } from '#/core/load';
import { dispatch } from '#/core/store';
import { evoucherOperations } from './state';

type Wanted = { status: string; services?: string };

/** Has the slice filled with vouchers for payments, and with cash-back where it is wanted; they leave with the screen. */
export function useVouchers(wanted: Wanted | undefined, withCashback = false): Load<unknown> {
  const forPayments = useLookup(wanted, (query) => evoucherOperations.getEvoucherQR(query));
  const cashback = useLookup(withCashback ? '' : undefined, () => evoucherOperations.getEvocuherCashback());
  useEffect(() => () => void dispatch(evoucherOperations.resetVoucher()), []);
  return together(forPayments, cashback);
}
