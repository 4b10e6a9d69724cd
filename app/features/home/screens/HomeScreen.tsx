import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { type ComponentType, useCallback, useEffect, useEffectEvent, useState } from 'react';
import { Image, RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { Loading } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { useEver } from '#/components/hooks/useEver';
import { appOperations } from '#/core/application/state';
import { isComingDeeplink } from '#/core/deepLinks/pending';
import shared from '#/core/deepLinks/tables';
import { house } from '#/core/house';
import { getScreenName, navigate, push, TABS } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { signInFirst } from '#/core/signInFirst';
import { dispatch, getState, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { PartnerNotices } from '#/features/partners/usePartnerPage';
import { watchAppState } from '#/platform/appState';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { Corners } from '#/themes/sizes';
import { openHomeBanner } from '../banners';
import { BalanceCard } from '../components/BalanceCard';
import { BannerStrip } from '../components/BannerStrip';
import { EntryGrid, HomeSkeletonGrid } from '../components/EntryGrid';
import { gridEntries } from '../components/entries';
import { HomeHeader } from '../components/HomeHeader';
import { HomePopups } from '../components/HomePopups';
import { NewAppButton } from '../components/NewAppButton';
import { ServiceMenu } from '../components/ServiceMenu';
import { useHomeBalance } from '../homeBalance';
import type { HomeItem } from '../homeItems';
import { useEntryActions } from '../useEntryActions';
import { useHomeConfiguration } from '../useHomeConfiguration';
import { useHomeNotices } from '../useHomeNotices';

/** What a sign-in that the home asked for brings back: the press that waits for it. */
export type HomeScreenParams = {
  clickedButton?: string;
  clickedButtonPayment?: HomeItem;
  clickedButtonMarketPlace?: boolean;
};

const countUnread = () => {
  const { activeCode } = getState().user;
  dispatch(appOperations.countNotification({ activeCode }, { hideError: true }));
};

/** What the home tells and asks the bank at each visit, whether or not the session is locked. */
function useVisits(isLocked: boolean) {
  const unread = useSelector(({ application }) => application.countNotification);
  useEffect(() => {
    void Utils.setBadge(unread);
  }, [unread]);
  useEffect(() => {
    dispatch(appOperations.getImageBackgroundV2({ imageType: 'HOME' }, { hideError: true }));
  }, []);
  // The bank may refuse it before the sign-in, and any visit can be the one that gets today's answer.
  useFocusEffect(
    useCallback(() => {
      const { timeResponseConfigFloatButton } = getState().application;
      if (timeResponseConfigFloatButton !== Utils.currentDateToStringServerDate())
        dispatch(appOperations.getConfigFloatButton());
    }, [isLocked]),
  );
  useFocusEffect(
    useCallback(() => {
      AppsflyerTracker.logScreenViewEvent('SCREENVIEW_HOME', { screen_name: 'home' });
      countUnread();
      if (!isComingDeeplink(false)) return;
      // The services tab knows the way on; a customer has no account to open.
      if (shared.DEEPLINK_DATA.deeplinkData.deeplinkFlow === 'Onboarding') isComingDeeplink();
      else navigate('ProductScreen');
    }, []),
  );
}

/** What other features have to offer comes once the home stands. */
function Extras() {
  const [extras, setExtras] = useState<readonly ComponentType[]>([]);
  useEffect(() => {
    void Promise.allSettled(house.homeExtras.map((load) => load())).then((loaded) =>
      setExtras(loaded.flatMap((one) => (one.status === 'fulfilled' ? one.value.default : []))),
    );
  }, []);
  return extras.map((Extra, index) => <Extra key={index} />);
}

function Background() {
  const picture = useSelector(({ application }) => application.backgroundV2);
  const [failed, setFailed] = useState<string>();
  const source = picture && picture !== failed ? { uri: picture } : Images.image_home_new;
  return (
    <View style={styles.background}>
      <Image source={source} onError={() => setFailed(picture ?? '')} style={styles.picture} resizeMode="cover" />
      <LinearGradient colors={[`${Colors.bg_home}00`, Colors.bg_home]} style={styles.fade} />
    </View>
  );
}

export default function HomeScreen({ route }: ScreenProps<HomeScreenParams | undefined>) {
  const { top } = useSafeAreaInsets();
  const { setParams } = useNavigation<{ setParams: (params: HomeScreenParams) => void }>();
  const isLocked = useSelector(({ application }) => application.isTimeout);
  const lists = useHomeConfiguration();
  const { load, show, hasEnded, ...balance } = useHomeBalance(isLocked);
  const actions = useEntryActions(lists?.partnersFromBuiltIns ?? false);
  const notices = useHomeNotices(isLocked);
  const wasTold = useEver(!!notices.shown);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isScrolled, setIsScrolled] = useState(false);
  useVisits(isLocked);

  /** News of money that has come or gone may be what brings the customer back to the app. Over a form it can wait. */
  const lookAgain = useEffectEvent(() => {
    if (!TABS.some((tab) => tab === getScreenName())) return;
    countUnread();
    if (!isLocked) void load();
  });
  useEffect(() => watchAppState({ onActive: () => lookAgain() }), []);

  const goOn = useEffectEvent(({ clickedButton, clickedButtonPayment, clickedButtonMarketPlace }: HomeScreenParams) => {
    if (!clickedButton && !clickedButtonPayment && !clickedButtonMarketPlace) return;
    setParams({ clickedButton: undefined, clickedButtonPayment: undefined, clickedButtonMarketPlace: undefined });
    if (clickedButton) show(true);
    if (clickedButtonPayment) actions.openTopupItem(clickedButtonPayment);
    if (clickedButtonMarketPlace) actions.confirmPartnerConsent();
  });
  useEffect(() => goOn(route.params ?? {}), [route.params]);

  const refresh = async () => {
    if (isLocked) return;
    setIsRefreshing(true);
    await load();
    setIsRefreshing(false);
  };

  const showAfterSignIn = (visible: boolean) => signInFirst(() => show(visible), { homeNew: 'homeNew' });
  const retry = () => {
    if (!hasEnded) return void load();
    dispatch(appOperations.logout());
    showAfterSignIn(true);
  };

  return (
    <View style={styles.page}>
      <StatusBar style="dark" />
      <Background />
      <View style={[{ paddingTop: top }, isScrolled && styles.edge]}>
        <HomeHeader />
      </View>
      <ScrollView
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} tintColor={Colors.brand} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.body}
      >
        <View style={styles.row}>
          <BalanceCard
            {...balance}
            isLocked={isLocked}
            onToggle={() => showAfterSignIn(!balance.isShown)}
            onRetry={retry}
          />
          <Touchable onPress={() => push('QZBRewardsScreen')} style={styles.rewards}>
            <Image source={Images.QZBRewardIcon} style={styles.gift} resizeMode="contain" />
            <Text style={styles.brand}>QZB</Text>
            <Text style={styles.rewardsText}>Rewards</Text>
          </Touchable>
        </View>
        <ServiceMenu
          entries={
            lists && gridEntries(lists.menu, lists.menuFromBuiltIns ? actions.openPartnerItem : actions.openHomeItem)
          }
        />
        <View style={styles.offers}>
          <NewAppButton />
          <Extras />
        </View>
        <BannerStrip isLoading={!lists} onPress={(banner) => actions.passesGuard() && openHomeBanner(banner)} />
        <View style={styles.card}>
          <Text accessibilityRole="header" style={styles.heading}>
            {t('homeNew.service_partner')}
          </Text>
          {lists ? (
            <EntryGrid
              entries={gridEntries(
                lists.partners,
                lists.partnersFromBuiltIns ? actions.openPartnerItem : actions.openHomeItem,
                lists.partnersFromBuiltIns ? [34, 34] : [38, 34],
              )}
            />
          ) : (
            <HomeSkeletonGrid itemCount={8} />
          )}
        </View>
      </ScrollView>
      {actions.isBusy && <Loading />}
      <PartnerNotices page={actions.page} onAgree={actions.confirmPartnerConsent} />
      {wasTold && <HomePopups {...notices} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  background: { position: 'absolute', top: 0, width: '100%', height: 280 },
  picture: { width: '100%', height: '100%' },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: 120 },
  /** What scrolls under the name goes behind an edge, not into the air. */
  edge: { borderBottomWidth: 1, borderBottomColor: Colors.line, backgroundColor: Colors.white },
  body: { paddingHorizontal: 20, paddingBottom: 24, gap: 16 },
  // Without any offer it takes no room: each brings the gap above it.
  offers: { flexDirection: 'row', gap: 12, marginTop: -16 },
  row: { flexDirection: 'row', gap: 12 },
  rewards: {
    width: 92,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  gift: { width: 32, height: 32, marginBottom: 4 },
  brand: { fontSize: 12, fontWeight: 'bold', lineHeight: 17, color: Colors.brand },
  rewardsText: { fontSize: 12, lineHeight: 16, color: Colors.quiet },
  card: { borderRadius: Corners.card, backgroundColor: Colors.white },
  heading: { padding: 16, paddingBottom: 12, fontSize: 16, fontWeight: 'bold', color: Colors.text },
});
