import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { enteredAmount } from '#/components/fields/amount';
import { TextInput } from '#/components/fields/TextInput';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { type AmountFilter, boundOf, typedAmount } from '../requestFilter';
import { FilterSheet } from './FilterSheet';

type Props = {
  openFilter: boolean;
  setOpenFilter: (open: boolean) => void;
  onSearch: (filter: AmountFilter) => void;
};

type FieldProps = { label: string; value: string; onChange: (text: string) => void };

const AmountField = ({ label, value, onChange }: FieldProps) => (
  <View style={styles.part}>
    <Text style={styles.label}>{label}</Text>
    <TextInput
      accessibilityLabel={label}
      placeholder={t('product.holder_amount')}
      value={value}
      read={enteredAmount}
      maxLength={17}
      onChangeText={(text) => onChange(typedAmount(text))}
      keyboardType="numeric"
      returnKeyType="done"
      style={styles.field}
    />
  </View>
);

/** Bounds for the amounts of the list; what was typed stays while the list is open. */
export function AmountFilterSheet({ openFilter, setOpenFilter, onSearch }: Props) {
  const [from, setFrom] = useState('');
  const [to, setTo] = useState('');
  const reset = () => {
    setFrom('');
    setTo('');
  };
  const apply = () => {
    onSearch({ fromAmount: boundOf(from), toAmount: boundOf(to) });
    setOpenFilter(false);
  };
  return (
    <FilterSheet
      visible={openFilter}
      onClose={() => setOpenFilter(false)}
      heading={t('optrans.amount')}
      onReset={reset}
      onApply={apply}
    >
      <AmountField label={t('optrans.from_amount')} value={from} onChange={setFrom} />
      <AmountField label={t('optrans.to_amount')} value={to} onChange={setTo} />
    </FilterSheet>
  );
}

const styles = StyleSheet.create({
  part: { flex: 1 },
  label: { fontSize: 14, color: Colors.quiet },
  field: { height: 46, borderBottomWidth: 1, borderBottomColor: Colors.line, fontSize: 16 },
});
