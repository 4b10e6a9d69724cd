import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Corners } from '#/themes/sizes';
import type { Place } from '../places';

/** What a place is and where, above its sign; a press leads there. */
export const BranchNote = ({ place: { name = '', comments = '' } }: { place: Place }) => (
  <View style={styles.note}>
    <Text selectable style={styles.text}>
      <Text style={styles.name}>{name.trim()}</Text>
      {`.\n${comments.trim()}`}
    </Text>
    <Text style={styles.way}>{t('product.atm.open_outside')}</Text>
  </View>
);

/** Where the customer is. */
export const MySign = () => (
  <View accessible accessibilityRole="image" accessibilityLabel={t('product.atm.my_location')} style={styles.me} />
);
export const MyNote = () => <Text style={styles.text}>{t('product.atm.my_location')}</Text>;

const styles = StyleSheet.create({
  note: { width: 220, gap: 8 },
  text: { fontSize: 14, lineHeight: 19, textAlign: 'center', color: Colors.quiet },
  name: { fontWeight: 'bold', color: Colors.text },
  way: { fontSize: 14, fontWeight: '600', textAlign: 'center', color: Colors.brand },
  me: {
    width: 18,
    height: 18,
    borderRadius: Corners.round,
    borderWidth: 3,
    borderColor: Colors.white,
    backgroundColor: Colors.info,
  },
});
