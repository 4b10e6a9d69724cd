import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';
import { Corners } from '#/themes/sizes';

type Props = {
  text: string;
  onPress?: () => void;
  disabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  childContainer?: StyleProp<ViewStyle>;
};

/** The plain button of the games. */
export const ButtonGame = ({ text, onPress, disabled, textStyle, containerStyle, childContainer }: Props) => (
  <Touchable onPress={onPress} disabled={disabled} style={containerStyle}>
    <View style={[styles.box, childContainer]}>
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  box: {
    width: '100%',
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: 12,
    borderRadius: Corners.round,
    backgroundColor: Colors.white,
  },
  text: { fontWeight: 'bold', color: Colors.white, textAlign: 'center' },
});
