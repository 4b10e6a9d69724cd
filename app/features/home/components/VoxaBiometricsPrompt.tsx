import { Image, StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { Corners } from '#/themes/sizes';

type Props = { doItLater: () => void; continued: () => void };

/** The sister bank needs a face and a chip that our bank has not read yet. */
export const VoxaBiometricsPrompt = ({ doItLater, continued }: Props) => (
  <View style={styles.page}>
    <Image source={Images.confirm_st1} resizeMode="contain" style={styles.picture} />
    <Text style={styles.text}>{t('voxa.validateBiometrics.description')}</Text>
    <View style={styles.box}>
      <Image source={Images.confirm_st2} resizeMode="contain" style={styles.mark} />
      <MarkedText style={styles.warning}>{t('voxa.validateBiometrics.warning')}</MarkedText>
    </View>
    <PillButton text={t('voxa.action_begin')} onPress={continued} />
    <PillButton
      text={t('voxa.action_doItLater')}
      color={Colors.white}
      textColor={Colors.brand}
      onPress={doItLater}
      style={styles.later}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 16 },
  picture: { alignSelf: 'center', width: 160, height: 120 },
  text: { lineHeight: 22, textAlign: 'center' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: Corners.card,
    backgroundColor: Colors.ground,
  },
  mark: { width: 40, height: 40 },
  later: { borderWidth: 1, borderColor: Colors.brand },
  warning: { flex: 1, lineHeight: 21 },
});
