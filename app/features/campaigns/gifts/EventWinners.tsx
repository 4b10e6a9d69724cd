/*
 * Shows the winners of the draw by prize once a campaign switch is on, and until then a notice
 * with the date of the draw. EventWinners makes that choice from the configuration in the store.
 * WinnerList then requests the list but reads it from the store, so winners already held there
 * appear while a new request is running.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Shimmer, ShimmerBlock } from '#/components/basics/Shimmer';
import { Text } from '#/components/basics/Text';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { reasonIn } from '#/core/answers';
import { useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { luckyMoney2024Operations } from '../state/luckyMoney2024';
import { frameOf, isOn } from '../switches';
import { EventNotice } from './EventNotice';

/** The prizes from the first down. */
const SLOTS = new Map([
  ['LIXI_1', 'icWinnerSlot1'],
  ['LIXI_2', 'icWinnerSlot2'],
  ['LIXI_3', 'icWinnerSlot3'],
] as const);
/**
 * A Map keeps the order of insertion, so this is LIXI_1, LIXI_2, LIXI_3. It serves both as the
 * filter and as the rank, and a new prize needs only its entry in SLOTS.
 */
const ORDER: readonly string[] = [...SLOTS.keys()];

/**
 * A component of its own, so that useLoad is mounted only when the winners may be shown; a hook
 * can't be called behind a condition.
 */
function WinnerList() {
  const board = useSelector(({ luckyMoney2024 }) => luckyMoney2024.listWinnerLuckyMoneyComplete);
  // Used here for loading, failure and retry; the winners themselves come through board.
  const load = useLoad(luckyMoney2024Operations.getListWinnerLuckyMoney, { eachVisit: true });
  const { bottom } = useSafeAreaInsets();
  // Types LIXI_3, OTHER, LIXI_1 become LIXI_1, LIXI_3. The filter must come first: an unknown type
  // would have index -1, sort to the front and find no medal in SLOTS. It also makes a new array,
  // so the sort doesn't reorder the one in the store.
  const tiers = (board?.typeOfWinners ?? [])
    .filter(({ etowType }) => ORDER.includes(etowType))
    .sort((one, other) => ORDER.indexOf(one.etowType) - ORDER.indexOf(other.etowType));
  // Placeholder and failure both require that no board is held, so a failed reload leaves the
  // earlier winners standing. A prize without winners shows its medal beside an empty column, and
  // the note closes the page in each state.
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
      {!board && load.loading && (
        <Shimmer>
          {[0, 1, 2].map((tier) => (
            <View key={tier} style={styles.tier}>
              <ShimmerBlock style={styles.disc} />
              <ShimmerBlock style={styles.bar} />
            </View>
          ))}
        </Shimmer>
      )}
      {!board && load.failure && (
        <RetryNotice text={reasonIn(load.failure) ?? t('application.list_not_loaded')} onRetry={load.retry} />
      )}
      {tiers.map(({ etowType, etowName, award }) => (
        <View key={etowType} style={styles.tier}>
          <View style={styles.prize}>
            <Image source={Images[SLOTS.get(etowType as 'LIXI_1')!]} style={styles.medal} />
            <Text style={styles.prizeName}>{etowName}</Text>
            <Text style={styles.quiet}>{award}</Text>
          </View>
          <View style={styles.winners}>
            {(board?.winners?.[etowType] ?? []).map(({ accountName, phoneNumber, giftCode }) => (
              <View key={giftCode}>
                <Text style={styles.winner}>{accountName}</Text>
                <Text style={styles.quiet}>{`${phoneNumber} | ${giftCode}`}</Text>
              </View>
            ))}
          </View>
        </View>
      ))}
      <Text style={styles.note}>
        <Text style={styles.bank}>QZB </Text>
        {t('lucky_money_2024.note_luck_draw')}
      </Text>
    </ScrollView>
  );
}

/** Who has won, or when that will be known. */
export function EventWinners() {
  const campaigns = useSelector(({ application }) => application.configFloatButton);
  if (isOn(frameOf(campaigns, 'TIME_OF_LIST_OF_WINNERS'))) return <WinnerList />;
  // Taken from a different entry than the switch above: this one holds the day of the draw.
  // Without a date the notice shows only its title.
  const time = Utils.toStringServerDate(frameOf(campaigns, 'DRAW_BROK_DAMO_FOV')?.fromDate);
  return (
    <ScrollView>
      <EventNotice
        title={t('lucky_money_2024.empty_data_list_winner')}
        text={time && t('lucky_money_2024.description_empty_data_list_winner', { time })}
      />
    </ScrollView>
  );
}

/**
 * Placeholders and real prizes share the tier style, so both have the same spacing and dividing
 * line.
 */
const styles = StyleSheet.create({
  tier: {
    flexDirection: 'row',
    gap: scaled(12),
    marginHorizontal: scaled(16),
    paddingVertical: scaled(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  disc: { width: 64, height: 64, borderRadius: Corners.round },
  bar: { flex: 1, height: 48, borderRadius: Corners.mark },
  prize: { width: 110, alignItems: 'center', gap: scaled(4) },
  medal: { width: scaled(48), height: scaled(48) },
  prizeName: { fontWeight: 'bold', textAlign: 'center', color: Colors.brand },
  winners: { flex: 1, justifyContent: 'center', gap: scaled(16) },
  winner: { fontWeight: 'bold' },
  quiet: { fontSize: 14, color: Colors.quiet },
  note: { margin: scaled(16), fontSize: 14, lineHeight: scaled(20), textAlign: 'justify' },
  bank: { fontWeight: 'bold', color: Colors.brand },
});
