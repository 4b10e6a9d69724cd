/*
 * Shows the draw's banner with two tabs under it, one for codes and one for winners. The codes are
 * asked for page by page through usePages, which gets its items and its end flag from each answer.
 * The number in the first tab's title comes from the store instead, out of the slice that is
 * cleared when the screen unmounts. A change of tab that reports the codes tab as the one left
 * makes the list retry.
 */
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '#/components/basics/Icon';
import { Touchable } from '#/components/basics/Touchable';
import { LazyTabs } from '#/components/pages/LazyTabs';
import { navigate, pop } from '#/core/navigation';
import { usePages } from '#/core/pages';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { type EventCode, type EventCodePage, luckyMoney2024Operations as operations } from '../../state/luckyMoney2024';
import { EventCodeList } from '../EventCodes';
import { EventWinners } from '../EventWinners';
import { pageOf } from '../pages';

/** The draw: the customer's codes, and who has won. */
export default function EventLuckyMoney2024() {
  // The bar lies absolutely over the banner, so the inset is what keeps its buttons below the
  // status bar.
  const { top } = useSafeAreaInsets();
  // Stays undefined until the store holds a list, and the tab's title then has no number. A total
  // of 0 is not null and shows as (0).
  const count = useSelector(({ luckyMoney2024 }) => luckyMoney2024.listCodeLuckyMoneyComplete?.totalElements);
  const pages = usePages<EventCode, undefined, { data?: EventCodePage }>(undefined, {
    // Page 0 is falsy and goes to getListCodeLuckyMoney; page 1 and later go to
    // getListMoreCodeLuckyMoney. Both get the same page size and order from pageOf.
    request: (_, { page }) =>
      (page ? operations.getListMoreCodeLuckyMoney : operations.getListCodeLuckyMoney)(pageOf(page)),
    // Pages count from 0, so with totalPages 3 the page 2 is the last, as 2 + 1 >= 3. A missing
    // total counts as 0, which makes any page the last and ends the paging.
    read: (answer, { page }) => ({
      items: answer?.data?.content,
      isLast: page + 1 >= (answer?.data?.totalPages ?? 0),
    }),
  });
  // The effect does nothing on mount and returns only its cleanup; void drops what dispatch
  // returns, as React expects a cleanup to return nothing.
  useEffect(() => () => void dispatch(operations.clearListCode()), []);

  const codes = `${t('lucky_money_2024.list_code_event')}  ${count == null ? '' : `(${count})`}`;
  return (
    <View style={styles.page}>
      <StatusBar style="light" />
      <Image source={Images.bannerEvent} style={styles.banner} resizeMode="cover" />
      <View style={[styles.bar, { top }]}>
        <Touchable onPress={pop} accessibilityLabel={t('spoken.icon-back')} style={styles.side}>
          <Icon name="icon-back" size={20} color={Colors.white} />
        </Touchable>
        <Touchable
          onPress={() => navigate('RegulationsLuckyMoney2024')}
          accessibilityLabel={t('lucky_money_2024.regulations_title')}
          style={styles.side}
        >
          <Image source={Images.introDetailLucky} style={styles.rules} />
        </Touchable>
      </View>
      <View style={styles.sheet}>
        <LazyTabs
          segmented
          tabs={[
            ['ListCodeEvent', codes, <EventCodeList key="codes" pages={pages} />],
            ['ListWinPrize', t('lucky_money_2024.list_win_prize'), <EventWinners key="winners" />],
          ]}
          onChange={(_, left) => left === 'ListCodeEvent' && pages.list.retry()}
        />
      </View>
    </View>
  );
}

/** Low phones keep half of their height for the lists. */
const BANNER = Math.min(418, window.height * 0.5);

/**
 * The sheet's negative top margin pulls it over the banner's lower edge, and its hidden overflow
 * clips the tabs to the rounded corners. A window 800 high gives a banner of 400, while one 900
 * high is held at 418 instead of 450.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  banner: { ...Helpers.fullWidth, height: BANNER },
  bar: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', justifyContent: 'space-between' },
  side: { width: 56, height: 48, alignItems: 'center', justifyContent: 'center' },
  rules: { width: 36, height: 36 },
  sheet: {
    flex: 1,
    marginTop: scaled(-32),
    borderTopLeftRadius: Corners.sheet,
    borderTopRightRadius: Corners.sheet,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
});
