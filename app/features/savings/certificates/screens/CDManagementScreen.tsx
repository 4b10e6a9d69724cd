/*
 * Mounts one deal list for the current tab and for tabs visited before, and hides those not chosen
 * with a display style. `tab` says which list is on view and `seen` which ones are mounted; `show`
 * changes both together. Hidden lists keep their React state because they are never taken off the
 * tree.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KindTabs } from '#/components/pages/KindTabs';
import { Page } from '#/components/pages/Page';
import { t } from '#/core/translator';
import { type TransactionKind, TransactionType } from '../codes';
import { CDDealList } from '../components/CDDealList';

const TABS = [
  [TransactionType.sell, 'certificatesOfDeposit.deal.sell'],
  [TransactionType.buyBack, 'certificatesOfDeposit.deal.buy'],
  [TransactionType.buyBackEarly, 'certificatesOfDeposit.deal.buyAheadOfTime'],
] as const;

/**
 * Deals in certificates that wait for the customer. A list stays as it was left while another one is looked at, but
 * early purchases are offered anew each time.
 */
export default function CDManagementScreen() {
  const [tab, setTab] = useState<TransactionKind>(TransactionType.sell);
  const [seen, setSeen] = useState<readonly TransactionKind[]>([TransactionType.sell]);
  const show = (next: TransactionKind) => {
    // The set drops a kind that is already there, so going back to a visited tab doesn't mount it
    // twice. From [sell, buyBackEarly], a press on buyBack gives [sell, buyBack]: the early list
    // is unmounted and starts afresh when next chosen.
    setSeen([...new Set([...seen.filter((kind) => kind !== TransactionType.buyBackEarly), next])]);
    setTab(next);
  };
  return (
    <Page ground title={t('certificatesOfDeposit.title')} subTitle={t('certificatesOfDeposit.deal.title')}>
      <KindTabs tabs={TABS.map(([kind, text]) => [kind, t(text)] as const)} value={tab} onChange={show} />
      {seen.map((kind) => (
        <View key={kind} style={kind === tab ? styles.fill : styles.away}>
          <CDDealList type={kind} />
        </View>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  away: { display: 'none' },
});
