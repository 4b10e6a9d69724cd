import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { TextInput } from '#/components/fields/TextInput';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { MAX_QUANTITY, priceOf } from '../basket';
import type { BasketItem } from '../records';

type Props = {
  item: BasketItem;
  onQuantity: (quantity?: number) => void;
  /** Without it the product stays: an empty basket cannot be paid. */
  onRemove?: () => void;
};

/** One product of the basket, and how many of it. */
export function BasketItemRow({ item, onQuantity, onRemove }: Props) {
  const { infoView, quantity } = item;
  const { productName = '', billOrProductId } = infoView;
  const price = priceOf(item);
  const step = (by: number) => () => onQuantity(Math.min(Math.max((quantity ?? 0) + by, 1), MAX_QUANTITY));
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Text style={styles.name}>{productName}</Text>
        {onRemove && (
          <Touchable
            onPress={onRemove}
            accessibilityLabel={`${t('spoken.delete')}: ${productName}`}
            style={styles.button}
          >
            <Icon name="delete" size={20} color={Colors.gray300} />
          </Touchable>
        )}
      </View>
      <View style={styles.line}>
        <View style={styles.facts}>
          {!!billOrProductId && <Text style={styles.code}>{`${t('qrcode.product_code')}: ${billOrProductId}`}</Text>}
          {price > 0 && <AmountLabel value={price} currency="VND" style={styles.price} />}
        </View>
        <Touchable wait={0} onPress={step(-1)} accessibilityLabel={t('qrcode.fewer')} style={styles.button}>
          <Icon name="minus-circle" size={26} color={Colors.brand} />
        </Touchable>
        <TextInput
          accessibilityLabel={`${t('qrcode.quantity')}: ${productName}`}
          keyboardType="number-pad"
          maxLength={2}
          placeholder="0"
          value={quantity === undefined ? '' : String(quantity)}
          onChangeText={(text) => {
            const digits = text.replace(/\D/g, '');
            onQuantity(digits ? Number(digits) : undefined);
          }}
          style={styles.quantity}
        />
        <Touchable wait={0} onPress={step(1)} accessibilityLabel={t('qrcode.more')} style={styles.button}>
          <Icon name="plus-circle" size={26} color={Colors.brand} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingVertical: scaled(12),
    paddingHorizontal: scaled(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, fontWeight: 'bold' },
  facts: { flex: 1, gap: scaled(2) },
  code: { fontSize: 14, color: Colors.quiet },
  price: { fontWeight: '600' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  quantity: { width: 44, height: 44, textAlign: 'center', fontSize: 16, fontWeight: 'bold' },
});
