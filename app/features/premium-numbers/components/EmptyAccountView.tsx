import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

/** Says that there is nothing to show; the children lead on from there. */
export const EmptyAccountView = ({ text, children }: { text: string; children?: ReactNode }) => (
  <View style={styles.box}>
    <Image source={Images.icEmptyQuilla} resizeMode="contain" style={styles.picture} />
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: scaled(20), padding: scaled(32) },
  picture: { width: scaled(188), height: scaled(138) },
  text: { lineHeight: 22, textAlign: 'center', color: Colors.gray400 },
});
