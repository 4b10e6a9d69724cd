/*
 * Offers the directory of bill kinds, the management of automatic payments and the bills paid
 * before, all inside PaymentHome. The directory can be reached by its row or by a pending link,
 * and both push the same screen.
 */
import { useScreenView } from '#/analytics/useScreenView';
import { usePendingLink } from '#/core/deepLinks/usePendingLink';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { manageAutomatic } from '../payment/manageAutomatic';
import { PaymentHome } from '../payment/PaymentHome';
import type { BillsRoutes } from '../routes';
import { PaidBills } from './PaidBills';

/** Number of the link to the kinds of bills. */
const DIRECTORY = 11;

/** Where payments of the older catalogue's bills begin. */
export default function BillHub({ route }: ScreenProps<BillsRoutes['HistoryBillPayment']>) {
  useScreenView('BILLING_SCREENVIEW_BILL', 'bill', route.params?.previousScreenName);
  usePendingLink(({ INDEX }) => {
    // Links with another number do nothing here. The previous screen's name goes along for the
    // directory's screen view; the row above the recent bills passes none.
    if (INDEX === DIRECTORY) push('BillPaymentScreen', { previousScreenName: 'bill' });
  });
  return (
    <PaymentHome
      title={t('product.bill_payment')}
      rows={[
        [t('product.title_select_service'), () => push('BillPaymentScreen')],
        [t('product.auto_bill_manager'), manageAutomatic],
      ]}
      recentTitle={t('product.title_recently_list_bill')}
    >
      <PaidBills />
    </PaymentHome>
  );
}
