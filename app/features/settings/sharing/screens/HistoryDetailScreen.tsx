import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { HISTORY_ROW_HEIGHT, HistoryRow } from '#/components/lists/HistoryRow';
import { PagedRows } from '#/components/lists/PagedRows';
import { EmptyState } from '#/components/messages/EmptyState';
import { KindTabs } from '#/components/pages/KindTabs';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ButtonPair } from '../../components/SecondaryButton';
import { HistoryFilter } from '../components/HistoryFilter';
import type { HistoryDetailScreenParams } from '../routes';
import { type HistoryQuestion, questionOf } from '../search';
import { useSharedHistory } from '../useSharedHistory';

type RowsProps = Pick<HistoryDetailScreenParams, 'accountNo' | 'accountName'> & {
  shareId: string | number;
  asked: HistoryQuestion;
};

function SharedRows({ shareId, asked, ...account }: RowsProps) {
  const pages = useSharedHistory(shareId, asked);
  return (
    <PagedRows
      pages={pages}
      failed={t('share_noti.history_failed')}
      empty={<EmptyState text={t('share_noti.empty_history')} />}
    >
      {(item) => (
        <View style={styles.row}>
          <HistoryRow
            time={Utils.toStringDateTime(Number(item.tranTime))}
            remark={item.remark}
            isCredit={item.dcSign === 'C'}
            amount={item.amount}
            currencyCode={item.currencyCode}
            onPress={() => push('ExchangeDetailScreen', { ...item, ...account })}
          />
        </View>
      )}
    </PagedRows>
  );
}

/** Before anything is looked for. */
const WHOLE = 4;

/** What has moved on an account whose history somebody shares with the customer. */
export default function HistoryDetailScreen({ route }: ScreenProps<HistoryDetailScreenParams>) {
  const { itemShareHistory, accountNo, accountName } = route.params;
  const [asked, setAsked] = useState(() => questionOf(WHOLE));
  const [tab, setTab] = useState<'recent' | 'search'>('recent');
  const [question, setQuestion] = useState(() => questionOf(0));

  /** The search begins with the last week, whatever was looked for before. */
  const open = (next: typeof tab) => {
    setTab(next);
    const { range, from, to } = questionOf(0);
    if (next === 'search') setQuestion((asked) => ({ ...asked, range, from, to }));
  };
  return (
    <Page ground title={t('share_noti.history')}>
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
        <SharedRows
          key={JSON.stringify(asked)}
          shareId={itemShareHistory.id}
          asked={asked}
          accountNo={accountNo}
          accountName={accountName}
        />
      ) : (
        <View style={styles.page}>
          <ScrollView keyboardShouldPersistTaps="handled">
            <HistoryFilter value={question} onChange={setQuestion} />
          </ScrollView>
          <ButtonPair
            lesser={{ text: t('share_noti.reset'), onPress: () => setQuestion(questionOf(0)) }}
            main={{
              text: t('share_noti.filter'),
              onPress: () => {
                setTab('recent');
                setAsked({ ...question });
              },
            }}
          />
        </View>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  account: { padding: scaled(16), gap: scaled(2), backgroundColor: Colors.brandTint },
  bold: { fontWeight: 'bold' },
  quiet: { fontSize: 14, color: Colors.quiet },
  row: { height: HISTORY_ROW_HEIGHT, backgroundColor: Colors.white },
});
