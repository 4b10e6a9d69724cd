import { type ComponentProps, type ComponentRef, createContext, use, useState } from 'react';
import { TextInput as NativeInput, StyleSheet } from 'react-native';
import { lettering } from '#/components/basics/Text';
import { caretIn } from '#/platform/caret';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

/** What an owner does with a field through its `ref`: `focus`, `isFocused`, `clear`. */
export type TextInputHandle = ComponentRef<typeof NativeInput>;
export type TextInputProps = ComponentProps<typeof NativeInput>;

/** What a labelled part of a form is called; the field within it answers to that name. */
export const FieldName = createContext<string | undefined>(undefined);

/** A text that its form rewrites while it is typed, as it groups amounts, keeps the caret before the same characters. */
function useCaret({ value, selection, onChange, onSelectionChange }: TextInputProps) {
  const [typed, setTyped] = useState<{ text: string; caret: number }>();
  const isRewritten = typed && value !== undefined && value !== typed.text;
  const place = isRewritten ? Math.max(0, value.length - typed.text.length + typed.caret) : 0;
  return {
    selection: selection ?? (isRewritten ? { start: place, end: place } : undefined),
    onChange(event) {
      setTyped({ text: event.nativeEvent.text, caret: caretIn(event) });
      onChange?.(event);
    },
    onSelectionChange(event) {
      // It has arrived, or the customer moves it.
      if (event.nativeEvent.selection.end !== typed?.caret) setTyped(undefined);
      onSelectionChange?.(event);
    },
  } satisfies TextInputProps;
}

export function TextInput({ style, ...rest }: TextInputProps) {
  const own = StyleSheet.flatten(style);
  const name = use(FieldName);
  const wanted = Number(own?.height) || 50;
  // A line to write in stays easy to hit on the narrowest phone.
  const height = own && (typeof own.height === 'string' ? own.height : Math.max(scaled(wanted), Math.min(wanted, 44)));
  return (
    <NativeInput
      accessibilityLabel={name}
      placeholderTextColor={Colors.holder}
      underlineColorAndroid="transparent"
      {...rest}
      {...useCaret(rest)}
      allowFontScaling={false}
      style={[styles.field, lettering(own ?? {}), own && { height }]}
    />
  );
}

const styles = StyleSheet.create({ field: { color: Colors.textBlack, outlineStyle: 'solid', outlineWidth: 0 } });
