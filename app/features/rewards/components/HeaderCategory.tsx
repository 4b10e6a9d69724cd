/*
 * Draws a scrolling strip of tabs: two fixed ones, then the categories from the store. The choice
 * belongs to the parent, which passes chosen and hears of a press through onChoose. Each tab
 * records its position when it is laid out, and show scrolls to the recorded place of the chosen
 * one. That happens both when the choice changes and when the strip's content changes its size.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { inLanguage } from '../language';
import { CategoryIcon } from './CategoryIcon';

/**
 * ALL and HOT share one space of ids with the bank's categories, as keys, as recorded places and
 * as values for onChoose. A category with the same id would clash with them.
 */
export const ALL = 'all';
export const HOT = 'hot';

type Props = {
  chosen: string;
  /**
   * Not called for the tab that is already chosen.
   */
  onChoose: (id: string) => void;
  /** With a picture over each name. */
  large?: boolean;
};

/** The store's categories in one line. The chosen one is always in sight. */
export function HeaderCategory({ chosen, onChoose, large }: Props) {
  // Until the store has a list, the two fixed tabs stand alone.
  const categories = useSelector(({ loyalty_v2 }) => loyalty_v2.listCategoryComplete) ?? [];
  // The icons are made in either form but drawn only in the large one. An English name that is
  // empty falls back to the other name, so a tab isn't left blank.
  const chips = [
    { id: ALL, text: t('loyalty_v2.category_all'), icon: <Icon name="chondichvu" size={26} color={Colors.brand} /> },
    { id: HOT, text: t('loyalty_v2.hotDeals'), icon: <Image source={Images.hot_deal} style={styles.picture} /> },
    ...categories.map(({ id, name, nameEn, image }) => ({
      id,
      text: inLanguage(name, nameEn || name),
      icon: <CategoryIcon image={image} size={26} />,
    })),
  ];
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref and not state, since recording a position needs no new drawing.
  const places = useRef<Record<string, number>>({});
  // Puts the left edge of the tab a third of the way into the window, so that tabs before it stay
  // in view. A tab at 300 in a window 390 wide scrolls to 300 - 130 = 170. A tab not yet measured
  // counts as being at 0.
  const show = () => strip.current?.scrollTo({ x: (places.current[chosen] ?? 0) - window.width / 3 });
  // At the first run the tabs may not be measured yet, which is why onContentSizeChange calls show
  // again.
  useEffect(show, [chosen]);
  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={show}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {chips.map(({ id, text, icon }) => {
        const selected = id === chosen;
        return (
          <View key={id} onLayout={({ nativeEvent }) => (places.current[id] = nativeEvent.layout.x)}>
            <Touchable
              wait={0}
              accessibilityRole="tab"
              accessibilityState={{ selected }}
              onPress={() => selected || onChoose(id)}
              style={[large ? styles.tile : styles.chip, selected && styles.selected]}
            >
              {large && icon}
              <Text numberOfLines={large ? 2 : 1} style={[styles.text, selected && styles.selectedText]}>
                {text}
              </Text>
            </Touchable>
          </View>
        );
      })}
    </ScrollView>
  );
}

/**
 * The strip must not grow, or a ScrollView would take the free height of its column. Both tab
 * forms have a border of the same width as the chosen one, so choosing changes colours without
 * moving the neighbours.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  chips: { paddingHorizontal: scaled(16), paddingBottom: scaled(12), gap: 8 },
  picture: { width: 26, height: 26 },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: Corners.round,
    borderWidth: 1,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  tile: {
    width: scaled(84),
    minHeight: scaled(84),
    alignItems: 'center',
    gap: 6,
    paddingTop: 12,
    paddingHorizontal: 4,
    paddingBottom: 6,
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: Colors.white,
    backgroundColor: Colors.white,
  },
  selected: { borderColor: Colors.brand, backgroundColor: Colors.brandTint },
  text: { fontSize: 12, lineHeight: 17, textAlign: 'center', color: Colors.title_blue },
  selectedText: { fontWeight: '600', color: Colors.brand },
});
