/*
 * Shows a picture beside a translated heading and a list of points. The texts beside the picture
 * take the width that it leaves.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Bullets } from '#/components/basics/Bullets';
import { Text } from '#/components/basics/Text';
import { type TextKey, t } from '#/core/translator';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

type Props = {
  /**
   * Each name is a key of Images, so a new one has to exist there as well.
   */
  picture: 'ekyc_identifier' | 'ekyc_face' | 'image_list_card_add';
  /**
   * Translated here, unlike the lines, which go to Bullets as they come and so must already be in
   * the customer's language.
   */
  title: TextKey;
  /** Bold where it stands between `<b>` and `</b>`. */
  lines: readonly string[];
};

/** One thing to know before the customer starts. */
export const NoteBlock = ({ picture, title, lines }: Props) => (
  <View style={styles.note}>
    <Image source={Images[picture]} resizeMode="contain" style={styles.picture} />
    <View style={styles.facts}>
      <Text accessibilityRole="header" style={styles.title}>
        {t(title)}
      </Text>
      <Bullets items={lines} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  note: { flexDirection: 'row', gap: scaled(16), padding: scaled(20) },
  picture: { width: scaled(56), height: scaled(56) },
  facts: { flex: 1, gap: scaled(8) },
  title: { fontSize: 16, fontWeight: 'bold' },
});
