import { useEffect, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { t } from '#/core/translator';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { scaled, window } from '#/themes/scale';
import { PillButton, type PillButtonProps } from './Button';

export type ConfirmButtonProps = Omit<PillButtonProps, 'text' | 'textStyle'> & {
  text?: string;
  /** Of the strip around the button. */
  style?: StyleProp<ViewStyle>;
  styleButton?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
};

const DIMMED = { opacity: 0.6 };

/** The main action at the foot of a form. */
export function ConfirmButton({
  text = t('action.action_continue'),
  width = window.width - scaled(40),
  style,
  styleButton,
  styleText,
  ...rest
}: ConfirmButtonProps) {
  return (
    <View style={[ApplicationStyles.confirmContainer, rest.disabled && DIMMED, style]}>
      <PillButton {...rest} text={text} width={width} style={styleButton} textStyle={styleText} />
    </View>
  );
}

const REST = 5000;

/** The same button for what must not be asked for twice in a row: it rests for five seconds after a press. */
export function ConfirmButtonCustome({ onPress, disabled, ...rest }: ConfirmButtonProps) {
  const [resting, setResting] = useState(false);
  useEffect(() => {
    if (!resting) return;
    const timer = setTimeout(() => setResting(false), REST);
    return () => clearTimeout(timer);
  }, [resting]);
  return (
    <ConfirmButton
      {...rest}
      disabled={disabled || resting}
      wait={REST}
      onPress={(event) => {
        setResting(true);
        onPress?.(event);
      }}
    />
  );
}
