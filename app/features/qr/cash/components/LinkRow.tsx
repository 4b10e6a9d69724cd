import { StyleSheet } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type Props = { icon: IconName; text: string; onPress: () => void };

/** Leads on from what a screen says. */
export const LinkRow = ({ icon, text, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Icon name={icon} size={24} color={Colors.brand} />
    <Text style={styles.text}>{text}</Text>
    <Icon name="icon-detail" size={20} color={Colors.brand} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    minHeight: 56,
    marginHorizontal: scaled(16),
    marginTop: scaled(12),
    paddingHorizontal: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  text: { flex: 1, fontWeight: '600' },
});
