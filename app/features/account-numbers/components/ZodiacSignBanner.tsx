import { Image, StyleSheet, View } from 'react-native';
import { PictureGround } from '#/components/basics/PictureGround';
import { Text } from '#/components/basics/Text';
import { FONT } from '#/core/constants';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { zodiac_sign } from '../birth';
import { signDays, signName } from '../signs';

/** The star sign of a birthday. */
export function ZodiacSignBanner({ date }: { date: Date }) {
  const sign = zodiac_sign(date);
  return (
    <PictureGround source={Images.zodiac_background} resizeMode="cover" style={styles.banner}>
      <View style={styles.words}>
        <Text style={styles.name}>{signName(sign).toUpperCase()}</Text>
        <Text style={styles.days}>{signDays(sign)}</Text>
      </View>
      <Image source={Images[`icon_${sign}`]} resizeMode="contain" style={styles.sign} />
    </PictureGround>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaled(12),
    marginVertical: scaled(12),
    padding: scaled(16),
    borderRadius: Corners.card,
    overflow: 'hidden',
  },
  words: { flexShrink: 1 },
  name: { fontSize: 20, fontFamily: FONT.AgencyFBBold, color: Colors.white },
  days: { fontSize: 16, fontFamily: FONT.AgencyFBBold, color: Colors.white },
  sign: { width: scaled(56), height: scaled(56), borderRadius: Corners.round, backgroundColor: Colors.white },
});
