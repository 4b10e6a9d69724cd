/*
 * Opens bill payments with two ways on, to the kinds of bills and to the automatic payments, above
 * the list of recent ones. A pending link can skip this stop and go straight to the kinds of
 * bills.
 */
import { useScreenView } from '#/analytics/useScreenView';
import { reInitPrefixDeeplink } from '#/core/deepLinks/pending';
import { usePendingLink } from '#/core/deepLinks/usePendingLink';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { HistoryListBillPayment } from '../payment/HistoryListBillPayment';
import { manageAutomatic } from '../payment/manageAutomatic';
import { PaymentHome } from '../payment/PaymentHome';
import type { BillsRoutes } from '../routes';

/** Number of the first link that goes on to the kinds of bills. */
const CATEGORIES = 15;

const chooseCategory = () => push('BillPaymentCategoriesScreen');

/** Where bill payments begin. */
export default function BillPaymentV2Screen({ route }: ScreenProps<BillsRoutes['BillPaymentV2Screen']>) {
  useScreenView('BILLING_SCREENVIEW_BILL', 'bill', route.params?.previousScreenName);
  usePendingLink(({ INDEX }) => {
    // Lower numbers are left alone here. A 15 goes as far as the list of kinds, while 16 and up
    // also name a kind, which the next screen looks up.
    if (INDEX < CATEGORIES) return;
    reInitPrefixDeeplink();
    chooseCategory();
  });
  return (
    <PaymentHome
      title={t('product.bill_payment')}
      rows={[
        [t('product.title_select_service'), chooseCategory],
        [t('product.auto_bill_manager'), manageAutomatic],
      ]}
      recentTitle={t('product.title_recently_list_bill')}
    >
      <HistoryListBillPayment typeModule="BP" />
    </PaymentHome>
  );
}
