/*
 * Draws a white, rounded card with a bold title above the children it is given; the gap is set on
 * the card, so the children need no margins to stand apart from the title.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { OwnCorners } from '#/themes/sizes';

export const QuestionCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    margin: scaled(16),
    padding: scaled(16),
    gap: scaled(24),
    borderRadius: OwnCorners.halden,
    backgroundColor: Colors.white,
  },
  title: { lineHeight: 20, fontSize: 14, fontWeight: 'bold', color: Colors.orangeVIP },
});
