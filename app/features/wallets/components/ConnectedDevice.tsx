/*
 * Lists the devices that hold a card, with picture, name and kind, and renders nothing when there
 * are none. It shows what it is given and marks every entry as linked, so entries have to be
 * filtered beforehand, as getConnectedDevices does by card and token status.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners, Type } from '#/themes/sizes';
import type { AddedWalletCard } from '../applePay';

/** The kinds of device that the bank tells apart. */
const KINDS: Record<string, readonly [picture: keyof typeof Images, name: string] | undefined> = {
  IPHONE: ['applePayPhoneDevice', 'iPhone'],
  IPAD: ['applePayPhoneDevice', 'iPad'],
  IWATCH: ['applePayWatchDevice', 'Apple Watch'],
};

/** Everything that pays with the card. */
export const ConnectedDevice = ({ connectedDevices }: { connectedDevices: readonly AddedWalletCard[] }) =>
  connectedDevices.length > 0 && (
    <View style={styles.block}>
      <Text style={styles.title}>{t('apple_pay_intro.title_device_list')}</Text>
      {connectedDevices.map(({ deviceId, deviceName, deviceType }, index) => {
        // A type that isn't in KINDS yields an empty array, so both values are undefined: picture
        // and kind are left out and the device's own name stands alone.
        const [picture, kind] = KINDS[deviceType] ?? [];
        // The key is deviceId, so a device may occur only once in the list. An empty deviceName
        // falls back to the kind: an IPAD without a name shows "iPad" on both lines.
        return (
          <View key={deviceId} style={[styles.row, index > 0 && styles.line]}>
            {picture && <Image source={Images[picture]} resizeMode="contain" style={styles.picture} />}
            <View style={styles.texts}>
              <Text style={styles.name}>{deviceName || kind}</Text>
              {!!kind && <Text style={styles.quiet}>{kind}</Text>}
            </View>
            <Text style={styles.quiet}>{t('apple_pay_intro.is_linked')}</Text>
          </View>
        );
      })}
    </View>
  );

/**
 * The texts take the width left over, which keeps the "linked" label at the right edge even when
 * the picture is missing.
 */
const styles = StyleSheet.create({
  block: {
    marginVertical: scaled(12),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.ground,
  },
  title: { marginBottom: scaled(4), fontSize: Type.body, fontWeight: '600' },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(12), minHeight: 52 },
  line: { borderTopWidth: 1, borderTopColor: Colors.line },
  picture: { width: 24, height: 24 },
  texts: { flex: 1 },
  name: { fontWeight: '600' },
  quiet: { fontSize: Type.caption, color: Colors.quiet },
});
