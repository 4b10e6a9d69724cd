/*
 * Shows the product being ordered as one row of a form: its picture, its name, what type of card
 * it is, and the fee for opening it. The wording and the choice of picture come from the product
 * helpers, so this row only arranges them.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { feeText, pictureOf, typeOf } from '../product';
import type { CardForm, CardProduct } from '../records';

/**
 * The form decides both the picture and the type line, the colour only the picture. An openFee of
 * undefined leaves the fee line out, while a fee of 0 still has its line.
 */
type Props = { product: CardProduct; form: CardForm; colour?: string; style?: StyleProp<ViewStyle> };

/** The card that is being ordered, with what it costs. */
export const ProductRow = ({ product, form, colour, style }: Props) => (
  <FormRow bottomline title={t('card_debit.type_card_debit')} style={style}>
    <View style={styles.row}>
      <Image source={pictureOf(product, form, colour)} resizeMode="contain" style={styles.picture} />
      <View style={styles.facts}>
        <Text style={styles.name}>{product.cardName}</Text>
        <Text style={styles.quiet}>{t(typeOf(product, form))}</Text>
        {product.openFee !== undefined && (
          <Text style={styles.quiet}>
            {t('card_debit.open_fee')}: {feeText(product.openFee)}
          </Text>
        )}
      </View>
    </View>
  </FormRow>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(12), paddingTop: scaled(4) },
  picture: { width: scaled(80), height: scaled(52) },
  facts: { flex: 1, gap: scaled(2) },
  name: { fontWeight: 'bold' },
  quiet: { fontSize: 14, color: Colors.quiet },
});
