import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { EventTracker } from '#/analytics/EventTracker';
import { useScreenView } from '#/analytics/useScreenView';
import { usePause } from '#/components/hooks/usePause';
import { MenuItem } from '#/components/lists/MenuItem';
import { Loaded } from '#/components/messages/Loaded';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { isComingDeeplink, reInitPrefixDeeplink } from '#/core/deepLinks/pending';
import shared from '#/core/deepLinks/tables';
import { keptIn, useLoad } from '#/core/load';
import { getScreenName, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { inVnd } from '#/features/accounts/holdings';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { CDAccountListItem, totalOf, useCertificates, WaitingDeals } from '../certificates/holdings';
import { SavingGroup } from '../components/SavingGroup';
import type { SavingsRoutes } from '../routes';
import { saveOperations } from '../state/save';

const CERTIFICATE_FLOWS = ['CDMenuService', 'CDRegister'];
const from = { previousScreenName: 'passbook_option' } as const;

/** A link that ends at a product leads over this screen. */
function followLink() {
  const { deeplinkFlow = '' } = shared.DEEPLINK_DATA.deeplinkData;
  const product = CERTIFICATE_FLOWS.includes(deeplinkFlow) ? 'CDMenuScreen' : 'OpenSaveScreen';
  push(product, from);
  // A product that the customer does not have ends the link here.
  if (getScreenName() === product) reInitPrefixDeeplink();
}

const openSaving = () => {
  AppsflyerTracker.logGestureEvent('FD_PASSBOOK_OPTION_TAP_BUTTON_OPEN_SAVING_ACCOUNT');
  push('OpenSaveScreen');
};
const openCertificates = () => {
  EventTracker.log('saving_cds_tap_button');
  push('CDMenuScreen');
};
const openOverdraft = () => {
  AppsflyerTracker.logGestureEvent('FD_PASSBOOK_OPTION_TAP_BUTTON_SECURED_OVERDRAFT');
  push('ODServiceScreen');
};

/** Everything that the customer has put aside, and the ways to put more aside. */
export default function SaveScreen({ route }: ScreenProps<SavingsRoutes['SaveScreen']>) {
  const { previousScreenName } = route.params ?? {};
  const online = useSelector(({ save }) => save.savingOnlineAccounts);
  const atCounter = useSelector(({ save }) => save.savingLocalizeAccounts);
  const [certificates, loadCertificates, isOpen] = useCertificates();
  const savings = useLoad(() => saveOperations.getListSaveAcount());
  const [ask] = useAsk();
  const pause = usePause();

  const opened = useEffectEvent(async () => {
    const isFollowing = isComingDeeplink();
    const kinds = await ask(saveOperations.getCategory(), { tellsTimeout: true, tellsRefusal: true, leadsOn: true });
    if (!isFollowing || !kinds.ok || !(kinds.data as unknown[] | null)?.length) return;
    await pause(300);
    followLink();
  });
  useEffect(() => void opened(), []);

  useScreenView('FD_SCREENVIEW_PASSBOOK_OPTION', 'passbook_option', previousScreenName);
  useFocusEffect(useCallback(() => void loadCertificates(), [loadCertificates]));

  const { certDepositPending = 0 } = certificates;
  const waiting = certDepositPending > 0;
  const held = certificates.currentCDList?.length;
  const page = useRef<ScrollViewInstance>(null);
  const shown = useRef<number>(undefined);
  /** A certificate that was just bought comes last, and into sight. */
  const scrollToNew = () => {
    if (held && shown.current !== undefined && held > shown.current) page.current?.scrollToEnd();
    shown.current = held;
  };
  return (
    <Page ground title={t('product.saving')}>
      <ScrollView ref={page} contentContainerStyle={styles.content} onContentSizeChange={scrollToNew}>
        <View style={styles.menu}>
          <MenuItem
            containerStyle={styles.entry}
            text={t('account.open_save')}
            icon="icon-tietkiem"
            onPress={openSaving}
          />
          <View style={waiting && styles.framed}>
            <MenuItem
              containerStyle={styles.entry}
              text={t('certificatesOfDeposit.title')}
              icon="icon_bond"
              onPress={openCertificates}
            />
            {waiting && <WaitingDeals count={certDepositPending} />}
          </View>
          <MenuItem
            containerStyle={styles.entry}
            text={t('overdraft.fromOnlineSaving.title')}
            icon="account_khoanvay"
            onPress={openOverdraft}
          />
        </View>
        <Loaded<unknown> from={keptIn([...online, ...atCounter], savings)} failed={t('saving.not_loaded')} />
        {online.length > 0 && (
          <SavingGroup
            title={t('account.live_save')}
            amount={inVnd(online, 'currentCashValue')}
            savings={online}
            marked
          />
        )}
        {atCounter.length > 0 && (
          <SavingGroup
            title={t('account.store_save')}
            amount={inVnd(atCounter, 'currentCashValue')}
            savings={atCounter}
          />
        )}
        {isOpen && !savings.failure && (
          <RetryNotice text={t('certificatesOfDeposit.not_loaded')} onRetry={() => void loadCertificates()} />
        )}
        <CDAccountListItem data={certificates} total={totalOf(certificates)} />
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(12), gap: scaled(4), paddingBottom: scaled(32) },
  menu: { gap: scaled(2) },
  // As round as the groups below, on every side.
  entry: {
    borderTopLeftRadius: Corners.card,
    borderTopRightRadius: Corners.card,
    borderBottomLeftRadius: Corners.card,
    borderBottomRightRadius: Corners.card,
  },
  framed: {
    marginBottom: scaled(6),
    borderWidth: 1,
    borderColor: Colors.brand,
    borderRadius: Corners.card,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
});
