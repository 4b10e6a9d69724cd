import { useEffect, useState } from 'react';
import { Image, KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { KindTabs } from '#/components/pages/KindTabs';
import { Topbar } from '#/components/pages/Topbar';
import { PickField } from '#/components/pickers/PickField';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { callHotline } from '#/core/hotline';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountOperations } from '#/features/accounts/state/account';
import type { Loyalties } from '#/features/accounts/state/records';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { isSwitchable, useCard } from '../card';
import { type PointEntry, PointList } from '../components/PointList';
import { type CardPoints, RefundPoints } from '../components/RefundPoints';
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
  const [points, setPoints] = useState<CardPoints>();
  const [ask, loading] = useAsk();

  const load = async () => {
    const answer = await ask(accountOperations.getPointCard({ cardId: contractNumber }), { repeatable: true });
    if (answer.ok) setPoints(answer.data?.resPointNumWay4 ?? {});
  };
  useEffect(() => {
    if (tab === 'ListRollBack') void load();
  }, [tab]);
  return (
    <View style={styles.page}>
      <Topbar title={card.title} subTitle={t('account.card_payment.world_elite_card.cashback_title')} />
      <KindTabs
        tabs={[
          ['ListRollBack', t('account.card_payment.rollback_payment')],
          ['ListStatement', t('account.card_payment.world_elite_card.reward_points_history')],
          ['ListHistory', t('account.card_payment.world_elite_card.cashback_history')],
        ]}
        value={tab}
        onChange={setTab}
      />
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {tab === 'ListRollBack' &&
            (isSwitchable(card) ? <RefundPoints points={points} loading={loading} reload={load} /> : <NotEligible />)}
          {tab === 'ListStatement' && <Statement contractNumber={contractNumber} />}
          {tab === 'ListHistory' && <Exchanges contractNumber={contractNumber} />}
        </ScrollView>
      </KeyboardAvoidingView>
    </View>
  );
}

/** The entries of the last period that was asked for. */
function useEntries() {
  const [entries, setEntries] = useState<readonly PointEntry[]>();
  const [ask, loading] = useAsk();
  const load = async (action: ApiAction<Loyalties>) => {
    const answer = await ask(action, { repeatable: true });
    setEntries(answer.ok ? ((answer.data?.loyalties ?? []) as PointEntry[]) : undefined);
  };
  return { entries, loading, load };
}

type ListProps = { contractNumber: string };

function Statement({ contractNumber }: ListProps) {
  const [months] = useState(() => statementMonths());
  const [month, setMonth] = useState(months[0]!);
  const { entries, loading, load } = useEntries();
  const search = () => {
    const { fromDate, toDate } = month;
    void load(accountOperations.historyPointCard({ toDate, fromDate, cardNumber: contractNumber }));
  };
  useEffect(search, []);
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
        <ConfirmButton text={t('ttr.search')} loading={loading} width="100%" onPress={search} style={styles.button} />
      </View>
      <PointList sign="+" entries={entries} loading={loading} reload={search} />
    </>
  );
}

function Exchanges({ contractNumber }: ListProps) {
  const { entries, loading, load } = useEntries();
  const reload = () =>
    void load(accountOperations.historyCashbackCard({ ...exchangePeriod(), cardNumber: contractNumber }));
  useEffect(reload, []);
  return <PointList sign="-" entries={entries} loading={loading} reload={reload} />;
}

const NotEligible = () => (
  <View style={styles.notEligible}>
    <Image source={Images.cardFail} resizeMode="contain" style={styles.picture} />
    <Text style={styles.text}>{t('account.card_payment.world_elite_card.text_des_card_fail')}</Text>
    <ConfirmButton text={t('account.card_payment.world_elite_card.call_qzb_center')} onPress={() => callHotline()} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.mainBg },
  fill: { flex: 1 },
  content: { gap: scaled(12), padding: scaled(12), paddingBottom: scaled(32) },
  button: { paddingHorizontal: scaled(16) },
  search: { borderRadius: scaled(12), backgroundColor: Colors.white, overflow: 'hidden' },
  notEligible: { alignItems: 'center', gap: scaled(16), paddingTop: scaled(32) },
  picture: { width: scaled(180), height: scaled(130) },
  text: { lineHeight: scaled(21), textAlign: 'center' },
});
