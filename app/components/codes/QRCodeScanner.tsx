/*
 * Shows the camera once its use is allowed, asks for that by itself when it may, and otherwise
 * offers the way to the app's settings. Each QR code meets a gate that closes on the first read
 * and opens again only through the handle.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { t } from '#/core/translator';
import { CameraView, useCameraPermissions } from '#/platform/camera';
import { openAppSettings } from '#/platform/links';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

export type QRCodeScannerHandle = { reactivate: () => void };

type Props = {
  onRead: (code: { data: string }) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<QRCodeScannerHandle>;
};

/** Reports one code and then rests until its owner has dealt with it and calls `reactivate`. */
export function QRCodeScanner({ onRead, style, ref }: Props) {
  const [permission, ask] = useCameraPermissions();
  // A ref, because the camera can report the same code again before anything is drawn; state would
  // let it through.
  const resting = useRef(false);
  useImperativeHandle(ref, () => ({
    reactivate: () => {
      resting.current = false;
    },
  }));
  // Falsy while the permission is not known yet: nothing is asked then, and the dark area stays
  // empty.
  const mayAsk = permission && !permission.granted && permission.canAskAgain;
  useEffect(() => {
    if (mayAsk) ask();
  }, [mayAsk]);

  if (!permission?.granted)
    return (
      <View style={[styles.camera, styles.closed, style]}>
        {!!permission && !permission.canAskAgain && (
          <>
            <Text style={styles.reason}>{t('camera.not_allowed')}</Text>
            <PillButton text={t('camera.open_settings')} onPress={openAppSettings} />
          </>
        )}
      </View>
    );
  return (
    <CameraView
      style={[styles.camera, style]}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => {
        if (resting.current || !data) return;
        // Set before the owner is called, so that a `reactivate` from within `onRead` is not
        // undone.
        resting.current = true;
        onRead({ data });
      }}
    />
  );
}

const styles = StyleSheet.create({
  camera: { flex: 1, minHeight: 200 },
  closed: { alignItems: 'center', justifyContent: 'center', gap: scaled(16), backgroundColor: Colors.black1 },
  reason: { color: Colors.white, textAlign: 'center', marginHorizontal: scaled(24) },
});
