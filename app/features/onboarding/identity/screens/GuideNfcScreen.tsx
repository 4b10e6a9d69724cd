import { useEffect, useEffectEvent } from 'react';
import { Image, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { Bullets } from '#/components/basics/Bullets';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useBackKey } from '#/components/hooks/useNoWayBack';
import { PageCarousel } from '#/components/pages/PageCarousel';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { watchAppState } from '#/platform/appState';
import { nfc } from '#/platform/chipKit';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { UpdateBar } from '../components/UpdateBar';
import { backOutOfOpening } from '../leave';

/** `newEkyc`: somebody who is about to open an account. */
export type GuideNfcScreenParams = { newEkyc?: boolean } | undefined;

const GUIDES = {
  apple: {
    pictures: ['imageGuideIos1', 'imageGuideIos2', 'imageGuideIos3'],
    steps: ['update_info_2345.guide_text_ios1', 'update_info_2345.guide_text_ios2', 'update_info_2345.guide_text_ios3'],
  },
  android: {
    pictures: ['imageGuideAndroid1', 'imageGuideAndroid2', 'imageGuideAndroid3'],
    steps: [
      'update_info_2345.guide_text_android1',
      'update_info_2345.guide_text_android2',
      'update_info_2345.guide_text_android3',
    ],
  },
} as const;

const DOT = scaled(7);
const TURN_AGAIN = 300;

/** How to switch NFC on. Whoever comes back with it on goes on at once. */
export default function GuideNfcScreen({ route }: ScreenProps<GuideNfcScreenParams>) {
  const isNewcomer = !!route.params?.newEkyc;
  useBackKey(backOutOfOpening, isNewcomer);
  const { pictures, steps } = GUIDES[Platform.OS === 'ios' ? 'apple' : 'android'];

  const goOn = useEffectEvent(async () => {
    if (!(await nfc.isSupported()) || !(await nfc.isEnabled())) return;
    replace(isNewcomer ? 'NewEkyc' : 'InitSdkScreen');
  });
  useEffect(() => {
    if (Platform.OS === 'ios') return;
    return watchAppState({ onActive: () => void goOn().catch(() => {}) });
  }, []);

  return (
    <View style={styles.page}>
      <UpdateBar title={t('update_info_2345.title_nfc_guide')} isNewcomer={isNewcomer} />
      <ScrollView contentContainerStyle={styles.content}>
        <PageCarousel
          autoplay
          autoplayTimeout={3}
          height={scaled(230)}
          dotStyle={{ width: DOT, height: DOT }}
          activeDotStyle={{ width: DOT }}
          onSwipeEnd={({ restart }) => setTimeout(restart, TURN_AGAIN)}
        >
          {pictures.map((name) => (
            <Image key={name} source={Images[name]} style={styles.picture} resizeMode="contain" />
          ))}
        </PageCarousel>
        <View style={styles.steps}>
          <Bullets numbered items={steps.map((step) => t(step))} />
        </View>
      </ScrollView>
      <ConfirmButton text={t('update_info_2345.turn_on_nfc')} onPress={nfc.openSettings} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingVertical: scaled(16), gap: scaled(24) },
  picture: { width: window.width, height: scaled(220) },
  steps: { paddingHorizontal: scaled(24) },
});
