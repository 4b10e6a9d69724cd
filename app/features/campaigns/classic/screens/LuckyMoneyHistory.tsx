/*
 * Lists the lucky money transfers of the customer's accounts, grouped under their days. Two
 * requests run in sequence: the accounts come first, and the text that `listAccountNo` makes of
 * them is what the history is asked with. Both answers are read from the store through `keptIn`,
 * and `byDay` then turns the gifts into rows. While there are no rows, `Loaded` stands above the
 * list and tells of waiting, failure or emptiness.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { amountText } from '#/components/fields/AmountLabel';
import { byDay } from '#/components/lists/byDay';
import { Rows } from '#/components/lists/Rows';
import { Loaded } from '#/components/messages/Loaded';
import { TopbarNew } from '#/components/pages/Topbar';
import { Config } from '#/core/config';
import { keptIn, useLoad, useLookup } from '#/core/load';
import { useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import { transferOperations } from '#/features/transfers/state/transfer';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { type LuckyMoneyRecord, luckyMoneyOperations } from '../../state/luckyMoney';
import { listAccountNo } from '../accountNumbers';
import { LuckyMoneyHistoryEmpty } from '../LuckyMoneyHistoryEmpty';

/**
 * A label over its value. A long value is cut after two lines, and a missing one leaves the label
 * standing alone.
 */
const Fact = ({ label, value }: { label: TextKey; value?: string }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{t(label)}</Text>
    <Text numberOfLines={2} style={styles.value}>
      {value}
    </Text>
  </View>
);

/**
 * Both rows divide their width 1 to 2 with the same gap, so the day lines up under the picture and
 * the remark under the facts.
 */
const Gift = ({ gift }: { gift: LuckyMoneyRecord }) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <Image source={{ uri: `${Config.API_URL}${gift.urlImg}` }} style={styles.picture} />
      <View style={styles.facts}>
        <Fact label="luckymoney.toBenefitAccount" value={accountText(gift.toBenefitAccount)} />
        <Fact label="luckymoney.fromAccountNo" value={gift.customerName} />
        <Fact label="luckymoney.luckymoney" value={amountText(gift.amount)} />
      </View>
    </View>
    <View style={styles.row}>
      <View style={styles.third}>
        <Fact label="luckymoney.day" value={Utils.getTimeFromStamp(gift.createTime)} />
      </View>
      <View style={styles.facts}>
        <Fact label="luckymoney.remark" value={gift.remark} />
      </View>
    </View>
  </View>
);

/** The transfers that a picture went with. */
export default function LuckyMoneyHistory() {
  const accounts = useSelector(({ transfer }) => transfer.rolloutAcc);
  const known = useSelector(({ luckyMoney }) => luckyMoney.listLuckyMoneyComplete?.luckyMoneyHistory);
  // The accounts live in the state of transfers, not in that of lucky money, so a list that is
  // already there can be used here.
  const owned = keptIn(accounts, useLoad(transferOperations.getRolloutAcc));
  // Without accounts there is no text to ask with, so the history has to wait for them. An account
  // '111' of type CA with the second number '999' is asked for as '111','999', each in its quotes.
  const asked = useLookup(owned.data && listAccountNo(accounts), (numbers) =>
    luckyMoneyOperations.getListLuckyMoney({ listAccountNo: numbers }),
  );
  // Until the accounts are there, the first request stands in for the history. Its waiting or
  // failure is then what the page shows, instead of a history that was not asked for yet.
  const gifts = keptIn(known, owned.data ? asked : owned);

  // The result mixes day texts with gifts, and `renderItem` tells them apart by `typeof`. The day
  // must be a text made from the creation time, as it is printed as the heading.
  const rows = byDay((gifts.data ?? []).map((gift) => ({ gift, day: Utils.toStringServerDate(gift.createTime) })));
  return (
    <View style={styles.page}>
      <TopbarNew title={t('luckymoney.title')} />
      {!rows.length && (
        <Loaded from={gifts} failed={t('lucky_money_2024.history_failed')} empty={<LuckyMoneyHistoryEmpty />} />
      )}
      <Rows
        data={rows}
        keyExtractor={(_, index) => String(index)}
        contentContainerStyle={styles.list}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <View style={styles.day}>
              <Icon name="dot" size={8} color={Colors.brand} />
              <Text>{`${t('luckymoney.date')} ${item}`}</Text>
            </View>
          ) : (
            <Gift gift={item.gift} />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  list: { padding: scaled(16), gap: 8 },
  day: { flexDirection: 'row', alignItems: 'center', gap: scaled(8), marginTop: scaled(8) },
  card: { gap: scaled(12), padding: scaled(12), borderRadius: Corners.card, backgroundColor: Colors.white },
  row: { flexDirection: 'row', gap: scaled(12) },
  picture: { flex: 1, height: 130, borderRadius: Corners.card },
  third: { flex: 1 },
  facts: { flex: 2, gap: scaled(8) },
  fact: { gap: scaled(2) },
  label: { fontSize: 12, color: Colors.quiet },
  value: { fontWeight: 'bold', color: Colors.black },
});
