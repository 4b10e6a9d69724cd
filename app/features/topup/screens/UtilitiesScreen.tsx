import { StyleSheet, View } from 'react-native';
import { MenuItem } from '#/components/lists/MenuItem';
import { Topbar } from '#/components/pages/Topbar';
import { Colors } from '#/themes/colors';

const SERVICES = [
  ['plane', 'Vé máy bay'],
  ['icon-ve-tauxe', 'Vé tàu xe'],
  ['icon-khachsan', 'Khách sạn'],
  ['mathe', 'Vé xem phim'],
] as const;

/** What may be sold here one day. Nothing leads here yet. */
export default function UtilitiesScreen() {
  return (
    <View style={styles.page}>
      <Topbar title="Tiện ích" />
      {SERVICES.map(([icon, text]) => (
        <MenuItem key={text} icon={icon} text={text} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.ground } });
