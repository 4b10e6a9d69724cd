import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import type { Shop } from '../records';

/** Where a voucher is accepted; only the first ones where there is no room for all. */
export const Shops = ({ shops, most }: { shops: readonly Shop[]; most?: number }) => (
  <View style={styles.list}>
    <Text
      style={styles.quiet}
    >{`${shops.length} ${t(shops.length > 1 ? 'loyalty_v2.shops' : 'loyalty_v2.shop')}:`}</Text>
    {shops.slice(0, most).map(({ name, address, locationName }, index) => (
      <View key={index} style={styles.shop}>
        <Icon name="map-marker" size={20} color={Colors.brand} />
        <View style={styles.fill}>
          <Text style={styles.name}>{(name || address || locationName || '').toLocaleUpperCase('vi')}</Text>
          <Text style={styles.quiet}>{address || locationName}</Text>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 14 },
  shop: { flexDirection: 'row', gap: 12 },
  fill: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: Colors.title_blue },
  quiet: { fontSize: 14, lineHeight: 19, color: Colors.quiet },
});
