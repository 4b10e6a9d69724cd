import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { popToPop, push } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { type ImageName, Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners, Type } from '#/themes/sizes';

type Part = { picture: ImageName; aspectRatio: number; title?: TextKey; content: TextKey };

const PARTS: readonly Part[] = [
  { picture: 'ttr_intro_1', aspectRatio: 1125 / 1290, title: 'ttr.tut_1_title', content: 'ttr.tut_1_content' },
  { picture: 'ttr_intro_2', aspectRatio: 1125 / 1444, title: 'ttr.tut_2_title', content: 'ttr.tut_2_content' },
  { picture: 'ttr_intro_3', aspectRatio: 1125 / 1448, content: 'ttr.tut_3_content' },
];

const goOn = () => {
  popToPop();
  push('TTRMenuScreen');
};

/** What transfers abroad are, for whoever has sent no file yet. */
export default function TTRIntroduceScreen() {
  return (
    <Page title={t('ttr.ttr_intro')}>
      <ScrollView style={Helpers.fill}>
        {PARTS.map(({ picture, aspectRatio, title, content }) => (
          <View key={picture}>
            <Image source={Images[picture]} style={[styles.picture, { aspectRatio }]} />
            <View style={styles.card}>
              {!!title && (
                <Text accessibilityRole="header" style={styles.title}>
                  {t(title)}
                </Text>
              )}
              <MarkedText style={styles.content}>{t(content)}</MarkedText>
            </View>
          </View>
        ))}
      </ScrollView>
      <ConfirmButton text={t('ttr.understand')} onPress={goOn} />
    </Page>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: undefined },
  card: {
    gap: scaled(8),
    marginTop: -Corners.sheet,
    padding: scaled(24),
    borderTopLeftRadius: Corners.sheet,
    borderTopRightRadius: Corners.sheet,
    backgroundColor: Colors.white,
  },
  title: { fontSize: Type.heading, lineHeight: scaled(28), fontWeight: 'bold' },
  content: { lineHeight: scaled(24), color: Colors.quiet },
});
