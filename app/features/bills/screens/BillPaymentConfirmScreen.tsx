/*
 * Shows a prepared bill payment for a last look and sends it off once confirmed. The parameters
 * are split in two: what is merely shown here, and the order, which goes to useConfirmation. That
 * hook gives back the prepared payment and the confirm function, and the callbacks handed to
 * confirm lead to the success or the fail screen and report the outcome.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmPage } from '#/components/pages/ConfirmPage';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { refusalText } from '#/flows/verification/useEnding';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { codeLabel } from '../codes';
import { BillRow, hasMonth } from '../components/BillSummary';
import { BillFacts } from '../payment/BillFacts';
import { billTracking, OPEN, reportBill } from '../payment/tracking';
import { useConfirmation } from '../payment/useConfirmation';
import type { BillsRoutes } from '../routes';

/** The prepared bill payment, and the customer's word for it. */
export default function BillPaymentConfirmScreen({ route }: ScreenProps<BillsRoutes['BillPaymentConfirmScreen']>) {
  // Whatever isn't named here lands in order and so reaches useConfirmation. A new parameter meant
  // for display has to be named too, or it goes along with the payment.
  const { fromAcc, fromAccName, availableBalance, titleServices, eVoucher, billList, categoryCode, ...order } =
    route.params;
  const { prepared, confirm, busy } = useConfirmation(order);
  const codeName = t(codeLabel(categoryCode));

  const pay = () =>
    confirm({
      labels: { code: codeName, supplier: t('product.title_supplier') },
      // The receipt is handed on whole, since the success screen takes its customer, date and
      // trace code from there.
      receipt: (receipt) => {
        billTracking.paid(titleServices, categoryCode, order);
        push('BillPaymentSuccessScreen', {
          titleServices,
          categoryCode,
          isAutoBilling: order.isAutoBilling,
          receipt,
        });
      },
      refused(failure) {
        billTracking.refused(titleServices);
        push('BillPaymentFailScreen', { message: refusalText(failure) });
      },
      track: (failure, isOpen) => {
        // Provider and amount are those of the prepared payment, not sums worked out on this
        // screen.
        const { provider, amount } = prepared.previewData;
        const { isAutoBilling: isAutomatic } = order;
        // An outcome that is still open is reported as OPEN; otherwise the last argument stays
        // undefined and the failure, if there is one, speaks for itself.
        reportBill({ service: titleServices, provider, amount, isAutomatic }, failure, isOpen ? OPEN : undefined);
      },
    });

  // One bill with a month is enough to bring up the list, and then all bills are in it, with or
  // without a month. An empty list shows no details.
  return (
    <ConfirmPage
      title={t('product.billing_new.confirm_infomation')}
      subTitle={titleServices}
      busy={busy}
      onConfirm={pay}
      eVoucher={eVoucher}
      details={
        billList.some(hasMonth) && (
          <View style={styles.bills}>
            <Text style={styles.heading}>{t('product.bill_detail')}</Text>
            {billList.map((bill) => (
              <BillRow key={bill.billId} bill={bill} />
            ))}
          </View>
        )
      }
    >
      <BillFacts
        fromAcc={fromAcc}
        fromAccName={fromAccName}
        availableBalance={availableBalance}
        codeName={codeName}
        isCard={!!order.card}
        isAutomatic={order.isAutoBilling}
        sums={prepared.previewData}
      />
    </ConfirmPage>
  );
}

const styles = StyleSheet.create({
  bills: { paddingTop: scaled(12) },
  heading: { fontWeight: 'bold', color: Colors.brand },
});
