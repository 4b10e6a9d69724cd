import { useScreenView } from '#/analytics/useScreenView';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { OrderConfirmPage } from '../order/OrderConfirmPage';
import type { TopupRoutes } from '../routes';

/** The phone card that is about to be bought. */
export default function BuyCardConfirmScreen({ route }: ScreenProps<TopupRoutes['BuyCardConfirmScreen']>) {
  const { selectedService, amount, email, mobile } = route.params;
  useScreenView('TOPUP_SCREENVIEW_MOBILE_CARD_CONFIRM', 'mobile_card_confirm');
  return (
    <OrderConfirmPage order={route.params}>
      <ConfirmItem title={t('product.title_card_type')} content={selectedService} />
      <ConfirmItem title={t('product.title_card_denominations')} amount={amount} />
      {!!email && <ConfirmItem title={t('infomation.email')} content={email} />}
      {!!mobile && <ConfirmItem title={t('infomation.phone')} content={mobile} />}
    </OrderConfirmPage>
  );
}
