import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Text } from './Text';
import { Touchable } from './Touchable';

type Props = {
  text: string;
  onPress: () => void;
  disabled?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A quiet way beside the main one. */
export const TextLink = ({ text, color = Colors.brand, style, textStyle, ...press }: Props) => (
  <Touchable {...press} style={[styles.press, style]}>
    <Text style={[styles.text, { color }, textStyle]}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  press: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: scaled(12) },
  text: { fontWeight: '600', textAlign: 'center' },
});
