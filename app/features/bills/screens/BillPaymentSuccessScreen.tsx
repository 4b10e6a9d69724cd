/*
 * Lays out the receipt of a paid bill, with the customer, supplier, date and trace code as the
 * receipt gives them. The kind of bill comes from the parameters instead, because categoryCode
 * decides what the customer code is called.
 */
import { ResultRow } from '#/components/results/ResultFrame';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { codeLabel } from '../codes';
import { Receipt } from '../payment/Receipt';
import type { BillsRoutes } from '../routes';

/** Where a bill payment ends. */
export default function BillPaymentSuccessScreen({ route }: ScreenProps<BillsRoutes['BillPaymentSuccessScreen']>) {
  const { titleServices, categoryCode, isAutoBilling, receipt } = route.params;
  // The row about automatic payment appears only when this payment also set one up; it tells that
  // it starts with the next bill.
  return (
    <Receipt receipt={receipt} title={t('product.billingSuccess')}>
      <ResultRow label={t(codeLabel(categoryCode))} value={receipt.customerCode} />
      <ResultRow label={t('product.nameOfCustomer')} value={receipt.customerName} />
      <ResultRow label={t('product.title_supplier')} value={receipt.subGroupName} />
      <ResultRow label={t('product.type_service')} value={titleServices} />
      {isAutoBilling && <ResultRow label={t('product.title_autoManagerBill')} value={t('product.auto_from_next')} />}
      <ResultRow label={t('product.day_pay')} value={receipt.transDate} />
      <ResultRow label={t('product.request_id')} value={receipt.traceCode} />
    </Receipt>
  );
}
