/*
 * Scans a QR code for a transaction number and replaces itself with SoftTokenGenOTP for that
 * number. A code without a usable number gives a toast and starts the scanner again, and the
 * button leads to typing the number instead.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { onNativeThread } from '#/components/basics/motion';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { QRCodeScanner, type QRCodeScannerHandle } from '#/components/codes/QRCodeScanner';
import { usePause } from '#/components/hooks/usePause';
import { Page } from '#/components/pages/Page';
import { replace } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { behindPin } from '../components/behindPin';

/** Reads which transaction a code is wanted for. */
function SoftTokenScanQr() {
  const scanner = useRef<QRCodeScannerHandle>(null);
  // The initializer function runs once, so every render shares one animated value and the fade-in
  // is not restarted.
  const [opacity] = useState(() => new Animated.Value(0));
  const pause = usePause();
  useEffect(() => Animated.timing(opacity, { toValue: 1, duration: 500, ...onNativeThread }).start(), [opacity]);

  const read = async ({ data }: { data: string }) => {
    const { tranId } = Utils.converIsoToJSON(data);
    // Only digits pass: 12345 goes on, while 12a fails, and so does a missing number, which String
    // turns into 'undefined'.
    if (/^\d+$/.test(String(tranId))) return replace('SoftTokenGenOTP', { tranId: String(tranId), isProven: true });
    Utils.toast(t('softtoken.no_transaction'));
    // Two seconds give time to read the toast and move the camera before the same code could be
    // read again.
    await pause(2000);
    scanner.current?.reactivate();
  };
  return (
    <Page title={t('softtoken.qrscan')}>
      <Text style={styles.text}>{t('softtoken.desc_qr')}</Text>
      <View style={styles.middle}>
        <Animated.View style={[styles.window, { opacity }]}>
          <QRCodeScanner ref={scanner} onRead={read} />
        </Animated.View>
      </View>
      <ConfirmButton
        text={t('softtoken.enter_tranid')}
        onPress={() => replace('SoftTokenTranId', { isProven: true })}
      />
    </Page>
  );
}

export default behindPin(SoftTokenScanQr);

/**
 * Worked out once when the module loads and used for width and height, so the window is square: a
 * screen 400 wide gives 288.
 */
const side = window.width * 0.72;

const styles = StyleSheet.create({
  text: { padding: scaled(24), fontSize: 16, lineHeight: 22, textAlign: 'center' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  window: { width: side, height: side, borderRadius: Corners.card, overflow: 'hidden' },
});
