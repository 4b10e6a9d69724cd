import { useEffect } from 'react';
import { type Load, together, useLookup, useVisits } from '#/core/load';
import { dispatch, useSelector } from '#/core/store';
import { evoucherOperations } from './state';

type Wanted = { status: string; services: string | undefined };

/** Has the slice filled with vouchers for payments, and with cash-back where it is wanted; they leave with the screen. */
export function useVouchers(wanted: Wanted, withCashback = false): Load<unknown> {
  const forPayments = useLookup(wanted, (query) => evoucherOperations.getEvoucherQR(query));
  const cashback = useLookup(withCashback ? '' : undefined, () => evoucherOperations.getEvocuherCashback());
  useEffect(() => () => void dispatch(evoucherOperations.resetVoucher()), []);
  const services = useSelector(({ evoucher }) => evoucher.services);
  useVisits(true, true, () => {
    if (services === wanted.services) return;
    // An order that was opened over this screen has had its own vouchers here.
    void forPayments.retry();
    void cashback.retry();
  });
  return together(forPayments, cashback);
}
