/*
 * Draws a label with a value, other content or both beneath it, and nothing at all where both are
 * absent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';

/**
 * An empty text counts as absent. An element passed as children counts as present even if it draws
 * nothing, and the label then stands alone.
 */
type Props = { label: string; value?: string; children?: ReactNode };

/** One fact under its name. What is absent takes no line. */
export const Fact = ({ label, value, children }: Props) =>
  (!!value || !!children) && (
    <View style={styles.fact}>
      <Text style={styles.label}>{label}</Text>
      {!!value && (
        <Text selectable style={styles.value}>
          {value}
        </Text>
      )}
      {children}
    </View>
  );

const styles = StyleSheet.create({
  fact: { gap: 2 },
  label: { fontSize: 14, lineHeight: 19, color: Colors.quiet },
  value: { fontSize: 16, lineHeight: 23, fontWeight: '600', color: Colors.title_blue },
});
