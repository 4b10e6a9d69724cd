import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { TextInput, type TextInputHandle, type TextInputProps } from '#/components/fields/TextInput';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Corners } from '#/themes/sizes';

type Props = Omit<TextInputProps, 'onChangeText'> & {
  value: string;
  onChangeText: (text: string) => void;
  error?: string;
};

/** A line to write in, with a cross that empties it and what is wrong below. */
export function LoyaltyInputField({ value, onChangeText, error, ...rest }: Props) {
  const [hasFocus, setHasFocus] = useState(false);
  const field = useRef<TextInputHandle>(null);
  return (
    <View>
      <View style={[styles.box, hasFocus && styles.focus, !!error && styles.wrong]}>
        <TextInput
          ref={field}
          submitBehavior="submit"
          {...rest}
          value={value}
          onChangeText={onChangeText}
          onFocus={() => setHasFocus(true)}
          onBlur={(event) => {
            setHasFocus(false);
            rest.onBlur?.(event);
          }}
          style={styles.input}
        />
        {!!value && (
          <Touchable
            accessibilityLabel={t('loyalty_v2.clear_search')}
            onPress={() => {
              onChangeText('');
              field.current?.focus();
            }}
            style={styles.clear}
          >
            <Icon name="icon-close" size={12} color={Colors.quiet} />
          </Touchable>
        )}
      </View>
      {!!error && (
        <Text accessibilityRole="alert" style={styles.error}>
          {error}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 14,
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  focus: { borderColor: Colors.brand },
  wrong: { borderColor: Colors.failResult },
  input: { flex: 1, minHeight: 50, fontSize: 16 },
  clear: { width: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
  error: { marginTop: 6, fontSize: 14, lineHeight: 19, color: Colors.failResult },
});
