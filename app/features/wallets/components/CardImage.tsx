import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { PRODUCTS } from '#/core/products';
import { useSelector } from '#/core/store';
import { common } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import type { WalletCard } from '../applePay';
import { getCardStatusConfigs } from '../cardList';

/** Width to height, of every card. */
const SHAPE = 1147 / 721;

type Props = {
  card: WalletCard;
  /** Without the sign of a card that sleeps. */
  hideOverlay?: boolean;
};

/** A card as wide as its place allows. Cards that come in several colours are drawn by the app, others by the bank. */
export function CardImage({ card, hideOverlay }: Props) {
  const own = useSelector(({ account }) => account.cardList.find(({ cardId }) => cardId === card.cardId));
  const [width, setWidth] = useState(0);
  const isTavro = PRODUCTS.tavro.some((code) => code === card.productCode);
  const overlay = !hideOverlay && getCardStatusConfigs(card)?.overlayImg;
  const corner = { borderRadius: width / 24 };
  const side = (24 * width) / 68;
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.card}>
      <Image
        source={isTavro ? own && common.getColorTavroNoChip(own.image) : { uri: card.imageWithoutChip }}
        resizeMode={isTavro ? 'contain' : 'cover'}
        style={[styles.art, corner]}
      />
      {overlay && (
        <View style={[styles.veil, corner]}>
          <Image source={Images[overlay]} style={{ width: side, height: side }} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: SHAPE },
  art: { width: '100%', height: '100%' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.veil,
  },
});
