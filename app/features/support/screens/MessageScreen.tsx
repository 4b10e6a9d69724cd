import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { SearchInput } from '#/components/fields/SearchInput';
import { Rows } from '#/components/lists/Rows';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { type Load, useLoad, useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import { isDeeplinkFromNotification, setDeeplinkFromNotification } from '#/core/push/support';
import type { ScreenProps } from '#/core/routes';
import { Translator, t } from '#/core/translator';
import { bankNow } from '#/core/utils/bankNow';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { OPEN_STATUS } from '../codes';
import { AmountFilterSheet } from '../components/AmountFilterSheet';
import { RequestCard } from '../components/RequestCard';
import { type AmountFilter, visibleRequests } from '../requestFilter';
import type { SupportRoutes } from '../routes';
import { categoriesIn, messageOperations, requestsIn } from '../state/message';
import type { SupportRequest } from '../state/records';

const monthsAgo = (count: number) => dayjs(bankNow()).subtract(count, 'month');
const lastFour = () => [0, 1, 2, 3].map((count) => monthsAgo(count).month() + 1);
const nameOf = (month: number) =>
  Translator.locale === 'vi'
    ? `Tháng ${String(month).padStart(2, '0')}`
    : dayjs()
        .month(month - 1)
        .date(1)
        .format('MMMM');

/** The requests of the last months: of this very screen, since messages come under the same name. */
function useRequests(): Load<SupportRequest[]> {
  const categories = useLoad(() => messageOperations.getAllCategory({ key: 'status' }));
  const listed = useLookup(
    categories.data && [...categoriesIn(categories.data).map(({ text }) => text), OPEN_STATUS],
    (status) =>
      messageOperations.getListRequest({
        status,
        createTimeTo: monthsAgo(0).format('YYYY-MM-DD'),
        createTimeFrom: monthsAgo(4).format('YYYY-MM-DD'),
      }),
    // New ones are written from here and from the inbox.
    { eachVisit: true },
  );
  if (categories.data === undefined) return { ...categories, data: undefined };
  return { ...listed, data: listed.data === undefined ? undefined : requestsIn(listed.data) };
}

/** What the customer has asked the bank for, month by month. */
export default function MessageScreen({ route }: ScreenProps<SupportRoutes['MessageScreen']>) {
  const requests = useRequests();
  const [months] = useState(lastFour);
  const [month, setMonth] = useState(months[0]!);
  const [search, setSearch] = useState('');
  const [filter, setFilter] = useState<AmountFilter>();
  const [filtering, setFiltering] = useState(false);
  const [refreshing, setRefreshing] = useState(false);

  // A tapped notification names the request that it is about, also when this list is open already.
  useEffect(() => {
    const { workOrderCode = '' } = route.params ?? {};
    const wanted = isDeeplinkFromNotification() && /^[A-Za-z0-9-]+$/.test(workOrderCode);
    setDeeplinkFromNotification(false);
    if (wanted) push('MessageDetail', { notification: { workOrderCode } });
  }, [route.params]);

  const refresh = async () => {
    setRefreshing(true);
    await requests.retry();
    setRefreshing(false);
  };

  const shown = visibleRequests(requests.data ?? [], { month, search, filter });
  return (
    <Page
      ground
      title={t('optrans.tracing_management')}
      rightIcon="inbox"
      onRightPress={() => push('InvestigateInboxScreen')}
    >
      <View style={styles.head}>
        <View style={styles.tools}>
          <View style={styles.search}>
            <SearchInput
              value={search}
              onChangeText={setSearch}
              accessibilityLabel={t('optrans.search_by_code')}
              placeholder={t('optrans.search_by_code')}
            />
          </View>
          <Touchable
            onPress={() => setFiltering(true)}
            accessibilityLabel={t(filter ? 'spoken.filter_on' : 'spoken.filter')}
            style={[styles.filter, !!filter && styles.filterOn]}
          >
            <Icon name="filter" size={20} color={filter ? Colors.white : Colors.brand} />
          </Touchable>
        </View>
        <View role="tablist" style={styles.months}>
          {months.map((one) => (
            <Touchable
              key={one}
              wait={0}
              accessibilityRole="tab"
              accessibilityState={{ selected: one === month }}
              onPress={() => setMonth(one)}
              style={[styles.month, one === month && styles.chosenMonth]}
            >
              <Text numberOfLines={1} style={[styles.monthName, one === month && { color: Colors.white }]}>
                {nameOf(one)}
              </Text>
            </Touchable>
          ))}
        </View>
      </View>
      <Rows
        data={shown}
        keyExtractor={({ workOrderCode }, index) => workOrderCode || String(index)}
        renderItem={({ item }) => (
          <RequestCard request={item} onPress={() => push('MessageDetail', { notification: item })} />
        )}
        ListHeaderComponent={
          requests.failure && shown.length ? <Loaded from={requests} failed={t('optrans.not_loaded')} /> : undefined
        }
        ListEmptyComponent={
          <View style={styles.middle}>
            <Loaded from={requests} failed={t('optrans.not_loaded')}>
              {() => (
                <EmptyState text={t(search || filter ? 'optrans.no_request_match' : 'optrans.no_request_in_month')} />
              )}
            </Loaded>
          </View>
        }
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} tintColor={Colors.brand} />}
        contentContainerStyle={styles.list}
      />
      <View style={styles.foot}>
        <ConfirmButton text={t('optrans.create_request')} onPress={() => push('CreateRequestSummaryScreen')} />
      </View>
      <AmountFilterSheet openFilter={filtering} setOpenFilter={setFiltering} onSearch={setFilter} />
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { gap: scaled(12), paddingBottom: scaled(12), backgroundColor: Colors.white },
  tools: { flexDirection: 'row', alignItems: 'center', paddingRight: scaled(16) },
  search: { flex: 1 },
  filter: { width: 44, height: 44, borderRadius: Corners.round, alignItems: 'center', justifyContent: 'center' },
  filterOn: { backgroundColor: Colors.brand },
  months: { flexDirection: 'row', gap: scaled(8), paddingHorizontal: scaled(16) },
  month: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.supportGround,
  },
  chosenMonth: { backgroundColor: Colors.brandingPrimary.color500 },
  monthName: { fontSize: 12, color: Colors.black },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: scaled(24) },
  list: { flexGrow: 1, paddingTop: scaled(12) },
  foot: { backgroundColor: Colors.white },
});
