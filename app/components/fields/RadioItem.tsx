import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { Choice } from './Radio';

type ItemProps = { isSelect?: boolean; title?: string; onSelect?: () => void; styleTitle?: StyleProp<TextStyle> };

export function RadioItem({ isSelect = false, title = '', onSelect, styleTitle }: ItemProps) {
  return (
    <Choice role="radio" checked={isSelect} onPress={onSelect} accessibilityLabel={title} style={styles.choice}>
      <TickMark checked={isSelect} size={24} />
      {!!title && <Text style={[styles.title, styleTitle]}>{title}</Text>}
    </Choice>
  );
}

type IndexProps = { title?: string; index: string | number; isSelectIndex?: string | number };

/** The mark and title of a row whose owner takes the taps. */
export function RadioIndexItem({ title, index, isSelectIndex = '-1' }: IndexProps) {
  return (
    <View style={styles.row}>
      <TickMark checked={isSelectIndex === index} size={24} />
      <Text style={[styles.title, { fontSize: 14, fontWeight: '600' }]}>{title}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // These stand in lists: each is easy to hit, and none takes a press meant for its neighbour.
  choice: { minHeight: 34 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  title: { flexShrink: 1, marginLeft: 12 },
});
