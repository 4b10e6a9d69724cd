import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Popup, useShut } from '#/components/sheets/Popup';
import { t } from '#/core/translator';
import { Endless } from '#/platform/Endless';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';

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

type LayerProps = { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Covers the view around it and takes every touch, so that nothing underneath can be used meanwhile. */
function Layer({ style, children = <LoadingMark /> }: LayerProps) {
  return (
    <View accessibilityViewIsModal onStartShouldSetResponder={() => true} style={[styles.layer, style]}>
      {children}
    </View>
  );
}

export const Loading = ({ style }: { style?: StyleProp<ViewStyle> }) => <Layer style={[{ zIndex: 1000 }, style]} />;

/** Hides a screen while its first data loads, or dims it with a colour that lets it through. */
export const AnimatedLoadingScreen = ({ color = Colors.white }: { color?: string }) => (
  <Layer style={{ zIndex: 9, backgroundColor: color }} />
);

export const AnimatedLoadingOverlay = () => <Layer style={{ zIndex: 99, backgroundColor: Colors.veilLight }} />;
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
  return count > 0 && <Layer style={{ zIndex: 9, backgroundColor: Colors.veil }} />;
}

type LoaderProps = {
  modalVisible?: boolean;
  animationType?: 'none' | 'slide' | 'fade';
  /** The turning mark alone, within the caller's layout. */
  usingRaw?: boolean;
};

/** Leaving a screen by the phone's back key would not stop what it waits for. */
const stay = () => {};

/** The waiting window over the whole app. */
export function Loader({ modalVisible = false, animationType = 'fade', usingRaw }: LoaderProps) {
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
      <LoadingMark />
    </Popup>
  );
}

const styles = StyleSheet.create({
  mark: { width: 70, height: 70 },
  middle: { position: 'absolute', top: '50%', left: '50%', marginTop: -35, marginLeft: -35 },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
