import { useCopy } from '#/components/hooks/useCopy';
import { type AmountValue, enteredAmount, typedMoney } from './amount';
import { TextInput, type TextInputProps } from './TextInput';

type Props = Omit<TextInputProps, 'value' | 'defaultValue' | 'maxLength'> & {
  value?: AmountValue;
  /** What the field shows first. */
  defaultVal?: string;
  /** Any amount here makes the field read-only. */
  defaultValue?: AmountValue;
  currency?: string;
  maxLength?: number;
  rightText?: string;
};

/** An amount in any currency: it groups the digits while the customer types, and reports exactly what it shows. */
export function CurrencyAmountInputText({ value, defaultVal, defaultValue, currency, ...props }: Props) {
  const { onChangeText, maxLength: _, rightText: __, ...rest } = props;
  const isYen = currency === 'JPY';
  const [typed, setTyped] = useCopy(value ?? (defaultVal === '0' ? '' : defaultVal));
  const shown = typedMoney(typed, currency);
  return (
    <TextInput
      keyboardType={isYen ? 'number-pad' : 'decimal-pad'}
      autoCorrect={false}
      returnKeyType="done"
      {...rest}
      editable={!defaultValue && rest.editable !== false}
      value={shown}
      read={(text, now, hand) => enteredAmount(text, now, { ...hand, currency, hasDecimals: !isYen })}
      maxLength={19}
      onChangeText={(text) => {
        const next = typedMoney(text, currency);
        setTyped(next);
        onChangeText?.(next);
      }}
    />
  );
}
