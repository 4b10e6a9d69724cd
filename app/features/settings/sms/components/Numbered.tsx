import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';

type Props = { title?: string; label: string; values: readonly string[]; style?: StyleProp<ViewStyle> };

/** Accounts or phone numbers under one title, counted from one. */
export const Numbered = ({ title, label, values, style }: Props) => (
  <FormRow title={title} bottomline style={style}>
    {values.map((value, index) => (
      <View key={value} accessible style={styles.line}>
        <Text style={styles.label}>{`${label} (${index + 1})`}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    ))}
  </FormRow>
);

export const namedAccounts = (numbers: readonly string[]) =>
  numbers.map((number, index) => `${accountText(number)} - ${t('sms_service.checking_acct')} ${index + 1}`);

const styles = StyleSheet.create({
  line: { paddingVertical: 2 },
  label: { color: Colors.faint },
  value: { fontWeight: 'bold' },
});
