/*
 * Lays out pairs of label and value in a white block with rounded lower corners, with a line
 * between rows but none after the last.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type Props = {
  /**
   * The label is also the React key, so it must be unique within one list. Only a string is
   * wrapped in a styled Text and takes the color; other content is drawn as it comes, so a number
   * has to be passed as a string.
   */
  infos: readonly { label: string; content?: ReactNode }[];
  /** Of the values. */
  color?: string;
};

/** Facts of an account, one a line. */
export const InfoRows = ({ infos, color }: Props) => (
  <View style={styles.block}>
    {infos.map(({ label, content }, index) => (
      <View key={label} style={[styles.row, index < infos.length - 1 && styles.line]}>
        <Text style={styles.label}>{label}</Text>
        {typeof content === 'string' ? <Text style={[styles.content, !!color && { color }]}>{content}</Text> : content}
      </View>
    ))}
  </View>
);

/**
 * The label gives way and wraps while the value keeps its width, up to 60% of the row.
 */
const styles = StyleSheet.create({
  block: {
    paddingHorizontal: scaled(16),
    backgroundColor: Colors.white,
    borderBottomLeftRadius: Corners.card,
    borderBottomRightRadius: Corners.card,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaled(12),
    minHeight: scaled(48),
    paddingVertical: scaled(8),
  },
  line: { borderBottomWidth: 1, borderBottomColor: Colors.line },
  label: { flexShrink: 1, fontSize: 14, fontWeight: '600', color: Colors.faint },
  content: {
    flexShrink: 0,
    maxWidth: '60%',
    fontSize: 14,
    fontWeight: 'bold',
    color: Colors.black,
    textAlign: 'right',
  },
});
