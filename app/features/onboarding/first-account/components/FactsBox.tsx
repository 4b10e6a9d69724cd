import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners, Type } from '#/themes/sizes';

/** Facts that belong together, under their heading. */
export const FactsBox = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.box}>
    <Text accessibilityRole="header" style={styles.heading}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: { marginTop: scaled(16), borderRadius: Corners.card, borderWidth: 1, borderColor: Colors.line },
  heading: { paddingTop: scaled(12), paddingHorizontal: scaled(16), fontSize: Type.strong, fontWeight: 'bold' },
});
