import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Touchable } from '#/components/basics/Touchable';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { PickList } from '#/components/pickers/PickList';
import { t } from '#/core/translator';
import { phoneNumber } from '#/core/utils/phoneNumber';
import { canPickContact, pickContactNumbers } from '#/platform/contacts';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { FormRow, rowField } from './FormRow';
import { TextInput } from './TextInput';

type Props = {
  title?: string;
  /** The number now; its owner keeps it. */
  phoneNumberFill?: string;
  /** Told at every change. */
  onChangePhoneNumber: (phoneNumber: string) => void;
  isEditable?: boolean;
  /** The form can't go on without it. */
  missing?: boolean;
  /** What is wrong with the number. */
  error?: string;
};

/** A phone number, typed or taken from the phone's contacts. */
export function EnterPhoneNumber({
  title,
  phoneNumberFill = '',
  onChangePhoneNumber,
  isEditable = true,
  missing,
  error,
}: Props) {
  const [numbers, setNumbers] = useState<readonly string[]>([]);
  const label = title ?? t('employee.phoneNumber');

  const take = (number: string) => {
    setNumbers([]);
    onChangePhoneNumber(number);
  };
  const pickContact = async () => {
    // Phones often keep one number twice, as it was written and with the country's code.
    const found = [...new Set((await pickContactNumbers().catch(() => [])).map(phoneNumber))];
    if (found.length > 1) setNumbers(found);
    else if (found[0]) take(found[0]);
  };
  return (
    <FormRow
      title={label}
      bottomline
      missing={missing}
      error={error}
      right={
        isEditable &&
        canPickContact && (
          <Touchable onPress={pickContact} accessibilityLabel={t('product.from_contacts')} style={styles.contacts}>
            <Icon name="icon-contact" size={22} color={Colors.brand} />
          </Touchable>
        )
      }
    >
      <View>
        <TextInput
          accessibilityLabel={label}
          placeholder={t('product.service_list.error_phone')}
          value={phoneNumberFill}
          onChangeText={(text) => onChangePhoneNumber(phoneNumber(text))}
          editable={isEditable}
          keyboardType="phone-pad"
          inputMode="tel"
          returnKeyType="done"
          style={rowField}
        />
      </View>
      <ModalSelect visible={numbers.length > 1} handleModal={() => setNumbers([])} title={label}>
        <PickList data={numbers} labelOf={String} onPick={take} marked={false} />
      </ModalSelect>
    </FormRow>
  );
}

const styles = StyleSheet.create({
  contacts: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', marginRight: scaled(-8) },
});
