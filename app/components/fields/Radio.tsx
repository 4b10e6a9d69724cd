import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { Touchable, type TouchableProps } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type ChoiceProps = Omit<TouchableProps, 'children' | 'role'> & {
  role: 'radio' | 'checkbox';
  checked: boolean;
  children: ReactNode;
};

/** So high a row is easy to hit. */
const EASY = 44;

/**
 * A row that carries a tick mark. Without `onPress` it leaves the press, and its name, to the row around it. Rows that
 * are high by what stands in them set `hitSlop` to 0, or each would take presses from the one above.
 */
export function Choice({ role, checked, disabled, onPress, style, children, ...rest }: ChoiceProps) {
  const row = { ...styles.row, ...StyleSheet.flatten(style) };
  if (!onPress) return <View style={row}>{children}</View>;
  return (
    <Touchable
      wait={0}
      accessibilityRole={role}
      accessibilityState={{ checked, disabled: !!disabled }}
      hitSlop={Math.max(0, (EASY - Number(row.minHeight)) / 2)}
      {...rest}
      onPress={onPress}
      disabled={disabled}
      style={row}
    >
      {children}
    </Touchable>
  );
}

type Props = {
  checked?: boolean;
  onPress?: () => void;
  size?: number | null;
  text?: string;
  textSize?: number;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  circle?: boolean;
  disable?: boolean;
  accessibilityLabel?: string;
};

/** Shows the owner's choice; a press only asks for it. */
export function Radio({ checked = false, size = 24, text, textSize = 14, textStyle, circle = true, ...rest }: Props) {
  const { disable, ...row } = rest;
  const side = scaled(size ?? 20);
  return (
    <Choice role="radio" checked={checked} disabled={disable} accessibilityLabel={text} {...row}>
      <TickMark checked={checked} size={side} radius={circle ? undefined : 4} />
      {!!text && <Text style={[styles.text, { fontSize: textSize }, textStyle]}>{text}</Text>}
    </Choice>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minWidth: 24, minHeight: 24 },
  text: { flexShrink: 1, marginHorizontal: scaled(8), color: Colors.textBlack },
});
