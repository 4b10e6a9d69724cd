import { useEffect, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { askForConsent } from '#/components/fields/Consent';
import { useUncovered } from '#/components/messages/uncovered';
import { t } from '#/core/translator';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { PillButton, type PillButtonProps } from './Button';

export type ConfirmButtonProps = Omit<PillButtonProps, 'text' | 'textStyle'> & {
  text?: string;
  /** Of the strip around the button. */
  style?: StyleProp<ViewStyle>;
  styleButton?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
};

/** The main action at the foot of a form. */
export function ConfirmButton({
  text = t('action.action_continue'),
  width,
  style,
  styleButton,
  styleText,
  ...rest
}: ConfirmButtonProps) {
  return (
    <View
      ref={useUncovered()}
      collapsable={false}
      // A button that waits for a consent takes no press; the strip around it does.
      onStartShouldSetResponderCapture={() => !!rest.disabled}
      onResponderRelease={askForConsent}
      style={[ApplicationStyles.confirmContainer, style]}
    >
      <PillButton
        {...rest}
        text={text}
        width={width ?? window.width - scaled(40)}
        style={styleButton}
        textStyle={styleText}
      />
    </View>
  );
}

const DIMMED = { opacity: 0.6 };
const REST = 5000;

/** The same button for what must not be asked for twice in a row: it rests for five seconds after a press. */
export function ConfirmButtonCustome({ onPress, disabled, style, ...rest }: ConfirmButtonProps) {
  const [resting, setResting] = useState(false);
  useEffect(() => {
    if (!resting) return;
    const timer = setTimeout(() => setResting(false), REST);
    return () => clearTimeout(timer);
  }, [resting]);
  const isOff = disabled || resting;
  return (
    <ConfirmButton
      color={Colors.brand}
      textColor={Colors.white}
      {...rest}
      disabled={isOff}
      style={[isOff && DIMMED, style]}
      wait={REST}
      onPress={(event) => {
        setResting(true);
        onPress?.(event);
      }}
    />
  );
}
