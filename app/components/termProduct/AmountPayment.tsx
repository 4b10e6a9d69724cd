import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { AmountInputText } from '#/components/fields/AmountInputText';
import { amountInWords, digitsOf } from '#/components/fields/amount';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';

type Props = { amount: string; changePayment: (amount: string) => void; missing?: boolean };

/** The amount of a term product. Its form gets the digits at every change. */
export const AmountPayment = ({ amount, changePayment, missing }: Props) => (
  <FormRow
    title={t('transfer.amount')}
    bottomline
    missing={missing}
    right={!!amount && <Text style={styles.strong}>VND</Text>}
  >
    <AmountInputText
      accessibilityLabel={t('transfer.amount')}
      placeholder={t('employee.enterAmount')}
      maxLength={15}
      value={amount}
      onChangeText={(text) => changePayment(digitsOf(text))}
      style={[styles.field, !!amount && styles.strong]}
    />
    {!!amount && <Text style={styles.words}>{amountInWords(amount)}</Text>}
  </FormRow>
);

const styles = StyleSheet.create({
  strong: { fontWeight: 'bold' },
  field: { ...rowField, fontSize: 16 },
  words: { fontSize: 14, fontStyle: 'italic', color: Colors.quiet },
});
