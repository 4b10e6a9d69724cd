import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { amountText } from '#/components/fields/AmountLabel';
import { InfoRows } from '#/components/lists/InfoRows';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import type { PremiumNumberRecord } from '../records';
import { Section } from './Section';

/** A number and what it costs, as the bank says. */
export const NumberFacts = ({ accInfo: { accountNo, fee } }: { accInfo: PremiumNumberRecord }) => (
  <Section title={t('quilla.accountInfo')}>
    <InfoRows
      infos={[
        { label: t('quilla.quillaAccount'), content: accountNo },
        { label: t('quilla.fee'), content: amountText(fee.standardAmount) },
        { label: t('quilla.feeVAT'), content: '10%' },
        {
          label: t('quilla.totalFee'),
          content: <Text style={styles.total}>{amountText(fee.standardTotalAmount)}</Text>,
        },
      ]}
    />
  </Section>
);

const styles = StyleSheet.create({ total: { fontSize: 20, fontWeight: 'bold', color: Colors.brand } });
