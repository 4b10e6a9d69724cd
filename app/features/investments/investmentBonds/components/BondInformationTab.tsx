import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { amountText } from '#/components/fields/AmountLabel';
import { InfoRows } from '#/components/lists/InfoRows';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { rateText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { periodText } from '../../period';
import type { InvestmentBondDetail } from '../state';
import { InvestmentStatusBadge } from './pieces';

/** What was bought, until when, and what it is expected to bring. */
export function BondInformationTab({ item }: { item?: InvestmentBondDetail }) {
  if (!item) return null;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.head}>
        <Text style={styles.label}>{t('investmentBond.investmentValue')}</Text>
        <Text style={styles.value}>{amountText(item.costValue)}</Text>
        <View style={styles.status}>
          <Text style={styles.label}>{t('investmentBond.status')}</Text>
          <InvestmentStatusBadge dealStatus={item.status} />
        </View>
      </View>
      <InfoRows
        infos={[
          { label: t('investmentBond.bondNumber'), content: String(item.totalQTTY ?? 0) },
          { label: t('investmentBond.expectedHolding'), content: periodText(item.totalMonth, item.ptype) },
          { label: t('investmentBond.purchaseDate'), content: Utils.toStringServerDate(item.buyDate) },
          { label: t('investmentBond.dueDate'), content: Utils.toStringServerDate(item.proExpDate) },
          { label: t('investmentBond.expectedYield'), content: rateText(item.interestRate) },
          { label: t('investmentBond.profitExpect'), content: amountText(item.totalInterest) },
          { label: t('investmentBond.expectTotalAmount'), content: amountText(item.totalAmount) },
          { label: t('investmentBond.expectAmountRecieve'), content: amountText(item.realProAmount) },
        ]}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: scaled(32) },
  head: { padding: scaled(16), paddingBottom: 0, gap: scaled(4), backgroundColor: Colors.white },
  label: { color: Colors.quiet },
  value: { fontSize: 20, lineHeight: 28, fontWeight: 'bold' },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: scaled(8),
    paddingBottom: scaled(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
});
