/*
 * Draws a round picture beside a text. With a title the text steps back to a smaller, quieter
 * style; without one it is the main line. The words take the width that is left, so a long text
 * wraps beside the circle.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

/** One thing to know, with a picture of it. */
export const Point = ({ icon, title, text }: { icon: IconName; title?: string; text: string }) => (
  <View style={styles.row}>
    <View style={styles.circle}>
      <Icon name={icon} size={24} color={Colors.brand} />
    </View>
    <View style={styles.words}>
      {!!title && <Text style={styles.title}>{title}</Text>}
      <Text style={title ? styles.detail : styles.text}>{text}</Text>
    </View>
  </View>
);

/**
 * Circle and icon both have fixed sizes, which leaves (44 - 24) / 2 = 10 around the icon; scaling
 * only one of them would change that.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaled(12) },
  circle: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.lightOrange2,
  },
  words: { flex: 1, justifyContent: 'center', gap: scaled(2) },
  title: { fontWeight: 'bold' },
  text: { lineHeight: 22 },
  detail: { fontSize: 14, lineHeight: 20, color: Colors.quiet },
});
