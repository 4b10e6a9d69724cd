/*
 * Draws a field for digits with a search button beside it. The caller holds the text: each edit is
 * stripped of everything but digits, cut to `maxLength` and handed up, and is seen again once it
 * comes back as `value`. The button and the keyboard's submit key share one handler and one check
 * of the length.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { PillButton } from '#/components/buttons/Button';
import { TextInput } from '#/components/fields/TextInput';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type Props = {
  value: string;
  onChangeText: (digits: string) => void;
  onSearch: () => void;
  placeholder: string;
  least: number;
  maxLength: number;
};

/** Digits that the numbers shall hold. */
export function NumberSearchInput({ value, onChangeText, onSearch, placeholder, least, maxLength }: Props) {
  // `onSearch` is given no digits, so the caller searches by the `value` it already holds.
  const search = () => {
    Keyboard.dismiss();
    onSearch();
  };
  // With a `least` of 3, "12" blocks both the button and the submit key, and "123" opens both.
  const isShort = value.length < least;
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <Icon name="icon-search" size={20} color={Colors.brand} />
        <TextInput
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          value={value}
          onChangeText={(text) => onChangeText(text.replace(/\D/g, '').slice(0, maxLength))}
          onSubmitEditing={isShort ? undefined : search}
          keyboardType="number-pad"
          returnKeyType="done"
          maxLength={maxLength}
          style={styles.input}
        />
      </View>
      <PillButton text={t('quilla.search')} disabled={isShort} onPress={search} style={isShort && styles.off} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(8), padding: scaled(16) },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(8),
    paddingHorizontal: scaled(12),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  input: { flex: 1, minWidth: 0, height: 48, fontSize: 14 },
  off: { opacity: 0.5 },
});
