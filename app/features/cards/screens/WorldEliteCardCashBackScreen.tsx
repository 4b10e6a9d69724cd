import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { LazyTabs } from '#/components/pages/LazyTabs';
import { Page } from '#/components/pages/Page';
import { PickField } from '#/components/pickers/PickField';
import { useLookup } from '#/core/load';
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

const WORDS = 'account.card_payment.world_elite_card';

/** The points of a premium card: how many there are, where they came from, and money for them. */
export default function WorldEliteCardCashBackScreen({
  route,
}: ScreenProps<CardsRoutes['WorldEliteCardCashBackScreen']>) {
  const card = useCard(route.params.creditItem);
  const { contractNumber } = card;
  const points = useLookup(contractNumber, (cardId) => accountOperations.getPointCard({ cardId }));
  const [visit, setVisit] = useState(0);
  return (
    <Page ground title={t('account.card_payment.detail_card')} subTitle={t(`${WORDS}.cashback_title`)}>
      <LazyTabs
        onChange={(tab) => {
          // An exchange changes both.
          if (tab === 'ListRollBack') void points.retry();
          if (tab === 'ListHistory') setVisit(visit + 1);
        }}
        tabs={[
          [
            'ListRollBack',
            t(`${WORDS}.cashback_title`),
            <Tab key="points">
              {isSwitchable(card) ? <WorldEliteRefundPointTab from={points} /> : <WorldEliteCardNotEligible />}
            </Tab>,
          ],
          [
            'ListStatement',
            t(`${WORDS}.reward_points_history`),
            <Tab key="earned">
              <WorldElitePointStatementTab contractNumber={contractNumber} />
            </Tab>,
          ],
          [
            'ListHistory',
            t(`${WORDS}.cashback_history`),
            <Tab key="exchanged">
              <WorldEliteCashbackHistoryTab contractNumber={contractNumber} visit={visit} />
            </Tab>,
          ],
        ]}
      />
    </Page>
  );
}

const Tab = ({ children }: { children: ReactNode }) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
    {children}
  </ScrollView>
);

const nameOf = ({ name }: { name: string }) => t(`${WORDS}.month`, { month: name });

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
          title={t(`${WORDS}.statement_period`)}
          titleModal={t(`${WORDS}.select_statement_period`)}
          data={months}
          chosen={nameOf(month)}
          labelOf={nameOf}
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

/** Asks anew at each visit. */
function WorldEliteCashbackHistoryTab({ contractNumber, visit }: ListProps & { visit: number }) {
  const entries = useLookup(visit, () =>
    accountOperations.historyCashbackCard({ ...exchangePeriod(), cardNumber: contractNumber }),
  );
  return <PointList sign="-" from={entries} />;
}

const styles = StyleSheet.create({
  content: { gap: scaled(12), padding: scaled(12), paddingBottom: scaled(32) },
  button: { paddingHorizontal: scaled(16) },
  search: { borderRadius: Corners.card, backgroundColor: Colors.white, overflow: 'hidden' },
});
