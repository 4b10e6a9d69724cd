/*
 * Offers the camera, a photo and the customer's own code under three tabs, and hands what the
 * first two read to useScannedCode, which leads on from there. When a code comes to nothing, the
 * hook calls again, which wakes the reader of the current tab. The refs reach into those readers
 * and are filled only while their tab is drawn. The screen also reports each tab to analytics and
 * tidies up the basket and the transfer order when it is left.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { AppsflyerTracker, type AttributionData } from '#/analytics/AppsflyerTracker';
import { EventTracker } from '#/analytics/EventTracker';
import { Loader } from '#/components/basics/Loading';
import { onNativeThread } from '#/components/basics/motion';
import { Text } from '#/components/basics/Text';
import { QRCodeScanner, type QRCodeScannerHandle } from '#/components/codes/QRCodeScanner';
import { usePause } from '#/components/hooks/usePause';
import { useVisit } from '#/components/hooks/useVisit';
import { Page } from '#/components/pages/Page';
import { isComingDeeplink } from '#/core/deepLinks/pending';
import { useLoad } from '#/core/load';
import { navigationRef } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { leaveOrder } from '#/features/transfers/form/useOrder';
import { transferOperations } from '#/features/transfers/state/transfer';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { type PhotoHandle, ScanQrLibraryPicker } from '../components/ScanQrLibraryPicker';
import { ScanQrMyCodeTab } from '../components/ScanQrMyCodeTab';
import { ScanQrTabBar, ScanTab } from '../components/ScanQrTabBar';
import type { QrRoutes } from '../routes';
import { qrcodeOperations } from '../state/qrcode';
import { useScannedCode } from '../useScannedCode';

/**
 * Looked up by the tab's number, so the order counts. Each pair holds the event and the screen
 * name that goes with it.
 */
const VIEWS = [
  ['QR_PAYMENT_SCREENVIEW_SCAN_QR', 'scan_qr'],
  ['QR_PAYMENT_SCREENVIEW_QRCODE_INPUT', 'qrcode_input'],
  ['QR_PAYMENT_SCREENVIEW_UPLOAD_PICTURE', 'upload_picture'],
] as const;

/**
 * One inner list makes one row of logos. Its first name is also the row's key, so no two rows may
 * begin alike.
 */
const LOGOS = [
  ['qr_logo_qzb'],
  ['vietqr', 'vietqrcash'],
  ['vnpay', 'napas_qr', 'napas_247'],
] as const satisfies (keyof typeof Images)[][];

/** Pays by code: from the camera or a photo. The customer's own code is made here too. */
export default function ScanQrScreen({ route }: ScreenProps<QrRoutes['ScanQrScreen']>) {
  // Opened without params, the screen starts at the camera with the tab bar shown; cashQr takes
  // the bar away.
  const { index = ScanTab.scan, cashQr, previousScreenName } = route.params ?? {};
  // A deep link on its way wins over the index from the route. The function form asks when the
  // state is first made, not at every render.
  const [tab, setTab] = useState<number>(() => (isComingDeeplink(false) ? ScanTab.mine : index));
  const scanner = useRef<QRCodeScannerHandle>(null);
  const photo = useRef<PhotoHandle>(null);
  // Set when the visit begins and used up by the focus effect below; a ref, as nothing on the
  // screen depends on it.
  const byLink = useRef(false);
  // The camera is drawn only while this screen has the focus, so it does not go on reading beneath
  // a screen that was pushed over it.
  const isFocused = useIsFocused();
  const pause = usePause();

  // On the camera tab only the scanner is woken, as the photo ref is null there. On the photo tab
  // the picker opens after a second pause: again(3000) waits 3000 and then 300.
  const again = async (ms = 0) => {
    await pause(ms);
    scanner.current?.reactivate();
    if (!photo.current) return;
    await pause(300);
    photo.current.open();
  };
  // Both readers share one hook; the tab decides only under which events the outcome is reported.
  const { read, busy } = useScannedCode({ source: tab === ScanTab.photo ? 'UPLOAD' : 'SCAN_QRCODE', again });

  const open = () => {
    byLink.current = isComingDeeplink();
    EventTracker.log('qrcode_screen_selection', { data: { screen_name: 'ScanQrScreen' } });
  };
  // With two scanners in the stack, leaving the upper one still finds a route of this name, and
  // the basket stays. Leaving the last one finds none, and the basket is cleared together with the
  // loan offer.
  const close = () => {
    // The basket belongs to the scanner that began it, which may lie further down.
    if (!navigationRef.getRootState()?.routes.some(({ name }) => name === route.name))
      dispatch(qrcodeOperations.reset());
    // An account that is still being looked up belongs to nobody's next transfer.
    leaveOrder();
  };
  useVisit(route.key, open, close);
  // A transfer that was scanned asks for them again where this fails.
  useLoad(transferOperations.getRolloutAcc);

  // The effect runs at each focus and whenever its callback changes, so a change of tab counts as
  // a new view. Without useCallback every render would be reported.
  useFocusEffect(
    useCallback(() => {
      const [event, screen_name] = VIEWS[tab as 0 | 1 | 2] ?? VIEWS[0];
      const data: AttributionData = { screen_name };
      // The previous screen is told once: the flag falls with the first view of the customer's own
      // code, and later views go without it.
      if (tab === ScanTab.mine && byLink.current) {
        byLink.current = false;
        if (previousScreenName) data.previous_screen_name = previousScreenName as AttributionData['screen_name'];
      }
      AppsflyerTracker.logScreenViewEvent(event, data);
    }, [tab, previousScreenName]),
  );

  // A second tap on the photo tab opens the picker again. On the other tabs the ref is null and
  // such a tap does nothing.
  const choose = (next: number) => {
    if (next === tab) photo.current?.open();
    setTab(next);
  };

  return (
    <Page title="QRCode" subTitle={tab === ScanTab.mine ? t('qrcode.make_code') : undefined}>
      {tab === ScanTab.scan && (
        <View style={styles.scan}>
          {LOGOS.map((row) => (
            <View key={row[0]} style={styles.logos}>
              {row.map((name) => (
                <Image key={name} source={Images[name]} resizeMode="contain" style={styles.logo} />
              ))}
            </View>
          ))}
          <Text style={styles.text}>{t('qrcode.aim')}</Text>
          {isFocused && (
            <Window>
              <QRCodeScanner ref={scanner} onRead={({ data }) => void read(data)} />
            </Window>
          )}
        </View>
      )}
      {tab === ScanTab.mine && <ScanQrMyCodeTab />}
      {tab === ScanTab.photo && <ScanQrLibraryPicker ref={photo} onRead={read} onCancel={() => setTab(ScanTab.scan)} />}
      {!cashQr && <ScanQrTabBar tab={tab} onChange={choose} />}
      <Loader modalVisible={busy} />
    </Page>
  );
}

/**
 * Each entry pins a small square to one corner of the target and draws its two outer sides;
 * together they look like a frame.
 */
const CORNERS = [
  { top: 0, left: 0, borderTopWidth: 4, borderLeftWidth: 4 },
  { top: 0, right: 0, borderTopWidth: 4, borderRightWidth: 4 },
  { bottom: 0, left: 0, borderBottomWidth: 4, borderLeftWidth: 4 },
  { bottom: 0, right: 0, borderBottomWidth: 4, borderRightWidth: 4 },
];

/** The camera's picture, with the place for the code marked in it. */
function Window({ children }: { children: React.ReactNode }) {
  // Kept in state so that every render uses the same value; one made in the body would start again
  // at 0.
  const [opacity] = useState(() => new Animated.Value(0));
  // Fades the picture in over half a second. The window is mounted anew when the focus returns, so
  // the fade plays again.
  useEffect(() => Animated.timing(opacity, { toValue: 1, duration: 500, ...onNativeThread }).start(), [opacity]);
  return (
    <Animated.View style={[styles.window, { opacity }]}>
      {children}
      <View pointerEvents="none" style={styles.target}>
        {CORNERS.map((corner, index) => (
          <View key={index} style={[styles.corner, corner]} />
        ))}
      </View>
    </Animated.View>
  );
}

/**
 * The target lies over the picture without taking up room. It sets no edges of its own, so the
 * window's alignment centres it.
 */
const styles = StyleSheet.create({
  scan: { flex: 1 },
  logos: { flexDirection: 'row', justifyContent: 'center', gap: scaled(20), marginTop: scaled(10) },
  logo: { width: scaled(92), height: scaled(28) },
  text: { marginVertical: scaled(12), marginHorizontal: scaled(24), lineHeight: scaled(20), textAlign: 'center' },
  window: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.black1 },
  target: { position: 'absolute', width: scaled(230), height: scaled(230) },
  corner: { position: 'absolute', width: scaled(36), height: scaled(36), borderColor: Colors.white },
});
