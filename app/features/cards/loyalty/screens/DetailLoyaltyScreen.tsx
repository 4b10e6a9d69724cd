import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KindTabs } from '#/components/pages/KindTabs';
import { Topbar } from '#/components/pages/Topbar';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { CARD_STATUS } from '../../constants/cardDetail';
import { ExchangePoint } from '../components/ExchangePoint';
import { HistoryTab } from '../components/HistoryTab';
import { UnConditional } from '../components/UnConditional';
import type { CardLoyaltyRoutes } from '../routes';
import { usePoint } from '../usePoint';

const ELIGIBLE: readonly (string | null | undefined)[] = [CARD_STATUS.CARD_OK, CARD_STATUS.CUSTOMER_BLOCK];

/** The rewards of one credit card: its points for money, and where they came from. */
export default function DetailLoyaltyScreen({ route }: ScreenProps<CardLoyaltyRoutes['DetailLoyaltyScreen']>) {
  const { creditItem } = route.params ?? {};
  const [tab, setTab] = useState<'exchange-point' | 'history'>(creditItem ? 'exchange-point' : 'history');
  const [isHistoryOpen, setIsHistoryOpen] = useState(!creditItem);
  const isEligible = ELIGIBLE.includes(creditItem?.status);
  const state = usePoint(creditItem ?? {}, isEligible);
  return (
    <View style={styles.page}>
      <Topbar title={t('account.card_payment.detail_card')} subTitle={t('account.card_payment.Loyalty')} />
      <KindTabs
        tabs={[
          ['exchange-point', t('loyalty.exchange_point')],
          ['history', t('account.card_payment.history')],
        ]}
        value={tab}
        onChange={(next) => {
          setTab(next);
          if (next === 'history') setIsHistoryOpen(true);
        }}
      />
      <View style={tab === 'exchange-point' ? styles.fill : styles.away}>
        {creditItem && isEligible ? <ExchangePoint creditItem={creditItem} state={state} /> : <UnConditional />}
      </View>
      {isHistoryOpen && (
        <View style={tab === 'history' ? styles.fill : styles.away}>
          <HistoryTab cardId={creditItem?.cardId} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  fill: { flex: 1 },
  away: { display: 'none' },
});
