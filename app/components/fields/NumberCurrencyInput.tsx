import { TextInput, type TextInputProps } from './TextInput';

type Props = Omit<TextInputProps, 'value'> & {
  value?: string;
  /** Makes the shown text out of the value. */
  parser?: (value?: string) => string | undefined;
  /** Makes what the owner receives out of the typed text. */
  formatter?: (text: string) => string;
  currency?: string;
  isDisabled?: boolean;
  rightText?: string;
  onlyNumber?: boolean;
};

export function NumberCurrencyInput({ value, parser, formatter, onChangeText, currency = 'VND', ...props }: Props) {
  const { isDisabled, rightText: _, onlyNumber: __, ...rest } = props;
  return (
    <TextInput
      keyboardType={currency === 'JPY' ? 'number-pad' : 'decimal-pad'}
      maxLength={19}
      autoCorrect={false}
      returnKeyType="done"
      {...rest}
      editable={!isDisabled}
      value={parser?.(value) || value}
      onChangeText={(text) => onChangeText?.(formatter ? formatter(text) : text)}
    />
  );
}
