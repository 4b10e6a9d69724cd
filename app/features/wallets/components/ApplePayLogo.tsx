/*
 * Draws two logos in a centred row with a thin line between them, taking no props and holding no
 * state.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

/** The bank's mark beside that of the wallet. */
export const ApplePayLogo = () => (
  <View style={styles.row}>
    <Image source={Images.logo} resizeMode="contain" style={styles.bank} />
    <View style={styles.line} />
    <Image source={Images.applePay} resizeMode="contain" style={styles.wallet} />
  </View>
);

/**
 * The logos and the line have fixed sizes, while the gap and top margin go through scaled.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: scaled(16), marginTop: scaled(12) },
  bank: { width: 73, height: 35 },
  line: { width: 1, height: 24, backgroundColor: Colors.line },
  wallet: { width: 58, height: 24 },
});
