import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { FileRow } from '../records';

export type Fact = { label: string; value?: string; right?: string; color?: string };

type Props = {
  file: FileRow;
  /** What the bank has said, and until when something can be done. */
  facts: readonly Fact[];
  /** Without it the file is over and done with. */
  onPress?: () => void;
};

/** One remittance file in a list. */
export function FileCard({ file, facts, onPress }: Props) {
  const { amount, currency, beneficiaryFullName, beneficiaryName, beneficiaryAccountNumber } = file;
  const faded = !onPress && { color: Colors.gray300 };
  return (
    <Touchable onPress={onPress} disabled={!onPress} style={styles.card}>
      {facts.map(({ label, value, right, color }) => (
        <View key={label}>
          <View style={styles.line}>
            <Text style={styles.label}>{label}</Text>
            {!!right && <Text style={[styles.right, { color }]}>{right}</Text>}
          </View>
          <Text style={faded}>{value || '-'}</Text>
        </View>
      ))}
      <View>
        <Text style={styles.label}>{t('ttr.transfer_purpose')}</Text>
        <Text style={[styles.strong, faded]}>{Utils.getTTRPurpose('', '', file.purposeCode)}</Text>
      </View>
      <View>
        <Text style={styles.label}>{t('transfer.benefit_account')}</Text>
        <Text style={[styles.strong, faded]}>{beneficiaryFullName || beneficiaryName}</Text>
        <Text style={faded}>{beneficiaryAccountNumber}</Text>
      </View>
      <View style={styles.line}>
        <View>
          <Text style={styles.label}>{t(amount ? 'transfer.amount' : 'ttr.currency')}</Text>
          {amount ? (
            <AmountLabel value={amount} currency={currency} style={[styles.amount, faded]} />
          ) : (
            <Text style={[styles.amount, faded]}>{currency}</Text>
          )}
        </View>
        {!!onPress && <Icon name="icon-detail" size={22} color={Colors.primary3} />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: scaled(10),
    marginHorizontal: scaled(16),
    marginBottom: scaled(8),
    padding: scaled(16),
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  line: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: scaled(12) },
  label: { fontSize: 13, lineHeight: scaled(18), color: Colors.gray400 },
  right: { flexShrink: 1, fontSize: 13, fontWeight: '600', textAlign: 'right' },
  strong: { fontWeight: '600' },
  amount: { fontSize: 18, fontWeight: 'bold' },
});
