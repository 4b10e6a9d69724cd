import { useState } from 'react';
import { type AmountValue, digitsOf, enteredAmount, typedAmount } from './amount';
import { TextInput, type TextInputProps } from './TextInput';

type Props = Omit<TextInputProps, 'value' | 'defaultValue'> & {
  value?: AmountValue;
  /** What the field shows first, already grouped. */
  defaultVal?: string;
  /** Any amount here makes the field read-only. */
  defaultValue?: AmountValue;
  rightText?: string;
};

/** Groups the digits while the customer types, and reports exactly what it shows. */
export function AmountInputText({
  value,
  defaultVal,
  defaultValue,
  maxLength = 16,
  onChangeText,
  rightText: _,
  ...rest
}: Props) {
  const [typed, setTyped] = useState(defaultVal && defaultVal !== '0' ? defaultVal : '');
  const [given, setGiven] = useState(value);
  if (!Object.is(value, given)) {
    setGiven(value);
    if (value == null) setTyped('');
  }
  // A form that keeps a number has no zeros in front, which wait for another first digit.
  const isTyped = value == null || Number(digitsOf(value)) === Number(digitsOf(typed));
  const shown = isTyped ? typed : typedAmount(value);

  const change = (next: string) => {
    setTyped(next);
    onChangeText?.(next);
  };
  return (
    <TextInput
      keyboardType="number-pad"
      autoCorrect={false}
      returnKeyType="done"
      {...rest}
      editable={!defaultValue && rest.editable !== false}
      value={shown}
      read={enteredAmount}
      maxLength={maxLength}
      onChangeText={change}
    />
  );
}
