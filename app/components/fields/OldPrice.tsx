import { Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { amountText } from './AmountLabel';

type Props = { value: number | string; currency?: string; style?: StyleProp<TextStyle> };

/** A browser takes a name only for what is more than a text. */
const role = Platform.OS === 'web' ? 'img' : undefined;

/** What something cost before the discount. Nobody hears the line through a number, so it is named. */
export function OldPrice({ value, currency, style }: Props) {
  const price = amountText(value, currency);
  return (
    <Text role={role} accessibilityLabel={t('spoken.old_price', { price })} style={[styles.price, style]}>
      {price}
    </Text>
  );
}

const styles = StyleSheet.create({
  price: { fontSize: 14, fontWeight: 'normal', color: Colors.faint, textDecorationLine: 'line-through' },
});
