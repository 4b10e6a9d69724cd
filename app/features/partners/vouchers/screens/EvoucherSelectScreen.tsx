import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Page } from '#/components/pages/Page';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { appliedTo, discountOf } from '../discount';
import { DISCOUNT_METHOD, type PaymentVoucher, VOUCHER_STATUS, VOUCHER_TYPE } from '../records';
import type { EvoucherSelectScreenParams } from '../routes';
import { Ticket, TicketDate } from '../Ticket';
import { useVouchers } from '../useVouchers';
import { VoucherList } from '../VoucherList';

const TICKET = 184;

const labelOf = ({ discountMethod, discountType }: PaymentVoucher) => {
  const isFixed = discountType === VOUCHER_TYPE.FIXED;
  if (discountMethod === DISCOUNT_METHOD.CASH_BACK)
    return t(isFixed ? 'evoucher.cashback_fix' : 'evoucher.cashback_percent');
  return t(isFixed ? 'evoucher.discount_fix' : 'evoucher.discount_percent');
};

const conditionOf = ({ discountType, content, paymentMinAmount, discountMaxAmount }: PaymentVoucher) =>
  t(
    discountType === VOUCHER_TYPE.PERCENTAGE && discountMaxAmount
      ? 'evoucher.voucher_fix'
      : 'evoucher.voucher_percentage',
    {
      0: content,
      1: Utils.displayAmount(paymentMinAmount),
      2: Utils.displayAmount(discountMaxAmount),
    },
  );

/** The vouchers that are good for a payment which a form is preparing. */
export default function EvoucherSelectScreen({ route }: ScreenProps<EvoucherSelectScreenParams>) {
  const { transferAmount, services, eVoucher, onVoucherCallback } = route.params;
  const vouchers = useSelector(({ evoucher }) => evoucher.listEvoucherActive);
  const load = useVouchers({ status: VOUCHER_STATUS.NOT_USE, services });
  const amount = Number(transferAmount);

  const isChosen = ({ id }: PaymentVoucher) => !!eVoucher && id === eVoucher.id;
  const hand = (voucher?: PaymentVoucher) => {
    onVoucherCallback(voucher);
    pop();
  };
  const choose = (voucher: PaymentVoucher) => {
    if (isChosen(voucher)) return hand();
    if (amount < voucher.paymentMinAmount)
      return Utils.showActionAlert({
        message: t('evoucher.amount_not_enough'),
        actionTex1: t('evoucher.understand'),
        showAction2: false,
      });
    if (amount < discountOf(voucher, amount)) return Utils.showAlert({ message: t('evoucher.money_payment_invalid') });
    hand(appliedTo(voucher, amount));
  };

  return (
    <Page title={t('evoucher.cashback')} subTitle={t('evoucher.vouchersHeader')}>
      <VoucherList vouchers={vouchers.filter((one) => one.isQrVoucher)} from={load} rowHeight={TICKET}>
        {(voucher) => (
          <Ticket
            voucher={voucher}
            height={TICKET}
            onPress={() => choose(voucher)}
            label={labelOf(voucher)}
            foot={
              <>
                <TicketDate label="evoucher.exp" date={voucher.expiredDateDisplay} />
                <Text style={styles.action}>{t(isChosen(voucher) ? 'evoucher.use_later' : 'evoucher.use_now')}</Text>
              </>
            }
          >
            <Text numberOfLines={3} style={styles.condition}>
              {conditionOf(voucher)}
            </Text>
          </Ticket>
        )}
      </VoucherList>
    </Page>
  );
}

const styles = StyleSheet.create({
  condition: { fontSize: 14, lineHeight: 19, color: Colors.quiet },
  action: { fontSize: 14, fontWeight: 'bold', color: Colors.brand },
});
