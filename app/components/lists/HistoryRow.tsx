/*
 * Draws one transaction as a pressable row, with time and remark at the left and the signed amount
 * at the right. The direction flag decides both the sign and the color.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { group } from '#/core/utils/amounts';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

/**
 * Keeps hours and minutes and drops the seconds: "14:05:09" becomes "14:05". A text without such a
 * time passes unchanged.
 */
const SECONDS = /(\d\d:\d\d):\d\d/;

/**
 * The row does not set this height itself; it has flex: 1 and fills what its parent gives.
 */
export const HISTORY_ROW_HEIGHT = scaled(72);

type Props = {
  time: string;
  remark?: string | null;
  /** Money that came in. */
  isCredit: boolean;
  /**
   * Expected without a sign, because one is put before it: 500 with isCredit false is shown as
   * -500.
   */
  amount: number | string;
  currencyCode?: string | null;
  /**
   * Leaves out the dividing line.
   */
  last?: boolean;
  onPress: () => void;
};

/** One transaction in a history of an account or a card. */
export const HistoryRow = ({ time, remark, isCredit, amount, currencyCode, last, onPress }: Props) => (
  <Touchable onPress={onPress} style={[styles.row, !last && styles.line]}>
    <View style={styles.facts}>
      <Text numberOfLines={1} style={styles.time}>
        {time.replace(SECONDS, '$1')}
      </Text>
      <Text numberOfLines={2} style={styles.remark}>
        {remark}
      </Text>
    </View>
    <Text numberOfLines={1} style={[styles.amount, { color: isCredit ? Colors.amountPlus : Colors.amountMinus }]}>
      {`${isCredit ? '+' : '-'}${group(amount)} ${currencyCode ?? ''}`}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    marginHorizontal: scaled(16),
  },
  line: { borderBottomWidth: 1, borderBottomColor: Colors.line },
  facts: { flex: 1 },
  time: { fontSize: 12, fontWeight: '500', color: Colors.quiet },
  remark: { lineHeight: scaled(19), fontWeight: '600' },
  amount: { fontSize: 14, fontWeight: 'bold' },
});
