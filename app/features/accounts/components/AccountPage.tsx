import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Image, type ImageSourcePropType, Platform, RefreshControl, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ActionCarousel, type ActionItem } from '#/components/buttons/ActionCarousel';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { amountText } from '#/components/fields/AmountLabel';
import { HistoryAdvancedSearch, newSearch } from '#/components/lists/HistoryAdvancedSearch';
import { HISTORY_ROW_HEIGHT, HistoryRow } from '#/components/lists/HistoryRow';
import { InfoRows } from '#/components/lists/InfoRows';
import { LongList } from '#/components/lists/LongList';
import { Loaded } from '#/components/messages/Loaded';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Page } from '#/components/pages/Page';
import type { ApiAction } from '#/core/api/types';
import { eventBus } from '#/core/eventBus';
import { push } from '#/core/navigation';
import { getState, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { watchAppState } from '#/platform/appState';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { HistoryAnswer } from '../state/balances';
import { useHistory } from '../useHistory';
import { AccountMonthlyChart, CHART_HEIGHT } from './AccountMonthlyChart';

export type AccountAction = ActionItem & { onPress: () => void };

type Props = {
  title: string;
  acctNo: string;
  name?: string;
  /** The account's number as people read it. */
  number: string;
  amount: string;
  currency: string;
  picture?: ImageSourcePropType;
  infos: readonly { label: string; content?: string }[];
  /** Beside details and history. */
  actions?: readonly AccountAction[];
  latest: () => ApiAction<HistoryAnswer>;
  /** Shows money in and out by month, for which the history is loaded at once. */
  charted?: boolean;
  timed?: boolean;
  onRefresh: () => Promise<unknown>;
  /** Below the details. */
  children?: ReactNode;
};

type Tab = 'recent' | 'search';

/** One account: what it holds, what belongs to it, and its history with a search. */
export function AccountPage({ acctNo, currency, charted, timed, latest, ...props }: Props) {
  const [view, setView] = useState<'details' | 'history'>('details');
  const [tab, setTab] = useState<Tab>('recent');
  const [typing, setTyping] = useState(false);
  const [valueSearch, setValueSearch] = useState(newSearch);
  const [refreshing, setRefreshing] = useState(false);
  const history = useHistory(acctNo, latest, !!charted || view === 'history');
  const shown = tab === 'search' ? history.found : history.recent;
  const isOld = useSelector(({ account }) => !!account.errorGetAccount);

  const choose = (next: Tab) => {
    setTab(next);
    setTyping(next === 'search');
    history.search();
    if (next === 'recent') void history.recent.retry();
  };
  const search = () => {
    history.search(valueSearch);
    setTyping(false);
  };
  const update = () => Promise.all([props.onRefresh(), shown.retry()]);
  const refresh = async () => {
    setRefreshing(true);
    await update();
    setRefreshing(false);
  };
  const isFocused = useIsFocused();
  /** News of money that has come or gone may be what brings the customer back to the app. */
  const lookAgain = useEffectEvent(() => {
    if (isFocused && !getState().application.isTimeout) void update();
  });
  useEffect(() => watchAppState({ onActive: () => lookAgain() }), []);

  const searching = view === 'history' && typing;
  const listed = view === 'history' && !typing ? (shown.data ?? []) : [];
  const actions: AccountAction[] = [
    {
      title: t('account.card_payment.detail'),
      icon: 'account_chitiet',
      active: view === 'details',
      onPress: () => setView('details'),
    },
    {
      title: t('account.card_payment.history'),
      icon: 'account_lichsu',
      active: view === 'history',
      onPress: () => setView('history'),
    },
    ...(props.actions ?? []),
  ];
  return (
    <Page ground title={props.title}>
      <LongList
        data={listed}
        rowHeight={HISTORY_ROW_HEIGHT}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} tintColor={Colors.brand} />}
        header={
          <>
            <View style={styles.card} onTouchStart={() => eventBus.emit('dismiss-tooltip')}>
              <Heading {...props} acctNo={acctNo} currency={currency} />
              {isOld && <RetryNotice text={t('account.not_loaded')} onRetry={refresh} />}
            </View>
            {charted && !searching && (
              <View style={styles.chart}>
                {history.recent.loading && !history.recent.data ? (
                  <View style={styles.waiting}>
                    <LoadingMark />
                  </View>
                ) : (
                  <AccountMonthlyChart history={history.recent.data} currency={currency} />
                )}
              </View>
            )}
            <View style={styles.actions}>
              <ActionCarousel data={actions} onAction={({ onPress }) => onPress()} />
            </View>
          </>
        }
        bar={
          view === 'history' ? (
            <View style={styles.bar}>
              <Tabs chosen={tab} onChoose={choose} />
              {!typing && (
                <Loaded
                  from={shown}
                  failed={t('account.history_not_loaded')}
                  empty={<Text style={styles.quiet}>{t('product.empty_history')}</Text>}
                />
              )}
            </View>
          ) : undefined
        }
        footer={
          <>
            {view === 'details' && (
              <>
                <InfoRows infos={props.infos} />
                {props.children}
              </>
            )}
            {searching && <HistoryAdvancedSearch {...{ valueSearch, setValueSearch, currency }} />}
          </>
        }
      >
        {(row, index) => (
          <View style={styles.row}>
            <HistoryRow
              time={[row.transferDate, timed && row.transferTime].filter(Boolean).join(' ')}
              remark={row.remark}
              isCredit={row.dcSign === 'C'}
              amount={row.amount}
              currencyCode={row.currencyCode}
              last={index === listed.length - 1}
              onPress={() => push('ExchangeDetailScreen', row)}
            />
          </View>
        )}
      </LongList>
      {searching && <ConfirmButton text={t('account.card_payment.search').toUpperCase()} onPress={search} />}
    </Page>
  );
}

type HeadingProps = Pick<Props, 'acctNo' | 'name' | 'number' | 'amount' | 'currency' | 'picture'>;

function Heading({ acctNo, name, number, amount, currency, picture }: HeadingProps) {
  const copy = () => {
    Utils.copy(acctNo);
    Utils.toast('Copied!');
  };
  return (
    <View style={styles.heading}>
      <View style={styles.facts}>
        <Text onLongPress={copy} style={styles.name}>
          {name}
        </Text>
        <View style={styles.numberLine}>
          <Text onLongPress={copy} style={styles.number}>
            {number}
          </Text>
          <Touchable onPress={copy} accessibilityLabel={t('spoken.copy')} hitSlop={14} style={styles.copy}>
            <Icon name="copy" size={18} color={Colors.brand} />
          </Touchable>
        </View>
        <Text numberOfLines={1} adjustsFontSizeToFit={Platform.OS !== 'web'} style={styles.amount}>
          {amountText(amount, currency)}
        </Text>
      </View>
      {!!picture && <Image source={picture} style={styles.picture} resizeMode="contain" />}
    </View>
  );
}

const TABS = [
  ['recent', 'account.card_payment.recent_exchange'],
  ['search', 'account.card_payment.addvance_search'],
] as const;

const Tabs = ({ chosen, onChoose }: { chosen: Tab; onChoose: (tab: Tab) => void }) => (
  <View style={styles.tabs} accessibilityRole="tablist">
    {TABS.map(([tab, label]) => (
      <Touchable
        key={tab}
        wait={0}
        accessibilityRole="tab"
        accessibilityState={{ selected: tab === chosen }}
        onPress={() => onChoose(tab)}
        style={[styles.tab, tab === chosen && styles.tabChosen]}
      >
        <Text style={tab === chosen ? styles.tabNameChosen : styles.tabName}>{t(label)}</Text>
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: scaled(20), paddingTop: scaled(8), backgroundColor: Colors.white },
  heading: { flexDirection: 'row', alignItems: 'center', paddingBottom: scaled(12) },
  facts: { flex: 1 },
  name: { fontSize: 16, fontWeight: 'bold' },
  numberLine: { flexDirection: 'row', alignItems: 'center', gap: scaled(10) },
  number: { fontSize: 14, color: Colors.quiet },
  copy: { minHeight: 32, justifyContent: 'center' },
  amount: { fontSize: 28, fontWeight: 'bold', color: Colors.brand },
  picture: { width: scaled(84), height: scaled(72) },
  chart: { paddingHorizontal: scaled(12), paddingBottom: scaled(8), backgroundColor: Colors.white },
  waiting: { height: CHART_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  actions: { backgroundColor: Colors.white },
  bar: { backgroundColor: Colors.white },
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: Colors.line,
  },
  tabChosen: { borderBottomColor: Colors.brand },
  tabName: { fontSize: 14, color: Colors.faint },
  tabNameChosen: { fontSize: 14, fontWeight: 'bold' },
  row: { flex: 1, backgroundColor: Colors.white },
  quiet: { paddingVertical: scaled(20), textAlign: 'center', color: Colors.faint },
});
