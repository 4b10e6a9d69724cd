import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { KindTabs } from '#/components/pages/KindTabs';
import { Page } from '#/components/pages/Page';
import { PickField } from '#/components/pickers/PickField';
import { useLoad, useLookup } from '#/core/load';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountOperations } from '#/features/accounts/state/account';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { isSwitchable, useCard } from '../card';
import { PointList } from '../components/PointList';
import { WorldEliteCardNotEligible } from '../components/WorldEliteCardNotEligible';
import { WorldEliteRefundPointTab } from '../components/WorldEliteRefundPointTab';
import { exchangePeriod, statementMonths } from '../points';
import type { CardsRoutes } from '../routes';

type Tab = 'ListRollBack' | 'ListStatement' | 'ListHistory';

/** The points of a premium card: how many there are, where they came from, and money for them. */
export default function WorldEliteCardCashBackScreen({
  route,
}: ScreenProps<CardsRoutes['WorldEliteCardCashBackScreen']>) {
  const card = useCard(route.params.creditItem);
  const { contractNumber } = card;
  const [tab, setTab] = useState<Tab>('ListRollBack');
  const points = useLookup(tab === 'ListRollBack' ? contractNumber : undefined, (cardId) =>
    accountOperations.getPointCard({ cardId }),
  );
  return (
    <Page ground title={card.title} subTitle={t('account.card_payment.world_elite_card.cashback_title')}>
      <KindTabs
        tabs={[
          ['ListRollBack', t('account.card_payment.rollback_payment')],
          ['ListStatement', t('account.card_payment.world_elite_card.reward_points_history')],
          ['ListHistory', t('account.card_payment.world_elite_card.cashback_history')],
        ]}
        value={tab}
        onChange={setTab}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {tab === 'ListRollBack' &&
          (isSwitchable(card) ? <WorldEliteRefundPointTab from={points} /> : <WorldEliteCardNotEligible />)}
        {tab === 'ListStatement' && <WorldElitePointStatementTab contractNumber={contractNumber} />}
        {tab === 'ListHistory' && <WorldEliteCashbackHistoryTab contractNumber={contractNumber} />}
      </ScrollView>
    </Page>
  );
}

type ListProps = { contractNumber: string };

function WorldElitePointStatementTab({ contractNumber }: ListProps) {
  const [months] = useState(() => statementMonths());
  const [month, setMonth] = useState(months[0]!);
  const [sought, setSought] = useState(month);
  const entries = useLookup(sought, ({ toDate, fromDate }) =>
    accountOperations.historyPointCard({ toDate, fromDate, cardNumber: contractNumber }),
  );
  const search = () => (month === sought ? entries.retry() : setSought(month));
  return (
    <>
      <View style={styles.search}>
        <PickField
          title={t('account.card_payment.world_elite_card.statement_period')}
          titleModal={t('account.card_payment.world_elite_card.select_statement_period')}
          data={months}
          chosen={month.name}
          labelOf={({ name }) => name}
          isChosen={({ name }) => name === month.name}
          onPick={setMonth}
        />
        <ConfirmButton
          text={t('ttr.search')}
          loading={entries.loading}
          width="100%"
          onPress={search}
          style={styles.button}
        />
      </View>
      <PointList sign="+" from={entries} />
    </>
  );
}

function WorldEliteCashbackHistoryTab({ contractNumber }: ListProps) {
  const entries = useLoad(() =>
    accountOperations.historyCashbackCard({ ...exchangePeriod(), cardNumber: contractNumber }),
  );
  return <PointList sign="-" from={entries} />;
}

const styles = StyleSheet.create({
  content: { gap: scaled(12), padding: scaled(12), paddingBottom: scaled(32) },
  button: { paddingHorizontal: scaled(16) },
  search: { borderRadius: Corners.card, backgroundColor: Colors.white, overflow: 'hidden' },
});
