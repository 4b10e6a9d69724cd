/*
 * Draws a small label with its value below it, either as plain text or as a field to write in, and
 * a unit on the right if there is one. The owner keeps the value: typing hands it the new text,
 * for amounts reduced by `digitsOf`, and the next render shows what it passes back. Grouping is
 * thus a matter of display and does not reach the owner.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { Platform, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { scaled } from '#/themes/scale';
import { digitsOf, enteredAmount } from './amount';
import { TextInput, type TextInputHandle, type TextInputProps } from './TextInput';

type Props = Omit<TextInputProps, 'children' | 'style' | 'ref'> & {
  children?: ReactNode;
  /** What to enter, when the label does not say it. */
  placeHolder?: string;
  /**
   * Sets the numeric keyboard and `enteredAmount` over whatever the owner passes for
   * `keyboardType` and `read`.
   */
  isAmount?: boolean;
  readOnly?: boolean;
  rightText?: string;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * For the box around a read-only value; `inputStyle` is its counterpart for the field.
   */
  textStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /**
   * Offers focusing and nothing else of the field. On a read-only label the call does nothing, as
   * no field is mounted.
   */
  ref?: Ref<{ focusInputText: () => void }>;
};

/** A field with a small label above it and, for amounts, a unit on the right. */
export function FloatingLabel({ children, placeHolder, value, isAmount, readOnly, rightText, ref, ...props }: Props) {
  // What is left in `input` is spread after the field's defaults and before `ref`, `value` and
  // `onChangeText`, so an owner can replace the former but not the latter.
  const { style, labelStyle = styles.label, textStyle = styles.textBox, inputStyle, onChangeText, ...input } = props;
  const field = useRef<TextInputHandle>(null);
  useImperativeHandle(ref, () => ({ focusInputText: () => field.current?.focus() }));

  // Android moves the cursor when a text is regrouped under it.
  const asTyped = !isAmount || (Platform.OS === 'android' && !readOnly);
  // An undefined value is passed on without `group`. On Android an amount is grouped only when
  // read-only, since no cursor stands in it then.
  const shown = asTyped || value === undefined ? value : group(value);
  // Names the field for screen readers and, in lower case, ends the placeholder. A label that is
  // not a plain string gives no noun, so such a field needs `placeHolder`.
  const noun = placeHolder ?? (typeof children === 'string' ? children : '');
  return (
    <View style={Helpers.rowCross}>
      <View style={style ?? Helpers.fillRowCross}>
        <View style={Helpers.fill}>
          <Text style={[styles.quietLabel, !readOnly && labelStyle]}>{children}</Text>
          {readOnly ? (
            <View style={textStyle}>
              <Text style={styles.readOnly}>{shown}</Text>
            </View>
          ) : (
            <TextInput
              accessibilityLabel={noun}
              autoCorrect={false}
              returnKeyType="done"
              placeholder={`${t('application.enter')} ${noun.toLowerCase()}`}
              {...input}
              {...(isAmount && { keyboardType: 'numeric', read: enteredAmount })}
              ref={field}
              value={shown}
              onChangeText={(text) => onChangeText?.(isAmount ? digitsOf(text) : text)}
              style={[styles.input, inputStyle]}
            />
          )}
        </View>
      </View>
      {!!rightText && (
        <View style={styles.unit}>
          <Text style={{ color: Colors.holder }}>{rightText}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  quietLabel: { fontSize: 12, fontWeight: 'bold', color: Colors.holder },
  label: { fontSize: 12, color: Colors.holder, marginVertical: 4 },
  textBox: { justifyContent: 'center', marginVertical: 4 },
  readOnly: { fontSize: 14, marginTop: scaled(5) },
  input: { fontSize: 14, height: 44, paddingVertical: 0 },
  /** Beside the value, not beside its label. */
  unit: {
    alignSelf: 'flex-end',
    height: Math.max(44, scaled(44)),
    justifyContent: 'center',
    borderLeftWidth: 1,
    borderLeftColor: Colors.borderColor,
    paddingLeft: scaled(12),
  },
});
