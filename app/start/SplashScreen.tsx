import { Image, StyleSheet, View } from 'react-native';
import { Arrival } from '#/platform/Arrival';
import { leaveLaunchScreen } from '#/platform/launchScreen';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

/** The bank's greeting while the app gets ready. */
export const SplashScreen = () => (
  <View style={styles.screen} onLayout={leaveLaunchScreen}>
    <Image source={Images.logo} style={styles.logo} resizeMode="contain" accessibilityLabel="Logo" />
    <Arrival from={scaled(40)} duration={500} style={styles.welcome}>
      <Image source={Images.welcome} style={styles.picture} resizeMode="contain" accessibilityIgnoresInvertColors />
    </Arrival>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: Colors.white },
  logo: { width: 200, height: 80, marginTop: scaled(100) },
  welcome: {
    width: scaled(600),
    maxWidth: '100%',
    flex: 1,
    marginTop: scaled(40),
  },
  picture: { width: '100%', height: '100%' },
});
