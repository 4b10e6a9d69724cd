import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { AmountInputText } from '#/components/fields/AmountInputText';
import { amountInWords, digitsOf } from '#/components/fields/amount';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';

type Props = { changePayment: (amount: string) => void; missing?: boolean };

/** The amount of a term product. Its form gets the digits at every change. */
export function AmountPayment({ changePayment, missing }: Props) {
  const [shown, setShown] = useState('');
  const change = (text: string) => {
    setShown(text);
    changePayment(digitsOf(text));
  };
  return (
    <FormRow
      title={t('transfer.amount')}
      bottomline
      missing={missing}
      right={!!shown && <Text style={styles.strong}>VND</Text>}
    >
      <AmountInputText
        accessibilityLabel={t('transfer.amount')}
        placeholder={t('employee.enterAmount')}
        maxLength={15}
        onChangeText={change}
        style={[styles.field, !!shown && styles.strong]}
      />
      {!!shown && <Text style={styles.words}>{amountInWords(shown)}</Text>}
    </FormRow>
  );
}

const styles = StyleSheet.create({
  strong: { fontWeight: 'bold' },
  field: { ...rowField, fontSize: 16 },
  words: { fontSize: 14, fontStyle: 'italic', color: Colors.quiet },
});
