import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { type StatusKind, StatusTag } from '#/components/lists/StatusTag';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners, Type } from '#/themes/sizes';
import type { FileRow } from '../records';

export type Fact = { label: string; value?: string; note?: string | false };

type Props = {
  file: Omit<FileRow, 'requestCode' | 'status'>;
  status: { kind: StatusKind; text: string };
  /** What the bank has said, and until when something can be done. */
  facts: readonly Fact[];
  /** Without it the file is over and done with. */
  onPress?: () => void;
};

/** One remittance file or order in a list. */
export function FileCard({ file, status, facts, onPress }: Props) {
  const { amount, currency, beneficiaryFullName, beneficiaryName, beneficiaryAccountNumber } = file;
  const faded = !onPress && { color: Colors.faint };
  return (
    <Touchable onPress={onPress} disabled={!onPress} style={styles.card}>
      <View style={styles.line}>
        <Text style={[styles.quiet, faded]}>{t(amount ? 'transfer.amount' : 'ttr.currency')}</Text>
        <StatusTag {...status} />
      </View>
      {amount ? (
        <AmountLabel value={amount} currency={currency} style={[styles.amount, faded]} />
      ) : (
        <Text style={[styles.amount, faded]}>{currency}</Text>
      )}
      <View>
        <Text style={[styles.quiet, faded]}>{t('transfer.benefit_account')}</Text>
        <Text style={[styles.strong, faded]}>{beneficiaryFullName || beneficiaryName}</Text>
        <Text style={[styles.quiet, faded]}>{beneficiaryAccountNumber}</Text>
      </View>
      <View style={styles.line}>
        <View style={styles.facts}>
          <Text style={[styles.quiet, faded]}>{Utils.getTTRPurpose('', '', file.purposeCode)}</Text>
          {facts.map(({ label, value, note }) => (
            <Text key={label} style={[styles.quiet, faded]}>
              {[`${label}: ${value || t('ttr.not_known')}`, note].filter(Boolean).join(', ')}
            </Text>
          ))}
        </View>
        {!!onPress && <Icon name="icon-detail" size={22} color={Colors.brand} />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: scaled(8),
    marginHorizontal: scaled(16),
    marginBottom: scaled(8),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaled(12) },
  facts: { flexShrink: 1 },
  strong: { fontSize: Type.strong, fontWeight: '600' },
  quiet: { lineHeight: scaled(20), color: Colors.quiet },
  amount: { fontSize: Type.heading, fontWeight: 'bold' },
});
