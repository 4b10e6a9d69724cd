import type { BillPaymentService, RecentBillEntry } from '../records';

/** The supplier of a bill that was paid before. */
export const savedService = (saved?: RecentBillEntry): BillPaymentService | undefined =>
  saved && {
    serviceCode: String(saved.serviceCode),
    subGroupName: saved.serviceName,
    subGroupCode: saved.subGroupCode,
    eVoucherCode: saved.voucherCode,
    voucherSupport: saved.voucherSupport,
  };
