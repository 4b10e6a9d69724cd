import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { TextInputHandle, TextInputProps } from '#/components/fields/TextInput';
import { useCopy } from '#/components/hooks/useCopy';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { CodeBoxes } from './CustomInput';

type Props = Pick<TextInputProps, 'accessibilityLabel' | 'autoComplete'> & {
  /** Number of digits. */
  size: number;
  value?: string;
  /** How what is typed or pasted is understood, before it is counted. */
  read?: (typed: string) => string;
  onChange?: (typed: { isCompleted: boolean; data: string }) => void;
};

/** A code of fixed length, such as a one-time password. */
export function CodeBoxInput({ size, value = '', read = String, onChange, ...input }: Props) {
  const [code, setCode] = useCopy(value);
  const field = useRef<TextInputHandle>(null);

  const change = (typed: string) => {
    const data = read(typed);
    if (data.length > size) return;
    setCode(data);
    onChange?.({ isCompleted: data.length === size, data });
  };
  return (
    <CodeBoxes
      {...input}
      code={code}
      length={size}
      field={field}
      onChangeText={change}
      autoFocus
      editFull
      keyboardType="number-pad"
      activeColor={Colors.primary3}
      style={styles.row}
      boxStyle={styles.box}
      textStyle={styles.digit}
      lineStyle={styles.line}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: 4, paddingHorizontal: scaled(16), paddingTop: scaled(24) },
  box: { width: scaled(32), marginHorizontal: 0, flexShrink: 1 },
  digit: { color: Colors.black },
  line: { width: scaled(16), height: scaled(2), backgroundColor: Colors.gray12 },
});
