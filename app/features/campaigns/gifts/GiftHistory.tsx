/*
 * Lists the gifts a customer has received or sent, under headings by day, with a way to open each
 * card. Both lists are one component, GiftList, fed by a constant that names the requests, the
 * place in the store and the texts. Pages come through usePages, are grouped by day for display
 * and are drawn by PagedRows. A press passes the whole record on to the detail screen.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Shimmer, ShimmerBlock } from '#/components/basics/Shimmer';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { amountText } from '#/components/fields/AmountLabel';
import { byDay } from '#/components/lists/byDay';
import { PagedRows } from '#/components/lists/PagedRows';
import { push } from '#/core/navigation';
import { usePages } from '#/core/pages';
import { useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { luckyMoney2024Operations as operations } from '../state/luckyMoney2024';
import type { LuckyMoneyHistoryRecord } from './card';
import { PAGE, pageOf } from './pages';
import { toEmptyGiftForm } from './roads';

/**
 * All that differs between the two directions; GiftList itself never asks which one it shows.
 */
type Side = {
  /**
   * Requests page 0, while more requests the later ones. The types are those of the received side,
   * so the operations for sent gifts must fit them too.
   */
  first: typeof operations.getListLuckyMoneyHistoryReceived;
  more: typeof operations.getListLuckyMoneyHistoryReceivedLoadMore;
  /**
   * Key in the luckyMoney2024 state where the list is kept. Each side needs its own, or one list
   * would show the other's gifts.
   */
  held: 'listLuckyMoneyHistoryReceived' | 'listLuckyMoneyHistorySent';
  /**
   * Tells the detail screen which list the gift was opened from.
   */
  screen: 'HistoryReceived' | 'HistorySent';
  /**
   * Field of the record that names the other person; label is the caption for it.
   */
  other: 'sender' | 'receiver';
  label: TextKey;
  empty: readonly [title: TextKey, about: TextKey];
};

const RECEIVED: Side = {
  first: operations.getListLuckyMoneyHistoryReceived,
  more: operations.getListLuckyMoneyHistoryReceivedLoadMore,
  held: 'listLuckyMoneyHistoryReceived',
  screen: 'HistoryReceived',
  other: 'sender',
  label: 'lucky_money_2024.sender',
  empty: ['lucky_money_2024.lucky_money_history_no_result', 'lucky_money_2024.received_history_no_result_des'],
};
const SENT: Side = {
  first: operations.getListLuckyMoneyHistorySent,
  more: operations.getListLuckyMoneyHistorySentLoadMore,
  held: 'listLuckyMoneyHistorySent',
  screen: 'HistorySent',
  other: 'receiver',
  label: 'lucky_money_2024.receiver',
  empty: ['lucky_money_2024.lucky_money_history_send_no_result', 'lucky_money_2024.sent_history_no_result_des'],
};

/**
 * Only a drawing with no press of its own: in the list the whole card around it is the button, and
 * in the skeleton nothing reacts.
 */
const ViewCard = () => (
  <View style={styles.view}>
    <Image source={Images.icViewCard} style={styles.eye} />
    <Text style={styles.viewText}>{t('lucky_money_2024.view_card')}</Text>
  </View>
);

/** Stands in the place of gifts that are still on their way. */
export const LuckyMoneyHistorySkeleton = () => (
  <ScrollView scrollEnabled={false} contentContainerStyle={styles.list}>
    {[0, 1, 2, 3, 4].map((card) => (
      <View key={card} style={styles.card}>
        <Shimmer style={styles.bars}>
          {[0, 1, 2].map((row) => (
            <View key={row} style={styles.row}>
              <ShimmerBlock style={styles.shortBar} />
              <ShimmerBlock style={styles.longBar} />
            </View>
          ))}
        </Shimmer>
        <ViewCard />
      </View>
    ))}
  </ScrollView>
);

const Fact = ({ label, value }: { label: TextKey; value?: string }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{t(label)}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

function GiftList({ first, more, held, screen, other, label, empty }: Side) {
  // The list as the store holds it, handed to usePages as what is already known.
  const known = useSelector(({ luckyMoney2024 }) => luckyMoney2024[held]);
  const pages = usePages<LuckyMoneyHistoryRecord, undefined, LuckyMoneyHistoryRecord[]>(undefined, {
    // Page 0 is falsy and takes first; page 1 and up take more. Both get their arguments from
    // pageOf.
    request: (_, { page }) => (page ? more : first)(pageOf(page)),
    // The bank's lists of bare records end with the first page that is not full.
    known,
    // A page of PAGE - 1 records ends the list, one of exactly PAGE doesn't. When the total is a
    // multiple of PAGE, the end shows only with one further, empty page. A missing list also
    // counts as the end.
    read: (items) => ({ items, isLast: !items || items.length < PAGE }),
  });
  const { data, loading } = pages.list;
  // Each gift is wrapped with its day, and byDay returns a list in which headings are plain
  // strings among these pairs. While nothing is loaded, days stays undefined and isn't mistaken
  // for an empty list.
  const days = data && byDay(data.map((gift) => ({ gift, day: Utils.toStringServerDate(gift.createdAt) })));
  // Stands after the hooks, which must run in every render. A reload with gifts in hand keeps the
  // list on the screen.
  if (!data && loading) return <LuckyMoneyHistorySkeleton />;

  // The record travels whole in the navigation parameters, so the detail screen gets it without a
  // lookup by key.
  const card = (gift: LuckyMoneyHistoryRecord) => (
    <Touchable
      onPress={() => push('LuckyMoneyHistoryDetail', { historyDetail: gift, fromScreen: screen })}
      style={styles.card}
    >
      <Fact label={label} value={gift[other]} />
      <Fact label="lucky_money_2024.amount" value={amountText(gift.amount)} />
      <Fact label="lucky_money_2024.time" value={Utils.toDayAndTime(gift.createdAt)} />
      <ViewCard />
    </Touchable>
  );
  // Only the data is replaced by the grouped rows; the rest of pages is passed on unchanged. A row
  // is therefore either a string, drawn as a heading, or a pair whose gift becomes a card.
  return (
    <PagedRows
      pages={{ ...pages, list: { ...pages.list, data: days } }}
      failed={t('lucky_money_2024.history_failed')}
      contentContainerStyle={styles.list}
      empty={
        <View style={styles.middle}>
          <Image source={Images.icNoCard} style={styles.none} />
          <Text style={styles.title}>{t(empty[0])}</Text>
          <Text style={styles.about}>{t(empty[1])}</Text>
          <ConfirmButton text={t('lucky_money_2024.send_lucky_money')} onPress={toEmptyGiftForm} />
        </View>
      }
    >
      {(row) => (typeof row === 'string' ? <Text style={styles.day}>{row}</Text> : card(row.gift))}
    </PagedRows>
  );
}

export const LuckyMoneyHistoryReceived = () => <GiftList {...RECEIVED} />;
export const LuckyMoneyHistorySent = () => <GiftList {...SENT} />;

/**
 * The styles list, card and row also shape the skeleton, so a change to them moves the
 * placeholders along with the real gifts.
 */
const styles = StyleSheet.create({
  list: { padding: scaled(16), gap: 8 },
  day: { marginTop: scaled(8), fontSize: 12, fontWeight: 'bold', color: Colors.quiet },
  card: { gap: scaled(8), padding: scaled(16), borderRadius: Corners.card, backgroundColor: Colors.white },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: scaled(12) },
  label: { color: Colors.quiet },
  value: { flexShrink: 1, fontWeight: 'bold', textAlign: 'right' },
  view: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: scaled(8) },
  eye: { width: 24, height: 24 },
  viewText: { fontWeight: '600', color: Colors.brand },
  bars: { gap: scaled(8) },
  shortBar: { width: '30%', height: 18, borderRadius: Corners.mark },
  longBar: { width: '50%', height: 18, borderRadius: Corners.mark },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaled(8), padding: scaled(24) },
  none: { width: 60, height: 60 },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  about: { color: Colors.quiet, textAlign: 'center' },
});
