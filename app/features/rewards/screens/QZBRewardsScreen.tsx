import { useNavigation } from '@react-navigation/native';
import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Image, type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EventTracker } from '#/analytics/EventTracker';
import { Icon } from '#/components/basics/Icon';
import { Loader } from '#/components/basics/Loading';
import { PictureGround } from '#/components/basics/PictureGround';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { useVisit } from '#/components/hooks/useVisit';
import { Loaded } from '#/components/messages/Loaded';
import { outOfReach } from '#/components/sheets/Overlay';
import { reasonIn } from '#/core/answers';
import { useAsk } from '#/core/ask';
import type { DeeplinkEntry } from '#/core/deepLinks/tables';
import { type Load, together } from '#/core/load';
import { getPreviousScreenName, pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners, OwnType } from '#/themes/sizes';
import {
  ExpiringPointsNotice,
  HotDealsSection,
  LotusMilesBanner,
  PointsSummaryCard,
  PriorityBenefitsCard,
  RankUpdateNoticeCard,
  RewardCategoriesSection,
  RewardsFaqSection,
} from '../components/homeSections';
import { Card, RewardsFrame } from '../components/RewardsFrame';
import { type RewardsNotice, RewardsNoticeModal } from '../components/RewardsNoticeModal';
import { inLanguage } from '../language';
import { useRank } from '../rank';
import type { RewardsRoutes } from '../routes';
import { firstVouchers, loyaltyOperations } from '../state';
import { useLoyalty } from '../useLoyalty';
import { useScroll } from '../useScroll';

/** Categories that links name by their place. */
const FIRST_CATEGORY = 5;
const CATEGORIES = ['FOOD', 'FASHION', 'TECH', 'TRAVEL', 'ENTERTAINMENT', 'SERVICE', 'INVEST', 'TOPUP'];

/** Leads on to where a link wants to go. */
function useLink(openMiles: () => void, tell: (notice: RewardsNotice) => void) {
  const categories = useSelector(({ loyalty_v2 }) => loyalty_v2.listCategoryComplete);
  const [ask, isAsking] = useAsk();

  const openVoucher = async (vId: string) => {
    const answer = await ask(loyaltyOperations.getVoucherDetailFromDeepLink(vId), {
      tellsTimeout: true,
      tellsRefusal: true,
    });
    if (!answer.ok)
      return tell(['loyalty_v2.systerm_error', reasonIn(answer.failure) ?? t('loyalty_v2.error_message')]);
    const { startDate, expiredDate } = answer.data;
    const now = bankNow();
    if (expiredDate && Utils.stringToDate(expiredDate) <= now)
      return tell(['loyalty_v2.voucher_expired', t('loyalty_v2.voucher_expired_mess')]);
    if (startDate && Utils.stringToDate(startDate) > now)
      return tell(['loyalty_v2.voucher_coming', t('loyalty_v2.voucher_coming_mess')]);
    push('VoucherDetailScreen', { vId, isLinked: true });
  };
  const openStore = (categorySelected: string) => push('VoucherStoreScreen', { categorySelected });
  const places: Record<number, () => unknown> = {
    1: () => push('MyPreferentialScreen'),
    2: () => push('PointManagementScreen'),
    3: () => openStore('all'),
    4: () => openStore('hot'),
    14: openMiles,
  };
  const follow = ({ INDEX = 0, voucherId }: Partial<DeeplinkEntry>) => {
    const code = CATEGORIES[INDEX - FIRST_CATEGORY];
    if (code) return openStore(categories?.find((one) => one.code === `CAT.${code}`)?.id ?? 'all');
    if (voucherId) return void openVoucher(voucherId);
    places[INDEX]?.();
  };
  return [follow, isAsking] as const;
}

/** The customer's vouchers, and how many still wait. */
function Gift() {
  const count = useSelector(({ loyalty_v2 }) => loyalty_v2.myTotalVoucherValid) ?? 0;
  return (
    <Touchable
      accessibilityLabel={`${t('loyalty_v2.myPreferential')}: ${count}`}
      onPress={() => push('MyPreferentialScreen')}
      style={styles.gift}
    >
      <Icon name="icon-loyaty" size={24} color={Colors.white} />
      {count > 0 && (
        <View style={[styles.badge, count > 99 && styles.wideBadge]}>
          <Text style={styles.count}>{count}</Text>
        </View>
      )}
    </Touchable>
  );
}

const Bar = () => (
  <View style={styles.bar}>
    <Touchable accessibilityLabel={t('spoken.icon-back')} onPress={pop} style={styles.back}>
      <Icon name="icon-back" size={20} color={Colors.white} />
    </Touchable>
    <Text accessibilityRole="header" style={styles.title}>
      {t('loyalty_v2.serviceName')}
    </Text>
    <Gift />
  </View>
);

/** The rank's own picture over the programme's, which stays where it cannot be had. */
function RankPicture({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) {
  const rank = useRank();
  return (
    <PictureGround
      source={Images.rank_none_background}
      resizeMode="cover"
      pictureStyle={styles.picture}
      style={[styles.cut, style]}
    >
      {!!rank?.bannerUrl && (
        <Image source={{ uri: rank.bannerUrl }} resizeMode="cover" style={[StyleSheet.absoluteFill, styles.picture]} />
      )}
      {children}
    </PictureGround>
  );
}

const tellOpened = (previous_screen_name: string | null) =>
  EventTracker.log('loyalty_apprb_enter_screenview', {
    data: { screen_name: 'QZBRewardsSreen', previous_screen_name },
  });

type Props = ScreenProps<RewardsRoutes['QZBRewardsScreen']>;

/** `from`: what of it could not be brought up to date is asked for again on the page. */
function Home({ route, from }: Props & { from: Load<unknown> }) {
  const { deeplinkData, isReset } = route.params ?? {};
  const { top, bottom } = useSafeAreaInsets();
  const { setParams } = useNavigation<{ setParams: (params: RewardsRoutes['QZBRewardsScreen']) => void }>();
  const rank = useRank();
  const [notice, setNotice] = useState<RewardsNotice>();
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const { fade, isPast, scroll } = useScroll(scaled(40));

  const openMiles = () =>
    rank ? push('LotusMilesScreen') : setNotice(['lotusMiles.homeErrTitle', t('lotusMiles.homeErrMsg')]);
  const [follow, isFollowing] = useLink(openMiles, setNotice);
  const goOn = useEffectEvent((link: Partial<DeeplinkEntry>) => {
    // Once: the screen is drawn again after every sign-in.
    setParams({ deeplinkData: undefined });
    follow(link);
  });
  useEffect(() => {
    if (deeplinkData) goOn(deeplinkData);
  }, [deeplinkData]);
  const begin = useEffectEvent(() => {
    setParams({ isReset: undefined });
    page.current?.scrollTo({ y: 0 });
    tellOpened('VoucherSuccessFailScreen');
  });
  useEffect(() => {
    if (isReset) begin();
  }, [isReset]);

  return (
    <View style={styles.page}>
      <Animated.ScrollView
        ref={page}
        {...scroll}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + scaled(24) }}
      >
        <RankPicture style={styles.banner}>
          <Animated.View style={{ paddingTop: top, opacity: fade(0, scaled(40), 1) }}>
            <Bar />
            <Touchable onPress={() => push('RewardUserRankScreen')} style={styles.rank}>
              <Text style={styles.rankName}>
                {rank ? inLanguage(rank.name, rank.nameEn) : t('loyalty_v2.waitRank')}
              </Text>
              <Icon name="icon-detail" size={18} color={Colors.white} />
            </Touchable>
          </Animated.View>
        </RankPicture>
        <View style={styles.sections}>
          <PointsSummaryCard />
          {from.failure && (
            <Card>
              <Loaded from={from} />
            </Card>
          )}
          <ExpiringPointsNotice />
          {rank ? <PriorityBenefitsCard /> : <RankUpdateNoticeCard />}
          <LotusMilesBanner onPress={openMiles} />
          <HotDealsSection />
          <RewardCategoriesSection />
          <RewardsFaqSection />
        </View>
      </Animated.ScrollView>
      <Animated.View
        {...(!isPast && outOfReach)}
        pointerEvents={isPast ? 'auto' : 'none'}
        style={[styles.compact, { opacity: fade(0, scaled(60)) }]}
      >
        <RankPicture style={{ paddingTop: top }}>
          <Bar />
        </RankPicture>
      </Animated.View>
      <RewardsNoticeModal notice={notice} onClose={() => setNotice(undefined)} />
      <Loader modalVisible={isFollowing} />
    </View>
  );
}

/** The home of the rewards programme. It opens once all that stands on it is known, and stays. */
export default function QZBRewardsScreen(props: Props) {
  const home = together(
    useLoyalty('listRankComplete', () => loyaltyOperations.getListRank()),
    useLoyalty('myRankComplete', () => loyaltyOperations.getMyRank()),
    useLoyalty('myPointComplete', () => loyaltyOperations.getMyPoint(), { eachVisit: true }),
    useLoyalty(
      'myTotalVoucherValid',
      () => loyaltyOperations.getMyVoucher({ ...firstVouchers(), sort: 'transactionDate.desc' }),
      { eachVisit: true },
    ),
    useLoyalty('listCategoryComplete', () => loyaltyOperations.getCategory()),
  );
  useEffect(() => void dispatch(loyaltyOperations.getHotDeals({ productName: '' }, { hideError: true })), []);
  useVisit(props.route.key, () => tellOpened(getPreviousScreenName()));
  if (home.data) return <Home {...props} from={home} />;
  return (
    <RewardsFrame title={t('loyalty_v2.serviceName')}>
      <Loaded from={home}>{() => null}</Loaded>
    </RewardsFrame>
  );
}

const BANNER = scaled(220);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  banner: {
    height: BANNER,
    borderBottomLeftRadius: Corners.sheet,
    borderBottomRightRadius: Corners.sheet,
  },
  cut: { overflow: 'hidden' },
  /** Also where only its upper edge shows. */
  picture: { width: '100%', height: BANNER },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 52 },
  back: { width: 52, height: 48, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: OwnType.rewardsTitle, fontWeight: '600', color: Colors.white },
  gift: { width: 60, height: 48, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 2,
    right: 8,
    minWidth: 18,
    height: 18,
    borderRadius: Corners.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary,
  },
  wideBadge: { minWidth: 26 },
  count: { fontSize: 10, lineHeight: 16, fontWeight: 'bold', color: Colors.white },
  rank: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', minHeight: 44, gap: 6, marginLeft: 20 },
  rankName: { fontSize: 20, lineHeight: 32, fontWeight: 'bold', color: Colors.white },
  sections: { marginTop: scaled(-56), gap: scaled(16) },
  compact: { position: 'absolute', top: 0, left: 0, right: 0 },
});
