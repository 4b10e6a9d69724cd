import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type Props = { actions: readonly (readonly [icon: IconName, text: string, press: () => void])[] };

/** What can be done with the picture above, side by side. */
export const ActionTiles = ({ actions }: Props) => (
  <View style={styles.actions}>
    {actions.map(([icon, text, press]) => (
      <Touchable key={icon} onPress={press} style={styles.action}>
        <View style={styles.tile}>
          <Icon name={icon} size={24} color={Colors.brand} />
        </View>
        <Text style={styles.caption}>{text}</Text>
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', justifyContent: 'center', gap: scaled(32), marginTop: scaled(12) },
  action: { alignItems: 'center', minWidth: scaled(72), gap: scaled(6) },
  tile: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.card,
    backgroundColor: Colors.brandTint,
  },
  caption: { fontSize: 14, textAlign: 'center' },
});
