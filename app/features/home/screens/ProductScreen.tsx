import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppsflyerEvent } from '#/analytics/AppsflyerEventName';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { EventTracker } from '#/analytics/EventTracker';
import type { TrackingEvent } from '#/analytics/eventTables';
import { virtualAccountsUnavailable } from '#/components/accounts/virtualAccountsUnavailable';
import { Loader, Loading } from '#/components/basics/Loading';
import { type MenuRow, MenuRows } from '#/components/lists/MenuRows';
import { TopbarNew } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { usePendingLink } from '#/core/deepLinks/usePendingLink';
import { push } from '#/core/navigation';
import { storeService } from '#/core/storage/storeService';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { gotoHalden } from '#/features/investments/halden/entry';
import { PartnerNotices, usePartnerPage } from '#/features/partners/usePartnerPage';
import { useLuckyNumbers } from '#/features/premium-numbers/useLuckyNumbers';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { openCash } from '../cash';
import { ttrCheckEkyc } from '../serviceChecks';
import { goOnWithLink } from '../serviceLinks';
import { SisterBankNotices, useSisterBank } from '../useSisterBank';

type Report = { gesture: AppsflyerEvent; event?: TrackingEvent; leadsTo?: string; screen_id?: string };
const REPORTS: Partial<Record<TextKey, Report>> = {
  'product.transfer': {
    gesture: 'CASH_SERVICES_TAP_BUTTON_TRANSFER',
    event: 'cash_services_gesture',
    leadsTo: 'id_TransferScreen',
  },
  'product.card': { gesture: 'CREDIT_PAYMENT_SERVICES_TAP_BUTTON_CARD' },
  'product.saving': { gesture: 'FD_SERVICES_TAP_BUTTON_FD' },
  'product.topup': {
    gesture: 'TOPUP_SERVICES_TAP_BUTTON_TOPUP',
    event: 'topup_tap_sevices_gesture',
    leadsTo: 'id_RechargeScreen',
  },
  'product.billing': {
    gesture: 'BILLING_SERVICES_TAP_BUTTON_BILLING',
    event: 'billing_payment_tap',
    leadsTo: 'id_HistoryBillPayment',
    screen_id: 'id_ProductsScreen',
  },
  'product.qr_code': {
    gesture: 'QR_PAYMENT_SERVICES_TAP_BUTTON_QRCODE',
    event: 'qrcode_services_gesture',
    leadsTo: 'id_ScanQrScreen',
  },
};

function report(title: TextKey) {
  const { gesture, event, leadsTo, screen_id } = REPORTS[title] ?? {};
  if (gesture) AppsflyerTracker.logGestureEvent(gesture, { screen_name: 'services' });
  if (event) EventTracker.log(event, { data: { screen_id, object_name: t(title), object_id: leadsTo } });
}

const viewed = () => {
  if (AppsflyerTracker.currentScreenEventName !== 'SCREENVIEW_SERVICES')
    AppsflyerTracker.logScreenViewEvent('SCREENVIEW_SERVICES', { screen_name: 'services' });
};

/** Everything that the bank can do for the customer, by name. */
export default function ProductScreen() {
  const [ask, isAsking] = useAsk();
  const [askAbroad, isAskingAbroad] = useAsk();
  const [openLuckyNumbers, isCheckingNumbers, numbersNotice] = useLuckyNumbers();
  const partner = usePartnerPage();
  const sisterBank = useSisterBank();

  useFocusEffect(useCallback(viewed, []));
  usePendingLink((entry) => {
    if (entry.deeplinkFlow === 'VOXA') void sisterBank.openSisterBank();
    else goOnWithLink(entry);
  });

  async function openNumbers() {
    const isOpen = await openLuckyNumbers();
    EventTracker.log('quilla_sevices_tap_gesture', {
      data: {
        status: isOpen ? 'SUCCESS' : 'FAIL',
        object_name: t('quilla.quillRegister'),
        object_id: 'id_QuillaCategoriesScreen',
      },
    });
  }
  async function openAbroad() {
    if (isAskingAbroad) return;
    const isIntroduced = await storeService.getTTRIntroduce().catch(() => null);
    const answer = await askAbroad(ttrCheckEkyc(), { tellsTimeout: true, leadsOn: true });
    if (!answer.ok || !answer.data) Utils.toast(t('bioCode.UNKNOWN_ERROR'));
    else if (answer.data.isEkyc) Utils.toast(t('ttr.check_ekyc_error'));
    else push(isIntroduced ? 'TTRMenuScreen' : 'TTRIntroduceScreen');
  }

  const rows: MenuRow[] = [
    ['halden.menuTitle', ['ico_halden', 28], gotoHalden],
    ['quilla.quillRegister', ['account_bt_new', 28], openNumbers],
    ['fengshui.register_style_account', Images.service_style_account, virtualAccountsUnavailable],
    ['product.transfer', ['home_chuyenkhoan_new', 32], 'TransferScreen'],
    ['product.tranfer_ttr', ['icon-ttr', 34], openAbroad],
    ['product.card', ['home_the_new', 34], 'CreditScreen'],
    ['product.over_draft_online', ['home_chuyenkhoan_new', 34], 'OverDraftOnlineScreen'],
    ['product.saving', ['home_tietkiem_new', 34], 'SaveScreen'],
    ['insurence.main_menu', ['icon-baohiem', 34], 'InsuranceScreen'],
    ['product.investment', ['icon_bond_new', 34], 'InvestBond'],
    ['product.topup', ['home_naptien_new', 34], 'RechargeScreenV2'],
    ['product.billing', ['home_thanhtoan_new', 34], 'BillPaymentV2Screen'],
    [
      'market_place.partner_service',
      ['home_thanhtoan_new', 34],
      () => partner.askConsent(t('market_place.partner_service')),
    ],
    ['cash_by_qr.cash_not_card', Images.service_cash, () => void openCash(ask)],
    ['product.qr_code', ['home_qr_new', 28], 'ScanQrScreen'],
    ['product.soft_token', ['home_softtoken_new', 34], 'SoftTokenScreen'],
    ['product.investmentBond', Images.service_bond, 'InvestmentBondListScreen'],
    ['voxa.menuTitle', Images.service_partner_bank, sisterBank.openSisterBank, Colors.partnerBlue],
  ];

  return (
    <View style={styles.page}>
      <TopbarNew title={t('main.product')} leftIcon={null} rightIcon={null} />
      <MenuRows rows={rows} onPress={report} />
      {(isAsking || isAskingAbroad) && <Loading />}
      {numbersNotice}
      <Loader modalVisible={isCheckingNumbers || sisterBank.isChecking} />
      <PartnerNotices
        page={partner}
        content={t('market_place.des_market_place_product')}
        onAgree={() => partner.open({})}
      />
      <SisterBankNotices way={sisterBank} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.ground } });
