import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Topbar } from '#/components/pages/Topbar';
import { popToPop, push } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { scaled } from '#/themes/scale';

const PARTS: readonly (readonly [IconName, TextKey | undefined, TextKey])[] = [
  ['icon-ttr', 'ttr.tut_1_title', 'ttr.tut_1_content'],
  ['icon-ttr-create-file', 'ttr.tut_2_title', 'ttr.tut_2_content'],
  ['icon-ttr-tuition', undefined, 'ttr.tut_3_content'],
];

const goOn = () => {
  popToPop();
  push('TTRMenuScreen');
};

/** What transfers abroad are, for whoever has sent no file yet. */
export default function TTRIntroduceScreen() {
  return (
    <View style={[Helpers.fill, { backgroundColor: Colors.white }]}>
      <Topbar title={t('ttr.ttr_intro')} />
      <ScrollView style={Helpers.fill} contentContainerStyle={styles.page}>
        {PARTS.map(([icon, title, content]) => (
          <View key={content} style={styles.part}>
            <View style={styles.circle}>
              <Icon name={icon} size={40} color={Colors.brand} />
            </View>
            {!!title && (
              <Text accessibilityRole="header" style={styles.title}>
                {t(title)}
              </Text>
            )}
            <MarkedText style={styles.content}>{t(content)}</MarkedText>
          </View>
        ))}
      </ScrollView>
      <ConfirmButton text={t('ttr.understand')} onPress={goOn} />
    </View>
  );
}

const SIZE = scaled(84);

const styles = StyleSheet.create({
  page: { gap: scaled(28), padding: scaled(24) },
  part: { alignItems: 'center', gap: scaled(10) },
  circle: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: Colors.brandTint,
  },
  title: { fontSize: 20, lineHeight: scaled(28), fontWeight: 'bold', textAlign: 'center' },
  content: { lineHeight: scaled(24), textAlign: 'center', color: Colors.quiet },
});
