import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { MarkedText } from '#/components/basics/MarkedText';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

/** What the customer should know before going on. */
export const NoticeBox = ({ children }: { children: string }) => (
  <View style={styles.box}>
    <Icon name="info" size={18} color={Colors.brand} />
    <MarkedText style={styles.text} boldStyle={{ color: Colors.brand }}>
      {children}
    </MarkedText>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: scaled(8),
    marginTop: scaled(12),
    marginHorizontal: scaled(16),
    padding: scaled(12),
    borderRadius: Corners.card,
    backgroundColor: Colors.brandTint,
  },
  text: { flex: 1, fontSize: 14, lineHeight: 20 },
});
