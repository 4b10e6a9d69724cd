/*
 * Shows one greeting card as a radio button, with a default picture when its own is absent or
 * can't be loaded, and reports a press with the whole card.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { Images } from '#/themes/images';
import { Corners } from '#/themes/sizes';
import type { GreetingCard } from './card';

/**
 * The place is only read out, as the card's number; the parent decides which card is selected.
 */
type Props = { card: GreetingCard; place: number; selected: boolean; onPress: (card: GreetingCard) => void };

/** One of the cards to choose from. */
export function CardThumbnail({ card, place, selected, onPress }: Props) {
  const [failed, setFailed] = useState(false);
  const press = () => {
    // A press also tries a failed picture again: source returns to the card's address, and a new
    // error sets failed once more.
    setFailed(false);
    onPress(card);
  };
  // An empty address counts as none.
  const source = card.linkCardThumbnail && !failed ? { uri: card.linkCardThumbnail } : Images.imageDefaultThumbnail;
  return (
    <Touchable
      wait={0}
      accessibilityRole="radio"
      accessibilityState={{ checked: selected }}
      accessibilityLabel={t('lucky_money_2024.card_number', { number: String(place) })}
      onPress={press}
      style={[styles.frame, selected && styles.selected]}
    >
      <Image source={source} onError={() => setFailed(true)} style={styles.picture} />
      {selected && <Image source={Images.icCardTick} style={styles.tick} />}
    </Touchable>
  );
}

/**
 * The border is 2 wide in either state, so choosing a card changes its colour without moving the
 * picture.
 */
const styles = StyleSheet.create({
  frame: { width: 80, height: 80, padding: 2, borderWidth: 2, borderRadius: Corners.card, borderColor: Colors.line },
  selected: { borderColor: Colors.brand },
  picture: { ...Helpers.fullSize, borderRadius: Corners.card },
  tick: { position: 'absolute', top: -2, right: -2, width: 22, height: 22 },
});
