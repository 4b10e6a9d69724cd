/*
 * Lays out the page that closes a successful order: the card's picture, a message, whatever the
 * caller adds below it, and two ways on in the footer. The caller brings the words and the
 * handlers, so the page itself decides nothing about where to go. An order without credit details
 * is pictured as a virtual card with no colour.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { TextLink } from '#/components/basics/TextLink';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ResultFrame, ResultMessage } from '#/components/results/ResultFrame';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { pictureOf } from '../product';
import type { CardOrder } from '../records';

/**
 * The main way is spread whole onto ConfirmButton, so a field added here becomes a prop of that
 * button too. For the other way, loading disables the link.
 */
type Way = { text: string; loading?: boolean; onPress: () => void };
type Props = { order: CardOrder; message: string; main: Way; other: Way; children?: ReactNode };

/** The new card, and what the customer can do with it now. */
export const NewCardPage = ({ order: { itemCard, credit }, message, main, other, children }: Props) => (
  <ResultFrame
    picture="success"
    title={t('card_credit.open_success')}
    disableLeftIcon
    footer={
      <View style={styles.buttons}>
        <ConfirmButton {...main} />
        <TextLink text={other.text} disabled={other.loading} onPress={other.onPress} />
      </View>
    }
  >
    <Image
      source={pictureOf(itemCard, credit?.form ?? 'virtual', credit?.colorCode)}
      accessible
      accessibilityLabel={itemCard.cardName}
      resizeMode="contain"
      style={styles.card}
    />
    <ResultMessage>{message}</ResultMessage>
    {children}
  </ResultFrame>
);

const styles = StyleSheet.create({
  buttons: { paddingBottom: scaled(8) },
  card: { alignSelf: 'center', width: scaled(240), height: scaled(180), marginVertical: scaled(12) },
});
