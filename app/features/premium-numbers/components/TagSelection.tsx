/*
 * Draws a row of tags that scrolls sideways and behaves as a group of radio buttons. It keeps no
 * state: a tap reports the tag's place, and the mark moves only when the parent passes that place
 * back as `selectedTag`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type Props = {
  /**
   * Each name is also the React key of its tag, so the names must differ.
   */
  tags: readonly string[];
  /** Its place among the tags. */
  selectedTag: number;
  /**
   * Called for the tag already chosen as well; a parent that cares has to compare, as
   * `ReadingPage` does.
   */
  onTagChange: (place: number) => void;
  /** Room on both sides; the row scrolls through it. */
  inset?: number;
};

/** A few names in a row, of which one is chosen. */
export const TagSelection = ({ tags, selectedTag, onTagChange, inset = 0 }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    role="radiogroup"
    contentContainerStyle={[styles.row, { paddingHorizontal: inset }]}
  >
    {tags.map((tag, place) => {
      const chosen = place === selectedTag;
      return (
        <Touchable
          key={tag}
          wait={0}
          accessibilityRole="radio"
          accessibilityState={{ checked: chosen }}
          onPress={() => onTagChange(place)}
          style={[styles.tag, chosen && styles.chosen]}
        >
          <Text style={[styles.text, chosen && styles.chosenText]}>{tag}</Text>
        </Touchable>
      );
    })}
  </ScrollView>
);

/**
 * `chosen` and `chosenText` come last in their style arrays and so override the colours of the
 * plain tag.
 */
const styles = StyleSheet.create({
  row: { gap: scaled(8) },
  tag: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: scaled(14),
    borderRadius: Corners.round,
    borderWidth: 1,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.brand, backgroundColor: Colors.brandTint },
  text: { fontSize: 14, color: Colors.quiet },
  chosenText: { fontWeight: '600', color: Colors.brand },
});
