/*
 * Closes an opening with a card that grows into view and offers two ways into the app. Both end in
 * a reset to MainScreen; the skip link first dispatches tooltipComplete, while the button goes
 * there without it. useNoWayBack is in force meanwhile.
 */
import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { onNativeThread } from '#/components/basics/motion';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useNoWayBack } from '#/components/hooks/useNoWayBack';
import { appOperations } from '#/core/application/state';
import { resetTo } from '#/core/navigation';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

const ARRIVAL = 500;
/**
 * Worked out once, when the module loads: a window 390 wide gives a square of 260.
 */
const PICTURE = (window.width * 2) / 3;

/** The last word of an opening: on to the app, with its guide or without. */
export default function OpenNewAccount() {
  // The initialiser runs for the first render alone; a new Value on each render would lose the
  // running animation.
  const [scale] = useState(() => new Animated.Value(0));
  useNoWayBack();
  // The empty list plays the growth once per mount; start() returns nothing, so React gets no
  // cleanup from it.
  useEffect(() => Animated.timing(scale, { toValue: 1, duration: ARRIVAL, ...onNativeThread }).start(), []);
  const skip = () => {
    // Dispatched before the reset, so the state is already changed when MainScreen takes over.
    dispatch(appOperations.tooltipComplete());
    resetTo('MainScreen');
  };
  return (
    <View style={styles.page}>
      <Animated.View style={[styles.card, { transform: [{ scale }] }]}>
        <TextLink text={t('ekyc.open_acc.skip')} onPress={skip} style={styles.skip} />
        <Image source={Images.ekyc_open_new_acc} style={styles.picture} resizeMode="contain" />
        <Text accessibilityRole="header" style={styles.note}>
          {t('ekyc.open_acc.note')}
        </Text>
        <ConfirmButton
          width="100%"
          style={styles.way}
          text={t('ekyc.open_acc.open_now')}
          onPress={() => resetTo('MainScreen')}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: scaled(20), backgroundColor: Colors.gray11 },
  card: { paddingTop: scaled(8), borderRadius: Corners.card, backgroundColor: Colors.white },
  skip: { alignSelf: 'flex-end' },
  picture: { alignSelf: 'center', width: PICTURE, height: PICTURE },
  way: { paddingHorizontal: scaled(20) },
  note: { padding: scaled(20), fontSize: 20, fontWeight: 'bold', lineHeight: 28, textAlign: 'center' },
});
