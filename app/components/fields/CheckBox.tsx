import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { Colors } from '#/themes/colors';
import { Metrics } from '#/themes/metrics';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { Consent } from './Consent';
import { Choice } from './Radio';

type Props = {
  checked?: boolean;
  onPress?: () => void;
  size?: number;
  text?: string;
  textSize?: number;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  color?: string;
  isCheckNew?: boolean;
  /** The customer has to agree to this before going on. */
  isConsent?: boolean;
  accessibilityLabel?: string;
};

/** A round tick mark. It never ticks itself: the owner changes `checked`. */
export function CheckBox({ checked = false, size = 20, text, textSize = 14, textStyle, style, color, ...rest }: Props) {
  const { isCheckNew, isConsent, ...row } = rest;
  const Row = isConsent ? Consent : Choice;
  return (
    <Row role="checkbox" checked={checked} accessibilityLabel={text} {...row}>
      <TickMark
        checked={checked}
        size={scaled(size)}
        color={color}
        radius={isCheckNew ? Corners.mark : undefined}
        style={style}
      />
      {!!text && (
        <Text
          style={[
            { flexShrink: 1, marginHorizontal: Metrics.tiny, fontSize: textSize, color: Colors.textBlack },
            textStyle,
          ]}
        >
          {text}
        </Text>
      )}
    </Row>
  );
}
