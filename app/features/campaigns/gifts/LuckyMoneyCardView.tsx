/*
 * Shows a sent gift's card in a scroll view by handing the record's card, amount and greeting to
 * GiftCard, with the ref and name that the caller supplies. linkCardComplete decides whether the
 * preview is used; without it the picture is undefined.
 */
import type { ComponentRef, Ref } from 'react';
import { ScrollView, StyleSheet, type View } from 'react-native';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { OwnCorners } from '#/themes/sizes';
import type { LuckyMoneyHistoryRecord } from './card';
import { GiftCard } from './GiftCard';

/**
 * The gift is Partial, so any of its fields may be absent, and the card is read with optional
 * chaining.
 */
type Props = { ref: Ref<ComponentRef<typeof View>>; gift: Partial<LuckyMoneyHistoryRecord>; name?: string };

/**
 * Kept outside the component so that each render passes the same object.
 */
const PLAIN = { text: Colors.giftRed, greeting: Colors.grayBlack };

/** The card of a gift that was sent before. One that was never finished has no picture to show. */
export const LuckyMoneyCardView = ({ ref, gift: { imageConfig: card, amount, greeting }, name }: Props) => (
  <ScrollView contentContainerStyle={styles.content}>
    <GiftCard
      ref={ref}
      card={card}
      picture={card?.linkCardComplete ? card.linkCardPreview : undefined}
      name={name}
      amount={amount}
      greeting={greeting}
      plain={PLAIN}
      style={styles.card}
    />
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 16 },
  card: { borderRadius: OwnCorners.greeting, paddingBottom: scaled(32) },
});
