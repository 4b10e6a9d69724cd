import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Platform, Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TextInput, type TextInputHandle, type TextInputProps } from '#/components/fields/TextInput';
import { t } from '#/core/translator';
import { bareDigits } from '#/core/utils/bare';
import { useCover } from '#/platform/cover';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { OwnCorners, OwnType } from '#/themes/sizes';

export type CodeBoxesProps = Omit<TextInputProps, 'style' | 'value' | 'ref'> & {
  code: string;
  length: number;
  /** A tap opens the keyboard again even when every box is filled. */
  editFull?: boolean;
  /** Colour of the line that waits for the next character. */
  activeColor?: string;
  style?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  lineStyle?: StyleProp<ViewStyle>;
  field: React.RefObject<TextInputHandle | null>;
};

/** A code as a row of boxes over one unseen field, which has the keyboard and speaks for the whole row. */
export function CodeBoxes({ code, length, editFull, activeColor = Colors.primary, field, ...props }: CodeBoxesProps) {
  const { style, boxStyle, textStyle, lineStyle, ...input } = props;
  useCover();
  const openKeyboard = () => {
    if (code.length >= length && !editFull) return;
    // A field that already has the focus does not bring back a keyboard that was put away.
    field.current?.blur();
    field.current?.focus();
  };
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={openKeyboard} style={[styles.row, style]}>
      {Array.from({ length }, (_, place) => (
        <View
          key={place}
          aria-hidden
          importantForAccessibility="no-hide-descendants"
          style={[styles.box, place === code.length && styles.next, boxStyle]}
        >
          <Text style={[styles.character, textStyle]}>{code[place] ?? ' '}</Text>
          <View style={[styles.line, lineStyle, place === code.length && { backgroundColor: activeColor }]} />
        </View>
      ))}
      <TextInput
        accessibilityLabel={t('spoken.code', { length, count: code.length })}
        autoComplete="one-time-code"
        autoCorrect={false}
        spellCheck={false}
        caretHidden
        clearButtonMode="never"
        disableFullscreenUI
        contextMenuHidden={false}
        {...input}
        ref={field}
        value={code}
        style={styles.field}
      />
    </Pressable>
  );
}

type Props = {
  length?: number;
  value?: string;
  defaultValue?: string;
  onChange?: (code: string) => unknown;
  /** Shortly after the last box is filled, and never once the entry has closed. */
  onComplete?: (code: string) => void;
  autoFocus?: boolean;
  numeric?: boolean;
  /** It is made of digits alone, as those that come by SMS. */
  onlyDigits?: boolean;
  alphaNumeric?: boolean;
  uppercase?: boolean;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
  inputRef?: (field: TextInputHandle | null) => void;
  ref?: Ref<{ reset: () => void; clear: () => void }>;
};

const letters = Platform.OS === 'ios' ? 'ascii-capable' : 'default';

export function CustomInput({ length = 8, value, defaultValue = '', onChange, onComplete, ref, ...props }: Props) {
  const {
    onlyDigits,
    autoFocus = true,
    numeric = true,
    alphaNumeric = true,
    uppercase = true,
    textColor = Colors.black,
  } = props;
  const field = useRef<TextInputHandle>(null);
  const accept = (text: string) => {
    // Whoever pastes the whole message means the code in it.
    if (onlyDigits)
      return (text.match(/\d+/g)?.find((run) => run.length === length) ?? bareDigits(text)).slice(0, length);
    const cased = uppercase ? text.toUpperCase() : text;
    return (alphaNumeric ? cased.replace(/[^a-z0-9]/gi, '') : cased).slice(0, length);
  };
  const [code, setCode] = useState(() => accept(value || defaultValue));
  /** The code whose last character the owner has dealt with. */
  const [settled, setSettled] = useState('');

  /** A busy phone tells of several keys before the first of them is drawn. */
  const last = useRef(code);
  const show = (next: string) => {
    last.current = next;
    setSettled('');
    setCode(next);
  };
  const change = async (text: string) => {
    const next = accept(text);
    if (next === last.current) return;
    show(next);
    await onChange?.(next);
    if (next.length === length) setSettled(next);
  };

  const complete = useEffectEvent(() => onComplete?.(code));
  useEffect(() => {
    if (!settled || settled !== code) return;
    field.current?.blur();
    const timer = setTimeout(() => complete(), 200);
    return () => clearTimeout(timer);
  }, [settled, code]);

  const follow = useEffectEvent((given: string) => {
    const next = accept(given);
    if (next === last.current) return;
    show(next);
    if (next.length === length) field.current?.blur();
  });
  useEffect(() => {
    if (value !== undefined) follow(value);
  }, [value]);

  const clear = () => show('');
  useImperativeHandle(ref, () => ({
    clear,
    reset: () => {
      clear();
      // A waiting window that goes at this moment still covers the field, which takes no focus then.
      requestAnimationFrame(() => field.current?.focus());
    },
  }));
  const { inputRef } = props;
  useEffect(() => inputRef?.(field.current), []);

  return (
    <CodeBoxes
      code={code}
      length={length}
      field={field}
      onChangeText={change}
      autoFocus={autoFocus}
      autoCapitalize="characters"
      keyboardType={numeric ? 'numeric' : letters}
      returnKeyType="go"
      submitBehavior="submit"
      style={props.style}
      textStyle={{ color: textColor }}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  box: {
    width: scaled(35),
    height: Math.max(44, scaled(42)),
    marginHorizontal: 3,
    paddingBottom: scaled(6),
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderRadius: OwnCorners.digit,
    borderWidth: 1,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  next: { borderColor: Colors.brand },
  character: { fontSize: 20, textAlign: 'center' },
  line: { width: scaled(15), height: 1, marginTop: scaled(4), backgroundColor: Colors.codeLine },
  // Nearly clear instead of hidden: a screen reader passes over what cannot be seen at all. Android's fields take taps all
  // the same: characters so small lie left of the boxes, and a tap on any box goes on behind them.
  field: {
    ...StyleSheet.absoluteFill,
    height: '100%',
    fontSize: OwnType.unseen,
    opacity: 0.02,
    color: 'transparent',
    pointerEvents: 'none',
  },
});
