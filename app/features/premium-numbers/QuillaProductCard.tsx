import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { ACCOUNT_TYPE } from './codes';
import { FallbackImage } from './components/FallbackImage';
import { TagSelection } from './components/TagSelection';
import { type QuillaProductCard as Card, interpretationTypeOf } from './rules';

type Props = {
  item: Card;
  /** One of the app's own pictures, where the bank has none. */
  defaultImg?: number;
  /** Told by what the chosen product reads a birthday. */
  onTap: (card: Card & { interpretationType: number | '' }) => void;
};

/** A group of products with a picture, what it is, and the way in. */
export function QuillaProductCard({ item, defaultImg, onTap }: Props) {
  const [selectedTag, selectTag] = useState(0);
  const { id, title, mysticItems } = item;
  const product = mysticItems[selectedTag];
  const { image, description } = product ?? item;
  return (
    <View style={styles.card}>
      <FallbackImage source={image} defaultImg={defaultImg} style={styles.picture} />
      <View style={styles.content}>
        {id === ACCOUNT_TYPE.TK_MIEN_PHI && <Text style={styles.free}>{t('quilla.free')}</Text>}
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {!!mysticItems.length && (
          <TagSelection
            tags={mysticItems.map(({ productName = '' }) => productName)}
            selectedTag={selectedTag}
            onTagChange={selectTag}
          />
        )}
        <Text style={styles.text}>{description}</Text>
        <PillButton
          text={t('quilla.open_now')}
          accessibilityLabel={`${t('quilla.open_now')}: ${title}`}
          onPress={() => onTap({ ...item, interpretationType: interpretationTypeOf(product?.productName) })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: Corners.card, backgroundColor: Colors.white },
  picture: { width: '100%', height: scaled(150) },
  content: { gap: scaled(12), padding: scaled(16) },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.text },
  free: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    paddingVertical: scaled(4),
    paddingHorizontal: scaled(10),
    borderRadius: Corners.card,
    fontSize: 12,
    fontWeight: '600',
    color: Colors.white,
    backgroundColor: Colors.successInk,
  },
  text: { lineHeight: 21, color: Colors.quiet },
});
