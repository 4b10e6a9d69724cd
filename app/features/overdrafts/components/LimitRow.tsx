import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { AmountInputText } from '#/components/fields/AmountInputText';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';

type Props = { title?: string; amount: string; onChange: (amount: string) => void; note?: string };

/** How much credit the customer wants. */
export const LimitRow = ({ title = t('overdraft.limit_require'), amount, onChange, note }: Props) => (
  <FormRow title={title} content={note} bottomline titleRight={<Text style={styles.currency}>VND</Text>}>
    <AmountInputText
      accessibilityLabel={title}
      placeholder={t('overdraft.enterAmount')}
      value={amount}
      onChangeText={onChange}
      maxLength={13}
      style={[styles.field, !!amount && styles.strong]}
    />
  </FormRow>
);

const styles = StyleSheet.create({
  currency: { color: Colors.quiet },
  field: { ...rowField, fontSize: 16 },
  strong: { fontWeight: 'bold' },
});
