import { useEffect, useRef, useState } from 'react';
import { Animated, type FlatList, Image, RefreshControl, StyleSheet, View } from 'react-native';
import { Loader, LoadingMark } from '#/components/basics/Loading';
import { Spinner } from '#/components/basics/Spinner';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { PillButton } from '#/components/buttons/Button';
import { Rows } from '#/components/lists/Rows';
import { EmptyState } from '#/components/messages/EmptyState';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { PickField } from '#/components/pickers/PickField';
import { glide } from '#/components/sheets/Popup';
import { Sheet } from '#/components/sheets/Sheet';
import { push } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { showErrorMessagesByRes, useAnswers } from '../answers';
import { SortType, type SortValue, type TransactionKind } from '../codes';
import { isOwn, MOST_CHOSEN, ORDERS, sumOf, useDeals } from '../deals';
import { certificatesOfDepositOperations as operations } from '../operations';
import type { Prepared } from '../records';
import { managedEnds, ownEnds, useCertificateOrder } from '../useCertificateOrder';
import { money } from '../words';
import { CDDealConfirm } from './CDDealConfirm';
import { CDDealItem } from './CDDealItem';

type SortOption = readonly [SortValue, by: TextKey, name: TextKey];
const SORTS: readonly SortOption[] = [
  [SortType.farToNear, 'certificatesOfDeposit.deal.createDate', 'certificatesOfDeposit.deal.farToNear'],
  [SortType.nearToFar, 'certificatesOfDeposit.deal.createDate', 'certificatesOfDeposit.deal.nearToFar'],
  [SortType.bigToSmall, 'certificatesOfDeposit.deal.amount', 'certificatesOfDeposit.deal.bigToSmall'],
  [SortType.smallToBig, 'certificatesOfDeposit.deal.amount', 'certificatesOfDeposit.deal.smallToBig'],
];
const sortText = ([, by, name]: SortOption) => `${t(by)}: ${t(name)}`;

/** The deals of one kind that wait for the customer, who confirms as many of them at once as are chosen. */
export function CDDealList({ type }: { type: TransactionKind }) {
  const list = useDeals(type);
  const { deals, chosen, loading } = list;
  const [prepared, setPrepared] = useState<Prepared>();
  const [open, setOpen] = useState(false);
  const [answerTo, preparing] = useAnswers();
  const { carryOut, waiting, busy } = useCertificateOrder({ backTo: 'SaveScreen' });
  const own = isOwn(type, chosen[0] ?? deals[0]);

  const prepare = async () => {
    const order = await answerTo(operations.prepare3p(ORDERS[type]), 'SaveScreen');
    if (!order) return;
    setPrepared(order);
    setOpen(true);
  };
  const order = async () => {
    if (!prepared) return;
    await carryOut(
      prepared,
      {
        ...(own ? ownEnds() : { ...managedEnds(), amount: sumOf(type, chosen) }),
        changed: () => void list.reload(),
      },
      chosen.map((deal) => ({ ...deal, selected: true })),
    );
  };
  const goOn = async () => {
    setOpen(false);
    if (type === 'sell') return order();
    const party = await answerTo(operations.verify3p());
    if (!party) return;
    if (party.isValid?.toLowerCase() !== 'y') return showErrorMessagesByRes();
    Utils.showActionAlert({
      message: t('certificatesOfDeposit.3p_do_it_late'),
      actionTex1: t('certificatesOfDeposit.understand'),
      action1: order,
    });
  };
  const choose = (deal: (typeof deals)[number]) => {
    if (!list.choose(deal)) Utils.toast(t('certificatesOfDeposit.deal.outOfRange'));
  };

  const rows = useRef<FlatList>(null);
  useEffect(() => {
    if (list.renewing) rows.current?.scrollToOffset({ offset: 0, animated: false });
  }, [list.renewing]);
  const bar = useSlidingBar(chosen.length);
  const covered = loading || preparing || waiting;
  if (!deals.length)
    return (
      <View style={styles.empty}>
        {list.problem && !loading ? (
          <RetryNotice text={list.problem} onRetry={list.reload} />
        ) : (
          !loading && (
            <>
              <Image source={Images.list_not_found} resizeMode="contain" style={styles.picture} />
              <EmptyState text={t('certificatesOfDeposit.deal.empty')} />
            </>
          )
        )}
        {loading && <LoadingMark />}
      </View>
    );
  return (
    <View style={styles.page}>
      {type === 'buyBackEarly' && (
        <PickField
          titleModal={t('certificatesOfDeposit.deal.sort')}
          data={SORTS}
          labelOf={sortText}
          isChosen={([value]) => value === list.sort}
          chosen={sortText(SORTS.find(([value]) => value === list.sort)!)}
          onPick={([value]) => list.sortBy(value)}
          disabled={covered}
        />
      )}
      <View style={styles.line}>
        <Text style={styles.count}>
          {`${t('certificatesOfDeposit.deal.selected')}: ${chosen.length}/${list.total}`}
        </Text>
        <TextLink
          text={
            list.isAll
              ? t('certificatesOfDeposit.deal.unChooseAll')
              : `${t('certificatesOfDeposit.deal.chooseAll')} (${Math.min(deals.length, MOST_CHOSEN)})`
          }
          onPress={list.chooseAll}
          disabled={covered}
          style={styles.all}
        />
      </View>
      <Rows
        ref={rows}
        data={deals}
        keyExtractor={({ id }) => id}
        extraData={chosen}
        renderItem={({ item }) => (
          <CDDealItem
            deal={item}
            type={type}
            checked={list.isChosen(item)}
            onToggle={() => covered || choose(item)}
            onOpen={() => push('CDDealViewScreen', { data: item, type })}
          />
        )}
        onScroll={({ nativeEvent }) => bar.follow(nativeEvent.contentOffset.y)}
        scrollEventThrottle={32}
        onEndReached={list.more}
        onEndReachedThreshold={0.3}
        refreshControl={<RefreshControl refreshing={list.renewing} onRefresh={list.reload} tintColor={Colors.brand} />}
        ListFooterComponent={loading && !list.renewing ? <Spinner style={styles.more} /> : undefined}
        contentContainerStyle={styles.list}
      />
      <Animated.View style={[styles.bar, { transform: [{ translateY: bar.shift }] }]}>
        {!own && (
          <View style={styles.total}>
            <Text style={styles.hint}>{t('certificatesOfDeposit.deal.totalMoney')}</Text>
            <Text style={styles.money}>{money(sumOf(type, chosen))}</Text>
          </View>
        )}
        <PillButton
          text={t('certificatesOfDeposit.continue')}
          disabled={!chosen.length || loading}
          loading={preparing || busy}
          onPress={prepare}
          style={own && styles.fill}
        />
      </Animated.View>
      <Sheet visible={open} title={t('certificatesOfDeposit.viewItem.title')} onClose={() => setOpen(false)}>
        <CDDealConfirm
          key={prepared?.orderId}
          deals={chosen}
          type={type}
          termsId={prepared?.tncTermMappingId}
          onConfirm={goOn}
        />
      </Sheet>
      {/* Whoever went to another list meanwhile would be asked there about this one. */}
      <Loader modalVisible={preparing || waiting} />
    </View>
  );
}

const BAR = 88;

/** Makes room while the customer reads on, and comes back with the first move up or the next choice. */
function useSlidingBar(choice: unknown) {
  const [hidden] = useState(() => new Animated.Value(0));
  const last = useRef({ y: 0, down: false });
  const follow = (y: number) => {
    const down = y > 0 && (y === last.current.y ? last.current.down : y > last.current.y);
    if (down !== last.current.down) glide(hidden, down ? 1 : 0).start();
    last.current = { y, down };
  };
  useEffect(() => {
    last.current.down = false;
    glide(hidden, 0).start();
  }, [choice, hidden]);
  return { follow, shift: hidden.interpolate({ inputRange: [0, 1], outputRange: [0, 2 * BAR] }) };
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaled(12), padding: scaled(24) },
  picture: { width: scaled(140), height: scaled(120) },
  hint: { color: Colors.quiet },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: scaled(16),
    paddingRight: scaled(4),
  },
  count: { fontWeight: '600' },
  all: { alignSelf: 'center' },
  list: { paddingHorizontal: scaled(12), paddingBottom: BAR + scaled(24) },
  more: { padding: scaled(16) },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaled(12),
    minHeight: BAR,
    paddingHorizontal: scaled(16),
    borderTopWidth: 1,
    borderTopColor: Colors.line,
    backgroundColor: Colors.white,
  },
  total: { flexShrink: 1 },
  fill: { flex: 1 },
  money: { fontSize: 16, fontWeight: 'bold', color: Colors.brand },
});
