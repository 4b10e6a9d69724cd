import type { ReactNode } from 'react';
import {
  Animated,
  Keyboard,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { Popup, type PopupProps, useShut } from '#/components/sheets/Popup';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { dialogStyle, dialogButtonStyle as look } from './dialogStyles';

const LOOKS = {
  main: [look.bgMain, look.textWhite],
  plain: [look.bgWhite, look.textMain],
  underlined: [look.bgWhite, [look.textMain, { textDecorationLine: 'underline' }]],
  soft: [{ backgroundColor: Colors.boderBottomColor }, look.textMain],
  outlined: [[look.bgWhite, look.borderMain], look.textMain],
  grey: [{ backgroundColor: Colors.gray4 }, look.textWhite],
} as const;

export type BoxButton = {
  text: string;
  onPress: () => void;
  look?: keyof typeof LOOKS;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Its action runs: a spinner stands in the label's place. */
  loading?: boolean;
};

type ButtonsProps = {
  buttons: readonly BoxButton[];
  /** Side by side, sharing the width. */
  inRow?: boolean;
  /** Only as wide as their labels. */
  compact?: boolean;
  capitals?: boolean;
};

function Buttons({ buttons, inRow, compact, capitals }: ButtonsProps) {
  const last = buttons.at(-1)?.look;
  /** A button that is only its words brings room of its own. */
  const open = !inRow && (last === 'plain' || last === 'underlined');
  return (
    <View
      style={[dialogStyle.action, styles.buttons, open && styles.open, compact && styles.centred, inRow && styles.row]}
    >
      {buttons.map(({ text, onPress, look: name = 'main', style, textStyle, loading }, index) => {
        const [fill, ink] = LOOKS[name];
        return (
          <PillButton
            key={index}
            text={text}
            onPress={onPress}
            loading={loading}
            style={[look.button, styles.button, fill, inRow && !compact && styles.share, style]}
            textStyle={[look.text, ink, capitals && styles.capitals, textStyle]}
          />
        );
      })}
    </View>
  );
}

export type MessageBoxProps = Omit<PopupProps, 'onBackdrop' | 'onBack'> &
  Partial<ButtonsProps> & {
    title?: string;
    /** What a box without a title is called by those who only hear it. */
    name?: string;
    /** How round the card is, above and below. */
    corners?: readonly [top: number, bottom: number];
    /** Asked for by a tap beside the box and by the phone's back key; without it only the buttons lead on. */
    onDismiss?: () => void;
    onPressCard?: () => void;
    /** Slides up instead of fading in. */
    fromBelow?: boolean;
    style?: StyleProp<ViewStyle>;
    children?: ReactNode;
  };

const ROUND = [Corners.sheet, Corners.sheet] as const;

/** The card in the middle of the screen that all messages and questions are shown on. */
export function MessageBox({ title, onDismiss, onPressCard, style, children, ...rest }: MessageBoxProps) {
  const { buttons = [], inRow, compact, capitals, fromBelow, name, corners = ROUND, ...popup } = rest;
  const pressCard = () => {
    Keyboard.dismiss();
    onPressCard?.();
  };
  const [top, bottom] = corners;
  const round = {
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
    borderBottomLeftRadius: bottom,
    borderBottomRightRadius: bottom,
  };
  const shut = useShut();
  const along = (from: number, to: number) => shut.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const motion = fromBelow
    ? { transform: [{ translateY: along(0, window.height) }] }
    : { opacity: along(1, 0), transform: [{ scale: along(1, 0.92) }] };
  return (
    <Popup
      {...popup}
      shut={shut}
      duration={fromBelow ? 300 : 200}
      align="center"
      onBackdrop={onDismiss}
      onBack={() => onDismiss?.()}
    >
      <Animated.View
        role="alertdialog"
        aria-modal
        aria-label={title || name || t('application.title_alert_notification')}
        style={[dialogStyle.body, styles.card, round, style, motion]}
      >
        <Pressable accessible={false} tabIndex={-1} onPress={pressCard} style={styles.inside}>
          {!!title && (
            <View style={dialogStyle.header}>
              <Text accessibilityRole="header" style={[dialogStyle.textHeader, capitals && styles.capitals]}>
                {title}
              </Text>
            </View>
          )}
          <ScrollView
            style={styles.body}
            contentContainerStyle={[dialogStyle.content, styles.content]}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
          >
            {children}
          </ScrollView>
          {!!buttons.length && <Buttons {...{ buttons, inRow, compact, capitals }} />}
        </Pressable>
      </Animated.View>
    </Popup>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  inside: { flexGrow: 1, flexShrink: 1 },
  body: { flexGrow: 1, flexShrink: 1 },
  content: { flexGrow: 1, justifyContent: 'center' },
  buttons: { gap: scaled(8) },
  open: { paddingBottom: scaled(8) },
  row: { flexDirection: 'row', justifyContent: 'center' },
  centred: { alignItems: 'center' },
  button: { paddingVertical: scaled(8), paddingHorizontal: scaled(24) },
  share: { flex: 1, paddingHorizontal: scaled(8) },
  capitals: { textTransform: 'uppercase' },
});
