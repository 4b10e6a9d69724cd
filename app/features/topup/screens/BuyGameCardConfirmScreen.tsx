import { useScreenView } from '#/analytics/useScreenView';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { OrderConfirmPage } from '../order/OrderConfirmPage';
import type { TopupRoutes } from '../routes';

/** What is about to be paid to a customer's code: a fee, or credit in a game. */
export default function BuyGameCardConfirmScreen({ route }: ScreenProps<TopupRoutes['BuyGameCardConfirmScreen']>) {
  const { selectedService, contractNo, amount, tranDate, serviceTypeCode } = route.params;
  const isGame = serviceTypeCode === 'game';
  useScreenView(
    isGame ? 'TOPUP_SCREENVIEW_GAME_CONFIRM' : 'TOPUP_SCREENVIEW_TUITION_CONFIRM',
    isGame ? 'game_confirm' : 'tuition_confirm',
  );
  return (
    <OrderConfirmPage order={route.params}>
      <ConfirmItem title={t('product.title_supplier')} content={selectedService} />
      <ConfirmItem title={t('product.customer_code')} content={contractNo} />
      <ConfirmItem title={t('transfer.amount')} amount={amount} />
      <ConfirmItem title={t('transfer.time')} content={tranDate} />
    </OrderConfirmPage>
  );
}
