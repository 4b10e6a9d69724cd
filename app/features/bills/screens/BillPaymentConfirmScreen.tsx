import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { ConfirmPage } from '#/components/pages/ConfirmPage';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { refusalText } from '#/features/auth/verification/useEnding';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { BillRow } from '../components/BillSummary';
import { AmountFact } from '../payment/AmountFact';
import { useConfirmation } from '../payment/useConfirmation';
import type { BillsRoutes } from '../routes';
import { billTracking } from '../tracking';

/** The prepared bill payment, and the customer's word for it. */
export default function BillPaymentConfirmScreen({ route }: ScreenProps<BillsRoutes['BillPaymentConfirmScreen']>) {
  const { fromAcc, fromAccName, availableBalance, titleServices, eVoucher, billList, categoryCode, ...order } =
    route.params;
  const { prepared, confirm, busy } = useConfirmation(order);
  const { provider, customerCode, customerName, tranTime, ...sums } = prepared.previewData;

  const pay = () =>
    confirm({
      receipt: (receipt) => {
        billTracking.paid(titleServices, categoryCode, order);
        const known = { customerCode, customerName, subGroupName: provider, amount: sums.paymentAmount || sums.amount };
        push('BillPaymentSuccessScreen', { titleServices, receipt: { ...known, ...receipt } });
      },
      refused(failure) {
        billTracking.refused(titleServices);
        push('BillPaymentFailScreen', { message: refusalText(failure) });
      },
    });

  return (
    <ConfirmPage
      title={t('product.billing_new.confirm_infomation')}
      subTitle={titleServices}
      busy={busy}
      onConfirm={pay}
      eVoucher={eVoucher}
      details={
        <View style={styles.bills}>
          <Text style={styles.heading}>{t('product.bill_detail')}</Text>
          {billList.map((bill) => (
            <BillRow key={bill.billId} bill={bill} />
          ))}
        </View>
      }
    >
      <ConfirmItem
        title={t('product.billing_new.rollout_account')}
        content={[fromAcc, fromAccName].filter(Boolean).join(' - ')}
        subAmount={availableBalance}
      />
      <ConfirmItem title={t('product.title_supplier')} content={provider} />
      <ConfirmItem title={t('product.billing_new.customer_code')} content={customerCode} subContent={customerName} />
      <AmountFact {...sums} />
      {!!tranTime && <ConfirmItem title={t('product.billing_new.time')} content={tranTime} />}
      {order.isAutoBilling && (
        <ConfirmItem title={t('product.title_autoManagerBill')} content={t('product.auto_from_next')} />
      )}
    </ConfirmPage>
  );
}

const styles = StyleSheet.create({
  bills: { paddingTop: scaled(12) },
  heading: { fontWeight: 'bold', color: Colors.primary2 },
});
