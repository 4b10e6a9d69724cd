import dayjs from 'dayjs';
import { useState } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { accountName } from '#/components/accounts/SelectAccount';
import { type SourceAccount, SourceAccountLines, sourceRowHeight } from '#/components/accounts/SourceAccountSheet';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { HISTORY_ROW_HEIGHT, HistoryRow } from '#/components/lists/HistoryRow';
import { LongList } from '#/components/lists/LongList';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded, LookupNote } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { DatePicker } from '#/components/pickers/DatePicker';
import { PickField } from '#/components/pickers/PickField';
import { type Load, useLoad, useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { customerNumber } from '#/core/user/customerNumber';
import { bankNow } from '#/core/utils/bankNow';
import { cardTransaction } from '#/features/accounts/holdings';
import { accountOperations } from '#/features/accounts/state/account';
import type { CardItem, HistoryTransaction, PaymentAccount } from '#/features/accounts/state/records';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { FilterSheet } from '../components/FilterSheet';
import { messageOperations } from '../state/message';

/** Payment accounts, credit cards, debit cards: the first that the customer has is shown first. */
const SOURCES = ['TKTT', 'TD', 'GN'] as const;

/** An account or a card, both as an account's row shows them. */
type Origin = SourceAccount & { source: (typeof SOURCES)[number]; card?: CardItem };

const inDong = (currency?: string) => (!currency || currency === 'VNĐ' ? 'VND' : currency);
const ofAccount = (account: PaymentAccount): Origin => ({
  source: 'TKTT',
  acctNo: account.acctNo,
  indentifyNumber: account.indentifyNumber,
  accountInString: account.accountInString,
  alias: account.alias,
  availableBalance: account.availableBalance,
  currencyCode: inDong(account.currencyCode),
});
const ofCard = (card: CardItem): Origin => ({
  source: card.cardType === 'C' ? 'TD' : 'GN',
  acctNo: card.contractNumber,
  accountInString: card.cardNo,
  alias: card.cardName,
  availableBalance: card.availableBalance,
  currencyCode: inDong(card.currencyCode),
  card,
});

/** A virtual number stands for the account behind it. */
const nameOf = ({ indentifyNumber, ...origin }: Origin) =>
  accountName(indentifyNumber ? { ...origin, accountInString: indentifyNumber } : origin);

function useOrigins(): { origins: Load<Origin[]>; lacking: { from: Load<unknown>; failed: string }[] } {
  const accounts = useLoad(() => messageOperations.getRolloutAcc());
  const cards = useLoad(() => messageOperations.getListCardNew({ cifNo: customerNumber() }));
  const all = [...(accounts.data ?? []).map(ofAccount), ...(cards.data ?? []).map(ofCard)];
  const loading = accounts.loading || cards.loading;
  // The accounts come first: whoever has one need not wait for the cards. Without the one, the other still leads on.
  const isThere = accounts.data?.length || (!loading && [accounts, cards].some(({ data }) => data !== undefined));
  return {
    origins: {
      data: isThere ? all : undefined,
      loading,
      failure: accounts.failure ?? cards.failure,
      async retry() {
        await Promise.all([accounts.retry(), cards.retry()]);
      },
    },
    lacking: [
      { from: accounts, failed: t('optrans.accounts_failed') },
      { from: cards, failed: t('optrans.cards_failed') },
    ].filter(({ from }) => from.loading || from.failure),
  };
}

const day = (date: Date) => dayjs(date).format('YYYY-MM-DD');

/** What has moved on the chosen account or card. */
function useHistory({ acctNo, card }: Partial<Origin> = {}): Load<HistoryTransaction[]> {
  const ofCards = useLookup(
    card && { contractNumber: card.contractNumber, cardId: card.cardId },
    ({ contractNumber, cardId }) => messageOperations.optransGetListHisCardApi(contractNumber, cardId),
  );
  const ofAccounts = useLookup(card ? undefined : acctNo, (no) =>
    accountOperations.historyByAccount({
      acctNo: no,
      fromDate: day(dayjs(bankNow()).subtract(90, 'day').toDate()),
      toDate: day(bankNow()),
      toAmount: '999999999999',
    }),
  );
  if (!card)
    return { ...ofAccounts, data: ofAccounts.data === undefined ? undefined : (ofAccounts.data?.history ?? []) };
  const rows = ofCards.data === undefined ? undefined : (ofCards.data?.data?.history ?? []);
  return { ...ofCards, data: rows?.map((row) => cardTransaction(row, card.cardNo)) };
}

const lastMonths = () => ({ from: dayjs(bankNow()).subtract(3, 'month').toDate(), to: bankNow() });
const isWithin = ({ from, to }: ReturnType<typeof lastMonths>, { transferDate }: HistoryTransaction) => {
  const date = transferDate.split('/').reverse().join('-');
  return day(from) <= date && date <= day(to);
};

/** The transaction that a request is about, found from the account or card that paid. */
export default function CreateRequestScreen() {
  const { origins, lacking } = useOrigins();
  const [picked, setPicked] = useState<Origin>();
  const [range, setRange] = useState(lastMonths);
  const [wished, setWished] = useState(range);
  const [filtering, setFiltering] = useState(false);
  const [refreshing, setRefreshing] = useState(false);

  const all = origins.data ?? [];
  const sources = SOURCES.filter((source) => all.some((one) => one.source === source));
  const firstOf = (source?: Origin['source']) => all.find((one) => one.source === source);
  const origin = picked ?? firstOf(sources[0]);
  const ofSource = all.filter(({ source }) => source === origin?.source);
  const history = useHistory(origin);

  const usual = lastMonths();
  const isFiltered = day(range.from) !== day(usual.from) || day(range.to) !== day(usual.to);
  const shown = (history.data ?? []).filter((row) => isWithin(range, row));
  const refresh = async () => {
    setRefreshing(true);
    await history.retry();
    setRefreshing(false);
  };

  const instead = () => (
    <Loaded<unknown> from={origin ? history : origins} failed={t('optrans.history_failed')}>
      {() => <EmptyState text={t(isFiltered ? 'optrans.no_request_macth' : 'optrans.empty_history')} />}
    </Loaded>
  );
  return (
    <Page title={t('optrans.select_transaction')}>
      <PickField
        title={t('optrans.select_source')}
        chosen={origin && t(`optrans.source_${origin.source}`)}
        data={sources}
        labelOf={(source) => t(`optrans.source_${source}`)}
        isChosen={(source) => source === origin?.source}
        onPick={(source) => setPicked(firstOf(source))}
        disabled={sources.length < 2}
        icon={sources.length < 2 ? null : undefined}
      />
      {origin && lacking.map((one) => <LookupNote key={one.failed} {...one} />)}
      <PickField
        title={t('optrans.select_account')}
        titleModal={t(origin?.card ? 'optrans.select_card' : 'transfer.holder_account')}
        chosen={origin && nameOf(origin)}
        prompt={t('optrans.select_account')}
        data={ofSource}
        labelOf={nameOf}
        isChosen={({ acctNo }) => acctNo === origin?.acctNo}
        onPick={setPicked}
        rowHeight={sourceRowHeight(ofSource)}
        row={SourceAccountLines}
        disabled={!origin}
      />
      <View style={styles.head}>
        <Text style={styles.heading}>{t('optrans.history')}</Text>
        <Touchable
          onPress={() => setFiltering(true)}
          accessibilityLabel={t(isFiltered ? 'spoken.filter_days_on' : 'spoken.filter_days')}
          style={[styles.filter, isFiltered && styles.filterOn]}
        >
          <Icon name="filter" size={20} color={isFiltered ? Colors.white : Colors.brand} />
        </Touchable>
      </View>
      {origin?.source === 'TKTT' && <Text style={styles.hint}>{t('optrans.questionable')}</Text>}
      <LongList
        data={shown}
        rowHeight={HISTORY_ROW_HEIGHT}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} tintColor={Colors.brand} />}
        footer={!shown.length && instead()}
      >
        {(row) => (
          <HistoryRow
            time={`${row.transferDate} ${row.transferTime ?? ''}`}
            remark={row.remark}
            isCredit={row.dcSign === 'C'}
            amount={row.amount}
            currencyCode={origin?.card ? '' : row.currencyCode}
            // Card systems know a payment by its day alone.
            onPress={() => push('ExchangeDetailScreen', origin?.card ? { ...row, transferTime: undefined } : row)}
          />
        )}
      </LongList>
      <FilterSheet
        visible={filtering}
        onClose={() => setFiltering(false)}
        heading={t('optrans.time')}
        onReset={() => setWished(lastMonths())}
        onApply={() => {
          setRange(wished);
          setFiltering(false);
        }}
      >
        <DatePicker
          dateLabel={t('account.card_payment.from_date')}
          date={wished.from}
          minDate={usual.from}
          maxDate={usual.to}
          onPressConfirm={(from) => setWished({ ...wished, from })}
          style={styles.date}
        />
        <DatePicker
          dateLabel={t('account.card_payment.to_date')}
          date={wished.to}
          maxDate={usual.to}
          onPressConfirm={(to) => setWished({ ...wished, to })}
          style={styles.date}
        />
      </FilterSheet>
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: scaled(16), paddingTop: scaled(8) },
  heading: { flex: 1, fontSize: 16, fontWeight: 'bold' },
  hint: {
    paddingHorizontal: scaled(16),
    paddingBottom: scaled(8),
    fontSize: 12,
    lineHeight: 18,
    color: Colors.quiet,
  },
  filter: { width: 44, height: 44, borderRadius: Corners.round, alignItems: 'center', justifyContent: 'center' },
  filterOn: { backgroundColor: Colors.brand },
  date: { flex: 1, borderBottomWidth: 1, borderBottomColor: Colors.line },
});
