import { useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onNativeThread } from '#/components/basics/motion';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Overlay } from '#/components/sheets/Overlay';
import { appOperations, LANGUAGE_CODE } from '#/core/application/state';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';

const STEPS = [
  ['icn_guideline_1', 'icn_guideline_en_1', 'homeNew.guide_balance'],
  ['icn_guideline_2', 'icn_guideline_en_2', 'homeNew.guide_menu'],
  ['icn_guideline_3', 'icn_guideline_en_3', 'homeNew.guide_tabs'],
  ['icn_guideline_4', 'icn_guideline_en_4', 'homeNew.guide_bell'],
] as const;

/** Shows whoever opens the app for the first time around, once. */
export function HomeGuideSteps() {
  const language = useSelector(({ application }) => application.language);
  const { top, bottom } = useSafeAreaInsets();
  const [step, setStep] = useState(0);
  const [entry] = useState(() => new Animated.Value(0));
  const [isThere, setThere] = useState(false);
  useEffect(() => {
    const motion = { toValue: 1, duration: 400, easing: Easing.out(Easing.cubic), ...onNativeThread };
    Animated.timing(entry, motion).start(() => setThere(true));
  }, [entry]);

  const finish = () => dispatch(appOperations.tooltipComplete());
  const next = () => (step < STEPS.length - 1 ? setStep(step + 1) : finish());
  const motion = {
    opacity: entry,
    transform: [
      { scale: entry.interpolate({ inputRange: [0, 1], outputRange: [0.6, 1] }) },
      { translateY: entry.interpolate({ inputRange: [0, 1], outputRange: [300, 0] }) },
    ],
  };
  return (
    <Overlay>
      {/* A press on what still moves would be lost between two places. */}
      <Animated.View pointerEvents={isThere ? 'auto' : 'none'} style={[StyleSheet.absoluteFill, styles.page, motion]}>
        <Image
          key={step}
          source={Images[STEPS[step]![language === LANGUAGE_CODE.VI ? 0 : 1]]}
          resizeMode="cover"
          style={styles.picture}
        />
        {/* The picture's own words, for whoever hears them. */}
        <Text accessibilityLiveRegion="assertive" style={styles.words}>
          {t(STEPS[step]![2])}
        </Text>
        <View style={[styles.foot, { bottom: 48 + bottom }]}>
          <Touchable wait={300} onPress={next} style={styles.press}>
            <Text style={styles.text}>{t(step ? 'homeNew.guide_step' : 'homeNew.guide_step_1')}</Text>
          </Touchable>
        </View>
        <Touchable onPress={finish} style={[styles.press, styles.skip, { top: top + 12 }]}>
          <Text style={styles.text}>{t('homeNew.skip')}</Text>
        </Touchable>
      </Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.night },
  picture: { width: '100%', height: '100%' },
  words: { ...StyleSheet.absoluteFill, color: Colors.transparent, userSelect: 'none' },
  foot: { position: 'absolute', width: '100%', alignItems: 'center' },
  press: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
  skip: { position: 'absolute', right: 0 },
  text: { fontSize: 16, fontWeight: '600', color: Colors.white },
});
