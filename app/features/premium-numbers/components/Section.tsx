/*
 * Puts a title, which screen readers announce as a header, above whatever children it is given.
 * Only the title is inset at the sides, so the children have to bring their own horizontal
 * padding.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

/** Facts or questions that belong together, under their name. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { paddingTop: scaled(16) },
  title: { paddingHorizontal: scaled(16), fontSize: 16, fontWeight: 'bold', color: Colors.brand },
});
