import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { lookOf, useCode } from '../codes';
import type { CashCodeRecord } from '../state';
import { CodeText } from './CodeText';
import { Eye } from './Eye';

type Props = {
  item: CashCodeRecord;
  /** Offers the eye. */
  onPressShowEyes?: (code: CashCodeRecord) => void;
};

/** One cash code in a list. */
export function CashCodeItem({ item, onPressShowEyes }: Props) {
  const code = useCode(item);
  const { text, color, dateText, date } = lookOf(code);
  return (
    <View style={styles.card}>
      <Touchable onPress={() => push('DetailCashByCode', { item: code })} style={styles.facts}>
        <View style={styles.line}>
          <AmountLabel value={code.amount} currency="VND" style={styles.amount} />
          <Text style={[styles.status, { color }]}>{t(text)}</Text>
        </View>
        <Text style={styles.code}>
          {`${t('cash_by_code.cash_code')}: `}
          <CodeText code={code} />
        </Text>
        <Text style={styles.date}>{`${t(dateText)} ${date}`}</Text>
      </Touchable>
      {onPressShowEyes && <Eye shown={code.isShowEyes} onPress={() => onPressShowEyes(code)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: scaled(16),
    marginTop: scaled(12),
    padding: scaled(12),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  facts: { flex: 1, gap: scaled(4) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaled(8) },
  amount: { fontSize: 16, fontWeight: 'bold' },
  status: { flexShrink: 1, fontSize: 14, fontWeight: '600', textAlign: 'right' },
  code: { fontSize: 16 },
  date: { fontSize: 14, color: Colors.quiet },
});
