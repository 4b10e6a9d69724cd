import { StyleSheet } from 'react-native';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { TextInput } from '#/components/fields/TextInput';
import { t } from '#/core/translator';
import { bareCode } from '#/core/utils/bare';

type Props = { staffCode: string; changeStaffCode: (code: string) => void; customFontSize?: number };

/** Who at the bank recommended the product. */
export const StaffCodeView = ({ staffCode, changeStaffCode, customFontSize = 14 }: Props) => (
  <FormRow title={t('employee.saleCode')} titleSize={customFontSize} bottomline>
    <TextInput
      accessibilityLabel={t('employee.saleCode')}
      placeholder={t('employee.enterSaleCode')}
      value={staffCode}
      onChangeText={changeStaffCode}
      read={bareCode}
      maxLength={10}
      autoCorrect={false}
      returnKeyType="done"
      style={styles.field}
    />
  </FormRow>
);

const styles = StyleSheet.create({ field: { ...rowField, fontSize: 14 } });
