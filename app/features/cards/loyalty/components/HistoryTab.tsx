/*
 * Lets the customer pick a kind of activity and a period, then lists the matching point entries of
 * the card. The select boxes only change local state; the button passes the resulting question to
 * search. The answer is brought to a plain list, filtered if it shows earned points, and turned
 * into rows of one common shape. Which shape is used depends on the question that useSearch
 * returns, not on what the boxes show at the moment.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { SelectBox } from '#/components/pickers/SelectBox';
import { useSearch } from '#/core/load';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { EXCHANGED, HISTORY_TYPE } from '../codes';
import { formatDateToMMDDYY } from '../dates';
import type { PointEntry } from '../state';
import { entriesOf, type Sought, useLoyaltyCard } from '../useLoyaltyCard';
import { written } from './written';

/** Points are counted by the day: entries with a time of day are left out. */
const isOfADay = ({ transDate }: PointEntry) => !transDate?.includes(':');
/**
 * The sign is added as text because written turns anything below 0 into 0. A missing pointAdd
 * reads as 0.
 */
const earned = ({ transDetail, transDate, pointAdd }: PointEntry) => ({
  what: transDetail,
  when: transDate,
  points: `+ ${written(pointAdd)}`,
});
/**
 * Covers both ways in which points leave a card. An exchange is dated by transDate, and everything
 * else counts as expired and is dated by postDate.
 */
const spent = ({ transType, transDate, postDate, localAmount }: PointEntry) => {
  const isExchange = transType === EXCHANGED;
  return {
    what: t(isExchange ? 'loyalty.redeemed_point' : 'loyalty.expired_point'),
    when: isExchange ? transDate : postDate,
    points: `- ${written(localAmount)}`,
  };
};

/** The points that a card earned in one statement month, or that left it within the last year. */
export function HistoryTab({ cardId }: { cardId?: string }) {
  const { handleGetCardGroupHistory, getOptionFilter } = useLoyaltyCard(cardId);
  const { monthOptions, categoryOptions, onYearAgo } = getOptionFilter();
  // The options have two fixed entries, so the first exists; it is the one for points earned.
  const [kind, setKind] = useState(categoryOptions[0]!);
  // The months come newest first. The list is empty before the first counted month is complete,
  // and month is then undefined.
  const [month, setMonth] = useState(monthOptions[0]);
  // Points that left the card are sought over the past year, whatever month is chosen. Earned
  // points fall back to the same year when there is no month to choose.
  const periodOf = (type: Sought['type']) =>
    type === HISTORY_TYPE.CASH_BACK || !month ? onYearAgo : { fromDate: month.fromDate, toDate: month.toDate };
  // Built anew on each render from the current choices, so a press of the button sends what the
  // boxes show.
  const wanted: Sought = { type: kind.value, ...periodOf(kind.value) };
  const { question, search, ...history } = useSearch(wanted, handleGetCardGroupHistory);
  // Taken from the question and not from kind: otherwise a new choice in the box would draw the
  // entries already listed with the wrong fields and sign.
  const isSpent = question.type === HISTORY_TYPE.CASH_BACK;
  const found = history.data && entriesOf<PointEntry>(history.data);
  // The day filter applies to earned points alone. There "2025-03-05" stays, "2025-03-05 10:20"
  // goes, and an entry without a date stays too. found is undefined while there is no data, hence
  // the optional call.
  const entries = { ...history, data: isSpent ? found : found?.filter(isOfADay) };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.box}>
        <SelectBox
          title={t('loyalty.by_activity')}
          data={categoryOptions}
          keyValue="label"
          isCheckBox
          defaultValue={kind}
          onSelect={setKind}
        />
        {kind.value !== HISTORY_TYPE.CASH_BACK && (
          <SelectBox
            title={t('loyalty.by_month')}
            data={monthOptions}
            keyValue="label"
            isCheckBox
            defaultValue={month}
            onSelect={setMonth}
          />
        )}
        <ConfirmButton
          width="100%"
          text={t('loyalty.filter')}
          loading={history.loading}
          onPress={() => search(wanted)}
        />
      </View>
      <Loaded from={entries} empty={<EmptyState text={t('loyalty.not_found')} />}>
        {(list) => (
          <View style={styles.box}>
            {list.map(isSpent ? spent : earned).map(({ what, when, points }, index) => (
              <View key={index} style={[styles.row, index > 0 && styles.line]}>
                <View style={styles.what}>
                  <Text style={styles.name}>{what}</Text>
                  <Text style={styles.quiet}>{formatDateToMMDDYY(when)}</Text>
                </View>
                <View>
                  <Text style={styles.points}>{points}</Text>
                  <Text style={[styles.quiet, styles.end]}>{t('loyalty.point_upper')}</Text>
                </View>
              </View>
            ))}
          </View>
        )}
      </Loaded>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: scaled(16), gap: scaled(12) },
  box: {
    paddingHorizontal: scaled(16),
    paddingVertical: scaled(8),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  row: { flexDirection: 'row', gap: scaled(12), paddingVertical: 10 },
  line: { borderTopWidth: 1, borderTopColor: Colors.line },
  what: { flex: 1, gap: 2 },
  name: { fontWeight: '600' },
  quiet: { fontSize: 12, color: Colors.quiet },
  points: { fontWeight: 'bold', textAlign: 'right' },
  end: { textAlign: 'right' },
});
