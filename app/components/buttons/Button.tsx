import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Spinner } from '#/components/basics/Spinner';
import { Text } from '#/components/basics/Text';
import { Touchable, type TouchableProps } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import { OwnType } from '#/themes/sizes';

type Props = Omit<TouchableProps, 'children'> & {
  /** The action runs: a spinner stands in the label's place and presses are ignored. */
  loading?: boolean;
  color?: string;
  indicatorStyle?: StyleProp<ViewStyle>;
  indicatorColor?: string;
  children?: ReactNode;
};

export function Button({ loading = false, disabled, color, style, indicatorStyle, children, ...rest }: Props) {
  const { indicatorColor = Colors.white, ...press } = rest;
  const blocked = disabled || loading;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityState={{ disabled: !!blocked, busy: loading }}
      accessibilityLabel={loading ? t('spoken.loading') : undefined}
      {...press}
      disabled={blocked}
      style={[styles.box, style, !!color && { backgroundColor: color }]}
    >
      {loading ? <Spinner color={indicatorColor} style={indicatorStyle} /> : children}
    </Touchable>
  );
}

export type PillButtonProps = Omit<Props, 'children'> & {
  text: string;
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  icon?: ReactNode;
  width?: ViewStyle['width'];
};

/** Pale, with words that can still be read. */
const PALE = { color: Colors.brandPale, textColor: Colors.text };

/** The app's button: a pill in the brand colour with one bold label. Its other looks are styles on top. */
export function PillButton({ text, textStyle, icon, width, style, ...given }: PillButtonProps) {
  const isPale = given.disabled && !given.loading;
  const { textColor = Colors.white, ...rest } = { ...(isPale && PALE), ...given };
  return (
    <Button
      accessibilityLabel={text}
      indicatorColor={textColor}
      {...rest}
      style={[ApplicationStyles.btnPrimary, styles.pill, { width }, style]}
    >
      {icon}
      <Text style={[styles.label, { color: textColor }, textStyle]}>{text}</Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  pill: { minHeight: 48 },
  label: { flexShrink: 1, fontSize: OwnType.button, fontWeight: 'bold', textAlign: 'center' },
});
