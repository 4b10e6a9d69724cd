/*
 * Turns a list of pairs into radio rows; the owner keeps the value and gets the pressed one
 * through `onChange`.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type TextKey, t } from '#/core/translator';
import { RadioItem } from './RadioItem';

type Props<Value> = {
  /**
   * Names serve as keys, so each must be unique; values are compared with `===`.
   */
  options: readonly (readonly [value: Value, name: TextKey])[];
  value: Value;
  onChange: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
};

/** A few answers of which exactly one holds. */
export const RadioRows = <Value,>({ options, value, onChange, style }: Props<Value>) => (
  <View role="radiogroup" style={style}>
    {options.map(([option, name]) => (
      <RadioItem key={name} isSelect={option === value} title={t(name)} onSelect={() => onChange(option)} />
    ))}
  </View>
);
