import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { TextInput } from '#/components/fields/TextInput';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { phoneNumber } from '#/core/utils/phoneNumber';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { isBegunWrong, PHONE_LENGTH } from '../phones';

type Props = {
  /** Three of them; one that is not given is empty. */
  phones: readonly string[];
  onChange: (phones: string[]) => void;
  rule: string;
  /** For numbers that are registered already: they can be taken away, the first one apart. */
  registered?: boolean;
};

/** Where the messages go. A new registration offers the third number once the second is there. */
export function PhoneFields({ phones, onChange, rule, registered }: Props) {
  const set = (index: number, text: string) =>
    onChange(phones.map((phone, at) => (at === index ? phoneNumber(text) : phone)));
  const remove = (index: number) =>
    Utils.confirm(t('sms_service.sms_confirm_delete_phone'), phones[index] ?? '', () => set(index, ''));
  const isOffered = (index: number) =>
    registered || index < 2 || !!phones[index] || phones[index - 1]?.length === PHONE_LENGTH;
  return (
    <FormRow title={t('sms_service.phone_number')} bottomline>
      <Text style={styles.quiet}>{rule}</Text>
      {phones.map((phone, index) => {
        const name = `${t('sms_service.phone_number')} (${index + 1})`;
        return (
          isOffered(index) && (
            <View key={name} style={styles.field}>
              <Text style={styles.quiet}>{name}</Text>
              <View style={styles.line}>
                <TextInput
                  accessibilityLabel={name}
                  value={phone}
                  onChangeText={(text) => set(index, text)}
                  placeholder={t('sms_service.input_phone_place_holder')}
                  keyboardType="number-pad"
                  returnKeyType="done"
                  style={[styles.input, !!phone && styles.filled]}
                />
                {registered && index > 0 && !!phone && (
                  <Touchable
                    onPress={() => remove(index)}
                    hitSlop={12}
                    accessibilityLabel={`${t('action.action_delete')} ${phone}`}
                  >
                    <Image source={Images.icnUnSelectAllItem} style={styles.remove} resizeMode="contain" />
                  </Touchable>
                )}
              </View>
            </View>
          )
        );
      })}
      {phones.some(isBegunWrong) && (
        <Text accessibilityLiveRegion="polite" style={styles.wrong}>
          {t('sms_service.wrong_format_phoneNumber')}
        </Text>
      )}
    </FormRow>
  );
}

const styles = StyleSheet.create({
  quiet: { fontSize: 14, color: Colors.faint },
  field: { marginTop: scaled(8) },
  line: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderBottomColor: Colors.line },
  input: { ...rowField, flex: 1, marginVertical: 0 },
  filled: { fontWeight: 'bold' },
  remove: { width: 24, height: 24 },
  wrong: { marginTop: scaled(4), fontSize: 14, color: Colors.errorInput },
});
