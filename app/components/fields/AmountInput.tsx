import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { group } from '#/core/utils/amounts';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { digitsOf, enteredAmount } from './amount';
import { TextInput, type TextInputProps } from './TextInput';
import type { Hand } from './useCaret';

type Sign = '' | '-' | '+';

type Form = {
  /** Digits after the decimal mark. */
  precision?: number;
  /** Mark between groups of three digits. */
  delimiter?: string;
  /** Decimal mark. */
  separator?: string;
  prefix?: string;
  suffix?: string;
  signPosition?: 'afterPrefix' | 'beforePrefix';
  showPositiveSign?: boolean;
};

type Limits = { minValue?: number; maxValue?: number };

function place(text: string, sign: Sign, { prefix = '', suffix = '', signPosition }: Form) {
  return (signPosition === 'beforePrefix' ? sign + prefix : prefix + sign) + text + suffix;
}

function digitsText(value: number, { precision = 2, delimiter = '', separator = '.' }: Form) {
  const [whole, decimals] = Math.abs(value).toFixed(precision).split('.');
  return group(whole).replaceAll(',', delimiter) + (decimals ? separator + decimals : '');
}

const allowsNegative = ({ minValue }: Limits) => !(minValue !== undefined && minValue >= 0);
const allowsPositive = ({ maxValue }: Limits) => !(maxValue !== undefined && maxValue <= 0);

export function writeAmount(value: number | null | undefined, form: Form & Limits, typed: Sign = ''): string {
  if (value == null || Number.isNaN(value)) return typed && place('', typed, form);
  const own = value < 0 && allowsNegative(form) ? '-' : value > 0 && form.showPositiveSign ? '+' : '';
  return place(digitsText(value, form), typed || own, form);
}

/** What was typed, without the prefix and suffix; the customer may have erased one character of either. */
function inner(text: string, { prefix = '', suffix = '' }: Form) {
  const start = text.includes(prefix) ? prefix : prefix.slice(0, -1);
  const rest = text.replace(start, '');
  const end = suffix ? rest.lastIndexOf(suffix) : -1;
  return end >= 0 ? rest.slice(0, end) : rest.replace(suffix.slice(1), '');
}

const isWhole = ({ precision, delimiter }: Form) => precision === 0 && delimiter !== '.';

const figures = (text: string, form: Form) => inner(text, form).replace('-', '');

/** A whole amount as it is typed, corrected or pasted; its sign, prefix and suffix stay around it. */
function entered(text: string, shown: string, { selected, caret = Number.NaN }: Hand, form: Form) {
  const typed = figures(text, form);
  const start = text.indexOf(typed);
  const hand = {
    caret: caret - start,
    selected: selected && { start: selected.start - start, end: selected.end - start },
  };
  return text.replace(typed, enteredAmount(typed, figures(shown, form), hand));
}

/** Every digit enters at the right: with two decimals 1, 2, 3 make 1.23. Nothing is null, and so is what is erased to zero. */
export function readAmount(text: string, form: Form): number | null {
  const { precision = 2 } = form;
  const typed = inner(text, form);
  const digits = isWhole(form) ? digitsOf(typed) : typed.replace(/\D/g, '');
  const number = Number(digits);
  if (!digits || (!number && digits.length === precision)) return null;
  return (typed.includes('-') ? -number : number) / 10 ** precision;
}

/** A minimum above zero cannot hold while the first digits are typed; it is looked at when the field is left. */
const within = (value: number | null, { minValue, maxValue }: Limits) =>
  !value ||
  !((maxValue !== undefined && value > maxValue) || (minValue !== undefined && value < Math.min(minValue, 0)));

type Props = Omit<TextInputProps, 'value' | 'style'> &
  Form &
  Limits & {
    value?: number | null;
    onChangeValue?: (value: number | null) => void;
    unit?: string;
    style?: StyleProp<ViewStyle>;
    stylesTextInput?: StyleProp<ViewStyle>;
  };

/** An amount field that gives its owner a number. */
export function AmountInput({ value, onChangeValue, onChangeText, unit, style, stylesTextInput, ...props }: Props) {
  const { precision, delimiter, separator, prefix, suffix, signPosition, showPositiveSign, ...others } = props;
  const { minValue, maxValue, ...input } = others;
  const form = { precision, delimiter, separator, prefix, suffix, signPosition, showPositiveSign, minValue, maxValue };
  const [sign, setSign] = useState<Sign>('');
  const [typed, setTyped] = useState('');
  const written = writeAmount(value, form);
  // Zeros in front wait for another first digit.
  const isWaiting = isWhole(form) && /^0/.test(figures(typed, form)) && readAmount(typed, form) === value;
  const shown = sign ? writeAmount(value, form, sign) : isWaiting ? typed : written;

  const report = useEffectEvent((text: string) => onChangeText?.(text));
  useEffect(() => void report(written), [written]);

  const change = (text: string) => {
    const bare = inner(text, form);
    const lone: Sign =
      /^-0?$/.test(bare) && allowsNegative(form) ? '-' : /^\+0?$/.test(bare) && allowsPositive(form) ? '+' : '';
    setTyped(text);
    setSign(lone);
    if (lone) onChangeText?.(writeAmount(value, form, lone));
    if (lone === '-') return;
    const next = readAmount(text, form);
    if (within(next, form)) onChangeValue?.(next);
  };
  const end = Math.max(0, shown.length - (suffix?.length ?? 0));
  return (
    <View style={[Helpers.rowCross, style]}>
      <View style={[{ flex: 1, minWidth: 50 }, stylesTextInput]}>
        <TextInput
          keyboardType="numeric"
          {...input}
          read={isWhole(form) ? (text, now, hand) => entered(text, now, hand, form) : undefined}
          {...(suffix && { selection: { start: end, end } })}
          value={shown}
          onChangeText={change}
          onBlur={(event) => {
            if (value && minValue !== undefined && value < minValue) onChangeValue?.(minValue);
            input.onBlur?.(event);
          }}
        />
      </View>
      {!!unit && <Text style={{ color: Colors.grayBlack }}>{unit}</Text>}
    </View>
  );
}
