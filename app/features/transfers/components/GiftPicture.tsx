import { Image, StyleSheet } from 'react-native';
import { Config } from '#/core/config';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { Gift } from '../params';

/** The card that goes with the money, if it is a gift. */
export const GiftPicture = ({ luckyData }: Gift) =>
  !!luckyData?.cardImageUrl && (
    <Image
      source={{ uri: Config.API_URL + luckyData.cardImageUrl }}
      accessible
      accessibilityLabel={t('luckymoney.card')}
      style={styles.picture}
    />
  );

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 96, height: 96, marginVertical: scaled(12), borderRadius: Corners.card },
});
