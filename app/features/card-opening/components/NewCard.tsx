/*
 * Draws the picture of a card that is about to be made. The coloured design is used only when the
 * card passes checkCardTavro and a colour was given; otherwise the picture comes from the card
 * itself.
 */
import { Image, StyleSheet, View } from 'react-native';
import { common } from '#/core/utils';
import type { CreditItem } from '#/features/cards/card';
import { scaled } from '#/themes/scale';
import type { CardForm } from '../records';
import { checkCardTavro } from '../reissue';

type Props = { card: CreditItem; form: CardForm; colour?: string };

/** The card that is to be made. */
export function NewCard({ card, form, colour }: Props) {
  const key = common.getImageColorId(colour);
  // Physical cards get the design with a chip, other forms the one without.
  const tavro = form === 'physical' ? common.getColorTavro(key) : common.getColorTavroNoChip(key);
  return (
    <View style={styles.stage}>
      <Image
        source={checkCardTavro(card) && colour ? tavro : common.getImageCardCreditNew(card)}
        resizeMode="contain"
        style={styles.card}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { alignItems: 'center', paddingVertical: scaled(12) },
  card: { width: scaled(240), height: scaled(150) },
});
