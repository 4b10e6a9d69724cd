import { ResultRow } from '#/components/results/ResultFrame';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Receipt } from '#/features/bills/payment/Receipt';
import type { TopupRoutes } from '../routes';

/** Where a top-up ends. */
export default function RechargeSuccessScreen({ route }: ScreenProps<TopupRoutes['RechargeSuccessScreen']>) {
  const { title, receipt } = route.params;
  return (
    <Receipt receipt={receipt} title={t('product.topUpSuccess')}>
      <ResultRow label={t('employee.phoneNumber')} value={receipt.customerCode} />
      <ResultRow label={t('product.type_service')} value={title} />
      <ResultRow label={t('product.recharge_service.pay_date')} value={receipt.transDate} />
      <ResultRow label={t('product.request_id')} value={receipt.traceCode} />
    </Receipt>
  );
}
