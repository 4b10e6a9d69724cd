import { useScreenView } from '#/analytics/useScreenView';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { OrderConfirmPage } from '../order/OrderConfirmPage';
import type { TopupRoutes } from '../routes';

/** The phone that is about to be topped up. */
export default function BuyCardRechargeConfirm({ route }: ScreenProps<TopupRoutes['BuyCardRechargeConfirm']>) {
  const { contractNo, selectedService, amount, tranDate } = route.params;
  useScreenView('TOPUP_SCREENVIEW_MOBILE_VERIFY_INFO', 'mobile_confirm');
  return (
    <OrderConfirmPage order={route.params}>
      <ConfirmItem title={t('infomation.phone')} content={contractNo} />
      <ConfirmItem title={t('product.title_card_type')} content={selectedService} />
      <ConfirmItem title={t('product.title_card_denominations')} amount={amount} />
      <ConfirmItem title={t('transfer.time')} content={tranDate} />
    </OrderConfirmPage>
  );
}
