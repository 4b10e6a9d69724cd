/*
 * A full-width rule; `space` is the margin above and below, and a given `height` is not scaled.
 */
import { View } from 'react-native';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = { color?: string; height?: number; space?: number };

export function Divider({ color = Colors.line, height = scaled(1), space = 0 }: Props) {
  return <View style={{ width: '100%', height, marginVertical: space, backgroundColor: color }} />;
}
