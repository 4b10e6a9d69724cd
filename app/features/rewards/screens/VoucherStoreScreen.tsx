import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Radio } from '#/components/fields/Radio';
import { TextInput } from '#/components/fields/TextInput';
import { useBackKey } from '#/components/hooks/useNoWayBack';
import { useVisit } from '#/components/hooks/useVisit';
import { PagedRows } from '#/components/lists/PagedRows';
import { Sheet } from '#/components/sheets/Sheet';
import type { Body } from '#/core/api/types';
import { getPreviousScreenName, navigate, pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, getState } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { ALL, HeaderCategory, HOT } from '../components/HeaderCategory';
import { Kerno } from '../components/Kerno';
import { Nothing, RewardsFrame } from '../components/RewardsFrame';
import { SheetButtons } from '../components/SheetButtons';
import { VoucherRow } from '../components/VoucherRow';
import type { VoucherRecord } from '../records';
import type { RewardsRoutes } from '../routes';
import { loyaltyOperations } from '../state';
import { usePages } from '../usePages';

const ORDERS = [
  [undefined, 'loyalty_v2.default_sort'],
  ['pointPrice,desc', 'loyalty_v2.Kerno_desc'],
  ['pointPrice,asc', 'loyalty_v2.Kerno_asc'],
] as const satisfies (readonly [string | undefined, TextKey])[];
type Order = (typeof ORDERS)[number][0];

type VoucherSearchCriteria = { categoryId: string; sort?: Order; name: string };

const request = ({ categoryId, sort, name }: VoucherSearchCriteria, page: number) => {
  if (categoryId === HOT) return loyaltyOperations.searchHotDeals({ productName: name });
  const body: Body = { page, size: 20, ...(sort && { sort }), ...(name && { name }) };
  return loyaltyOperations.searchVoucher(categoryId === ALL ? body : { ...body, categoryId });
};

type SortProps = { visible: boolean; applied: Order; onClose: () => void; onApply: (order: Order) => void };

function SortChoices({ applied, onApply }: Pick<SortProps, 'applied' | 'onApply'>) {
  const [chosen, setChosen] = useState(applied);
  return (
    <>
      <View style={styles.orders}>
        {ORDERS.map(([order, text]) => (
          <Radio
            key={text}
            text={t(text)}
            checked={order === chosen}
            onPress={() => setChosen(order)}
            style={styles.order}
          />
        ))}
      </View>
      <SheetButtons onReset={() => setChosen(undefined)} onApply={() => onApply(chosen)} />
    </>
  );
}

const SortSheet = ({ visible, onClose, ...choices }: SortProps) => (
  <Sheet visible={visible} title={t('loyalty_v2.sort')} onClose={onClose}>
    <SortChoices key={String(visible)} {...choices} />
  </Sheet>
);

const MyVouchers = () => (
  <Touchable onPress={() => push('MyPreferentialScreen')} style={styles.mine}>
    <Icon name="icon-loyaty" size={20} color={Colors.brand} />
    <Text style={styles.mineText}>{t('loyalty_v2.myPreferential')}</Text>
  </Touchable>
);

const ItemVoucher = ({ item }: { item: VoucherRecord }) => (
  <VoucherRow
    picture={item.avatar}
    title={item.name}
    note={item.expiredDate && `${t('loyalty_v2.expriedDate')}: ${Utils.toDateLoyalty(item.expiredDate)}`}
    onPress={() =>
      push('VoucherDetailScreen', { vId: item.id ?? item.voucherId ?? '', itemVoucher: item, paramRequest: true })
    }
  >
    <Kerno points={item.pointPrice} style={styles.price} />
  </VoucherRow>
);

/** Vouchers that can be had for Kerno. */
export default function VoucherStoreScreen({ route }: ScreenProps<RewardsRoutes['VoucherStoreScreen']>) {
  const { params } = route;
  const { categorySelected = ALL, backtoHome, fromParams } = params ?? {};
  const [first] = useState<VoucherSearchCriteria>({ categoryId: categorySelected, name: '' });
  const pages = usePages<VoucherRecord, VoucherSearchCriteria>(first, request);
  const { wanted } = pages;
  const [typed, setTyped] = useState('');
  const [isTyping, setIsTyping] = useState(false);
  const [isSorting, setIsSorting] = useState(false);
  const [isScrolled, setIsScrolled] = useState(false);
  const isHot = wanted.categoryId === HOT;
  const isSorted = Boolean(wanted.sort) && !isHot;

  const setNewSearch = (change: Partial<VoucherSearchCriteria>) => {
    const search = { ...wanted, ...change };
    setIsScrolled(false);
    // What was typed and not searched for goes: the field says what the list answers.
    setTyped(search.name);
    pages.ask(search);
  };
  const setSearch = (text: string) => setNewSearch({ name: text.trim(), categoryId: ALL, sort: undefined });
  useEffect(() => {
    if (!getState().loyalty_v2.listCategoryComplete)
      dispatch(loyaltyOperations.getCategory(undefined, { hideError: true }));
  }, []);
  const tellOpened = () => {
    const opener = backtoHome ? 'VoucherSuccessFailScreen' : 'MyPreferentialScreen';
    EventTracker.log('apprb_loyalty_voucher_store_screenview', {
      data: {
        screen_name: 'VoucherStoreScreen',
        previous_screen_name: fromParams ? opener : getPreviousScreenName(),
      },
    });
  };
  useVisit(route.key, tellOpened);
  // Opened again from further up, the store shows what was asked for there.
  const opened = useRef(params);
  const openAgain = useEffectEvent(() => {
    if (opened.current === params) return;
    opened.current = params;
    tellOpened();
    if (params?.categorySelected && categorySelected !== wanted.categoryId)
      setNewSearch({ categoryId: categorySelected });
  });
  useEffect(() => openAgain(), [params]);

  const leave = () => {
    // The first step back leaves the search, the next one the store.
    if (isTyping || typed) {
      Keyboard.dismiss();
      setIsTyping(false);
      return wanted.name ? setSearch('') : setTyped('');
    }
    if (backtoHome) navigate('QZBRewardsScreen');
    else pop();
  };
  useBackKey(leave, isTyping || !!typed);
  const empty = wanted.name ? (
    <Nothing title={t('loyalty_v2.list_not_found')} text={t('loyalty_v2.list_try_again')} />
  ) : (
    <Nothing
      picture={Images.voucher_empty}
      title={t('loyalty_v2.list_voucher_not_found')}
      text={t('loyalty_v2.list_voucher_not_found_description')}
    />
  );
  const chips = { chosen: wanted.categoryId, onChoose: (categoryId: string) => setNewSearch({ categoryId }) };
  return (
    <RewardsFrame title={t('loyalty_v2.voucherStore')} onBack={leave} right={<MyVouchers />}>
      <View style={styles.search}>
        <View style={[styles.field, isTyping && styles.typing]}>
          <Icon name="icon-search" size={20} color={Colors.quiet} />
          <TextInput
            accessibilityLabel={t('loyalty_v2.voucher_search')}
            placeholder={t('loyalty_v2.voucher_search')}
            value={typed}
            onChangeText={setTyped}
            onFocus={() => setIsTyping(true)}
            onBlur={() => setIsTyping(false)}
            onSubmitEditing={() => typed.trim() && setSearch(typed)}
            returnKeyType="search"
            returnKeyLabel={t('loyalty_v2.find_voucher')}
            maxLength={255}
            style={styles.input}
          />
          {!!typed && (
            <Touchable
              accessibilityLabel={t('loyalty_v2.clear_search')}
              onPress={() => (wanted.name ? setSearch('') : setTyped(''))}
              style={styles.clear}
            >
              <Icon name="icon-close" size={14} color={Colors.quiet} />
            </Touchable>
          )}
        </View>
        <Touchable
          accessibilityLabel={t('loyalty_v2.sort')}
          disabled={isHot}
          onPress={() => setIsSorting(true)}
          style={[styles.sort, isHot && styles.off, isSorted && styles.sorted]}
        >
          <Image source={Images.FilterIcon} style={styles.sortIcon} />
          {isSorted && <Text style={styles.badge}>1</Text>}
        </Touchable>
      </View>
      {!!wanted.name && <HeaderCategory {...chips} />}
      <View style={styles.fill}>
        <PagedRows
          pages={pages}
          onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > scaled(96))}
          header={wanted.name ? undefined : <HeaderCategory {...chips} large />}
          empty={empty}
        >
          {(voucher) => <ItemVoucher item={voucher} />}
        </PagedRows>
        {isScrolled && !wanted.name && (
          <View style={styles.over}>
            <HeaderCategory {...chips} />
          </View>
        )}
      </View>
      <SortSheet
        visible={isSorting}
        applied={wanted.sort}
        onClose={() => setIsSorting(false)}
        onApply={(sort) => {
          setIsSorting(false);
          setNewSearch({ sort });
        }}
      />
    </RewardsFrame>
  );
}

const styles = StyleSheet.create({
  mine: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 6, paddingHorizontal: scaled(16) },
  mineText: { fontSize: 14, fontWeight: '600', color: Colors.brand },
  search: { flexDirection: 'row', gap: 8, paddingHorizontal: scaled(16), paddingBottom: scaled(12) },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 14,
    borderRadius: Corners.round,
    borderWidth: 1,
    borderColor: Colors.white,
    backgroundColor: Colors.white,
  },
  typing: { borderColor: Colors.brand },
  input: { flex: 1, height: 44 },
  clear: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  sort: {
    width: 44,
    height: 44,
    borderRadius: Corners.round,
    borderWidth: 1,
    borderColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  sorted: { borderColor: Colors.brand, backgroundColor: Colors.brandTint },
  badge: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 18,
    borderRadius: Corners.round,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    fontWeight: 'bold',
    textAlign: 'center',
    color: Colors.white,
    backgroundColor: Colors.brand,
  },
  off: { opacity: 0.4 },
  sortIcon: { width: 20, height: 20 },
  fill: { flex: 1 },
  over: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.brandTint },
  price: { color: Colors.brand },
  orders: { padding: scaled(16), gap: 4 },
  order: { minHeight: 44 },
});
