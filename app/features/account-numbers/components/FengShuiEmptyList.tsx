import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

/** No number is free for these digits. */
export const FengShuiEmptyList = ({ isHoros }: { isHoros: boolean }) => (
  <View style={styles.box}>
    <Image source={isHoros ? Images.zodiac_empty2 : Images.zodiac_empty1} resizeMode="contain" style={styles.picture} />
    <Text style={styles.text}>{t('fengshui.empty_data')}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: scaled(12), padding: scaled(24) },
  picture: { width: scaled(160), height: scaled(130) },
  text: { textAlign: 'center', color: Colors.faint },
});
