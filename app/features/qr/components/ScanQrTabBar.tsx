import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

export const ScanTab = { scan: 0, mine: 1, photo: 2 } as const;

const TABS: readonly [icon: IconName, label: TextKey][] = [
  ['qr_quet', 'qrcode.scan'],
  ['qr_code', 'qrcode.gen_qr'],
  ['qr_galery', 'qrcode.scan_picture'],
];

type Props = { tab: number; onChange: (tab: number) => void };

export const ScanQrTabBar = ({ tab, onChange }: Props) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {TABS.map(([icon, label], index) => {
      const color = index === tab ? Colors.brand : Colors.gray8;
      return (
        <Touchable
          key={label}
          wait={0}
          accessibilityRole="tab"
          aria-selected={index === tab}
          onPress={() => onChange(index)}
          style={styles.tab}
        >
          <Icon name={icon} size={26} color={color} />
          <Text numberOfLines={1} style={[styles.label, { color }]}>
            {t(label)}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: Colors.line, backgroundColor: Colors.white },
  tab: { flex: 1, alignItems: 'center', gap: scaled(4), paddingVertical: scaled(10) },
  label: { fontSize: 12, fontWeight: '600' },
});
