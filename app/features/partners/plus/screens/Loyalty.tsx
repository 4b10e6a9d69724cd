import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { ModalEVoucher } from '#/components/basics/FloatingPicture';
import { Loader } from '#/components/basics/Loading';
import { type MenuRow, MenuRows } from '#/components/lists/MenuRows';
import { TopbarNew } from '#/components/pages/Topbar';
import { usePendingLink } from '#/core/deepLinks/usePendingLink';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { useLendingApp } from '#/flows/useLendingApp';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';

const viewed = () => {
  if (AppsflyerTracker.currentScreenEventName !== 'SCREENVIEW_QZB_PLUS')
    AppsflyerTracker.logScreenViewEvent('SCREENVIEW_QZB_PLUS', { screen_name: 'qzb_plus' });
};

/** What the bank offers beside accounts and payments. */
export default function Loyalty() {
  const [openLendingApp, isAsking] = useLendingApp();
  useFocusEffect(useCallback(viewed, []));
  usePendingLink((deeplinkData) => {
    const { deeplinkFlow, INDEX } = deeplinkData;
    if (deeplinkFlow === 'QZBPlus' && INDEX === 1) push('ListEVoucherScreen');
    if (deeplinkFlow === 'InviteFriends') push('IntroduceScreen');
    if (deeplinkFlow === 'QZBRewardsScreen') push('QZBRewardsScreen', { deeplinkData });
  });

  const rows: MenuRow[] = [
    ['product.dravo', ['qzb_plus', 20], () => void openLendingApp()],
    ['qzbplus.register_card', ['qzb_plus_thetindung', 20], 'RegisterCreditCard'],
    ['product.exchange_rate.title', ['qzb_plus_tygia', 26], 'ExchangeScreen'],
    ['product.atm.title', ['icon-atm', 28], 'ATMScreen'],
    ['product.introduce', Images.service_invite, 'IntroduceScreen'],
    ['product.eVoucher', Images.icnEv, 'ListEVoucherScreen'],
    ['loyalty_v2.serviceName', ['loyalty_v2', 20], 'QZBRewardsScreen'],
  ];
  return (
    <View style={styles.page}>
      <TopbarNew title={t('main.loyaty')} leftIcon={null} rightIcon={null} />
      <MenuRows rows={rows} />
      <ModalEVoucher />
      <Loader modalVisible={isAsking} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.ground } });
