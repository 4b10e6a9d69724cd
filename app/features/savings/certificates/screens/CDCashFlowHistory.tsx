/*
 * Draws one payment of a certificate as a date and an amount, both read from the deal that arrives
 * in the route parameters. Nothing is fetched and no state is kept, so the figures are as old as
 * the deal the calling screen handed over.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Page } from '#/components/pages/Page';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { CertificatesRoutes } from '../routes';
import { day, money } from '../words';

/** What a tradable certificate has paid to whoever holds it. */
export default function CDCashFlowHistory({ route }: ScreenProps<CertificatesRoutes['CDCashFlowHistory']>) {
  // With no cashFollow the empty object leaves both names undefined, so the entry is still drawn
  // and day and money receive undefined. CDDealScreen offers its link here only when cashFollow is
  // present.
  const { realSettleDate, amountValue1BondAfterTax } = route.params.data.cashFollow ?? {};
  return (
    <Page ground title={t('certificatesOfDeposit.title')} subTitle={t('certificatesOfDeposit.cashFlowHistory.title')}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.note}>
          <Icon name="icon-interne" size={20} color={Colors.chart1} />
          <Text style={styles.fill}>{t('certificatesOfDeposit.cashFlowHistory.description')}</Text>
        </View>
        <View style={styles.entry}>
          <View style={styles.fill}>
            <Text style={styles.strong}>{t('certificatesOfDeposit.cashFlowHistory.detail')}</Text>
            <Text style={styles.date}>{day(realSettleDate)}</Text>
          </View>
          <Text style={styles.amount}>{money(amountValue1BondAfterTax)}</Text>
        </View>
      </ScrollView>
    </Page>
  );
}

/**
 * The fill style serves both rows: it takes the width left beside the icon or the amount, so long
 * text wraps instead of pushing its neighbour out.
 */
const styles = StyleSheet.create({
  content: { gap: scaled(12), padding: scaled(16) },
  fill: { flex: 1 },
  note: {
    flexDirection: 'row',
    gap: scaled(12),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.infoTint,
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  strong: { fontWeight: '600' },
  date: { marginTop: scaled(4), fontSize: 14, color: Colors.quiet },
  amount: { fontWeight: 'bold', color: Colors.primary3 },
});
