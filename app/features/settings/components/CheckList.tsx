import { Image, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

type Props = {
  checked?: boolean;
  onPress?: () => void;
  size?: number;
  text?: string;
  textSize?: number;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  color?: string;
  accessibilityLabel?: string;
};

/** A tick box. It shows its owner's choice; a press only asks for the other one. */
export function CheckList({ checked = false, onPress, size = 20, text, textSize = 14, textStyle, ...rest }: Props) {
  const side = scaled(size);
  return (
    <Touchable
      wait={0}
      onPress={onPress}
      hitSlop={12}
      accessibilityRole="checkbox"
      accessibilityState={{ checked }}
      accessibilityLabel={rest.accessibilityLabel ?? text}
      style={[styles.row, !text && { width: side }, { minHeight: side }, rest.style]}
    >
      <Image source={checked ? Images.checkbox : Images.checkbox_empty} style={{ width: side, height: side }} />
      {!!text && <Text style={[{ fontSize: textSize }, textStyle]}>{text}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
