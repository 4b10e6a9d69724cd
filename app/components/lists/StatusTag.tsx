/*
 * Draws a status in a word or two as a small rounded label. The kind picks a pair of colours from
 * one table, and the same table gives the kinds that callers may name.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners, Type } from '#/themes/sizes';

/**
 * Each pair holds the text colour first and the background second; StatusTag takes them apart by
 * position.
 */
const KINDS = {
  done: [Colors.successInk, Colors.successTint],
  running: [Colors.warning, Colors.warningTint],
  refused: [Colors.errorInk, Colors.errorTint],
  news: [Colors.chart1, Colors.infoTint],
  wanted: [Colors.wantedInk, Colors.wantedTint],
  quiet: [Colors.quiet, Colors.ground],
} as const;

export type StatusKind = keyof typeof KINDS;

/** How far something is, in one or two words. */
export function StatusTag({ kind, text }: { kind: StatusKind; text?: string | null }) {
  const [color, backgroundColor] = KINDS[kind];
  // Null, undefined and an empty text draw nothing, so no empty coloured patch is left behind.
  if (!text) return null;
  return (
    <View style={[styles.tag, { backgroundColor }]}>
      <Text style={[styles.text, { color }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: scaled(10),
    paddingVertical: scaled(2),
    borderRadius: Corners.round,
  },
  text: { fontSize: Type.caption, fontWeight: '600' },
});
