import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { enteredAmount, typedAmount } from '#/components/fields/amount';
import { TextInput } from '#/components/fields/TextInput';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';

type Props = { label?: string; initValue: string; onChangeAmountInputValue: (text: string) => void };

/** An amount that is grouped while it is typed, and reported as it is shown. */
export function AmountInputValue({ label, initValue, onChangeAmountInputValue }: Props) {
  const [text, setText] = useState(() => typedAmount(initValue));
  const report = useEffectEvent(onChangeAmountInputValue);
  useEffect(() => report(text), [text]);
  return (
    <View style={styles.row}>
      <TextInput
        value={text}
        read={enteredAmount}
        maxLength={15}
        onChangeText={(typed) => setText(typedAmount(typed))}
        placeholder={t('product.holder_amount')}
        accessibilityLabel={label ?? t('product.holder_amount')}
        keyboardType="number-pad"
        style={styles.field}
      />
      {!!text && <Text style={styles.unit}>VND</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1, fontSize: 14, height: 44 },
  unit: { marginLeft: 4, color: Colors.textBlack },
});
