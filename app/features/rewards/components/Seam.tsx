import { StyleSheet, View } from 'react-native';
import { DashedLine } from '#/components/basics/DashedLine';
import { Colors } from '#/themes/colors';
import { Corners } from '#/themes/sizes';

/** Where a ticket would be torn: dashes between two notches that show what it lies on. */
export const Seam = () => (
  <View pointerEvents="none" style={styles.seam}>
    <View style={[styles.notch, styles.left]} />
    <DashedLine dashColor={Colors.gray10} />
    <View style={[styles.notch, styles.right]} />
  </View>
);

const NOTCH = 16;

const styles = StyleSheet.create({
  seam: { height: NOTCH, marginVertical: -NOTCH / 2, justifyContent: 'center', zIndex: 1 },
  notch: {
    position: 'absolute',
    width: NOTCH,
    height: NOTCH,
    borderRadius: Corners.round,
    backgroundColor: Colors.ground,
  },
  left: { left: -NOTCH / 2 },
  right: { right: -NOTCH / 2 },
});
