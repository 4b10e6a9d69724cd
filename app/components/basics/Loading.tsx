import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Overlay } from '#/components/sheets/Overlay';
import { Popup, useShut } from '#/components/sheets/Popup';
import { t } from '#/core/translator';
import { Endless } from '#/platform/Endless';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { Text } from './Text';

/** The turning mark that says that the app is at work. */
export function LoadingMark({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View accessible accessibilityRole="progressbar" accessibilityLabel={t('spoken.loading')} style={style}>
      <Endless motion="turn" duration={1100} style={styles.mark}>
        <Image source={Images.loading} style={styles.mark} />
      </Endless>
    </View>
  );
}

/** Covers its page, so that nothing on it can be used meanwhile. */
export const Loading = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Overlay onPage>
    <View style={[styles.layer, style]}>
      <LoadingMark />
    </View>
  </Overlay>
);

/** Stands in the place of what is still loading. */
export const AnimatedLoadingScreen = ({ color = Colors.white }: { color?: string }) => (
  <View style={[styles.layer, { zIndex: 9, backgroundColor: color }]}>
    <LoadingMark />
  </View>
);

export const AnimatedLoadingOverlay = () => <Loading style={{ backgroundColor: Colors.veilLight }} />;
export { AnimatedLoadingOverlay as LottieLoadingOverlay };

export type LoadingHandle = { showLoading: () => void; hideLoading: () => void; forceHideLoading: () => void };

/** Goes away with the last of the requests that it was shown for. */
export function LoadingWithoutModal({ ref }: { ref?: Ref<LoadingHandle> }) {
  const [count, setCount] = useState(0);
  useImperativeHandle(ref, () => ({
    showLoading: () => setCount((now) => now + 1),
    hideLoading: () => setCount((now) => Math.max(0, now - 1)),
    forceHideLoading: () => setCount(0),
  }));
  return count > 0 && <Loading style={{ backgroundColor: Colors.veil }} />;
}

type LoaderProps = {
  modalVisible?: boolean;
  animationType?: 'none' | 'slide' | 'fade';
  /** The turning mark alone, within the caller's layout. */
  usingRaw?: boolean;
  /** Why it may take longer. */
  text?: string;
};

/** Leaving a screen by the phone's back key would not stop what it waits for. */
const stay = () => {};

/** The waiting window over the whole app. */
export function Loader({ modalVisible = false, animationType = 'fade', usingRaw, text }: LoaderProps) {
  const shut = useShut();
  if (usingRaw) return <LoadingMark style={styles.middle} />;
  return (
    <Popup
      visible={modalVisible}
      shut={shut}
      duration={animationType === 'none' ? 0 : 200}
      align="center"
      onBack={stay}
    >
      <View style={!!text && styles.card}>
        <LoadingMark style={styles.own} />
        {!!text && <Text style={styles.text}>{text}</Text>}
      </View>
    </Popup>
  );
}

const styles = StyleSheet.create({
  mark: { width: 70, height: 70 },
  own: { alignSelf: 'center' },
  card: {
    maxWidth: scaled(280),
    gap: scaled(16),
    padding: scaled(24),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  text: { textAlign: 'center' },
  middle: { position: 'absolute', top: '50%', left: '50%', marginTop: -35, marginLeft: -35 },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
