import { type ComponentRef, use, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Indicator } from '#/components/basics/Indicator';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { PillButton } from '#/components/buttons/Button';
import { appOperations } from '#/core/application/state';
import { replace } from '#/core/navigation';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';

const SLIDES = [Images.intro2, Images.intro1, Images.intro3];

const finish = () => {
  dispatch(appOperations.introComplete());
  replace('Welcome');
};

/** Three pictures that introduce the app before its first use. */
export default function IntroSlider() {
  const { bottom = 0 } = use(SafeAreaInsetsContext) ?? {};
  const [place, setPlace] = useState(0);
  const slides = useRef<ComponentRef<typeof ScrollView>>(null);
  const isLast = place === SLIDES.length - 1;
  const next = () => (isLast ? finish() : slides.current?.scrollTo({ x: (place + 1) * window.width }));
  return (
    <View style={styles.page}>
      <ScrollView
        ref={slides}
        horizontal
        tabIndex={0}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPlace(Math.round(nativeEvent.contentOffset.x / window.width))}
      >
        {SLIDES.map((picture) => (
          <Image key={String(picture)} source={picture} style={styles.picture} resizeMode="cover" />
        ))}
      </ScrollView>
      <View style={[styles.bar, { bottom: bottom + scaled(24) }]}>
        <Touchable onPress={finish} style={styles.skip}>
          <Text style={styles.skipText}>{t('welcome.skip')}</Text>
        </Touchable>
        <Indicator
          itemCount={SLIDES.length}
          currentIndex={place}
          indicatorActiveColor={Colors.white}
          indicatorInActiveColor={Colors.white50}
          indicatorActiveWidth={20}
        />
        <PillButton
          text={t(isLast ? 'welcome.start' : 'action.action_continue')}
          textColor={Colors.brand}
          onPress={next}
          style={styles.next}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  picture: { width: window.width, height: '100%' },
  bar: {
    position: 'absolute',
    left: scaled(16),
    right: scaled(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  skip: { minWidth: scaled(96), minHeight: 44, justifyContent: 'center', paddingHorizontal: scaled(8) },
  skipText: { color: Colors.text, fontWeight: '600', fontSize: 16 },
  next: { minWidth: scaled(96), paddingHorizontal: scaled(20), backgroundColor: Colors.white },
});
