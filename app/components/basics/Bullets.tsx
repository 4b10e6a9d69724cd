/*
 * Draws strings as rows with a bullet or a number in front, both mark and text through
 * `MarkedText`.
 */
import { StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  items: readonly string[];
  /** The items follow one another. */
  numbered?: boolean;
};

/**
 * The text of an item is its React key, so items must differ from one another. Numbers start at 1,
 * and the bold style with the brand colour is passed on in numbered lists only.
 */
export const Bullets = ({ items, numbered }: Props) => (
  <View style={styles.list}>
    {items.map((item, index) => (
      <View key={item} style={styles.item}>
        <MarkedText style={styles.mark}>{numbered ? `${index + 1}.` : '•'}</MarkedText>
        <MarkedText style={styles.text} boldStyle={numbered && styles.bold}>
          {item}
        </MarkedText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: scaled(8) },
  item: { flexDirection: 'row', gap: scaled(8) },
  mark: { minWidth: scaled(12), lineHeight: 22, fontWeight: '600', color: Colors.brand },
  text: { flex: 1, lineHeight: 22, color: Colors.quiet },
  bold: { fontWeight: 'bold', color: Colors.brand },
});
