import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { EVOUCHER_SCREEN_NAME } from '#/analytics/screenNames';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { LazyTabs } from '#/components/pages/LazyTabs';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { type EvoucherRecord, type PaymentVoucher, SERVICE, VOUCHER_STATUS } from '../records';
import type { VoucherRoutes } from '../routes';
import { evoucherOperations } from '../state';
import { Ticket, TicketDate } from '../Ticket';
import { refusalOf, withTransfer } from '../transferVoucher';
import { useVouchers } from '../useVouchers';
import { VoucherList } from '../VoucherList';

const TICKET = 148;

type Props = { voucher: EvoucherRecord; onPress?: () => void };

const WalletTicket = ({ voucher, onPress }: Props) => (
  <Ticket
    voucher={voucher}
    height={TICKET}
    onPress={onPress}
    foot={
      <>
        <TicketDate label="evoucher.use_until" date={voucher.expiredDateDisplay} />
        {!voucher.isUsed && <TicketDate label="evoucher.apply_from" date={voucher.applyFromDateDisplay} />}
      </>
    }
  >
    <Text numberOfLines={1} style={styles.purpose}>
      {t('evoucher.apply_for')}{' '}
      <Text style={[styles.purpose, styles.bold, voucher.isUsed && styles.used]}>
        {voucher.isQrVoucher ? t('evoucher.vietqr_transfer') : voucher.eventName}
      </Text>
    </Text>
  </Ticket>
);

function UsedVouchers({ services }: { services: string }) {
  const vouchers = useSelector(({ evoucher }) => evoucher.listEvoucherUsed);
  const load = useVouchers({ status: VOUCHER_STATUS.USED, services });
  return (
    <VoucherList vouchers={vouchers} from={load} rowHeight={TICKET}>
      {(voucher) => <WalletTicket voucher={voucher} />}
    </VoucherList>
  );
}

/** The customer's e-vouchers. The form of a VietQR transfer opens it to have one chosen. */
export default function ListEVoucherScreen({ route }: ScreenProps<VoucherRoutes['ListEVoucherScreen']>) {
  const { isVietQR, isInternal, transferAmount, fromAcc, benefitSelected, onVoucherCallback } = route.params ?? {};
  const vouchers = useSelector(({ evoucher }) => evoucher.listEvoucherActive);
  // Money from vouchers may be known from elsewhere; a transfer has no use for it.
  const offered = isVietQR ? vouchers.filter((one) => one.isQrVoucher) : vouchers;
  const [tab, setTab] = useState<'ListVoucherActive' | 'ListVoucherUsed'>('ListVoucherActive');
  const [ask, isChecking] = useAsk();

  const service = isInternal ? SERVICE.INTERNAL : SERVICE.CK247;
  const services = isVietQR ? service : [SERVICE.INTERNAL, SERVICE.CK247].join();
  const load = useVouchers({ status: VOUCHER_STATUS.NOT_USE, services }, !isVietQR);

  useFocusEffect(
    useCallback(() => {
      if (tab === 'ListVoucherActive')
        AppsflyerTracker.logScreenViewEvent('EVOUCHER_SCREENVIEW_AVAILABLE_PROMO_CODES', {
          screen_name: EVOUCHER_SCREEN_NAME.EVOUCHER_ACTIVE,
        });
      else
        AppsflyerTracker.logScreenViewEvent('EVOUCHER_SCREENVIEW_USED_PROMO_CODES', {
          screen_name: EVOUCHER_SCREEN_NAME.EVOUCHER_USED,
        });
    }, [tab]),
  );

  const choose = async (voucher: PaymentVoucher) => {
    if (!isVietQR) return Utils.showAlert({ message: t('evoucher.voucher_vietqr') });
    const amount = Number(transferAmount);
    const refusal = refusalOf(voucher, amount);
    if (refusal) return Utils.showAlert({ message: t(refusal) });
    const chosen = withTransfer(voucher, amount);
    const check = evoucherOperations.checkEvoucherQR({
      services: service,
      voucherCode: chosen.code,
      paymentAmount: transferAmount,
      discountAmount: chosen.discountAmount,
      fromAcc,
      toBenefitAcc: benefitSelected?.beneficiaryAccountNo,
      toBenefitBankId: benefitSelected?.beneficiaryBankId,
    });
    if (!(await ask(check, { repeatable: true })).ok) return;
    onVoucherCallback?.(chosen);
    pop();
  };
  const open = (voucher: EvoucherRecord) =>
    voucher.isQrVoucher ? void choose(voucher) : push('ExchangeVoucherScreen', { voucherItem: voucher });

  return (
    <Page title={t('evoucher.cashback')} subTitle={t('evoucher.vouchers')}>
      <LazyTabs
        onChange={setTab}
        tabs={[
          [
            'ListVoucherActive',
            t('evoucher.listEvoucherActive'),
            <VoucherList key="active" vouchers={offered} from={load} rowHeight={TICKET}>
              {(voucher) => <WalletTicket voucher={voucher} onPress={() => open(voucher)} />}
            </VoucherList>,
          ],
          ['ListVoucherUsed', t('evoucher.listEvoucherUsed'), <UsedVouchers key="used" services={services} />],
        ]}
      />
      <Loader modalVisible={isChecking} />
    </Page>
  );
}

const styles = StyleSheet.create({
  purpose: { fontSize: 14, lineHeight: 19, color: Colors.quiet },
  bold: { fontWeight: 'bold', color: Colors.text },
  used: { color: Colors.quiet },
});
