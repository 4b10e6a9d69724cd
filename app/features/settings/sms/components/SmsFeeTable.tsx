import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { signedAmount } from '#/components/fields/AmountLabel';
import { t } from '#/core/translator';
import { common } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { SmsFeeRecord } from '../state';

const Line = ({ cells, head }: { cells: readonly string[]; head?: boolean }) => (
  <View accessible style={[styles.line, head && styles.head]}>
    {cells.map((cell, index) => (
      <Text key={index} style={[styles.cell, head && styles.bold, index % 2 > 0 && styles.amount]}>
        {cell}
      </Text>
    ))}
  </View>
);

export const SmsFeeTable = ({ data }: { data: readonly SmsFeeRecord[] }) => (
  <ScrollView contentContainerStyle={styles.page}>
    <Text style={styles.bold}>{t('sms_service.sms_fee_note')}</Text>
    <Text>{t('sms_service.sms_fee_table_content')}</Text>
    <View style={styles.table}>
      <Line
        head
        cells={[
          t('sms_service.sms_package_name'),
          `${t('sms_service.sms_min_amount_receive')} (VND)`,
          t('sms_service.sms_fee_modal_transType'),
          t('sms_service.sms_fee_modal_fee_vat'),
        ]}
      />
      {data.map(({ pkgName, minAmount, transTypeName, totalFee }) => (
        <Line
          key={pkgName}
          cells={[pkgName, common.numberWithCommas(minAmount), transTypeName, signedAmount(totalFee)]}
        />
      ))}
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { padding: scaled(16), gap: scaled(8) },
  bold: { fontWeight: 'bold' },
  table: { borderWidth: 1, borderColor: Colors.line, borderRadius: Corners.card, overflow: 'hidden' },
  line: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: Colors.line },
  head: { borderTopWidth: 0, backgroundColor: Colors.ground },
  cell: { flex: 1, padding: scaled(8), fontSize: 14 },
  amount: { textAlign: 'right' },
});
