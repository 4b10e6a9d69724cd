/*
 * Lists the draw codes page by page and chooses what to show when there are none. The pages come
 * from the caller, while the campaign's dates and switch come from the store. Placeholder bars
 * stand in for the first load; after that an empty list reads differently depending on whether the
 * campaign is on. Everything else, a failed load included, is left to PagedRows.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Shimmer, ShimmerBlock } from '#/components/basics/Shimmer';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { PagedRows } from '#/components/lists/PagedRows';
import type { Pages } from '#/core/pages';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { EventCode } from '../state/luckyMoney2024';
import { frameOf, isOn } from '../switches';
import { EventNotice } from './EventNotice';
import { toEmptyGiftForm } from './roads';

/** The codes that the customer's gifts have earned in the draw. */
export function EventCodeList({ pages }: { pages: Pages<EventCode> }) {
  // May be undefined when the configuration has no such entry, which is why the dates below are
  // read with an optional chain.
  const campaign = useSelector(({ application }) => frameOf(application.configFloatButton, 'BROK_DAMO_FOV'));
  // Codes stay undefined until a page has arrived, which is not the same as an empty list: the
  // branches below depend on that difference.
  const { data: codes, loading } = pages.list;
  const from = Utils.toStringServerDate(campaign?.fromDate);
  const to = Utils.toStringServerDate(campaign?.toDate);

  // Only the first load shows the bars; a reload with codes in hand keeps them on the screen.
  if (!codes && loading)
    return (
      <Shimmer style={styles.bars}>
        {[0, 1, 2, 3, 4].map((group) => (
          <View key={group} style={styles.item}>
            <ShimmerBlock style={styles.shortBar} />
            <ShimmerBlock style={styles.longBar} />
          </View>
        ))}
      </Shimmer>
    );
  // With the campaign off there is no button to send a gift, as there is in the empty notice
  // below. The sentence with the dates needs both of them; if one is missing, EventNotice shows
  // the title alone.
  if (codes && !codes.length && !isOn(campaign))
    return (
      <ScrollView>
        <EventNotice
          title={t('lucky_money_2024.list_title_empty_text')}
          text={from && to && t('lucky_money_2024.list_sub_empty_text', { fromDate: from, toDate: to })}
        />
      </ScrollView>
    );
  // After a failed first load codes is still undefined, so neither branch above applies and
  // PagedRows gets the text for the failure.
  return (
    <PagedRows
      pages={pages}
      failed={t('application.list_not_loaded')}
      header={
        codes?.length ? <Text style={styles.header}>{t('lucky_money_2024.list_header_code_item')}</Text> : undefined
      }
      empty={
        <EventNotice
          title={t('lucky_money_2024.list_title_empty_text')}
          text={t('lucky_money_2024.empty_sub_list_code_active')}
        >
          <PillButton text={t('lucky_money_2024.send_lucky_now')} onPress={toEmptyGiftForm} />
        </EventNotice>
      }
    >
      {({ egcCode, createdAt }) => (
        <View style={styles.item}>
          <Text style={styles.code}>{egcCode}</Text>
          <Text style={styles.quiet}>
            {t('lucky_money_2024.receipt_date', { date: Utils.toStringServerDateWithTime(createdAt) })}
          </Text>
        </View>
      )}
    </PagedRows>
  );
}

/**
 * The item style serves the placeholder bars and the real rows alike, so margins and dividing
 * lines stay put when the codes arrive.
 */
const styles = StyleSheet.create({
  bars: { flex: 1 },
  item: {
    gap: scaled(4),
    marginHorizontal: scaled(16),
    paddingVertical: scaled(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  shortBar: { width: '40%', height: 18, borderRadius: Corners.mark },
  longBar: { width: '65%', height: 14, borderRadius: Corners.mark },
  code: { fontSize: 16, fontWeight: 'bold', color: Colors.brand },
  quiet: { fontSize: 14, color: Colors.quiet },
  header: { margin: scaled(16), marginBottom: 0, fontSize: 12, color: Colors.quiet },
});
