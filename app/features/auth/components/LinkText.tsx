import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';

/** A quiet way beside the main one. */
export const LinkText = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable accessibilityRole="link" onPress={onPress} style={{ alignSelf: 'center', minHeight: 44, padding: 12 }}>
    <Text style={{ color: Colors.second, textDecorationLine: 'underline', textAlign: 'center' }}>{text}</Text>
  </Touchable>
);
