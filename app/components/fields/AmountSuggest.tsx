import type { ReactNode } from 'react';
import { Keyboard, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Touchable } from '#/components/basics/Touchable';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { AmountInputText } from './AmountInputText';
import { AmountLabel } from './AmountLabel';
import { digitsOf } from './amount';

type Props = {
  amount?: string;
  min?: number;
  max?: number;
  /** Gets the field's text, or the digits of a picked suggestion. */
  onChange?: (amount: string) => void;
  defaultValue?: string;
  placeholder?: string;
  placeholderTextColor?: string;
  maxLength?: number;
  style?: StyleProp<TextStyle>;
  /** Belongs to the amount, and stands above the offers: the amount in words. */
  children?: ReactNode;
};

/** An amount field that offers round amounts after the first digits. */
export function AmountSuggest({ amount, min = 5000, max, onChange, defaultValue, style, children, ...props }: Props) {
  const { placeholder, placeholderTextColor = Colors.gray7, maxLength = 13 } = props;
  const offers = Utils.amountSuggestion(digitsOf(amount), min, max);
  const pick = (offer: string) => {
    onChange?.(offer);
    Keyboard.dismiss();
  };
  return (
    <View style={styles.field}>
      <AmountInputText
        accessibilityLabel={placeholder}
        value={amount}
        defaultValue={defaultValue}
        rightText="VND"
        onChangeText={onChange}
        maxLength={maxLength}
        placeholder={placeholder}
        placeholderTextColor={placeholderTextColor}
        returnKeyType="done"
        style={[{ color: Colors.textBlack }, style]}
      />
      {children}
      {!defaultValue && !!offers.length && (
        <View style={styles.offers}>
          {offers.map((offer, index) => (
            <Touchable
              key={offer}
              wait={0}
              onPress={() => pick(offer)}
              style={[styles.offer, index > 0 && styles.line]}
            >
              <AmountLabel value={offer} currency="VND" />
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: scaled(4) },
  offers: { marginVertical: scaled(10), borderWidth: 1, borderColor: Colors.line, borderRadius: Corners.card },
  offer: { minHeight: 44, justifyContent: 'center', paddingHorizontal: scaled(12) },
  line: { borderTopWidth: 1, borderTopColor: Colors.line },
});
