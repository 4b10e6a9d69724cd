import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { TextInput, type TextInputProps } from './TextInput';

/** The search line over a list. */
export function SearchInput(props: TextInputProps) {
  const label = t('application.holder_search');
  return (
    <View style={[styles.row, !!props.value && styles.used]}>
      <Icon name="icon-search" size={20} color={Colors.brand} />
      <TextInput
        accessibilityLabel={label}
        placeholder={label}
        autoCapitalize="characters"
        autoCorrect={false}
        spellCheck={false}
        submitBehavior="submit"
        disableFullscreenUI
        clearButtonMode="never"
        returnKeyType="done"
        maxLength={30}
        style={styles.field}
        {...props}
      />
      {!!props.value && (
        <Touchable hitSlop={12} accessibilityLabel={t('spoken.clear')} onPress={() => props.onChangeText?.('')}>
          <Icon name="icon-close" size={18} color={Colors.gray300} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    marginHorizontal: scaled(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  used: { borderBottomColor: Colors.brand },
  field: { flex: 1 },
});
