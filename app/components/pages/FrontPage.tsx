import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { useGroundBelow } from './ClearPage';

/** The bank's front: what people see before they are in. */
export const FrontPage = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <LinearGradient
    colors={[Colors.brandTint, Colors.brandFaint, Colors.white]}
    locations={[0, 0.35, 0.7]}
    style={[styles.page, useGroundBelow()]}
  >
    <StatusBar style="dark" />
    <View style={[styles.glow, styles.large]} />
    <View style={[styles.glow, styles.small]} />
    <View style={styles.waves}>
      <Svg width="100%" height="100%" viewBox="0 0 414 150" preserveAspectRatio="none">
        <Path d="M0 62C70 20 150 14 226 42S364 84 414 50V150H0Z" fill={Colors.brandFaint} />
        <Path d="M0 104C86 60 158 74 236 94S360 112 414 84V150H0Z" fill={Colors.brandTint} />
      </Svg>
    </View>
    <View style={[styles.content, style]}>{children}</View>
  </LinearGradient>
);

const circle = (side: number) => ({ width: scaled(side), height: scaled(side), borderRadius: scaled(side / 2) });

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
  glow: { position: 'absolute', backgroundColor: Colors.brandPressed, opacity: 0.5 },
  large: { ...circle(250), top: scaled(-90), right: scaled(-70) },
  small: { ...circle(96), top: scaled(120), left: scaled(-52) },
  waves: { position: 'absolute', left: 0, right: 0, bottom: 0, height: scaled(150), pointerEvents: 'none' },
});
