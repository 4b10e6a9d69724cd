import { EventTracker } from '#/analytics/EventTracker';
import { useScreenView } from '#/analytics/useScreenView';
import { reInitPrefixDeeplink } from '#/core/deepLinks/pending';
import { usePendingLink } from '#/core/deepLinks/usePendingLink';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { HistoryListBillPayment } from '#/features/bills/payment/HistoryListBillPayment';
import { PaymentHome } from '#/features/bills/payment/PaymentHome';
import { PaidTopUps } from '../components/PaidTopUps';
import type { TopupRoutes } from '../routes';

/** Numbers of the links that end here, and of the one that ends on the list of services. */
const HOME = [6, 8];
const SERVICES = 7;

const chooseService = () => {
  EventTracker.log('topup_service_selection');
  push('ListRechargeScreenV2');
};
const manageAutomatic = () =>
  push('AutoManagerBillScreen', {
    title_topBar: 'product.title_top_bar_recharge_auto',
    title_history: 'product.title_history_auto_recharge',
    type_screen: 'RG',
  });

/** Where top-ups begin. */
export default function RechargeScreen({ route }: ScreenProps<TopupRoutes['RechargeScreen']>) {
  useScreenView('TOPUP_SCREENVIEW_TOPUP', 'topup', route.params?.previousScreenName);
  usePendingLink(({ INDEX }) => {
    if (HOME.includes(INDEX)) return;
    if (INDEX !== SERVICES) reInitPrefixDeeplink();
    push('ListRechargeScreenV2', { previousScreenName: 'topup' });
  });
  return (
    <PaymentHome
      title={t('product.recharge')}
      rows={[
        [t('product.title_select_service'), chooseService],
        [t('product.Automatic_deposit_management'), manageAutomatic],
      ]}
      recentTitle={t('product.title_recently_list_recharge')}
    >
      {route.name === 'RechargeScreen' ? <PaidTopUps /> : <HistoryListBillPayment typeModule="RG" />}
    </PaymentHome>
  );
}
