import { useState } from 'react';
import { FlatList, KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { HISTORY_ROW_HEIGHT, HistoryRow } from '#/components/lists/HistoryRow';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { KindTabs } from '#/components/pages/KindTabs';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ButtonPair } from '../../components/SecondaryButton';
import { HistoryFilter } from '../components/HistoryFilter';
import type { SharingRoutes } from '../routes';
import { questionOf } from '../search';
import type { SharedTransferRecord } from '../state';
import { useSharedHistory } from '../useSharedHistory';

/** What has moved on an account whose history somebody shares with the customer. */
export default function HistoryDetailScreen({ route }: ScreenProps<SharingRoutes['HistoryDetailScreen']>) {
  const { itemShareHistory, accountNo, accountName } = route.params;
  const history = useSharedHistory(itemShareHistory.id);
  const [tab, setTab] = useState<'recent' | 'search'>('recent');
  const [question, setQuestion] = useState(() => questionOf(0));

  /** The search begins with the last week, whatever was looked for before. */
  const open = (next: typeof tab) => {
    setTab(next);
    const { range, from, to } = questionOf(0);
    if (next === 'search') setQuestion((asked) => ({ ...asked, range, from, to }));
  };
  const row = ({ item }: { item: SharedTransferRecord }) => (
    <View style={styles.row}>
      <HistoryRow
        time={Utils.toStringDateTime(Number(item.tranTime))}
        remark={item.remark}
        isCredit={item.dcSign === 'C'}
        amount={item.amount}
        currencyCode={item.currencyCode}
        onPress={() => push('ExchangeDetailScreen', { ...item, accountNo, accountName })}
      />
    </View>
  );
  const below = history.isFailed ? (
    <RetryNotice text={t('share_noti.history_failed')} onRetry={history.again} />
  ) : history.busy ? (
    <LoadingMark style={styles.loading} />
  ) : undefined;
  const empty =
    history.busy || history.isFailed ? undefined : (
      <View style={styles.empty}>
        <Icon name="noti-empty" size={scaled(72)} color={Colors.gray4} />
        <Text style={styles.quiet}>{t('share_noti.empty_history')}</Text>
      </View>
    );
  return (
    <View style={styles.page}>
      <Topbar title={t('share_noti.history')} />
      <View style={styles.account}>
        <Text style={styles.quiet}>{t('share_noti.shared_info')}</Text>
        <Text style={styles.bold}>{accountName}</Text>
        <Text>{accountText(accountNo)}</Text>
      </View>
      <KindTabs
        tabs={[
          ['recent', t('share_noti.recent_exchange')],
          ['search', t('share_noti.addvance_search')],
        ]}
        value={tab}
        onChange={open}
      />
      {tab === 'recent' ? (
        <FlatList
          data={history.rows}
          keyExtractor={({ coreSn }, index) => `${coreSn} ${index}`}
          renderItem={row}
          ListEmptyComponent={empty}
          ListFooterComponent={below}
          onEndReached={history.more}
          onEndReachedThreshold={0.3}
          contentContainerStyle={styles.list}
        />
      ) : (
        <KeyboardAvoidingView behavior="padding" style={styles.page}>
          <ScrollView keyboardShouldPersistTaps="handled">
            <HistoryFilter value={question} onChange={setQuestion} />
          </ScrollView>
          <ButtonPair
            lesser={{ text: t('share_noti.reset'), onPress: () => setQuestion(questionOf(0)) }}
            main={{
              text: t('share_noti.filter'),
              onPress: () => {
                setTab('recent');
                history.search(question);
              },
            }}
          />
        </KeyboardAvoidingView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  account: { padding: scaled(16), gap: scaled(2), backgroundColor: Colors.lightOrange },
  bold: { fontWeight: 'bold' },
  quiet: { fontSize: 14, color: Colors.gray400 },
  list: { flexGrow: 1, paddingBottom: scaled(16) },
  row: { height: HISTORY_ROW_HEIGHT },
  loading: { alignSelf: 'center', margin: scaled(24) },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaled(16) },
});
