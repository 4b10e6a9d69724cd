import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { Consent } from './Consent';

type Props = {
  checked: boolean;
  /** The box was pressed; its owner sets the tick. */
  onPress: () => void;
  text?: string;
  textLink?: string;
  onPressLink?: () => void;
};

/** Accepts what stands behind the link. A press on the text never ticks. */
export const CheckBoxConfirm = ({ checked, onPress, text = '', textLink = '', onPressLink }: Props) => (
  <View style={styles.row}>
    <Consent checked={checked} onPress={onPress} accessibilityLabel={`${text} ${textLink}`.trim()}>
      <TickMark checked={checked} size={scaled(24)} radius={Corners.mark} />
    </Consent>
    <Text style={styles.text}>
      {text}
      {onPressLink && (
        <>
          {' '}
          <Text accessibilityRole="link" onPress={onPressLink} style={styles.link}>
            {textLink}
          </Text>
        </>
      )}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(12), minHeight: 48, paddingVertical: scaled(8) },
  text: { flex: 1, lineHeight: 22 },
  link: { color: Colors.primary3, textDecorationLine: 'underline' },
});
