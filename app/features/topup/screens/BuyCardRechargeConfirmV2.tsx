import { useScreenView } from '#/analytics/useScreenView';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { ConfirmPage } from '#/components/pages/ConfirmPage';
import { navigate, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { AmountFact } from '#/features/bills/payment/AmountFact';
import { useConfirmation } from '#/features/bills/payment/useConfirmation';
import type { TopupRoutes } from '../routes';
import { errorInfo, topUpTracking } from '../tracking';

/** The prepared top-up, and the customer's word for it. */
export default function BuyCardRechargeConfirmV2({ route }: ScreenProps<TopupRoutes['BuyCardRechargeConfirmV2']>) {
  const { title, supplier, fromAcc, availableBalance, eVoucher, ...order } = route.params;
  const { contractNo, amount } = order.request;
  const { prepared, confirm, busy } = useConfirmation(order);
  useScreenView('TOPUP_SCREENVIEW_MOBILE_VERIFY_INFO', 'mobile_confirm');

  const pay = () =>
    confirm({
      labels: { code: t('infomation.phone'), supplier: t('product.title_card_type') },
      receipt: (receipt) => push('RechargeSuccessScreen', { title, receipt }),
      track: (failure, isOpen) => topUpTracking.ended(title, supplier, order, isOpen, failure),
      failed: (failure) => ({
        redoTransaction: 'RechargeScreen',
        serviceTypeCode: 'mobile',
        selectedService: supplier,
        contractNo,
        amount,
        tranDate: order.request.tranDate,
        rolloutAccountNo: order.request.rolloutAccountNo,
        error_info: errorInfo(failure),
      }),
      left: () => navigate('HomeScreen'),
    });

  return (
    <ConfirmPage title={t('product.recharge')} subTitle={title} busy={busy} onConfirm={pay} eVoucher={eVoucher}>
      <ConfirmItem title={t('product.billing_new.rollout_account')} content={fromAcc} subAmount={availableBalance} />
      <ConfirmItem title={t('infomation.phone')} content={contractNo} />
      <ConfirmItem title={t('product.title_card_type')} content={prepared.previewData.provider || supplier} />
      <AmountFact sums={prepared.previewData} />
      <ConfirmItem title={t('transfer.time')} content={prepared.previewData.tranTime || order.request.tranDate} />
    </ConfirmPage>
  );
}
