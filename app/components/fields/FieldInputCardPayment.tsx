/*
 * Draws a form row with one field, for plain text or for an amount. With `isNumber`, typed text
 * goes through `typedAmount` and is then both kept in local state and reported to the owner, so
 * the two get the same text. Each render derives the shown text, the unit and the words from that
 * state.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { useCopy } from '#/components/hooks/useCopy';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { amountInWords, enteredAmount, typedAmount } from './amount';
import { FormRow, OTHER_VALUE, rowField } from './FormRow';
import { TextInput, type TextInputHandle, type TextInputProps } from './TextInput';

type Props = {
  title?: string;
  value?: string;
  /** What the field shows: of an amount its digits, in groups. */
  onChange?: (text: string) => void;
  /**
   * Gets the text of the latest render when the field loses focus; for an amount that is the
   * grouped text, not a number.
   */
  onBlurValue?: (shown: string) => void;
  isNumber?: boolean;
  /**
   * Counts for plain text only; with `isNumber` the field uses `enteredAmount` instead.
   */
  read?: TextInputProps['read'];
  /** The amount in words under the field. */
  isNumberToText?: boolean;
  maxLength?: number;
  placeholder?: string;
  autoCapitalize?: TextInputProps['autoCapitalize'];
  /**
   * Wins over the number pad that `isNumber` would otherwise bring.
   */
  keyboardType?: TextInputProps['keyboardType'];
  enable?: boolean;
  content?: string;
  titleQuestion?: string;
  /**
   * Shows the icon at the right end of the title; `onPressIcon` is what a press on it calls.
   */
  iconTitle?: boolean;
  onPressIcon?: () => void;
  inputRef?: Ref<TextInputHandle>;
  bottomline?: boolean;
  /** Among rows with quiet titles. */
  quiet?: boolean;
  /** The form can't go on without it. */
  missing?: boolean | string;
  /** What is wrong with what stands there. */
  error?: string | false;
  multiline?: boolean;
  editable?: boolean;
};

/** Digits are shown in groups; any other text that an owner hands in stays as it is. */
const grouped = (text: string) => (/^[\d.,]*$/.test(text) ? typedAmount(text) : text);

export function FieldInputCardPayment({
  title,
  value = '',
  isNumber,
  isNumberToText,
  maxLength = 20,
  placeholder = OTHER_VALUE,
  autoCapitalize = 'sentences',
  enable = true,
  bottomline = true,
  quiet,
  missing,
  ...props
}: Props) {
  const [text, setText] = useCopy(value);
  // Grouped again here because the owner's `value` has not been through `change`. So '1500000'
  // goes through `typedAmount`, while '-500' holds a minus, fails the pattern and is shown
  // unchanged.
  const shown = isNumber ? grouped(text) : text;
  // Needs both flags; an empty result hides the line below the field.
  const words = isNumber && isNumberToText ? amountInWords(shown) : '';

  const change = (typed: string) => {
    // Grouping comes before storing, so the state never holds the raw typed text of an amount.
    const next = isNumber ? typedAmount(typed) : typed;
    setText(next);
    props.onChange?.(next);
  };
  return (
    <FormRow
      strong={!quiet}
      missing={missing}
      error={props.error}
      title={title}
      content={props.content}
      bottomline={bottomline}
      titleRight={
        props.iconTitle && (
          <Touchable onPress={props.onPressIcon} hitSlop={12} accessibilityLabel={t('spoken.icon-interne')}>
            <Icon name="icon-interne" size={20} color={Colors.gray300} />
          </Touchable>
        )
      }
    >
      {!!props.titleQuestion && <Text>{props.titleQuestion}</Text>}
      <View style={styles.line}>
        <TextInput
          ref={props.inputRef}
          accessibilityLabel={title}
          value={shown}
          read={isNumber ? enteredAmount : props.read}
          onChangeText={change}
          onBlur={() => props.onBlurValue?.(shown)}
          keyboardType={props.keyboardType ?? (isNumber ? 'number-pad' : 'default')}
          maxLength={maxLength}
          placeholder={placeholder}
          placeholderTextColor={Colors.faint}
          autoCapitalize={autoCapitalize}
          editable={enable}
          returnKeyType="done"
          style={[rowField, styles.field, isNumber && !!shown && styles.strong]}
        />
        {isNumber && !!shown && <Text style={styles.strong}>VND</Text>}
      </View>
      {!!words && <Text style={styles.words}>{words}</Text>}
    </FormRow>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
  strong: { fontWeight: 'bold' },
  words: { fontSize: 14, fontStyle: 'italic', color: Colors.gray2 },
});
