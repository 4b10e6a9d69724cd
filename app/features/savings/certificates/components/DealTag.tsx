import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { IDCustomerType, IDSellType } from '../codes';

const DATE = [Colors.blue100, Colors.chart1, 'certificatesOfDeposit.deal.changeHoldDate'] as const;
const BUYER = ['#FFE9E7', Colors.error, 'certificatesOfDeposit.deal.changeHold3p'] as const;
const OTHER = [Colors.gray150, Colors.gray400, 'certificatesOfDeposit.deal.otherTransaction'] as const;
const TAGS: Record<string, typeof DATE | typeof BUYER | undefined> = {
  [IDSellType.CHANGE_DATE]: DATE,
  [IDCustomerType.CHANGE_DATE]: DATE,
  [IDSellType.CHANGE_3P]: BUYER,
  [IDCustomerType.CHANGE_3P]: BUYER,
};

/** Which kind of deal this is. */
export function DealTag({ idType = '' }: { idType?: string }) {
  const [backgroundColor, color, text] = TAGS[idType] ?? OTHER;
  return (
    <View style={[styles.tag, { backgroundColor }]}>
      <Text style={[styles.text, { color }]}>{t(text)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { alignSelf: 'flex-start', paddingHorizontal: scaled(10), paddingVertical: scaled(2), borderRadius: scaled(10) },
  text: { fontSize: 12, fontWeight: '600' },
});
