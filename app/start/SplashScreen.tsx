import { useEffect, useRef } from 'react';
import { Animated, Easing, Image, StyleSheet, View } from 'react-native';
import { onNativeThread } from '#/components/basics/motion';
import { tracking } from '#/core/tracking';
import { Utils } from '#/core/utils';
import { leaveLaunchScreen } from '#/platform/launchScreen';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';

/** The bank's greeting while the app gets ready. */
export function SplashScreen() {
  const shown = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    tracking.splashShown?.();
    Animated.timing(shown, {
      toValue: 1,
      duration: 500,
      easing: Easing.out(Easing.cubic),
      ...onNativeThread,
    }).start();
    return () => tracking.splashClosed?.();
  }, [shown]);
  const rise = shown.interpolate({ inputRange: [0, 1], outputRange: [Utils.getRatioDimension(40), 0] });
  return (
    <View style={styles.screen} onLayout={leaveLaunchScreen}>
      <Image source={Images.logo} style={styles.logo} resizeMode="contain" accessibilityLabel="Logo" />
      <Animated.Image
        source={Images.welcome}
        style={[styles.welcome, { opacity: shown, transform: [{ translateY: rise }] }]}
        resizeMode="contain"
        accessibilityIgnoresInvertColors
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: Colors.white },
  logo: { width: 200, height: 80, marginTop: Utils.getRatioDimension(100) },
  welcome: {
    width: Utils.getRatioDimension(600),
    maxWidth: '100%',
    flex: 1,
    marginTop: Utils.getRatioDimension(40),
  },
});
